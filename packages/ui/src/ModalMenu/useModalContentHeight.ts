import type { RefObject } from 'react'
import { useSizeInPixelsFacet } from '@pallix/scaling'
import { DROPDOWN_ITEM_HEIGHT_REM } from '@pallix/ui-internal'
import { useFacetCallback, useFacetState, type Facet } from '@pallix/vessa'
import { getScrollParent } from '../Tooltip'

/**
 * A height for a list that does not fit: it ends in the middle of a row, which shows that there is
 * more. The height is only ever lowered. Call the function whenever the list may have changed.
 */
export function useModalContentHeight(listRef: RefObject<Element>): [Facet<string>, () => void] {
  const [maxHeight, setMaxHeight] = useFacetState('')
  const adapt = useFacetCallback(
    (rowHeight) => () => {
      const list = listRef.current
      const room = getScrollParent(list?.parentElement ?? null)?.getBoundingClientRect().height
      if (!list || room === undefined || room >= list.getBoundingClientRect().height) return
      const wholeRows = Math.max(1, Math.floor(room / rowHeight))
      setMaxHeight(`${(wholeRows - 0.5) * rowHeight}px`)
    },
    [listRef, setMaxHeight],
    [useSizeInPixelsFacet(DROPDOWN_ITEM_HEIGHT_REM)],
  )
  return [maxHeight, adapt]
}
