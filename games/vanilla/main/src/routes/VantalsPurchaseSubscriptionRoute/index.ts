export * from './VantalsPurchaseSubscriptionRoute'
