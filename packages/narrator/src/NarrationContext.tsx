import { useContext, useRef, type ReactNode } from 'react'
import { useFacetWrap, type FacetProp } from '@pallix/vessa'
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

export interface NarrationReminderProps {
  children?: ReactNode
  getText: GetNarrationText
}

/**
 * Words that the surrounding context has begun with, for focus that comes back from elsewhere in it.
 */
export function NarrationReminder({ children, getText }: NarrationReminderProps) {
  const { previousAncestryRef } = useNarrationDriver()
  const surroundingId = useContext(narrationContextContext)
  const ownId = useRef('')
  const isWorthSaying = () => {
    const previous = previousAncestryRef.current
    const wasAtControlInside = previous.slice(0, -1).includes(ownId.current)
    return previous.includes(surroundingId) && !wasAtControlInside
  }
  const id = useNarrationPutNode(() => (isWorthSaying() ? getText() : ''))
  ownId.current = id
  return <narrationContextContext.Provider value={id}>{children}</narrationContextContext.Provider>
}
