export * from './ActivePack'
export * from './DeactivatedPack'
