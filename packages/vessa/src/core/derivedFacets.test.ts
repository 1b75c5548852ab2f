/*
 * Checks when facets computed from other facets deliver, and how often they compute. Tests set
 * plain input cells, alone or inside `batch`, and compare what `record` gathered from the derived
 * facet; mocked selectors count the computations. One suite runs for both the lightweight and the
 * cached kind, which must agree on what observers hear. A separate test covers where the two
 * differ, and the last one follows `multiObserve`, which does not wait for the end of a batch.
 */
import { describe, expect, it, vi } from 'vitest'
import { createFacet } from './createFacet'
import { defaultEqualityCheck } from './defaultEqualityCheck'
import { mapFacetsCached, mapFacetsLightweight } from './derivedFacets'
import { shallowObjectEqualityCheck } from './equalityChecks'
import type { EqualityCheck, Facet } from './facet'
import { NO_VALUE } from './facet'
import { multiObserve } from './multiObserve'
import { batch } from './scheduler'

const cell = <T>(initialValue: T | typeof NO_VALUE) => createFacet<T>({ initialValue })

function record<T>(facet: Facet<T>) {
  const told: T[] = []
  const stop = facet.observe((value) => told.push(value))
  return { told, stop }
}

describe.each([
  ['lightweight', mapFacetsLightweight],
  ['cached', mapFacetsCached],
])('a %s derived facet', (_, mapFacets) => {
  // While `a` has no value nothing is computed. Setting it to 1 fills the last slot, so 1 + 10 is
  // delivered at once, even inside the batch. The later changes only schedule, and 2 + 20 is
  // computed once at the end.
  it('waits for all inputs, also inside a batch, and then computes once for each batch', () => {
    const a = cell<number>(NO_VALUE)
    const b = cell(10)
    const sum = vi.fn((x: number, y: number) => x + y)
    const { told } = record(mapFacets([a, b], sum))
    expect(told).toEqual([])
    batch(() => {
      a.set(1)
      expect(told).toEqual([11])
      a.set(2)
      b.set(20)
      expect(told).toEqual([11])
    })
    expect(told).toEqual([11, 22])
    expect(sum).toHaveBeenCalledTimes(2)
  })

  it('keeps the previous output when there is none', () => {
    const a = cell(1)
    const odd = mapFacets([a], (x) => (x % 2 ? x : NO_VALUE))
    const { told } = record(odd)
    a.set(2)
    a.set(3)
    expect(told).toEqual([1, 3])
  })

  const never: EqualityCheck<unknown> = () => () => false
  it.each<[string, EqualityCheck<unknown> | undefined, unknown[]]>([
    ['no check', undefined, [0, 0, 1]],
    ['the default check', defaultEqualityCheck, [0, 1]],
    ['another check', never, [0, 0, 1]],
  ])('with %s delivers what it should', (_name, check, expected) => {
    const a = cell(0)
    const b = cell(0)
    // `x >> 1` turns the inputs 0, 1, 2 into 0, 0, 1, so the second output repeats the first. One
    // input and two inputs take different code paths, hence both are recorded.
    const one = record(mapFacets([a], (x) => x >> 1, check))
    const two = record(mapFacets([a, b], (x) => x >> 1, check))
    a.set(1)
    a.set(2)
    expect(one.told).toEqual(expected)
    expect(two.told).toEqual(expected)
  })

  it('delivers the first output to everyone who comes, whatever was delivered before', () => {
    const a = cell(1)
    const derived = mapFacets([a], (x) => ({ x }), shallowObjectEqualityCheck)
    record(derived).stop()
    // The comparator belongs to a subscription, not to the facet. A shared one would remember `{
    // x: 1 }` from the first observer and leave the second with nothing.
    expect(record(derived).told).toEqual([{ x: 1 }])
  })

  it('does not run a computation that was scheduled before it was left', () => {
    const a = cell(1)
    const b = cell(1)
    const { told, stop } = record(mapFacets([a, b], (x, y) => x + y))
    batch(() => {
      a.set(2)
      stop()
    })
    expect(told).toEqual([2])
  })

  it('lets go of its inputs when it fails to start', () => {
    const a = cell(1)
    const b = cell(1)
    const select = vi.fn((x: number) => {
      if (x === 1) throw new Error('selector')
      return x
    })
    for (const inputs of [[a], [a, b]]) {
      const derived = mapFacets(inputs, select)
      expect(() => derived.observe(() => {})).toThrow('selector')
    }
    a.set(2)
    // One call for each failed start. A third would mean that `a` still had a listener from one of
    // them.
    expect(select).toHaveBeenCalledTimes(2)
  })
})

it('a lightweight facet computes for each observer, a cached one for all', () => {
  const a = cell(1)
  const select = vi.fn((x: number) => x)
  const lightweight = mapFacetsLightweight([a], select)
  const cached = mapFacetsCached([a], select)
  expect(lightweight.get()).toBe(1)
  expect(cached.get()).toBe(NO_VALUE)

  const computed = (facet: Facet<number>) => {
    record(facet)
    record(facet)
    // Drops the calls made while the two observers joined, so that just the change below is
    // counted.
    select.mockClear()
    a.setWithCallback((held) => (held as number) + 1)
    return select.mock.calls.length
  }
  expect(computed(cached)).toBe(1)
  expect(cached.get()).toBe(2)
  // The observers of the cached facet are still there and cost one computation; the two
  // lightweight ones add one each.
  expect(computed(lightweight)).toBe(1 + 2)
})

describe('multiObserve', () => {
  it('runs on every single change, and cleans up before each run and at the end', () => {
    const a = cell(1)
    const b = cell<string>(NO_VALUE)
    const log: string[] = []
    const stop = multiObserve(
      (x, y) => {
        log.push(`+${x}${y}`)
        return () => log.push(`-${x}${y}`)
      },
      [a, b],
    )
    b.set('a')
    batch(() => {
      a.set(2)
      b.set('b')
    })
    stop()
    a.set(3)
    // The batch gives two runs, so the passing state `2a` is seen; a derived facet would have
    // computed for `2b` alone.
    expect(log).toEqual(['+1a', '-1a', '+2a', '-2a', '+2b', '-2b'])
  })
})
