import { useEffect, useRef } from 'react'
import { isFacet, multiObserve, NO_VALUE, type Facet, type FacetProp } from '@pallix/vessa'

type Props<T> = { [K in keyof T]: FacetProp<T[K]> }

/**
 * Calls back with plain values while the component renders, and again whenever a prop changes,
 * whether it is a plain value or a facet; not before every facet has a value. Containers put their
 * node in the callback: it must stand in the tree before anything below it renders. No render may
 * therefore be thrown away.
 */
export function useObservedProps<T extends object>(
  /** Name them all on every render, in one order: they are compared by their places. */
  props: Props<T>,
  onValues: (values: T) => void,
  /** What the callback depends on besides the props. */
  dependencies: readonly unknown[],
): void {
  const observation = useRef<{ keys: readonly unknown[]; stop: () => void }>()
  const keys = [...Object.values(props), ...dependencies]
  const previous = observation.current
  if (!previous || keys.some((key, index) => !Object.is(key, previous.keys[index]))) {
    previous?.stop()
    observation.current = { keys, stop: observe(props, onValues) }
  }
  useEffect(() => () => observation.current?.stop(), [])
}

function observe<T extends object>(props: Props<T>, onValues: (values: T) => void): () => void {
  const names = (Object.keys(props) as (keyof T)[]).filter((name) => isFacet(props[name]))
  // Only the facets are still missing from this copy, and the loop below fills them in.
  const values = { ...props } as T
  const update = (...facetValues: unknown[]) => {
    names.forEach((name, index) => {
      const value = facetValues[index]
      values[name] = (value === NO_VALUE ? undefined : value) as T[keyof T]
    })
    onValues({ ...values })
  }
  if (names.length === 0) {
    update()
    return () => {}
  }
  return multiObserve(
    update,
    names.map((name) => props[name] as Facet<unknown>),
  )
}
