import { useMemo } from 'react'
import { NARRATION_DEBOUNCE_DELAY, type PendingReads } from './driver'

/** Puts reads off for a moment and can take back the newest; an older one still comes. */
export function usePendingRead(
  /** Holds the reads while they wait. */
  pending?: PendingReads,
) {
  return useMemo(() => {
    let newest: ReturnType<typeof setTimeout> | undefined
    return {
      schedule: (read: () => void) => {
        const timer = setTimeout(() => {
          pending?.delete(timer)
          read()
        }, NARRATION_DEBOUNCE_DELAY)
        pending?.add(timer)
        newest = timer
      },
      prevent: () => {
        if (newest === undefined) return
        clearTimeout(newest)
        pending?.delete(newest)
      },
    }
  }, [pending])
}
