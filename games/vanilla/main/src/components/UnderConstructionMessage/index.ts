export * from './UnderConstructionMessage'
export * from './UnderConstructionMessageVantals'
