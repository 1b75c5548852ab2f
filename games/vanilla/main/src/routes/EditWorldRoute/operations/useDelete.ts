import { useForgetOptions } from '../telemetry'
import type { Actions } from './useActions'
import { useNotifyOfWorld } from './useNotifyOfWorld'

/** Deletes the world. The player has been asked by then, and the game does not tell of an end. */
export function useDelete(worldId: string, { act, leave }: Actions) {
  const forgetOptions = useForgetOptions()
  const notify = useNotifyOfWorld()
  return () =>
    act(function* (_editor, operations) {
      operations.deleteWorld(worldId)
      forgetOptions()
      notify('.notificationToasts.deleted')
      yield* leave()
    })
}
