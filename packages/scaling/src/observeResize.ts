import { onWindowResize } from './onWindowResize'
import type { ResizeRecalculation } from './resizeRecalculation'

/**
 * Reports an element's rectangle whenever it has changed, and returns the function that stops it.
 *
 * The view works out rectangles only when it draws, so a reading waits two frames after whatever
 * may have changed it: a change inside the element, a window resize or a forced recalculation.
 */
export function observeResize(
  element: Element,
  callback: (rectangle: DOMRect) => void,
  recalculation: ResizeRecalculation,
): () => void {
  let reported: DOMRect | null = null
  let lastFrame = 0
  let isRetrying = false
  let hasStopped = false

  // Several frames can be waiting at once and only the last can be cancelled, so each one checks.
  const nextFrame = (work: () => void) => {
    lastFrame = requestAnimationFrame(() => {
      if (!hasStopped) work()
    })
  }

  const measure = () => {
    const rectangle = element.getBoundingClientRect()
    if (FIELDS.every((field) => rectangle[field] === 0)) {
      retry()
    } else if (!reported || FIELDS.some((field) => rectangle[field] !== reported?.[field])) {
      reported = rectangle
      callback(rectangle)
    }
  }

  // A hidden element is read every frame until it has a box; one such loop is enough for it.
  const retry = () => {
    if (isRetrying) return
    isRetrying = true
    nextFrame(() => {
      isRetrying = false
      measure()
    })
  }

  const trigger = () => nextFrame(() => nextFrame(measure))

  const observer = new MutationObserver(trigger)
  observer.observe(element, {
    attributes: true,
    childList: true,
    characterData: true,
    subtree: true,
  })
  const stopFollowingWindow = onWindowResize(trigger)
  const unsubscribe = recalculation.subscribe(trigger)
  trigger()

  return () => {
    hasStopped = true
    observer.disconnect()
    stopFollowingWindow()
    unsubscribe()
    cancelAnimationFrame(lastFrame)
  }
}

const FIELDS = ['x', 'y', 'width', 'height', 'top', 'right', 'bottom', 'left'] as const
