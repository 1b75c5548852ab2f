export * from './Button'
export * from './ButtonContent'
