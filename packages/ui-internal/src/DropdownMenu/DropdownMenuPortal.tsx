import { createPortal, useFacetUnwrap, type FacetProp } from '@pallix/vessa'
import { useMemo, type ReactElement, type RefObject } from 'react'

export interface DropdownMenuPortalProps {
  when: FacetProp<boolean>
  content: ReactElement
  containerRef: RefObject<HTMLElement>
}

/** Draws its content in another element of the page, while it is wanted. */
export function DropdownMenuPortal({ when, content, containerRef }: DropdownMenuPortalProps) {
  const isWanted = useFacetUnwrap(when) === true
  const container = isWanted ? containerRef.current : null
  const portal = useMemo(() => container && createPortal(null, container), [container])
  // A new portal for each new content would draw all of it afresh, and lose the focus.
  return portal && { ...portal, children: content }
}
