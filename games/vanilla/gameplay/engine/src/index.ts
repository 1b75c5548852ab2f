export * from './commands/closeContainerCommand'
export * from './queries/containerItemQuery'
export * from './queries/furnaceQuery'
export * from './types/containerTypes'
