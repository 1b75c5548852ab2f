import type { DeviceInformationFacet, InputFacet } from '@pallix/engine'
import { InputMethod } from '@pallix/device-information'
import type { Game } from '../game'
import type { Own } from '../live'

/**
 * Which input the player used last, known before the page's own handlers run. Mouse events that a
 * browser makes up after a touch do not count, nor do moves without movement.
 */
export function input(game: Game, device: Own<DeviceInformationFacet>) {
  const state = game.facet<InputFacet>('core.input', {
    currentInputType: InputMethod.MOUSE,
    swapABButtons: false,
    swapXYButtons: false,
  })

  const used = (method: InputMethod) => {
    // Who tries out a console in a browser still has a mouse at hand; the console has none.
    if (state.currentInputType === method || !device.inputMethods.includes(method)) return
    state.currentInputType = method
    game.announceNow('core.input')
  }

  let lastTouch = -Infinity
  const first = { capture: true, passive: true }
  for (const event of ['touchstart', 'touchend'] as const) {
    window.addEventListener(
      event,
      () => {
        lastTouch = performance.now()
        used(InputMethod.TOUCH)
      },
      first,
    )
  }
  const madeUpAfterTouch = () => performance.now() - lastTouch < 700
  window.addEventListener(
    'mousemove',
    (event) => {
      if ((event.movementX || event.movementY) && !madeUpAfterTouch()) used(InputMethod.MOUSE)
    },
    first,
  )
  window.addEventListener('mousedown', () => madeUpAfterTouch() || used(InputMethod.MOUSE), first)

  // The game's view has no pages to go back to.
  window.addEventListener('mouseup', (event) => {
    if (event.button === MOUSE_BACK || event.button === MOUSE_FORWARD) event.preventDefault()
  })

  gamepad(game, state, () => used(InputMethod.GAMEPAD))
  textEditing(game)

  return {
    state,
    /** Presses a gamepad button, numbered as the game numbers them. */
    press(button: number) {
      used(InputMethod.GAMEPAD)
      game.send('engine:gamepad:onPress', button)
    },
    /** Moves the sticks: left x and y, right x and y. */
    sticks(...axes: [number, number, number, number]) {
      used(InputMethod.GAMEPAD)
      game.send('engine:gamepad:onJoystickMovement', ...axes)
    },
  }
}

const MOUSE_BACK = 3
const MOUSE_FORWARD = 4

const A = 0
const B = 1
const X = 2
const Y = 3
const UP = 12
const DOWN = 13
const LEFT = 14
const RIGHT = 15
const FIRST_REPEAT = 400
const NEXT_REPEAT = 100

/** A browser's standard gamepad, read once per frame. */
function gamepad(game: Game, state: InputFacet, reportUse: () => void) {
  const held = new Map<number, number>()
  let scrolling = false

  const press = (button: number) => {
    reportUse()
    game.send('engine:gamepad:onPress', swapped(button, state))
  }

  /** A button fires when it goes down; a held direction fires again and again. */
  const follow = (button: number, down: boolean, now: number) => {
    const next = held.get(button)
    if (!down) held.delete(button)
    else if (next === undefined) {
      held.set(button, now + FIRST_REPEAT)
      press(button)
    } else if (button >= UP && button <= RIGHT && now >= next) {
      held.set(button, now + NEXT_REPEAT)
      press(button)
    }
  }

  const read = (now: number) => {
    const pad = navigator.getGamepads().find(Boolean)
    if (pad) {
      const [x = 0, y = 0, scrollX = 0, scrollY = 0] = pad.axes
      const direction = directionOf(x, y)
      pad.buttons.forEach(({ pressed }, button) => {
        if (button < 17) follow(button, pressed || button === direction, now)
      })
      const push = Math.max(Math.abs(scrollX), Math.abs(scrollY)) > 0.15
      if (push || scrolling) {
        reportUse()
        game.send('engine:gamepad:onJoystickMovement', 0, 0, push ? scrollX : 0, push ? scrollY : 0)
      }
      scrolling = push
    }
    requestAnimationFrame(read)
  }
  requestAnimationFrame(read)
}

/** The button that a push of the left stick counts as. */
function directionOf(x: number, y: number) {
  if (Math.max(Math.abs(x), Math.abs(y)) <= 0.5) return undefined
  if (Math.abs(x) > Math.abs(y)) return x < 0 ? LEFT : RIGHT
  return y < 0 ? UP : DOWN
}

function swapped(button: number, { swapABButtons, swapXYButtons }: InputFacet) {
  if (swapABButtons && (button === A || button === B)) return button === A ? B : A
  if (swapXYButtons && (button === X || button === Y)) return button === X ? Y : X
  return button
}

const editable = (element: EventTarget | null): element is HTMLInputElement | HTMLTextAreaElement =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement

/** The keys with which a player leaves a text field, and what the game calls that. */
const waysOut: Record<string, string | undefined> = {
  Enter: 'submitted',
  Escape: 'dismissed',
  Tab: 'tabbed',
}

/** The browser edits text fields; the game tells the page of each edit. */
function textEditing(game: Game) {
  let before = ''
  document.addEventListener('beforeinput', ({ target }) => {
    if (editable(target)) before = target.value
  })
  document.addEventListener('input', ({ target }) => {
    if (editable(target)) game.send('core:keyboard:changed', difference(before, target.value))
  })
  document.addEventListener('keydown', (keydown) => {
    const { target, key, shiftKey, isComposing } = keydown
    // Where a character is put together from several keys, they are for that.
    if (!editable(target) || isComposing) return
    const isNewLine = key === 'Enter' && shiftKey && target instanceof HTMLTextAreaElement
    if (key === 'Enter' && !isNewLine) keydown.preventDefault()
    // The key that has opened the field may still be held.
    const event = isNewLine || keydown.repeat ? undefined : waysOut[key]
    // Only once the key event has passed: a page that moves the focus on a submit would otherwise
    // see the same key again.
    if (event) setTimeout(() => game.send(`core:keyboard:${event}`))
  })
}

function difference(before: string, after: string) {
  let start = 0
  while (start < before.length && before[start] === after[start]) start++
  let end = 0
  while (
    end < Math.min(before.length, after.length) - start &&
    before[before.length - 1 - end] === after[after.length - 1 - end]
  )
    end++
  return {
    addedChars: after.slice(start, after.length - end),
    removedChars: before.slice(start, before.length - end),
    invalidChars: '',
    index: start,
  }
}
