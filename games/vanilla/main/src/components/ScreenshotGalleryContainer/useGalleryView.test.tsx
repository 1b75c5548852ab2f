// @vitest-environment jsdom
import { leave, settle, show } from '@pallix/testing'
import { createFacet, useFacetEffect } from '@pallix/vessa'
import type { GalleryScreenshot } from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import {
  arrangeScreenshots,
  GalleryFilterTypes,
  GallerySortOrders,
  toScreenshotLists,
} from './arrange'
import { useCurrentFilterOptions } from './options'
import { useGalleryView } from './useGalleryView'

afterEach(leave)

/**
 * The time equals the id unless it is overridden, so a higher id means a newer screenshot.
 */
const take = (id: number, details: Partial<GalleryScreenshot> = {}) =>
  ({ id, timestamp: id, featured: false, showcased: false, ...details }) as GalleryScreenshot
/** Frozen, like the game's own list. */
const takeAll = (count: number) =>
  Object.freeze(Array.from({ length: count }, (_, index) => take(index + 1)))

/**
 * Runs the hooks in a mounted component and copies what they give into variables out here, where
 * the tests can read it. The lists are a facet, so they can be replaced while the gallery stays
 * mounted.
 */
function open(screenshots: readonly GalleryScreenshot[]) {
  const lists = createFacet({ initialValue: toScreenshotLists(screenshots) })
  let changeView: ReturnType<typeof useGalleryView>['changeView']
  let shown: unknown
  let offered: unknown
  const Gallery = () => {
    const view = useGalleryView(lists)
    changeView = view.changeView
    useFacetEffect(
      (page, totalPages, data) => {
        // The first id tells the order and the page at once. It requires at least one screenshot
        // in the gallery.
        shown = [page, totalPages, data.length, data[0].id]
      },
      [],
      [view.page, view.totalPages, view.pageData],
    )
    useFacetEffect(
      (options) => {
        // The alias ends in the option's number in the menu, a single digit since there are four
        // filters at most.
        offered = options.map(({ value, gamepadAlias }) => [value, gamepadAlias.at(-1)])
      },
      [],
      [useCurrentFilterOptions(lists)],
    )
    return null
  }
  show(<Gallery />)
  settle()
  return {
    // Looks changeView up at each call, so it uses the one from the latest render.
    change: (...change: Parameters<typeof changeView>) => changeView(...change),
    replace: (screenshots: readonly GalleryScreenshot[]) =>
      lists.set(toScreenshotLists(screenshots)),
    /** The page, how many there are, how many screenshots it has, and the first one. */
    getShown: () => shown,
    getOffered: () => offered,
  }
}

it('has 48 screenshots on a page, and stays on one that there is', () => {
  const gallery = open(takeAll(48))
  // Exactly 48 still make one page, and the newest comes first.
  expect(gallery.getShown()).toEqual([1, 1, 48, 48])
  gallery.replace(takeAll(49))
  gallery.change({ page: 2 })
  // The 49th needs a second page, which holds only the oldest.
  expect(gallery.getShown()).toEqual([2, 2, 1, 1])
  gallery.change({ sortOrder: GallerySortOrders.OldestFirst })
  // The hook keeps the page when only the order changes; going back to page 1 is up to its caller.
  expect(gallery.getShown()).toEqual([2, 2, 1, 49])
  gallery.replace(takeAll(3))
  expect(gallery.getShown()).toEqual([1, 1, 3, 1])
  gallery.replace(takeAll(49))
  // Page 2 exists again, but the view stays on 1, because the page it had to fall back to has
  // replaced the chosen one.
  expect(gallery.getShown()).toEqual([1, 2, 48, 1])
})

it('shows all again once nothing is left behind a filter', () => {
  const gallery = open([take(1), take(2, { featured: true }), take(3)])
  gallery.change({ filter: GalleryFilterTypes.Featured })
  expect(gallery.getShown()).toEqual([1, 1, 1, 2])
  gallery.replace([take(1), take(2), take(3)])
  expect(gallery.getShown()).toEqual([1, 1, 3, 3])
  gallery.replace([take(1), take(2, { featured: true })])
  // Behind the old filter there would be one screenshot; two show that the fallback to all was
  // kept.
  expect(gallery.getShown()).toEqual([1, 1, 2, 2])
})

it('offers the filters that leave something, in the order of the menu', () => {
  const { ShowAll, Showcased, Featured, Unmarked } = GalleryFilterTypes
  // The first has both marks and counts for two filters, so two screenshots are enough to offer
  // all four.
  const gallery = open([take(1, { featured: true, showcased: true }), take(2)])
  expect(gallery.getOffered()).toEqual([
    [ShowAll, '1'],
    [Showcased, '2'],
    [Featured, '3'],
    [Unmarked, '4'],
  ])
  gallery.replace([take(2)])
  // Unmarked moves up from 4 to 2 as the filters before it drop out.
  expect(gallery.getOffered()).toEqual([
    [ShowAll, '1'],
    [Unmarked, '2'],
  ])
})

// Screenshots 1 and 2 share a time, so 1 stays ahead of 2 even with the newest first. In the last
// row NaN is not the number of the newest, which means oldest first, and 9 has no list of its own,
// which means all.
it.each([
  [GallerySortOrders.NewestFirst, GalleryFilterTypes.ShowAll, [3, 1, 2]],
  [GallerySortOrders.OldestFirst, GalleryFilterTypes.ShowAll, [1, 2, 3]],
  [GallerySortOrders.OldestFirst, GalleryFilterTypes.Unmarked, [2, 3]],
  [NaN, 9, [1, 2, 3]],
])('sorts by %s and filters by %s, and keeps equal times in order', (sort, filter, ids) => {
  const lists = toScreenshotLists([
    take(1, { timestamp: 5, featured: true }),
    take(2, { timestamp: 5 }),
    take(3, { timestamp: 6 }),
  ])
  expect(arrangeScreenshots(lists, sort, filter).map(({ id }) => id)).toEqual(ids)
})
