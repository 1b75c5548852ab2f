// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, press, show, spoken } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Button } from './Button'

/**
 * Looked up anew on each call, so the test never holds on to an element that has been replaced.
 */
const button = () => document.querySelector('[data-testid="it"]')!

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

// An empty suffix still leaves its separator, hence the closing dot. The second row has no label
// and is named by its prefix alone; the third shows that the override "Soon" is not spoken.
it.each([
  [{ children: 'Play' }, 'Play . hbui.Button.button .'],
  [{ narrationPrefix: 'Add', narrationSuffix: '1 of 2' }, 'Add . hbui.Button.button . 1 of 2'],
  [{ children: 'Play', disabledTextOverride: 'Soon' }, 'Play . hbui.Button.button .'],
])('says what it is: %o', (props, text) => {
  show(<Button {...props} />)
  press(ButtonType.DOWN)
  vi.advanceTimersByTime(200)
  expect(spoken.at(-1)).toBe(text)
})

it('acts on a press, unless it is disabled', () => {
  const disabled = createFacet({ initialValue: false })
  const onClick = vi.fn()
  show(
    <Button variant="hero" disabled={disabled} onClick={onClick} data-testid="it">
      Play
    </Button>,
  )
  const hasShadow = () => document.querySelector('.primaryButton.shadow') !== null
  click(button())
  expect([onClick.mock.calls.length, hasShadow()]).toEqual([1, true])
  // Setting the facet is enough, without another `show`: the count of calls stays at 1 and the
  // label loses its shadow.
  disabled.set(true)
  click(button())
  expect([onClick.mock.calls.length, hasShadow()]).toEqual([1, false])
})
