import { useFacetLayoutEffect, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalActionsFacet } from '@vanilla/engine'
import { useRef } from 'react'
import { forgetServer, nameServer } from '../helper/storiesServer'

/**
 * Begins a visit to the stories of a hosted server: names it to the game, and has `useLoadStories`,
 * which comes after it, load everything anew. Screens about the settings alone begin with
 * `useInitialiseVantal`.
 */
export function useInitializeVantalFacets(vantalId: Facet<string | undefined>): void {
  const named = useRef<{ vantalId?: string }>()
  // In this phase it comes before the effects of everything that the screen consists of.
  useFacetLayoutEffect(
    (actions, vantalId) => {
      if (named.current && named.current.vantalId === vantalId) return
      named.current = { vantalId }
      forgetServer()
      nameServer(actions, vantalId)
    },
    [],
    [useSharedFacet(vantalActionsFacet), vantalId],
  )
}
