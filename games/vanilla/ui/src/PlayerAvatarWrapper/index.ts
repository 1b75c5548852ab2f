export * from './PlayerAvatarWrapper'
