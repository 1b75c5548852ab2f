import { useState } from 'react'
import { createFacet } from '../core/createFacet'
import { defaultEqualityCheck } from '../core/defaultEqualityCheck'
import type { EqualityCheck, NoValue, WritableFacet } from '../core/facet'

/** Takes the next value, or a function from the held value to the next one. */
export type FacetSetter<T, Held = T> = (value: T | ((previous: Held) => Held)) => void

/**
 * A facet that belongs to the component, and its setter; both stay the same for its whole life.
 * A facet that starts with `NO_VALUE` hands it to setter functions, and they may return it.
 */
export function useFacetState<T>(
  initialValue: NoValue,
  equalityCheck?: EqualityCheck<T>,
): [WritableFacet<T>, FacetSetter<T, T | NoValue>]
export function useFacetState<T>(
  initialValue: T,
  equalityCheck?: EqualityCheck<T>,
): [WritableFacet<T>, FacetSetter<T>]
export function useFacetState<T>(
  initialValue: T | NoValue,
  equalityCheck: EqualityCheck<T> = defaultEqualityCheck,
): [WritableFacet<T>, FacetSetter<T, T | NoValue>] {
  const [pair] = useState((): [WritableFacet<T>, FacetSetter<T, T | NoValue>] => {
    const facet = createFacet<T>({ initialValue, equalityCheck })
    return [
      facet,
      (value) => {
        if (isSetterFunction(value)) facet.setWithCallback(value)
        else facet.set(value)
      },
    ]
  })
  return pair
}

/** A function is always taken for a setter: to store one, pass a function that returns it. */
export function isSetterFunction<T>(
  value: T | ((previous: T | NoValue) => T | NoValue),
): value is (previous: T | NoValue) => T | NoValue {
  return typeof value === 'function'
}
