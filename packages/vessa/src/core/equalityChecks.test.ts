/*
 * Feeds sequences of values to comparators and checks their answers. A table row holds a name, a
 * check and its steps, and a step pairs the next value with the expected answer. One comparator
 * goes through all the steps of a row, so each answer depends on the values before it and the
 * order of steps matters.
 */
import { expect, it } from 'vitest'
import { defaultEqualityCheck } from './defaultEqualityCheck'
import {
  createObjectWithKeySpecificEqualityCheck,
  createOptionalValueEqualityCheck,
  nullableShallowArrayEqualityCheck,
  nullableShallowObjectArrayEqualityCheck,
  nullableShallowObjectEqualityCheck,
  shallowArrayEqualityCheck,
  shallowObjectArrayEqualityCheck,
  shallowObjectEqualityCheck,
  strictEqualityCheck,
} from './equalityChecks'

const f = () => {}
const o = {}

/**
 * The third step of its row needs both comparators to run on the second. There `a` already
 * differs; if `b` were then left out, it would still remember 1 and wrongly find `{ a: 2, b: 1 }`
 * equal.
 */
const keySpecific = createObjectWithKeySpecificEqualityCheck<{ a: number; b: number }>({
  a: strictEqualityCheck,
  b: strictEqualityCheck,
})

// The first step shows what a check starts from: the optional one begins as absent, so null is
// equal at once, while the nullable one has seen nothing and answers false. `never` as the
// parameter type lets checks for different kinds of values share one table.
it.each<[string, () => (next: never) => boolean, [next: unknown, isEqual: boolean][]]>([
  [
    'default',
    defaultEqualityCheck,
    [
      [undefined, false],
      [undefined, true],
      [1, false],
      [1, true],
      [o, false],
      [o, false],
    ],
  ],
  [
    'strict',
    strictEqualityCheck,
    [
      [f, false],
      [f, true],
      [NaN, false],
      [NaN, false],
      [1, false],
    ],
  ],
  [
    'shallow object',
    shallowObjectEqualityCheck,
    [
      [{}, false],
      [{}, true],
      [{ a: 1, b: 'x' }, false],
      [{ b: 'x', a: 1 }, true],
      [{ a: 1, b: 'y' }, false],
      [{ a: 1 }, false],
      [{ b: 'y' }, false],
      [{ a: 1 }, false],
      [{ a: 1 }, true],
    ],
  ],
  [
    'shallow array',
    shallowArrayEqualityCheck,
    [
      [[], false],
      [[1, 2], false],
      [[1, 2], true],
      [[1, 2, 3], false],
      [[1, 2], false],
      [[2, 2], false],
    ],
  ],
  [
    'array of objects',
    shallowObjectArrayEqualityCheck,
    [
      [[{ a: 1 }], false],
      [[{ a: 1 }], true],
      [[{ a: 2 }], false],
      [[], false],
    ],
  ],
  [
    'key-specific: every key sees every value',
    keySpecific,
    [
      [{ a: 1, b: 1 }, false],
      [{ a: 2, b: 2 }, false],
      [{ a: 2, b: 1 }, false],
      [{ a: 2, b: 1 }, true],
    ],
  ],
  [
    'optional',
    createOptionalValueEqualityCheck(strictEqualityCheck),
    [
      [null, true],
      [undefined, true],
      [1, false],
      [1, true],
      [undefined, false],
      [1, false],
    ],
  ],
  [
    'nullable object',
    nullableShallowObjectEqualityCheck,
    [
      [null, false],
      [null, true],
      [undefined, false],
      [{ a: 1 }, false],
      [{ a: 1 }, true],
      [null, false],
      [{ a: 2 }, false],
      [{ a: 1 }, false],
    ],
  ],
  [
    'nullable array',
    nullableShallowArrayEqualityCheck,
    [
      [[1], false],
      [[1], true],
      [null, false],
    ],
  ],
  [
    'nullable array of objects',
    nullableShallowObjectArrayEqualityCheck,
    [
      [[{ a: 1 }], false],
      [[{ a: 1 }], true],
      [null, false],
      [[{ a: 1 }], false],
    ],
  ],
])('%s', (_, check, steps) => {
  const isEqual = check()
  expect(steps.map(([next]) => isEqual(next as never))).toEqual(steps.map(([, answer]) => answer))
  // Each user has a memory of its own.
  expect(check()(steps[0][0] as never)).toBe(steps[0][1])
})
