// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { InputMethodsContext } from '@pallix/device-information'
import { createFacet, createStaticFacet, render } from '@pallix/vessa'
import { Pagination, type PaginationCounterStyle, type PaginationProps } from '.'
import { getSlotTarget, getSlotText } from './pages'

/**
 * The list has seven places, counted from 0, and each expected text below has seven entries.
 */
const slots = [0, 1, 2, 3, 4, 5, 6]

// The rows lie around the points where the shape changes. Of 10 pages, page 3 still keeps the run
// at the start, page 4 has an ellipsis on both sides and page 8 has the run at the end. Seven
// pages fit without an ellipsis.
it.each([
  [1, 10, '1 2 3 4 5 ... 10'],
  [3, 10, '1 2 3 4 5 ... 10'],
  [4, 10, '1 ... 3 4 5 ... 10'],
  [7, 10, '1 ... 6 7 8 ... 10'],
  [8, 10, '1 ... 6 7 8 9 10'],
  [10, 10, '1 ... 6 7 8 9 10'],
  [5, 8, '1 ... 4 5 6 ... 8'],
  [4, 7, '1 2 3 4 5 6 7'],
])('on page %i of %i shows %s', (current, total, expected) => {
  expect(slots.map((slot) => getSlotText(slot, current, total)).join(' ')).toBe(expected)
})

it('jumps five pages by an ellipsis, and never past an end', () => {
  // Slots 1 and 5 hold the ellipses for these pages. From page 4 the jumps lead to -1, held at 1,
  // and to 9; from page 6 they lead to 1 and to 11, held at 10.
  const jumps = (current: number) => [1, 5].map((slot) => getSlotTarget(slot, current, 10))
  expect([jumps(4), jumps(6)]).toEqual([
    [1, 9],
    [1, 10],
  ])
  expect(getSlotTarget(1, 10, 10)).toBe(5)
})

describe('Pagination', () => {
  const root = document.body.appendChild(document.createElement('div'))
  // Does nothing until show replaces it, so afterEach can call it even if a test fails before it
  // renders.
  let unmount = () => {}
  beforeEach(() => void vi.useFakeTimers())
  afterEach(() => {
    unmount()
    vi.useRealTimers()
  })

  const show = (props: PaginationProps) => {
    const yes = createStaticFacet(true)
    const no = createStaticFacet(false)
    // Only the mouse is there; everything else says no.
    const inputs = new Proxy(
      {},
      { get: (_, name) => (/Mouse|Pointer/.test(String(name)) ? yes : no) },
    )
    unmount = render(
      <InputMethodsContext.Provider value={inputs as never}>
        <Pagination {...props} />
      </InputMethodsContext.Provider>,
      root,
    )
  }
  const click = (selector: string, index: number) =>
    root.querySelectorAll(selector)[index].dispatchEvent(new MouseEvent('click', { bubbles: true }))

  it('asks for pages, and leaves the turning to its owner', () => {
    const onChange = vi.fn()
    const currentPage = createFacet({ initialValue: 5 })
    show({ totalPages: 10, currentPage, onChange })
    // Page 5 of 10 reads 1 ... 4 5 6 ... 10. The clicks ask for 1, for 1 by the ellipsis, for
    // nothing on the current page, and for 6. The mock turns no page, so the arrows still count
    // from 5 and ask for 4 and 6.
    for (const slot of [0, 1, 3, 4]) click('.index', slot)
    click('.boxBorder', 0)
    click('.boxBorder', 1)
    expect(onChange.mock.calls.flat()).toEqual([1, 1, 6, 4, 6])
    expect(root.querySelectorAll('.activeIndex')).toHaveLength(1)
    // Only now does the page turn, by the owner's facet. On the last page the second arrow must
    // ask for nothing.
    currentPage.set(10)
    onChange.mockClear()
    click('.boxBorder', 1)
    expect(onChange).not.toHaveBeenCalled()
    expect(root.querySelector('.activeIndex')?.textContent).toBe('10')
  })

  it('shows nothing for a single page, unless only its arrows are wanted', () => {
    const counterStyle = createFacet<PaginationCounterStyle>({
      initialValue: 'indices-list',
    })
    // With totalPages left out there is one page, so after the change of style both arrows are
    // drawn but disabled.
    show({ counterStyle, onChange: () => {} })
    expect(root.childElementCount).toBe(0)
    counterStyle.set('hide-counter')
    expect(root.querySelectorAll('.boxBorder.disabled')).toHaveLength(2)
  })
})
