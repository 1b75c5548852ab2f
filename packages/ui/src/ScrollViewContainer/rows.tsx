import type { ReactNode } from 'react'
import { Mount, NO_VALUE, useFacetMap, type Facet } from '@pallix/vessa'

/** The key in lists whose rows belong to places. */
export const keyOfPlace = (_record: unknown, index: number) => String(index)

/** Where a row stands while it is drawn. */
export function readIndex(index: Facet<number>): number {
  const value = index.get()
  return value === NO_VALUE ? 0 : value
}

/** Stands before every row but the first, whichever that is. */
export const BetweenRows = ({ index, children }: { index: Facet<number>; children: ReactNode }) => (
  <Mount when={useFacetMap((index) => index > 0, [], [index])}>{children}</Mount>
)
