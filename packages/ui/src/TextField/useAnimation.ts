/*
 * Lends an element a CSS class for a fixed time. `play` sets the class facet and starts a timer
 * that empties it again, so the element has to take its class from the returned facet.
 */
import { useFacetState, type Facet } from '@pallix/vessa'
import { useCallback, useEffect, useRef } from 'react'
import styles from './useAnimation.module.css'

export enum AnimationType {
  HORIZONTAL_SHAKE,
}

const animations = {
  [AnimationType.HORIZONTAL_SHAKE]: { className: styles.horizontalShake, duration: 200 },
} satisfies Record<AnimationType, { className: string | undefined; duration: number }>

/** Plays an animation once per call; the facet is the class that the animated element takes. */
export function useAnimation(
  type = AnimationType.HORIZONTAL_SHAKE,
): [play: () => void, className: Facet<string>] {
  const [className, setClassName] = useFacetState('')
  const timer = useRef<ReturnType<typeof setTimeout>>()
  // The cleanup reads the ref when it runs, not when the effect is set up, so it gets the timer
  // that `play` stored later.
  useEffect(() => () => clearTimeout(timer.current), [])

  const play = useCallback(() => {
    const animation = animations[type]
    setClassName(animation.className ?? '')
    timer.current = setTimeout(() => setClassName(''), animation.duration)
  }, [type, setClassName])
  return [play, className]
}
