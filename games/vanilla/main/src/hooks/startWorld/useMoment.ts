import { useMemo, useRef } from 'react'

/**
 * Milliseconds in which the game covers the page with what it does. No longer, since that can still
 * fail, and the player must be able to try again.
 */
const MOMENT = 1000

/**
 * Knows whether something has only just begun. A second press can be faster than the game's news, and
 * where the first one has closed a dialog it meets whatever lies behind.
 */
export function useMoment() {
  const end = useRef(0)
  return useMemo(
    () => ({
      begin: () => void (end.current = performance.now() + MOMENT),
      isNow: () => performance.now() < end.current,
    }),
    [],
  )
}
