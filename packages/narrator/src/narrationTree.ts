import { NO_VALUE, type NoValue } from '@pallix/vessa'

/** Gives a text when it is read; a text that has not arrived counts as empty. */
export type GetNarrationText = () => string | NoValue

/** What one control or context says, and under which other node it hangs. */
export interface NarrationNode {
  parentNarrationId: string
  /** Taken before `getText`. */
  text?: string
  getText?: GetNarrationText
  /** Said after everything else when this very node is read: its input hints. */
  getSuffix?: GetNarrationText
}

/** All nodes of a page by id, changed in place. */
export type NarrationTree = Map<string, NarrationNode>

export const ROOT_NARRATION_ID = 'root'
export const NARRATION_SEPARATOR = ' . '

/** Puts together what is said in one go, with a pause between two parts. Empty parts are left out. */
export const joinNarration = (...parts: readonly (string | false | null | undefined)[]): string =>
  parts.filter(Boolean).join(NARRATION_SEPARATOR)

/** A part without words makes no pause of its own: of several separators in a row, one stays. */
export const dropEmptyParts = (text: string): string => text.replace(/ \.\s*(?= \.( |$))/g, '')

export const createNarrationTree = (): NarrationTree =>
  new Map([[ROOT_NARRATION_ID, { parentNarrationId: '', text: '' }]])

/** The ids from the root, or from the highest ancestor still there, down to the node. */
export function getAncestry(tree: NarrationTree, id: string): string[] {
  const path: string[] = []
  let current = id
  for (let node = tree.get(current); node; node = tree.get(current)) {
    path.unshift(current)
    current = node.parentNarrationId
  }
  return path
}

/** The texts of a path; nodes that say nothing are left out. */
export function constructNarration(tree: NarrationTree, path: string[]): string[] {
  return path.map((id) => textOf(tree.get(id))).filter((text) => text !== '')
}

function textOf(node: NarrationNode | undefined): string {
  return (node?.text ?? valueOf(node?.getText)).trim()
}

export function valueOf(getText: GetNarrationText | undefined): string {
  const text = getText?.()
  return text === undefined || text === NO_VALUE ? '' : text
}

/** A path as it was read: its node ids and the texts that these gave. */
export interface ReadPath {
  path: string[]
  texts: string[]
}

/** The texts that are worth saying after what was said before. */
export function getAncestryDifference(
  tree: NarrationTree,
  current: ReadPath,
  previous: ReadPath,
): string[] {
  if (previous.texts.length === 0) return current.texts
  if (!isBeginningOf(current.texts, previous.texts)) {
    return current.texts.slice(firstDifference(current.texts, previous.texts))
  }
  // The words alone show nothing new. On the same way through the tree, the control was read again
  // or focus went up to a context; elsewhere, a neighbour has the same words and must be heard.
  if (isBeginningOf(current.path, previous.path)) return current.texts.slice(-1)
  return constructNarration(tree, current.path.slice(firstDifference(current.path, previous.path)))
}

function firstDifference(a: string[], b: string[]): number {
  let index = 0
  while (index < a.length && index < b.length && a[index] === b[index]) index++
  return index
}

const isBeginningOf = (a: string[], b: string[]): boolean => firstDifference(a, b) === a.length
