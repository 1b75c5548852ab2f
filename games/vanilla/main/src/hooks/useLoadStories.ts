import { useRouteIsActive, useRouteParams } from '@pallix/router'
import { useFacetLayoutEffect, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  sessionsFacet,
  vantalActionsFacet,
  vantalDataFacet,
  vantalStoriesPlayersFacet,
  vantalStoriesPostsFacet,
} from '@vanilla/engine'
import { fetchSettings, forgetServer, getServer, getSettingsRequest } from '../helper/storiesServer'

const { InProgress } = FetchStatus

/**
 * Has the game hold all that the stories screens show, while the screen is in front. What is there
 * already, as for a screen that opens over the stories, is not asked for again.
 */
export function useLoadStories(): void {
  // In this phase the server is named before any part of the screen asks for something of it.
  useFacetLayoutEffect(
    (isActive, actions, data, players, posts, sessions, params) => {
      if (!data.isVantalWorldValid) forgetServer()
      if (!isActive) return
      const server = getServer(actions, params.vantalId)
      if (server.isLoaded || !data.isVantalWorldValid) return
      server.isLoaded = true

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
      // On the usual way here the entry has just fetched them.
      if (getSettingsRequest().vantalId !== server.vantalId) {
        actions.clearSettingsStatus()
        fetchSettings(actions, server.vantalId)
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
      useRouteParams<{ vantalId?: string }>(),
    ],
  )
}
