import { createFacet } from './createFacet'
import { defaultEqualityCheck, isSameImmutable } from './defaultEqualityCheck'
import type {
  Cleanup,
  EqualityCheck,
  Facet,
  FacetList,
  FacetValues,
  Listener,
  NoValue,
} from './facet'
import { NO_VALUE } from './facet'
import { observeAll } from './observeAll'
import type { Task } from './scheduler'
import { cancelScheduledTask, scheduleTask } from './scheduler'

/**
 * Facets computed from other facets.
 *
 * Observing one starts a subscription with a slot for each input. Until every slot has been filled,
 * each value that arrives tries to compute at once; from then on a change only schedules the
 * computation, which runs once at the end of the outermost batch, however many inputs changed, and
 * takes the slots as they are, an emptied one too. With a single input there is nothing to collect,
 * and it computes on the spot.
 *
 * A lightweight facet holds nothing: each observer has a subscription of its own. A cached one is a
 * cell fed by one subscription, which all its observers share.
 */

/** Makes an output of the inputs' values; `NO_VALUE` keeps the last output in force. */
export type Selector<F extends FacetList, M> = (...values: FacetValues<F>) => M | NoValue

export const hasDefinedValue = <T>(value: T | NoValue): value is T => value !== NO_VALUE

export function areAllDefinedValues(values: readonly unknown[]): boolean {
  return values.every(hasDefinedValue)
}

/** Chosen once for a subscription, so that a change costs no test of which check is in use. */
function createDelivery<M>(
  listener: Listener<M>,
  equalityCheck: EqualityCheck<M> | undefined,
): (output: M | NoValue) => void {
  if (!equalityCheck) {
    return (output) => {
      if (output !== NO_VALUE) listener(output)
    }
  }
  if (equalityCheck === defaultEqualityCheck) {
    let previous: M | NoValue = NO_VALUE
    return (output) => {
      if (output === NO_VALUE || isSameImmutable(previous, output)) return
      previous = output
      listener(output)
    }
  }
  const isEqual = equalityCheck()
  return (output) => {
    if (output !== NO_VALUE && !isEqual(output)) listener(output)
  }
}

function mapIntoObserveSingle<V, M>(
  facet: Facet<V>,
  selector: (value: V) => M | NoValue,
  equalityCheck?: EqualityCheck<M>,
) {
  return (listener: Listener<M>): Cleanup => {
    const deliver = createDelivery(listener, equalityCheck)
    let hasValue = false
    return facet.observe((value) => {
      hasValue ||= hasDefinedValue(value)
      if (hasValue) deliver(selector(value))
    })
  }
}

export function mapIntoObserveArray<const F extends FacetList, M>(
  facets: F,
  selector: Selector<F, M>,
  equalityCheck?: EqualityCheck<M>,
) {
  return (listener: Listener<M>): Cleanup => {
    const deliver = createDelivery(listener, equalityCheck)
    const values: unknown[] = facets.map(() => NO_VALUE)
    let hasAllValues = false

    const compute: Task = () => {
      hasAllValues ||= areAllDefinedValues(values)
      // Slot by slot the values come from `facets`, which the compiler cannot see.
      if (hasAllValues) deliver(selector(...(values as FacetValues<F>)))
    }

    const unsubscribe = observeAll(facets, (value, index) => {
      values[index] = value
      if (hasAllValues) scheduleTask(compute)
      else compute()
    })

    return () => {
      cancelScheduledTask(compute)
      unsubscribe()
    }
  }
}

export function mapIntoObserve<const F extends FacetList, M>(
  facets: F,
  selector: Selector<F, M>,
  equalityCheck?: EqualityCheck<M>,
) {
  return facets.length === 1
    ? // With one facet the selector takes one value.
      mapIntoObserveSingle(facets[0], selector as (value: unknown) => M | NoValue, equalityCheck)
    : mapIntoObserveArray(facets, selector, equalityCheck)
}

/** A derived facet that costs nothing until it is observed, and then each observer its own work. */
export function mapFacetsLightweight<const F extends FacetList, M>(
  facets: F,
  selector: Selector<F, M>,
  equalityCheck?: EqualityCheck<M>,
): Facet<M> {
  return {
    get: () => {
      const values: unknown[] = facets.map((facet) => facet.get())
      return areAllDefinedValues(values) ? selector(...(values as FacetValues<F>)) : NO_VALUE
    },
    observe: mapIntoObserve(facets, selector, equalityCheck),
  }
}

/** A derived facet that computes once for all its observers. Unobserved it has no value. */
export function mapFacetsCached<const F extends FacetList, M>(
  facets: F,
  selector: Selector<F, M>,
  equalityCheck?: EqualityCheck<M>,
): Facet<M> {
  return createFacet<M>({
    initialValue: NO_VALUE,
    startSubscription: mapIntoObserve(facets, selector, equalityCheck),
    // The subscription has already left out what the check finds equal.
    equalityCheck: null,
  })
}
