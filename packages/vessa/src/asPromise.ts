import type { Cleanup, Facet } from './core/facet'
import { NO_VALUE } from './core/facet'

/** The first value of a facet. Cancelled before there is one, the promise never settles. */
export function asPromise<T>(facet: Facet<T>): { promise: Promise<T>; cancel: Cleanup } {
  const value = facet.get()
  if (value !== NO_VALUE) return { promise: Promise.resolve(value), cancel: () => {} }

  let cancel: Cleanup = () => {}
  const promise = new Promise<T>((resolve) => {
    cancel = facet.observe(resolve)
  }).then((first) => {
    cancel()
    return first
  })
  return { promise, cancel: () => cancel() }
}
