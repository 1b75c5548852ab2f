export * from './NavigationButton'
