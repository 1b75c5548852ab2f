import { useRef, type MutableRefObject } from 'react'
import { useRouteIsActive } from '@pallix/router'
import { useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet } from '@vanilla/engine'

/**
 * For the button that creates a world, which sets it. The button stays until the game opens the world
 * or says no, and what another press would do must wait until then.
 */
export function useIsCreatingWorld(): MutableRefObject<boolean> {
  const isCreating = useRef(false)
  const error = useFacetMap(
    ({ createWorldError }) => createWorldError,
    [],
    [useSharedFacet(createNewWorldFacet)],
  )
  useFacetEffect(
    (isActive) => {
      if (isActive) isCreating.current = false
    },
    [],
    [useRouteIsActive(), error],
  )
  return isCreating
}
