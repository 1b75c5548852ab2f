export * from './cacheId'
export * from './commands'
export * from './CQRSDriverProvider'
export * from './queries'
