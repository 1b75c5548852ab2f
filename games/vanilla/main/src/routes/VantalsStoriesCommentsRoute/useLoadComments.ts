import { useRouteIsActive } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalActionsFacet, vantalDataFacet } from '@vanilla/engine'
import { useRef } from 'react'

/** Asks for the comments once in each visit, and gives the way to do so again. */
export function useLoadComments(storyId: Facet<string>, isLoading: Facet<boolean>) {
  const actionsFacet = useSharedFacet(vantalActionsFacet)
  const hasAsked = useRef(false)
  const wasValid = useRef(false)
  useFacetEffect(
    (actions, storyId, isLoading, isActive, { isVantalWorldValid }) => {
      // Another screen has named another server meanwhile, and the game has forgotten the comments.
      if (wasValid.current && !isVantalWorldValid) hasAsked.current = false
      wasValid.current = isVantalWorldValid
      if (hasAsked.current || isLoading || !isActive) return
      hasAsked.current = true
      actions.fetchStoryComments(storyId)
    },
    [],
    [actionsFacet, storyId, isLoading, useRouteIsActive(), useSharedFacet(vantalDataFacet)],
  )
  return useFacetCallback(
    (actions, storyId) => () => actions.fetchStoryComments(storyId),
    [],
    [actionsFacet, storyId],
  )
}
