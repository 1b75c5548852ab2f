import type { Cleanup } from '../core/facet'

/** The ends of live facet bindings, by the name of their prop or style key. */
export type Bindings = Record<string, Cleanup | undefined>

/**
 * What the renderer remembers of one node that it drew, or draws into. Records form a tree, so that
 * releasing one releases everything below it. A page has tens of thousands of them: siblings are
 * linked through the records themselves, which costs no collection for each.
 */
export interface ElementContainer {
  element: Element | Text
  bindings: Bindings | undefined
  styleBindings: Bindings | undefined
  parent: ElementContainer | undefined
  firstChild: ElementContainer | undefined
  previous: ElementContainer | undefined
  next: ElementContainer | undefined
}

/** A text child. It holds nothing to release. */
export interface TextInstance {
  element: Text
}

/** A text gets its node with its first binding, before anybody else sees the record. */
export function createContainer(element: Element | undefined): ElementContainer {
  return {
    element: element as Element,
    bindings: undefined,
    styleBindings: undefined,
    parent: undefined,
    firstChild: undefined,
    previous: undefined,
    next: undefined,
  }
}

const targets = new WeakMap<HTMLElement, ElementContainer>()

/**
 * The record of an element that the renderer draws into but did not make. It is the same each time:
 * by it React tells whether a portal still leads to the same place.
 */
export function targetContainer(element: HTMLElement): ElementContainer {
  let target = targets.get(element)
  if (target === undefined) {
    target = createContainer(element)
    targets.set(element, target)
  }
  return target
}

export function isElementContainer(
  record: ElementContainer | TextInstance,
): record is ElementContainer {
  return 'bindings' in record
}

export function attach(parent: ElementContainer, record: ElementContainer) {
  // A child that only moves among its siblings is there already.
  if (record.parent === parent) return
  record.parent = parent
  record.next = parent.firstChild
  if (record.next !== undefined) record.next.previous = record
  parent.firstChild = record
}

/** Ends every binding of the record and of all records below it. The nodes stay as they are. */
export function cleanupElementContainer(record: ElementContainer) {
  const { parent, previous, next } = record
  if (previous !== undefined) previous.next = next
  else if (parent !== undefined) parent.firstChild = next
  if (next !== undefined) next.previous = previous
  releaseTree(record)
}

function releaseTree(record: ElementContainer) {
  releaseAll(record.styleBindings)
  for (let child = record.firstChild; child !== undefined; child = child.next) releaseTree(child)
  releaseAll(record.bindings)
}

function releaseAll(bindings: Bindings | undefined) {
  for (const name in bindings) release(bindings, name)
}

export function release(bindings: Bindings | undefined, name: string) {
  const unsubscribe = bindings?.[name]
  if (bindings === undefined || unsubscribe === undefined) return
  // The binding is gone before the facet's own clean-up runs, whatever that may lead to.
  bindings[name] = undefined
  unsubscribe()
}
