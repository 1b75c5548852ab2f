import { useRouteIsActive, useRouteParams } from '@pallix/router'
import { useFacetEffect, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  optInState,
  sessionsFacet,
  vantalActionsFacet,
  vantalDataFacet,
  vantalStoriesPlayersFacet,
  vantalStoriesPostsFacet,
  vantalStoriesSettingsFacet,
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
  const isFirstLoad = useRef(!isLoadedAtFirst)
  useFacetEffect(
    (isActive, actions, data, players, posts, sessions, { playerOptIn }, { vantalId }) => {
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
      if (sessions.fetchSessionStatus !== InProgress) {
        actions.clearFetchSessionsStatus()
        actions.fetchSessions()
      }
      // The entry has just fetched the settings, and lets only those through who take part.
      if (!isFirstLoad.current || playerOptIn !== optInState.OptedIn) {
        actions.clearSettingsStatus()
        actions.fetchSettings(vantalId)
      }
      isFirstLoad.current = false
    },
    [],
    [
      useRouteIsActive(),
      useSharedFacet(vantalActionsFacet),
      useSharedFacet(vantalDataFacet),
      useSharedFacet(vantalStoriesPlayersFacet),
      useSharedFacet(vantalStoriesPostsFacet),
      useSharedFacet(sessionsFacet),
      useSharedFacet(vantalStoriesSettingsFacet),
      useRouteParams<{ vantalId?: string }>(),
    ],
  )
}
