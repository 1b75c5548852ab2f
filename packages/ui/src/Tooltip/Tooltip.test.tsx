// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { leave, point, press, settle, show } from '@pallix/testing'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Tooltip } from './index'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

/**
 * Reads the shared layer, so '' means that the layer is there but no tooltip is open.
 */
const tip = () => document.getElementById('tooltip-root')?.textContent
const trigger = () => document.querySelector('.trigger')!

it('shows while its control is hovered by mouse or focused by gamepad', () => {
  const onHoverChanged = vi.fn()
  show(
    <>
      <Tooltip.Provider>
        <Tooltip.Trigger onHoverChanged={onHoverChanged}>Play</Tooltip.Trigger>
        <Tooltip.Content>Opens the world</Tooltip.Content>
      </Tooltip.Provider>
      <Tooltip.Root />
    </>,
  )
  expect(tip()).toBe('')
  point(trigger(), 'mousemove')
  expect(tip()).toBe('Opens the world')

  press(ButtonType.DOWN)
  settle()
  // The mouse leaves while the gamepad holds the focus, and that must not close the tooltip.
  trigger().dispatchEvent(new MouseEvent('mouseleave'))
  expect(tip()).toBe('Opens the world')
  // Once the mouse has moved again, leaving does close it.
  point(trigger(), 'mousemove', 'mouseleave')
  expect(tip()).toBe('')
  // The mouse accounts for both pairs; gaining focus by gamepad does not report a hover.
  expect(onHoverChanged.mock.calls.flat()).toEqual([true, false, true, false])
})

// There is no provider either, so the default context keeps the tooltip closed. The warning still
// comes, because the layer is looked up whether or not the tooltip is open.
it('warns of a page without the layer for tooltips', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  show(<Tooltip.Content>Nowhere</Tooltip.Content>)
  expect(warn).toHaveBeenCalledWith(
    '"tooltip-root" could not be found in the DOM, did you forget to include a Tooltip.Root at the top of the document?',
  )
})
