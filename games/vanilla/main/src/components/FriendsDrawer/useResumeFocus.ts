import { useContext, useRef } from 'react'
import {
  focusedIdContext,
  useFocusTreeAPI,
  useSetFocusedId,
  type FocusIdentity,
} from '@pallix/gamepad-visual'
import { FocusTreeNodeType } from '@pallix/navigation-focus-tree'
import { useRouteIsActive } from '@pallix/router'
import { useFacetEffect, type Facet } from '@pallix/vessa'

/** Whoever comes back from a friend's profile to the open drawer goes on from that friend. */
export function useResumeFocus(isOpen: Facet<boolean>) {
  const tree = useFocusTreeAPI()
  const setFocusedId = useSetFocusedId()
  const isAway = useRef(false)
  const lastItem = useRef<FocusIdentity>()
  useFacetEffect(
    (focusedId, isRouteActive, isOpen) => {
      const isBack = isAway.current && isRouteActive
      isAway.current = isOpen && !isRouteActive
      if (isBack && lastItem.current !== undefined) return void setFocusedId(lastItem.current)
      // On the way out, the page as a whole holds the focus for a moment.
      const isItem = tree.current.getElement(focusedId)?.type === FocusTreeNodeType.ITEM
      if (isOpen && isRouteActive && isItem) lastItem.current = focusedId
    },
    [tree, setFocusedId],
    [useContext(focusedIdContext), useRouteIsActive(), isOpen],
  )
}
