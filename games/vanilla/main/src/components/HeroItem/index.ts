export * from './HeroItem'
