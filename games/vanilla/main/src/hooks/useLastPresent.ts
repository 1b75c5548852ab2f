import { useFacetLayoutEffect, useFacetState, type Facet } from '@pallix/vessa'

/**
 * Keeps what was there last. For a dialog about an error: closing it clears the error, and it must
 * not show another text on its way out.
 */
export function useLastPresent<T>(value: Facet<T | null | undefined>, initial: T): Facet<T> {
  const [last, setLast] = useFacetState<T>(initial)
  useFacetLayoutEffect(
    (value) => {
      if (value !== null && value !== undefined) setLast(() => value)
    },
    [setLast],
    [value],
  )
  return last
}
