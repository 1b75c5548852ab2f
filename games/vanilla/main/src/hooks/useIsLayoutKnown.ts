import { useFacetEffect, useFacetState, type Facet } from '@pallix/vessa'
import { useEffect } from 'react'

const LONGEST_WAIT = 1000

/**
 * True, and from then on for good, once the answer is there that decides where things stand, or once
 * it has taken too long. What is shown earlier would jump under the player's finger.
 */
export function useIsLayoutKnown(isAnswered: Facet<boolean>): Facet<boolean> {
  const [isKnown, setIsKnown] = useFacetState(isAnswered.get() === true)
  useFacetEffect(
    (isAnswered) => {
      if (isAnswered) setIsKnown(true)
    },
    [setIsKnown],
    [isAnswered],
  )
  useEffect(() => {
    const timer = setTimeout(() => setIsKnown(true), LONGEST_WAIT)
    return () => clearTimeout(timer)
  }, [setIsKnown])
  return isKnown
}
