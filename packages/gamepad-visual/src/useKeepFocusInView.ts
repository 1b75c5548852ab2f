import { useEffect, useLayoutEffect, type RefObject } from 'react'
import { isFocusable } from '@pallix/navigation-focus-tree'
import { useFocusTreeAPI } from './contexts/focusTreeAPI'
import { useGetFocusedId } from './contexts/useGetFocusedId'

/** For what comes late into a list: where it pushes down what holds focus, the list scrolls along. */
export function useKeepFocusInView(newcomer: RefObject<Element>): void {
  const api = useFocusTreeAPI()
  const getFocusedId = useGetFocusedId()
  useLayoutEffect(() => {
    const id = getFocusedId()
    const node = id === undefined ? undefined : api.current.getElement(id)
    const focused = node && isFocusable(node) ? node.ref : undefined
    if (!focused || !newcomer.current) return
    const place = newcomer.current.compareDocumentPosition(focused)
    if (place & Node.DOCUMENT_POSITION_FOLLOWING) api.current.scrollIntoView()
  }, [api, getFocusedId, newcomer])
}

/**
 * For a whole screen that is shown (again): its focus is set before the screen has boxes to
 * measure, and the player may have scrolled away from the focused item before they left.
 */
export function useBringFocusIntoView(isDisplayed: boolean): void {
  const api = useFocusTreeAPI()
  useEffect(() => {
    if (isDisplayed) api.current.scrollIntoView()
  }, [api, isDisplayed])
}
