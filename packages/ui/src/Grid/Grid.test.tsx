// @vitest-environment jsdom
import { render } from '@pallix/vessa'
import { afterEach, expect, it } from 'vitest'
import { Grid, type ColumnProps, type GridProps } from '.'

/**
 * Read once on loading, before a test overwrites it, so each test can put the real width back.
 */
const { innerWidth } = window
afterEach(() => void (window.innerWidth = innerWidth))

function lay(widthInRem: number, props: GridProps = {}, column: ColumnProps = {}) {
  // Counts 10 pixels to the rem, so 70 rem becomes an innerWidth of 700.
  window.innerWidth = widthInRem * 10
  const page = document.createElement('div')
  render(
    <Grid {...props}>
      <Grid.Row>
        <Grid.Column {...column} />
      </Grid.Row>
    </Grid>,
    page,
  )
  // The window is measured in an effect, which the next render brings to its end.
  render(null, document.createElement('div'))()
  // The three divs are nested, so document order gives the grid, then its row, then the cell.
  const [grid, row, cell] = page.querySelectorAll('div')
  return { grid: grid.className, row, column: cell.className }
}

it.each([
  [69, {}, 'narrowGrid'],
  [70, {}, 'tabletGrid'],
  [128, {}, 'desktopGrid'],
  [101, { narrowBreakpointWidth: 102 }, 'narrowGrid'],
  [100, { noGutters: true }, undefined],
  [128, { noGutters: true }, 'desktopGrid'],
])('sets the gutters of a window %i rem wide with %o', (width, props, gutters) => {
  // Looks for the gutter class among the grid's classes; find gives undefined when there is none,
  // as at 100 rem with noGutters.
  expect(
    lay(width, props)
      .grid.split(' ')
      .find((name) => /.Grid$/.test(name)),
  ).toBe(gutters)
})

it.each<[ColumnProps, wide: string, narrow: string]>([
  [{ wideSize: 4, narrowSize: 8 }, 'wide4', 'narrow8'],
  [{ wideSize: 4 }, 'wide4', 'wide4'],
  [{ wideSize: 0, narrowSize: 2 }, 'wide0', 'narrow2'],
  [{ wideSize: 0 }, 'wide0', ''],
  [{ wideSize: 0, narrowSize: 0 }, 'wide0', 'narrow0'],
  [{ narrowSize: 2 }, '', 'narrow2'],
])('gives a column with %o its share', (column, wide, narrow) => {
  // The empty alternative at the end matches where no size class exists, so exec never returns
  // null and such a column yields ''.
  const sizeAt = (width: number) => /(wide|narrow)\d+|$/.exec(lay(width, {}, column).column)![0]
  // 100 rem lies above the default narrow breakpoint of 70, and 69 just below it.
  expect([sizeAt(100), sizeAt(69)]).toEqual([wide, narrow])
})

it('limits the width of rows', () => {
  expect(lay(130).row.style.maxWidth).toBe('128rem')
  expect(lay(130, { maxWidth: 96 }).row.style.maxWidth).toBe('96rem')
})
