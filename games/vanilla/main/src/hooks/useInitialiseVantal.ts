import { useRouteIsActive, useRouteParams } from '@pallix/router'
import { useFacetEffect, useFacetState, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalActionsFacet } from '@vanilla/engine'
import { useRef } from 'react'
import {
  fetchSettings,
  getSettingsRequest,
  nameServer,
  type SettingsRequest,
} from '../helper/storiesServer'

/**
 * For screens about the stories' settings: names the route's hosted server to the game and fetches its
 * settings, unless the screen before has just done so. It does so again when another screen has
 * fetched some meanwhile. The stories themselves begin with `useInitializeVantalFacets`.
 *
 * Returns whether the settings are those of the route's server.
 */
export function useInitialiseVantal(areFetched = false): Facet<boolean> {
  const request = useRef<SettingsRequest>()
  const [isNamed, setIsNamed] = useFacetState(false)
  useFacetEffect(
    (isActive, actions, { vantalId }) => {
      if (!isActive) return
      const last = getSettingsRequest()
      const isOwn = last === request.current || (areFetched && !request.current)
      if (!isOwn || last.vantalId !== vantalId) {
        actions.clearSettingsStatus()
        nameServer(actions, vantalId)
        fetchSettings(actions, vantalId)
      }
      request.current = getSettingsRequest()
      setIsNamed(true)
    },
    [areFetched, setIsNamed],
    [
      useRouteIsActive(),
      useSharedFacet(vantalActionsFacet),
      useRouteParams<{ vantalId?: string }>(),
    ],
  )
  return isNamed
}
