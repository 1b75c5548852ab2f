import { useContext, useEffect, useMemo, useRef } from 'react'
import { isFacet, type FacetProp } from '@pallix/vessa'
import { narrationContextContext, useNarrationDriver, useShouldNarrateOnTextChange } from './driver'
import type { GetNarrationText, NarrationNode } from './narrationTree'
import { usePendingRead } from './usePendingRead'

/** What a control says: a text, a facet of one, or a function asked when the control is read. */
export type NarrationText = FacetProp<string> | GetNarrationText

/**
 * Gives the component a node under the current narration context, for as long as it is mounted, and
 * returns the node's id. A node on the path that was read last is read again when its text changes,
 * and a control that was read before it had a name is read once it has one.
 */
export function useNarrationPutNode(text: NarrationText, getSuffix?: GetNarrationText): string {
  return useNarrationNode(text, getSuffix, useShouldNarrateOnTextChange())
}

export function useNarrationNode(
  text: NarrationText,
  getSuffix: GetNarrationText | undefined,
  shouldNarrateOnTextChange: boolean,
): string {
  const driver = useNarrationDriver()
  const parentNarrationId = useContext(narrationContextContext)
  const { schedule, prevent } = usePendingRead()
  const id = useMemo(() => driver.generateId(), [driver])
  const node = useMemo<NarrationNode>(() => ({ parentNarrationId }), [parentNarrationId])

  // What has been read meanwhile is what the player is at now, and must stay the last word. What is
  // about to be read says the new text itself, or tells of something newer, and must not be cut off.
  const isWorthReading = () =>
    driver.previousAncestryRef.current.includes(id) && driver.pendingReads.size === 0
  const setText = (next: string) => {
    const previous = node.text
    node.text = next
    const path = driver.previousAncestryRef.current
    // Who has the focus was read without a name, if the name arrives only now.
    const isNamedLate = previous === undefined && next !== '' && path[path.length - 1] === id
    const hasChanged = previous !== undefined && previous !== next && shouldNarrateOnTextChange
    if (!(isNamedLate || hasChanged) || !isWorthReading()) return
    // One read says what the text has become, however often it changes before.
    prevent()
    schedule(() => isWorthReading() && driver.readChange(id))
  }
  const latestSetText = useRef(setText)
  latestSetText.current = setText

  const facet = isFacet(text) ? text : undefined
  if (typeof text === 'function') {
    delete node.text
    node.getText = text
  } else {
    delete node.getText
    if (typeof text === 'string') setText(text)
  }
  node.getSuffix = getSuffix

  // Already now: effects run from the inside out, so a child may want to read before our effect.
  driver.narrationTree.set(id, node)

  useEffect(() => {
    const { narrationTree } = driver
    narrationTree.set(id, node)
    const stop = facet?.observe((value) => latestSetText.current(value))
    return () => {
      stop?.()
      prevent()
      narrationTree.delete(id)
    }
  }, [driver, id, node, facet, prevent])

  return id
}
