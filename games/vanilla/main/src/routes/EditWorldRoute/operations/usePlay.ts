import { find } from '@pallix/gameface-hacks'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { localWorldListFacet, telemetryFacet, worldEditorFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { useStartLocalWorldWithPrerequisites } from '../../../hooks'
import { SCREEN } from '../telemetry'
import { useClearSaveState, useSaveWorld } from './saving'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Saves what has been changed, without a question, and starts the world. */
export function usePlay(worldId: string) {
  const reportButton = useButtonTelemetry()
  const save = useSaveWorld(worldId)
  const clearSaveState = useClearSaveState()
  const notify = useNotifyOfWorld()
  const start = useStartLocalWorldWithPrerequisites()
  const startWorld = useFacetCallback(
    ({ localWorlds }) =>
      () => {
        const world = find(localWorlds, ({ id }) => id === worldId)
        if (world) start(world)
      },
    [worldId, start],
    [useSharedFacet(localWorldListFacet)],
  )
  return useFacetCallback(
    (editor, telemetry) => () => {
      reportButton({ screen: SCREEN, button: 'Play' })
      if (!editor.worldHasBeenModified) {
        telemetry.discardTrackedOptions()
        startWorld()
        return
      }
      telemetry.fireEventOptionsChanged(SCREEN)
      void save(() => {
        notify('.notificationToasts.saved')
        clearSaveState()
        startWorld()
      })
    },
    [reportButton, startWorld, save, notify, clearSaveState],
    [useSharedFacet(worldEditorFacet), useSharedFacet(telemetryFacet)],
  )
}
