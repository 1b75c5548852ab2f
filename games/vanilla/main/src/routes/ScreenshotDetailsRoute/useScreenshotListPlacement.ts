import { useFacetMap, useFacetMemo, type Facet } from '@pallix/vessa'
import type { GalleryScreenshot } from '@vanilla/engine'
import { arrangeScreenshots, toScreenshotLists } from '../../components/ScreenshotGalleryContainer'

/** From the path, as texts. */
export interface ScreenshotDetailsParams {
  id: string
  /** A `GallerySortOrders` and a `GalleryFilterTypes`: those of the gallery that the player left. */
  sort: string
  filter: string
}

export interface ScreenshotListPlacement {
  /** What the player goes through, in the order of the gallery. */
  screenshots: ArrayLike<GalleryScreenshot>
  length: number
  /** Where the shown screenshot stands among them, from 1; 0 if it is not there. */
  index: number
}

export function useScreenshotListPlacement(
  screenshots: Facet<ArrayLike<GalleryScreenshot>>,
  routeParams: Facet<ScreenshotDetailsParams>,
): Facet<ScreenshotListPlacement> {
  const sort = useFacetMap(({ sort }) => Number(sort), [], [routeParams])
  const filter = useFacetMap(({ filter }) => Number(filter), [], [routeParams])
  // A step to the next one sorts nothing.
  const arranged = useFacetMemo(
    (screenshots, sort, filter) => arrangeScreenshots(toScreenshotLists(screenshots), sort, filter),
    [],
    [screenshots, sort, filter],
  )
  return useFacetMap(
    (screenshots, { id }) => ({
      screenshots,
      length: screenshots.length,
      index: screenshots.findIndex((screenshot) => String(screenshot.id) === id) + 1,
    }),
    [],
    [arranged, routeParams],
  )
}
