import { isFacet, NO_VALUE, type Cleanup, type FacetProp } from '../core/facet'
import type { ElementContainer } from './container'
import type { AttributeProps } from './props'

/**
 * How each prop is written onto its element. A plain value is written at once; a facet writes
 * each of its values itself, straight onto the element, for as long as the binding lasts.
 */

export type Scalar = string | number | boolean | null | undefined
type Value = FacetProp<Scalar>

function bind<N>(
  value: Value,
  node: N,
  write: (node: N, value: Scalar) => void,
): Cleanup | undefined {
  if (!isFacet(value)) {
    write(node, value)
    return undefined
  }
  // A facet may also report that it has no value any more; the element then keeps what it has.
  return value.observe((next) => {
    if ((next as unknown) !== NO_VALUE) write(node, next)
  })
}

/**
 * Texts change most of all, so their listener writes with no layer in between. A new record has no
 * node yet: that is made with the first text, since writing it afterwards takes as long again.
 */
export function setupTextUpdate(value: Value, record: ElementContainer): Cleanup | undefined {
  if (!isFacet(value)) {
    writeText(record, value)
    return undefined
  }
  const unsubscribe = value.observe((next) => {
    if ((next as unknown) !== NO_VALUE) writeText(record, next)
  })
  if (record.element === undefined) writeText(record, '')
  return unsubscribe
}

function writeText(record: ElementContainer, value: Scalar) {
  const text = value == null ? '' : String(value)
  if (record.element === undefined) record.element = document.createTextNode(text)
  else (record.element as Text).data = text
}

/**
 * For the element that holds nothing but this text: it makes and keeps the node. Most bound texts on a
 * screen stand so, and `bind` would make another function for each.
 */
export function setupSoleTextUpdate(value: Value, element: Element): Cleanup | undefined {
  if (isFacet(value)) {
    return value.observe((next) => {
      if ((next as unknown) !== NO_VALUE) writeSoleText(element, next)
    })
  }
  writeSoleText(element, value)
  return undefined
}

function writeSoleText(element: Element, value: Scalar) {
  const text = value == null ? '' : String(value)
  const node = element.firstChild as Text | null
  if (node === null) element.textContent = text
  else node.data = text
}

export function setupAttributeUpdate(attribute: string, value: Value, element: Element) {
  return bind(value, element, (_, next) => writeAttribute(element, attribute, next))
}

function writeAttribute(element: Element, attribute: string, value: Scalar) {
  if (value == null || value === false) element.removeAttribute(attribute)
  else element.setAttribute(attribute, value === true ? '' : String(value))
}

export function setupClassUpdate(value: Value, element: Element) {
  return bind(value, element, writeClass)
}

function writeClass(element: Element, value: Scalar) {
  // `className` can't be assigned on an SVG element.
  element.setAttribute('class', value == null ? '' : String(value))
}

export function setupIdUpdate(value: Value, element: Element) {
  return bind(value, element, writeId)
}

function writeId(element: Element, value: Scalar) {
  element.id = value == null ? '' : String(value)
}

export function setupMaxLengthUpdate(value: Value, element: HTMLInputElement) {
  return bind(value, element, (_, next) => {
    if (next == null) element.removeAttribute('maxlength')
    else element.maxLength = Number(next)
  })
}

export function setupRowsUpdate(value: Value, element: HTMLTextAreaElement) {
  return bind(value, element, (_, next) => {
    if (next == null) element.removeAttribute('rows')
    else element.rows = Number(next)
  })
}

export function setupValueUpdate(value: Value, element: HTMLInputElement) {
  return bind(value, element, updateValue)
}

function updateValue(element: HTMLInputElement, value: Scalar) {
  const isNumber = value != null && !Number.isNaN(Number(value))
  if (element.type === 'number' && !isNumber) return

  // The view doesn't always show a value that is given only as an attribute.
  element.value = value == null ? '' : String(value)
  writeAttribute(element, 'value', value == null ? value : String(value))
}

export function setupSrcUpdate(value: Value, element: HTMLImageElement) {
  return bind(value, element, (_, next) => {
    element.src = next == null ? '' : String(next)
  })
}

export function setupViewBoxUpdate(value: Value, element: Element) {
  return bind(value, element, (_, next) => {
    if (next == null) removeViewBox(element)
    else element.setAttributeNS(null, 'viewBox', String(next))
  })
}

// The view's plain attribute operations would write the name in lower case.
function removeViewBox(element: Element) {
  element.removeAttributeNS(null, 'viewBox')
}

interface AttributeWriter {
  /** Writes a value, or binds a facet and returns the end of the binding. */
  setup: (value: Value, element: Element) => Cleanup | undefined
  /** What happens when a prop that was given goes away. */
  clear: (element: Element) => void
}

function attribute(name: string, setup?: AttributeWriter['setup']): AttributeWriter {
  return {
    setup: setup ?? ((value, element) => setupAttributeUpdate(name, value, element)),
    clear: (element) => element.removeAttribute(name),
  }
}

// The element of a prop is known by its kind alone, so the types of some writers are narrower.
type Setup = AttributeWriter['setup']

const writers: { [K in keyof AttributeProps]-?: AttributeWriter } = {
  className: { setup: setupClassUpdate, clear: (element) => writeClass(element, '') },
  id: { setup: setupIdUpdate, clear: (element) => writeId(element, '') },
  autoPlay: attribute('autoplay'),
  loop: attribute('loop'),
  href: attribute('href'),
  target: attribute('target'),
  disabled: attribute('disabled'),
  maxLength: attribute('maxlength', setupMaxLengthUpdate as Setup),
  rows: attribute('rows', setupRowsUpdate as Setup),
  type: attribute('type'),
  value: attribute('value', setupValueUpdate as Setup),
  src: attribute('src', setupSrcUpdate as Setup),
  d: attribute('d'),
  fill: attribute('fill'),
  height: attribute('height'),
  stroke: attribute('stroke'),
  x: attribute('x'),
  width: attribute('width'),
  y: attribute('y'),
  cx: attribute('cx'),
  cy: attribute('cy'),
  r: attribute('r'),
  rx: attribute('rx'),
  ry: attribute('ry'),
  x1: attribute('x1'),
  x2: attribute('x2'),
  y1: attribute('y1'),
  y2: attribute('y2'),
  strokeWidth: attribute('stroke-width'),
  viewBox: { setup: setupViewBoxUpdate, clear: removeViewBox },
  xLinkHref: attribute('xlink:href'),
  fillOpacity: attribute('fill-opacity'),
  strokeOpacity: attribute('stroke-opacity'),
  strokeLinecap: attribute('stroke-linecap'),
  strokeLinejoin: attribute('stroke-linejoin'),
  points: attribute('points'),
  offset: attribute('offset'),
  stopColor: attribute('stop-color'),
  stopOpacity: attribute('stop-opacity'),
  fontFamily: attribute('font-family'),
  fontSize: attribute('font-size'),
  'data-droppable': attribute('data-droppable'),
  'data-narrate': attribute('data-narrate'),
  'data-narrate-as': attribute('data-narrate-as'),
  'data-narrate-before': attribute('data-narrate-before'),
  'data-narrate-after': attribute('data-narrate-after'),
  'data-testid': attribute('data-testid'),
  'data-x-ray': attribute('data-x-ray'),
  cohinline: attribute('cohinline'),
}

export const attributeWriters = new Map(Object.entries(writers))
