// @vitest-environment jsdom
import { expect, it } from 'vitest'
import { cleanup, getGamepads, initialize, isInitialized } from '.'

function send(type: 'gamepadconnected' | 'gamepaddisconnected', index: number) {
  window.dispatchEvent(Object.assign(new Event(type), { gamepad: { index } }))
}

it('follows gamepads at their own index until it is stopped', () => {
  expect(initialize()).toBe(initialize())
  send('gamepadconnected', 2)
  const held = getGamepads()
  // Indexes 0 and 1 are filled with null, so that the gamepad stands at index 2.
  expect(held).toEqual([null, null, { index: 2 }])

  // Index 5 lies beyond the three entries, so this event changes nothing.
  send('gamepaddisconnected', 5)
  send('gamepaddisconnected', 2)
  expect(getGamepads()).toEqual([null, null, null])
  // A disconnect builds a new list, so the one handed out earlier still holds its gamepad.
  expect(held[2]).toEqual({ index: 2 })

  cleanup()
  send('gamepadconnected', 0)
  expect([isInitialized(), getGamepads()]).toEqual([false, []])
})
