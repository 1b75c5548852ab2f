export * from './friendsDrawerSlot'
