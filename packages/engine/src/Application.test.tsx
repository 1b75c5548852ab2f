// @vitest-environment jsdom
import { bridge } from './testing/bridge'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { ARVRPlatform, InputMethod, Platform } from '@pallix/device-information'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouterAPI, type RouterAPI } from '@pallix/router'
import { render } from '@pallix/vessa'
import { Application } from './Application'
import { resetInstancePool } from './facetDriver'
import { Route } from './router/Route'
import { TestHistory } from './testing/history'

/**
 * Built anew on each call, so a test can delete an answer, as the last one does with
 * `core.locale`, without taking it from the next.
 */
const services = () => ({
  'core.locale': { locale: 'en-US', translate: (key: string) => key },
  'core.deviceInformation': {
    platform: Platform.WIN32,
    arvrPlatform: ARVRPlatform.ARVR_None,
    inputMethods: [InputMethod.MOUSE, InputMethod.GAMEPAD],
    guiScaleModifier: 0,
    pixelsPerMillimeter: 1,
  },
  'core.input': { currentInputType: InputMethod.MOUSE, swapABButtons: false, swapXYButtons: false },
  'core.splitScreen': { numActivePlayers: 1, splitScreenDirection: 0, splitScreenPosition: 0 },
  'core.safeZone': { safeAreaX: 1, safeAreaY: 1, screenPositionX: 0, screenPositionY: 0 },
  'core.animation': { screenAnimationEnabled: false },
  'core.customScaling': { fixedGuiScaleModifier: 0 },
  'core.screenReader': { isUITextToSpeechEnabled: false, isIdle: true, read() {}, clear() {} },
})

let api: RouterAPI
let isBroken = false
let unmount = () => {}

function Home() {
  // Kept outside React so that a test can navigate. It is set only once Home has drawn, hence the
  // tests that push start at "/home".
  api = useRouterAPI()
  return (
    <fast-p>
      home
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </fast-p>
  )
}

function Other() {
  // Tests set the flag after `start`, so Home is already drawn when this throws during a render.
  if (isBroken) throw new Error('broken screen')
  return <fast-p>other</fast-p>
}

const Failure = () => <fast-p>failure</fast-p>

function start(...list: string[]) {
  const history = new TestHistory(list)
  unmount = render(
    <Application defaultRoute="/home" errorComponent={Failure}>
      <Route route="/home" component={Home} />
      <Route route="/other" component={Other} />
    </Application>,
    document.body,
  )
  // Many providers hold back those below them until their own answer is in, so late answers add
  // up; the clock has to run past their sum.
  vi.advanceTimersByTime(5000)
  return history
}

const text = () => document.body.textContent
const sent = (name: string) => bridge.sentNames().filter((event) => event === name).length

// As delivered, where a failing screen is left by itself.
vi.stubEnv('DEV', false)

// Once for all tests: React would wait for ever for a timer that a new clock has dropped.
vi.useFakeTimers()

beforeEach(() => {
  // React reports a caught error to the console, and to the window while under development.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // Returning true marks the error as handled, which keeps it out of the environment's own report.
  window.onerror = () => true
  bridge.reset()
  resetInstancePool()
  bridge.facets = services()
  isBroken = false
})
afterEach(() => {
  unmount()
  // Timers left over from unmounting fire here; the clock is shared, so they would otherwise run
  // during the next test.
  vi.advanceTimersByTime(1000)
})

describe.each([{ late: undefined }, { late: 300 }])('with answers late: $late', ({ late }) => {
  beforeEach(() => {
    // Outer hooks run first, so `bridge.reset()` has already happened and can't undo this.
    bridge.late = late
  })

  it('asks for the language first, goes to the default route and reports both paints', () => {
    const history = start('/')
    expect(bridge.sent[0]).toEqual(['facet:request', 'core.locale', 'core.locale', {}])
    // No route claims "/", so the redirect does. It replaces the entry, and "/" doesn't stay
    // behind in the history.
    expect(history.calls).toEqual([['replace', '/home', '']])
    expect(text()).toBe('home')
    expect(bridge.sentNames().filter((event) => event.startsWith('core:telemetry'))).toEqual([
      'core:telemetry:firstContentfulPaint',
      'core:telemetry:firstMeaningfulPaint',
    ])
    expect(sent('core:routing:not-found')).toBe(0)
  })

  it('follows the history and reports a run of unknown paths once', () => {
    const history = start('/home')
    api.push('/other')
    vi.advanceTimersByTime(100)
    expect(document.querySelector('.hidden')?.textContent).toBe('home')
    // Neither "/settings" nor "/game" has a route, but one directly follows the other, so together
    // they count once.
    history.send('PUSH', ['/home', '/other', '/settings'])
    vi.advanceTimersByTime(100)
    history.send('PUSH', ['/home', '/other', '/settings', '/game'])
    vi.advanceTimersByTime(100)
    expect(sent('core:routing:not-found')).toBe(1)
    // The known path ends the first run, so the empty history begins a second: 1 + 1 = 2.
    history.send('POP', ['/home'])
    history.send('POP', [])
    vi.advanceTimersByTime(100)
    expect(sent('core:routing:not-found')).toBe(2)
  })

  it('comes back from a failing screen', () => {
    start('/home')
    isBroken = true
    api.push('/other')
    // Without a `dismissTimeout` the built-in one applies: the failure still stands after 39 s and
    // is gone by 41 s. `isBroken` stays true, so drawing "/other" again would only fail again.
    vi.advanceTimersByTime(39000)
    expect(text()).toBe('failure')
    expect(sent('core:exception')).toBe(1)
    vi.advanceTimersByTime(2000)
    expect(text()).toBe('home')
  })
})

it('draws nothing and asks for nothing more without a language', () => {
  // The localization provider draws nothing without its answer, so no provider below it mounts to
  // ask; the single message is the request for the language.
  delete bridge.facets['core.locale']
  start('/home')
  expect(text()).toBe('')
  expect(bridge.sent).toHaveLength(1)
})
