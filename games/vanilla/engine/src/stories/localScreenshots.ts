import { sharedFacet } from '@pallix/vessa'

/** Screenshots on this device that can go with a story. */
export interface LocalScreenshotsFacet {
  localScreenshots: ArrayLike<LocalScreenshot>
}

export interface LocalScreenshot {
  /** The file itself; without one the screenshot is not offered. */
  filePath: string
  /** What to draw. */
  image: string
  /** When it was taken, ready to show. */
  printableModifiedTime: string
}

export const LOCAL_SCREENSHOTS_FACET = 'vanilla.vantalsStories.localScreenshots'
export const localScreenshotsFacet = sharedFacet<LocalScreenshotsFacet>(LOCAL_SCREENSHOTS_FACET)
