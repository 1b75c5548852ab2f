// @vitest-environment jsdom
import { DragAndDropIsDragging } from '@pallix/dnd'
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, point, press, settle, show, sounds, spoken } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { TabBar, type TabBarItem } from '.'

const { LEFT_BUMPER: LB, RIGHT_BUMPER: RB, DOWN, PREV } = ButtonType

const tabs: TabBarItem[] = [
  { value: 'a', label: 'Worlds' },
  { value: 'b', label: 'Friends', badge: 0, hint: 'Who is there' },
  { value: 'c', label: 'Servers', badge: 120 },
]
/**
 * This facet and the next are shared by all tests here, so `beforeEach` has to set them back.
 */
const isDragging = createFacet({ initialValue: false })
const value = createFacet({ initialValue: 'a' })
/**
 * One entry for each request, made of the sound, the value and whether a bumper asked, such as
 * "change b true".
 */
const happened: string[] = []

const showTabs = (props: Partial<Parameters<typeof TabBar>[0]> = {}) =>
  show(
    <DragAndDropIsDragging.Provider value={isDragging}>
      <TabBar
        tabs={tabs}
        value={value}
        onChange={(next, byBumper) => {
          // `splice` takes out the sounds made so far. An entry thus shows that the sound came
          // before `onChange`, and a `sounds` list that is empty at the end shows that no other
          // followed.
          happened.push(`${sounds.splice(0)} ${next} ${byBumper}`)
          value.set(next)
        }}
        gamepadAliasNamespace="test"
        narrationTitle="Places"
        enableGamepadShortcuts
        onTabPressedSoundEffect="change"
        {...props}
      />
    </DragAndDropIsDragging.Provider>,
  )

/**
 * Strips all but letters and underscores, so that "Friends0" with its badge reads "Friends".
 */
const selected = () =>
  [...document.querySelectorAll('.selected')].map((tab) => tab.textContent?.replace(/\W|\d/g, ''))

const friends = (page: Element) => page.querySelectorAll('.tab')[1]

beforeEach(() => {
  vi.useFakeTimers()
  value.set('a')
  isDragging.set(false)
  happened.length = 0
})
afterEach(() => {
  leave()
  vi.useRealTimers()
})

// In the first row the left bumper finds nothing before "a", two presses on the right reach "c",
// and the third finds nothing after it. With "x" the position is -1, so only the right bumper has
// a target, the first tab.
it.each([
  ['from the first tab', 'a', [LB, RB, RB, RB], ['change b true', 'change c true'], 'Servers'],
  ['back', 'c', [LB], ['change b true'], 'Friends'],
  ['from a value without a tab', 'x', [LB, RB], ['change a true'], 'Worlds'],
])('the bumpers go through the tabs and stop at the ends: %s', (_, from, buttons, calls, last) => {
  value.set(from)
  showTabs()
  for (const button of buttons) press(button)
  expect(happened).toEqual(calls)
  expect(selected()).toEqual([last])
  expect(sounds).toEqual([])
})

it('lets the bumpers rest during a drag, and where nobody asked for them', () => {
  showTabs()
  isDragging.set(true)
  press(RB)
  expect(happened).toEqual([])
  isDragging.set(false)
  press(RB)
  expect(happened).toEqual(['change b true'])

  // The count stays at the one request from above, as the list is emptied only between tests.
  showTabs({ enableGamepadShortcuts: false })
  press(RB)
  expect(happened).toHaveLength(1)
})

it('takes no press before its screen can change', () => {
  const isActive = createFacet({ initialValue: false })
  const bar = showTabs({ isActive })
  press(RB)
  click(friends(bar))
  vi.advanceTimersByTime(200)
  // A press on an inactive bar must leave no request, no sound and no spoken confirmation. The
  // same bumper works once `isActive` is true, so it was the flag that held it back.
  expect([happened, sounds, spoken.includes('hbui.TabBar.selected')]).toEqual([[], [], false])
  isActive.set(true)
  press(RB)
  expect(happened).toEqual(['change b true'])
})

it('takes the focus along when another tab is selected, unless it is elsewhere', () => {
  const bar = showTabs()
  // Brings the focus into the bar, onto the selected first tab.
  press(DOWN)
  const focused = () => bar.querySelector('.tab.focused')?.textContent
  expect(focused()).toBe('Worlds')
  value.set('c')
  settle()
  expect(focused()).toMatch('Servers')
  // Moves the focus to "Friends" while "Servers" is selected. The next change then finds the focus
  // away from the selection and must leave it there.
  press(PREV)
  value.set('a')
  settle()
  expect(focused()).toMatch('Friends')
})

it('asks for a pressed tab once, and says of the selected one only that it is', () => {
  const bar = showTabs()
  click(friends(bar))
  // By now this tab is the selected one, so the second click is confirmed aloud but stops before
  // the sound and the request.
  click(friends(bar))
  vi.advanceTimersByTime(200)
  expect(happened).toEqual(['change b false'])
  expect(sounds).toEqual([])
  expect(spoken.slice(-2)).toEqual(['hbui.TabBar.selected', 'hbui.TabBar.selected'])
})

it('says where a tab stands, and shows its news', () => {
  const bar = showTabs()
  point(friends(bar), 'mousemove')
  vi.advanceTimersByTime(200)
  const words = ['TabBar.narrationComponentType', 'TabBar.selectedTab', 'TabBar.notSelected']
  expect(spoken.at(-1)).toMatch(
    ['Friends', ...words.map((word) => `hbui.${word}`), 'Who is there'].join(' . '),
  )
  // "Worlds" has no badge, a badge of 0 is drawn as 0, and 120 is cut to "+99".
  expect(bar.textContent).toContain('Friends0Servers+99')
  expect(TabBar.getFocusAlias('test', 'b')).toBe('tab-bar-test-b')
})
