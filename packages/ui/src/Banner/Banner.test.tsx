// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { NarrationEnabledProvider } from '@pallix/narrator'
import { click, leave, point, press, settle, show, spoken } from '@pallix/testing'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { createFacet, createStaticFacet, Mount } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Banner } from './Banner'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

const items = (page: Element) => [...page.querySelectorAll('.interactivePrimitive')]

/**
 * Moving the mouse over an item focuses it. What it says comes after a delay, so 200 ms of fake
 * time pass before the last spoken text is read.
 */
function hear(item: Element) {
  point(item, 'mousemove')
  vi.advanceTimersByTime(200)
  return spoken.at(-1)
}

it('can be reached and heard without anything to press', () => {
  const page = show(
    <Banner role="informative">
      <Banner.Text>One</Banner.Text>
      <Banner.Text>{createStaticFacet('two')}</Banner.Text>
    </Banner>,
  )
  // Without a link or a close button, the one item is the invisible one from `EmptyFocusable`, and
  // it says both texts, plain string and facet alike, before the kind of the element.
  expect(items(page)).toHaveLength(1)
  expect(hear(items(page)[0])).toBe('One . two . hbui.Banner.narrationComponentTypeTextBox')
})

it('leaves the focus to its links and its close button, which say the text first', () => {
  const onClose = vi.fn()
  const page = show(
    <Banner role="noticeTint" onClose={onClose}>
      <Banner.Text>Full</Banner.Text>
      <Banner.Link narrationSuffix="Opens settings">Make room</Banner.Link>
    </Banner>,
  )
  const [link, close] = items(page)
  // The order is the banner's text, the link's label and kind, the link's own suffix, and last the
  // hint that a closable banner adds.
  expect(hear(link)).toBe(
    'Full . Make room . hbui.Link.narrationComponentType . Opens settings . hbui.Banner.closeButtonNarrationHint',
  )
  // Moving on within the banner does not repeat "Full".
  expect(hear(close)).toBe('hbui.TitleBar.Buttons.Close.narration')
  click(close)
  expect(onClose).toHaveBeenCalledOnce()
})

it('leaves the focus to others where it has nothing to press or to say', () => {
  const isFull = createFacet({ initialValue: false })
  const isOpen = createFacet({ initialValue: true })
  const page = show(
    <NarrationEnabledProvider value={false}>
      <Mount when={isFull}>
        <Banner role="noticeTint">
          <Banner.Text>Full</Banner.Text>
        </Banner>
      </Mount>
      <Mount when={isOpen}>
        <InteractivePrimitive classNameFocused="">Play</InteractivePrimitive>
      </Mount>
      <InteractivePrimitive classNameFocused="">Options</InteractivePrimitive>
    </NarrationEnabledProvider>,
  )
  // With narration off the banner renders nothing to focus, so once "Play" is gone the focus has
  // to pass over the newly mounted banner and land on "Options".
  press(ButtonType.UP)
  const focused = () => page.querySelector('.focused')?.textContent
  expect(focused()).toBe('Play')
  isFull.set(true)
  isOpen.set(false)
  settle()
  expect(focused()).toBe('Options')
})

it('counts a link that is hidden for now', () => {
  const page = show(
    <Banner role="neutral">
      <Banner.Text>Wait</Banner.Text>
      <Mount when={createStaticFacet(false)}>
        <p>
          <Banner.Link>Go</Banner.Link>
        </p>
      </Mount>
    </Banner>,
  )
  // The link is neither rendered nor replaced by the item for reading aloud, yet the taller
  // minimum height applies, because the search goes through `Mount` and `p` down to the link.
  expect(items(page)).toEqual([])
  expect(page.querySelector<HTMLElement>('.body')?.style.minHeight).toBe('3.2rem')
})
