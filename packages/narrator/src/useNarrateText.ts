import { useCallback, useRef } from 'react'
import { DEFAULT_PROFANITY_CONTEXT, useNarrationDriver, type ProfanityContext } from './driver'
import { usePendingRead } from './usePendingRead'

export interface NarrateTextOptions {
  /** Whether a later narration may cut this one off. */
  interruptible?: boolean
  playInBackground?: boolean
  profanityFilterContext?: ProfanityContext
  required?: boolean
}

/** Says a text that belongs to no control. It is said even if the component has gone by then. */
export function useNarrateText(options: NarrateTextOptions = {}) {
  const driver = useNarrationDriver()
  const { schedule, prevent } = usePendingRead(driver.pendingReads)
  // Callers write the options in place: a new record must not give a new function.
  const latestOptions = useRef(options)
  latestOptions.current = options
  const narrateText = useCallback(
    (text: string) => {
      const {
        interruptible = true,
        playInBackground = false,
        profanityFilterContext = DEFAULT_PROFANITY_CONTEXT,
        required = false,
      } = latestOptions.current
      schedule(() =>
        driver.readText(text, profanityFilterContext, interruptible, required, playInBackground),
      )
    },
    [driver, schedule],
  )
  return { narrateText, preventNarrateText: prevent }
}
