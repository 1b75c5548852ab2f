import { useFacetEffect, useFacetState, type Facet } from '@pallix/vessa'

/** Milliseconds after which everything that can be pressed in a new content is there. */
const TIME_TO_DRAW = 300

/**
 * For a screen that may have nothing to press, as it shows a text or an empty list: whether it is
 * drawn as it is now, so that focus no longer waits there. There is no content while it loads.
 */
export function useIsContentComplete(content: Facet<object | null>): Facet<boolean> {
  const [isComplete, setIsComplete] = useFacetState(false)
  useFacetEffect(
    (content) => {
      setIsComplete(false)
      if (!content) return
      const timer = setTimeout(() => setIsComplete(true), TIME_TO_DRAW)
      return () => clearTimeout(timer)
    },
    [setIsComplete],
    [content],
  )
  return isComplete
}
