/*
 * Offers the player people to add, by recommendation and by a search through names. Both lists are
 * derived from everybody, and the listener given to follow derives them again. A search answers
 * after a short delay, and its success and failure both finish in the same function.
 */
import type { DeviceInformationFacet } from '@pallix/engine'
import {
  GAMERTAG_SEARCH_FACET,
  RECENTLY_PLAYED_WITH_LIST_FACET,
  RECOMMENDED_FRIENDS_LIST_FACET,
  ZentroAPICallResult,
  type GamertagSearchFacet,
  type SocialPlayerListFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { arriveLater } from '../tasks'
import type { Person } from './person'
import { toSocialPlayer } from './profiles'

const SEARCH_TIME = 300
/** The search for this text fails. */
const FAILING_TEXT = 'error'

/** Whom the player could add: "fox" finds eight. */
export function findingFriends(
  game: Game,
  device: DeviceInformationFacet,
  everybody: readonly Readonly<Person>[],
  follow: (listener: () => void) => void,
) {
  const recommended = game.facet<SocialPlayerListFacet>(RECOMMENDED_FRIENDS_LIST_FACET, {
    isLoading: false,
    playerList: [],
  })
  const recentlyPlayedWith = game.facet<SocialPlayerListFacet>(RECENTLY_PLAYED_WITH_LIST_FACET, {
    isLoading: false,
    playerList: [],
  })

  // The last successful search, trimmed and in lower case. It is kept so that the results can be
  // found again when the listener runs.
  let text = ''
  // An empty text has to be caught, because every name includes it and the search would give
  // everybody.
  const find = () =>
    text
      ? everybody.filter(({ name }) => name.toLowerCase().includes(text)).map(toSocialPlayer)
      : []
  const search = game.facet<GamertagSearchFacet>(GAMERTAG_SEARCH_FACET, {
    isLoading: false,
    searchResults: [],
    searchResultsOverride: false,
    zentroAPICallResult: ZentroAPICallResult.Success,
    search(query) {
      game.record('search', { text: query })
      this.isLoading = true
      const end = (result: ZentroAPICallResult) => {
        // A failure clears the text, which also empties the results and keeps a later refresh from
        // bringing old ones back.
        text = result === ZentroAPICallResult.Success ? query.trim().toLowerCase() : ''
        this.searchResults = find()
        this.zentroAPICallResult = result
        this.isLoading = false
      }
      const fail = () => end(ZentroAPICallResult.ZentroAPIError)
      // Decided when the search begins, so going offline during the delay does not change this
      // choice. The failing text is compared as typed, before trimming.
      const isPossible = device.isOnline && query !== FAILING_TEXT
      arriveLater('search', {
        time: SEARCH_TIME,
        done: isPossible ? () => end(ZentroAPICallResult.Success) : fail,
        failed: fail,
      })
    },
  })

  // The search results are renewed as well, so that they do not show people as they were when the
  // search ended.
  follow(() => {
    recommended.playerList = everybody
      .filter(({ isRecommended }) => isRecommended)
      .map(toSocialPlayer)
    search.searchResults = find()
  })
  return { recommended, recentlyPlayedWith, search }
}
