// @vitest-environment jsdom
import {
  ButtonType,
  KeyedRows,
  useAvailableInputLegends,
  useSetFocusedId,
} from '@pallix/gamepad-visual'
import { click, leave, press, settle, show, sounds, spoken } from '@pallix/testing'
import { createFacet, NO_VALUE } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ListItem } from '.'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * Filled in by `Probe` when it renders, so tests must call `show` before they use `getLegends` or
 * `focus`. With several probes on the page, the one rendered last wins.
 */
let getLegends = (): object => ({})
let focus: ReturnType<typeof useSetFocusedId>
function Probe() {
  const legends = useAvailableInputLegends()
  // Reads the facet at the time of the call, so a test sees the legends after each change. A facet
  // without a value counts as no legends.
  getLegends = () => {
    const value = legends.get()
    return value === NO_VALUE ? {} : value
  }
  focus = useSetFocusedId()
  return null
}

it('keeps a disabled action in reach, without legend, sound or effect', () => {
  // Starts as undefined to prove that this counts as enabled.
  const disabled = createFacet<boolean | undefined>({ initialValue: undefined })
  const play = vi.fn()
  const page = show(
    <ListItem>
      <Probe />
      <ListItem.Action
        onClick={play}
        disabled={disabled}
        inputLegend="Play"
        narrationText="Mossy Vale"
        soundEffectPressed="thud"
        gamepadAlias="play"
      />
    </ListItem>,
  )
  const action = page.querySelector('.action')!
  expect(getLegends()).toEqual({ [ButtonType.A]: 'Play' })
  press(ButtonType.A)
  vi.advanceTimersByTime(200)
  expect([play.mock.calls.length, sounds]).toEqual([1, ['thud']])

  disabled.set(true)
  expect(getLegends()).toEqual({})
  // Both ways in are tried, by button and by pointer. The count of 1 and the single "thud" below
  // are left over from the press before disabling.
  press(ButtonType.A)
  click(action)
  vi.advanceTimersByTime(500)
  expect([play.mock.calls.length, sounds]).toEqual([1, ['thud']])
  expect(action.className).toContain('disabledAction')
  // Being disabled takes away the action but not the narration, so the name is still read.
  expect(spoken.at(-1)).toContain('Mossy Vale')
})

it('takes a side button away with its shortcut', () => {
  const hidden = createFacet({ initialValue: false })
  const edit = vi.fn()
  const page = show(
    <ListItem tall>
      <Probe />
      <ListItem.Action onClick={() => {}} gamepadAlias="play" />
      <ListItem.AdditionalAction
        extraWide
        fitContent
        shortcut={ButtonType.X}
        inputLegend="Edit"
        onClick={edit}
        hidden={hidden}
      />
    </ListItem>,
  )
  // Focus goes to the main action, so the X below can only reach `edit` through the shortcut and
  // not through a focused side button.
  focus('play')
  expect(page.querySelector('.sideButton')!.className).toContain('tallSideButton')
  expect(getLegends()).toHaveProperty(ButtonType.X, 'Edit')
  press(ButtonType.X)
  expect(edit).toHaveBeenCalledTimes(1)

  // The count stays at 1 after this, which shows that the shortcut went along with the button.
  hidden.set(true)
  settle()
  expect(page.querySelector('.sideButton')).toBeNull()
  press(ButtonType.X)
  expect(edit).toHaveBeenCalledTimes(1)
})

it('reads a row without an action, and hides cells', () => {
  const hide = createFacet<boolean>({ initialValue: true })
  const page = show(
    <ListItem isFocusable narrationText="Empty">
      <Probe />
      <ListItem.Cell hide={hide}>cell</ListItem.Cell>
      <ListItem.Icon text="?" />
    </ListItem>,
  )
  // The row can take focus but passes `inputLegend={false}`, so it offers no hint.
  expect(getLegends()).toEqual({})
  const cell = page.querySelector('.cell')!
  expect(cell.classList.contains('hidden')).toBe(true)
  hide.set(false)
  expect(cell.classList.contains('hidden')).toBe(false)
  // No `iconType` was given, so the text stands without a picture.
  expect(page.querySelector('.icon img')).toBeNull()
  click(page.querySelector('.row')!)
  vi.advanceTimersByTime(500)
  expect(spoken.at(-1)).toBe('Empty')
})

it('says whose side button it is, and keeps the focus when that button goes', () => {
  const names = createFacet({ initialValue: ['Ada', 'Ben'] })
  const isAdded = createFacet({ initialValue: false })
  // Lets 500 ms of fake time pass before it takes the latest narration.
  const narrated = () => {
    vi.advanceTimersByTime(500)
    return spoken.at(-1)
  }
  show(
    <KeyedRows array={names} keyOf={(name) => name}>
      {(name) => (
        <ListItem name={name}>
          <Probe />
          <ListItem.Action narrationText={name} onClick={() => {}} />
          <ListItem.AdditionalAction narrationText="Add" hidden={isAdded} gamepadAlias="add" />
        </ListItem>
      )}
    </KeyedRows>,
  )
  press(ButtonType.X)
  // Both rows use this alias. The expected text shows that the focus lands in the row of Ben.
  focus('add')
  expect(narrated()).toBe('Ben . Add')
  // Removes the side button from both rows, as they share the facet. The focus moves to the main
  // action of the same row, which reads just "Ben" because the name is put before side buttons
  // only.
  isAdded.set(true)
  settle()
  expect(narrated()).toBe('Ben')
})
