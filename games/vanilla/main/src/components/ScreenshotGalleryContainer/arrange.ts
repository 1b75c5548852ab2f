import { filter, slice } from '@pallix/gameface-hacks'
import type { GalleryScreenshot } from '@vanilla/engine'

/** The numbers of both stand in the path of a screenshot's details. */
export enum GallerySortOrders {
  NewestFirst = 0,
  OldestFirst = 1,
}

export enum GalleryFilterTypes {
  ShowAll = 0,
  Showcased = 1,
  Unmarked = 2,
  Featured = 3,
}

/** The game's screenshots, in its own order. One with both marks is in both marked lists. */
export interface ScreenshotLists {
  allScreenshots: ArrayLike<GalleryScreenshot>
  featuredScreenshots: ArrayLike<GalleryScreenshot>
  showcasedScreenshots: ArrayLike<GalleryScreenshot>
  unmarkedScreenshots: ArrayLike<GalleryScreenshot>
}

/** Filters once for each change of the game's list, so that a change of filter only picks a list. */
export const toScreenshotLists = (
  allScreenshots: ArrayLike<GalleryScreenshot>,
): ScreenshotLists => ({
  allScreenshots,
  featuredScreenshots: filter(allScreenshots, ({ featured }) => featured),
  showcasedScreenshots: filter(allScreenshots, ({ showcased }) => showcased),
  unmarkedScreenshots: filter(allScreenshots, ({ featured, showcased }) => !featured && !showcased),
})

/** Takes any number, since it may come from a path; those without a list of their own show all. */
export function pickScreenshots(lists: ScreenshotLists, filter: number) {
  if (filter === GalleryFilterTypes.Showcased) return lists.showcasedScreenshots
  if (filter === GalleryFilterTypes.Featured) return lists.featuredScreenshots
  if (filter === GalleryFilterTypes.Unmarked) return lists.unmarkedScreenshots
  return lists.allScreenshots
}

/** What a gallery shows, in its order: any number but that of the newest means the oldest first. */
export function arrangeScreenshots(lists: ScreenshotLists, sortOrder: number, filter: number) {
  const direction = sortOrder === GallerySortOrders.NewestFirst ? -1 : 1
  return slice(pickScreenshots(lists, filter)).sort(
    (a, b) => direction * (a.timestamp - b.timestamp),
  )
}
