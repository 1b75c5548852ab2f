import type { ReactNode } from 'react'
import type { Facet } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import { useFacetMap, useFacetMemo } from '../hooks/useFacetMap'
import { useFacetUnwrap } from '../hooks/useFacetUnwrap'

export interface WithProps<T> {
  data: Facet<T>
  children: (data: Facet<NonNullable<T>>) => ReactNode
}

/** Mounts its children only while there is a value, and hands them a facet that always has one. */
export function With<T>({ data, children }: WithProps<T>) {
  const isPresent = useFacetUnwrap(
    useFacetMap((value) => value !== null && value !== undefined, [], [data]),
  )
  const present = useFacetMemo((value) => value ?? NO_VALUE, [], [data])
  return isPresent === true ? children(present) : null
}
