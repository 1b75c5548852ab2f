import { slice } from '@pallix/gameface-hacks'
import { sharedFacet } from '@pallix/vessa'
import type { FetchStatus, PostStatus } from '../types'

export interface VantalStoriesPostsFacet {
  /** The page asked for last with `loadStoriesSlice`. */
  stories: ArrayLike<VantalStory>
  storiesFirstPageReady: boolean
  /** In the whole feed. */
  totalStories: number
  pageLength: number
  storiesStatus: FetchStatus
  eventsStatus: FetchStatus
  unreadStoryCount: number
  mostRecentStoriesViewed: boolean
  postStoryStatus: PostStatus
}

/** A post of the feed: a story that a player has written, or an event that the game reports. */
export interface VantalStory {
  id: string
  /** The text, or the id of the event. */
  body: string
  /** Ready to show. */
  timePosted: string
  timePostedNarration: string
  /** Empty for none, or not loaded yet. */
  image: string
  imageStatus: FetchStatus
  authorZuid: string
  hasViewed: boolean
  hasLiked: boolean
  totalLikes: number
  totalComments: number

  isEvent: boolean
  /** An event is not shown before; what follows is valid from then on. */
  isEventLoaded: boolean
  /** The earliest to take part comes first. */
  eventPlayerZuids: ArrayLike<string>
  eventHasCoordinates: boolean
  eventXCoordinate: number
  eventYCoordinate: number
  eventZCoordinate: number

  commentsStatus: FetchStatus
  toggleLikeStatus: PostStatus
  setViewedStatus: PostStatus
  deleteStatus: PostStatus
  reportToClubOwnerStatus: PostStatus
  reportToZentroStatus: PostStatus
}

export const VANTAL_STORIES_POSTS_FACET = 'vanilla.vantalsStories.stories'
export const vantalStoriesPostsFacet = sharedFacet<VantalStoriesPostsFacet>(
  VANTAL_STORIES_POSTS_FACET,
)

/** Called with the posts of a page when the player leaves it. */
export function setVantalStoriesPostsAsViewed(
  stories: ArrayLike<Pick<VantalStory, 'hasViewed'>>,
): void {
  for (const story of slice(stories)) story.hasViewed = true
}

export interface StoryCommentsFacet {
  /** Also of other stories than the open one. */
  comments: ArrayLike<StoryComment>
  postCommentStatus: PostStatus
}

export interface StoryComment {
  id: string
  /** The story that it belongs to. */
  parentId: string
  body: string
  /** Ready to show. */
  timePosted: string
  timePostedNarration: string
  authorZuid: string
  hasLiked: boolean
  totalLikes: number
  toggleLikeStatus: PostStatus
  deleteStatus: PostStatus
  reportToClubOwnerStatus: PostStatus
  reportToZentroStatus: PostStatus
}

export const STORY_COMMENTS_FACET = 'vanilla.vantalsStories.comments'
export const storyCommentsFacet = sharedFacet<StoryCommentsFacet>(STORY_COMMENTS_FACET)
