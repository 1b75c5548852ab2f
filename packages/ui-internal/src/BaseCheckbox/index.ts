export * from './BaseCheckbox'
