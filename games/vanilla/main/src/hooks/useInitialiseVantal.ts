import { useRouteIsActive, useRouteParams } from '@pallix/router'
import { useFacetEffect, useFacetState, useSharedFacet, type Facet } from '@pallix/vessa'
import { FetchStatus, vantalActionsFacet, vantalStoriesSettingsFacet } from '@vanilla/engine'
import { useRef } from 'react'

/**
 * Names the hosted server of the route to the game and asks for its stories settings, unless the
 * screen before has just done so. It asks again when the screen comes back from under another one
 * that has asked meanwhile, for those may be the settings of another server.
 *
 * Returns whether the game has been told.
 */
export function useInitialiseVantal(hasSettings = false): Facet<boolean> {
  const isKnown = useRef(hasSettings)
  const [isNamed, setIsNamed] = useFacetState(hasSettings)
  useFacetEffect(
    (isActive, actions, { currentFetchState }, { vantalId }) => {
      if (!isActive) {
        if (currentFetchState === FetchStatus.InProgress) isKnown.current = false
        return
      }
      if (isKnown.current) return
      isKnown.current = true
      actions.clearSettingsStatus()
      actions.init(vantalId)
      actions.fetchSettings(vantalId)
      setIsNamed(true)
    },
    [setIsNamed],
    [
      useRouteIsActive(),
      useSharedFacet(vantalActionsFacet),
      useSharedFacet(vantalStoriesSettingsFacet),
      useRouteParams<{ vantalId?: string }>(),
    ],
  )
  return isNamed
}
