import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet } from '@vanilla/engine'
import { useIsEditingWorld, usePlaceWorld, usePreviewVantalCreation } from '../../hooks'

/**
 * Makes a preview server, and gives it to the world that waits for one. `isPlaced` is true once that
 * is done and the player is on the way to another screen.
 */
export function useServerForWorld() {
  const { goBack } = useRouterAPI()
  const { isPlaced, setIsPlaced, place } = usePlaceWorld()
  const creation = useSharedFacet(createNewWorldFacet)
  const isForWorld = useFacetMap(
    ({ inWorldCreation }, isEditing) => inWorldCreation || isEditing,
    [],
    [creation, useIsEditingWorld()],
  )
  const placeWorld = useFacetCallback(
    (isForWorld) => (vantalId: string) => {
      if (isForWorld) return place(vantalId)
      // With the last subscription used, the screen would say that there is none.
      setIsPlaced(true)
      goBack()
    },
    [place, setIsPlaced, goBack],
    [isForWorld],
  )
  const { create, ...flow } = usePreviewVantalCreation(placeWorld)
  const confirm = useFacetCallback(
    (isForWorld) => () => void create(isForWorld),
    [create],
    [isForWorld],
  )

  // The screen of the new world says what went wrong, and is where the player can try again.
  const hasFailed = useFacetMap(
    (isActive, isPlaced, { createOnVantalsError }) =>
      isActive && isPlaced && createOnVantalsError != null,
    [],
    [useRouteIsActive(), isPlaced, creation],
  )
  useFacetEffect(
    (hasFailed) => {
      if (hasFailed) goBack()
    },
    [goBack],
    [hasFailed],
  )
  return { ...flow, confirm, isPlaced }
}
