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
 * Sees every node before it is stored; the place to call a check like the one above. The pages run
 * none: landmarks are put while they render, so at first every one of them lacks its element.
 */
export function handleTreeStateErrors(_node: FocusTreeNode, _tree: FocusTree): void {}
