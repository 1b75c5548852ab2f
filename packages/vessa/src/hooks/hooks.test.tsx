// @vitest-environment jsdom
import { createContext, memo, useContext, useReducer, useState } from 'react'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { createFacet } from '../core/createFacet'
import { shallowObjectEqualityCheck } from '../core/equalityChecks'
import type { Facet, FacetProp } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import { batch } from '../core/scheduler'
import { render } from '../renderer'
import { runEffects } from '../runEffects'
import { createFacetContext } from './createFacetContext'
import { useFacetCallback } from './useFacetCallback'
import { useFacetEffect, useFacetLayoutEffect } from './useFacetEffect'
import { useFacetMap, useFacetMemo } from './useFacetMap'
import { useFacetPropSetter } from './useFacetPropSetter'
import { useFacetReducer } from './useFacetReducer'
import { useFacetRef } from './useFacetRef'
import { useFacetState } from './useFacetState'
import { useFacetUnwrap } from './useFacetUnwrap'
import { useFacetWrap } from './useFacetWrap'

/**
 * The comma in `<T,>` keeps the type parameter from being read as a JSX tag.
 */
const cell = <T,>(initialValue: T | typeof NO_VALUE) => createFacet<T>({ initialValue })

const mounted: (() => void)[] = []
// `splice(0)` empties the list as it hands it over, so no later test unmounts these again. A test
// that unmounts by itself has its `unmount` called here a second time.
afterEach(() => mounted.splice(0).forEach((unmount) => unmount()))

/** Mounts a component that does nothing but call a hook, with props that can be changed. */
function mountHook<R, P = null>(hook: (props: P) => R, props: P) {
  // Does nothing until the first render puts the real trigger in its place.
  let renderAgain = () => {}
  let current = props
  const results: R[] = []
  function Component() {
    // The count is different each time, so React cannot skip the render for an unchanged state.
    renderAgain = useReducer((count: number) => count + 1, 0)[1]
    results.push(hook(current))
    return null
  }
  const unmount = render(<Component />, document.createElement('div'))
  mounted.push(unmount)
  return {
    /** The result of every render. */
    results,
    last: () => results[results.length - 1],
    // The props are replaced before the render is asked for, since the component reads `current`
    // while it renders. Called with nothing, it renders with the same props. Tests look at the
    // results right afterwards, so the render has to be done by then.
    again: (next = current) => {
      current = next
      renderAgain()
    },
    unmount,
  }
}

describe('useFacetState', () => {
  it('belongs to the component: later initial values change nothing', () => {
    const { results, again } = mountHook((initial) => useFacetState(initial), 1)
    again(2)
    // Both halves of the pair are compared by identity, as users list them as dependencies.
    expect(results[1][0]).toBe(results[0][0])
    expect(results[1][1]).toBe(results[0][1])
    expect(results[1][0].get()).toBe(1)
  })

  it('takes a value or a function from the held one', () => {
    const [facet, set] = mountHook(() => useFacetState<number>(NO_VALUE), null).last()
    set(1)
    set((held) => (held === NO_VALUE ? 0 : held + 1))
    expect(facet.get()).toBe(2)
    // A setter function may clear the facet by returning `NO_VALUE`.
    set(() => NO_VALUE)
    expect(facet.get()).toBe(NO_VALUE)
  })
})

it('useFacetReducer applies actions to the held value', () => {
  const add = (held: number | typeof NO_VALUE, by: number) => (held === NO_VALUE ? by : held + by)
  const [facet, dispatch] = mountHook(() => useFacetReducer(add, 1), null).last()
  dispatch(2)
  dispatch(3)
  // The initial 1, then 1 + 2 = 3, then 3 + 3 = 6.
  expect(facet.get()).toBe(6)
})

it('useFacetWrap gives facets through and follows plain values', () => {
  const facet = cell(7)
  const told: number[] = []
  const wrapped = mountHook(useFacetWrap<number>, 1 as FacetProp<number>)
  wrapped.last().observe((value) => told.push(value))
  wrapped.again(1)
  wrapped.again(2)
  // The 1 comes from observing. Rendering with 1 again tells nobody, and the 2 arrives through the
  // same facet, without a new `observe`.
  expect(told).toEqual([1, 2])
  expect(wrapped.results[2]).toBe(wrapped.results[0])
  wrapped.again(facet)
  expect(wrapped.last()).toBe(facet)
  wrapped.again(3)
  // After a facet was given through, a plain value gets a new wrapper; the first one is not taken
  // up again.
  expect(wrapped.last()).not.toBe(wrapped.results[0])
  expect(wrapped.last().get()).toBe(3)
})

describe('useFacetUnwrap', () => {
  const unwrap = (prop: FacetProp<unknown>) => mountHook((current) => useFacetUnwrap(current), prop)

  it('renders again for each new number and for nothing else', () => {
    const facet = cell<unknown>(1)
    const { results } = unwrap(facet)
    facet.set(1)
    expect(results).toEqual([1])
    facet.set(2)
    facet.set(null)
    facet.set(null)
    // Five values were offered counting the first, but the repeated 1 and the repeated `null`
    // cause no render.
    expect(results).toEqual([1, 2, null])
  })

  it('renders again for every notification of a record', () => {
    const record = { a: 1 }
    const facet = cell<unknown>(record)
    const { results } = unwrap(facet)
    facet.set(record)
    // One render is the first, one comes from the value that observing delivers at once, and one
    // from setting the very same object. For a number the last two would be left out.
    expect(results).toHaveLength(3)
  })

  it('asks another check about the values it shows', () => {
    const facet = cell({ a: 1 })
    const { results } = mountHook(() => useFacetUnwrap(facet, shallowObjectEqualityCheck), null)
    facet.set({ a: 1 })
    facet.set({ a: 2 })
    // The second `{ a: 1 }` is another object with equal fields, so the shallow check holds the
    // render back; only the 2 gets through.
    expect(results).toEqual([{ a: 1 }, { a: 2 }])
  })

  it('shows what it is given at present: a plain value, another facet, or nothing yet', () => {
    const late = cell<unknown>(NO_VALUE)
    const { last, again } = unwrap('plain')
    expect(last()).toBe('plain')
    again(cell('facet'))
    expect(last()).toBe('facet')
    again(late)
    // The value of the facet before must not linger: with `late` still empty, the result is
    // `NO_VALUE` and not 'facet'.
    expect(last()).toBe(NO_VALUE)
    late.set('late')
    expect(last()).toBe('late')
  })
})

it.each([
  ['useFacetMap', useFacetMap],
  ['useFacetMemo', useFacetMemo],
])('%s gives the same facet until a dependency or a facet changes', (_, useDerived) => {
  const a = cell(1)
  const b = cell(10)
  const { results, again } = mountHook(
    ({ factor, facet }) => useDerived((x, y) => (x + y) * factor, [factor], [a, facet]),
    { factor: 1, facet: b },
  )
  // The lists of dependencies and facets are new arrays in each render, so only their elements may
  // count.
  again({ factor: 1, facet: b })
  expect(results[1]).toBe(results[0])
  again({ factor: 2, facet: b })
  again({ factor: 2, facet: cell(20) })
  // Four renders give three facets: the first two share one, then the new factor and the new facet
  // each make another.
  expect(new Set(results).size).toBe(3)

  const told: number[] = []
  // Observed and not read with `get`, because the memo kind has a value only while observed. The
  // last render has factor 2 and facets of 1 and 20: (1 + 20) * 2 = 42.
  results[3].observe((value) => told.push(value))
  expect(told).toEqual([42])
})

it('a batch is drawn once, with its new values alone, and before its effects run', () => {
  const world = cell('Meadow')
  const isOpen = cell(true)
  const drawn: unknown[] = []
  const entered: unknown[] = []
  const Inside = () => {
    // What an effect returns is taken for its cleanup, so `void` throws away the number that
    // `push` gives.
    useFacetEffect((...values) => void entered.push(values), [], [world, isOpen])
    return null
  }
  const Screen = () => {
    const values = [useFacetUnwrap(world), useFacetUnwrap(isOpen)]
    drawn.push(values)
    return values[1] === true ? <Inside /> : null
  }
  mounted.push(render(<Screen />, document.createElement('div')))
  // Lets the effect of `Inside` run for the first values, so that it is observing both facets when
  // the batch changes them.
  runEffects()
  batch(() => {
    world.set('Hills')
    isOpen.set(false)
  })
  // A draw per change would add `['Hills', true]` between these two.
  expect(drawn).toEqual([
    ['Meadow', true],
    ['Hills', false],
  ])
  // The batch renders first, which removes `Inside`, and only then runs its tasks. The other way
  // round, `['Hills', false]` would be entered by a component that is about to go.
  expect(entered).toEqual([['Meadow', true]])
})

it('useFacetUnwrap follows a facet that another one chooses, also when that is set by a render', () => {
  const facets: Record<string, Facet<string>> = { a: cell('A'), b: cell('B') }
  const Context = createContext<Facet<string>>(cell('a'))
  let shown: unknown
  // It has no props and the context keeps holding the same wrapper, so with `memo` a render of
  // `Parent` does not reach it. Only the facets it unwraps can make it render.
  const Child = memo(() => {
    const name = useFacetUnwrap(useContext(Context))
    shown = useFacetUnwrap(facets[name as string])
    return null
  })
  const Parent = ({ name }: { name: string }) => (
    <Context.Provider value={useFacetWrap(name)}>
      <Child />
    </Context.Provider>
  )
  let choose = (_: string) => {}
  const Page = () => {
    const [name, setName] = useState('a')
    choose = setName
    return <Parent name={name} />
  }
  mounted.push(render(<Page />, document.createElement('div')))
  // The new name renders `Page` and `Parent`, the wrapper takes 'b', and `Child` must then move
  // from the first facet to the second. The result is read without running effects first.
  choose('b')
  expect(shown).toBe('B')
})

describe('useFacetCallback', () => {
  it('reads the facets of the latest render when it is called', () => {
    const useGreeting = (facet: Facet<string>) =>
      useFacetCallback((name) => (greeting: string) => `${greeting} ${name}`, [], [facet])
    const { results, last, again } = mountHook(useGreeting, cell('Ada') as Facet<string>)
    expect(last()('Hello')).toBe('Hello Ada')
    again(cell('Bo'))
    // The function keeps its identity although the facet was exchanged: it finds the facets
    // through a reference that each render renews, so those who hold the old result read 'Bo' too.
    expect(last()).toBe(results[0])
    expect(last()('Hello')).toBe('Hello Bo')
  })

  it('keeps its facets supplied, and gives the default while one has no value', () => {
    const stop = vi.fn()
    let update: (value: number) => void = () => {}
    const facet = createFacet<number>({
      initialValue: NO_VALUE,
      startSubscription: (send) => {
        // Kept so that the test can send values as the source would, at a moment of its choosing.
        update = send
        return stop
      },
    })
    const { last, unmount } = mountHook(
      () => [
        useFacetCallback((x) => () => x, [], [facet]),
        useFacetCallback((x) => () => x, [], [facet], -1),
      ],
      null,
    )
    expect(last().map((call) => call())).toEqual([NO_VALUE, -1])
    update(5)
    expect(last().map((call) => call())).toEqual([5, 5])
    unmount()
    // The callbacks let go of their facets in the effect phase, so `stop` is checked only after
    // that phase has run. Two callbacks observed the facet, yet it is stopped once, after the last
    // of them.
    runEffects()
    expect(stop).toHaveBeenCalledTimes(1)
  })

  it('keeps a facet supplied for those who stay when somebody leaves', () => {
    const stop = vi.fn()
    const facet = createFacet<number>({
      initialValue: NO_VALUE,
      startSubscription: (update) => {
        update(5)
        return stop
      },
    })
    const useRead = () => useFacetCallback((x) => () => x, [], [facet])
    const leaving = mountHook(useRead, null)
    const staying = mountHook(useRead, null)
    leaving.unmount()
    // Each component observes with a function of its own. With a shared one, the leaving component
    // would end the observation for both and the 5 would be lost.
    expect(staying.last()()).toBe(5)
    staying.unmount()
    runEffects()
    expect(stop).toHaveBeenCalledTimes(1)
  })
})

describe.each([
  ['useFacetEffect', useFacetEffect],
  ['useFacetLayoutEffect', useFacetLayoutEffect],
])('%s', (_, useEffectOf) => {
  it('runs once for each batch, cleans up before, and starts anew for a new dependency', () => {
    const a = cell(1)
    const b = cell<number>(NO_VALUE)
    const log: string[] = []
    const { again, unmount } = mountHook(
      (name) =>
        useEffectOf(
          (x, y) => {
            log.push(`+${name}${x}${y}`)
            return () => log.push(`-${name}${x}${y}`)
          },
          [name],
          [a, b],
        ),
      'n',
    )
    runEffects()
    // `b` has no value yet, so the effect must not run with `a` alone.
    expect(log).toEqual([])
    b.set(1)
    batch(() => {
      a.set(2)
      b.set(2)
    })
    // Same name, same facets: the effect must not start again, though its function is a new one.
    again('n')
    runEffects()
    // Two changes in one batch give a single run with both new values, `+n22`, and no `+n21` in
    // between. `splice(0)` also clears the log for the next step.
    expect(log.splice(0)).toEqual(['+n11', '-n11', '+n22'])
    again('m')
    runEffects()
    expect(log.splice(0)).toEqual(['-n22', '+m22'])
    batch(() => {
      a.set(3)
      // The change to 3 has already been made when the component leaves, so a run may be waiting
      // at this point.
      unmount()
    })
    runEffects()
    // Gone before the batch ended: no run for the 3.
    expect(log).toEqual(['-m22'])
  })

  it('cleans up each run, also when the effect itself asks for the next', () => {
    const count = cell(1)
    const log: string[] = []
    const { unmount } = mountHook(
      () =>
        useEffectOf(
          (value) => {
            log.push(`+${value}`)
            // Sets the facet while the run for the old value is still going and has not yet
            // returned its cleanup. The next run has to wait for that: `-1` must come before `+2`.
            // It ends at 3, which sets nothing.
            if (value < 3) count.set(value + 1)
            return () => log.push(`-${value}`)
          },
          [],
          [count],
        ),
      null,
    )
    runEffects()
    unmount()
    runEffects()
    expect(log).toEqual(['+1', '-1', '+2', '-2', '+3', '-3'])
  })
})

it.each([
  ['useFacetEffect', (facet: Facet<number>) => useFacetEffect(() => {}, [], [facet])],
  ['useFacetCallback', (facet: Facet<number>) => useFacetCallback((x) => () => x, [], [facet])],
])('%s lets the next screen take over what it observes', (_, useFirst) => {
  // Counts how often the facet has to ask its source for values.
  const start = vi.fn(() => () => {})
  const facet = createFacet<number>({ initialValue: NO_VALUE, startSubscription: start })
  function First() {
    useFirst(facet)
    return null
  }
  function Second() {
    useFacetCallback((x) => () => x, [], [facet])
    return null
  }
  const isFirst = cell(true)
  const Screen = () => (useFacetUnwrap(isFirst) ? <First /> : <Second />)
  const unmount = render(<Screen />, document.createElement('div'))
  runEffects()
  isFirst.set(false)
  runEffects()
  // `Second` begins to observe in the layout phase, while `First` lets go only in the effect
  // phase. The two overlap, so the facet is never without an observer and is not started again.
  expect(start).toHaveBeenCalledTimes(1)
  unmount()
})

it('useFacetRef follows the facet without rendering', () => {
  const facet = cell<number>(NO_VALUE)
  const { last, results } = mountHook(() => [useFacetRef(facet), useFacetRef(facet, 0)], null)
  // The first render reads the facet directly, before any effect: it is empty, so one reference
  // holds `NO_VALUE` and the other its default.
  expect(last().map((ref) => ref.current)).toEqual([NO_VALUE, 0])
  // The references begin to follow in the effect phase; without this, the 5 would not have reached
  // them when they are read.
  runEffects()
  facet.set(5)
  expect(last().map((ref) => ref.current)).toEqual([5, 5])
  expect(results).toHaveLength(1)
})

it('useFacetPropSetter copies the record, and begins one where there is none', () => {
  const facet = cell<{ a: number; b: string }>(NO_VALUE)
  const { last } = mountHook(
    () => [useFacetPropSetter(facet, 'a'), useFacetPropSetter(facet, 'b')] as const,
    null,
  )
  last()[0](1)
  // Held on to, so that the check below can show that setting `b` made a new record and left this
  // one without it.
  const first = facet.get()
  last()[1]('x')
  expect(first).toEqual({ a: 1 })
  expect(facet.get()).toEqual({ a: 1, b: 'x' })
})

it('createFacetContext has a value without any provider', () => {
  const context = createFacetContext('default')
  expect(mountHook(() => useFacetUnwrap(useContext(context)), null).results).toEqual(['default'])
})
