import { useLayoutEffect, useReducer, useRef } from 'react'
import { defaultEqualityCheck, isSameImmutable } from '../core/defaultEqualityCheck'
import type { EqualityCheck, FacetProp, NoValue } from '../core/facet'
import { isFacet, NO_VALUE } from '../core/facet'

/**
 * The plain value of a facet, `NO_VALUE` while it has none. This is the one hook that renders the
 * component again when a facet changes: use it for what shapes the component tree, and bind the rest.
 */
export function useFacetUnwrap<T>(
  prop: FacetProp<T>,
  equalityCheck: EqualityCheck<T> = defaultEqualityCheck,
): T | NoValue {
  const held = useRef<T | NoValue>(NO_VALUE)
  /** The prop that the held value came from. */
  const source = useRef<FacetProp<T>>()
  const [, renderAgain] = useReducer((count: number) => count + 1, 0)

  if (source.current === undefined) {
    source.current = prop
    held.current = isFacet(prop) ? prop.get() : prop
  }

  useLayoutEffect(() => {
    if (!isFacet(prop)) return
    const show = (value: T | NoValue) => {
      held.current = value
      renderAgain()
    }

    let isEqual = (value: T) => isSameImmutable(held.current, value)
    if (equalityCheck !== defaultEqualityCheck) {
      isEqual = equalityCheck()
      if (held.current !== NO_VALUE) isEqual(held.current)
    }

    let hasAnswered = false
    const unsubscribe = prop.observe((value) => {
      hasAnswered = true
      if (!isEqual(value)) show(value)
    })
    // What is still held came from another facet, and this one has nothing to put in its place.
    if (!hasAnswered && source.current !== prop && held.current !== NO_VALUE) show(NO_VALUE)
    source.current = prop
    return unsubscribe
  }, [prop, equalityCheck])

  return isFacet(prop) ? held.current : prop
}
