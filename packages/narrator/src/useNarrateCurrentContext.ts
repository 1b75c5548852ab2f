/*
 * Reads the node whose id the surrounding context supplies, after the same short delay as other
 * reads, and lets the caller take back the newest request.
 */
import { useCallback, useContext } from 'react'
import { narrationContextContext, useNarrationDriver, type ProfanityContext } from './driver'
import { usePendingRead } from './usePendingRead'

/** Reads the enclosing narration context: what a control does that has no words of its own. */
export function useNarrateCurrentContext() {
  const driver = useNarrationDriver()
  const contextId = useContext(narrationContextContext)
  const { schedule, prevent } = usePendingRead(driver.pendingReads)
  const narrateCurrentContext = useCallback(
    (
      profanityFilterContext?: ProfanityContext | false,
      interruptible = true,
      required?: boolean,
      playInBackground?: boolean,
    ) => {
      // With no node registered there is nothing to look up, so no timer starts and `pendingReads`
      // stays untouched. The check runs at the call, not when the timer fires.
      if (driver.narrationTree.size === 0) return
      schedule(() =>
        driver.readById(
          contextId,
          profanityFilterContext || undefined,
          interruptible,
          required,
          playInBackground,
        ),
      )
    },
    [driver, contextId, schedule],
  )
  return { narrateCurrentContext, preventNarrateCurrentContext: prevent }
}
