import { useFacetEffect } from '@pallix/vessa'
import { useIsPlayerHere } from './useIsPlayerHere'

/** Calls when the player leaves the screen, or its tab. A notice only interrupts them. */
export function useOnLeave(onLeave: () => void) {
  useFacetEffect(
    (isHere) => {
      if (!isHere) onLeave()
    },
    [onLeave],
    [useIsPlayerHere()],
  )
}
