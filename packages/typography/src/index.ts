export * from './FormattingCodes'
export * from './Typography'
