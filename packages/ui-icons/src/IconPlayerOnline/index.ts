export * from './IconPlayerOnline'
