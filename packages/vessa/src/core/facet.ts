/** There is no value yet. Distinct from everything a facet can hold, null and undefined included. */
export const NO_VALUE: unique symbol = Symbol('NO_VALUE')
export type NoValue = typeof NO_VALUE

/** Marks facet definitions: functions from a driver to a facet. */
export const FACET_FACTORY: unique symbol = Symbol('FACET_FACTORY')
export type FacetFactory = typeof FACET_FACTORY

export type Cleanup = () => void
export type Listener<T> = (value: T) => void

/**
 * A value that changes. Facets are told apart by identity: one object stands for one source of
 * values for as long as it is in use. Call `get` and `observe` on the facet itself: they need it.
 */
export interface Facet<out T> {
  get: () => T | NoValue
  /** Calls the listener with the current value, if there is one, and with every later one. */
  observe: (listener: Listener<T>) => Cleanup
}

export interface WritableFacet<T> extends Facet<T> {
  /** Can be handed on by itself: `onChange={facet.set}`. */
  set: (value: T) => void
  /** Sets what the function makes of the held value; `NO_VALUE` clears it and tells nobody. */
  setWithCallback: (setter: (previous: T | NoValue) => T | NoValue) => void
}

/** A prop that is either a plain value or a facet of such values. */
export type FacetProp<T> = T | Facet<T>

export type FacetList = readonly Facet<unknown>[]

/** The values of a list of facets, in order: `[Facet<A>, Facet<B>]` gives `[A, B]`. */
export type FacetValues<F extends FacetList> = {
  -readonly [K in keyof F]: F[K] extends Facet<infer V> ? V : never
}

/**
 * Makes a comparator that tells whether a value equals the one it was given before. A comparator
 * remembers, so each user makes its own and shows it every value in order.
 */
export type EqualityCheck<in T> = () => (next: T) => boolean

export function isFacet<T>(value: FacetProp<T>): value is Facet<T> {
  return (
    typeof value === 'object' &&
    value !== null &&
    typeof (value as Partial<Facet<T>>).observe === 'function' &&
    typeof (value as Partial<Facet<T>>).get === 'function'
  )
}
