import { sharedFacet } from '@pallix/vessa'

/** The hosted server that the stories facets describe: the one last given to `init`. */
export interface VantalDataFacet {
  name: string
  isFetchingVantalWorld: boolean
  /** False once the fetching has ended means that it has failed. */
  isVantalWorldValid: boolean
  /** The signed-in player. */
  userZuid: string
  ownerZuid: string
}

export const VANTAL_DATA_FACET = 'vanilla.vantalsStories.vantalData'
export const vantalDataFacet = sharedFacet<VantalDataFacet>(VANTAL_DATA_FACET)

/** What the player has begun in the stories screens. The game keeps it while they come and go. */
export interface VantalPersistentDataFacet {
  /** The story whose comments are open. */
  currentStoryId: string
  /** The text of an unsent story. */
  postInProgressBody: string
  /** The screenshot of an unsent story; empty for none. */
  storyScreenshotSelectionFilePath: string
  commentInProgressBody: string
  /** The feed has yet to show the player's new story. */
  newPostAvailable: boolean
  currentMemberFilterOption: VantalMemberFilterOption
  currentMemberSortOption: VantalMemberSortOption
  currentMemberSearchText: string
}

export enum VantalMemberFilterOption {
  All = 0,
  Online = 1,
  OptedIn = 2,
  OptedOut = 3,
}

export enum VantalMemberSortOption {
  MostRecent = 0,
  AlphabeticalAscending = 1,
  AlphabeticalDescending = 2,
  LeastRecent = 3,
}

export const VANTAL_PERSISTENT_DATA_FACET = 'vanilla.vantalsStories.persistentData'
export const vantalPersistentDataFacet = sharedFacet<VantalPersistentDataFacet>(
  VANTAL_PERSISTENT_DATA_FACET,
)
