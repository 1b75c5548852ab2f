export * from './gameFacets'
export * from './readShared'
export * from './stage'
