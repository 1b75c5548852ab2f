/*
 * Checks the list operations against frozen, array-like objects, so a helper that called an array
 * method on its list or wrote to it would fail. The slice cases cover its bounds and absent lists,
 * and the last test covers the comparison used for sorting.
 */
import { describe, expect, it } from 'vitest'
import { every, filter, find, localeCompare, map, slice, some } from '.'

/** Like a list of the game's: it has a length and elements, and nothing may be written to it. */
const list = (...elements: number[]): ArrayLike<number> =>
  Object.freeze({ ...elements, length: elements.length })

const isEven = (n: number) => n % 2 === 0

it('looks through lists that are not arrays', () => {
  expect(find(list(1, 2, 4), isEven)).toBe(2)
  expect(find(list(1), isEven)).toBeUndefined()
  expect(filter(list(1, 2, 4), isEven)).toEqual([2, 4])
  expect([some(list(1, 2), isEven), some(list(), isEven)]).toEqual([true, false])
  expect([every(list(1, 2), isEven), every(list(), isEven)]).toEqual([false, true])
  expect(map(list(5, 6), (n, index) => (index ? n : undefined))).toEqual([undefined, 6])
})

describe('slice', () => {
  // Each row holds start, end and the expected copy of five elements. A start of -9 is raised to
  // 0, while an end of -9 becomes -4, so the loop never runs.
  it.each([
    [undefined, undefined, [1, 2, 3, 4, 5]],
    [-2, undefined, [4, 5]],
    [-9, undefined, [1, 2, 3, 4, 5]],
    [1, 99, [2, 3, 4, 5]],
    [0, -1, [1, 2, 3, 4]],
    [0, -9, []],
    [4, 2, []],
  ])('from %s to %s', (start, end, expected) => {
    expect(slice(list(1, 2, 3, 4, 5), start, end)).toEqual(expected)
  })

  it('copies nothing into a new list', () => {
    expect([slice(undefined), slice(null), slice([], 1)]).toEqual([[], [], []])
  })
})

it('localeCompare sorts by character codes', () => {
  // "B" has code 66 and "a" has 97, so the capital comes first.
  expect(['b', 'a', 'B', 'a'].sort(localeCompare)).toEqual(['B', 'a', 'a', 'b'])
})
