// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, press, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ModalMenu } from './ModalMenu'

/**
 * Pixels that the mocked layout reports as the top of every element, and as the height of all but
 * the list.
 */
let room = 0
const ROW = 48

beforeEach(() => {
  vi.useFakeTimers()
  // The list is as high as its rows, and everything around it as there is room.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    return new DOMRect(0, room, 100, this.classList.contains('list') ? listHeight() : room)
  })
})
afterEach(() => {
  leave()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const list = () => document.querySelector<HTMLElement>('.list')!
const rows = () => [...document.querySelectorAll('.item')]
/**
 * Without a maximum parseFloat gives NaN, which becomes Infinity, so 20 rows measure 960. With
 * 264px set they measure 264.
 */
const listHeight = () =>
  Math.min(parseFloat(list().style.maxHeight) || Infinity, rows().length * ROW)
const items = Array.from({ length: 20 }, (_, value) => ({ value, label: `${value}` }))

it('cuts a long list in the middle of a row, and never lets it grow again', () => {
  show(<ModalMenu isOpen title="" items={items} onItemSelect={() => {}} onClose={() => {}} />)
  // At 2000 all 960 pixels of rows fit and no maximum is set. The later values are half rows of
  // 48: 264 is 5.5 rows, 168 is 3.5 and 24 is 0.5. At 1000 the whole list would fit again, but 264
  // stays.
  const heights = [2000, 300, 1000, 200, 20].map((pixels) => {
    room = pixels
    window.dispatchEvent(new Event('resize'))
    vi.advanceTimersByTime(200)
    settle()
    return list().style.maxHeight
  })
  expect(heights).toEqual(['', '264px', '264px', '168px', '24px'])
})

it('begins at its first option, tells its owner of the choice and stays open', () => {
  const isOpen = createFacet({ initialValue: false })
  const onItemSelect = vi.fn()
  const options = [
    { value: 'a', label: 'A' },
    { value: 'b', label: 'B', disabled: true },
  ]
  show(
    <ModalMenu
      isOpen={isOpen}
      title=""
      items={options}
      onItemSelect={onItemSelect}
      onClose={() => {}}
    />,
  )
  expect(rows()).toHaveLength(0)
  isOpen.set(true)
  settle()
  press(ButtonType.A)
  vi.advanceTimersByTime(500)
  // The press on A has chosen the first option already. Clicking both rows adds one more call for
  // it and none for the disabled one, and as nobody sets isOpen to false, both rows remain.
  for (const row of rows()) {
    click(row)
    vi.advanceTimersByTime(500)
  }
  expect(onItemSelect.mock.calls).toEqual([['a'], ['a']])
  expect(rows()).toHaveLength(2)
})

it('keeps the options that it has opened with, and only moves their ticks', () => {
  const option = (value: string, isSelected = false) => ({
    ...{ value, label: value, isSelected, isSelectable: true },
  })
  const items = createFacet({ initialValue: [option('Block'), option('Mute')] })
  show(<ModalMenu isOpen title="" items={items} onItemSelect={() => {}} onClose={() => {}} />)
  settle()
  // Adds a tick to the label of a row whose check is not marked as unselected.
  const read = () =>
    rows().map(
      (row) => row.textContent + (row.querySelector('.check:not(.unselected)') ? ' ✓' : ''),
    )
  expect(read()).toEqual(['Block', 'Mute'])
  // The new first option shifts the others, so the values no longer match by position and the
  // opened list is kept. Mute is then found by its value and takes over its tick.
  items.set([option('Remove friend'), option('Block'), option('Mute', true)])
  settle()
  expect(read()).toEqual(['Block', 'Mute ✓'])
})
