export * from './ActivePack'
export * from './DeactivatedPack'
export type * from './props'
