// @vitest-environment jsdom
import { expect, it } from 'vitest'
import { NO_VALUE, render, useFacetMap, type Facet } from '@pallix/vessa'
import { SectionListVirtualized, type SectionListEntry } from '.'
import { flattenSections } from './entries'

const role = 'neutral'
/**
 * A has no records and so gets no row, yet it counts: B is section 2 of 3, not 1 of 2.
 */
const sections = [
  { title: 'A', role, data: [] },
  { title: 'B', role, data: ['b1', 'b2'] },
  { title: 'C', role, data: ['c1'] },
] as const

/**
 * Is mounted in header rows too, so it must cope with entries that carry no record.
 */
function Row({ entry }: { entry: Facet<SectionListEntry<string>> }) {
  return (
    <fast-text text={useFacetMap((row) => (row.isHeader ? NO_VALUE : row.data), [], [entry])} />
  )
}

it('makes rows of the sections that have records, and counts the others all the same', () => {
  // Both indices count from zero: b2 has localIndex 1 in a section of 2, which reads "2/2".
  const rows = flattenSections<string>(sections).map((row) => [
    row.isHeader ? row.sectionTitle : `${row.data} ${row.localIndex + 1}/${row.sectionLength}`,
    `${row.sectionIndex + 1}/${row.numberOfSections}`,
  ])
  expect(rows).toEqual([
    ['B', '2/3'],
    ['b1 1/2', '2/3'],
    ['b2 2/2', '2/3'],
    ['C', '3/3'],
    ['c1 1/1', '3/3'],
  ])
})

it('shows in each row either the title or the record', () => {
  const root = document.createElement('div')
  const unmount = render(
    <SectionListVirtualized
      data={sections}
      rowSizeInRem={7}
      containerSizePixels={700}
      renderItem={(entry) => <Row entry={entry} />}
    />,
    root,
  )
  // Each row holds a header part and a record part, and the inline display tells which one shows.
  // Without this filter the texts would include the hidden parts.
  const isShown = (element: HTMLElement) => element.style.display !== 'none'
  const rows = Array.from(root.querySelectorAll<HTMLElement>('.row')).filter(isShown)
  const texts = rows.map((row) =>
    Array.from(row.querySelectorAll<HTMLElement>('.part'))
      .filter(isShown)
      .map((part) => part.textContent),
  )
  expect(texts).toEqual([['B'], ['b1'], ['b2'], ['C'], ['c1']])
  const tops = rows.map((row) => (row.style as unknown as Record<string, number>).topPX)
  // Rows stand 70 pixels apart, except that the first takes 44, as the initial row offset shortens
  // it. The last ends at 324, well inside the container's 700.
  expect(tops).toEqual([0, 44, 114, 184, 254])
  unmount()
})
