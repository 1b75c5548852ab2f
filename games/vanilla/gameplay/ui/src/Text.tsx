import { isFacet, type Facet } from '@pallix/vessa'
import type { ReactNode, Ref } from 'react'

export interface TextProps {
  /** A facet of a text is bound to the page; anything else is placed inside as it comes. */
  children?: Facet<string> | ReactNode
  innerRef?: Ref<HTMLElement>
}

/** Text in a line. */
export function Text({ children, innerRef }: TextProps) {
  return (
    <fast-span ref={innerRef}>
      {isFacet(children) ? <fast-text text={children as Facet<string>} /> : children}
    </fast-span>
  )
}
