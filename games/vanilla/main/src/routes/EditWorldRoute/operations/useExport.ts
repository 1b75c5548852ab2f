import { useRouterAPI } from '@pallix/router'
import { useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldEditorFacet, type ExportType } from '@vanilla/engine'
import { exportWorldPath } from '../../../helper/paths'
import { useEditor } from '../../../hooks'
import { useClearSaveState, useSaveQuestion, useSaveWorld } from './saving'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Opens the screen that exports what is open in the game: with the changes, or without them. */
export function useExport(worldId: string, type: ExportType) {
  const { push } = useRouterAPI()
  const save = useSaveWorld(worldId)
  const clearSaveState = useClearSaveState()
  const notify = useNotifyOfWorld()
  const openExport = () => push(exportWorldPath(worldId, type))

  const loadState = useEditor(({ loadWorldTaskState }) => loadWorldTaskState)
  const reloadAndExport = useFacetCoroutine(
    (editor) =>
      function* () {
        editor.loadWorld(worldId)
        yield loadState
        if (editor.loadWorldError == null) openExport()
      },
    [],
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
    discardAndGoOn: () => void reloadAndExport(),
  })
  return { exportWorld: begin, exportQuestion: question }
}
