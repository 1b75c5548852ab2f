export * from './PlayerCard'
