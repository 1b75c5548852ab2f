export * from './onlineSafetyArts'
export * from './useMessageArt'
export * from './useVantalsEmptyStateImageClass'
