import { defaultEqualityCheck, isSameImmutable } from './defaultEqualityCheck'
import type { Cleanup, EqualityCheck, Facet, Listener, NoValue, WritableFacet } from './facet'
import { NO_VALUE } from './facet'
import { batch } from './scheduler'

export interface FacetOptions<T> {
  initialValue: T | NoValue
  /** Called with the first observer; what it returns is called when the last one has left. */
  startSubscription?: (update: (value: T) => void) => Cleanup | void
  /** Values that it finds equal are skipped; null lets every value through. */
  equalityCheck?: EqualityCheck<T> | null
}

/**
 * A cell: one held value and a set of listeners.
 *
 * Listeners are called straight from the live set, in the order they came, so one that is removed
 * while a change is being told is not called any more, and one that is added hears of it too. A cell
 * with a subscription forgets its value when the last listener leaves, since nothing feeds it then.
 */
export function createFacet<T>({
  initialValue,
  startSubscription,
  equalityCheck = defaultEqualityCheck,
}: FacetOptions<T>): WritableFacet<T> {
  const listeners = new Set<Listener<T>>()
  const usesDefaultCheck = equalityCheck === defaultEqualityCheck
  const createComparator = usesDefaultCheck ? null : equalityCheck

  let heldValue = initialValue
  let isEqual = createComparator?.()
  let cleanup: Cleanup | void

  const notify = () => {
    // Read again for each listener: one of them may have set the cell anew.
    for (const listener of listeners) listener(heldValue as T)
  }

  const reset = (value: T | NoValue) => {
    heldValue = value
    isEqual = createComparator?.()
  }

  const set = (value: T) => {
    // Nearly every cell has the default check, so its rule is applied right here.
    if (usesDefaultCheck ? isSameImmutable(heldValue, value) : isEqual?.(value)) return
    heldValue = value
    batch(notify)
  }

  return {
    get: () => heldValue,
    set,
    setWithCallback: (setter) => {
      const value = setter(heldValue)
      if (value === NO_VALUE) reset(NO_VALUE)
      else set(value)
    },
    observe: (listener) => {
      const isFirst = listeners.size === 0
      const unsubscribe = () => {
        listeners.delete(listener)
        if (listeners.size > 0 || !cleanup) return
        const end = cleanup
        cleanup = undefined
        reset(initialValue)
        end()
      }

      listeners.add(listener)
      try {
        if (heldValue !== NO_VALUE) listener(heldValue)
        if (isFirst && startSubscription) cleanup = startSubscription(set)
      } catch (error) {
        // It would throw again at every change, and those behind it would hear of none.
        unsubscribe()
        // A source that failed may have sent something first.
        if (isFirst && startSubscription) reset(initialValue)
        throw error
      }
      return unsubscribe
    },
  }
}

const nothing = () => {}

/** A facet that always holds the same value: for defaults and constants. */
export function createStaticFacet<T>(value: T): Facet<T> {
  return {
    get: () => value,
    observe: (listener) => {
      listener(value)
      return nothing
    },
  }
}
