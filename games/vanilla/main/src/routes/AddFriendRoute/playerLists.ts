/*
 * Holds the fixed data for the player lists of the add-friend screen: texts as localization keys,
 * an accordion id and the values that tell the game where a player was found. The suggestion lists
 * bring the facet with their players along, while the search list has none, because its players
 * are read from the search facet where it is drawn. `SCREEN_TELEMETRY_NAME` is shared with the
 * tutorial modal's button report.
 */
import type { SharedFacet } from '@pallix/vessa'
import {
  AddedFriendLocation,
  followersListFacet,
  ProfileEntryPoint,
  recentlyPlayedWithListFacet,
  recommendedFriendsListFacet,
  type SocialPlayerListFacet,
} from '@vanilla/engine'

/** The screen's name in telemetry. */
export const SCREEN_TELEMETRY_NAME = 'AddFriends'

/** How a list names itself, and what the game is told of those who are found in it. */
export interface PlayerList {
  /**
   * Also serves as the React key of the suggestion sections, so it must differ between them.
   */
  accordionId: string
  /** The keys of its texts. */
  title: string
  hint: string
  emptyHint: string
  addFriendLocation: AddedFriendLocation
  profileEntryPoint: ProfileEntryPoint
  hidesCount?: boolean
}

export interface SuggestionList extends PlayerList {
  facet: SharedFacet<SocialPlayerListFacet>
}

/**
 * The order counts: the sections are drawn in it, and the first one starts open. `SearchResults`
 * also takes the entries apart by position to watch their loading.
 */
export const suggestionLists: readonly SuggestionList[] = [
  {
    facet: recommendedFriendsListFacet,
    accordionId: 'recommendedFriendsAccordionId',
    title: '.recommendedFriends',
    hint: '.recommendedFriendsSuggestions',
    emptyHint: '.noSuggestionsMessagerecommendedFriends',
    addFriendLocation: AddedFriendLocation.ADDFRIENDS_RECOMMENDEDFRIENDS,
    profileEntryPoint: ProfileEntryPoint.AddFriends_RecommendedFriends,
    hidesCount: true,
  },
  {
    facet: recentlyPlayedWithListFacet,
    accordionId: 'recentlyPlayedWithAccordionId',
    title: '.recentlyPlayedWith',
    hint: '.recentlyPlayedWithSuggestions',
    emptyHint: '.noSuggestionsMessagerecentlyPlayedWith',
    addFriendLocation: AddedFriendLocation.ADDFRIENDS_RECENTLYPLAYEDWITH,
    profileEntryPoint: ProfileEntryPoint.AddFriends_RecentlyPlayedWith,
  },
  {
    facet: followersListFacet,
    accordionId: 'followersAccordionId',
    title: '.followers',
    hint: '.followersSuggestions',
    emptyHint: '.noSuggestionsMessagefollowers',
    addFriendLocation: AddedFriendLocation.ADDFRIENDS_FOLLOWERS,
    profileEntryPoint: ProfileEntryPoint.AddFriends_Followers,
  },
]

export const searchResultList: PlayerList = {
  accordionId: 'gamertagSearchAccordionId',
  title: '.gamertagSearch',
  hint: '.gamertagSearchSuggestions',
  emptyHint: '.noSuggestionsMessagegamertagSearch',
  addFriendLocation: AddedFriendLocation.ADDFRIENDS_SEARCH,
  profileEntryPoint: ProfileEntryPoint.AddFriends_Search,
}
