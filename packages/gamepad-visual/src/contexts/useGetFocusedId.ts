import { useCallback, useContext } from 'react'
import { NO_VALUE } from '@pallix/vessa'
import { isFocusable, type FocusIdentity } from '@pallix/navigation-focus-tree'
import { focusedIdContext } from './focus'
import { useFocusTreeAPI } from './focusTreeAPI'

/** A getter of the focused node's alias, or of its number when it has no alias. */
export function useGetFocusedId(): () => FocusIdentity | undefined {
  const focusedId = useContext(focusedIdContext)
  const api = useFocusTreeAPI()
  return useCallback(() => {
    const identity = focusedId.get()
    const node = identity === NO_VALUE ? undefined : api.current.getElement(identity)
    return node && ((isFocusable(node) && node.alias) || node.id)
  }, [focusedId, api])
}
