import { useCallback, useEffect, useRef } from 'react'
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import {
  NO_VALUE,
  sendAgain,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { gamertagSearchFacet, ZentroAPICallResult, type GamertagSearchFacet } from '@vanilla/engine'

/** Milliseconds without a change after which the player has stopped typing. */
const userStoppedTypingMs = 500
const MINIMUM_QUERY_LENGTH = 3

/** What the screen shows below the search field. */
export type SearchView = 'suggestions' | 'loading' | 'API-error' | 'no-results' | 'results'

export type GamertagSearch = ReturnType<typeof useGamertagSearch>

/** The text in the search field, and what has come of it. */
export function useGamertagSearch() {
  const facet = useSharedFacet(gamertagSearchFacet)
  const [query, setQuery] = useFacetState('')
  const [isTyping, setIsTyping] = useFacetState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>()
  useEffect(() => () => clearTimeout(timer.current), [])

  const search = useFacetCallback(
    (record, query) => () => {
      record.search(query)
      setIsTyping(false)
      // That it searches now, the record says at once, but the game sends it only later.
      sendAgain([facet])
    },
    [setIsTyping, facet],
    [facet, query],
  )
  const searchSoon = useCallback(() => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      // The game has not answered at all yet.
      if (search() === NO_VALUE) searchSoon()
    }, userStoppedTypingMs)
  }, [search])
  const changeQuery = useCallback(
    (text: string) => {
      setIsTyping(true)
      setQuery(text)
      searchSoon()
    },
    [setIsTyping, setQuery, searchSoon],
  )

  // In one step from the game's own record, or the last answer would show for a moment.
  const view = useFacetMap(getView, [], [facet, query, isTyping])
  useSpokenOutcome(view)
  return { query, view, changeQuery, search }
}

function getView(search: GamertagSearchFacet, query: string, isTyping: boolean): SearchView {
  if (search.isLoading || isTyping) return 'loading'
  if (query.length < MINIMUM_QUERY_LENGTH && !search.searchResultsOverride) return 'suggestions'
  if (search.zentroAPICallResult !== ZentroAPICallResult.Success) return 'API-error'
  return search.searchResults.length === 0 ? 'no-results' : 'results'
}

/** Says once that a search has led nowhere: the focus is still in the search field. */
function useSpokenOutcome(view: Facet<SearchView>) {
  const { t } = useLocalization('AddFriendRoute')
  const { narrateText } = useNarrateText()
  const lastSpoken = useRef<SearchView>()
  useFacetEffect(
    (view) => {
      if (view === 'results') lastSpoken.current = undefined
      if ((view !== 'API-error' && view !== 'no-results') || view === lastSpoken.current) return
      lastSpoken.current = view
      narrateText(
        view === 'API-error'
          ? joinNarration(t('.searchCantLoad'), t('.error'), t('.unknownError'))
          : joinNarration(t('.noGamertagFound'), t('.emptyState'), t('.refineSearch')),
      )
    },
    [t, narrateText],
    [view],
  )
}
