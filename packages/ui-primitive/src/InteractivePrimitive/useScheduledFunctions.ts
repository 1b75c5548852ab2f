import { useLayoutEffect, useState } from 'react'

/** Functions to call, and between them the milliseconds to wait. */
export type Schedule = readonly (number | (() => void))[]

function createScheduler() {
  let timers: ReturnType<typeof setTimeout>[] = []
  const cancel = () => {
    timers.forEach(clearTimeout)
    timers = []
  }
  const start = (schedule: Schedule) => {
    cancel()
    let delay = 0
    for (const step of schedule) {
      if (typeof step === 'number') delay += step
      else timers.push(setTimeout(() => step(), delay))
    }
  }
  return { start, cancel }
}

/** Runs one schedule at a time: a new one ends the one before, and so does unmounting. */
export function useScheduledFunctions(): (schedule: Schedule) => void {
  const [{ start, cancel }] = useState(createScheduler)
  useLayoutEffect(() => cancel, [cancel])
  return start
}
