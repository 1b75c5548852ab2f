// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, press, settle, show, sounds, spoken, stateOf } from '@pallix/testing'
import { useState } from 'react'
import { afterEach, expect, it, vi } from 'vitest'
import { RadioGroup } from './RadioGroup'

/**
 * Only the middle option has a description to speak, so the narration test can compare it with a
 * plain one.
 */
const options = [
  { value: 1, label: 'Touch' },
  { value: 2, label: 'Classic', description: 'With buttons', readDescription: true },
  { value: 3, label: 'Crosshair' },
]
/**
 * Leaves disabled options out, so positions here and in `marked` count the enabled ones only.
 */
const items = () => [...document.querySelectorAll('[data-focusable-id]:not(.disabled)')]
const marked = () => items().findIndex((item) => item.querySelector('.mark'))

afterEach(() => {
  leave()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

// The owner never changes the value, so option 2 stays marked throughout. Pressing it plays the
// sound like the others but makes no call.
it('asks its owner for another option, not for the one that is chosen', () => {
  const onChange = vi.fn()
  show(<RadioGroup options={options} value={2} onChange={onChange} soundEffectPressed="press" />)
  for (const item of items()) click(item)
  expect(onChange.mock.calls).toEqual([[1], [3]])
  expect(sounds).toEqual(['press', 'press', 'press'])
  expect(marked()).toBe(1)
})

it('begins at the chosen option', () => {
  show(<RadioGroup options={options} value={2} />)
  press(ButtonType.B)
  expect(items().map((item) => stateOf(item).includes('focused'))).toEqual([false, true, false])
})

it('leaves the focus where the player has it when its owner chooses another option', () => {
  // Replaced by the state setter once `Owner` renders, which lets the test act as the owner from
  // outside.
  let choose = (_value: number) => {}
  function Owner() {
    const [value, setValue] = useState(2)
    choose = setValue
    return <RadioGroup options={options} value={value} />
  }
  show(<Owner />)
  // The last click leaves the focus on the second option. No `onChange` is given, so the value is
  // still 2 until `choose(3)`.
  for (const item of items().slice(0, 2)) click(item)
  choose(3)
  settle()
  press(ButtonType.B)
  expect(marked()).toBe(2)
  expect(items().map((item) => stateOf(item).includes('focused'))).toEqual([false, true, false])
})

it('says what an option is', () => {
  vi.useFakeTimers()
  show(<RadioGroup options={options} value={2} />)
  for (const item of items().slice(1)) {
    click(item)
    // Gives each text its time to be spoken before the next click.
    vi.advanceTimersByTime(200)
  }
  // The parts that `RadioBox` leaves empty, such as the state of an unchecked option, leave no
  // trace in the spoken text.
  expect(spoken.slice(-2)).toEqual([
    'Classic . hbui.RadioBox.selected . With buttons.  . hbui.RadioBox.count',
    'Crosshair . hbui.RadioBox.count',
  ])
})

it('warns when nothing is chosen, and a text is no number', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  // The text "1" is not strictly equal to the number 1, so nothing is marked. `unknown` lets it
  // past the type check, and the disabled value 3 leaves two enabled options.
  show(<RadioGroup<unknown> options={options} value="1" disabledValues={[3]} />)
  expect(marked()).toBe(-1)
  expect(items()).toHaveLength(2)
  expect(warn).toHaveBeenCalledOnce()
})
