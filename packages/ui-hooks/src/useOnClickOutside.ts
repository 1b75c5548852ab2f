import type { RefObject } from 'react'
import type { FacetProp } from '@pallix/vessa'
import { useFacetEffect, useFacetWrap } from '@pallix/vessa'

/** Calls back for each click outside the element, while it is open. */
export function useOnClickOutside(
  ref: RefObject<Element>,
  callback: (event: MouseEvent) => void,
  isOpen: FacetProp<boolean> = true,
): void {
  useFacetEffect(
    (isListening) => {
      if (!isListening) return
      const onClick = (event: MouseEvent) => {
        // The target of a click in a document is a node of it.
        if (!ref.current?.contains(event.target as Node)) callback(event)
      }
      // Captured, because elements may keep their clicks to themselves.
      document.addEventListener('click', onClick, true)
      return () => document.removeEventListener('click', onClick, true)
    },
    [ref, callback],
    [useFacetWrap(isOpen)],
  )
}
