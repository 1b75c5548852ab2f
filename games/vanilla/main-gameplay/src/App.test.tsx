// @vitest-environment jsdom
import { bridge } from '@pallix/engine/testing/bridge'
import { TestHistory } from '@pallix/engine/testing/history'
import { ARVRPlatform, InputMethod, Platform } from '@pallix/device-information'
import { resetInstancePool } from '@pallix/engine'
import { expectNextPress } from '@pallix/gamepad-visual'
import { render } from '@pallix/vessa'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { App } from './App'

/**
 * Both mocks live outside `game`, so tests can still reach them after a facet has been replaced.
 */
const respawn = vi.fn()
const leaveGame = vi.fn()

/**
 * Builds a new object on each call, because tests replace and delete entries in it.
 */
const game = () => ({
  'core.locale': {
    locale: 'en-US',
    // Texts come back as their keys, so the tests look for keys such as ".respawn"; parameters
    // follow after spaces.
    translate: (key: string) => key,
    translateWithParameters: (key: string, parameters: string[]) => [key, ...parameters].join(' '),
  },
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
  'core.animation': { screenAnimationEnabled: true },
  'core.customScaling': { fixedGuiScaleModifier: 0 },
  'core.screenReader': { isUITextToSpeechEnabled: false, isIdle: true, read() {}, clear() {} },
  'core.vrMode': { mode: 0 },
  'vanilla.telemetry': { fireEventButtonPressed() {} },
  'vanilla.resourcePackOverrides': { lastUpdated: 1 },
  'vanilla.gameplay.playerRespawn': { isAlive: false, respawn },
  'vanilla.gameplay.playerDeathInfo': { deathInfo: '§cfell' },
  'vanilla.gameplay.immediateRespawn': { immediateRespawn: false },
  'vanilla.gameplay.activeLevelHardcoreMode': { isHardcoreMode: false },
  'vanilla.gameplay.leaveGame': { leaveGame },
  'vanilla.gameplay.bedtime': bedtime(1, 3),
  'vanilla.gameplay.containerItemQuery': { name: 'Coal' },
  'vanilla.gameplay.furnace': { litProgress: 0.256, burnProgress: 1.5 },
  'vanilla.gameplay.closeContainerCommand': { close() {} },
})

/**
 * Defined after `game` but needed only when `game` is called, which first happens in `beforeEach`.
 * In these tests a chat value of 1 allows chat and 2 forbids it.
 */
const bedtime = (sleepingPlayerCount: number, requiredSleepingPlayerCount: number, chat = 1) => ({
  isPlayerSleeping: true,
  sleepingPlayerCount,
  requiredSleepingPlayerCount,
  chatAvailability: chat,
  wakeUp() {},
})

/**
 * Replaced by `start`, so the cleanup after each test has something to call in any case.
 */
let unmount = () => {}

function start(...list: string[]) {
  // The list is the history from oldest to newest, its last entry being the open route.
  const history = new TestHistory(list)
  unmount = render(<App />, document.body)
  // These 20 ms count towards every delay measured below: after `pass(1050)` the page is 1070 ms
  // old.
  pass(20)
  return history
}

/** Time goes by in steps, as frames and timers take turns. */
function pass(milliseconds: number) {
  // Anything not divisible by ten is rounded up to the next step.
  for (let passed = 0; passed < milliseconds; passed += 10) vi.advanceTimersByTime(10)
}

const setAlive = (isAlive: boolean) =>
  bridge.update('vanilla.gameplay.playerRespawn', { isAlive, respawn })

/**
 * Entries begin with the event, followed by its first argument; without a name all entries of the
 * event match.
 */
const sent = (event: string, name?: string) =>
  bridge.sent.filter(([sent, first]) => sent === event && (!name || first === name))

/** The focusable element with a text on it, and whether it takes input. */
const control = (text: string) =>
  [...document.querySelectorAll('[data-focusable-id]')].find((element) =>
    element.textContent?.includes(text),
  )
/**
 * A missing control also gives false, as undefined is not equal to false. A false result therefore
 * does not prove that the control is on the page.
 */
const takesInput = (text: string) => control(text)?.classList.contains('disabled') === false
const click = (text: string) => {
  expectNextPress()
  for (const type of ['mousedown', 'mouseup', 'click']) {
    // Without a matching control nothing is sent, so a mistyped text shows up only in the
    // expectations that follow.
    control(text)?.dispatchEvent(new MouseEvent(type, { bubbles: true }))
  }
}

// Once for all tests: React would wait for ever for a timer that a new clock has dropped.
vi.useFakeTimers()

beforeEach(() => {
  bridge.reset()
  resetInstancePool()
  bridge.facets = game()
  // The mocks are shared by all tests, so their call counts must start from zero each time.
  vi.clearAllMocks()
})
afterEach(() => {
  unmount()
  // The clock goes on across tests, so work due shortly after unmounting gets its turn here rather
  // than in the next test.
  pass(100)
})

it('stays empty until the game knows the look of its packs', () => {
  bridge.facets['vanilla.resourcePackOverrides'] = { lastUpdated: 0 }
  const history = start('/')
  expect(document.body.textContent).toBe('')
  // Any value but 0 would do as a sign that the packs are known; only then does the default route
  // replace "/".
  bridge.update('vanilla.resourcePackOverrides', { lastUpdated: 7 })
  pass(20)
  expect(history.calls).toEqual([['replace', '/gameplay/death', '']])
  expect(document.body.textContent).toContain('youDied')
})

describe('death', () => {
  it('lets nobody choose before the buttons show, moving or not', () => {
    bridge.facets['core.animation'] = { screenAnimationEnabled: false }
    start('/world', '/gameplay/death')
    // With animations off the buttons are still closed at 420 ms and open by 570 ms. The early
    // press is dropped, not kept for later.
    pass(400)
    click('.respawn')
    expect([takesInput('.respawn'), respawn.mock.calls.length]).toEqual([false, 0])
    pass(150)
    expect(takesInput('.respawn')).toBe(true)
  })

  it('asks again until the player is alive', () => {
    const history = start('/world', '/gameplay/death')
    pass(1050)
    click('.respawn')
    expect(respawn).toHaveBeenCalledTimes(1)
    // One press leads to three more requests within 3600 ms, so they come a little over a second
    // apart at most.
    pass(3600)
    expect(respawn).toHaveBeenCalledTimes(4)
    setAlive(true)
    expect(history.calls).toEqual([['goBack']])
    // Being alive ends the repetition as well as the screen: 3000 ms later the count is still 4.
    pass(3000)
    expect(respawn).toHaveBeenCalledTimes(4)
  })

  it.each([
    ['at once', true, 1],
    ['when the buttons come', false, 0],
  ])(
    'lets a player go who was back before the page heard of the death: %s',
    (_, immediateRespawn, requests) => {
      // The player is alive before the death route is pushed, so no later change can trigger the
      // return. With immediate respawn one request still goes out; otherwise the page leaves
      // without any.
      bridge.facets['vanilla.gameplay.immediateRespawn'] = { immediateRespawn }
      setAlive(true)
      const history = start('/world')
      history.send('PUSH', ['/world', '/gameplay/death'])
      pass(1600)
      expect(history.calls).toEqual([['goBack']])
      expect(respawn).toHaveBeenCalledTimes(requests)
    },
  )

  it('waits for neither the VR mode nor telemetry', () => {
    delete bridge.facets['core.vrMode']
    delete bridge.facets['vanilla.telemetry']
    start('/world', '/gameplay/death')
    pass(1050)
    expect(control('.respawn')?.closest('[class*=overlay]')).not.toBeNull()
    click('.respawn')
    expect(respawn).toHaveBeenCalledTimes(1)
  })

  it('goes on where it was after the game menu, or leaves if the player was revived there', () => {
    const history = start('/world', '/gameplay/death')
    const open = ['/world', '/gameplay/death', '/gameplay/menu']
    pass(1050)
    history.send('PUSH', open)
    // Reviving and dying again behind the menu leaves no trace: the button takes input 10 ms after
    // the return, without a second wait.
    setAlive(true)
    setAlive(false)
    history.send('POP', open.slice(0, 2))
    pass(10)
    expect([takesInput('.respawn'), history.calls]).toEqual([true, []])

    history.send('PUSH', open)
    setAlive(true)
    // While the menu is on top the death screen must not go back, since that would close the menu
    // instead. It does so once it is the open route again.
    expect(history.calls).toEqual([])
    history.send('POP', open.slice(0, 2))
    expect(history.calls).toEqual([['goBack']])
  })

  it('offers to leave or to watch in a hardcore world', () => {
    bridge.facets['vanilla.gameplay.activeLevelHardcoreMode'] = { isHardcoreMode: true }
    start('/world', '/gameplay/death')
    pass(1050)
    expect(takesInput('.spectateWorldButton')).toBe(true)
    click('.exitWorldButton')
    // Leaving opens later than watching: at 1070 ms the press has no effect, at 1470 ms it works.
    expect(leaveGame).not.toHaveBeenCalled()
    pass(400)
    click('.exitWorldButton')
    expect([leaveGame.mock.calls.length, respawn.mock.calls.length]).toEqual([1, 0])
  })
})

describe('bedtime', () => {
  // The messages count one sleeper more than `sleepingPlayerCount`: 1 of 3 reads "2 3", and 0 of 1
  // already means everybody. Chat stays closed when it is not available or when only one sleeper
  // is required.
  it.each([
    ['company awake', bedtime(1, 3), '.messageWaitingForOthers 2 3', true],
    ['company asleep', bedtime(3, 3), '.messageAllPlayersSleeping', true],
    ['company that may not chat', bedtime(1, 3, 2), '.messageWaitingForOthers 2 3', false],
    ['nobody else', bedtime(0, 1), '.messageAllPlayersSleeping', false],
  ])('with %s', (_, state, message, canChat) => {
    bridge.facets['vanilla.gameplay.bedtime'] = state
    start('/world', '/gameplay/bedtime')
    expect(document.body.textContent).toContain(message)
    // The leave button is closed at 1420 ms and open by 1570 ms.
    pass(1400)
    expect(takesInput('.leaveBedButton')).toBe(false)
    pass(150)
    expect([takesInput('.leaveBedButton'), takesInput('.openChatButton')]).toEqual([true, canChat])
  })
})

describe('containers', () => {
  const slots = 'vanilla.gameplay.containerItemQuery'

  it('asks for each slot once, and gives it back when no screen shows it any more', () => {
    const history = start('/world', '/gameplay/hud')
    expect(document.body.textContent).toContain('8: Coal 0')
    expect(sent('facet:request', slots)).toHaveLength(9)
    history.send('PUSH', ['/world', '/gameplay/hud', '/gameplay/furnace'])
    pass(20)
    // The furnace shows 3 + 27 + 9 slots, but the HUD has already asked for the nine of the hot
    // bar, so only 30 requests are added to the first 9.
    expect(sent('facet:request', slots)).toHaveLength(39)
    expect(sent('facet:request', slots).at(-1)?.slice(2)).toEqual([
      `${slots}-29-26`,
      { container: 29, index: 26 },
    ])
    expect(document.body.textContent).toMatch(/Lit: 26%.*Burn: 150%/)
    const discarded = () =>
      sent('facet:discard').filter(([, id]) => String(id).startsWith(slots)).length
    history.send('POP', ['/world', '/gameplay/hud'])
    pass(20)
    // The 30 slots that only the furnace showed are given back; the hot bar's nine stay until the
    // HUD goes too, which makes 39.
    expect(discarded()).toBe(30)
    history.send('POP', ['/world'])
    pass(20)
    expect(discarded()).toBe(39)
  })

  it('shows an error when the game gives no way to close the furnace', () => {
    vi.spyOn(console, 'error').mockImplementation(() => {})
    window.onerror = () => true
    // The error is reported on rendering, with no press on the X. The two lines above keep the
    // expected failure out of the test output.
    delete bridge.facets['vanilla.gameplay.closeContainerCommand']
    start('/world', '/gameplay/furnace')
    expect(sent('core:exception')).toHaveLength(1)
  })
})
