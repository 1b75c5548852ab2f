import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import { createNewWorldFacet, vantalWorldUploaderFacet } from '@vanilla/engine'
import { useIsEditingWorld, usePreviewVantalCreation } from '../../hooks'

/**
 * Makes a preview server, and gives it to the world that waits for one. `isPlaced` is true once that
 * is done and the player is on the way to another screen.
 */
export function useServerForWorld() {
  const { goBack } = useRouterAPI()
  const [isPlaced, setIsPlaced] = useFacetState(false)
  const creation = useSharedFacet(createNewWorldFacet)
  const isEditing = useIsEditingWorld()

  const placeWorld = useFacetCallback(
    (creation, isEditing, uploader) => (vantalId: string) => {
      if (creation.inWorldCreation) {
        setIsPlaced(true)
        creation.createWorldOnPreviewVantal(vantalId)
      } else if (isEditing) {
        uploader.setPreviewVantalForUpload(vantalId)
      } else {
        // With the last subscription used, the screen would say that there is none.
        setIsPlaced(true)
        goBack()
      }
    },
    [setIsPlaced, goBack],
    [creation, isEditing, useSharedFacet(vantalWorldUploaderFacet)],
  )
  const { create, ...flow } = usePreviewVantalCreation(placeWorld)
  const confirm = useFacetCallback(
    (creation, isEditing) => () => void create(creation.inWorldCreation || isEditing),
    [create],
    [creation, isEditing],
  )

  // The screen of the new world says what went wrong, and is where the player can try again.
  const hasFailed = useFacetMap(
    (isPlaced, { createOnVantalsError }) => isPlaced && createOnVantalsError != null,
    [],
    [isPlaced, creation],
  )
  useFacetEffect(
    (hasFailed) => {
      if (hasFailed) goBack()
    },
    [goBack],
    [hasFailed],
  )

  // Who comes back to the screen finds it as it was before.
  useFacetEffect(
    (isActive) => {
      if (isActive) setIsPlaced(false)
    },
    [setIsPlaced],
    [useRouteIsActive()],
  )
  return { ...flow, confirm, isPlaced }
}
