import { useCallback } from 'react'
import type { EqualityCheck, NoValue, WritableFacet } from '../core/facet'
import { useFacetState } from './useFacetState'

/** A facet that belongs to the component and changes by actions. */
export function useFacetReducer<T, Action>(
  reducer: (previous: T | NoValue, action: Action) => T | NoValue,
  initialValue: T | NoValue,
  equalityCheck?: EqualityCheck<T>,
): [WritableFacet<T>, (action: Action) => void] {
  // The state takes either kind of initial value, only not undecided between the two.
  const [facet] = useFacetState<T>(initialValue as T, equalityCheck)
  const dispatch = useCallback(
    (action: Action) => facet.setWithCallback((previous) => reducer(previous, action)),
    [facet, reducer],
  )
  return [facet, dispatch]
}
