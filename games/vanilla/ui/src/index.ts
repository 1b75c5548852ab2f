export * from './friendsDrawerSlot'
export * from './hooks'
