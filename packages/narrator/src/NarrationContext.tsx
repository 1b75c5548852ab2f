import type { ReactNode } from 'react'
import { useFacetWrap, type FacetProp } from '@pallix/vessa'
import { narrationContextContext } from './driver'
import type { GetNarrationText } from './narrationTree'
import { useNarrationPutNode } from './useNarrationPutNode'

export interface NarrationContextProps {
  children?: ReactNode
  text?: FacetProp<string>
  /** Gives the text when it is read, in place of `text`. */
  getText?: GetNarrationText
}

/** Words said before those of the controls inside, when focus comes in from elsewhere. */
export function NarrationContext({ children, text = '', getText }: NarrationContextProps) {
  const textFacet = useFacetWrap(text)
  const id = useNarrationPutNode(getText ?? textFacet)
  return <narrationContextContext.Provider value={id}>{children}</narrationContextContext.Provider>
}
