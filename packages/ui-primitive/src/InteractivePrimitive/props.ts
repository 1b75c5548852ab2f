import type { MutableRefObject, ReactNode, RefObject } from 'react'
import type { GetNarrationText } from '@pallix/narrator'
import type { Facet, FacetProp, StyleProp } from '@pallix/vessa'

type Text = FacetProp<string | undefined>
type Flag = FacetProp<boolean | undefined>
type Quantity = FacetProp<number | undefined>

/** Where a finger touched; a press by mouse gives the whole event instead. */
export interface TouchPoint {
  clientX: number
  clientY: number
}

/** Props that controls hand on as they get them. */
export interface InteractiveProps {
  /** The legend of A while the item holds focus. */
  inputLegend?: FacetProp<string | false | undefined>
  /** What the item says; false lets it say its surrounding narration context. */
  narrationText?: FacetProp<string | false | undefined>
  /** Gives the text when it is read, in place of `narrationText`. */
  getNarrationText?: GetNarrationText
  /** A name for the item, by which others send focus to it. */
  gamepadAlias?: Text
  gamepadIndex?: Quantity
  focusGridIndex?: Quantity
  /** Neither hover, press, action nor sound. */
  disabled?: Flag
  /**
   * For answers that destroy, spend, publish or close something: a press does nothing before they can have
   * been read, nor right after another press, as in a double click.
   */
  waitsToBeRead?: Flag
  /** Takes the item out of navigation and hover; it stays on screen. */
  hidden?: Flag
  soundEffectFocused?: Text
  soundEffectHovered?: Text
  soundEffectPressed?: Text
  /** Lets the press be seen to its end before the action. */
  delayedClick?: Flag
  /** Milliseconds for which a press that is no mouse press shows. */
  pressDuration?: Quantity
  onClick?: () => void
  onHoverChanged?: (isHovered: boolean) => void
  onFocusChanged?: (isFocused: boolean) => void
  onPressChanged?: (isPressed: boolean) => void
  /** Called for a direction pressed while the item holds focus; true keeps focus where it is. */
  onUp?: () => boolean
  onDown?: () => boolean
  onLeft?: () => boolean
  onRight?: () => boolean
}

export interface InteractivePrimitiveProps extends InteractiveProps {
  /** A facet of a text is bound to the page. */
  children?: ReactNode | Facet<string>
  /** The element is a block, unless this says "span". */
  tag?: string
  className?: Text
  classNameHovered?: Text
  classNamePressed?: Text
  /** Without it, even an empty one, the item never looks focused. */
  classNameFocused?: Text
  classNameDisabled?: Text
  style?: StyleProp
  'data-testid'?: Text
  innerRef?: RefObject<Element>
  /** Holds the element that stands for the item in navigation, where it is not the item's own. */
  focusRefOverride?: RefObject<Element>
  /** Receives the id of the item's focus node while it renders. */
  nodeIdRef?: MutableRefObject<number | undefined>
  /** The item is read again whenever this changes while it holds focus. */
  readAgainOn?: Facet<unknown>
  autofocus?: Flag
  /** Nothing scrolls when the item takes focus. */
  disableScrollIntoView?: Flag
  /** Out of navigation, but hover still shows. */
  nonFocusable?: Flag
  /** Milliseconds that a finger rests on the item before it shows as pressed. */
  touchDetectionDelay?: number
  /** Takes the place of `onClick` for gamepad and keyboard. */
  onGamepadOrKeyboardSelect?: () => void
  /** Called when a mouse press or a touch begins, and without an argument for a tap. */
  onMouseDown?: (event?: MouseEvent | TouchPoint) => void
  onKeyDown?: (event: KeyboardEvent) => void
}
