export * from './PlayerAvatar'
