import { getFocusedIdFromDomElement, getLandmarkIdFromDomElement } from '../elementIds'
import { NewFocusSuggestionReason, type NewFocusSuggestion } from '../types'

/**
 * Finds the first element whose node may take focus. A landmark is asked for one of its items; when
 * it names none, the search goes on.
 */
export function delegateToFirstFound(
  /** In document order. */
  elements: readonly Element[],
  canTakeFocus: (id: number) => boolean,
  askLandmark: (id: number) => NewFocusSuggestion | undefined,
): NewFocusSuggestion | undefined {
  for (const element of elements) {
    const landmarkId = getLandmarkIdFromDomElement(element)
    const id = landmarkId ?? getFocusedIdFromDomElement(element)
    if (id === undefined || !canTakeFocus(id)) continue
    if (landmarkId === undefined) {
      return { id, reason: NewFocusSuggestionReason.FirstFoundDelegation }
    }
    const suggestion = askLandmark(landmarkId)
    if (suggestion) return suggestion
  }
  return undefined
}
