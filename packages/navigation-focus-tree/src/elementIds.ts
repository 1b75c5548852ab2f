import { isAncestorOf } from './queries'
import type { FocusTree } from './types'

// Elements carry the ids of their nodes, so that a single query of the page gives a landmark's
// descendants in document order. An element has one of these attributes, never both.
export const DATA_FOCUSABLE_ID = 'data-focusable-id'
export const DATA_LANDMARK_ID = 'data-landmark-id'

export const ANY_ID_SELECTOR = `[${DATA_FOCUSABLE_ID}], [${DATA_LANDMARK_ID}]`

function readId(element: Element, attribute: string): number | undefined {
  const value = element.getAttribute(attribute)
  return value === null ? undefined : Number.parseInt(value, 10)
}

export function getFocusedIdFromDomElement(element: Element): number | undefined {
  return readId(element, DATA_FOCUSABLE_ID)
}

export function getLandmarkIdFromDomElement(element: Element): number | undefined {
  return readId(element, DATA_LANDMARK_ID)
}

/** A test for the elements of one node and of everything below it. */
export function createIsElementAncestorOf(tree: FocusTree, id: number) {
  return (element: Element): boolean => {
    const elementId = getFocusedIdFromDomElement(element) ?? getLandmarkIdFromDomElement(element)
    return elementId !== undefined && (elementId === id || isAncestorOf(tree, id, elementId))
  }
}

export function getCurrentDomElementIndex(
  element: Element,
  elements: ArrayLike<Element>,
): number | null {
  for (let index = 0; index < elements.length; index++) {
    if (elements[index] === element) return index
  }
  return null
}
