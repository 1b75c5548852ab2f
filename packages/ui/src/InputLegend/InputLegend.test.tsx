// @vitest-environment jsdom
import { ButtonMapProvider, ButtonType, Landmark, useShortcut } from '@pallix/gamepad-visual'
import { click, leave, press, settle, show } from '@pallix/testing'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { createStaticFacet } from '@pallix/vessa'
import { useRef } from 'react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { InputLegend } from './InputLegend'
import { KeyboardInputLegend } from './variants'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * `closest` starts at the element itself, so this drops elements that are hidden themselves as
 * well as those inside a hidden parent.
 */
const shown = (selector: string) =>
  [...document.querySelectorAll(selector)].filter((element) => !element.closest('.hidden'))
/** Each hint as the class of its picture and its label. */
const hints = () =>
  shown('.hint').map((hint) => [
    hint.querySelector('.key')?.firstElementChild?.classList[1],
    hint.textContent,
  ])

const onBack = vi.fn()

/**
 * Shortcuts is a child of the Landmark because its hooks look for the Landmark around them; called
 * in Screen itself, they would run outside it.
 */
function Screen() {
  const ref = useRef<HTMLDivElement>(null)
  return (
    <div ref={ref}>
      <Landmark containerRef={ref}>
        <Shortcuts />
        <InteractivePrimitive inputLegend="Play" />
      </Landmark>
    </div>
  )
}
function Shortcuts() {
  useShortcut({ button: ButtonType.B, inputLegend: 'Back' }, onBack)
  useShortcut({ button: ButtonType.X, inputLegend: 'Search' }, () => {})
  // Neither legend is expected to list this one, so the tests below find three hints and not four.
  useShortcut({ button: ButtonType.L3, inputLegend: 'No place in the bar' }, () => {})
  return null
}

// The pictures for the actions B, X and A, in the order of the hints. Swapping changes the
// pictures to A, Y and B, while labels and order stay.
it.each([
  [false, ['B', 'X', 'A']],
  [true, ['A', 'Y', 'B']],
])(
  'names what the buttons do; with buttons swapped (%s) the pictures are',
  (isSwapped, pictures) => {
    const map = { swapABButtons: isSwapped, swapXYButtons: isSwapped }
    show(
      <ButtonMapProvider value={createStaticFacet(map)}>
        <Screen />
        <InputLegend isClickable />
      </ButtonMapProvider>,
    )
    // No gamepad input has come yet, so the strip is hidden.
    expect(shown('.strip')).toEqual([])

    // Makes the gamepad the input in use, which shows the strip, and moves the focus to the
    // element labelled "Play".
    press(ButtonType.DOWN)
    settle()
    expect(hints()).toEqual([
      [pictures[0], 'Back'],
      [pictures[1], 'Search'],
      [pictures[2], 'Play'],
    ])

    // The first hint is "Back", so the click must run the action of the B shortcut.
    click(shown('.hint')[0])
    vi.advanceTimersByTime(500)
    expect(onBack).toHaveBeenCalledOnce()
    // The mock is shared by both rows of the table; without this the second would count two calls.
    onBack.mockClear()
  },
)

it('shows the keys themselves, which keep their actions where buttons are swapped', () => {
  const map = { swapABButtons: true, swapXYButtons: true }
  // Renders the keyboard variant directly with `visible` set to true, so no key press is needed to
  // show it.
  show(
    <ButtonMapProvider value={createStaticFacet(map)}>
      <Screen />
      <KeyboardInputLegend isClickable={false} visible={createStaticFacet(true)} />
    </ButtonMapProvider>,
  )
  // The keys stand for Back, Search and Play, in the same order as the gamepad hints, and the swap
  // leaves them alone.
  expect(hints().map(([key]) => key)).toEqual(['ESC', 'X', 'Enter'])
})
