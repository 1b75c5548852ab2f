// @vitest-environment jsdom
import { LocalizationProvider } from '@pallix/localization'
import { click, leave, point, show, sounds, spoken } from '@pallix/testing'
import { createFacet, createStaticFacet, useFacetMap, type Facet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { SideMenu, type SideMenuListItemProps } from '.'

/**
 * Plays the part of the selection's owner for all entries in these tests. `onSelect` writes to it,
 * so a press really moves the selection.
 */
const chosen = createFacet({ initialValue: 'b' })
const onSelect = vi.fn((value: string) => chosen.set(value))

type EntryProps = { name: Facet<string> } & Partial<SideMenuListItemProps<string>>

/**
 * One text serves as the entry's value, its narration and what `selected` compares. The fixed
 * props stand after the spread, so a test can add others, such as a suffix, but cannot replace
 * these.
 */
function Entry({ name, ...props }: EntryProps) {
  return (
    <SideMenu.ListItem
      {...props}
      value={name}
      selected={useFacetMap((name, chosen) => name === chosen, [], [name, chosen])}
      onSelect={onSelect}
      narrationText={name}
      soundEffectPressed="choose"
    />
  )
}

const entries = (page: Element) => [...page.querySelectorAll('.entry')]

beforeEach(() => {
  vi.useFakeTimers()
  // The facet and the mock outlive a single test. Without this reset, a press in one test would
  // decide what is selected in the next.
  chosen.set('b')
  onSelect.mockClear()
})
afterEach(() => {
  leave()
  vi.useRealTimers()
})

it('hands on every press, and sounds only where it changes something', () => {
  const [a, b] = entries(
    show(
      <SideMenu>
        <Entry name={createStaticFacet('a')} />
        <Entry name={createStaticFacet('b')} />
      </SideMenu>,
    ),
  )
  // The entry b is selected already, so its owner is told but no sound is played. The press on a
  // does change something and adds "choose".
  click(b)
  expect([onSelect.mock.lastCall, sounds]).toEqual([['b'], []])
  click(a)
  expect([onSelect.mock.lastCall, sounds]).toEqual([['a'], ['choose']])
  expect([a, b].map((entry) => entry.classList.contains('selected'))).toEqual([true, false])
})

it('lets entries say their place in their own list', () => {
  const places: number[][] = []
  const page = show(
    <LocalizationProvider
      translationPrefix=""
      translate={(key, parameters = []) => [key.split('.').pop(), ...parameters].join(' ')}
      formatDate={String}
      locale="en_US"
    >
      <SideMenu>
        <Entry name={createStaticFacet('alone')} narrationSuffix="new" />
        <SideMenu.ItemList
          items={createStaticFacet(['a', 'b'])}
          initialGamepadIndex={3}
          renderItem={({ item, index, gamepadIndex, focusGridIndex }) => {
            places.push([index, gamepadIndex, focusGridIndex])
            return <Entry name={item} />
          }}
        />
      </SideMenu>
    </LocalizationProvider>,
  )
  // Points at the entries in turn and lets 200 ms of fake time pass after each, so that its words
  // have been spoken before the latest ones are read.
  const said = entries(page).map((entry) => {
    point(entry, 'mousemove')
    vi.advanceTimersByTime(200)
    return spoken.at(-1)
  })
  // The first entry stands in no list, so its index 0 is spoken as 1 and its count stays 0. The
  // menu's own role is heard just once, on the way in.
  expect(said).toEqual([
    'narrationRoleMenu . alone . narrationRoleMenuItem . narrationIndex 1 0 . new . narrationUnselected',
    'a . narrationRoleMenuItem . narrationIndex 1 2 . narrationUnselected',
    'b . narrationRoleMenuItem . narrationIndex 2 2 . narrationSelected',
  ])
  // The first number is the place in the list alone. The other two add the start of 3, so 0 gives
  // 3 and 1 gives 4.
  expect(places).toEqual([
    [0, 3, 3],
    [1, 4, 4],
  ])
})

it.each([
  [true, 'narrowInset', 'size2'],
  [false, 'wideInset', 'size4'],
])('in a narrow window, if it may adapt (%s)', (adaptToNarrowScreens, inset, gap) => {
  // The width is the same narrow one in both rows, so the difference in inset and gap comes from
  // the prop alone.
  vi.stubGlobal('innerWidth', 699)
  const page = show(
    <SideMenu adaptToNarrowScreens={adaptToNarrowScreens}>
      <Entry name={createStaticFacet('a')} />
    </SideMenu>,
  )
  expect(entries(page)[0].classList.contains(inset)).toBe(true)
  // The menu's first child is the spacing above its entries.
  expect(page.querySelector('.menu')?.firstElementChild?.className).toBe(gap)
  vi.unstubAllGlobals()
})
