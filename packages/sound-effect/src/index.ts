export * from './playSound'
export * from './SoundEffect'
export * from './useSoundEffectTrigger'
