import type { ReactNode } from 'react'
import type { FacetProp } from '../core/facet'
import { useFacetUnwrap } from '../hooks/useFacetUnwrap'

export interface MountProps<T> {
  when: FacetProp<T>
  /** The value that mounts the children: true if not given, and then nothing but true. */
  condition?: T
  children?: ReactNode
}

/** Mounts its children only while a value is the given one. */
export function Mount<T>({ when, condition, children }: MountProps<T>) {
  const value: unknown = useFacetUnwrap(when)
  return value === (condition === undefined ? true : condition) ? children : null
}
