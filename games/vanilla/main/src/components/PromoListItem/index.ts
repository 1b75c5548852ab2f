export * from './PromoListItem'
