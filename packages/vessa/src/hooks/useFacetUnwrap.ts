import { useLayoutEffect, useRef, useState } from 'react'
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
  // Only what the state says is drawn: a render may be given up while another component sets the
  // facet, and must not have seen the new value. Boxed, since the game sends the same object again.
  const [shown, setShown] = useState<{ value: T | NoValue }>(() => ({
    value: isFacet(prop) ? prop.get() : prop,
  }))
  const held = useRef<T | NoValue>(shown.value)
  /** The prop that the held value came from. */
  const source = useRef(prop)

  useLayoutEffect(() => {
    if (!isFacet(prop)) return
    const show = (value: T | NoValue) => {
      held.current = value
      setShown({ value })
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

  return isFacet(prop) ? shown.value : prop
}
