// @vitest-environment jsdom
import { ButtonType, Landmark, useSetFocusedId } from '@pallix/gamepad-visual'
import { click, leave, press, settle, show } from '@pallix/testing'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { useRef, type ReactNode } from 'react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { NavigationBarLayout, type NavigationBarLayoutProps } from '.'

/**
 * Assigned whenever Probe renders. The hook can run only inside a component, but the function it
 * returns lets a test move the focus by name from outside.
 */
let focus: ReturnType<typeof useSetFocusedId>
const Probe = () => {
  focus = useSetFocusedId()
  return null
}
const Item = ({ name, onClick }: { name: string; onClick?: () => void }) => (
  <InteractivePrimitive classNameFocused="" gamepadAlias={name} onClick={onClick}>
    {name}
  </InteractivePrimitive>
)

/**
 * Remembered before any test runs, because open overwrites the width and afterEach has to put it
 * back.
 */
const { innerWidth } = window
beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
  window.innerWidth = innerWidth
})

function open(props: NavigationBarLayoutProps, widthInRem = 120) {
  // Ten pixels stand for one rem: 120 gives 1200 and 99 gives 990, one on each side of the width
  // at which the layout turns narrow.
  window.innerWidth = widthInRem * 10
  const page = show(
    <>
      <Probe />
      <NavigationBarLayout {...props} />
    </>,
  )
  settle()
  return page
}

function Dialog({ children }: { children: ReactNode }) {
  const box = useRef<HTMLDivElement>(null)
  return (
    <Landmark containerRef={box} shouldBindFocus>
      <div ref={box}>{children}</div>
    </Landmark>
  )
}

/**
 * Not cleared between the two pages of the first test: the count reaches 1 on the first and must
 * still be 1 after B is pressed in the dialog.
 */
const goBack = vi.fn()

it('gives focus to the content first, and goes back by B from anywhere but a dialog', () => {
  const choose = vi.fn()
  const layout = { onBackButton: goBack, gamepadAlias: 'content', backButtonDisabled: true }
  open({ ...layout, children: <Item name="play" onClick={choose} /> })
  press(ButtonType.A)
  // The clock is fake, so time has to be moved on by hand before the press is checked.
  vi.advanceTimersByTime(100)
  expect(choose).toHaveBeenCalledTimes(1)
  // The layout and its BackButton both register B with this callback, yet one press must count
  // once. The disabled button doesn't hold it back.
  press(ButtonType.B)
  expect(goBack).toHaveBeenCalledTimes(1)

  open({
    ...layout,
    children: (
      <Dialog>
        <Item name="yes" />
      </Dialog>
    ),
  })
  press(ButtonType.B)
  expect(goBack).toHaveBeenCalledTimes(1)
})

// Each row gives the width, the collapsed flag, the expected state of the left bar, the expected
// button and the presses that reach the content. At 120 rem the flag is true and the bar is shown
// all the same.
it.each([
  [120, true, 'left shown', 'none', 1],
  [99, true, 'left hidden', 'hamburger', 1],
  [99, false, 'left shown', 'hamburger', 0],
])(
  'with %i rem and a left bar that is collapsed: %s',
  (width, collapsed, bar, button, contentPresses) => {
    const toggle = vi.fn()
    const choose = vi.fn()
    const page = open(
      {
        leftSidebar: <Item name="place" />,
        collapsedLeftSidebar: collapsed,
        onToggleCollapsedLeftSidebar: toggle,
        rightSidebar: <Item name="filter" />,
        children: <Item name="play" onClick={choose} />,
      },
      width,
    )
    const pictures = Array.from(page.querySelectorAll('img'), ({ src }) => src)
    expect(pictures.some((src) => src.includes('hamburger'))).toBe(button === 'hamburger')
    expect(pictures.some((src) => src.includes('filter'))).toBe(true)
    const [left, right] = page.querySelectorAll('.sideBar')
    expect(left.classList.contains('collapsed')).toBe(bar === 'left hidden')
    // No flag is given for the right bar, so it is collapsed by default, whatever the width.
    expect(right.classList.contains('collapsed')).toBe(true)

    focus('play')
    press(ButtonType.A)
    vi.advanceTimersByTime(100)
    expect(choose).toHaveBeenCalledTimes(contentPresses)

    const glass = page.querySelector('.pane')
    // The pane and the blocked content go together: both occur only in the row with 99 rem and an
    // open left bar.
    expect(glass === null).toBe(contentPresses === 1)
    if (glass) {
      // Counting starts afresh for the two clicks: the one in the bar must not toggle it, the one
      // on the pane must do so once.
      toggle.mockClear()
      click(left)
      expect(toggle).not.toHaveBeenCalled()
      click(glass)
      expect(toggle).toHaveBeenCalledTimes(1)
    }
  },
)
