// @vitest-environment jsdom
import type { ReactNode } from 'react'
import type { WritableFacet } from '@pallix/vessa'
import { createFacet, Mount, render } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { Unwrap } from '@pallix/vessa/Unwrap'
import { beforeEach, describe, expect, it } from 'vitest'
import {
  RenderTrackingDelay,
  RenderTrackingEvent,
  RenderTrackingProvider,
  RouteActiveProvider,
} from '.'

/**
 * Shared by the tests: `triggerEvent` appends to it and `sentNow` empties it, so each check sees
 * only the events since the previous one.
 */
let sent: string[]
let isActive: WritableFacet<boolean>
beforeEach(() => {
  sent = []
})

/** Lets effects run and frames pass, and tells what was sent meanwhile. */
async function sentNow() {
  runEffects()
  // An event marker asks for its paint one frame after its effect runs, so effects must be flushed
  // before the frames are awaited.
  for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame)
  return sent.splice(0)
}

/**
 * Spelled out rather than taken from `TelemetryEvent`, so a changed event name fails here.
 */
const CONTENTFUL = 'core:telemetry:firstContentfulPaint'
const MEANINGFUL = 'core:telemetry:firstMeaningfulPaint'

const triggerEvent = (name: string) => void sent.push(name)

/**
 * Both markers are ready from the start, so only the route and the given children decide what is
 * sent. Each call replaces `isActive`.
 */
function show(children: ReactNode) {
  isActive = createFacet({ initialValue: true })
  return render(
    <RenderTrackingProvider triggerEvent={triggerEvent}>
      <RouteActiveProvider active={isActive}>
        <RenderTrackingEvent type="contentful" renderingCompleted />
        <RenderTrackingEvent type="meaningful" renderingCompleted />
        {children}
      </RouteActiveProvider>
    </RenderTrackingProvider>,
    document.createElement('div'),
  )
}

describe('paint events', () => {
  it('are sent each time the screen becomes active', async () => {
    show(null)
    expect(await sentNow()).toEqual([CONTENTFUL, MEANINGFUL])
    isActive.set(false)
    expect(await sentNow()).toEqual([])
    isActive.set(true)
    expect(await sentNow()).toEqual([CONTENTFUL, MEANINGFUL])
  })

  // A contentful delay blocks both paints: nothing is sent before it ends, then both in order. A
  // meaningful delay lets the first paint through and holds only the second.
  it.each([
    ['contentful', [], [CONTENTFUL, MEANINGFUL]],
    ['meaningful', [CONTENTFUL], [MEANINGFUL]],
  ] as const)('wait for a %s delay', async (type, before, after) => {
    const endings = {
      completed: (isCompleted: { set: (value: boolean) => void }) => isCompleted.set(true),
      'left route': () => isActive.set(false),
    }
    // Each ending needs its own mount, because a paint that was sent is no longer pending. Leaving
    // the route also runs the delay's cleanup, which releases paints already asked for.
    for (const end of Object.values(endings)) {
      const isCompleted = createFacet({ initialValue: false })
      const unmount = show(
        <Unwrap data={isCompleted}>
          {(value) => <RenderTrackingDelay type={type} renderingCompleted={value} />}
        </Unwrap>,
      )
      expect(await sentNow()).toEqual(before)
      end(isCompleted)
      expect(await sentNow()).toEqual(after)
      unmount()
    }
  })

  it('are not held back by a delay that has gone', async () => {
    const isLoading = createFacet({ initialValue: true })
    show(
      <Mount when={isLoading}>
        <RenderTrackingDelay type="contentful" renderingCompleted={false} />
      </Mount>,
    )
    expect(await sentNow()).toEqual([])
    // `renderingCompleted` stays false, so only the cleanup on unmounting can lift the block.
    isLoading.set(false)
    expect(await sentNow()).toEqual([CONTENTFUL, MEANINGFUL])
  })

  it('are not asked for by what was ready for less than a frame', async () => {
    const isReady = createFacet({ initialValue: false })
    show(<RenderTrackingEvent type="meaningful" renderingCompleted={isReady} />)
    // Uses up the paints of the two standing markers, so what follows comes from the extra one
    // alone.
    await sentNow()
    isReady.set(true)
    isReady.set(false)
    expect(await sentNow()).toEqual([])
    isReady.set(true)
    expect(await sentNow()).toEqual([MEANINGFUL])
  })
})
