export * from './VantalsStoriesScreenshotGalleryRoute'
