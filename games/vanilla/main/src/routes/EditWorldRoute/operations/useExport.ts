import { useRouterAPI } from '@pallix/router'
import type { ExportType } from '@vanilla/engine'
import { exportWorldPath } from '../../../helper/paths'
import { useLeaving } from '../../../hooks'
import { useSaveQuestion, useSaveWorld } from './saving'
import type { Actions } from './useActions'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Opens the screen that exports what is open in the game: with the changes, or without them. */
export function useExport(worldId: string, type: ExportType, { act }: Actions) {
  const { push } = useRouterAPI()
  const save = useSaveWorld(worldId)
  const notify = useNotifyOfWorld()
  const leaving = useLeaving()
  const { askAboutChanges, question } = useSaveQuestion()
  const exportWorld = () =>
    act(function* (editor) {
      const changes = yield* askAboutChanges(editor)
      if (changes === 'save') {
        yield* save(editor)
        notify('.notificationToasts.saved')
      } else if (changes === 'discard') {
        // The export itself waits for the end: meanwhile the game may close these settings.
        editor.loadWorld(worldId)
      }
      push(exportWorldPath(worldId, type))
      yield leaving()
    })
  return { exportWorld, exportQuestion: question }
}
