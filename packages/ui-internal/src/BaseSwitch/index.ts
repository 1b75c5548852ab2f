export * from './BaseSwitch'
