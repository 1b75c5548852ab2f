import {
  SCREENSHOT_GALLERY_LIST_FACET,
  type GalleryScreenshot,
  type ScreenshotGalleryListFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { arriveLater } from '../tasks'

const files = import.meta.glob<string>(['./images/*.png', './images/screenshots/*.png'], {
  eager: true,
  query: '?inline',
  import: 'default',
})
const pictures = Object.values(files)

const DAY = 24 * 60 * 60
const NEW_YEAR = 1_767_225_600

const toScreenshot = (index: number): GalleryScreenshot => {
  // In the game's own order, which is neither the newest nor the oldest first.
  const timestamp = NEW_YEAR - ((index * 23) % 60) * 2.3 * DAY
  return {
    id: index + 1,
    // Players take several of one place.
    image: pictures[Math.floor(((index * 23) % 60) / 2) % pictures.length],
    filePath: `screenshots/${index + 1}.png`,
    timeLabel: new Date(timestamp * 1000).toLocaleString('en', {
      dateStyle: 'medium',
      timeStyle: 'short',
      timeZone: 'UTC',
    }),
    timestamp,
    featured: index % 9 === 4,
    showcased: index % 6 === 1,
  }
}

const take = (count: number) => Array.from({ length: count }, (_, index) => toScreenshot(index))

/** Pictures that the player has taken: two pages of them, which a page has to ask for. */
export function screenshots(game: Game) {
  let stored = take(60)
  const gallery = game.facet<ScreenshotGalleryListFacet>(SCREENSHOT_GALLERY_LIST_FACET, {
    screenshots: [],
    get count() {
      return stored.length
    },
    loadScreenshots() {
      arriveLater('loadScreenshots', { done: () => (this.screenshots = stored) })
    },
  })
  return {
    pictureOf: (filePath: string) =>
      stored.find((screenshot) => screenshot.filePath === filePath)?.image,
    own(count: number) {
      stored = take(count)
      if (gallery.screenshots.length) gallery.screenshots = stored
    },
  }
}
