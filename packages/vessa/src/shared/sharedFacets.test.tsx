// @vitest-environment jsdom
import { describe, expect, it, vi } from 'vitest'
import { FACET_FACTORY, NO_VALUE } from '../core/facet'
import { localFacet, useFacet, useFacetSetter } from '../deprecated'
import { useFacetUnwrap } from '../hooks/useFacetUnwrap'
import { render } from '../renderer'
import type { SharedFacet, SharedFacetDriver } from './driver'
import { SharedFacetDriverProvider, useSharedFacet } from './driver'
import { sharedDynamicSelector, sharedFacet, sharedSelector } from './sharedFacet'
import { useSharedFacetPropSetter } from './useSharedFacetPropSetter'

/** A driver that is fed by hand. */
function createDriver() {
  // Holds the latest `update` for each name. `send` works only once something has made the driver
  // ask for that name; before that there is no function to call.
  const updates: Record<string, (value: unknown) => void> = {}
  const stop = vi.fn()
  const driver = vi.fn<SharedFacetDriver>((name, update) => {
    updates[name] = update
    return () => stop(name)
  })
  return { driver, stop, send: (name: string, value: unknown) => updates[name](value) }
}

function observe<T>(definition: SharedFacet<T>, driver: SharedFacetDriver) {
  // Collects every value told, including the one that an observer hears at once when the facet
  // already has a value.
  const told: T[] = []
  const stop = definition(driver).observe((value) => told.push(value))
  return { told, stop }
}

describe('sharedFacet', () => {
  it('asks its driver while it is observed, once for everybody', () => {
    const world = sharedFacet<number>('world', 0)
    const { driver, stop, send } = createDriver()
    const first = observe(world, driver)
    const second = observe(world, driver)
    // Two observers lead to one request, made with just the name and the callback.
    expect(driver.mock.calls).toEqual([['world', expect.any(Function)]])
    send('world', 1)
    expect([first.told, second.told]).toEqual([
      [0, 1],
      [0, 1],
    ])
    // The driver's cleanup waits for the last observer, so the first one leaving changes nothing
    // for the second.
    first.stop()
    expect(stop).not.toHaveBeenCalled()
    second.stop()
    expect(stop).toHaveBeenCalledTimes(1)
    // The last value was 1, yet a new observer hears 0: when nobody observes, the facet forgets
    // what the driver sent, and the driver is asked anew.
    expect(observe(world, driver).told).toEqual([0])
    expect(driver).toHaveBeenCalledTimes(2)
  })

  it('is one facet for each driver', () => {
    const world = sharedFacet('world')
    const [a, b] = [createDriver().driver, createDriver().driver]
    // Components resolve a definition on each render, so the same driver has to lead to the same
    // facet or they would observe a new one each time.
    expect(world(a)).toBe(world(a))
    expect(world(a)).not.toBe(world(b))
    expect(world.factory).toBe(FACET_FACTORY)
  })
})

describe('selectors', () => {
  const worlds = sharedFacet<{ names: string[] }>('worlds')
  const count = sharedSelector(({ names }) => names.length, [worlds])
  const selected = sharedFacet<number>('selected')

  it('wait for all inputs, tell only what changed, and may build on each other', () => {
    const { driver, send } = createDriver()
    // One input is a plain shared facet and the other a selector, which resolves with the same
    // driver.
    const isLast = sharedSelector((index, length) => index === length - 1, [selected, count])
    const { told } = observe(isLast, driver)
    // The index alone isn't enough: the length is missing, so the selector doesn't run.
    send('selected', 1)
    expect(told).toEqual([])
    send('worlds', { names: ['a', 'b'] })
    // Other names but still two of them: `count` stays 2 and `isLast` hears nothing. With index 1
    // the answer was already true.
    send('worlds', { names: ['c', 'd'] })
    expect(told).toEqual([true])
    send('selected', 0)
    expect(told).toEqual([true, false])
  })

  it('can be read before they are observed, as a first render does', () => {
    const { driver, send } = createDriver()
    // Observes only the input, so that it holds what the driver sends. `count` itself stays
    // unobserved and computes its value on reading.
    observe(worlds, driver)
    expect(count(driver).get()).toBe(NO_VALUE)
    send('worlds', { names: ['a'] })
    expect(count(driver).get()).toBe(1)
  })

  it('are made once for each parameter', () => {
    const factory = vi.fn((index: number) => {
      // Returning `NO_VALUE` means there is nothing to tell. `as const` keeps the pair a tuple, as
      // the factory's type asks.
      return [({ names }: { names: string[] }) => names[index] ?? NO_VALUE, [worlds]] as const
    })
    const nameAt = sharedDynamicSelector(factory)
    const { driver, send } = createDriver()
    expect(nameAt(1)).toBe(nameAt(1))
    const first = observe(nameAt(0), driver)
    const second = observe(nameAt(1), driver)
    // Parameter 1 was asked for three times and parameter 0 once, which makes two calls of the
    // factory.
    expect(factory).toHaveBeenCalledTimes(2)
    send('worlds', { names: ['a', 'b'] })
    send('worlds', { names: ['c'] })
    // The second list has no name at index 1, so that observer is told nothing more and is left
    // with 'b'.
    expect([first.told, second.told]).toEqual([['a', 'c'], ['b']])
  })
})

it('useSharedFacetPropSetter writes to the live object and leaves telling to the game', () => {
  const options = sharedFacet<{ volume: number }>('options')
  const { driver, send } = createDriver()
  const { told } = observe(options, driver)
  let setVolume: (value: number) => void = () => {}
  const Slider = () => {
    setVolume = useSharedFacetPropSetter(options, 'volume')
    return null
  }
  render(
    <SharedFacetDriverProvider value={driver}>
      <Slider />
    </SharedFacetDriverProvider>,
    document.createElement('div'),
  )
  // No value has come yet, so this call has no object to write to and must not throw.
  setVolume(1)
  const live = { volume: 0 }
  send('options', live)
  setVolume(2)
  expect(live.volume).toBe(2)
  // One entry, from the single `send`. Writing the volume changed the object inside it without
  // telling anyone.
  expect(told).toEqual([live])
})

it('without a provider a shared facet keeps its initial value', () => {
  // The default driver of the context never calls `update`, so the initial value is all there is
  // to show.
  const world = sharedFacet('world', 'initial')
  const Name = () => <>{useFacetUnwrap(useSharedFacet(world)) as string}</>
  const root = document.createElement('div')
  render(<Name />, root)
  expect(root.textContent).toBe('initial')
})

it('a local definition has one facet for all, with a value and a setter of its own', () => {
  const name = localFacet<string>(NO_VALUE)
  // The driver makes no difference to a local definition: two different ones lead to the same
  // facet.
  expect(name(createDriver().driver)).toBe(name(createDriver().driver))
  const seen: unknown[] = []
  let setName: ReturnType<typeof useFacetSetter<string>> = () => {}
  const Name = () => {
    seen.push(useFacet(name))
    setName = useFacetSetter(name)
    return null
  }
  render(<Name />, document.createElement('div'))
  setName('a')
  setName((held) => `${String(held)}b`)
  setName(() => NO_VALUE)
  // The first render finds no value and sees `undefined`; then come 'a' and 'a' + 'b'. Setting
  // `NO_VALUE` adds no entry, though the facet itself no longer holds a value, as the next line
  // shows.
  expect(seen).toEqual([undefined, 'a', 'ab'])
  expect(name().get()).toBe(NO_VALUE)
})
