import { isFocusable, isRoot } from '../predicates'
import { FocusTreeNodeType, type FocusTree, type FocusTreeNode } from '../types'

/** For use while hunting a bug: reports a focusable node that no element shows. */
export function handleMissingRefErrors(node: FocusTreeNode): void {
  if (isRoot(node) || !isFocusable(node) || node.ref) return
  const name = `${FocusTreeNodeType[node.type]} ${node.alias ?? ''}#${node.id}`
  console.log(node)
  console.error(
    `${name} doesn't have a ref, provide one to it and link the ref to a real DOM element to fix this`,
  )
}

/**
 * Called with each node before it is stored: the place for checks such as `handleMissingRefErrors`.
 * The pages run none, since landmarks are put while they render and get their elements later.
 */
export function handleTreeStateErrors(_node: FocusTreeNode, _tree: FocusTree): void {}
