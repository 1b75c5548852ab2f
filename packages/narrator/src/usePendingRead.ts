import { useMemo } from 'react'
import { NARRATION_DEBOUNCE_DELAY } from './driver'

/** Puts reads off for a moment and can take back the newest; an older one still comes. */
export function usePendingRead() {
  return useMemo(() => {
    let newest: ReturnType<typeof setTimeout> | undefined
    return {
      schedule: (read: () => void) => {
        newest = setTimeout(read, NARRATION_DEBOUNCE_DELAY)
      },
      prevent: () => clearTimeout(newest),
    }
  }, [])
}
