import type { EqualityCheck } from './facet'
import { NO_VALUE } from './facet'

type Nullish = null | undefined
type Immutable = string | number | boolean
// A function rather than an index signature, so that interfaces are accepted as records too.
type UniformObjectCheck<V> = <T extends { [K in keyof T]: V }>() => (next: T) => boolean

/** Equal when identical: for single values, functions included. */
export const strictEqualityCheck = () => {
  let previous: unknown = NO_VALUE
  return (next: Immutable | Nullish | ((...args: never[]) => unknown)): boolean => {
    if (previous === next) return true
    previous = next
    return false
  }
}

/** Records are equal when they have the same keys and the check finds every value equal. */
export function createUniformObjectEqualityCheck<V>(
  check: EqualityCheck<V>,
): UniformObjectCheck<V> {
  return () => {
    // One comparator for each key of the previous record.
    const comparators = new Map<string, (next: V) => boolean>()
    let isFirst = true
    return (next) => {
      let isEqual = !isFirst
      isFirst = false
      let size = 0
      for (const key in next) {
        size += 1
        let comparator = comparators.get(key)
        if (!comparator) {
          comparator = check()
          comparators.set(key, comparator)
          isEqual = false
        }
        // Every comparator must see its value, also when the answer is known already.
        if (!comparator(next[key])) isEqual = false
      }
      if (size < comparators.size) {
        isEqual = false
        for (const key of comparators.keys()) if (!(key in next)) comparators.delete(key)
      }
      return isEqual
    }
  }
}

/** Lists are equal when they are equally long and the check finds every element equal. */
export function createUniformArrayEqualityCheck<V>(
  check: EqualityCheck<V>,
): EqualityCheck<ArrayLike<V>> {
  return () => {
    const comparators: ((next: V) => boolean)[] = []
    let previousLength = -1
    return (next) => {
      let isEqual = next.length === previousLength
      previousLength = next.length
      for (let index = 0; index < next.length; index++) {
        const comparator = (comparators[index] ??= check())
        if (!comparator(next[index])) isEqual = false
      }
      return isEqual
    }
  }
}

/** Records are equal when each key's own check finds its value equal. */
export function createObjectWithKeySpecificEqualityCheck<T extends object>(checks: {
  [K in keyof T]-?: EqualityCheck<T[K]>
}): EqualityCheck<T> {
  return () => {
    const comparators = {} as { [K in keyof T]: (next: T[K]) => boolean }
    for (const key in checks) comparators[key] = checks[key]()
    return (next) => {
      let isEqual = true
      for (const key in next) if (!comparators[key](next[key])) isEqual = false
      return isEqual
    }
  }
}

/** Treats null and undefined as one absent value, which is also where it starts from. */
export function createOptionalValueEqualityCheck<T>(
  check: EqualityCheck<T>,
): EqualityCheck<T | Nullish> {
  return () => {
    let isAbsent = true
    let comparator = check()
    return (next) => {
      if (next === null || next === undefined) {
        if (isAbsent) return true
        isAbsent = true
        comparator = check()
        return false
      }
      isAbsent = false
      return comparator(next)
    }
  }
}

/** Gives a comparator, not a check: null and undefined are values of their own. */
export function createNullableEqualityCheck<T>(
  check: EqualityCheck<T>,
): (next: T | Nullish) => boolean {
  let previous: unknown = NO_VALUE
  let comparator = check()
  return (next) => {
    const last = previous
    previous = next
    if (next === null || next === undefined) return next === last
    if (last === null || last === undefined) {
      comparator = check()
      comparator(next)
      return false
    }
    return comparator(next)
  }
}

/** For records whose fields hold immutable values: what a field holds is compared by identity. */
export const strictShallowObjectEqualityCheck =
  createUniformObjectEqualityCheck<Immutable>(strictEqualityCheck)

/** @deprecated Use `strictShallowObjectEqualityCheck`, whose name says what it needs. */
export const shallowObjectEqualityCheck = strictShallowObjectEqualityCheck

export const shallowArrayEqualityCheck =
  createUniformArrayEqualityCheck<Immutable>(strictEqualityCheck)

export const shallowObjectArrayEqualityCheck = createUniformArrayEqualityCheck<
  Readonly<Record<string, Immutable>>
>(strictShallowObjectEqualityCheck)

export const nullableShallowObjectEqualityCheck = <T extends { [K in keyof T]: Immutable }>() =>
  createNullableEqualityCheck<T>(strictShallowObjectEqualityCheck)

export const nullableShallowArrayEqualityCheck = () =>
  createNullableEqualityCheck(shallowArrayEqualityCheck)

export const nullableShallowObjectArrayEqualityCheck = () =>
  createNullableEqualityCheck(shallowObjectArrayEqualityCheck)
