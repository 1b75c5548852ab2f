import { useFacetCallback, useFacetEffect, useFacetState, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet, vantalWorldUploaderFacet } from '@vanilla/engine'
import { useIsEditingWorld } from './useEditedWorld'
import { useIsPlayerHere } from './useIsPlayerHere'

/**
 * Gives a preview server the world that the player has come with. `isPlaced` is true from then on: the game
 * can take its time to lead on, and another choice would make another world.
 */
export function usePlaceWorld() {
  const [isPlaced, setIsPlaced] = useFacetState(false)
  const place = useFacetCallback(
    (isEditing, uploader, creation) => (vantalId: string) => {
      if (isEditing) uploader.setPreviewVantalForUpload(vantalId)
      else creation.createWorldOnPreviewVantal(vantalId)
      setIsPlaced(true)
    },
    [setIsPlaced],
    [
      useIsEditingWorld(),
      useSharedFacet(vantalWorldUploaderFacet),
      useSharedFacet(createNewWorldFacet),
    ],
  )
  // Who comes back to the screen finds it as it was before.
  useFacetEffect(
    (isHere) => {
      if (isHere) setIsPlaced(false)
    },
    [setIsPlaced],
    [useIsPlayerHere()],
  )
  return { isPlaced, setIsPlaced, place }
}
