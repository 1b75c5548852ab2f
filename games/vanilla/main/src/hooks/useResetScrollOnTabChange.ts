import { useRef, type RefObject } from 'react'
import { useRouteIsActive } from '@pallix/router'
import { useFacetLayoutEffect } from '@pallix/vessa'

/** For a scrolling element that is to be at its top again when the player comes back to the route. */
export function useResetScrollOnTabChange(): RefObject<HTMLElement> {
  const ref = useRef<HTMLElement>(null)
  useFacetLayoutEffect(
    (isActive) => {
      if (!isActive && ref.current) ref.current.scrollTop = 0
    },
    [],
    [useRouteIsActive()],
  )
  return ref
}
