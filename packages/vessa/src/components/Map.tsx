import { memo, type ReactNode } from 'react'
import type { EqualityCheck, Facet } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import { useFacetMap, useFacetMemo } from '../hooks/useFacetMap'
import { useFacetUnwrap } from '../hooks/useFacetUnwrap'

export interface MapProps<T> {
  /** Also a list of the game's, which has a length and elements and perhaps nothing else. */
  array: Facet<ArrayLike<T> | null | undefined>
  children: (element: Facet<T>, index: number) => ReactNode
  /** With a check, a child hears only of elements that it finds changed. */
  equalityCheck?: EqualityCheck<T>
}

/**
 * One child for each element of a list. Children belong to positions: when elements move, each child
 * is handed the element now at its place, and only a change of length renders again.
 */
export function Map<T>({ array, children, equalityCheck }: MapProps<T>) {
  const length = useFacetUnwrap(useFacetMap((list) => list?.length ?? 0, [], [array]))
  const count = length === NO_VALUE ? 0 : length
  const Element = equalityCheck ? CheckedElement : PlainElement

  return Array.from({ length: count }, (_, index) => (
    <Element<T> key={index} array={array} index={index} equalityCheck={equalityCheck}>
      {children}
    </Element>
  ))
}

interface ElementProps<T> extends MapProps<T> {
  index: number
}

// A child whose place has just gone is still there until the list renders, and hears nothing.
const elementAt =
  (index: number) =>
  <T,>(list: ArrayLike<T> | null | undefined) =>
    list && index < list.length ? list[index] : NO_VALUE

// Memoised, so that a list that has grown draws only what is new. `memo` forgets type parameters.
const PlainElement = memo(function PlainElement<T>({ array, index, children }: ElementProps<T>) {
  return children(useFacetMap(elementAt(index)<T>, [index], [array]), index)
}) as ElementOf

const CheckedElement = memo(function CheckedElement<T>({
  array,
  index,
  equalityCheck,
  children,
}: ElementProps<T>) {
  return children(useFacetMemo(elementAt(index)<T>, [index], [array], equalityCheck), index)
}) as ElementOf

type ElementOf = <T>(props: ElementProps<T>) => ReactNode
