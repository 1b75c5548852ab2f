import { renderOrvaneFormattingCodes } from '@pallix/formatting-codes-renderer'
import { useFacetEffect, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { useRef } from 'react'

/** Fills the element that takes the reference with game text; its codes become coloured runs. */
export function useFormattingCodes(text: FacetProp<string>) {
  const element = useRef<HTMLElement>(null)
  useFacetEffect(
    (text) => {
      if (!element.current) return
      // Without the view's inline layout every run would stand on a line of its own.
      element.current.setAttribute('cohinline', '')
      return renderOrvaneFormattingCodes(String(text), element.current)
    },
    [],
    [useFacetWrap(text)],
  )
  return element
}
