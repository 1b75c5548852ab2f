import { useRouteIsActive, useRoutePathname, useUninterruptedPathname } from '@pallix/router'
import { useFacetEffect, useFacetState, type Facet } from '@pallix/vessa'
import { useRef } from 'react'

/**
 * Whether the player is at the screen, and its tab. A notice only interrupts them: the screen is not active
 * then, nor for the first moment after it.
 */
export function useIsPlayerHere(): Facet<boolean> {
  const [isHere, setIsHere] = useFacetState(true)
  const interruptedAt = useRef<string>()
  useFacetEffect(
    (isActive, pathname, uninterruptedPathname) => {
      // The path is the first to change, so the player still counts as here when a notice comes.
      if (isHere.get() && pathname !== uninterruptedPathname) {
        interruptedAt.current = uninterruptedPathname
      }
      setIsHere(isActive || uninterruptedPathname === interruptedAt.current)
    },
    [isHere, setIsHere],
    [useRouteIsActive(), useRoutePathname(), useUninterruptedPathname()],
  )
  return isHere
}
