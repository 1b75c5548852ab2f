import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetState } from '@pallix/vessa'
import { useForgetOptions } from '../telemetry'
import { useClearSaveState, useIsBackLocked, useSaveQuestion, useSaveWorld } from './saving'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Back to where the player came from, with a question if anything has been changed. */
export function useLeave(worldId: string) {
  const { goBack } = useRouterAPI()
  const [isLeaving, setIsLeaving] = useFacetState(false)
  const save = useSaveWorld(worldId)
  const clearSaveState = useClearSaveState()
  const notify = useNotifyOfWorld()
  const forgetOptions = useForgetOptions()
  const { begin, question } = useSaveQuestion({
    goOn: () => {
      forgetOptions()
      goBack()
    },
    saveAndGoOn: () =>
      void save(() => {
        clearSaveState()
        notify('.notificationToasts.saved')
        goBack()
      }),
    discardAndGoOn: goBack,
    onClose: () => setIsLeaving(false),
  })
  const leave = useFacetCallback(
    (isLocked) => () => {
      if (isLocked) return
      setIsLeaving(true)
      begin()
    },
    [setIsLeaving, begin],
    [useIsBackLocked()],
  )
  return { leave, isLeaving, leaveQuestion: question }
}
