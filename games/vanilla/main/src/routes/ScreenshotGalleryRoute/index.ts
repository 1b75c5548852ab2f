export * from './ScreenshotGalleryRoute'
