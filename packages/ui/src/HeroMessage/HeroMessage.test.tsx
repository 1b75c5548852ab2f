// @vitest-environment jsdom
import { ButtonType, Landmark } from '@pallix/gamepad-visual'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { leave, point, press, show, spoken } from '@pallix/testing'
import { createRef } from 'react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { HeroMessage } from './HeroMessage'

/**
 * Shared by the Landmark and the div inside it: the Landmark needs the element that it covers.
 */
const area = createRef<HTMLDivElement>()
const onGoBack = vi.fn()

const showMessage = () =>
  show(
    <HeroMessage
      title="Worlds"
      delegateFocusByAlias="more"
      rightContent={
        <Landmark containerRef={area} alias="more">
          <div ref={area}>
            <InteractivePrimitive narrationText="More" />
          </div>
        </Landmark>
      }
      buttons={[{ children: 'Yes' }, { children: 'No', narrationSuffix: 'Asks again' }]}
      shouldEnumerateButtons
      onGoBack={onGoBack}
    />,
  )

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

// The breakpoints of 93 and 53 rem fall at 930 and 530 pixels here. Each is tested at the exact
// width, which still counts as wide, and one pixel below it.
it.each([
  [930, 'wide7 wide5', 'header3', false],
  [929, 'wide6 wide6', 'header5A', true],
  [530, 'wide6 wide6', 'header5A', true],
  [529, 'narrow3 narrow5', 'header5A', true],
])('at %i pixels: columns %s, title %s, buttons in the bar: %s', (width, columns, title, inBar) => {
  // Set before the page is shown, so that the first render already measures this width.
  vi.stubGlobal('innerWidth', width)
  const page = showMessage()
  const sizes = [...page.querySelectorAll('.column')].map(
    ({ className }) => /(wide|narrow)\d/.exec(className)?.[0],
  )
  expect(sizes.join(' ')).toBe(columns)
  expect(page.querySelector(`.${title}`)?.textContent).toBe('Worlds')
  expect(page.querySelectorAll('.bottomBar .pressable, .bottomBar .face')).toHaveLength(
    inBar ? 2 : 0,
  )
})

it('speaks its title first, lets its buttons say their place, and goes back with B', () => {
  const page = showMessage()
  press(ButtonType.B)
  vi.advanceTimersByTime(200)
  expect(onGoBack).toHaveBeenCalledOnce()
  // The title comes from the surrounding narration context, and "More" from the element that the
  // alias gives the first focus to.
  expect(spoken.at(-1)).toBe('Worlds . More')
  // Index 1 is the second button given, since the elements keep the order of the array.
  const no = [...page.querySelectorAll('.buttonArea .interactivePrimitive')][1]
  point(no, 'mousemove')
  vi.advanceTimersByTime(200)
  // Texts appear as their translation keys. The button's place comes before its own suffix, as
  // PlacedButton joins them in that order.
  expect(spoken.at(-1)).toBe(
    'No . hbui.Button.button . hbui.HeroMessage.buttonEnumeration . Asks again',
  )
})
