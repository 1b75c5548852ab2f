// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, point, press, settle, show, spoken, stateOf } from '@pallix/testing'
import { createFacet, NO_VALUE } from '@pallix/vessa'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { Pressable } from '../Pressable'
import { BaseDropdown, type BaseDropdownProps } from './BaseDropdown'

/**
 * The tests mostly have "fast" as the value, which is the second row. Focus on the first row after
 * opening therefore shows that the menu doesn't start at the current value. Only "slow" has a
 * suffix to be spoken after the choice.
 */
const options = [
  { value: 'slow', label: 'Slow', narrationSuffix: 'One day takes an hour' },
  { value: 'fast', label: 'Fast' },
]
const onChange = vi.fn()
const onClick = vi.fn()
const onOpenClose = vi.fn()

/**
 * The given props come last and replace the defaults. The value is fixed and no mock changes it,
 * so the dropdown behaves as with an owner that ignores the choice.
 */
function open(props?: Partial<BaseDropdownProps<string>>) {
  const all = { options, value: 'fast', onChange, onClick, onOpenClose, ...props }
  show(<BaseDropdown gamepadAlias="speed" {...all} />)
  pressAndWait(ButtonType.A)
}

function pressAndWait(button: ButtonType) {
  press(button)
  wait()
}

/** Until everything has been said. */
function wait() {
  // The first row gets the focus in a later frame, and texts are spoken from a timeout. Read right
  // after a press, both would still be the old ones.
  vi.advanceTimersByTime(500)
  settle()
}

const menu = () => document.querySelector('.menu')!
/**
 * Goes by the class, as the rows of a closed menu stay in the page. A menu in a portal is gone
 * when closed, so this can't be asked there.
 */
const isOpen = () => !menu().classList.contains('closed')
/**
 * In page order: the button is 0, the rows are 1 and 2, and what stands behind the dropdown is 3.
 */
const items = () => [...document.querySelectorAll('[data-focusable-id]')]
const focused = () => items().findIndex((item) => stateOf(item).includes('focused'))
const toggleText = () => items()[0].textContent

beforeEach(() => {
  vi.useFakeTimers()
  // The mocks are shared by all tests, so calls from an earlier one would be counted here.
  vi.clearAllMocks()
})
afterEach(() => {
  // Comes before the real timers return, so that whatever unmounting does with timers still meets
  // the fake ones.
  leave()
  vi.useRealTimers()
})

describe('A dropdown', () => {
  it('opens at its first row, and closes with a choice that its owner is told of', () => {
    open()
    expect([isOpen(), focused()]).toEqual([true, 1])
    expect(spoken.at(-1)).toContain('stateExpanded . Slow . hbui.DropdownItem.elementType')
    pressAndWait(ButtonType.A)
    expect([isOpen(), focused()]).toEqual([false, 0])
    expect(onChange.mock.calls).toEqual([['slow']])
    expect(onClick.mock.calls).toEqual([[true], [false]])
    // The first call is the one at the start, before any press. onClick has no such call.
    expect(onOpenClose.mock.calls).toEqual([[false], [true], [false]])
    // It is the last text because it waits for a timeout, after the focus has gone back to the
    // button.
    expect(spoken.at(-1)).toBe('hbui.BaseDropdown.selected . One day takes an hour')
    expect(toggleText()).toBe('Fast')
  })

  it('is closed before the game has said whether it is disabled', () => {
    const disabled = createFacet<boolean>({ initialValue: NO_VALUE })
    show(<BaseDropdown options={options} value="fast" disabled={disabled} />)
    expect(isOpen()).toBe(false)
  })

  it('stays closed after a choice for which its owner has closed it already', () => {
    const isOpenProp = createFacet({ initialValue: true })
    // The choice calls onChange before it closes the menu itself, so the menu is already closed by
    // then. Closing has to set false; switching to the opposite would open it again.
    const closeFirst = () => isOpenProp.set(false)
    show(<BaseDropdown options={options} value="fast" isOpen={isOpenProp} onChange={closeFirst} />)
    expect(isOpen()).toBe(true)
    click(items()[1])
    expect(isOpen()).toBe(false)
  })

  it.each([
    ['B', () => press(ButtonType.B)],
    ['a click elsewhere', () => click(document.body)],
  ])('closes by %s and takes the focus back', (_, act) => {
    open()
    act()
    wait()
    expect(isOpen()).toBe(false)
    expect(spoken.at(-1)).toBe('hbui.BaseDropdown.stateCollapsed')
    // Pressing A proves where the focus is: on the button it opens the menu again, on a row it
    // would have called onChange.
    pressAndWait(ButtonType.A)
    expect([isOpen(), focused()]).toEqual([true, 1])
    expect(onChange).not.toHaveBeenCalled()
  })

  it('keeps the buttons in its open menu when the mouse has gone elsewhere', () => {
    show(
      <>
        <BaseDropdown options={options} value="fast" onChange={onChange} />
        <Pressable variant="secondary" narrationText="">
          Behind
        </Pressable>
      </>,
    )
    pressAndWait(ButtonType.A)
    // Pointing moves the focus to the button behind. The next press counts as input by focus,
    // which brings it back to the first row before the press acts, hence "slow".
    point(items()[3], 'mousemove')
    pressAndWait(ButtonType.A)
    expect(onChange.mock.calls).toEqual([['slow']])
  })

  it('lets go of the player also when there is nothing to choose', () => {
    // No row exists to take the focus, so B has to be found without one.
    open({ options: [] })
    expect(isOpen()).toBe(true)
    pressAndWait(ButtonType.B)
    expect(isOpen()).toBe(false)
  })

  it('hides its menu while it is disabled', () => {
    const disabled = createFacet({ initialValue: false })
    open({ disabled })
    disabled.set(true)
    expect(isOpen()).toBe(false)
    // Being disabled only hides the menu. The open state is kept, so it shows again without a
    // press.
    disabled.set(false)
    expect(isOpen()).toBe(true)
  })

  it.each([
    [{ value: 'slow' }, 'Slow'],
    [{ value: undefined }, ''],
    [{ value: 'other', placeholder: 'Choose' }, 'Choose...'],
  ])('shows for %o "%s"', (props, text) => {
    show(<BaseDropdown options={options} {...props} />)
    expect(toggleText()).toBe(text)
  })

  it('can have its menu elsewhere on the page, where a click counts as one inside', () => {
    const place = document.createElement('div')
    open({ dropdownMenuPortalRef: { current: place } })
    document.body.append(place)
    // The portal holds just the rows, without the button, so the second item here is "Fast".
    const [, fast] = place.querySelectorAll('[data-focusable-id]')
    click(fast)
    wait()
    expect(onChange.mock.calls).toEqual([['fast']])
    // The click lies outside the dropdown's element. Had it counted as one elsewhere, the menu
    // would have been dismissed, and that is spoken.
    expect(spoken.join()).not.toContain('Collapsed')
    expect(place.textContent).toBe('')
  })
})
