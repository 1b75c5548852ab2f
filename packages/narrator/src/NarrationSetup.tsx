import { useEffect, useMemo, useRef, type ReactNode } from 'react'
import {
  NO_VALUE,
  useFacetEffect,
  useFacetRef,
  useFacetUnwrap,
  useFacetWrap,
  type FacetProp,
  type NoValue,
} from '@pallix/vessa'
import {
  DEFAULT_PROFANITY_CONTEXT,
  NarrationDriverProvider,
  NarrationEnabledProvider,
  resetNarrationContext,
  type NarrationDriver,
  type ProfanityContext,
} from './driver'
import {
  NARRATION_SEPARATOR,
  constructNarration,
  createNarrationTree,
  dropEmptyParts,
  getAncestry,
  getAncestryDifference,
  valueOf,
  type NarrationTree,
  type ReadPath,
} from './narrationTree'

/** The screen reader behind the narration. */
export interface NarrationSetupDriver {
  read: (
    text: string,
    profanityFilterContext: ProfanityContext,
    interruptible: boolean,
    required: boolean,
    playInBackground: boolean,
  ) => void
  clear: () => void
}

export interface NarrationSetupProps {
  /** Rendered once `disabled` has a value. */
  children?: ReactNode
  driver: NarrationSetupDriver
  /** Nothing is said while this is true. */
  disabled?: FacetProp<boolean>
  /** Whether the reader is silent; only the queue asks. */
  isIdle?: FacetProp<boolean>
  /** Reads wait for the one before them instead of going out at once. */
  shouldUseQueueSystem?: boolean
  /** Whether a new read throws away the waiting ones; only the queue asks. */
  shouldInterrupt?: FacetProp<boolean>
  /** Whether the player has moved on or pressed something since that time, by `performance.now`. */
  hasPlayerActedSince?: (time: number) => boolean
  /** A tree to look into from outside. */
  narrationTree?: NarrationTree
}

/** The narration of a page: its tree, what was said last, and the way to the screen reader. */
export function NarrationSetup({
  children,
  driver,
  disabled: disabledProp = false,
  isIdle = true,
  shouldUseQueueSystem = false,
  shouldInterrupt = false,
  hasPlayerActedSince = always,
  narrationTree,
}: NarrationSetupProps) {
  const disabledFacet = useFacetWrap(disabledProp)
  const disabled = useFacetUnwrap(disabledFacet)
  const ownTree = useMemo(createNarrationTree, [])
  const tree = narrationTree ?? ownTree
  const dispatch = useDispatch(shouldUseQueueSystem, isIdle, shouldInterrupt)

  // One record for the page's life: it must not change identity with what it looks up here.
  const surroundings = { driver, disabledFacet, dispatch, hasPlayerActedSince }
  const latest = useRef(surroundings)
  latest.current = surroundings

  const { narration, reset } = useMemo(() => createNarration(tree, latest), [tree])

  useEffect(() => {
    if (disabled === true) latest.current.driver.clear()
  }, [disabled])

  if (disabled === NO_VALUE) return null
  return (
    <resetNarrationContext.Provider value={reset}>
      <NarrationDriverProvider value={narration}>
        <NarrationEnabledProvider value={!disabled}>{children}</NarrationEnabledProvider>
      </NarrationDriverProvider>
    </resetNarrationContext.Provider>
  )
}

const always = () => true

type Task = () => void

interface Surroundings {
  driver: NarrationSetupDriver
  disabledFacet: { get: () => boolean | NoValue }
  dispatch: (task: Task) => void
  hasPlayerActedSince: (time: number) => boolean
}

/** Milliseconds: of what is cut off sooner, hardly more than the first words were heard. */
const HEARING_TIME = 2000

function createNarration(tree: NarrationTree, latest: { current: Surroundings }) {
  const previousAncestryRef: { current: string[] } = { current: [] }
  // All the texts of the path, not only those that were said: the next read is compared with these.
  let previousTexts: string[] = []
  // The same for the last read that was not cut off at once.
  let heard: ReadPath = { path: [], texts: [] }
  let saidAt = -Infinity
  let lastId = 0

  const isEnabled = () => latest.current.disabledFacet.get() === false

  /**
   * A screen that is still coming together moves the focus and changes its texts by itself. Players who
   * move on sooner know the way, and those who are moved must still hear where to.
   */
  const isCutOff = () =>
    performance.now() - saidAt < HEARING_TIME && !latest.current.hasPlayerActedSince(saidAt)

  /** What is to be said for a node now, or nothing when it has gone. Remembers its path. */
  function narrate(id: string): string | undefined {
    const node = tree.get(id)
    if (!node) return undefined
    const path = getAncestry(tree, id)
    const texts = constructNarration(tree, path)
    if (!isCutOff()) heard = { path: previousAncestryRef.current, texts: previousTexts }
    previousAncestryRef.current = path
    previousTexts = texts
    const text = getAncestryDifference(tree, { path, texts }, heard).join(NARRATION_SEPARATOR)
    const suffix = valueOf(node.getSuffix)
    return suffix === '' ? text : text + NARRATION_SEPARATOR + suffix
  }

  function narrateControl(id: string) {
    const text = narrate(id)
    if (text !== undefined) saidAt = performance.now()
    return text
  }

  /** For a text that has changed on the path read last. If that was cut off, all of it is said again. */
  function narrateChange(id: string) {
    const path = previousAncestryRef.current
    const lastRead = path[path.length - 1]
    return narrate(isCutOff() && tree.has(lastRead) ? lastRead : id)
  }

  function request(
    getText: () => string | undefined,
    profanityFilterContext = DEFAULT_PROFANITY_CONTEXT,
    interruptible = true,
    required = false,
    playInBackground = false,
  ) {
    if (!isEnabled()) return
    latest.current.dispatch(() => {
      const text = getText()
      if (text === undefined) return
      const { driver } = latest.current
      const spoken = dropEmptyParts(text)
      driver.read(spoken, profanityFilterContext, interruptible, required, playInBackground)
    })
  }

  const narration: NarrationDriver = {
    previousAncestryRef,
    narrationTree: tree,
    pendingReads: new Set(),
    generateId: () => String(lastId++),
    readById: (id, ...options) => request(() => narrateControl(id), ...options),
    readChange: (id) => request(() => narrateChange(id)),
    readText: (text, ...options) => request(() => text, ...options),
    clear: () => {
      if (isEnabled()) latest.current.driver.clear()
    },
  }
  const reset = () => {
    previousTexts = []
    saidAt = -Infinity
  }
  return { narration, reset }
}

/** Runs reads at once or, with the queue, one after the other as the reader falls silent. */
function useDispatch(
  shouldUseQueueSystem: boolean,
  isIdle: FacetProp<boolean>,
  shouldInterrupt: FacetProp<boolean>,
): (task: Task) => void {
  const queue = useRef<{ run: Task; itemShouldInterrupt: boolean }[]>([])
  const idleFacet = useFacetWrap(isIdle)
  const idle = useFacetRef(idleFacet, true)
  const interrupt = useFacetRef(useFacetWrap(shouldInterrupt), false)

  const { advance, enqueue } = useMemo(() => {
    const advance = () => {
      while (queue.current.length > 0 && (idle.current || queue.current[0].itemShouldInterrupt)) {
        queue.current.shift()?.run()
      }
    }
    const enqueue = (run: Task) => {
      const item = { run, itemShouldInterrupt: interrupt.current }
      if (item.itemShouldInterrupt) queue.current = [item]
      else queue.current.push(item)
      advance()
    }
    return { advance, enqueue }
  }, [idle, interrupt])

  useFacetEffect(advance, [advance], [idleFacet])
  return shouldUseQueueSystem ? enqueue : runNow
}

const runNow = (task: Task) => task()
