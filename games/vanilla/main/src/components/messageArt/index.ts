export * from './onlineSafetyArts'
export * from './useMessageArt'
