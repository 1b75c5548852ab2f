/*
 * Chooses what stands below the search field from the one value `search.view`: a spinner, an
 * error, the players found or the suggestions. Found players come from `gamertagSearchFacet`,
 * suggested ones from the facet that each entry of `suggestionLists` carries, and both end in an
 * `AddFriendAccordion`. A failed search can be repeated from here through the same `search` object
 * that supplied the view.
 */
import type { RefObject } from 'react'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { Spacing, Spinner } from '@pallix/ui-primitive'
import { useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { gamertagSearchFacet } from '@vanilla/engine'
import { AddFriendAccordion } from './AddFriendAccordion'
import { AddFriendError } from './AddFriendError'
import { SEARCH_GAMEPAD_ALIAS } from './AddFriendSearchByGamertag'
import styles from './AddFriendRoute.module.css'
import { searchResultList, suggestionLists, type SuggestionList } from './playerLists'
import type { GamertagSearch } from './useGamertagSearch'

interface ScrollingProps {
  /** The element that scrolls the lists. */
  scrollViewRef: RefObject<HTMLElement>
}

/** Whom the search has found; without a search, whom the game suggests. */
export function SearchResults({
  search,
  scrollViewRef,
}: ScrollingProps & { search: GamertagSearch }) {
  const setFocusedId = useSetFocusedId()
  // The button goes with the message, and the search field stays.
  const retry = () => {
    setFocusedId(SEARCH_GAMEPAD_ALIAS)
    // Goes out at once with the text as it stands, without the 500 ms pause that follows typing.
    search.search()
  }
  switch (useFacetUnwrap(search.view)) {
    case 'suggestions':
      return <Suggestions scrollViewRef={scrollViewRef} />
    case 'loading':
      return <Loading />
    case 'API-error':
      return (
        <>
          <Spacing size={2} />
          <AddFriendError errorType="LoadError" onRetry={retry} />
        </>
      )
    case 'no-results':
      return (
        <>
          <Spacing size={2} />
          <AddFriendError errorType="SearchError" />
        </>
      )
    case 'results':
      return <Found scrollViewRef={scrollViewRef} />
    default:
      return null
  }
}

const Loading = () => (
  <div className={styles.loading}>
    <Spinner />
  </div>
)

function Found({ scrollViewRef }: ScrollingProps) {
  return (
    <AddFriendAccordion
      list={searchResultList}
      players={useFacetMap(
        ({ searchResults }) => searchResults,
        [],
        [useSharedFacet(gamertagSearchFacet)],
      )}
      scrollViewRef={scrollViewRef}
      position={[1, 1]}
      expandedDefaultState
      collapsible={false}
    />
  )
}

/**
 * Taken apart by name because hooks need a fixed number of calls. A fourth list would get its
 * section from the `map` below, but its loading would not be waited for unless it were added here
 * too.
 */
const [recommended, recentlyPlayedWith, followers] = suggestionLists

function Suggestions({ scrollViewRef }: ScrollingProps) {
  // One list still loading holds back all three, so the sections appear together.
  const isLoading = useFacetUnwrap(
    useFacetMap(
      (...lists) => lists.some(({ isLoading }) => isLoading),
      [],
      [
        useSharedFacet(recommended.facet),
        useSharedFacet(recentlyPlayedWith.facet),
        useSharedFacet(followers.facet),
      ],
    ),
  )
  if (isLoading === true) return <Loading />
  // Neither true nor false means that the facets have not delivered a value yet.
  if (isLoading !== false) return null
  return suggestionLists.map((list, index) => (
    <SuggestedPlayers
      key={list.accordionId}
      list={list}
      index={index}
      scrollViewRef={scrollViewRef}
    />
  ))
}

interface SuggestedPlayersProps extends ScrollingProps {
  list: SuggestionList
  index: number
}

/**
 * A component of its own, since each list needs its own hook calls. With three lists, index 0
 * gives position [1, 3] and starts open; index 2 gives [3, 3] and starts closed.
 */
const SuggestedPlayers = ({ list, index, scrollViewRef }: SuggestedPlayersProps) => (
  <AddFriendAccordion
    list={list}
    players={useFacetMap(({ playerList }) => playerList, [], [useSharedFacet(list.facet)])}
    scrollViewRef={scrollViewRef}
    position={[index + 1, suggestionLists.length]}
    expandedDefaultState={index === 0}
  />
)
