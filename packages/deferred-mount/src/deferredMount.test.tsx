// @vitest-environment jsdom
import type { ReactNode } from 'react'
import { useEffect, useLayoutEffect } from 'react'
import type { Facet } from '@pallix/vessa'
import { createFacet, Mount, render, useFacetUnwrap } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import {
  DeferredMount,
  DeferredMountConfigProvider,
  DeferredMountProvider,
  DeferredMountWithCallback,
  ImmediateMount,
  PauseMountProvider,
  useIsDeferring,
  useIsPaused,
  useNotifyMountComplete,
} from '.'

/** Milliseconds of the clock that frames and mounting are measured with. */
let now = 0
/**
 * Callbacks that wait for the next frame, by id. Its size tells whether the queue has asked for
 * another frame.
 */
let frames = new Map<number, FrameRequestCallback>()
let root: HTMLElement

beforeEach(() => {
  root = document.createElement('div')
  now = 0
  frames = new Map()
  let id = 0
  // The queue reads this clock after each entry, and only a rendering `Item` moves it on, so every
  // cost below is exact.
  vi.spyOn(performance, 'now').mockImplementation(() => now)
  vi.stubGlobal('requestAnimationFrame', (callback: FrameRequestCallback) => {
    frames.set(++id, callback)
    return id
  })
  vi.stubGlobal('cancelAnimationFrame', (cancelled: number) => frames.delete(cancelled))
})

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

/** Draws one frame and tells what the page shows then. */
function frame() {
  // Effects that are still pending, such as the subscription in `Watcher`, have to run before the
  // frame whose news they should hear.
  runEffects()
  // Copied and cleared before the calls, because the queue asks for its next frame while it runs.
  // Iterating over the live map would run that one too, and two frames would look like one.
  const due = [...frames.values()]
  frames.clear()
  for (const callback of due) callback(now)
  return root.textContent
}

/** Takes its time to render. */
function Item({ name, cost = 0 }: { name: string; cost?: number }) {
  // Rendering happens inside the queue's call to its entry, so the queue measures this as the cost
  // of mounting.
  now += cost
  return <>{name}</>
}

/**
 * Lets a test report from outside, long after `Reporting` has been mounted.
 */
let report = () => {}
function Reporting({ at = 'later' }: { at?: 'layout' | 'later' }) {
  const notify = useNotifyMountComplete()
  report = notify
  // A report from here comes while the entry is still setting its state, before the queue has
  // handed over the function that ends the turn.
  useLayoutEffect(() => {
    if (at === 'layout') notify()
  }, [at, notify])
  return <>R</>
}

const deferred = (name: string, cost?: number) => (
  <DeferredMount key={name}>
    <Item name={name} cost={cost} />
  </DeferredMount>
)

const provide = (children: ReactNode) =>
  render(<DeferredMountProvider>{children}</DeferredMountProvider>, root)

describe('DeferredMount', () => {
  // With a budget of 16, an entry runs if the time spent plus the last cost stays below it. Costs
  // of 5 give 0, then 5 + 5 = 10, then 10 + 5 = 15, and the fourth stops at 15 + 5 = 20. A first
  // cost of 10 stops the second entry at 10 + 10 = 20, although that one would be free.
  it.each([
    ['cheap ones together', [0, 0, 0, 0], ['abcd']],
    ['after a dear one in the next frame', [20, 0, 0], ['a', 'abc']],
    ['only what fits if it costs like the last one', [10, 0, 0], ['a', 'abc']],
    ['as long as the budget lasts', [5, 5, 5, 5], ['abc', 'abcd']],
  ])('mounts %s', (_, costs, expected) => {
    provide(costs.map((cost, index) => deferred('abcd'[index], cost)))
    expect(root.textContent).toBe('')
    for (const text of expected) expect(frame()).toBe(text)
    runEffects()
    // The queue asks for the next frame before it mounts anything, so it has to cancel that
    // request once it finds itself empty.
    expect(frames.size).toBe(0)
  })

  it('mounts at once where nothing defers', () => {
    // Three ways around the queue: the config keeps the provider from installing one, the second
    // child has no provider above it, and the third never asks for one.
    render(
      <DeferredMountConfigProvider config={{ forceImmediateMount: true }}>
        <DeferredMountProvider>{deferred('a')}</DeferredMountProvider>
        <DeferredMountWithCallback>b</DeferredMountWithCallback>
        <ImmediateMount>c</ImmediateMount>
      </DeferredMountConfigProvider>,
      root,
    )
    expect(root.textContent).toBe('abc')
  })
})

describe('DeferredMountWithCallback', () => {
  it('holds up the queue until a child reports', () => {
    provide([
      deferred('a'),
      <DeferredMountWithCallback key="R">
        <Reporting />
      </DeferredMountWithCallback>,
      deferred('b'),
    ])
    expect(frame()).toBe('aR')
    // This frame was requested before R began to hold the queue. It finds the queue waiting,
    // mounts nothing and asks for no other, so no frames are spent until the report.
    expect(frame()).toBe('aR')
    expect(frames.size).toBe(0)
    report()
    expect(frame()).toBe('aRb')
  })

  it('goes on in the same frame after a report from within', () => {
    provide([
      <DeferredMountWithCallback key="R">
        <Reporting at="layout" />
      </DeferredMountWithCallback>,
      deferred('b'),
    ])
    // The early report is remembered, so the turn ends as soon as the queue asks for its end, and
    // the loop goes on to b.
    expect(frame()).toBe('Rb')
  })

  it('is passed over when it leaves before its turn', () => {
    const isWanted = createFacet({ initialValue: true })
    provide([
      deferred('a', 20),
      <Mount key="R" when={isWanted}>
        <DeferredMountWithCallback>
          <Reporting />
        </DeferredMountWithCallback>
      </Mount>,
      deferred('b'),
    ])
    // The cost of 20 uses up the frame, so R is still in the queue when it is unmounted, and its
    // cleanup takes the entry out.
    expect(frame()).toBe('a')
    isWanted.set(false)
    // Its turn would never end: nobody is left to report.
    expect(frame()).toBe('ab')
  })

  it('gives its turn back when it leaves without a report', () => {
    const isWanted = createFacet({ initialValue: true })
    provide([
      <Mount key="R" when={isWanted}>
        <DeferredMountWithCallback>
          <Reporting />
        </DeferredMountWithCallback>
      </Mount>,
      deferred('b'),
    ])
    expect(frame()).toBe('R')
    // R has already left the queue's list here, so removing the entry does nothing. Its cleanup
    // has to end the turn instead, or b would never mount.
    isWanted.set(false)
    expect(frame()).toBe('b')
  })
})

it('useIsDeferring is true until the queue has been emptied once', () => {
  const isLateWanted = createFacet({ initialValue: false })
  const seen: boolean[] = []
  function Watcher() {
    const isDeferring: Facet<boolean> = useIsDeferring()
    useEffect(() => isDeferring.observe((value) => seen.push(value)), [isDeferring])
    return null
  }
  provide([
    <Watcher key="watcher" />,
    deferred('a', 20),
    deferred('b'),
    <Mount key="late" when={isLateWanted}>
      {deferred('c')}
    </Mount>,
  ])
  frame()
  expect(seen).toEqual([true])
  frame()
  expect(seen).toEqual([true, false])
  isLateWanted.set(true)
  // The late child goes through the queue like the others, but nothing sets the facet back to
  // true, so a loading state does not return.
  expect(frame()).toBe('abc')
  expect(seen).toEqual([true, false])
})

it('useIsDeferring is false as soon as enough have mounted to be shown', () => {
  const Sign = () => <>{String(useFacetUnwrap(useIsDeferring()))}</>
  const names = ['a', 'b', 'c']
  render(
    <DeferredMountProvider enough={2}>
      {names.map((name) => deferred(name, 20))}
      <Sign />
    </DeferredMountProvider>,
    root,
  )
  // Each child costs 20 and fills a frame alone. The count reaches 2 in the second frame, while c
  // is still queued and mounts later.
  expect([frame(), frame(), frame()]).toEqual(['atrue', 'abfalse', 'abcfalse'])
})

it('goes on with what others mount at the news that all is mounted', () => {
  const Late = () => (useFacetUnwrap(useIsDeferring()) === true ? null : deferred('b'))
  // A second listener, so that the first one's child queues up while the news is still going round.
  const Sign = () => <>{String(useFacetUnwrap(useIsDeferring()))}</>
  provide([deferred('a'), <Late key="late" />, <Sign key="sign" />])
  // The child b is pushed during the queue's own announcement. The queue cancels its spare frame
  // before it announces; in the opposite order it would cancel the frame that b has just
  // requested.
  expect(frame()).toBe('afalse')
  expect(frame()).toBe('abfalse')
})

it('PauseMountProvider pauses only until it has once resumed', () => {
  const Paused = () => <>{String(useIsPaused())}</>
  const paused = createFacet({ initialValue: true })
  const Screen = () => (
    <PauseMountProvider paused={useFacetUnwrap(paused) === true}>
      <Paused />
    </PauseMountProvider>
  )
  render(<Screen />, root)
  expect(root.textContent).toBe('true')
  paused.set(false)
  // The resumption is recorded in an effect. Once that has run, pausing again changes nothing.
  runEffects()
  expect(root.textContent).toBe('false')
  paused.set(true)
  expect(root.textContent).toBe('false')
})
