export * from './VantalPlayerListItem'
