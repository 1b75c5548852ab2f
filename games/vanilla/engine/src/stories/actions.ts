import { sharedFacet } from '@pallix/vessa'
import type { optInState } from './settings'

/**
 * All that a player can do in the stories of a hosted server. Every outcome shows in a status of the
 * other stories facets and stays there until it is cleared.
 *
 * Where a method takes an id and a parent id, a post is (its id, "") and a comment (its id, the id of
 * its post).
 */
export interface VantalActionsFacet {
  /** From here on every stories facet describes this server. */
  init(vantalId?: string): void

  fetchSettings(vantalId?: string): void
  setPlayerOptInStatus(state: optInState): void
  /** For the owner. */
  setVantalsOptInStatus(state: optInState): void
  setVantalNotificationStatus(isOn: boolean): void
  setVantalEventsStatus(isOn: boolean): void
  setVantalCoordinatesStatus(isOn: boolean): void
  setVantalTimelineStatus(isOn: boolean): void
  postSettings(vantalId?: string): void
  /** For a player who leaves: nobody waits for the outcome. */
  postSettingsOnExit(vantalId?: string): void
  /** Clears the states of loading and sending; the settings stay. */
  clearSettingsStatus(): void

  fetchMembers(): void
  clearFetchMembersStatus(): void
  fetchStories(): void
  clearStoryFeedStatus(): void
  fetchEvents(): void
  clearEventsStatus(): void
  fetchSessions(): void
  clearFetchSessionsStatus(): void
  /** Positions in the whole feed; the end is not included. */
  loadStoriesSlice(start: number, end: number): void

  fetchStoryImage(postId: string): void
  setViewed(postId: string, parentId: string): void
  toggleLike(id: string, parentId: string): void
  clearToggleLikeStatus(id: string): void
  delete(id: string, parentId: string): void
  clearDeleteStatus(id: string): void

  reportToClubOwner(id: string, parentId: string): void
  clearReportToClubOwnerStatus(id: string): void
  reportFeedItemToZentro(id: string, parentId: string, reason: string, comment: string): void
  /** Reports the author of the post or comment. */
  reportGamertagToZentro(
    gamertag: string,
    id: string,
    parentId: string,
    reason: string,
    comment: string,
  ): void
  clearReportToZentroStatus(id: string): void

  fetchStoryComments(postId: string): void
  /** Sends `commentInProgressBody` for the story `currentStoryId`. */
  postComment(): void
  clearPostCommentStatus(): void

  /** Sends `postInProgressBody` with the chosen screenshot. */
  postStory(): void
  clearPostStoryStatus(): void
  deleteLocalScreenshot(filePath: string): void

  /** Joins the server last given to `init`. */
  joinVantalFromInvite(): void
}

export const VANTAL_ACTIONS_FACET = 'vanilla.vantalsStories.actions'
export const vantalActionsFacet = sharedFacet<VantalActionsFacet>(VANTAL_ACTIONS_FACET)
