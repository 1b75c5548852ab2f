import { FocusOrigin, useFocusTreeAPI, useSetFocusedId } from '@pallix/gamepad-visual'
import { useCallback, type MutableRefObject } from 'react'

/** Answers an arrow that always leads to this item, however it stands, while that can be focused. */
export function useWayTo(nodeId: MutableRefObject<number | undefined>): () => boolean {
  const api = useFocusTreeAPI()
  const setFocusedId = useSetFocusedId()
  return useCallback(() => {
    const id = nodeId.current
    if (id === undefined || !api.current.isFocusable(id)) return false
    setFocusedId(id, false, FocusOrigin.FocusInput)
    return true
  }, [nodeId, api, setFocusedId])
}
