enum ScreenshotDetailsMenuOptions {
  ShareToExternal = 1,
  PostToVantalStories = 2,
  SaveToZentroAccount = 3,
  DeleteScreenshot = 11,
}

/** What each menu of the screen offers, with the keys of the texts. */
export const menus = {
  share: [
    { value: ScreenshotDetailsMenuOptions.ShareToExternal, label: '.shareToExternal' },
    { value: ScreenshotDetailsMenuOptions.PostToVantalStories, label: '.postToStories' },
    { value: ScreenshotDetailsMenuOptions.SaveToZentroAccount, label: '.saveToZentroAccount' },
  ],
  manage: [{ value: ScreenshotDetailsMenuOptions.DeleteScreenshot, label: '.deleteScreenshot' }],
}

export type ScreenshotDetailsMenu = keyof typeof menus
