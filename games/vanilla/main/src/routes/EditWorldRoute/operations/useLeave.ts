/*
 * Makes the callback of the back button and the question that can come with it. A press marks the
 * screen as leaving, settles the changes and leads back, and since it runs through `actOnWayBack`,
 * presses made through `act` meanwhile do nothing.
 */
import { useFacetCallback, useFacetState } from '@pallix/vessa'
import { useForgetOptions } from '../telemetry'
import { useIsBackLocked, useSaveQuestion, useSaveWorld } from './saving'
import type { Actions } from './useActions'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Back to where the player came from, with a question if anything has been changed. */
export function useLeave(worldId: string, { actOnWayBack, leave }: Actions) {
  const [isLeaving, setIsLeaving] = useFacetState(false)
  const save = useSaveWorld(worldId)
  const notify = useNotifyOfWorld()
  const forgetOptions = useForgetOptions()
  // Closing the question takes the mark back, which enables the button that it disables in the
  // settings.
  const { askAboutChanges, question } = useSaveQuestion(() => setIsLeaving(false))
  const back = useFacetCallback(
    (isLocked) => () => {
      if (isLocked) return
      setIsLeaving(true)
      actOnWayBack(function* (editor) {
        const changes = yield* askAboutChanges(editor)
        // After 'save' or 'discard' the dialog has already dealt with the options.
        if (changes === 'none') forgetOptions()
        if (changes === 'save') {
          yield* save(editor)
          notify('.notificationToasts.saved')
        }
        yield* leave()
      })
    },
    [setIsLeaving, actOnWayBack, askAboutChanges, forgetOptions, save, notify, leave],
    [useIsBackLocked()],
  )
  return { back, isLeaving, leaveQuestion: question }
}
