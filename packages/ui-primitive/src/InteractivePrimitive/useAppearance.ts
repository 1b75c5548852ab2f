import { useEffect, useRef, type MutableRefObject } from 'react'
import { useRouteIsActive } from '@pallix/router'
import { isFacet, multiObserve, type FacetProp } from '@pallix/vessa'
import type { InteractivePrimitiveProps } from './props'

/**
 * Since when an item that waits to be read has been before the player. It may have been mounted long
 * before, disabled or on a screen that lay under another one.
 */
export function useAppearance({
  waitsToBeRead,
  disabled,
  hidden,
}: InteractivePrimitiveProps): MutableRefObject<number> {
  const since = useRef(Infinity)
  const isActive = useRouteIsActive()
  useEffect(() => {
    if (!waitsToBeRead) return
    const conditions: FacetProp<unknown>[] = [isActive, disabled, hidden]
    // After any change it is either new to the player, or can't be pressed anyway.
    return multiObserve(() => {
      since.current = performance.now()
    }, conditions.filter(isFacet))
  }, [waitsToBeRead, isActive, disabled, hidden])
  return since
}
