import {
  useFacetMap,
  useFacetMemo,
  useFacetWrap,
  useSharedFacet,
  type FacetProp,
} from '@pallix/vessa'
import { screenshotGalleryListFacet, type GalleryScreenshot } from '@vanilla/engine'
import { toScreenshotLists } from './arrange'

const none: ArrayLike<GalleryScreenshot> = []

/** The screenshots that the game has loaded, or the given ones if there are any, by their marks. */
export function useGalleryScreenshotLists(
  providedScreenshots: FacetProp<ArrayLike<GalleryScreenshot>> = none,
) {
  const screenshots = useFacetMap(
    (provided, { screenshots }) => (provided.length > 0 ? provided : screenshots),
    [],
    [useFacetWrap(providedScreenshots), useSharedFacet(screenshotGalleryListFacet)],
  )
  return useFacetMemo(toScreenshotLists, [], [screenshots])
}
