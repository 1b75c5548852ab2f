export * from './Spritesheet'
