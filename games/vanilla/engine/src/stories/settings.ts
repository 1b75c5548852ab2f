import { sharedFacet } from '@pallix/vessa'
import type { FetchStatus, PostStatus } from '../types'

/** Changed through the setters of the actions, and sent with `postSettings`. */
export interface VantalStoriesSettingsFacet {
  currentFetchState: FetchStatus
  currentPostState: PostStatus
  /** Whether the player uses stories. */
  playerOptIn: optInState
  /** Whether the server has them at all, which its owner decides. */
  vantalOptIn: optInState
  /** The player's own; the three that follow count for the whole server. */
  vantalNotificationsStatus: boolean
  vantalEventsStatus: boolean
  /** Events may show where they happened. */
  vantalCoordinatesStatus: boolean
  vantalTimelineStatus: boolean
}

export enum optInState {
  OptedIn = 0,
  OptedOut = 1,
  /** Not decided yet. */
  None = 2,
}

export const VANTAL_STORIES_SETTINGS_FACET = 'vanilla.vantalsStories.settings'
export const vantalStoriesSettingsFacet = sharedFacet<VantalStoriesSettingsFacet>(
  VANTAL_STORIES_SETTINGS_FACET,
)
