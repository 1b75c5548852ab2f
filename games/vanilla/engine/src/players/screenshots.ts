import { sharedFacet } from '@pallix/vessa'

export interface ScreenshotGalleryListFacet {
  screenshots: ArrayLike<GalleryScreenshot>
  /** How many are stored, loaded or not. */
  count: number
  loadScreenshots(): void
}

export interface GalleryScreenshot {
  id: number
  /** What to draw; `filePath` is the file itself. */
  image: string
  filePath: string
  /** When it was taken, ready to show. */
  timeLabel: string
  /** The larger, the newer. */
  timestamp: number
  featured: boolean
  showcased: boolean
}

export const SCREENSHOT_GALLERY_LIST_FACET = 'vanilla.screenshotGalleryList'
export const screenshotGalleryListFacet = sharedFacet<ScreenshotGalleryListFacet>(
  SCREENSHOT_GALLERY_LIST_FACET,
)
