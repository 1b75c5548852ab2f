/**
 * List operations for the game's live lists. Some platforms of the view lack the built-in ones, so
 * these use nothing of a list but its length and its elements, and never write to it.
 */

export function find<T>(
  list: ArrayLike<T>,
  predicate: (element: T, index: number, list: ArrayLike<T>) => boolean,
): T | undefined {
  for (let index = 0; index < list.length; index++) {
    if (predicate(list[index], index, list)) return list[index]
  }
  return undefined
}

export function filter<T>(
  list: ArrayLike<T>,
  predicate: (element: T, index: number, list: ArrayLike<T>) => boolean,
): T[] {
  const result: T[] = []
  for (let index = 0; index < list.length; index++) {
    const element = list[index]
    if (predicate(element, index, list)) result.push(element)
  }
  return result
}

export function some<T>(list: ArrayLike<T>, predicate: (element: T) => boolean): boolean {
  for (let index = 0; index < list.length; index++) {
    if (predicate(list[index])) return true
  }
  return false
}

export function every<T>(
  list: ArrayLike<T>,
  predicate: (element: T, index: number) => boolean,
): boolean {
  for (let index = 0; index < list.length; index++) {
    if (!predicate(list[index], index)) return false
  }
  return true
}

export function map<T, R>(
  list: ArrayLike<T>,
  transform: (element: T, index: number, list: ArrayLike<T>) => R,
): R[] {
  const result: R[] = []
  for (let index = 0; index < list.length; index++) {
    result.push(transform(list[index], index, list))
  }
  return result
}

/** A copy, also of an absent list. Copy a list of the game's before you sort it. */
export function slice<T>(list: ArrayLike<T> | null | undefined, start = 0, end?: number): T[] {
  const length = list?.length ?? 0
  const result: T[] = []
  if (!list) return result

  const first = start < 0 ? Math.max(length + start, 0) : start
  let last = Math.min(end ?? length, length)
  if (last < 0) last += length
  for (let index = first; index < last; index++) result.push(list[index])
  return result
}

/** Compares by character codes, so capitals come first; lower-case both texts to ignore case. */
export function localeCompare(a: string, b: string): -1 | 0 | 1 {
  if (a === b) return 0
  return a > b ? 1 : -1
}
