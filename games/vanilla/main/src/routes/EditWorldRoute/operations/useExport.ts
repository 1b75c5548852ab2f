import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { worldEditorFacet, type ExportType } from '@vanilla/engine'
import { exportWorldPath } from '../../../helper/paths'
import { useClearSaveState, useSaveQuestion, useSaveWorld } from './saving'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Opens the screen that exports what is open in the game: with the changes, or without them. */
export function useExport(worldId: string, type: ExportType) {
  const { push } = useRouterAPI()
  const save = useSaveWorld(worldId)
  const clearSaveState = useClearSaveState()
  const notify = useNotifyOfWorld()
  const openExport = () => push(exportWorldPath(worldId, type))

  const reload = useFacetCallback(
    (editor) => () => editor.loadWorld(worldId),
    [worldId],
    [useSharedFacet(worldEditorFacet)],
  )
  const { begin, question } = useSaveQuestion({
    goOn: openExport,
    saveAndGoOn: () =>
      void save(() => {
        clearSaveState()
        notify('.notificationToasts.saved')
        openExport()
      }),
    discardAndGoOn: () => {
      // The export itself waits for the end: meanwhile the game may close these settings.
      reload()
      openExport()
    },
  })
  return { exportWorld: begin, exportQuestion: question }
}
