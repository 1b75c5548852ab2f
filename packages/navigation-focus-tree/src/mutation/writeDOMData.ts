import { DATA_FOCUSABLE_ID, DATA_LANDMARK_ID } from '../elementIds'
import { FocusTreeNodeType, type FocusableNode } from '../types'

/** A developer tool for facets puts its hook on the page under this name. */
const DEVELOPER_TOOL_HOOK = '__VESSA_DEVELOPER_TOOL__'
const DATA_FOCUSABLE_DEBUG_ID = 'data-focusable-debug-id'

/** Delegation finds a landmark's descendants, in document order, by these attributes. */
export function writeDOMData({ type, id, ref }: FocusableNode): void {
  if (!ref) return
  const isLandmark = type === FocusTreeNodeType.LANDMARK
  ref.removeAttribute(isLandmark ? DATA_FOCUSABLE_ID : DATA_LANDMARK_ID)
  ref.setAttribute(isLandmark ? DATA_LANDMARK_ID : DATA_FOCUSABLE_ID, String(id))
  if (DEVELOPER_TOOL_HOOK in window) ref.setAttribute(DATA_FOCUSABLE_DEBUG_ID, String(id))
}
