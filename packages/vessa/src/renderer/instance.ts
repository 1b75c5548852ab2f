import type { ReactElement } from 'react'
import type { FacetProp } from '../core/facet'
import { attributeWriters, setupSoleTextUpdate, setupTextUpdate, type Scalar } from './attributes'
import {
  cleanupElementContainer,
  createContainer,
  release,
  type ElementContainer,
} from './container'
import { createElement } from './elements'
import { eventNames } from './events'
import { updateStyle, type StyleRecord } from './style'

/** Props as the reconciler hands them over; the types of the tags have checked them already. */
export interface Props {
  [name: string]: unknown
  style?: StyleRecord
  dangerouslySetInnerHTML?: { __html: string }
}

const NO_PROPS: Props = {}

/** Records made since the last commit. */
let recent: ElementContainer[] = []

export function createInstance(kind: string, props: Props): ElementContainer {
  const isText = kind === 'fast-text'
  const record = createContainer(isText ? undefined : createElement(kind))
  recent.push(record)
  if (isText) {
    bindText(record, props)
  } else {
    updateProps(record, NO_PROPS, props)
    updateSoleText(record, undefined, soleText(props))
  }
  return record
}

/**
 * The bound text that is all an element holds, as with nearly every text of a page. The element then
 * writes it itself, which spares a record, and React an element of its own, for each of them. A text
 * that somebody holds a reference to keeps its own.
 */
export function soleText({ children }: Props): Props | undefined {
  const child = children as
    Partial<ReactElement<Props, string> & { ref: unknown }> | undefined | null
  return child?.type === 'fast-text' && child.ref === null ? child.props : undefined
}

function updateSoleText(
  record: ElementContainer,
  before: Props | undefined,
  now: Props | undefined,
) {
  if (now === undefined || now.text === before?.text) return
  release(record.bindings, 'text')
  const unsubscribe = setupSoleTextUpdate(now.text as FacetProp<Scalar>, record.element as Element)
  if (unsubscribe === undefined) return
  if (record.bindings === undefined) record.bindings = { text: unsubscribe }
  else record.bindings.text = unsubscribe
}

/** React has found other children for an element that held its text alone. */
export function resetSoleText(record: ElementContainer) {
  release(record.bindings, 'text')
  record.element.textContent = ''
}

/**
 * When a component fails to render, React drops what its neighbours have drawn already. Those nodes
 * must not go on observing the facets of a screen that nobody sees.
 */
export function releaseUnplaced() {
  recent.forEach((record) => {
    if (record.parent === undefined) cleanupElementContainer(record)
  })
  recent = []
}

export function commitUpdate(
  record: ElementContainer,
  _payload: unknown,
  kind: string,
  oldProps: Props,
  newProps: Props,
) {
  if (kind !== 'fast-text') {
    updateProps(record, oldProps, newProps)
    updateSoleText(record, soleText(oldProps), soleText(newProps))
  } else if (oldProps.text !== newProps.text) {
    release(record.bindings, 'text')
    bindText(record, newProps)
  }
}

function bindText(record: ElementContainer, { text }: Props) {
  const unsubscribe = setupTextUpdate(text as FacetProp<Scalar>, record)
  if (unsubscribe !== undefined) record.bindings = { text: unsubscribe }
}

/** Touches only what differs. A new element differs from no props at all. */
function updateProps(record: ElementContainer, before: Props, now: Props) {
  // Only the record of a text node holds anything but an element.
  const element = record.element as HTMLElement

  if (now.style !== before.style) updateStyle(record, before.style, now.style)
  if (now.dangerouslySetInnerHTML !== before.dangerouslySetInnerHTML) {
    element.innerHTML = now.dangerouslySetInnerHTML?.__html ?? ''
  }

  // What a field accepts as its value depends on its type, so the type goes first.
  if (now.type !== before.type) updateProp(record, element, 'type', before.type, now.type)
  for (const name in now) {
    if (now[name] !== before[name] && name !== 'type') {
      updateProp(record, element, name, before[name], now[name])
    }
  }
  for (const name in before) {
    if (!(name in now) && name !== 'type') {
      updateProp(record, element, name, before[name], undefined)
    }
  }
}

/** Props that the renderer doesn't know are left alone. */
function updateProp(
  record: ElementContainer,
  element: Element,
  name: string,
  before: unknown,
  now: unknown,
) {
  const writer = attributeWriters.get(name)
  if (writer !== undefined) {
    release(record.bindings, name)
    if (now != null) {
      const unsubscribe = writer.setup(now as FacetProp<Scalar>, element)
      if (unsubscribe !== undefined) (record.bindings ??= {})[name] = unsubscribe
    } else if (before != null) {
      writer.clear(element)
    }
    return
  }
  const event = eventNames.get(name)
  if (event !== undefined) {
    if (before) element.removeEventListener(event, before as EventListener)
    if (now) element.addEventListener(event, now as EventListener)
  }
}
