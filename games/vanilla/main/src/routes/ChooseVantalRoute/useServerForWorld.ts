import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import { createNewWorldFacet, vantalWorldUploaderFacet, worldEditorFacet } from '@vanilla/engine'
import { isEditingWorld, usePreviewVantalCreation } from '../../hooks'

/**
 * Makes a preview server, and gives it to the world that waits for one. `isPlaced` is true once that
 * is done and the player is on the way to another screen.
 */
export function useServerForWorld() {
  const { goBack } = useRouterAPI()
  const [isPlaced, setIsPlaced] = useFacetState(false)
  const creation = useSharedFacet(createNewWorldFacet)
  const editor = useSharedFacet(worldEditorFacet)

  const placeWorld = useFacetCallback(
    (creation, editor, uploader) => (vantalId: string) => {
      if (creation.inWorldCreation) {
        setIsPlaced(true)
        creation.createWorldOnPreviewVantal(vantalId)
      } else if (isEditingWorld(editor)) {
        uploader.setPreviewVantalForUpload(vantalId)
      } else {
        // With the last subscription used, the screen would say that there is none.
        setIsPlaced(true)
        goBack()
      }
    },
    [setIsPlaced, goBack],
    [creation, editor, useSharedFacet(vantalWorldUploaderFacet)],
  )
  const { create, ...flow } = usePreviewVantalCreation(placeWorld)
  const confirm = useFacetCallback(
    (creation, editor) => () => void create(creation.inWorldCreation || isEditingWorld(editor)),
    [create],
    [creation, editor],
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
