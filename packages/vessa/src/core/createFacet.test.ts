/*
 * Drives cells, static facets and `isFacet` through their public methods and compares what
 * listeners heard with what should have reached them. In most tests `record` observes a facet and
 * gathers the values in an array, the test sets the facet, and the array is compared afterwards. A
 * value that is already held is delivered during `observe` itself, so many expected lists open
 * with the initial value. Where a source is involved, a log shows its starts and stops.
 */
import { describe, expect, it, vi } from 'vitest'
import { createFacet, createStaticFacet } from './createFacet'
import { shallowObjectEqualityCheck, strictEqualityCheck } from './equalityChecks'
import type { WritableFacet } from './facet'
import { isFacet, NO_VALUE } from './facet'

/** What an observer of the facet is told, in order. */
function record<T>(facet: Pick<WritableFacet<T>, 'observe'>) {
  const told: T[] = []
  const stop = facet.observe((value) => told.push(value))
  return { told, stop }
}

describe('createFacet', () => {
  const object = { a: 1 }
  it.each([
    ['numbers', [1, 1, 2, 2, 1], [0, 1, 2, 1]],
    ['absent values', [undefined, undefined, null, null], [0, undefined, null]],
    ['the same object', [object, object], [0, object, object]],
    ['numbers that are none', [NaN, NaN], [0, NaN, NaN]],
  ])('skips what cannot have changed: %s', (_, values, expected) => {
    // With neither a source nor a check of its own, the cell compares with the value it holds,
    // here 0 at first. For 1, 1, 2, 2, 1 the second 1 and the second 2 are skipped, but the last 1
    // is told, since 2 is held by then. NaN is told twice because it never equals itself.
    const facet = createFacet<unknown>({ initialValue: 0 })
    const { told } = record(facet)
    // `set` works detached from its facet: the getter returns an arrow function tied to the cell,
    // which ignores the index and array that `forEach` adds.
    values.forEach(facet.set)
    expect(told).toEqual(expected)
  })

  it('lets everything through without a check', () => {
    const facet = createFacet({ initialValue: 1, equalityCheck: null })
    const { told } = record(facet)
    facet.set(1)
    expect(told).toEqual([1, 1])
  })

  it('says nothing until it has a value', () => {
    const facet = createFacet<number>({ initialValue: NO_VALUE })
    const { told } = record(facet)
    expect(told).toEqual([])
    facet.set(1)
    expect(told).toEqual([1])
  })

  it('runs its source while it is observed, and then forgets the value', () => {
    const log: unknown[] = []
    const facet = createFacet<number>({
      initialValue: 0,
      equalityCheck: strictEqualityCheck,
      startSubscription: (update) => {
        log.push('start')
        update(5)
        return () => log.push('stop', facet.get())
      },
    })
    const first = record(facet)
    const second = record(facet)
    expect(first.told).toEqual([0, 5])
    expect(second.told).toEqual([5])
    first.stop()
    expect(facet.get()).toBe(5)
    // The last listener leaving puts 0 back and makes a new comparator. The old one remembers 5
    // and would let the next observer hear 0 alone.
    second.stop()
    // A new start: the 5 counts as a change again.
    expect(record(facet).told).toEqual([0, 5])
    // The value was back before the source was told to stop.
    expect(log).toEqual(['start', 'stop', 0, 'start'])
  })

  it('keeps a local value without observers', () => {
    const facet = createFacet({ initialValue: 0 })
    const { stop } = record(facet)
    facet.set(3)
    stop()
    expect(facet.get()).toBe(3)
  })

  it('clears without telling anybody, and takes the same value again afterwards', () => {
    const facet = createFacet({ initialValue: { a: 1 }, equalityCheck: shallowObjectEqualityCheck })
    const { told } = record(facet)
    facet.set({ a: 2 })
    facet.set({ a: 2 })
    // Clearing renews the comparator along with the value; otherwise it would still remember `{ a:
    // 2 }` and skip the set that follows.
    facet.setWithCallback(() => NO_VALUE)
    expect(facet.get()).toBe(NO_VALUE)
    facet.setWithCallback((held) => (held === NO_VALUE ? { a: 2 } : { a: 0 }))
    expect(told).toEqual([{ a: 1 }, { a: 2 }, { a: 2 }])
  })

  it('tells the listeners there are: not one just removed, but one just added', () => {
    const facet = createFacet({ initialValue: 0 })
    const log: string[] = []
    let removeSecond = () => {}
    facet.observe((value) => {
      log.push(`first ${value}`)
      if (value !== 1) return
      removeSecond()
      facet.observe((added) => log.push(`added ${added}`))
    })
    removeSecond = facet.observe((value) => log.push(`second ${value}`))
    facet.set(1)
    // Once because it is new, once because the change is still being told.
    expect(log).toEqual(['first 0', 'second 0', 'first 1', 'added 1', 'added 1'])
  })

  it('leaves the rest of the page working when a listener throws', () => {
    const facet = createFacet({ initialValue: 0 })
    facet.observe((value) => {
      if (value === 1) throw new Error('listener')
    })
    const { told } = record(facet)
    expect(() => facet.set(1)).toThrow('listener')
    // The cell takes a value before telling anyone, so 1 is held although the throw ended that
    // round before the recorder's turn.
    expect(facet.get()).toBe(1)
    facet.set(2)
    expect(told).toEqual([0, 2])
  })

  it('keeps nothing of an observation that fails to start', () => {
    const log: string[] = []
    const facet = createFacet<number>({
      initialValue: NO_VALUE,
      startSubscription: (update) => {
        log.push('start')
        update(1)
        return () => log.push('stop')
      },
    })
    const fail = () => {
      throw new Error('listener')
    }
    // The value comes with the start, and then it is there before.
    expect(() => facet.observe(fail)).toThrow('listener')
    // The source had sent 1 before the listener threw, so the cell must return to having no value.
    expect(facet.get()).toBe(NO_VALUE)
    const { told, stop } = record(facet)
    expect(() => facet.observe(fail)).toThrow('listener')
    facet.set(2)
    expect(told).toEqual([1, 2])
    stop()
    // Two starts but one stop: the first start threw before it could return its clean-up.
    expect(log).toEqual(['start', 'start', 'stop'])
  })
})

it('createStaticFacet answers once, and always the same', () => {
  const listener = vi.fn()
  const facet = createStaticFacet('x')
  facet.observe(listener)()
  expect(listener.mock.calls).toEqual([['x']])
  expect(facet.get()).toBe('x')
})

it('isFacet tells facets from every other kind of value', () => {
  expect([createFacet({ initialValue: 0 }), createStaticFacet(0)].every(isFacet)).toBe(true)
  const others = ['', 0, true, null, undefined, [], new Map(), () => {}, NO_VALUE, { get: 1 }]
  expect(others.some(isFacet)).toBe(false)
})
