export * from './RadioBox'
export * from './RadioGroup'
