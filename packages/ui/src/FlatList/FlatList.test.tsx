// @vitest-environment jsdom
import type { ReactNode } from 'react'
import { afterEach, expect, it, vi } from 'vitest'
import { DeferredMountConfigProvider, PauseMountProvider } from '@pallix/deferred-mount'
import { createFacet, NO_VALUE, render, type Facet } from '@pallix/vessa'
import { GridList } from '../GridList'
import { SectionList, type SectionListSection } from '../SectionList'
import { Unwrap } from '@pallix/vessa/Unwrap'
import { FlatList } from '.'

let unmount = () => {}
afterEach(() => unmount())

/** Shows a list at once, and gives its content. */
function show(list: ReactNode) {
  // Never attached to the document, so tests have to search this root and not document.body.
  const root = document.createElement('div')
  // Forcing immediate mounts lets a test read the text straight after rendering, with no frames to
  // wait for. Only the newest unmount is kept, so a test that calls this twice must unmount the
  // first list itself.
  unmount = render(
    <DeferredMountConfigProvider config={{ forceImmediateMount: true }}>
      {list}
    </DeferredMountConfigProvider>,
    root,
  )
  return root
}

/**
 * Each record's text is its own index, so a misplaced record shows in the joined text: 3 gives
 * '0', '1', '2'.
 */
const recordsTo = (count: number) => Array.from({ length: count }, (_, index) => String(index))
const Text = ({ text }: { text: Facet<string> }) => <fast-text text={text} />

it('FlatList separates what there is, and says when there is nothing', () => {
  const data = createFacet<string[]>({ initialValue: NO_VALUE })
  const renderItem = vi.fn(({ itemFacet }: { itemFacet: Facet<string> }) => (
    <Text text={itemFacet} />
  ))
  const root = show(
    <FlatList
      data={data}
      header="top"
      footer="end"
      itemSeparator="|"
      emptyMessage="empty"
      renderItem={renderItem}
    />,
  )
  // Without a value the length is unknown, not 0, so neither records nor the empty message appear.
  // The two separators belong to the header and the footer.
  expect(root.textContent).toBe('top||end')
  data.set([])
  expect(root.textContent).toBe('top|empty|end')
  data.set(['a', 'b', 'c'])
  expect(root.textContent).toBe('top|a|b|c|end')
  // Forgets the calls that drew the three rows, so that the check below counts only what the
  // reordering causes.
  renderItem.mockClear()
  data.set(['c', 'b', 'a'])
  expect(root.textContent).toBe('top|c|b|a|end')
  // Without keyOf a row is bound to its place. The length stays 3, so the rows stay and only their
  // item facets change.
  expect(renderItem).not.toHaveBeenCalled()
})

it('GridList fills the last row with empty cells', () => {
  const data = createFacet<(string | null)[]>({ initialValue: recordsTo(7) })
  const root = show(
    <GridList
      data={data}
      columns={3}
      itemSeparatorHorizontal=","
      itemSeparatorVertical="/"
      firstRowSeparatorVertical="top "
      emptyMessage="empty"
      renderItem={({ itemFacet, index, rowIndex, columnIndex }) => (
        <p>
          <Text text={itemFacet} />
          {index === rowIndex * 3 + columnIndex ? '' : 'misplaced'}
        </p>
      )}
    />,
  )
  // Seven records in 3 columns make ceil(7 / 3) = 3 rows. The last holds '6' and two empty cells,
  // which still get their separators, hence the two closing commas.
  expect(root.textContent).toBe('top 0,1,2/3,4,5/6,,')
  data.set(['a', null])
  // The null counts towards the length but draws nothing, so its cell looks just like the third
  // one, which has no record.
  expect(root.textContent).toBe('top a,,')
  data.set([])
  // No records make no rows, and the separator before the first row goes with them.
  expect(root.textContent).toBe('empty')
})

it('GridList has all cells of a row from the start, so that none is too wide', () => {
  const root = document.createElement('div')
  // Rendered without the helper, so mounting is not forced: the cells and separators stand at
  // once, while the content of each cell is still deferred.
  unmount = render(
    <GridList
      data={recordsTo(3)}
      columns={3}
      itemSeparatorHorizontal=","
      renderItem={() => 'item'}
    />,
    root,
  )
  expect(root.textContent).toContain(',,')
  expect(root.textContent).not.toContain('item')
})

const role = 'neutral'
const sections: SectionListSection<string>[] = [
  { title: 'A', role, data: [] },
  { title: 'B', role, data: ['b1', 'b2'] },
  { title: 'C', role, data: [], emptyStateMessage: 'none' },
]
const sectionList = (data: SectionListSection<string>[], header?: string) => (
  <SectionList
    data={data}
    header={header}
    itemSeparator=","
    sectionSeparator=" / "
    renderSectionHeader={(title) => <Text text={title} />}
    renderItem={({ itemFacet, sectionIndex }) => (
      <>
        <Text text={itemFacet} />@{sectionIndex}
      </>
    )}
  />
)

it('SectionList leaves out sections that have nothing to show', () => {
  // Section A has neither records nor a message, and the index passed to renderItem does not count
  // it, so B is 0. With a header, as below, B is 1.
  expect(show(sectionList(sections)).textContent).toBe('B,b1@0,b2@0 / C,none')
  unmount()
  expect(show(sectionList(sections, 'top')).textContent).toBe('top,B,b1@1,b2@1 / C,none')
})

it('with keys, rows and cells go where their records go', () => {
  const renderItem = vi.fn(
    ({ itemFacet, indexFacet }: { itemFacet: Facet<string>; indexFacet: Facet<number> }) => (
      <p>
        <Text text={itemFacet} />
        <Unwrap data={indexFacet}>{(index) => index}</Unwrap>
      </p>
    ),
  )
  // Splits each text into one-letter records: 'ab' and 'c' become two sections holding a, b and c.
  const toSections = (...texts: string[]) =>
    texts.map((text) => ({ title: '', role, data: Array.from(text) }) as const)
  const data = createFacet({ initialValue: toSections('ab', 'c') })
  const list = createFacet({ initialValue: ['a', 'b', 'c'] })
  // The record serves as its own key, which works because no letter occurs twice in a list.
  const keyOf = (text: string) => text
  const common = { keyOf, renderItem, itemSeparator: ',' }
  const grid = {
    ...common,
    columns: 2,
    itemSeparatorHorizontal: ',',
    itemSeparatorVertical: '/',
  }
  const root = show(
    <>
      <FlatList {...common} data={list} />
      <GridList {...grid} data={list} />
      <SectionList {...common} data={data} renderSectionHeader={() => '|'} />
    </>,
  )
  // Yields document order: three paragraphs of the flat list, then three of the grid, then three
  // of the sections.
  const rows = () => Array.from(root.querySelectorAll('p'))
  const [a, b, c, a2, b2, c2, a3, b3, c3] = rows()
  // The digit is the place at which a record stands now. It runs on over the grid's rows but
  // starts again in each section, so c is 2 in the first two lists and 0 in the last.
  expect(root.textContent).toBe('a0,b1,c2a0,b1/c2,|,a0,b1|,c0')
  renderItem.mockClear()
  list.set(['c', 'a', 'b'])
  // Here c and b also change section, not only their place within one.
  data.set(toSections('ca', 'b'))
  expect(rows()).toEqual([c, a, b, c2, a2, b2, c3, a3, b3])
  expect(root.textContent).toBe('c0,a1,b2c0,a1/b2,|,c0,a1|,b0')
  // The digits changed through indexFacet alone; no record was drawn again, even where it passed
  // into another row or section.
  expect(renderItem).not.toHaveBeenCalled()
})

it('shows no records while mounting is paused', () => {
  const list = <FlatList data={['a']} renderItem={({ itemFacet }) => <Text text={itemFacet} />} />
  // The pause wins over the forced immediate mounting that the helper sets up.
  const root = show(<PauseMountProvider paused>{list}</PauseMountProvider>)
  expect(root.textContent).toBe('')
  expect(root.querySelector('.hiddenContent')).not.toBeNull()
})

it('ends loading also when there is no section to show', async () => {
  const root = document.createElement('div')
  // Rendered without forced mounting, so that the loading state can be seen before it ends.
  unmount = render(sectionList([]), root)
  expect(root.querySelector('.hiddenContent')).not.toBeNull()
  await vi.waitFor(() => expect(root.querySelector('.hiddenContent')).toBeNull())
})
