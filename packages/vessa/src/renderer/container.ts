import type { Cleanup } from '../core/facet'
import type { AttributeProps } from './props'

/**
 * What the renderer remembers of one node that it drew. Beside these fields the record has a slot
 * for each prop, named as the prop, that holds the end of the prop's live facet binding.
 */
export interface ElementContainer extends BindingSlots {
  element: Element | Text
  /** Records attached under this one, so that releasing it releases everything below. */
  children: Set<ElementContainer>
  /** Both exist from the first `style` prop on. */
  style?: CSSStyleDeclaration
  styleUnsubscribers?: Map<string, Cleanup>
}

export type SlotName = keyof AttributeProps | 'text'
type BindingSlots = { [K in SlotName]?: Cleanup | undefined }

/** A text child. It holds nothing to release. */
export interface TextInstance {
  element: Text
}

export function isElementContainer(
  record: ElementContainer | TextInstance,
): record is ElementContainer {
  return 'children' in record
}

/** The record of an element that the renderer draws into but did not make. */
export function targetContainer(element: HTMLElement): ElementContainer {
  return { children: new Set(), element, styleUnsubscribers: new Map(), style: element.style }
}

export function release(record: ElementContainer, slot: SlotName) {
  const unsubscribe = record[slot]
  if (unsubscribe === undefined) return
  // The slot is empty before the facet's own clean-up runs, whatever that may lead to.
  record[slot] = undefined
  unsubscribe()
}

/** Ends every binding of the record and of all records below it. The nodes stay as they are. */
export function cleanupElementContainer(parent: ElementContainer, record: ElementContainer) {
  parent.children.delete(record)
  const { styleUnsubscribers } = record
  if (styleUnsubscribers !== undefined && styleUnsubscribers.size > 0) {
    const unsubscribers = [...styleUnsubscribers.values()]
    styleUnsubscribers.clear()
    for (const unsubscribe of unsubscribers) unsubscribe()
  }
  for (const child of record.children) cleanupElementContainer(record, child)
  for (const field in record) {
    if (isSlot(field)) release(record, field)
  }
}

function isSlot(field: string): field is SlotName {
  return (
    field !== 'element' &&
    field !== 'children' &&
    field !== 'style' &&
    field !== 'styleUnsubscribers'
  )
}
