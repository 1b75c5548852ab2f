export * from './codes'
export * from './renderOrvaneFormattingCodes'
