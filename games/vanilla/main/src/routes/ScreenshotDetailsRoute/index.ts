export * from './ScreenshotDetailsRoute'
