// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { leave, press, show, spoken } from '@pallix/testing'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Dropdown } from './Dropdown'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

const options = [{ value: 1, label: 'Slow', description: 'An hour a day' }]

// No option has the value 2, so label and description drop out while the fixed words stay. In the
// disabled row the panel also says that it is disabled, and 'Locked' ends the text that it takes
// over from the toggle.
it.each([
  [
    false,
    1,
    'Speed . .narrationComponentType . .stateCollapsed . Slow . .toggleElementType . .selected . An hour a day .',
  ],
  [
    true,
    1,
    'Speed . .narrationComponentType . .narrationDisabled . .stateCollapsed . Slow . .toggleElementType . .selected . An hour a day . Locked',
  ],
  [
    false,
    2,
    'Speed . .narrationComponentType . .stateCollapsed . .toggleElementType . .selected .',
  ],
])('says why it is locked only while it is (%s), with the value %i', (disabled, value, text) => {
  show(
    <Dropdown
      label="Speed"
      options={options}
      value={value}
      disabled={disabled}
      disabledNarrationSuffix="Locked"
    />,
  )
  press(ButtonType.DOWN)
  // Nothing is read out before the fake clock has moved on.
  vi.advanceTimersByTime(500)
  // Cuts the translation prefix from every key, which keeps the expected texts short.
  expect(spoken.at(-1)?.replaceAll('hbui.Dropdown', '')).toBe(text)
})
