// @vitest-environment jsdom
import { describe, expect, it, vi } from 'vitest'
import { Arrows, ScrollAxis } from '../directions'
import { resetNavigationDirection } from '.'
import { ROOT_NODE_ID } from '../root'
import { createElement, createTestTree, type Box } from '../testTree'
import type { ItemNode } from '../types'
import type { LayoutBox } from '../visualQueries'
import { scoreTarget } from './score'
import { legacyNavigateToAdjacentElement, navigateToDirection } from '.'

const { UP, RIGHT, DOWN, LEFT } = Arrows

describe('the score of a target', () => {
  // The tuples are left, top, width and height, so the start covers 0 to 100 on both axes.
  const box = ([left, top, width, height]: Box): LayoutBox => ({ left, top, width, height })
  const start = box([0, 0, 100, 100])

  // Worked out by hand for a move to the right.
  it.each<[string, Box, number | undefined]>([
    ['squarely ahead: the distance alone', [300, 0, 100, 100], 200],
    ['touching: never below 1', [100, 0, 100, 100], 1],
    [
      'half covered: drift 50 over 200, halved, and ln 3',
      [300, 50, 100, 100],
      200.125 + Math.log(3),
    ],
    ['not covered: drift 100 over 200, and the full charge', [300, 100, 100, 100], 10200.5],
    ['behind', [-200, 0, 100, 100], undefined],
    ['at too wide an angle', [110, 800, 100, 100], undefined],
    [
      'overlapping, with its centre ahead: 1, ln 3 and the drift',
      [50, 0, 100, 100],
      1 + Math.log(3),
    ],
    ['straight below', [0, 200, 110, 100], undefined],
  ])('%s', (_, target, expected) => {
    // For the half covered row, the target begins 300 − 100 = 200 ahead. The drift adds 50 / 200 =
    // 0.25, halved to 0.125, and ln 3 adds about 1.0986, which makes about 201.22. The row that is
    // not covered gets 200 + 100 / 200 + 10000 = 10200.5.
    const score = scoreTarget(start, start, box(target), RIGHT)
    // An undefined score means that the box is no target at all, which is different from a high
    // score.
    if (expected === undefined) expect(score).toBeUndefined()
    else expect(score).toBeCloseTo(expected, 9)
  })

  it('lets a tall box beside the line of motion in, however far its centre lies from the anchor', () => {
    // The target's centre lies 3100 below the anchor's, yet it is accepted. Its top is level with
    // the start's bottom, so nothing is covered and the full charge applies, hence a score above
    // 10000.
    const anchor = box([0, -3000, 100, 100])
    expect(scoreTarget(start, anchor, box([110, 100, 200, 100]), RIGHT)).toBeGreaterThan(10000)
  })
})

describe('an arrow', () => {
  it('keeps to a straight line through items of different widths', () => {
    const { tree, item } = createTestTree()
    const start = item(ROOT_NODE_ID, [300, 0, 100, 40])
    const wide = item(ROOT_NODE_ID, [0, 50, 400, 40])
    const left = item(ROOT_NODE_ID, [0, 100, 190, 40])
    const right = item(ROOT_NODE_ID, [210, 100, 190, 40])
    expect(navigateToDirection(tree, start, DOWN)).toBe(wide)
    // Left and right each cover 190 of the wide item, so its own box cannot decide. The run began
    // at x 300 to 400, and only the right item lies under that.
    expect(navigateToDirection(tree, wide, DOWN)).toBe(right)
    expect(navigateToDirection(tree, right, UP)).toBe(wide)
    // Without the run, both lie equally well and the older one wins.
    resetNavigationDirection(tree)
    expect(navigateToDirection(tree, wide, DOWN)).toBe(left)
  })

  it('stays where nothing lies ahead, and begins at the top left without focus', () => {
    const { tree, item, remove } = createTestTree()
    // With no item in the tree, the root is what remains.
    expect(navigateToDirection(tree, undefined, DOWN)).toBe(ROOT_NODE_ID)
    const first = item(ROOT_NODE_ID, [0, 0, 10, 10])
    const last = item(ROOT_NODE_ID, [0, 20, 10, 10])
    expect(navigateToDirection(tree, last, DOWN)).toBe(last)
    // Focus on the root counts as no focus, and so does the id of a removed node further down. The
    // arrow's direction then plays no part.
    expect(navigateToDirection(tree, ROOT_NODE_ID, DOWN)).toBe(first)
    remove(last)
    expect(navigateToDirection(tree, last, LEFT)).toBe(first)
  })

  it('goes on in a line that is half scrolled out, not to what lies above the list', () => {
    const { tree, item, landmark } = createTestTree()
    item(ROOT_NODE_ID, [20, 76, 415, 55])
    item(ROOT_NODE_ID, [432, 71, 415, 60])
    const list = landmark(ROOT_NODE_ID, { scrollAxis: ScrollAxis.VERTICAL }, [0, 131, 1280, 540])
    // The row reaches from −52 to 237, but the list shows only what lies below 131. The second
    // item above the list overlaps the focused one and has its centre ahead, at 639.5 against
    // 482.5, so by plain distance it would beat the third, which begins 20 ahead.
    const [, second, third] = [20, 335, 650].map((left) => item(list, [left, -52, 295, 289]))
    expect(navigateToDirection(tree, second, RIGHT)).toBe(third)
  })

  it('finds what is scrolled out of a list only on the way to that list', () => {
    const { tree, item, landmark, remove } = createTestTree()
    // With focus control disabled, the list is not entered as a whole, so its items are targets
    // themselves.
    const scrolls = { scrollAxis: ScrollAxis.VERTICAL, focusControlDisabled: true }
    const close = item(ROOT_NODE_ID, [350, 0, 50, 50])
    const list = landmark(ROOT_NODE_ID, scrolls, [0, 60, 400, 200])
    const [shown, scrolledOut] = [70, 300].map((top) => item(list, [0, top, 400, 80]))
    const button = item(ROOT_NODE_ID, [0, 270, 400, 50])
    // The list shows 60 to 260. The item at 300 has its centre below the button's, but it is
    // scrolled out and the list does not lie in this direction.
    expect(navigateToDirection(tree, button, DOWN)).toBe(button)
    expect(navigateToDirection(tree, button, UP)).toBe(shown)
    remove(shown)
    // The list lies above the button, so its item is reached by going up although its own box lies
    // lower.
    expect(navigateToDirection(tree, button, UP)).toBe(scrolledOut)
    // Both the list and the button lie ahead here. The button begins at 270, before the
    // scrolled-out item at 300, and wins.
    expect(navigateToDirection(tree, close, DOWN)).toBe(button)
  })

  it('leads to nothing that has no layout yet, as in a screen that comes back', () => {
    const { tree, item } = createTestTree()
    // This empty box at the origin lies above the start, so only its missing size rules it out.
    item(ROOT_NODE_ID, [0, 0, 0, 0])
    const start = item(ROOT_NODE_ID, [0, 20, 100, 10])
    expect(navigateToDirection(tree, start, UP)).toBe(start)
  })

  it('leads out of a focused element that has no size', () => {
    const { tree, item } = createTestTree()
    // For a move to the right, the extent across the axis is the height. At 0,
    // getProjectionOverlap would work out 0 / 0, so this start checks that no NaN gets in the way
    // of a target.
    const flat = item(ROOT_NODE_ID, [0, 0, 100, 0])
    const next = item(ROOT_NODE_ID, [0, 20, 100, 10])
    const beside = item(ROOT_NODE_ID, [120, 0, 100, 10])
    expect(navigateToDirection(tree, flat, DOWN)).toBe(next)
    expect(navigateToDirection(tree, flat, RIGHT)).toBe(beside)
  })

  it('prefers its own scroll container along the way that this scrolls', () => {
    const { tree, landmark, item, remove } = createTestTree()
    const list = landmark(ROOT_NODE_ID, { scrollAxis: ScrollAxis.VERTICAL })
    const start = item(list, [0, 0, 100, 10])
    const far = item(list, [0, 5000, 100, 10])
    item(list, [900, 0, 100, 10])
    const near = item(ROOT_NODE_ID, [0, 20, 100, 10])
    const nearRight = item(ROOT_NODE_ID, [110, 0, 100, 10])
    // The far item is 4990 away and the near one only 10, but the far one shares the list that
    // scrolls this way.
    expect(navigateToDirection(tree, start, DOWN)).toBe(far)
    // The list does not scroll sideways, so plain distance decides: 10 against 800.
    expect(navigateToDirection(tree, start, RIGHT)).toBe(nearRight)
    remove(far)
    // With nothing left below in its own list, the search goes on outside it.
    expect(navigateToDirection(tree, start, DOWN)).toBe(near)
  })

  it('enters a landmark as a whole, by whatever that names', () => {
    const { tree, landmark, item, update } = createTestTree()
    const start = item(ROOT_NODE_ID, [0, 0, 100, 10])
    // The list reads this variable at every move, so the test can change where it delegates
    // without putting it again.
    let named: string | undefined = 'last'
    const list = landmark(ROOT_NODE_ID, { delegatesTo: () => named }, [0, 20, 100, 100])
    const below = item(ROOT_NODE_ID, [0, 200, 100, 10])
    // The list is nearer but still empty, so it is passed over.
    expect(navigateToDirection(tree, start, DOWN)).toBe(below)
    item(list, [0, 20, 100, 10])
    const last = item(list, [0, 40, 100, 10], { alias: 'last' })
    // The item at 20 is nearer, but the list is chosen as a whole and then names its target.
    expect(navigateToDirection(tree, start, DOWN)).toBe(last)
    expect(navigateToDirection(tree, last, DOWN)).toBe(below)
    named = 'not there'
    // When the name leads to no node, the landmark itself takes focus.
    expect(navigateToDirection(tree, start, DOWN)).toBe(list)
    update(list, { focusControlDisabled: true })
    expect(navigateToDirection(tree, start, DOWN)).not.toBe(list)
  })

  it('never leaves a binding landmark, nor enters what is hidden or disabled', () => {
    const { tree, landmark, group, item } = createTestTree()
    const dialog = landmark(landmark(ROOT_NODE_ID), { shouldBindFocus: true })
    const start = item(dialog, [0, 0, 100, 10])
    // This item and the two after it share one place straight below the start. One is outside the
    // dialog, one is in a hidden group and one is disabled, so none can be reached.
    item(ROOT_NODE_ID, [0, 20, 100, 10])
    item(group(dialog, { hidden: true }), [0, 20, 100, 10])
    item(dialog, [0, 20, 100, 10], { disabled: true })
    expect(navigateToDirection(tree, start, DOWN)).toBe(start)
    // A group that is enabled is no barrier, even though this item lies further away.
    const inside = item(group(dialog), [0, 90, 100, 10])
    expect(navigateToDirection(tree, start, DOWN)).toBe(inside)
  })

  it('moves by slot inside a grid and by sight where that ends', () => {
    const { tree, landmark, item, update } = createTestTree()
    // A width of 400 with items of 100 makes four columns: slots 0 to 3, 4 to 7, and 8 and 9.
    const grid = landmark(ROOT_NODE_ID, {
      isGrid: true,
      gridContainerWidth: 400,
      gridItemWidth: 100,
    })
    // All in one place, so that only the slots can tell them apart.
    const ids = Array.from({ length: 10 }, (_, focusGridIndex) =>
      item(grid, [0, 0, 10, 10], { focusGridIndex }),
    )
    update(ids[5], { disabled: true })
    const below = item(ROOT_NODE_ID, [0, 100, 10, 10])
    const move = (from: number, arrow: Arrows) => {
      const id = navigateToDirection(tree, ids[from], arrow)
      return id === below ? 'below' : ids.indexOf(id)
    }
    // Slot 5 is disabled. Down from 1 and up from 9 step over it within the column, and right from
    // 4 steps over it to 6. Slot 3 ends its row, so focus stays there.
    expect([move(0, DOWN), move(1, DOWN), move(9, UP), move(4, RIGHT), move(3, RIGHT)]).toEqual([
      4, 9, 1, 6, 3,
    ])
    // The next slot down would be 13, past the last one, so the move is decided by position on the
    // page.
    expect(move(9, DOWN)).toBe('below')
  })

  it('reads each box once at most, and none that cannot win, on a screen of 500', () => {
    const { tree, landmark, item } = createTestTree()
    const closed = landmark(ROOT_NODE_ID, { hidden: true })
    const list = landmark(ROOT_NODE_ID, { scrollAxis: ScrollAxis.VERTICAL })
    const read = vi.fn()
    const ids = Array.from({ length: 500 }, (_, i) => {
      // The items take turns between the hidden landmark, the list and the root, which get 167,
      // 167 and 166 of them.
      const id = item([closed, list, ROOT_NODE_ID][i % 3], [0, i * 20, 10, 10])
      const node = tree.elements.get(id)
      if (node && 'ref' in node && node.ref) {
        const { getBoundingClientRect } = node.ref
        node.ref.getBoundingClientRect = () => {
          read()
          return getBoundingClientRect()
        }
      }
      return id
    })
    expect(navigateToDirection(tree, ids[1], DOWN)).toBe(ids[4])
    // The 167 boxes are those of the list, the start included. A target there along the scroll
    // axis settles the move, so nothing outside is measured.
    expect(read).toHaveBeenCalledTimes(167)
    read.mockClear()
    navigateToDirection(tree, ids[1], RIGHT)
    // Sideways the list has no such priority, so the root's items count too: 167 + 166 = 333.
    // Those in the hidden landmark are still never read.
    expect(read).toHaveBeenCalledTimes(333)
  })

  it('leads to the same place from everywhere when blocks of items are measured first', () => {
    // Lines of three, some items larger or smaller than their neighbours, in five blocks.
    const areas = [0, 1, 2, 3, 4].map((block): Box => [0, block * 300, 400, 300])
    const places = areas.flatMap(([, top], block) =>
      Array.from({ length: 9 }, (_, i): Box => {
        // This varies from 0 to 6, so widths run from 120 down to 48 and heights from 90 down to
        // 36. For block 0 and i = 4 the box is [134, 100, 72, 54]. Each item stays inside its
        // block's area, which has to enclose it for the area to stand in for it.
        const odd = (block * 9 + i) % 7
        return [(i % 3) * 130 + odd, top + Math.floor(i / 3) * 100, 120 - odd * 12, 90 - odd * 9]
      }),
    )
    const read = vi.fn()
    const walk = (hasAreas: boolean) => {
      const { tree, landmark, group, item } = createTestTree()
      const list = landmark(ROOT_NODE_ID, { scrollAxis: ScrollAxis.VERTICAL })
      // The two walks differ only in these areas, so any difference in the results comes from
      // them.
      const blocks = areas.map((area) =>
        group(list, hasAreas ? { areaRef: { current: createElement(area) } } : {}),
      )
      const ids = places.map((place, i) => item(blocks[Math.floor(i / 9)], place))
      item(ROOT_NODE_ID, [450, 0, 100, 40])
      item(ROOT_NODE_ID, [0, 1600, 400, 40])
      for (const id of ids) {
        const { ref } = tree.elements.get(id) as ItemNode
        const measure = ref!.getBoundingClientRect
        // Only the items' boxes are counted, not those of the areas.
        ref!.getBoundingClientRect = () => (read(), measure())
      }
      return ids.flatMap((id) =>
        [UP, RIGHT, DOWN, LEFT].map((arrow) => {
          // Without this, the run left by one move could sway the next, and the moves would not be
          // independent of each other.
          resetNavigationDirection(tree)
          return navigateToDirection(tree, id, arrow)
        }),
      )
    }
    const expected = walk(false)
    const readWithout = read.mock.calls.length
    read.mockClear()
    expect(walk(true)).toEqual(expected)
    expect(read.mock.calls.length).toBeLessThan(readWithout / 2)
  })
})

it('Tab goes round the page in its own order, within the binding landmark', () => {
  const { tree, landmark, group, item } = createTestTree()
  const outside = item(ROOT_NODE_ID)
  const dialog = landmark(ROOT_NODE_ID, { shouldBindFocus: true })
  const a = item(dialog)
  item(dialog, undefined, { disabled: true })
  item(group(dialog, { hidden: true }))
  const b = item(dialog)
  const tab = (id: number | undefined, reverse = false) =>
    legacyNavigateToAdjacentElement(tree, id, reverse)
  // On the page the order is outside, a, the disabled item, the hidden one and b. Tab from b goes
  // round past the outside item, which the dialog shuts out, and comes back to a.
  expect([tab(a), tab(b), tab(a, true), tab(b, true)]).toEqual([b, a, b, a])
  // Nothing binds focus outside the dialog, so going backwards from the first item wraps round to
  // b.
  expect(tab(outside, true)).toBe(b)
  // A landmark is not among the page's items, so there is no place to count from and the first
  // item is taken.
  expect(tab(dialog)).toBe(outside)
  expect(tab(undefined)).toBeUndefined()
})

it('no key leads into a container that has not come yet', () => {
  const { tree, item } = createTestTree()
  const laterId = 99
  // This item lies at the top left and comes first on the page, so it would be chosen if its
  // missing parent did not rule it out.
  item(laterId, [0, 0, 10, 10])
  const start = item(ROOT_NODE_ID, [0, 20, 10, 10])
  expect(navigateToDirection(tree, undefined, UP)).toBe(start)
  expect(navigateToDirection(tree, start, UP)).toBe(start)
  // The only other item on the page is out of reach, so Tab finds nothing, whereas an arrow
  // answers with the start itself.
  expect(legacyNavigateToAdjacentElement(tree, start, true)).toBeUndefined()
})
