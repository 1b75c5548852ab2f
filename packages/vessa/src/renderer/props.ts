import type { Key, ReactNode, RefCallback, RefObject } from 'react'
import type { FacetProp } from '../core/facet'

/** A prop may hold its value or a facet of it. Without a value the element loses the attribute. */
export type Bound<T> = FacetProp<T | null | undefined>

type TextNode = globalThis.Text
type Text = Bound<string>
type Quantity = Bound<string | number>
/** `true` sets the attribute with an empty text, `false` removes it. */
type Mark = Bound<string | boolean>

/** Pixels as plain numbers: the game's view takes them without parsing a text. */
type PixelKey = 'topPX' | 'leftPX' | 'rightPX' | 'bottomPX' | 'widthPX' | 'heightPX'

type CssKey = {
  [K in keyof CSSStyleDeclaration]: K extends string
    ? CSSStyleDeclaration[K] extends string
      ? K
      : never
    : never
}[keyof CSSStyleDeclaration]

/**
 * Each key holds a value or a facet of its own. Values reach the element as they stand, without an
 * added unit, and a key that goes away leaves its last value behind.
 */
export type StyleProp = { [K in CssKey]?: Quantity } & { [K in PixelKey]?: Bound<number> }

/** The view's own events. The handler itself is the listener: keep it the same between renders. */
export interface EventProps {
  onClick?: (event: MouseEvent) => void
  onFocus?: (event: FocusEvent) => void
  onBlur?: (event: FocusEvent) => void
  onMouseDown?: (event: MouseEvent) => void
  onMouseMove?: (event: MouseEvent) => void
  onMouseUp?: (event: MouseEvent) => void
  onTouchStart?: (event: TouchEvent) => void
  onTouchMove?: (event: TouchEvent) => void
  onTouchEnd?: (event: TouchEvent) => void
  onMouseEnter?: (event: MouseEvent) => void
  onMouseLeave?: (event: MouseEvent) => void
  onKeyPress?: (event: KeyboardEvent) => void
  onKeyDown?: (event: KeyboardEvent) => void
  onKeyUp?: (event: KeyboardEvent) => void
}

/** What every element takes. */
interface CommonAttributes {
  className?: Text
  id?: Text
  'data-droppable'?: Mark
  /** Narration reads this element back: from the text given here, or else from its content. */
  'data-narrate'?: Mark
  'data-narrate-as'?: Mark
  'data-narrate-before'?: Mark
  'data-narrate-after'?: Mark
  'data-testid'?: Mark
  'data-x-ray'?: Mark
  /** Lets the texts and coloured runs in this element flow together as one paragraph. */
  cohinline?: Mark
}

interface HtmlAttributes {
  autoPlay?: Mark
  loop?: Mark
  href?: Text
  target?: Text
  disabled?: Mark
  /** Without a value the length is unlimited. */
  maxLength?: Bound<number>
  rows?: Bound<number>
  type?: Text
  /** A number field ignores what is no number and keeps what it shows. */
  value?: Quantity
  src?: Text
  width?: Quantity
  height?: Quantity
}

interface SvgAttributes extends Pick<HtmlAttributes, 'href' | 'target' | 'width' | 'height'> {
  d?: Text
  fill?: Text
  stroke?: Text
  x?: Quantity
  y?: Quantity
  cx?: Quantity
  cy?: Quantity
  r?: Quantity
  rx?: Quantity
  ry?: Quantity
  x1?: Quantity
  x2?: Quantity
  y1?: Quantity
  y2?: Quantity
  strokeWidth?: Quantity
  viewBox?: Text
  xLinkHref?: Text
  fillOpacity?: Quantity
  strokeOpacity?: Quantity
  strokeLinecap?: Text
  strokeLinejoin?: Text
  points?: Text
  offset?: Quantity
  stopColor?: Text
  stopOpacity?: Quantity
  fontFamily?: Text
  fontSize?: Quantity
}

export type AttributeProps = CommonAttributes & HtmlAttributes & SvgAttributes

export interface ElementProps<E extends Element> extends CommonAttributes, EventProps {
  key?: Key | null
  /** Receives the view's element. A reference to a more general kind of element will do. */
  ref?: RefCallback<E> | RefObject<E> | RefObject<HTMLElement> | RefObject<Element> | null
  style?: StyleProp
  dangerouslySetInnerHTML?: { __html: string }
  children?: ReactNode
}

/** A text node. Its text follows the facet without any component rendering. */
export interface TextProps {
  text?: Quantity
  key?: Key | null
  ref?: RefCallback<TextNode> | RefObject<TextNode> | null
}

type Html<E extends Element, Own extends keyof HtmlAttributes = never> = ElementProps<E> &
  Pick<HtmlAttributes, Own>

/** Each of these kinds exists plain and with "fast-" in front; both are the same element. */
interface HtmlKinds {
  a: Html<HTMLAnchorElement, 'href' | 'target'>
  div: Html<HTMLDivElement>
  p: Html<HTMLParagraphElement>
  img: Html<HTMLImageElement, 'src' | 'width' | 'height'>
  input: Html<HTMLInputElement, 'disabled' | 'maxLength' | 'type' | 'value' | 'src'>
  span: Html<HTMLSpanElement>
  textarea: Html<HTMLTextAreaElement, 'disabled' | 'maxLength' | 'rows' | 'value'>
}

type SvgName =
  | 'circle'
  | 'ellipse'
  | 'line'
  | 'path'
  | 'rect'
  | 'svg'
  | 'foreignObject'
  | 'use'
  | 'polyline'
  | 'polygon'
  | 'linearGradient'
  | 'radialGradient'
  | 'stop'
  | 'pattern'
type Svg<K extends keyof SVGElementTagNameMap> = ElementProps<SVGElementTagNameMap[K]> &
  SvgAttributes

/** Kinds that the renderer has no name of its own for: the element is called as the kind. */
type OtherName = Exclude<keyof HTMLElementTagNameMap, keyof HtmlKinds>

export type ElementKinds = HtmlKinds & {
  [K in keyof HtmlKinds as `fast-${K}`]: HtmlKinds[K]
} & { [K in SvgName | 'text' | 'symbol' | 'g' | 'defs']: Svg<K> } & {
  [K in SvgName as `fast-${K}`]: Svg<K>
} & { 'fast-svg-text': Svg<'text'>; 'fast-text': TextProps } & {
  [K in OtherName]: Html<HTMLElementTagNameMap[K], keyof HtmlAttributes>
}
