export * from './playerOption'
export * from './PlayerOptions'
export * from './ShareCurrentPlayerProfile'
