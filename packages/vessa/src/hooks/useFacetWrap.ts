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
  const wrapsFacet = isFacet(prop)
  // While the prop stays plain, the cell must stay the same object.
  const cell = useMemo(
    () => (isFacet(prop) ? null : createFacet<T>({ initialValue: prop, equalityCheck })),
    [wrapsFacet],
  )
  if (isFacet(prop)) return prop
  // Made above for every plain value.
  cell!.set(prop)
  return cell!
}
