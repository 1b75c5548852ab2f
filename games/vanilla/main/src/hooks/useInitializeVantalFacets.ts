import { useRouteIsActive } from '@pallix/router'
import { useFacetLayoutEffect, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalActionsFacet } from '@vanilla/engine'
import { useRef } from 'react'

/**
 * Tells the game which hosted server's stories a screen is about: as soon as it can be told, and
 * again when the screen comes back from under another one, which may have named another server. Call
 * it before any effect that asks the game for something of the server.
 */
export function useInitializeVantalFacets(vantalId: Facet<string | undefined>): void {
  const hasBeenActive = useRef(false)
  const named = useRef<{ vantalId?: string }>()
  // In this phase it comes before the effects of everything that the screen consists of.
  useFacetLayoutEffect(
    (actions, vantalId, isActive) => {
      if (hasBeenActive.current && !isActive) {
        named.current = undefined
        return
      }
      hasBeenActive.current = isActive
      if (named.current && named.current.vantalId === vantalId) return
      named.current = { vantalId }
      actions.init(vantalId)
    },
    [],
    [useSharedFacet(vantalActionsFacet), vantalId, useRouteIsActive()],
  )
}
