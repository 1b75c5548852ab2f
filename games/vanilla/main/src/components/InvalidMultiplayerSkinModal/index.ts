export * from './InvalidMultiplayerSkinModal'
