// @vitest-environment jsdom
import { click, leave, settle, show, spoken } from '@pallix/testing'
import { createFacet, NO_VALUE } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { BaseSwitch } from './BaseSwitch'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  leave()
  vi.useRealTimers()
})

const thumb = () => document.querySelector('.toggleTop')!
/**
 * Leaves the end of the second class: "toggleTop toggleTopOnAnimated" gives "OnAnimated".
 */
const look = () => thumb().className.replace('toggleTop toggleTop', '')

/** The view ends an animation; this one has none. */
function endMove() {
  thumb().dispatchEvent(new Event('animationend'))
  vi.advanceTimersByTime(200)
}

it("moves and speaks for the player's change only", () => {
  const value = createFacet<boolean>({ initialValue: NO_VALUE })
  const container = show(
    <BaseSwitch value={value} onChange={value.set} onNarrationText="Take care" />,
  )
  // Until the value is known nothing is drawn, not even an item to focus.
  expect(container.textContent).toBe('')
  expect(container.querySelector('[data-focusable-id]')).toBeNull()

  value.set(true)
  settle()
  expect(look()).toBe('On')
  // A change by the owner goes straight to the end position, without the animated look.
  value.set(false)
  expect(look()).toBe('Off')

  const item = document.querySelector('[data-focusable-id]')!
  click(item)
  vi.advanceTimersByTime(500)
  // Time alone doesn't finish the move; the look stays until the animation's end is reported.
  expect(look()).toBe('OnAnimated')
  // Emptied so that only what the end of the move says is compared.
  spoken.length = 0
  endMove()
  expect(look()).toBe('On')
  expect(spoken).toEqual(['hbui.BaseSwitch.on . Take care'])

  // The earlier press leaves nothing behind: the owner's next change is again without animation.
  value.set(false)
  expect(look()).toBe('Off')
})

it('leaves the presses to what it stands in, unless it has something to call', () => {
  const container = show(<BaseSwitch value disabled />)
  expect(container.querySelector('[data-focusable-id]')).toBeNull()
})
