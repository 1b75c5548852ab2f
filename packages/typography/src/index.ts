export * from './FormattingCodes'
export * from './Typography'
export * from './useFormattingCodes'
