export * from './MenuItemLarge'
