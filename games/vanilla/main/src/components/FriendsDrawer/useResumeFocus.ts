import { useContext, useRef, type RefObject } from 'react'
import { focusedIdContext, useFocusTreeAPI, useSetFocusedId } from '@pallix/gamepad-visual'
import { FocusTreeNodeType } from '@pallix/navigation-focus-tree'
import { useRouteIsActive } from '@pallix/router'
import { useFacetEffect, type Facet } from '@pallix/vessa'

/**
 * Whoever comes back to the open drawer, from a friend's profile or a dialog, goes on from the item
 * that led there.
 */
export function useResumeFocus(panel: RefObject<Element>, isOpen: Facet<boolean>) {
  const tree = useFocusTreeAPI()
  const setFocusedId = useSetFocusedId()
  const isAway = useRef(false)
  const lastItem = useRef<number>()
  useFacetEffect(
    (focusedId, isRouteActive, isOpen) => {
      // On the way out, the page as a whole holds the focus for a moment.
      const node = tree.current.getElement(focusedId)
      const item = node?.type === FocusTreeNodeType.ITEM ? node : undefined
      const isElsewhere = !isRouteActive || (item && !panel.current?.contains(item.ref)) === true
      const isBack = isAway.current && !isElsewhere
      isAway.current = isOpen && isElsewhere
      if (!isOpen) {
        lastItem.current = undefined
      } else if (isBack && lastItem.current !== undefined) {
        // Everybody has to hear first where the focus is now.
        const timer = setTimeout(setFocusedId, 0, lastItem.current)
        return () => clearTimeout(timer)
      } else if (item && !isElsewhere) {
        // Not by its name, which counts the places of a list.
        lastItem.current = item.id
      }
      return undefined
    },
    [tree, setFocusedId, panel],
    [useContext(focusedIdContext), useRouteIsActive(), isOpen],
  )
}
