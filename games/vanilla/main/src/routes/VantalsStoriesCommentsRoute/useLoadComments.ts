import { useRouteIsActive, useRouteParams } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalActionsFacet, vantalDataFacet } from '@vanilla/engine'
import { useRef } from 'react'
import { getServer, type StoriesServer } from '../../helper/storiesServer'

/**
 * Asks for the comments once in each visit, and again if the game has forgotten them for another
 * server's. Gives the way to do so at will.
 */
export function useLoadComments(storyId: Facet<string>, isLoading: Facet<boolean>) {
  const actionsFacet = useSharedFacet(vantalActionsFacet)
  const askedOf = useRef<StoriesServer>()
  useFacetEffect(
    (actions, storyId, isLoading, isActive, data, { vantalId }) => {
      if (isLoading || !isActive) return
      const server = getServer(actions, vantalId)
      if (server === askedOf.current || !data.isVantalWorldValid) return
      askedOf.current = server
      actions.fetchStoryComments(storyId)
    },
    [],
    [
      actionsFacet,
      storyId,
      isLoading,
      useRouteIsActive(),
      useSharedFacet(vantalDataFacet),
      useRouteParams<{ vantalId?: string }>(),
    ],
  )
  return useFacetCallback(
    (actions, storyId) => () => actions.fetchStoryComments(storyId),
    [],
    [actionsFacet, storyId],
  )
}
