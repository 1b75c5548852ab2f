export * from './MultiplayerTab'
