import { createContext, useContext, useLayoutEffect, useMemo } from 'react'
import type { ReactNode } from 'react'
import { EMPTY_SEMANTIC_TOKENS, getSemanticTokens } from './generateTokens'
import { SemanticCollectionsManagerContext } from './SemanticCollectionsManager'
import type { FilledCollection, SemanticTokens } from './types'

export interface SemanticTokensValue {
  /** The collection in scope; none outside every provider. */
  id: string | undefined
  tokens: SemanticTokens
}

export const DEFAULT_SEMANTIC_TOKENS_CONTEXT: SemanticTokensValue = {
  id: undefined,
  tokens: EMPTY_SEMANTIC_TOKENS,
}

export const SemanticTokensContext = createContext(DEFAULT_SEMANTIC_TOKENS_CONTEXT)

export interface SemanticTokensProviderProps {
  /** Without one, everything inside keeps the collection around this provider. */
  collection?: FilledCollection
  children?: ReactNode
}

/** Gives everything inside the colours, styles and sounds of a collection. */
export function SemanticTokensProvider({ collection, children }: SemanticTokensProviderProps) {
  const { registerCollection } = useContext(SemanticCollectionsManagerContext)
  const parent = useContext(SemanticTokensContext)
  const value = useMemo(
    () =>
      collection
        ? { id: collection.id, tokens: getSemanticTokens(collection, parent.tokens) }
        : parent,
    [collection, parent],
  )

  // In the layout phase, so that the first frame that shows the collection has its colours.
  useLayoutEffect(() => {
    if (collection) registerCollection(collection)
  }, [collection, registerCollection])

  return <SemanticTokensContext.Provider value={value}>{children}</SemanticTokensContext.Provider>
}
