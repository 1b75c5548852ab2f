/*
 * Resolves the focused identity to a node id, then asks the tree for each legend button's shortcut
 * there.
 */
import {
  getIdFromAliasOrId,
  getShortcut,
  type ButtonType,
  type FocusIdentity,
  type FocusTree,
} from '@pallix/navigation-focus-tree'
import { INPUT_LEGEND_BUTTONS } from '../buttons'
import type { InputLegends } from './input'

/** The legends of what each button would run from the focused node. */
export function findInputLegends(tree: FocusTree, focused: FocusIdentity): InputLegends {
  const legends: Partial<Record<ButtonType, string>> = {}
  const id = getIdFromAliasOrId(tree, focused)
  if (id === undefined) return legends
  for (const button of INPUT_LEGEND_BUTTONS) {
    const legend = getShortcut(tree, id, button)?.inputLegend
    // A button without a shortcut, or whose shortcut has no legend, gets no key instead of an
    // undefined entry.
    if (legend !== undefined) legends[button] = legend
  }
  return legends
}
