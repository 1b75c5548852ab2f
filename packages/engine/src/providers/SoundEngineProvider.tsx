/*
 * Hands the page a sound driver built around the game's sound object. The driver is made anew when
 * that object changes; until it is there, playing and stopping only write to the console.
 */
import { useMemo, type ReactNode } from 'react'
import { SoundProvider, type SoundDriver } from '@pallix/sound-effect'
import { NO_VALUE, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { soundFacet, type SoundFacet } from './facets'

/** Nothing waits for the game's sounds: what is played before they are there is dropped. */
export function SoundEngineProvider({ children }: { children?: ReactNode }) {
  const sound = useFacetUnwrap(useSharedFacet(soundFacet))
  const driver = useMemo(() => createSoundDriver(sound === NO_VALUE ? null : sound), [sound])
  return <SoundProvider driver={driver}>{children}</SoundProvider>
}

function createSoundDriver(sound: SoundFacet | null): SoundDriver {
  return {
    play(eventName, extraDelay, volume = 1, pitch = 1) {
      let soundId: number | undefined
      let timer: ReturnType<typeof setTimeout> | undefined

      // The sound object is fixed when the driver is made, so a delayed start planned too early
      // stays silent even if the object arrives meanwhile.
      const start = () => {
        if (sound) soundId = sound.play(eventName, volume, pitch)
        else console.log('Korvid Sound driver not yet initialized while playing', eventName)
      }
      if (extraDelay > 0) timer = setTimeout(start, extraDelay)
      else start()

      // Stopping before the delay is over cancels the start and leaves soundId undefined, so there
      // is nothing to fade.
      return () => {
        clearTimeout(timer)
        if (!sound) {
          console.log('Korvid Sound driver not yet initialized while stopping', eventName)
        } else if (soundId !== undefined && sound.isPlaying(soundId)) {
          sound.fadeOut(soundId, 0)
        }
      }
    },
  }
}
