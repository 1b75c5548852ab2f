import { useIsInterrupted, useRouteIsActive } from '@pallix/router'
import { useFacetEffect } from '@pallix/vessa'

/** Calls when the player leaves the screen, or its tab. An announcement only interrupts them. */
export function useOnLeave(onLeave: () => void) {
  const isInterrupted = useIsInterrupted()
  useFacetEffect(
    (isActive) => {
      // Read as the screen goes: on the way back the path is the first to change.
      if (!isActive && isInterrupted.get() !== true) onLeave()
    },
    [onLeave, isInterrupted],
    [useRouteIsActive()],
  )
}
