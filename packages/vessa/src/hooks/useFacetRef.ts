import type { MutableRefObject } from 'react'
import { useRef } from 'react'
import type { Facet, NoValue } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import { useFacetEffect } from './useFacetEffect'

/** A reference that follows a facet, for reading it where no facet can be bound. */
export function useFacetRef<T, Default = NoValue>(
  facet: Facet<T>,
  defaultValue?: Default,
): MutableRefObject<T | Default> {
  const ref = useRef<T | Default>(undefined as T | Default)
  const isFirstRender = useRef(true)
  if (isFirstRender.current) {
    isFirstRender.current = false
    const value = facet.get()
    // Without a default, `Default` is `NoValue`.
    const absent = defaultValue === undefined ? (NO_VALUE as Default) : defaultValue
    ref.current = value === NO_VALUE ? absent : value
  }
  useFacetEffect(
    (value) => {
      ref.current = value
    },
    [],
    [facet],
  )
  return ref
}
