import { useRef } from 'react'
import { useFacetLayoutEffect, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { NO_SOUND, usePlay } from './playSound'

export interface SoundEffectProps {
  /** The sound plays each time that something changes and this is true. */
  autoplay: FacetProp<boolean>
  eventName: FacetProp<string>
  /** Milliseconds before the sound starts. */
  delay?: FacetProp<number>
  disabled?: FacetProp<boolean>
  /** Whether the next change, or unmounting, cuts the sound off. */
  cancellable?: FacetProp<boolean>
}

/** Draws nothing; sounds when its props change after mounting, never on mounting itself. */
export function SoundEffect({
  autoplay,
  eventName,
  delay = 0,
  disabled = false,
  cancellable = false,
}: SoundEffectProps) {
  // Held aside: a new driver must not count as a change that sounds.
  const currentPlay = usePlay()
  const play = useRef(currentPlay)
  play.current = currentPlay
  const mounted = useRef(false)

  useFacetLayoutEffect(
    (autoplay, eventName, delay, disabled, cancellable) => {
      if (!mounted.current) {
        mounted.current = true
        return
      }
      if (disabled !== false || !autoplay || eventName === NO_SOUND) return
      const cancel = play.current(eventName, delay, 1, 1)
      return cancellable ? cancel : undefined
    },
    [],
    [
      useFacetWrap(autoplay),
      useFacetWrap(eventName),
      useFacetWrap(delay),
      useFacetWrap(disabled),
      useFacetWrap(cancellable),
    ],
  )
  return null
}
