export * from './VantalsSplash'
