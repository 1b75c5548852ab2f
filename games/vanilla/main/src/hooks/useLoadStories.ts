import { useRouteIsActive } from '@pallix/router'
import { useFacetEffect, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  sessionsFacet,
  vantalActionsFacet,
  vantalDataFacet,
  vantalStoriesPlayersFacet,
  vantalStoriesPostsFacet,
} from '@vanilla/engine'
import { useRef } from 'react'

const { InProgress } = FetchStatus

/**
 * Asks for all that the stories screens show, once the game knows the server. It does so again only
 * if another screen has named another server meanwhile, for the game forgets the stories of the one
 * before. A screen that opens over the stories finds them loaded.
 */
export function useLoadStories(isLoadedAtFirst = false): void {
  const isLoaded = useRef(isLoadedAtFirst)
  useFacetEffect(
    (isActive, actions, data, players, posts, { fetchSessionStatus }) => {
      if (!data.isVantalWorldValid) isLoaded.current = false
      if (isLoaded.current || !data.isVantalWorldValid || !isActive) return
      isLoaded.current = true

      if (
        players.fetchMembersStatus !== InProgress &&
        players.fetchOnlineMembersStatus !== InProgress
      ) {
        actions.clearFetchMembersStatus()
        actions.fetchMembers()
      }
      if (posts.storiesStatus !== InProgress) {
        actions.clearStoryFeedStatus()
        actions.fetchStories()
      }
      if (posts.eventsStatus !== InProgress) {
        actions.clearEventsStatus()
        actions.fetchEvents()
      }
      if (fetchSessionStatus !== InProgress) {
        actions.clearFetchSessionsStatus()
        actions.fetchSessions()
      }
    },
    [],
    [
      useRouteIsActive(),
      useSharedFacet(vantalActionsFacet),
      useSharedFacet(vantalDataFacet),
      useSharedFacet(vantalStoriesPlayersFacet),
      useSharedFacet(vantalStoriesPostsFacet),
      useSharedFacet(sessionsFacet),
    ],
  )
}
