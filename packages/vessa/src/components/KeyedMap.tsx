import { memo, useState, type ReactNode } from 'react'
import { createFacet } from '../core/createFacet'
import type { EqualityCheck, Facet, NoValue } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import { useFacetLayoutEffect } from '../hooks/useFacetEffect'
import { useFacetMap } from '../hooks/useFacetMap'
import { useFacetUnwrap } from '../hooks/useFacetUnwrap'

export interface KeyedMapProps<T> {
  /** Also a list of the game's, which has a length and elements and perhaps nothing else. */
  array: Facet<ArrayLike<T> | null | undefined>
  /** Tells the elements apart. Make it once: another function looks at the whole list again. */
  keyOf: (element: T, index: number) => string
  /** The place is a facet too, since a child may move without being drawn again. */
  children: (element: Facet<T>, index: Facet<number>) => ReactNode
  /** With a check, a child hears only of elements that it finds changed. */
  equalityCheck?: EqualityCheck<T>
}

/**
 * One child for each key in a list. A child belongs to its element: it goes where the element goes,
 * with all that it shows and holds, and leaves with it. Only what is new is drawn.
 */
export function KeyedMap<T>({ array, keyOf, children, equalityCheck }: KeyedMapProps<T>) {
  // Held here, so that a change is sorted once for all children, and they have it when they first draw.
  const [places] = useState(() =>
    createFacet({ initialValue: sortByKey(array.get(), keyOf), equalityCheck: null }),
  )
  useFacetLayoutEffect((list) => places.set(sortByKey(list, keyOf)), [places, keyOf], [array])
  const shown = useFacetUnwrap(places, orderCheck)
  if (shown === NO_VALUE) return null

  return Array.from(shown.keys(), (key) => (
    <Element<T> key={key} id={key} places={places} equalityCheck={equalityCheck}>
      {children}
    </Element>
  ))
}

interface Place<T> {
  element: T
  index: number
}

/** By key, in the order of the list. */
type Places<T> = ReadonlyMap<string, Place<T>>

function sortByKey<T>(
  list: ArrayLike<T> | null | undefined | NoValue,
  keyOf: KeyedMapProps<T>['keyOf'],
): Places<T> {
  const places = new Map<string, Place<T>>()
  if (!list || list === NO_VALUE) return places
  for (let index = 0; index < list.length; index++) {
    const element = list[index]
    let key = keyOf(element, index)
    // What the game lists twice is shown twice.
    while (places.has(key)) key += '+'
    places.set(key, { element, index })
  }
  return places
}

const orderCheck = () => {
  let previous: readonly string[] | undefined
  return (places: Places<unknown>) => {
    const keys = Array.from(places.keys())
    const isSame =
      previous?.length === keys.length && keys.every((key, index) => key === previous?.[index])
    previous = keys
    return isSame
  }
}

interface ElementProps<T> extends Pick<KeyedMapProps<T>, 'children' | 'equalityCheck'> {
  id: string
  places: Facet<Places<T>>
}

// Memoised, so that a list that has changed draws only what is new. `memo` forgets type parameters.
const Element = memo(function Element<T>({ id, places, children, equalityCheck }: ElementProps<T>) {
  // A child whose element has just gone is still there until the list renders, and hears nothing.
  const element = useFacetMap(
    (places) => {
      const place = places.get(id)
      return place ? place.element : NO_VALUE
    },
    [id],
    [places],
    equalityCheck,
  )
  const index = useFacetMap((places) => places.get(id)?.index ?? NO_VALUE, [id], [places])
  return children(element, index)
}) as <T>(props: ElementProps<T>) => ReactNode
