import { useCallback } from 'react'
import { NO_SOUND, usePlay } from './playSound'

export type SoundEffectTrigger = (
  eventName?: string,
  delay?: number,
  volume?: number,
  pitch?: number,
) => void

/** Gives a function that plays a sound for good: it cannot be cancelled. */
export function useSoundEffectTrigger(): SoundEffectTrigger {
  const play = usePlay()
  return useCallback(
    (eventName, delay = 0, volume = 1, pitch = 1) => {
      if (eventName && eventName !== NO_SOUND) play(eventName, delay, volume, pitch)
    },
    [play],
  )
}
