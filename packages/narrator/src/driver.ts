import { createContext, useContext } from 'react'
import { ROOT_NARRATION_ID, type NarrationTree } from './narrationTree'

/** Which of the game's word filters a spoken text goes through. */
export interface ProfanityContext {
  outOfGame?: boolean
  inGame?: boolean
  inGameChat?: boolean
  inGameItem?: boolean
  inGameName?: boolean
}

export const DEFAULT_PROFANITY_CONTEXT: ProfanityContext = { outOfGame: true, inGame: true }

/** Milliseconds from asking for a read to the read, so that focus passing by says nothing. */
export const NARRATION_DEBOUNCE_DELAY = 200

/** How a text is read. What is left out takes its usual value. */
export type ReadOptions = [
  profanityFilterContext?: ProfanityContext,
  interruptible?: boolean,
  required?: boolean,
  playInBackground?: boolean,
]

/** Reads that have been asked for and wait for their moment. */
export type PendingReads = Set<ReturnType<typeof setTimeout>>

/** How components reach the narration of their page. */
export interface NarrationDriver {
  /** The node ids, root first, that the last read by id covered. */
  previousAncestryRef: { current: string[] }
  narrationTree: NarrationTree
  /** What is about to be said, apart from changes of what was said before. */
  pendingReads: PendingReads
  generateId: () => string
  /** Says what is new on the way from the root to this node. */
  readById: (id: string, ...options: ReadOptions) => void
  /** Says what this node, on the path of the last read by id, has become. */
  readChange: (id: string) => void
  readText: (text: string, ...options: ReadOptions) => void
  /** Stops what is being said. */
  clear: () => void
}

const narrationDriverContext = createContext<NarrationDriver>({
  previousAncestryRef: { current: [] },
  narrationTree: new Map(),
  pendingReads: new Set(),
  generateId: () => '0',
  readById: () => {},
  readChange: () => {},
  readText: () => {},
  clear: () => {},
})

export const NarrationDriverProvider = narrationDriverContext.Provider
export const useNarrationDriver = (): NarrationDriver => useContext(narrationDriverContext)

/** The node under which new nodes are put. */
export const narrationContextContext = createContext(ROOT_NARRATION_ID)

const shouldNarrateOnTextChangeContext = createContext(true)

/** Whether a node on the path last read is read again when its text changes. */
export const ShouldNarrateOnTextChangeContextProvider = shouldNarrateOnTextChangeContext.Provider
export const useShouldNarrateOnTextChange = (): boolean =>
  useContext(shouldNarrateOnTextChangeContext)

const narrationEnabledContext = createContext(true)

export const NarrationEnabledProvider = narrationEnabledContext.Provider
/** Whether the game reads the interface aloud. */
export const useNarrationEnabled = (): boolean => useContext(narrationEnabledContext)

/** Makes the next read by id say its whole path again. */
export const resetNarrationContext = createContext<() => void>(() => {})
