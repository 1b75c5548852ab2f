import { sharedFacet } from '@pallix/vessa'

export interface SoundFacet {
  /** Returns the id under which the sound can be stopped. */
  play(name: string, volume: number, pitch: number): number
  isPlaying(soundId: number): boolean
  fadeOut(soundId: number, duration: number): void
}

export const SOUND_FACET = 'core.sound'
export const soundFacet = sharedFacet<SoundFacet | null>(SOUND_FACET)
