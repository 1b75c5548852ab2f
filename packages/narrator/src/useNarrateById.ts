/*
 * Puts off the driver's read of a node by id with a timer, so that a burst of calls still leaves
 * its newest read open to cancelling. Earlier reads stay scheduled, and calling prevent takes back
 * only the last one.
 */
import { useCallback } from 'react'
import { useNarrationDriver, type ProfanityContext } from './driver'
import { usePendingRead } from './usePendingRead'

/** Reads a node, by the id that `useNarrationPutNode` gave. */
export function useNarrateById() {
  const driver = useNarrationDriver()
  const { schedule, prevent } = usePendingRead(driver.pendingReads)
  const narrateById = useCallback(
    (
      id: string,
      interruptible = true,
      profanityFilterContext?: ProfanityContext,
      required?: boolean,
      playInBackground?: boolean,
    ) =>
      schedule(() =>
        driver.readById(id, profanityFilterContext, interruptible, required, playInBackground),
      ),
    [driver, schedule],
  )
  return { narrateById, preventNarrateById: prevent }
}
