/*
 * Starts the world from its settings, as one action. Changed settings are reported, saved and
 * announced first, while for an unchanged world the gathered options are forgotten. Then the world
 * is looked up by its id in the local list and handed to the shared start.
 */
import { find } from '@pallix/gameface-hacks'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { localWorldListFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { useCallback } from 'react'
import { ask, useStartLocalWorldWithPrerequisites, useStaying } from '../../../hooks'
import { SCREEN, useForgetOptions, useReportOptions } from '../telemetry'
import { useSaveWorld } from './saving'
import type { Actions } from './useActions'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Saves what has been changed, without a question, and starts the world. */
export function usePlay(worldId: string, { act }: Actions) {
  const reportButton = useButtonTelemetry()
  const reportOptions = useReportOptions()
  const forgetOptions = useForgetOptions()
  const save = useSaveWorld(worldId)
  const notify = useNotifyOfWorld()
  const staying = useStaying()
  const start = useStartLocalWorldWithPrerequisites()
  const findWorld = useFacetCallback(
    ({ localWorlds }) =>
      () =>
        find(localWorlds, ({ id }) => id === worldId),
    [worldId],
    [useSharedFacet(localWorldListFacet)],
    null,
  )
  return useCallback(
    () =>
      act(function* (editor) {
        reportButton({ screen: SCREEN, button: 'Play' })
        if (editor.worldHasBeenModified) {
          reportOptions()
          yield* save(editor)
          notify('.notificationToasts.saved')
          // A notice that has come meanwhile is answered first.
          yield staying
        } else {
          forgetOptions()
        }
        // Looked up after the save, not at the press. If the list does not have the world, the
        // action ends without a start.
        const world = findWorld()
        // The action lasts until the start is over, and `finally` tells of that after a failure
        // too; otherwise the action would wait on.
        if (world) yield ask((onEnd) => void start(world).finally(onEnd))
      }),
    [act, reportButton, reportOptions, forgetOptions, save, notify, staying, findWorld, start],
  )
}
