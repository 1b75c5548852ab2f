import type { PushDeferUpdate, QueueEntry } from './contexts'

export interface MountQueue {
  push: PushDeferUpdate
  /** Milliseconds that mounting may take in one frame. */
  frameTimeBudget: number
  stop: () => void
}

/**
 * Runs its entries in animation frames, in order, and in each frame as many as fit. It says so once
 * all have run, or as many as are enough.
 */
export function createMountQueue(
  frameTimeBudget: number,
  onMounted: () => void,
  enough = Infinity,
): MountQueue {
  const entries: QueueEntry[] = []
  // An entry with a callback is still mounting, and the others wait for it.
  let isWaiting = false
  let mountedCount = 0
  let frame: number | undefined

  const hasWork = () => entries.length > 0 || isWaiting

  function requestFrame() {
    frame ??= requestAnimationFrame(mountWhatFits)
  }

  function stop() {
    if (frame !== undefined) cancelAnimationFrame(frame)
    frame = undefined
  }

  function mountWhatFits(frameStart: number) {
    frame = undefined
    // Before any entry runs, since one that fails must not hold up the others. One that is waited for
    // asks for the next frame itself; on a screen that is covered, that can take long.
    if (entries.length > 0 && !isWaiting) requestFrame()

    let lastCost = 0
    let now = frameStart
    // Assumes that the next entry costs as much as the last one.
    while (
      entries.length > 0 &&
      !isWaiting &&
      now - frameStart + lastCost < queue.frameTimeBudget
    ) {
      const start = now
      mountNext()
      now = performance.now()
      lastCost = now - start
    }

    const isDone = !hasWork()
    if (isDone) stop()
    if (isDone || mountedCount >= enough) onMounted()
  }

  /** The children are rendered and committed within this call, so its time is their cost. */
  function mountNext() {
    mountedCount++
    const waitForCompletion = entries.shift()!(false)
    if (!waitForCompletion) return
    isWaiting = true
    waitForCompletion(() => {
      isWaiting = false
      requestFrame()
    })
  }

  const queue: MountQueue = {
    frameTimeBudget,
    stop,
    push: (entry) => {
      entries.push(entry)
      requestFrame()
      return () => {
        const index = entries.indexOf(entry)
        if (index !== -1) entries.splice(index, 1)
      }
    },
  }
  return queue
}
