// @vitest-environment jsdom
import { bridge } from '../testing/bridge'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { useSafeZone } from '@pallix/device-information'
import { useFeatureFlag } from '@pallix/feature-flag'
import { useLocalizationContext, type Localization } from '@pallix/localization'
import { useNarrationDriver, type NarrationDriver } from '@pallix/narrator'
import { usePlay, type PlaySound } from '@pallix/sound-effect'
import {
  useKeyboardEventCallbacks,
  type KeyboardCallbacks,
  type TextInputChange,
} from '@pallix/ui-internal'
import { render, SharedFacetDriverProvider } from '@pallix/vessa'
import { requestFacet, resetInstancePool } from '../facetDriver'
import { FeatureFlagsEngineProvider } from './FeatureFlagsEngineProvider'
import { LocalizationEngineProvider } from './LocalizationEngineProvider'
import { NarratorEngineProvider } from './NarratorEngineProvider'
import { SafeZoneEngineProvider } from './SafeZoneEngineProvider'
import { SoundEngineProvider } from './SoundEngineProvider'
import { SplitScreenEngineProvider } from './SplitScreenEngineProvider'
import { TextFieldEngineProvider } from './TextFieldEngineProvider'

type Provider = (props: { children?: React.ReactNode }) => React.ReactElement | null

/**
 * Does nothing until a test has rendered, so the cleanup can call it in any case.
 */
let unmount = () => {}

/** Renders one provider and returns what a component below it reads, or nothing while it waits. */
function readBelow<T>(Provider: Provider, useRead: () => T): () => T | undefined {
  // Stays undefined as long as the provider does not draw its children, which is how the tests see
  // that it waits.
  let seen: T | undefined
  function Probe() {
    seen = useRead()
    return null
  }
  unmount = render(
    <SharedFacetDriverProvider value={requestFacet}>
      <Provider>
        <Probe />
      </Provider>
    </SharedFacetDriverProvider>,
    document.createElement('div'),
  )
  // A function and not the value, because an update from the game can draw the probe for the first
  // time, or again, after this has returned.
  return () => seen
}

// The bridge and the pooled facets live outside the rendered tree, so both are emptied, or a test
// could start with the answers of the one before it.
beforeEach(() => {
  bridge.reset()
  resetInstancePool()
  vi.useFakeTimers()
})
afterEach(() => {
  unmount()
  vi.restoreAllMocks()
})

describe('language', () => {
  it("uses the game's methods on their object, and waits for them", () => {
    const read = readBelow(LocalizationEngineProvider, useLocalizationContext)
    expect(read()).toBeUndefined()
    const game = {
      locale: 'en_US',
      suffix: '!',
      // Reads a field through "this", so a call without the object would fail. The "!" in the
      // results shows that the object came along.
      translate(key: string) {
        return key + this.suffix
      },
      translateWithParameters(key: string, parameters: string[]) {
        return [key, ...parameters].join() + this.suffix
      },
      formatDate: (seconds: number) => `day ${seconds}`,
    }
    bridge.update('core.locale', game)
    const { translate, formatDate, locale } = read() as Localization
    // An empty list of parameters reads like none at all, and "b" is joined to the key by a comma.
    expect([
      translate('a'),
      translate('a', []),
      translate('a', ['b']),
      formatDate(3),
      locale,
    ]).toEqual(['a!', 'a!', 'a,b!', 'day 3', 'en_US'])
  })

  it('gets along with a game that knows only its locale', () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {})
    // Set before rendering, so that the provider finds its answer at once and the first read has a
    // value.
    bridge.facets = { 'core.locale': { locale: 'en_US' } }
    const read = readBelow(LocalizationEngineProvider, useLocalizationContext)
    const { translate, formatDate } = read() as Localization
    // Without the game's methods the key stands for its own translation, with or without
    // parameters, and the seconds are written out as a number.
    expect([translate('a'), translate('a', ['b']), formatDate(3)]).toEqual(['a', 'a', '3'])
    expect(error).toHaveBeenCalledTimes(2)
  })
})

describe('display', () => {
  it('is drawn once the game has told its split and its safe zone', () => {
    const read = readBelow(
      ({ children }) => (
        <SplitScreenEngineProvider>
          <SafeZoneEngineProvider>{children}</SafeZoneEngineProvider>
        </SplitScreenEngineProvider>
      ),
      useSafeZone,
    )
    // Only the split has been asked for: the safe zone provider is a child of the other one and is
    // not mounted before the split is known.
    expect(bridge.sent.map(([, name]) => name)).toEqual(['core.splitScreen'])
    bridge.update('core.splitScreen', null)
    bridge.update('core.splitScreen', {
      numActivePlayers: 2,
      splitScreenDirection: 0,
      splitScreenPosition: 0,
    })
    // The split alone is not enough, since the inner provider now waits for its own facet.
    expect(read()).toBeUndefined()
    const zone = { safeAreaX: 4, safeAreaY: 3, screenPositionX: 0, screenPositionY: 0 }
    bridge.update('core.safeZone', zone)
    // The horizontal inset of 4 goes to both sides, the vertical one of 3 to the top alone; with
    // this split the bottom edge gets none.
    expect(read()).toEqual({ top: 3, bottom: 0, left: 4, right: 4 })
  })
})

it('reads every flag as off until the game lists them', () => {
  const read = readBelow(FeatureFlagsEngineProvider, () => useFeatureFlag('vanilla.hardcoreMode'))
  // Unlike the language, this provider draws its children before the game has answered.
  expect(read()).toBe(false)
  // The game's lists have a length and elements, and no more.
  const game = { flags: { length: 1, 0: 'vanilla.hardcoreMode' } }
  bridge.update('core.featureFlags', game)
  expect(read()).toBe(true)
  // It sends the same live object again when its fields have changed.
  game.flags = { length: 1, 0: 'vanilla.other' }
  // The reference is the same as before, so a comparison by identity would skip this update and
  // leave the flag on.
  bridge.update('core.featureFlags', game)
  expect(read()).toBe(false)
})

describe('sounds', () => {
  // The game answers a play with 0, which is falsy. A check for truth would take the running sound
  // for none, and stopping it would never reach the fade.
  const game = { play: vi.fn(() => 0), isPlaying: vi.fn(() => true), fadeOut: vi.fn() }
  // The three mocks are shared by the tests of this group, so their recorded calls must go before
  // each one.
  beforeEach(() => vi.clearAllMocks())

  it('start after their delay and fade when stopped', () => {
    bridge.facets = { 'core.sound': game }
    const play = readBelow(SoundEngineProvider, usePlay)() as PlaySound
    // A delay below zero does not hold the sound back: it comes first in the list of calls, ahead
    // of the one delayed by 200 ms.
    play('now', -1, 0.5, 0.75)
    const stop = play('later', 200, 1, 1)
    const stopEarly = play('never', 200, 1, 1)
    vi.advanceTimersByTime(100)
    // Halfway through its delay the sound has not begun, so stopping it cancels the play. There is
    // nothing to fade, and "never" is missing from the calls below.
    stopEarly()
    expect(game.fadeOut).not.toHaveBeenCalled()
    vi.advanceTimersByTime(100)
    expect(game.play.mock.calls).toEqual([
      ['now', 0.5, 0.75],
      ['later', 1, 1],
    ])
    stop()
    // Once the game says that the sound is over, a second stop must leave it alone, so a single
    // fade is recorded.
    game.isPlaying.mockReturnValue(false)
    stop()
    expect(game.fadeOut.mock.calls).toEqual([[0, 0]])
  })

  it('are dropped before the game can play them', () => {
    const log = vi.spyOn(console, 'log').mockImplementation(() => {})
    const play = readBelow(SoundEngineProvider, usePlay)() as PlaySound
    // A dropped sound still returns a function to stop it, so callers need no check; both calls
    // just leave a line in the log.
    play('early', 0, 1, 1)()
    expect(log.mock.calls.map(([text]) => text)).toEqual([
      'Korvid Sound driver not yet initialized while playing',
      'Korvid Sound driver not yet initialized while stopping',
    ])
  })
})

it('reads aloud through the word filters, while the player wants it', () => {
  const game = { isUITextToSpeechEnabled: true, isIdle: true, read: vi.fn(), clear: vi.fn() }
  const read = readBelow(NarratorEngineProvider, useNarrationDriver)
  expect(read()).toBeUndefined()
  bridge.update('core.screenReader', game)
  const driver = read() as NarrationDriver
  driver.readText('hello')
  // The named filters change the second argument from 3 to 20. The next two flags say whether the
  // text can be interrupted and whether it is required; left out, they count as true and false.
  driver.readText('chat', { inGameChat: true, inGameName: true }, false, true, true)
  const options = (canBeInterrupted: boolean, isRequired: boolean) => ({
    __Type: 'core.screenReaderOptions',
    canBeInterrupted,
    isRequired,
    shouldPlayInBackground: isRequired,
    shouldPlayWhenPlatformTTSEnabled: true,
  })
  expect(game.read.mock.calls).toEqual([
    ['hello', 3, options(true, false)],
    ['chat', 20, options(false, true)],
  ])
  // The driver is the one read before this update, so it has to look up the setting at each call
  // and not keep the one it began with.
  bridge.update('core.screenReader', { ...game, isUITextToSpeechEnabled: false })
  driver.readText('silent')
  expect(game.read).toHaveBeenCalledTimes(2)
})

it('hands on a copy of each edit, because the game destroys its own', () => {
  const callbacks = readBelow(TextFieldEngineProvider, useKeyboardEventCallbacks)()
  const { changedCB, submittedCB } = callbacks as KeyboardCallbacks
  const kept: TextInputChange[] = []
  const submitted = vi.fn()
  const stop = changedCB((change) => kept.push(change))
  changedCB((change) => kept.push(change))
  submittedCB(submitted)

  const edit = { addedChars: 'a', removedChars: '', invalidChars: '?', index: 2 }
  const live = { ...edit }
  bridge.emit('core:keyboard:changed', live)
  // Plays the game's part after the event: the fields of the live object go away, while what the
  // listeners kept must still equal the edit.
  Object.assign(live, { addedChars: undefined, index: undefined })
  stop()
  bridge.emit('core:keyboard:changed', edit)
  // Both listeners get the first edit and only the second one gets the other, which makes three.
  expect(kept).toEqual([edit, edit, edit])
  expect(submitted).not.toHaveBeenCalled()
})
