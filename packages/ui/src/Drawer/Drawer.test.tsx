// @vitest-environment jsdom
import { safeZoneContext } from '@pallix/device-information'
import { LocalizationProvider } from '@pallix/localization'
import { leave, show, sounds } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Anchor, Drawer } from './Drawer'

beforeEach(() => void vi.useFakeTimers())
// Leaves the page while the clock is still fake, so that timers made on it are not left to the
// real one.
afterEach(() => {
  leave()
  vi.useRealTimers()
})

const panel = () => document.querySelector<HTMLElement>('.panel')!
const isHidden = () => panel().classList.contains('hidden')

it('is out of sight only once it has slid out, and sounds when it moves', () => {
  const isOpen = createFacet({ initialValue: false })
  show(<Drawer isOpen={isOpen} />)
  // Starting closed does not mean starting hidden: the class comes only when the 275 ms timer has
  // run.
  expect(isHidden()).toBe(false)
  vi.advanceTimersByTime(275)
  expect(isHidden()).toBe(true)
  // The facet for the close sound is true from the start, yet a drawer that begins closed must be
  // silent.
  expect(sounds).toEqual([])

  isOpen.set(true)
  expect(isHidden()).toBe(false)
  isOpen.set(false)
  // Reopens 1 ms before the timer is due. The effect has to clear it, or the panel would be hidden
  // while open during the 1000 ms that follow.
  vi.advanceTimersByTime(274)
  isOpen.set(true)
  vi.advanceTimersByTime(1000)
  expect(isHidden()).toBe(false)
  expect(sounds).toEqual(['ui.drawer_open', 'ui.drawer_close', 'ui.drawer_open'])
})

// Offsets stand as top, right, bottom, left, and the side facing the anchor is 'auto'. In ar_SA,
// Anchor.Right means the left edge, so right becomes 'auto' and left keeps its 40px.
it.each([
  ['en_US', Anchor.Right, ['10px', '20px', '30px', 'auto']],
  ['en_US', Anchor.Top, ['10px', '20px', 'auto', '40px']],
  ['ar_SA', Anchor.Right, ['10px', 'auto', '30px', '40px']],
  ['ar_SA', Anchor.Left, ['10px', '20px', '30px', 'auto']],
])('keeps clear of the edges in %s at anchor %i', (locale, anchor, offsets) => {
  show(
    <LocalizationProvider
      translationPrefix=""
      translate={(key) => key}
      formatDate={String}
      locale={locale}
    >
      <safeZoneContext.Provider value={{ top: 10, right: 20, bottom: 30, left: 40 }}>
        <Drawer anchor={anchor} />
      </safeZoneContext.Provider>
    </LocalizationProvider>,
  )
  const { top, right, bottom, left } = panel().style
  expect([top, right, bottom, left]).toEqual(offsets)
})
