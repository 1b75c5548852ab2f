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

const SCREENSHOTS_PER_PAGE = 48

/** What the player has chosen to see of a gallery. */
interface GalleryView {
  sortOrder: GallerySortOrders
  filter: GalleryFilterTypes
  /** Counted from 1. */
  page: number
}

const countPages = ({ length }: ArrayLike<unknown>) => Math.ceil(length / SCREENSHOTS_PER_PAGE)

/** Every visit begins with the newest of all screenshots. */
export function useGalleryView(screenshotLists: Facet<ScreenshotLists>) {
  const [chosen, setView] = useFacetState<GalleryView>(
    { sortOrder: GallerySortOrders.NewestFirst, filter: GalleryFilterTypes.ShowAll, page: 1 },
    shallowObjectEqualityCheck,
  )
  // All in one, so that no page is ever drawn with the screenshots of another choice.
  const gallery = useFacetMemo(getGallery, [], [chosen, screenshotLists])
  const view = useFacetMap(({ view }) => view, [], [gallery])
  // Screenshots that come later don't bring back what had to be left.
  useFacetEffect(setView, [setView], [view])
  return {
    sortOrder: useFacetMap(({ sortOrder }) => sortOrder, [], [view]),
    filter: useFacetMap(({ filter }) => filter, [], [view]),
    page: useFacetMap(({ page }) => page, [], [view]),
    totalPages: useFacetMap(({ totalPages }) => totalPages, [], [gallery]),
    pageData: useFacetMap(({ pageData }) => pageData, [], [gallery]),
    changeView: useFacetCallback(
      (view) => (change: Partial<GalleryView>) => setView({ ...view, ...change }),
      [setView],
      [view],
    ),
  }
}

function getGallery(chosen: GalleryView, lists: ScreenshotLists) {
  const view = keepWithin(chosen, lists)
  const screenshots = arrangeScreenshots(lists, view.sortOrder, view.filter)
  const end = SCREENSHOTS_PER_PAGE * view.page
  return {
    view,
    totalPages: countPages(screenshots),
    pageData: screenshots.slice(end - SCREENSHOTS_PER_PAGE, end),
  }
}

/** The game's list may have changed: an emptied filter gives way to all, and a lost page to the last. */
function keepWithin(view: GalleryView, lists: ScreenshotLists): GalleryView {
  const isEmpty = pickScreenshots(lists, view.filter).length === 0
  const filter = isEmpty ? GalleryFilterTypes.ShowAll : view.filter
  const lastPage = Math.max(1, countPages(pickScreenshots(lists, filter)))
  return { ...view, filter, page: Math.min(view.page, lastPage) }
}
