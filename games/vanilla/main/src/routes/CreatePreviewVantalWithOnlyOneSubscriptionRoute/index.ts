export * from './CreatePreviewVantalWithOnlyOneSubscriptionRoute'
