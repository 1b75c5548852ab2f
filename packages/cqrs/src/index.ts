export { generateCacheId, type QueryParameters } from './cacheId'
export { CQRSCommandsDriverProvider, useCommands, type CommandsDriver } from './commands'
export { CQRSDriverProvider, type CQRSDriverProviderProps } from './CQRSDriverProvider'
export { CQRSQueryDriverProvider, dummyFacet, useQuery, type QueryDriver } from './queries'
