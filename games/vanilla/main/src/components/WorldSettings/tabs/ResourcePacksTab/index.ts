export * from './ResourcePacksTab'
