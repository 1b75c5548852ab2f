import type { ReactNode } from 'react'
import { isFacet, type Facet } from '@pallix/vessa'

/** What an element shows: a facet of a text is bound to the page, anything else stands as it is. */
export const contentOf = (children: ReactNode | Facet<string>) =>
  // Nothing else that can stand between tags is a facet.
  isFacet(children) ? <fast-text text={children as Facet<string>} /> : children
