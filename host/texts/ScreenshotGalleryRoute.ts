/**
 * Holds the heading and the action labels around the screenshot gallery, including those for
 * managing, deleting and device storage. The last key has a different prefix: it is the header for
 * choosing a screenshot for a story, so a search by the first prefix alone misses it.
 */
export default {
  'hbui.ScreenshotGalleryRoute.screenshotGalleryHeader': 'Screenshots',
  'hbui.ScreenshotGalleryRoute.info': 'Information',
  'hbui.ScreenshotGalleryRoute.manage': 'Manage',
  'hbui.ScreenshotGalleryRoute.manageShowcased': 'Manage screenshots',
  'hbui.ScreenshotGalleryRoute.deviceStorage': 'Device storage',
  'hbui.ScreenshotGalleryRoute.deleteScreenshots': 'Delete screenshots',
  'hbui.ScreenshotGalleryRoute.optionsEnumeration': '%1 of %2',

  'hbui.VantalsStoriesScreenshotGalleryRoute.header': 'Choose a screenshot',
}
