import { useMemo } from 'react'
import { createFacet } from '../core/createFacet'
import { defaultEqualityCheck } from '../core/defaultEqualityCheck'
import type { EqualityCheck, Facet, FacetProp } from '../core/facet'
import { isFacet } from '../core/facet'

/** Gives a facet for a prop that may be a plain value; the facet follows the prop. */
export function useFacetWrap<T>(
  prop: FacetProp<T>,
  equalityCheck: EqualityCheck<T> = defaultEqualityCheck,
): Facet<T> {
  const isPlain = !isFacet(prop)
  const cell = useMemo(
    () => (isPlain ? createFacet<T>({ initialValue: prop as T, equalityCheck }) : undefined),
    // The cell must stay the same object while the prop stays plain; its value is set below.
    [isPlain],
  )
  if (isFacet(prop)) return prop
  cell!.set(prop)
  return cell!
}
