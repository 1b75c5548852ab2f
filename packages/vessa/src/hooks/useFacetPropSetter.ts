import { useCallback } from 'react'
import type { WritableFacet } from '../core/facet'
import { NO_VALUE } from '../core/facet'

/** A setter for one field of a record. It sets a copy and leaves the held record as it was. */
export function useFacetPropSetter<T extends object, K extends keyof T>(
  facet: WritableFacet<T>,
  prop: K,
): (value: T[K]) => void {
  return useCallback(
    (value) =>
      facet.setWithCallback((previous) => {
        // The first field of a record that is filled field by field.
        const record = previous === NO_VALUE ? ({} as T) : previous
        return { ...record, [prop]: value }
      }),
    [facet, prop],
  )
}
