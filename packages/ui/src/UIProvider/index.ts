export * from './localeFonts'
export * from './UIProvider'
