export * from './HeroMessage'
export type { HeroMessageButton } from './renderButtons'
