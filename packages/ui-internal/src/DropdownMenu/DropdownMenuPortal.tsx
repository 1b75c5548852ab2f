import { createPortal, useFacetUnwrap, type FacetProp } from '@pallix/vessa'
import type { ReactElement, RefObject } from 'react'

export interface DropdownMenuPortalProps {
  when: FacetProp<boolean>
  content: ReactElement
  containerRef: RefObject<HTMLElement>
}

/** Draws its content in another element of the page, while it is wanted. */
export function DropdownMenuPortal({ when, content, containerRef }: DropdownMenuPortalProps) {
  const isWanted = useFacetUnwrap(when) === true
  const container = isWanted ? containerRef.current : null
  return container && createPortal(content, container)
}
