export * from './GameplayInputLegend'
