import { useRouterAPI } from '@pallix/router'
import type { ExportType } from '@vanilla/engine'
import { exportWorldPath } from '../../../helper/paths'
import { useLeaving, useStaying } from '../../../hooks'
import { useSaveQuestion, useSaveWorld } from './saving'
import type { Actions } from './useActions'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Opens the screen that exports what is open in the game: with the changes, or without them. */
export function useExport(worldId: string, type: ExportType, { act }: Actions) {
  const { push } = useRouterAPI()
  const save = useSaveWorld(worldId)
  const notify = useNotifyOfWorld()
  const leaving = useLeaving()
  const staying = useStaying()
  const { askAboutChanges, question } = useSaveQuestion()
  const exportWorld = () =>
    act(function* (editor) {
      const changes = yield* askAboutChanges(editor)
      if (changes === 'save') {
        yield* save(editor)
        notify('.notificationToasts.saved')
        // A notice that has come meanwhile is answered first.
        yield staying
      }
      push(exportWorldPath(worldId, type))
      yield leaving()
      // Only now: the settings close for whoever is at them meanwhile. The export itself waits for the end.
      if (changes === 'discard') editor.loadWorld(worldId)
    })
  return { exportWorld, exportQuestion: question }
}
