// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, press, show, spoken } from '@pallix/testing'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { TextField } from './TextField'
import { TextFieldWithButton } from './TextFieldWithButton'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * Presses DOWN, lets 200 ms of faked time pass and returns the newest spoken text. The key prefix
 * is cut out, so `hbui.TextField.empty` is expected as `.empty`, and
 * `hbui.TextFieldWithButton.navigationHint` as `WithButton.navigationHint`.
 */
function heard() {
  press(ButtonType.DOWN)
  vi.advanceTimersByTime(200)
  return spoken.at(-1)?.replaceAll('hbui.TextField', '')
}

describe('What a text field says', () => {
  it.each([
    [<TextField label="Seed" value="" placeholder="Any" />, 'Seed . .narrationComponentType . Any'],
    [
      <TextField label="Seed" value="42" placeholder="Any" description="Of the world" />,
      'Seed . .narrationComponentType . 42 . Of the world',
    ],
    [<TextField label="Seed" />, 'Seed . .narrationComponentType . .empty'],
    [
      <TextField label="Seed" value="42" disabled />,
      'Seed . .narrationComponentType . .disabled . 42 .',
    ],
    [
      <TextFieldWithButton label="Seed" buttonDisabled buttonDisabledNarrationHint="Type first" />,
      'Seed . .narrationComponentType . .empty . WithButton.navigationHint . Type first',
    ],
  ])('%#', (field, text) => {
    show(field)
    expect(heard()).toBe(text)
  })
})

it('shakes for 200 ms when its validator refuses the text', () => {
  const { VALID, INVALID } = TextField.ValidationResult
  let result = VALID
  show(<TextField onBlur={() => result} />)
  const input = document.querySelector('input')!
  // Reads the class right after the blur, before any faked time passes, so it sees the shake at
  // its start.
  const leaveField = () => {
    click(input.parentElement!)
    input.blur()
    return input.classList.contains('horizontalShake')
  }
  expect(leaveField()).toBe(false)
  // `onBlur` reads `result` when it is called, so the new value counts without rendering the field
  // again.
  result = INVALID
  expect(leaveField()).toBe(true)
  // The shake lasts exactly 200 ms on the faked clock, so this step is just enough to run the
  // timer that takes the class off.
  vi.advanceTimersByTime(200)
  expect(input.classList.contains('horizontalShake')).toBe(false)
})
