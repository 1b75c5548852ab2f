// @vitest-environment jsdom
import { click, leave, show, spoken } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it, vi } from 'vitest'
import { Checkbox } from './Checkbox'

// Clears up what show put on the page, so that the queries on the whole document find one
// checkbox.
afterEach(leave)

it('asks for the other value and shows the new one once its owner has it', () => {
  vi.useFakeTimers()
  const value = createFacet({ initialValue: false })
  const onChange = vi.fn()
  show(<Checkbox title="Cheats" value={value} onChange={onChange} gamepad={{ index: 0 }} />)
  const items = document.querySelectorAll('[data-focusable-id]')
  // The row takes focus and the box inside it does not.
  expect(items).toHaveLength(1)
  const mark = document.querySelector<HTMLElement>('.boxCheck')!

  click(items[0])
  vi.advanceTimersByTime(200)
  expect(onChange).toHaveBeenLastCalledWith(true)
  // The press has asked for true, but the value is still false, so the mark stays hidden.
  expect(mark.style.display).toBe('none')
  expect(spoken.at(-1)).toBe('hbui.Checkbox.elementType . Cheats . hbui.Checkbox.labelUnChecked')

  value.set(true)
  expect(mark.style.display).toBe('flex')
  click(items[0])
  // The request follows the current value, now true.
  expect(onChange).toHaveBeenLastCalledWith(false)
  vi.useRealTimers()
})
