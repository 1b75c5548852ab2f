// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, press, show, sounds, spoken } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Switch } from './Switch'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  leave()
  vi.useRealTimers()
})

const panel = () => document.querySelector('[data-focusable-id]')!

// `value.set` is the owner here and answers inside the press itself. The animated class can
// therefore appear only if the switch marks the change before it calls `onChange`.
it('moves its thumb when its owner answers a press at once', () => {
  const value = createFacet({ initialValue: false })
  const description = createFacet({ initialValue: '' })
  show(<Switch title="Cheats" description={description} value={value} onChange={value.set} />)
  click(panel())
  // The clock is faked, so whatever waits on a timer happens only when the test moves the time on.
  vi.advanceTimersByTime(200)
  expect(value.get()).toBe(true)
  expect(document.querySelector('.toggleTopOnAnimated')).not.toBeNull()
  expect(spoken.at(-1)).toBe('Cheats . hbui.Switch.elementType . hbui.Switch.on')

  // The description was empty until now, so this also covers a text that turns up after the first
  // render.
  description.set('No achievements')
  expect(document.body.textContent).toContain('No achievements')
})

it('can be heard but not pressed while it is disabled', () => {
  const onChange = vi.fn()
  show(
    <Switch
      value
      title="Cheats"
      onChange={onChange}
      disabled
      disabledNarrationSuffix="Ask the owner"
      soundEffectFocused="focus"
      soundEffectPressed="press"
    />,
  )
  press(ButtonType.A)
  vi.advanceTimersByTime(500)
  expect(onChange).not.toHaveBeenCalled()
  // The press sound was given too, yet only the one for focus is heard.
  expect(sounds).toEqual(['focus'])
  expect(document.querySelectorAll('.focus')).toHaveLength(1)
  expect(spoken.at(-1)).toBe(
    'Cheats . hbui.Switch.elementType . hbui.Switch.narrationDisabled . hbui.Switch.on . Ask the owner',
  )
})
