// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { DisplayedProvider } from '@pallix/scaling'
import { createFacet, render, useFacetMap, type FacetProp } from '@pallix/vessa'
import { GridListVirtualized, type GridListVirtualizedCell, type GridListVirtualizedProps } from '.'

/**
 * Callbacks waiting for an animation frame, by id. Only scrollTo runs them, so a test decides when
 * the list reads its offset again after the first read.
 */
let frames: Map<number, () => void>
let root: HTMLElement
let unmount = () => {}

beforeEach(() => {
  frames = new Map()
  let id = 0
  vi.stubGlobal('requestAnimationFrame', (work: () => void) => {
    frames.set(++id, work)
    return id
  })
  vi.stubGlobal('cancelAnimationFrame', (id: number) => frames.delete(id))
  root = document.createElement('div')
})
afterEach(() => {
  // Comes before the globals are restored: the list's cleanup cancels its frame, and that id
  // exists only in the stubbed map.
  unmount()
  vi.unstubAllGlobals()
})

const recordsTo = (count: number) => Array.from({ length: count }, (_, index) => `r${index}`)
/**
 * A mock, so that a test can count the calls. The cell follows the facets it is given and needs no
 * second call to show another record.
 */
const renderItem = vi.fn(({ item, isHidden }: GridListVirtualizedCell<string>) => (
  <Cell item={item} isHidden={isHidden} />
))

function Cell({ item, isHidden }: Pick<GridListVirtualizedCell<string>, 'item' | 'isHidden'>) {
  return (
    <fast-div data-testid="cell" className={useFacetMap(String, [], [isHidden])}>
      <fast-text text={item} />
    </fast-div>
  )
}

const show = (
  props: Partial<GridListVirtualizedProps<string>>,
  isDisplayed: FacetProp<boolean> = true,
) => {
  unmount = render(
    <DisplayedProvider value={isDisplayed}>
      <GridListVirtualized
        data={recordsTo(100)}
        columnCount={1}
        rowSizeRem={7}
        containerSizePixels={600}
        renderItem={renderItem}
        {...props}
      />
    </DisplayedProvider>,
    root,
  )
}

const slots = () => Array.from(root.querySelectorAll<HTMLElement>('.row'))
/** What each slot shows, in the order of the slots; a dot for none. */
const shown = () =>
  slots()
    .map((slot) => (slot.style.display === 'none' ? '.' : slot.textContent))
    .join(' ')
/** The view's own pixel properties, which this document keeps as plain fields. */
const box = (element: HTMLElement) => {
  const { topPX, heightPX } = element.style as unknown as Record<string, number>
  return [topPX, heightPX]
}

/**
 * Moves the list and runs one frame. jsdom does no layout, so the height is defined here: useSlots
 * ignores an offset of 0 while clientHeight is 0. With `configurable`, the next call can define it
 * again.
 */
function scrollTo(offset: number, clientHeight = 600) {
  const scroller = root.querySelector('[data-testid="scroll-view"]')!
  Object.defineProperty(scroller, 'clientHeight', { value: clientHeight, configurable: true })
  scroller.scrollTop = offset
  // Copied and cleared first, because the list's callback requests its next frame as it runs. A
  // loop over the live map would visit each new entry and never end.
  const due = [...frames.values()]
  frames.clear()
  due.forEach((work) => work())
}

describe('GridListVirtualized', () => {
  it('binds the slots that leave the window to the rows that enter it, and renders nothing', () => {
    show({})
    // A row is 70 pixels here, so round(600 / 70) + 2 * 3 gives 15 slots. The window starts at -3,
    // and slots 12 to 14 fall to rows -3 to -1, which do not exist.
    expect(shown()).toBe('r0 r1 r2 r3 r4 r5 r6 r7 r8 r9 r10 r11 . . .')
    renderItem.mockClear()
    scrollTo(70)
    expect(shown()).toBe('r0 r1 r2 r3 r4 r5 r6 r7 r8 r9 r10 r11 r12 . .')
    // The window now starts at round(700 / 70) - 3 = 7 and holds rows 7 to 21. Slots 7 to 14 keep
    // their own rows, while slots 0 to 6 move on by 15.
    scrollTo(700)
    expect(shown()).toBe('r15 r16 r17 r18 r19 r20 r21 r7 r8 r9 r10 r11 r12 r13 r14')
    expect(box(slots()[0])).toEqual([1050, 70])
    expect(renderItem).not.toHaveBeenCalled()
  })

  it('keeps its slots and its place while it is hidden', () => {
    const height = createFacet({ initialValue: 600 })
    show({ containerSizePixels: height })
    scrollTo(1400)
    const before = shown()
    // A height of 0 leaves the slot count as it was, and the offset of 0 without a client height
    // leaves the window as it was.
    height.set(0)
    scrollTo(0, 0)
    expect(shown()).toBe(before)
    height.set(670)
    expect(slots()).toHaveLength(16)
  })

  it('rests under another screen, and finds its place again when that goes', () => {
    const isDisplayed = createFacet({ initialValue: true })
    show({}, isDisplayed)
    scrollTo(1400)
    const before = shown()
    isDisplayed.set(false)
    expect(frames).toHaveProperty('size', 0)
    // The box may come a moment later.
    scrollTo(0, 0)
    // The list reads its offset at once, skips the 0 because there is still no height, and
    // requests the frame that later finds 700.
    isDisplayed.set(true)
    expect(shown()).toBe(before)
    scrollTo(700)
    expect(shown()).toMatch(/^r15 /)
  })

  it('shortens the first row and moves the others up', () => {
    // Row 0 is 70 - 26 = 44 high, so row 1 starts at 44 and row 2 at 2 * 70 - 26 = 114.
    show({ __initialRowOffsetPX: createFacet({ initialValue: -26 }) })
    expect(slots().slice(0, 3).map(box)).toEqual([
      [0, 44],
      [44, 70],
      [114, 70],
    ])
    expect(box(root.querySelector('.rows')!)[1]).toBe(100 * 70 - 26)
  })

  it('hides the cells that the last row has no records for, and follows the data', () => {
    const data = createFacet({ initialValue: recordsTo(5) })
    show({ data, columnCount: 3, emptyMessage: 'empty', header: 'top ', footer: ' end' })
    const hidden = () =>
      Array.from(root.querySelectorAll('.row'))
        .filter((row) => (row as HTMLElement).style.display !== 'none')
        .map((row) => Array.from(row.querySelectorAll('[data-testid]'), (cell) => cell.className))
    // 5 records in 3 columns make 2 rows. That is fewer than the 15 slots for this height, so the
    // count is the rows plus 3 spare at each end.
    expect(slots()).toHaveLength(2 + 6)
    expect(hidden()).toEqual([
      ['false', 'false', 'false'],
      ['false', 'false', 'true'],
    ])
    data.set(recordsTo(2))
    expect(hidden()).toEqual([['false', 'false', 'true']])
    data.set([])
    expect(root.textContent).toBe('top empty end')
  })
})
