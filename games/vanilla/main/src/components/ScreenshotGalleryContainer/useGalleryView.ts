import {
  shallowObjectEqualityCheck,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetMemo,
  useFacetState,
  type Facet,
} from '@pallix/vessa'
import {
  arrangeScreenshots,
  GalleryFilterTypes,
  GallerySortOrders,
  pickScreenshots,
  type ScreenshotLists,
} from './arrange'

export const SCREENSHOTS_PER_PAGE = 48

interface GalleryView {
  sortOrder: GallerySortOrders
  filter: GalleryFilterTypes
  /** Counted from 1. */
  page: number
}

const countPages = (count: number) => Math.ceil(count / SCREENSHOTS_PER_PAGE)

/** What the player has chosen to see of a gallery, and the screenshots that this comes to. */
export function useGalleryView(screenshotLists: Facet<ScreenshotLists>) {
  const [chosen, setView] = useFacetState<GalleryView>(
    { sortOrder: GallerySortOrders.NewestFirst, filter: GalleryFilterTypes.ShowAll, page: 1 },
    shallowObjectEqualityCheck,
  )
  const view = useFacetMap(keepWithin, [], [chosen, screenshotLists], shallowObjectEqualityCheck)
  // Screenshots that come later don't bring back what had to be left.
  useFacetEffect(setView, [setView], [view])
  const changeView = useFacetCallback(
    (view) => (change: Partial<GalleryView>) => setView({ ...view, ...change }),
    [setView],
    [view],
  )

  const sortOrder = useFacetMap(({ sortOrder }) => sortOrder, [], [view])
  const filter = useFacetMap(({ filter }) => filter, [], [view])
  const page = useFacetMap(({ page }) => page, [], [view])
  // Not sorted again for another page.
  const fullData = useFacetMemo(arrangeScreenshots, [], [screenshotLists, sortOrder, filter])
  return {
    sortOrder,
    filter,
    page,
    changeView,
    totalPages: useFacetMap(({ length }) => countPages(length), [], [fullData]),
    pageData: useFacetMemo(
      (fullData, page) =>
        fullData.slice(SCREENSHOTS_PER_PAGE * (page - 1), SCREENSHOTS_PER_PAGE * page),
      [],
      [fullData, page],
    ),
  }
}

/** The game's list may have changed: an emptied filter gives way to all, and a lost page to the last. */
function keepWithin(view: GalleryView, lists: ScreenshotLists): GalleryView {
  const isEmpty = pickScreenshots(lists, view.filter).length === 0
  const filter = isEmpty ? GalleryFilterTypes.ShowAll : view.filter
  const lastPage = Math.max(1, countPages(pickScreenshots(lists, filter).length))
  return { ...view, filter, page: Math.min(view.page, lastPage) }
}
