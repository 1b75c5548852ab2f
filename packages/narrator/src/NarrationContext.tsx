import { useContext, useRef, type ReactNode } from 'react'
import { useFacetWrap, type FacetProp, type NoValue } from '@pallix/vessa'
import { narrationContextContext, useNarrationDriver } from './driver'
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

export interface NarrationEntryProps {
  children?: ReactNode
  /** Is told whether focus comes from elsewhere in the surrounding context, which has been said then. */
  getText: (isFromNear: boolean) => string | NoValue
}

/** The same for words that may change: they are said when focus comes in, and not with each control. */
export function NarrationEntry({ children, getText }: NarrationEntryProps) {
  const { previousAncestryRef } = useNarrationDriver()
  const surroundingId = useContext(narrationContextContext)
  const ownId = useRef('')
  const id = useNarrationPutNode(() => {
    const previous = previousAncestryRef.current
    const wasAtControlInside = previous.slice(0, -1).includes(ownId.current)
    return wasAtControlInside ? '' : getText(previous.includes(surroundingId))
  })
  ownId.current = id
  return <narrationContextContext.Provider value={id}>{children}</narrationContextContext.Provider>
}
