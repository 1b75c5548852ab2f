import type { ReactNode } from 'react'
import type { FacetProp } from './core/facet'
import { NO_VALUE } from './core/facet'
import { useFacetUnwrap } from './hooks/useFacetUnwrap'

export interface UnwrapProps<T> {
  data: FacetProp<T>
  children: (value: T) => ReactNode
}

/** Hands the plain value to its children. Only this element renders again when the value changes. */
export function Unwrap<T>({ data, children }: UnwrapProps<T>) {
  const value = useFacetUnwrap(data)
  return value === NO_VALUE ? null : children(value)
}
