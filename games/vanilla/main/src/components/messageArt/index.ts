export * from './useMessageArtClass'
