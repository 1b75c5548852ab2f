// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { ReactNode } from 'react'
import {
  ARVRPlatform,
  Controller,
  DeviceInformationProvider,
  InputMethod,
  Platform,
} from '@pallix/device-information'
import {
  beginPress,
  ButtonMapProvider,
  ButtonType,
  expectNextPress,
  FocusOrigin,
  GamepadProvider,
  KeyboardKey,
  LandmarkShortcut,
  type GamepadDriver,
} from '@pallix/gamepad-visual'
import { NarrationContext, NarrationSetup } from '@pallix/narrator'
import { OverrideRouteIsActive } from '@pallix/router'
import { SoundProvider } from '@pallix/sound-effect'
import { createFacet, createStaticFacet, Mount, NO_VALUE, render } from '@pallix/vessa'
import {
  controllerSpecificButtonTranslationsContext,
  type ControllerSpecificButtonTranslations,
} from '../ControllerSpecificButtonTranslations'
import { InteractivePrimitive } from './InteractivePrimitive'
import { InteractivePrimitiveMountCallback } from './mountNotification'

/**
 * One facet serves all tests as the device's last input. Setting it in the middle of a test stands
 * for the player changing hands.
 */
const lastInput = createFacet<InputMethod | null>({ initialValue: null })
/** The sounds and actions, in order. */
let log: string[] = []
/**
 * The texts read aloud are kept apart from the log, so that narration does not disturb the order
 * of sounds and actions.
 */
let spoken: string[] = []
const logs = (entry: string) => () => void log.push(entry)
/**
 * Filled by the driver below, so a test can press only after show() has mounted the provider.
 */
let press: (button: ButtonType) => void
/**
 * Does nothing at first, so that afterEach can call it even where no test has rendered yet.
 */
let unmount = () => {}

/**
 * Hands the provider's press callback out to the tests. Each press is announced by
 * expectNextPress() first, as point() and touch() do too.
 */
const gamepad: GamepadDriver = (onPress) => {
  press = (button) => {
    expectNextPress()
    onPress(button, FocusOrigin.FocusInput)
  }
  return () => {}
}
/**
 * Sounds land in the same log as the actions, so one comparison checks their order as well. The
 * function returned stands for stopping the sound.
 */
const sounds = {
  play: (name: string) => {
    log.push(name)
    return () => {}
  },
}
const reader = { read: (text: string) => void spoken.push(text), clear: () => {} }

/**
 * Gives every controller the same name for a button, so that the expected texts do not depend on
 * which controller is in use.
 */
const onAll = (name: string) => {
  const controllers = Object.values(Controller).map((controller) => [controller, name])
  return Object.fromEntries(controllers) as Record<Controller, string>
}
/**
 * The left bumper has a name on the gamepad but none on the keyboard. The narration test relies on
 * this gap.
 */
const buttonNames = createStaticFacet<ControllerSpecificButtonTranslations>({
  gamepad: {
    [ButtonType.X]: onAll('X button'),
    [ButtonType.Y]: onAll('Y button'),
    [ButtonType.LEFT_BUMPER]: onAll('Left bumper'),
  },
  keyboard: { [KeyboardKey.KEY_X]: 'X key' },
})

/**
 * Mounts the children inside every provider that an item reads from, and keeps the function that
 * takes them away again. A test that shows twice has to call unmount() in between, or the first
 * tree stays.
 */
function show(children: ReactNode) {
  const container = document.body.appendChild(document.createElement('div'))
  unmount = render(
    <DeviceInformationProvider
      lastInputMethodUsed={lastInput}
      supportedInputMethods={createStaticFacet([])}
      platform={createStaticFacet(Platform.ZENTRO)}
      arvrPlatform={createStaticFacet(ARVRPlatform.ARVR_None)}
    >
      <SoundProvider driver={sounds}>
        <GamepadProvider driver={gamepad}>
          <NarrationSetup driver={reader}>
            <controllerSpecificButtonTranslationsContext.Provider value={buttonNames}>
              {children}
            </controllerSpecificButtonTranslationsContext.Provider>
          </NarrationSetup>
        </GamepadProvider>
      </SoundProvider>
    </DeviceInformationProvider>,
    container,
  )
  // A render runs what the one before it has left to do after drawing.
  render(null, document.createElement('div'))()
}

const element = (id: string) => document.querySelector(`[data-testid="${id}"]`)!
/**
 * The states come in this fixed order, whatever the order of the classes, so tests can compare
 * whole arrays. An item that is not in the document makes this throw.
 */
const stateOf = (id: string) =>
  ['hovered', 'pressed', 'focused', 'disabled'].filter((state) =>
    element(id).classList.contains(state),
  )

/**
 * Sends one series of mouse events as a single press: expectNextPress() is called once, before the
 * first. They all bubble, so an item around the target gets them too.
 */
function point(id: string, ...types: string[]) {
  expectNextPress()
  for (const type of types) element(id).dispatchEvent(new MouseEvent(type, { bubbles: true }))
}

/**
 * A plain event is given the touches list that the handlers read. Only clientX varies, so a
 * distance between two touches is the difference of their clientX.
 */
function touch(id: string, type: string, clientX = 0) {
  expectNextPress()
  const event = new Event(type, { bubbles: true })
  element(id).dispatchEvent(Object.assign(event, { touches: [{ clientX, clientY: 0 }] }))
}

// Once for all tests: the time of the last press must not lie ahead.
vi.useFakeTimers()

// Runs before the beforeEach of an inner describe, which may therefore replace the gamepad by
// another input.
beforeEach(() => {
  log = []
  spoken = []
  lastInput.set(InputMethod.GAMEPAD)
})

// The fake clock runs on from test to test. The second that passes here lets leftover timers run
// out and puts the last press well behind the next test.
afterEach(() => {
  unmount()
  document.body.replaceChildren()
  vi.advanceTimersByTime(1000)
})

describe('A press by gamepad', () => {
  // Without delay the action comes 10 ms after the press, so the first press has acted before the
  // second comes at 50 ms. With delay it would come at 160 ms, so the second press replaces it and
  // only one action is left.
  it.each([
    {
      delayedClick: false,
      at50: ['press', 'act', 'press'],
      atEnd: ['press', 'act', 'press', 'act'],
    },
    { delayedClick: true, at50: ['press', 'press'], atEnd: ['press', 'press', 'act'] },
  ])(
    'shows, sounds and acts; a second one ends the first (delayed: $delayedClick)',
    ({ delayedClick, at50, atEnd }) => {
      show(
        <InteractivePrimitive
          data-testid="play"
          soundEffectPressed="press"
          onClick={logs('act')}
          delayedClick={delayedClick}
        />,
      )
      press(ButtonType.A)
      vi.advanceTimersByTime(50)
      press(ButtonType.A)
      // Runs what is due at this very moment without moving the clock on.
      vi.advanceTimersByTime(0)
      expect(log).toEqual(at50)
      // The look lasts 10 ms of sound wait plus 150 ms of press, 160 in all. After 159 it still
      // shows, and the next millisecond ends it.
      vi.advanceTimersByTime(159)
      expect(stateOf('play')).toEqual(['pressed'])
      vi.advanceTimersByTime(1)
      expect(stateOf('play')).toEqual([])
      expect(log).toEqual(atEnd)
    },
  )

  // The delayed action would be due 160 ms after the press. The click on the other item at 50 ms
  // takes the turn, so the first finds that it is no longer the latest and stays silent.
  it('gives way to one on another item, if it has yet to act', () => {
    show(
      <>
        <InteractivePrimitive onClick={logs('play')} delayedClick />
        <InteractivePrimitive data-testid="other" onClick={logs('choose another')} />
      </>,
    )
    press(ButtonType.A)
    vi.advanceTimersByTime(50)
    lastInput.set(InputMethod.MOUSE)
    point('other', 'mousedown', 'mouseup', 'click')
    vi.advanceTimersByTime(500)
    expect(log).toEqual(['choose another'])
  })

  it('does nothing more once the item has left', () => {
    show(<InteractivePrimitive onClick={logs('act')} />)
    press(ButtonType.A)
    // Half of the 10 ms between press and action, so the action is still waiting when the item
    // goes.
    vi.advanceTimersByTime(5)
    unmount()
    vi.advanceTimersByTime(500)
    expect(log).toEqual([])
  })
})

describe('The mouse', () => {
  beforeEach(() => lastInput.set(InputMethod.MOUSE))

  // The item has the focus before the mouse comes, so neither the hover nor the focus sound plays.
  // While the mouse is the last input the focus does not show, and a change to the keyboard ends
  // the hover and brings the mark out.
  it('focuses what it points at without a mark, and clicks once', () => {
    show(
      <InteractivePrimitive
        data-testid="play"
        classNameFocused=""
        soundEffectHovered="hover"
        soundEffectFocused="focus"
        onClick={logs('act')}
      />,
    )
    press(ButtonType.DOWN)
    log = []
    point('play', 'mousemove', 'mousemove', 'mousedown')
    expect(stateOf('play')).toEqual(['hovered', 'pressed'])
    point('play', 'mouseup', 'click')
    expect(log).toEqual(['act'])

    lastInput.set(InputMethod.KEYBOARD)
    expect(stateOf('play')).toEqual(['focused'])
  })

  // A mouse move asks for the focus only while nobody types. The click asks for it in any case,
  // and does so before it acts, hence the focus sound ahead of the action.
  it('leaves the focus to whoever types, until it presses', () => {
    show(
      <>
        <InteractivePrimitive>
          <input />
        </InteractivePrimitive>
        <InteractivePrimitive data-testid="save" soundEffectFocused="focus" onClick={logs('act')} />
      </>,
    )
    document.querySelector('input')!.focus()
    point('save', 'mousemove')
    expect([stateOf('save'), log]).toEqual([['hovered'], []])
    point('save', 'mousedown', 'mouseup', 'click')
    expect(log).toEqual(['focus', 'act'])
  })

  it('does not act when the press is dragged off', () => {
    show(<InteractivePrimitive data-testid="play" onClick={logs('act')} />)
    // No click follows, since the button does not come up over the item. Leaving must clear both
    // looks by itself.
    point('play', 'mousemove', 'mousedown', 'mouseleave')
    expect(stateOf('play')).toEqual([])
    expect(log).toEqual([])
  })

  it('reaches neither a disabled item nor the one around it, and focuses the inner of two', () => {
    const isDisabled = createFacet({ initialValue: false })
    show(
      <InteractivePrimitive
        data-testid="card"
        soundEffectFocused="focus card"
        onClick={logs('card')}
      >
        <InteractivePrimitive
          data-testid="delete"
          disabled={isDisabled}
          soundEffectFocused="focus delete"
          onClick={logs('delete')}
        />
      </InteractivePrimitive>,
    )
    point('card', 'mousemove')
    log = []
    // The first move gives the inner item the focus. The second finds it focused already and must
    // still be marked as taken, or the card around it would ask for the focus.
    point('delete', 'mousemove', 'mousemove')
    expect(log).toEqual(['focus delete'])
    point('delete', 'click')
    isDisabled.set(true)
    // The disabled item stops the click from reaching the card, though it does not act on it
    // either.
    point('delete', 'click')
    expect(log).toEqual(['focus delete', 'delete'])

    // A press on the inner one that ends beside it: the browser clicks the outer one.
    point('delete', 'mousedown', 'mouseleave')
    // The card remembers that the last mousedown had gone through an inner item, disabled or not,
    // and ignores this click. The mousedown on the card itself further down clears that memory.
    point('card', 'mouseup', 'click')
    expect(log).toEqual(['focus delete', 'delete'])
    point('card', 'mousedown', 'mouseup', 'click')
    expect(log).toEqual(['focus delete', 'delete', 'focus card', 'card'])
    expect(stateOf('delete')).toContain('disabled')
  })
})

// For the class names a missing value counts as enabled, but for a press it does not. The click
// made meanwhile is lost and not caught up on later, so the log ends with a single action.
it('looks enabled until it is known whether it is, and acts only then', () => {
  lastInput.set(InputMethod.MOUSE)
  const isDisabled = createFacet<boolean>({ initialValue: NO_VALUE })
  show(
    <InteractivePrimitive
      data-testid="play"
      className="green"
      disabled={isDisabled}
      onClick={logs('act')}
    />,
  )
  point('play', 'click')
  expect([element('play').classList.contains('green'), stateOf('play'), log]).toEqual([
    true,
    [],
    [],
  ])
  isDisabled.set(true)
  expect(stateOf('play')).toEqual(['disabled'])
  isDisabled.set(false)
  point('play', 'click')
  expect(log).toEqual(['act'])
})

describe('A finger', () => {
  beforeEach(() => {
    lastInput.set(InputMethod.TOUCH)
    show(
      <InteractivePrimitive data-testid="play" soundEffectPressed="press" onClick={logs('act')} />,
    )
  })

  // The finger lifts before the 150 ms of resting are over, so the press that waited for them is
  // dropped. The click then runs the whole press, which is why the sound comes once. A move of 3
  // pixels is still within the limit.
  it('acts once for a tap, and shows it', () => {
    touch('play', 'touchstart')
    touch('play', 'touchmove', 3)
    touch('play', 'touchend')
    point('play', 'click')
    vi.advanceTimersByTime(10)
    expect(stateOf('play')).toEqual(['pressed'])
    vi.advanceTimersByTime(500)
    expect(stateOf('play')).toEqual([])
    expect(log).toEqual(['press', 'act'])
  })

  // One pixel more than the limit of 3 replaces the waiting press by a release, so not even the
  // sound is heard.
  it('does not press when it moves on within the moment', () => {
    touch('play', 'touchstart')
    touch('play', 'touchmove', 4)
    vi.advanceTimersByTime(500)
    expect(log).toEqual([])
  })

  // The item shown by beforeEach has to go first, as this test needs two others.
  it('leaves alone what has come in the place of the item that it has just pressed', () => {
    unmount()
    const isNew = createFacet({ initialValue: true })
    show(
      <>
        <InteractivePrimitive data-testid="open" onClick={logs('open')} />
        <Mount when={isNew}>
          <InteractivePrimitive data-testid="accept" onClick={() => isNew.set(false)} />
        </Mount>
      </>,
    )
    touch('accept', 'touchstart')
    point('accept', 'click')
    // Begins the press itself, where the first touch was, and does not go through point(), which
    // would call expectNextPress(). The 20 ms at the end cover the 10 ms until a tap acts, and
    // splice empties the log for the next call.
    const openAfter = (milliseconds: number) => {
      vi.advanceTimersByTime(milliseconds)
      beginPress({ clientX: 0, clientY: 0 })
      element('open').dispatchEvent(new MouseEvent('click', { bubbles: true }))
      vi.advanceTimersByTime(20)
      return log.splice(0)
    }
    // The two clicks come 200 and 420 ms after the first: 200, then the 20 ms spent in the helper
    // and another 200.
    expect(openAfter(200)).toEqual([])
    expect(openAfter(200)).toEqual(['open'])
  })

  // After 200 ms the finger has rested longer than 150, so the press shows and sounds. The cancel
  // releases it, and without a click there is no action.
  it('lets go when the view takes the touch over', () => {
    touch('play', 'touchstart')
    vi.advanceTimersByTime(200)
    expect(stateOf('play')).toEqual(['pressed'])
    touch('play', 'touchcancel')
    vi.advanceTimersByTime(500)
    expect(stateOf('play')).toEqual([])
    expect(log).toEqual(['press'])
  })
})

describe('An answer that waits to be read', () => {
  const isDisabled = createFacet({ initialValue: false })
  const isActive = createFacet({ initialValue: true })
  // Returns what was logged together with the looks of the item, so an empty array means that the
  // press left no trace at all.
  const after = (milliseconds: number, pressIt: () => void) => {
    vi.advanceTimersByTime(milliseconds)
    pressIt()
    // Before the answer itself can be pressed again.
    vi.advanceTimersByTime(20)
    return [...log.splice(0), ...stateOf('delete')]
  }
  // The two facets outlive a single case, so they are set back before each mount.
  const begin = () => {
    isDisabled.set(false)
    isActive.set(true)
    show(
      <OverrideRouteIsActive value={isActive}>
        <InteractivePrimitive
          data-testid="delete"
          waitsToBeRead
          disabled={isDisabled}
          soundEffectPressed="press"
          onClick={logs('act')}
        />
        <InteractivePrimitive data-testid="other" onClick={() => {}} />
      </OverrideRouteIsActive>,
    )
  }

  it.each([
    { input: InputMethod.GAMEPAD, pressIt: () => press(ButtonType.A) },
    {
      input: InputMethod.MOUSE,
      pressIt: () => point('delete', 'mousedown', 'mouseup', 'click'),
    },
    {
      input: InputMethod.TOUCH,
      // Sends the mouse events after the touch as well, as browsers do for a tap. With touch as
      // the last input, only the click among them has an effect.
      pressIt: () => {
        touch('delete', 'touchstart')
        touch('delete', 'touchend')
        point('delete', 'mousedown', 'mouseup', 'click')
      },
    },
  ])(
    'takes no press that comes too soon after it has appeared, or after another ($input)',
    (by) => {
      lastInput.set(by.input)
      begin()
      // Only the action is asked for, because the looks and sounds beside it differ from input to
      // input.
      const acts = expect.arrayContaining(['act'])
      // The first press comes at 380 ms and is refused, the second at 380 + 20 + 10 = 410 and
      // acts. The third comes 20 + 370 = 390 ms after the second and is refused again.
      expect(after(380, by.pressIt)).toEqual([])
      expect(after(10, by.pressIt)).toEqual(acts)
      expect(after(370, by.pressIt)).toEqual([])

      vi.advanceTimersByTime(1000)
      // Being enabled again counts as appearing anew, even when both changes fall in the same
      // moment. The same holds below for a route that becomes active again.
      isDisabled.set(true)
      isDisabled.set(false)
      expect(after(390, by.pressIt)).toEqual([])
      vi.advanceTimersByTime(1000)
      isActive.set(false)
      isActive.set(true)
      expect(after(390, by.pressIt)).toEqual([])
      expect(after(400, by.pressIt)).toEqual(acts)
    },
  )

  // With the 20 ms of the helper the presses fall at 500, 700, 900 and 1100 ms. The first and the
  // last act, so refused presses do not make the wait start over without end.
  it('lets who presses on and on past it', () => {
    begin()
    const pressA = () => press(ButtonType.A)
    const presses = [500, 180, 180, 180].map((gap) => after(gap, pressA).includes('act'))
    expect(presses).toEqual([true, false, false, true])
  })

  it('takes no click whose press began before it was there, or on another item', () => {
    lastInput.set(InputMethod.MOUSE)
    begin()
    vi.advanceTimersByTime(1000)
    isDisabled.set(true)
    point('other', 'mousedown')
    isDisabled.set(false)
    // 500 ms would be long enough for a press of its own, but this one went down while the item
    // was still disabled.
    expect(after(500, () => point('delete', 'mouseup', 'click'))).toEqual([])
    point('other', 'mousedown', 'mouseup', 'click')
    // Here the whole press is on the item, yet it comes only 390 ms after one on the other item,
    // which counts as well.
    expect(after(390, () => point('delete', 'mousedown', 'mouseup', 'click'))).toEqual([])
  })
})

describe('Narration', () => {
  // With X and Y swapped, the shortcut bound to X is read by the name of Y. The item's own legend
  // is not among the texts.
  it.each([
    ['X', false],
    ['Y', true],
  ])('says the other buttons by their names on the device: %s (swapped: %s)', (name, isSwapped) => {
    show(
      <ButtonMapProvider
        value={createStaticFacet({ swapABButtons: false, swapXYButtons: isSwapped })}
      >
        <LandmarkShortcut
          options={{ button: ButtonType.X, inputLegend: 'Edit' }}
          onClick={logs('')}
        />
        <LandmarkShortcut options={{ button: ButtonType.LEFT_BUMPER, inputLegend: 'Back' }} />
        <InteractivePrimitive narrationText="Play" inputLegend="Select" onClick={logs('act')} />
      </ButtonMapProvider>,
    )
    vi.advanceTimersByTime(200)
    expect(spoken).toEqual([`Play . ${name} button: Edit . Left bumper: Back . `])
    // The change of input has the item read again, now by key names. The bumper has none, so its
    // shortcut is left out.
    lastInput.set(InputMethod.KEYBOARD)
    vi.advanceTimersByTime(200)
    expect(spoken.at(-1)).toBe('Play . X key: Edit . ')
  })

  it('is not said again to who has come by gamepad and types by keys', () => {
    show(
      <InteractivePrimitive narrationText="Your text">
        <input />
      </InteractivePrimitive>,
    )
    vi.advanceTimersByTime(200)
    // The field has to take the keyboard before the input changes, since the item checks for that
    // when the change arrives.
    document.querySelector('input')!.focus()
    lastInput.set(InputMethod.KEYBOARD)
    vi.advanceTimersByTime(200)
    expect(spoken).toEqual(['Your text'])
  })

  it('is heard by who moves on by gamepad while the list slides under a mouse that lies still', () => {
    show(<InteractivePrimitive data-testid="play" narrationText="Play" />)
    vi.advanceTimersByTime(100)
    // The item was never hovered, so a mouse that leaves it must not stop the reading that its
    // focus has begun.
    point('play', 'mouseleave')
    vi.advanceTimersByTime(100)
    expect(spoken).toEqual(['Play'])
  })

  // With false as its text the item has the context read in its place.
  it('says the surroundings of an item without words of its own', () => {
    show(
      <NarrationContext text="Your world">
        <InteractivePrimitive narrationText={false} />
      </NarrationContext>,
    )
    vi.advanceTimersByTime(200)
    expect(spoken).toEqual(['Your world'])
  })
})

describe('A container', () => {
  it('hears of each enabled item, and when it is no longer there', () => {
    let count = 0
    const isHidden = createFacet({ initialValue: true })
    const onMount = () => {
      // The function returned takes the item off the count again when it is disabled, hidden or
      // gone.
      count += 1
      return () => void (count -= 1)
    }
    show(
      <InteractivePrimitiveMountCallback.Provider value={onMount}>
        <InteractivePrimitive nonFocusable />
        <InteractivePrimitive disabled />
        <InteractivePrimitive hidden={isHidden} />
      </InteractivePrimitiveMountCallback.Provider>,
    )
    // Only the first item counts: being out of reach for the focus does not matter here, while
    // being disabled or hidden does.
    expect(count).toBe(1)
    isHidden.set(false)
    expect(count).toBe(2)
    isHidden.set(true)
    expect(count).toBe(1)
  })
})
