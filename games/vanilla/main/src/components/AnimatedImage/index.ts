export * from './AnimatedImage'
