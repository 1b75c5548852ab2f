export default {
  'hbui.ScreenshotDetailsRoute.screenshotDetailsHeader': 'Screenshot',
  'hbui.ScreenshotDetailsRoute.featured': 'Featured',

  'hbui.ScreenshotDetailsSideMenu.share': 'Share',
  'hbui.ScreenshotDetailsSideMenu.fullImage': 'Full image',
  'hbui.ScreenshotDetailsSideMenu.manage': 'Manage',
  'hbui.ScreenshotDetailsSideMenu.shareToExternal': 'Share outside the game',
  'hbui.ScreenshotDetailsSideMenu.postToStories': 'Post to the stories of a vantal',
  'hbui.ScreenshotDetailsSideMenu.saveToZentroAccount': 'Save to your Zentro account',
  'hbui.ScreenshotDetailsSideMenu.deleteScreenshot': 'Delete screenshot',
  'hbui.ScreenshotDetailsSideMenu.optionsEnumeration': '%1 of %2',
  'hbui.ScreenshotDetailsSideMenu.previousImage': 'Previous',
  'hbui.ScreenshotDetailsSideMenu.nextImage': 'Next',
  'hbui.ScreenshotDetailsSideMenu.narration.buttonRole': 'Action',
  'hbui.ScreenshotDetailsSideMenu.narration.enumeration': '%1 of %2',
}
