import type { MutableRefObject } from 'react'
import type { InputMethods } from '@pallix/device-information'
import {
  actOnPress,
  beginPress,
  FocusOrigin,
  isKeyboardTaken,
  isPressSpent,
  isPressTooSoon,
  isPressTooSoonAfter,
  isPressTooSoonToAnswer,
  type Focus,
  type MovingPlace,
} from '@pallix/gamepad-visual'
import type { SoundEffectTrigger } from '@pallix/sound-effect'
import {
  createFacet,
  createStaticFacet,
  isFacet,
  mapFacetsLightweight,
  NO_VALUE,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import {
  DEFAULT_PRESS_DURATION,
  DEFAULT_TOUCH_DETECTION_DELAY,
  SOUND_WAIT_DURATION,
  TOUCH_DISTANCE_THRESHOLD,
} from './constants'
import type { InteractivePrimitiveProps, TouchPoint } from './props'
import type { Schedule } from './useScheduledFunctions'

/** What an item shows, as the sum of these. */
export const HOVERED = 1
export const PRESSED = 2
export const FOCUSED = 4

/** What the item's component last rendered with. */
export interface Surroundings {
  props: InteractivePrimitiveProps
  inputs: InputMethods
  lastFocusOrigin: Facet<FocusOrigin>
  isNarrationEnabled: boolean
  focus: Focus
  play: SoundEffectTrigger
  schedule: (schedule: Schedule) => void
  appearedAt: MutableRefObject<number>
  place: MovingPlace
  narrate: () => void
  stopNarration: () => void
}

const nothing = createStaticFacet(undefined)

type Flag = FacetProp<boolean | undefined> | undefined

function read<T>(prop: FacetProp<T>): T | undefined {
  if (!isFacet(prop)) return prop
  const value = prop.get()
  return value === NO_VALUE ? undefined : value
}

/** A flag that has not arrived yet is neither on nor off. */
const isOff = (flag: Flag) => !(isFacet(flag) ? flag.get() : flag)

/** Moves and presses that belong to an inner item already; the items around it ignore them. */
const taken = new WeakSet<Event>()

/**
 * The latest press that acts. A press with `delayedClick` gives way to a later press, which may have
 * changed what the item is about, for example by choosing another server.
 */
let latestPress = {}
const takeTurn = () => (latestPress = {})

/**
 * Everything that happens to one item, from pointer, buttons and focus. It is made once, and reads
 * what it needs when something happens. What matters only to an item that is hovered or focused is
 * observed only then: of the hundreds on a screen, that is one or two.
 */
export function createInteraction(latest: { readonly current: Surroundings }) {
  let shown = 0
  const looks = createFacet({ initialValue: shown })
  const show = (look: number, isOn: boolean) => {
    shown = isOn ? shown | look : shown & ~look
    looks.set(shown)
  }

  const isEnabled = () => isOff(latest.current.props.disabled)
  const isSecondary = (event?: MouseEvent | TouchPoint) =>
    event !== undefined && 'button' in event && event.button > 0

  // Press

  /** Nobody can have read yet what this press would answer. */
  const isUnread = () => {
    const { props, appearedAt } = latest.current
    return !isOff(props.waitsToBeRead) && isPressTooSoonToAnswer(appearedAt.current)
  }
  const isPointerTooSoon = () =>
    isPressTooSoon() || isPressTooSoonAfter(latest.current.place.movedAt) || isUnread()

  const pressDown = (event?: MouseEvent | TouchPoint, isPointer = true) => {
    const { props, play } = latest.current
    if (!isEnabled() || isSecondary(event)) return
    if (isPointer) props.onMouseDown?.(event)
    show(PRESSED, true)
    play(read(props.soundEffectPressed))
    props.onPressChanged?.(true)
  }

  const release = (event?: MouseEvent) => {
    show(PRESSED, false)
    if (isEnabled() && !isSecondary(event)) latest.current.props.onPressChanged?.(false)
  }

  /** A press that has no length of its own. */
  const pressAndRelease = (isPointer: boolean, action: () => void) => {
    const { props, schedule } = latest.current
    const duration = read(props.pressDuration) ?? DEFAULT_PRESS_DURATION
    const press = takeTurn()
    const down = () => pressDown(undefined, isPointer)
    const act = () => actOnPress(action)
    const actIfLatest = () => press === latestPress && act()
    schedule(
      read(props.delayedClick)
        ? [down, SOUND_WAIT_DURATION + duration, release, actIfLatest]
        : [down, SOUND_WAIT_DURATION, act, duration, release],
    )
  }

  /** What A does, by gamepad or key. */
  const onSelect = () => {
    const { onClick, onGamepadOrKeyboardSelect } = latest.current.props
    if (!isEnabled() || !onClick || isUnread()) return
    pressAndRelease(false, onGamepadOrKeyboardSelect ?? onClick)
  }

  // Mouse

  const isMouse = () => latest.current.inputs.isLastInputMouse.get() === true

  const askForFocus = () => {
    const { focus } = latest.current
    if (focus.isFocused.get() !== true) focus.onFocus(FocusOrigin.PointerInput)
  }

  // When the mouse comes up elsewhere than it went down, a browser clicks whatever holds both places.
  let isInnerPress = false

  const onMouseDown = (event: MouseEvent) => {
    isInnerPress = taken.has(event)
    taken.add(event)
    if (!isMouse()) return
    if (!isInnerPress) beginPress(event)
    if (!isPointerTooSoon()) pressDown(event)
  }

  const onMouseUp = (event: MouseEvent) => {
    if (isMouse()) release(event)
  }

  const onClick = (event: MouseEvent) => {
    const { onClick } = latest.current.props
    if (isMouse()) {
      // Even a disabled item keeps its clicks to itself: what lies around it was not meant.
      event.stopPropagation()
      if (isInnerPress || !isEnabled() || isSecondary(event) || isPointerTooSoon()) return
      askForFocus()
      if (isPressSpent() || !onClick) return
      takeTurn()
      actOnPress(onClick)
    } else if (isTouch() && isEnabled() && onClick) {
      event.stopPropagation()
      if (isPointerTooSoon()) return
      // Where the item goes with its press, the focus tells that something else lies under the finger.
      askForFocus()
      if (!isPressSpent()) pressAndRelease(true, onClick)
    }
  }

  // Touch

  let touchStart: TouchPoint = { clientX: 0, clientY: 0 }
  const isTouch = () => latest.current.inputs.isLastInputTouch.get() === true

  const onTouchStart = (event: TouchEvent) => {
    if (!taken.has(event)) beginPress(event.touches[0])
    taken.add(event)
    if (!isTouch() || !isEnabled() || isPointerTooSoon()) return
    const { props, schedule } = latest.current
    const { clientX, clientY } = event.touches[0]
    touchStart = { clientX, clientY }
    // A touch that the view takes over, as for scrolling, ends with this event alone.
    event.currentTarget?.addEventListener('touchcancel', onTouchEnd)
    const press = () => pressDown({ clientX, clientY })
    const delay = props.touchDetectionDelay ?? DEFAULT_TOUCH_DETECTION_DELAY
    schedule(delay > 0 ? [delay, press] : [])
    // Not by a timer, which the view may hold back until the finger has long moved on.
    if (delay === 0) press()
    props.onPressChanged?.(true)
  }

  const onTouchMove = (event: TouchEvent) => {
    if (!isTouch() || !isEnabled()) return
    const { clientX, clientY } = event.touches[0]
    const distance = Math.max(
      Math.abs(clientX - touchStart.clientX),
      Math.abs(clientY - touchStart.clientY),
    )
    if (distance > TOUCH_DISTANCE_THRESHOLD) latest.current.schedule([release])
  }

  const onTouchEnd = () => {
    if (!isTouch() || !isEnabled()) return
    latest.current.schedule([release])
    latest.current.props.onPressChanged?.(false)
  }

  // Hover

  let stopFollowingMouse = () => {}

  const setHovered = (isHovered: boolean) => {
    stopFollowingMouse()
    show(HOVERED, isHovered)
    if (!isHovered) return
    let wasMouse = false
    stopFollowingMouse = latest.current.inputs.isLastInputMouse.observe((isMouse) => {
      if (wasMouse && !isMouse) show(HOVERED, false)
      wasMouse = isMouse
    })
  }

  const onMouseMove = (event: MouseEvent) => {
    const { props, focus, isNarrationEnabled, play, narrate } = latest.current
    if (!isMouse() && !(isTouch() && isNarrationEnabled)) return
    if (!isEnabled() || !isOff(props.hidden)) return

    const isInnerMove = taken.has(event)
    if (!(shown & HOVERED)) {
      setHovered(true)
      if (!isInnerMove) {
        if (focus.isFocused.get() !== true) play(read(props.soundEffectHovered))
        narrate()
      }
      props.onHoverChanged?.(true)
    }
    if (isInnerMove) return
    // Who types goes on typing while the mouse passes over other items: only a press ends that.
    const isTyping = isKeyboardTaken()
    if (!isTyping) askForFocus()
    if (isTyping || focus.isFocused.get() === true) taken.add(event)
  }

  const onMouseLeave = () => {
    const wasHovered = shown & HOVERED
    setHovered(false)
    show(PRESSED, false)
    if (!isEnabled()) return
    latest.current.props.onHoverChanged?.(false)
    // An item also slides out from under a mouse that lies still, as the focus moves on by other hands.
    if (wasHovered) latest.current.stopNarration()
  }

  // Focus

  let stopFollowingInput = () => {}

  const onFocusChanged = (isFocused: boolean) => {
    stopFollowingInput()
    stopFollowingInput = () => {}
    if (!isFocused) {
      show(FOCUSED, false)
      latest.current.stopNarration()
      return
    }
    const { inputs, lastFocusOrigin, props, play } = latest.current
    play(read(props.soundEffectFocused))
    let hasArrived = false
    stopFollowingInput = mapFacetsLightweight(
      [
        inputs.isLastInputGamepad,
        inputs.isLastInputKeyboard,
        lastFocusOrigin,
        props.readAgainOn ?? nothing,
      ],
      (isGamepad, isKeyboard, origin) => ({ isFocusInput: isGamepad || isKeyboard, origin }),
    ).observe(({ isFocusInput, origin }) => {
      // Whoever points at the item needs no mark on it.
      show(FOCUSED, isFocusInput)
      // Who has come to a field by gamepad and types into it by keys hears the letters instead.
      if (hasArrived && isKeyboardTaken()) return
      if (isFocusInput || origin === FocusOrigin.FocusTreeMutation) latest.current.narrate()
    })
    hasArrived = true
  }

  /** Starts when the item stands in the focus tree; what it returns ends everything. */
  const followFocus = (isFocused: Facet<boolean>) => {
    let wasFocused = false
    const stop = isFocused.observe((isFocused) => {
      if (isFocused === wasFocused) return
      wasFocused = isFocused
      onFocusChanged(isFocused)
    })
    return () => {
      stop()
      stopFollowingInput()
      stopFollowingMouse()
      latest.current.stopNarration()
    }
  }

  return {
    looks,
    onSelect,
    followFocus,
    handlers: {
      onClick,
      onMouseDown,
      onMouseUp,
      onMouseMove,
      onMouseLeave,
      onTouchStart,
      onTouchMove,
      onTouchEnd,
    },
  }
}
