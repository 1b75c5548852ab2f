export * from './useMessageArt'
