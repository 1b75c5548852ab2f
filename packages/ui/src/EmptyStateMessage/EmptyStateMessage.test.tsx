// @vitest-environment jsdom
import { ButtonType, useGetFocusedId } from '@pallix/gamepad-visual'
import { click, leave, press, settle, show, spoken } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { EmptyStateMessage, type EmptyStateMessageButton } from '.'

/**
 * An alias of '' counts as none when the first button to focus is looked for.
 */
const button = (gamepadAlias?: string, text = 'Go'): EmptyStateMessageButton => ({
  text,
  gamepadAlias,
  onClick: vi.fn(),
})
/**
 * Shared by all tests, so it is emptied before each one. Setting it changes the buttons of a
 * message that is already shown.
 */
const buttons = createFacet<EmptyStateMessageButton[]>({ initialValue: [] })

let getFocusedId: ReturnType<typeof useGetFocusedId>
/**
 * Renders nothing; it only brings the hook's getter out of the tree for the tests to call.
 */
function Focused() {
  getFocusedId = useGetFocusedId()
  return null
}

const showMessage = (autofocus = false) =>
  show(
    <>
      <Focused />
      <EmptyStateMessage
        text="Nothing"
        gamepadAlias="panel"
        buttons={buttons}
        autofocus={autofocus}
      />
    </>,
  )

beforeEach(() => {
  vi.useFakeTimers()
  buttons.set([])
})
afterEach(() => {
  leave()
  vi.useRealTimers()
})

it('takes the focus itself exactly while it has no buttons', () => {
  showMessage()
  press(ButtonType.A)
  vi.advanceTimersByTime(400)
  expect(getFocusedId()).toBe('panel')
  expect(spoken.at(-1)).toBe('. hbui.EmptyStateMessage.narrationTextBlock . Nothing')
  // `autofocus` is false here, so useFocusButton sets nothing. The focus has to move on because
  // the panel stops being interactive once there is a button, and has to come back when the list
  // is empty again.
  buttons.set([button('first')])
  settle()
  expect(getFocusedId()).toBe('first')
  buttons.set([])
  settle()
  expect(getFocusedId()).toBe('panel')
})

it('focuses the first button with an alias, and again only when there are other buttons', () => {
  buttons.set([button(''), button('b'), button('c')])
  const page = showMessage(true)
  expect(getFocusedId()).toBe('b')
  click(page.querySelectorAll('.interactivePrimitive')[2])
  const chosen = getFocusedId()
  expect(chosen).toBe('c')
  // The list is new and a text differs, but the aliases are still '', 'b' and 'c', so the player's
  // choice of 'c' must stand.
  buttons.set([button(''), button('b', 'Went'), button('c')])
  settle()
  expect(getFocusedId()).toBe('c')
  // Now the aliases differ, and the first of them takes the focus although 'c' is still there.
  buttons.set([button('new'), button('c')])
  settle()
  expect(getFocusedId()).toBe('new')
})

// Labels are cut only when the window is narrow and there are more than two buttons; 690 is narrow
// and 700 is not.
it.each([
  [690, 3, 'ellipsis'],
  [700, 3, 'lines'],
  [690, 2, 'lines'],
])('in a window of %i pixels, the labels of %i buttons: %s', (width, count, form) => {
  vi.stubGlobal('innerWidth', width)
  buttons.set(Array.from({ length: count }, () => button()))
  const page = showMessage()
  expect(page.querySelectorAll('.ellipsis')).toHaveLength(form === 'ellipsis' ? count : 0)
  // Gaps stand between buttons only: two for three buttons, one for two.
  expect(page.querySelectorAll('.size3')).toHaveLength(count - 1)
  vi.unstubAllGlobals()
})
