import { createContext } from 'react'
import type { ReactNode } from 'react'
import { collectionToClassName } from './collectionToClassName'
import { getCollectionStyleId } from './predicates'
import type { FilledCollection } from './types'
import { COLLECTION_STYLE_ID_PREFIX } from './vocabulary'

/** The style element of each collection that the page holds. Collections stay for its whole life. */
const styleElements = new Map<string, HTMLStyleElement>()

// The page file carries the rules of the game's main collections, so that no start-up waits for
// them. Where there is no page (the build makes those rules) there is nothing to take over.
if (typeof document !== 'undefined') {
  for (const style of Array.from(document.head.getElementsByTagName('style')))
    if (style.id.startsWith(COLLECTION_STYLE_ID_PREFIX))
      styleElements.set(style.id.slice(COLLECTION_STYLE_ID_PREFIX.length), style)
}

function registerCollection(collection: FilledCollection) {
  if (styleElements.has(collection.id)) return

  const style = document.createElement('style')
  style.id = getCollectionStyleId(collection.id)
  style.textContent = collectionToClassName(collection)

  for (const stale of Array.from(document.head.getElementsByTagName('style')))
    if (stale.id === style.id) document.head.removeChild(stale)
  document.head.appendChild(style)
  styleElements.set(collection.id, style)
}

export interface SemanticCollectionsManagerValue {
  /** Puts the collection's style rules into the page, once per collection id. */
  registerCollection: (collection: FilledCollection) => void
}

export const DEFAULT_SEMANTIC_COLLECTIONS_MANAGER_CONTEXT: SemanticCollectionsManagerValue = {
  registerCollection: () => {},
}

export const SemanticCollectionsManagerContext = createContext(
  DEFAULT_SEMANTIC_COLLECTIONS_MANAGER_CONTEXT,
)

const pageCollections: SemanticCollectionsManagerValue = { registerCollection }

/** Lets the token providers inside put their style rules into the page. */
export function SemanticCollectionsManager({ children }: { children?: ReactNode }) {
  return (
    <SemanticCollectionsManagerContext.Provider value={pageCollections}>
      {children}
    </SemanticCollectionsManagerContext.Provider>
  )
}
