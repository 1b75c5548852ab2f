/*
 * Turns props into one element that takes focus, hover and presses, or into a plain one when there
 * is nothing to do. Each render puts the current props, focus and services into a ref. The
 * interaction, made once per item, reads that ref when an event comes and reports what to show as
 * a sum of bits in a facet. This facet is mapped to class names together with the classes from the
 * props. The options for the focus tree and the text for the narrator are derived from the same
 * props.
 */
import { useContext, useEffect, useMemo, useRef, useState } from 'react'
import { InputMethodsContext } from '@pallix/device-information'
import {
  PlaceContext,
  useFocus,
  useLastFocusOrigin,
  type FocusOptions,
} from '@pallix/gamepad-visual'
import {
  useNarrateById,
  useNarrateCurrentContext,
  useNarrationEnabled,
  useNarrationPutNode,
} from '@pallix/narrator'
import { MODIFIER_CLASS_NAMES } from '@pallix/semantic-tokens'
import { useSoundEffectTrigger } from '@pallix/sound-effect'
import {
  createStaticFacet,
  isFacet,
  keepObserved,
  useFacetUnwrap,
  usePropMap,
  usePropWithDefault,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { contentOf } from '../contentOf'
import {
  createInteraction,
  FOCUSED,
  HOVERED,
  PRESSED,
  type Surroundings,
} from './createInteraction'
import { useInputStateOverride } from './InputStateOverride'
import styles from './InteractivePrimitive.module.css'
import { useMountNotification } from './mountNotification'
import type { InteractivePrimitiveProps } from './props'
import { useAppearance } from './useAppearance'
import { useLegendSuffix } from './useLegendSuffix'
import { useScheduledFunctions } from './useScheduledFunctions'

/**
 * The element through which anything on a page is focused, hovered and pressed. Its state shows as
 * class names alone, which colour everything inside; no change of it renders a component.
 */
export function InteractivePrimitive(props: InteractivePrimitiveProps) {
  const ownRef = useRef<Element>(null)
  const ref = props.innerRef ?? ownRef
  // Filled below, before anything can happen to the item.
  const latest = useRef<Surroundings>(null as unknown as Surroundings)
  // The initialiser runs once per mounted item, so the handlers, the looks and the state of a
  // running press outlive every render.
  const [interaction] = useState(() => createInteraction(latest))

  // The override counts only if it already holds an element during this render, else the item's
  // own ref is used.
  const focus = useFocus(
    useFocusOptions(props),
    interaction.onSelect,
    props.focusRefOverride?.current ? props.focusRefOverride : ref,
    props.nodeIdRef,
  )
  // Replaced as a whole on each render, so an event always meets the props rendered last. The
  // hooks inside run in the order written, which must not depend on a condition.
  latest.current = {
    props,
    focus,
    inputs: useContext(InputMethodsContext),
    lastFocusOrigin: useLastFocusOrigin(),
    isNarrationEnabled: useNarrationEnabled(),
    play: useSoundEffectTrigger(),
    schedule: useScheduledFunctions(),
    appearedAt: useAppearance(props),
    place: useContext(PlaceContext),
    ...useItemNarration(props),
  }
  // The function that followFocus returns is the cleanup: it ends the subscriptions to focus,
  // input and hover and stops the narration.
  useEffect(() => interaction.followFocus(focus.isFocused), [interaction, focus.isFocused])
  // These are read only at the moment of an event, not mapped into the class names or focus
  // options.
  useKeepLive([
    props.soundEffectFocused,
    props.soundEffectHovered,
    props.soundEffectPressed,
    props.delayedClick,
    props.pressDuration,
    props.waitsToBeRead,
  ])
  useMountNotification(
    usePropMap(
      (disabled, hidden) => disabled !== true && hidden !== true,
      [],
      [props.disabled, props.hidden],
    ),
  )

  const Element = props.tag === 'span' ? 'fast-span' : 'fast-div'
  return (
    <Element
      ref={ref}
      className={useClassName(props, interaction.looks)}
      style={props.style}
      data-testid={props['data-testid']}
      onKeyDown={props.onKeyDown}
      {...interaction.handlers}
    >
      {contentOf(props.children)}
    </Element>
  )
}

export interface InteractivePrimitiveMaybeProps extends InteractivePrimitiveProps {
  isInteractive: FacetProp<boolean | undefined>
}

/** An interactive item while there is something to do, else a plain element. */
export function InteractivePrimitiveMaybe({
  isInteractive,
  ...props
}: InteractivePrimitiveMaybeProps) {
  // A value that is undefined or has not arrived gives the plain element. A change swaps one
  // component for another, so React mounts the children anew and their state is lost.
  return useFacetUnwrap(isInteractive) === true ? (
    <InteractivePrimitive {...props} />
  ) : (
    <PlainPrimitive {...props} />
  )
}

InteractivePrimitive.Maybe = InteractivePrimitiveMaybe

/**
 * Keeps the look and the content, including the disabled look, and leaves out handlers, focus and
 * narration.
 */
function PlainPrimitive({
  innerRef,
  style,
  children,
  className,
  classNameDisabled,
  disabled,
}: InteractivePrimitiveProps) {
  const classes = usePropMap(
    (className, classNameDisabled, disabled) =>
      clsx(className, disabled === true && disabledClasses(classNameDisabled)),
    [],
    [className, classNameDisabled, disabled],
  )
  return (
    <fast-div ref={innerRef} className={classes} style={style}>
      {contentOf(children)}
    </fast-div>
  )
}

/** Callers that wrap an item may hand on its own class: it stands there once. */
const disabledClasses = (own: string | undefined) => [
  styles.disabled,
  MODIFIER_CLASS_NAMES.disabled,
  own !== styles.disabled && own,
]

/**
 * Looks of 5 are 1 + 4: the hovered and focused classes apply and the pressed ones do not. An
 * override decides alone on hovered and pressed, but can only add the focused look, not remove it.
 * Without onClick nothing shows as pressed, and without classNameFocused nothing shows as focused.
 */
function useClassName(props: InteractivePrimitiveProps, looks: Facet<number>) {
  const override = useInputStateOverride()
  const isPressable = props.onClick !== undefined
  const hasFocusedLook = props.classNameFocused !== undefined
  // The item looks enabled at first, or it would be bare until the game says which.
  const disabled = usePropWithDefault(props.disabled, false)
  return usePropMap(
    (looks, className, hovered, pressed, focused, classNameDisabled, disabled) =>
      clsx(
        styles.interactivePrimitive,
        className,
        (override ? override.hovered : looks & HOVERED) && [MODIFIER_CLASS_NAMES.hovered, hovered],
        isPressable &&
          (override ? override.pressState === 'pressed' : looks & PRESSED) && [
            MODIFIER_CLASS_NAMES.pressed,
            pressed,
          ],
        hasFocusedLook &&
          (override?.focused || looks & FOCUSED) && [MODIFIER_CLASS_NAMES.focused, focused],
        disabled === true && disabledClasses(classNameDisabled),
      ),
    [override, isPressable, hasFocusedLook],
    [
      looks,
      props.className,
      props.classNameHovered,
      props.classNamePressed,
      props.classNameFocused,
      props.classNameDisabled,
      disabled,
    ],
  )
}

/**
 * A gamepadIndex of 3 without a focusGridIndex gives 3 for both, and without either both are 0. An
 * item that is nonFocusable is handed on as hidden, which concerns the focus tree alone.
 */
function useFocusOptions(props: InteractivePrimitiveProps): Facet<FocusOptions> {
  // The callbacks are dependencies of the mapping, so a caller that passes a new function gets new
  // options.
  const { onFocusChanged, onUp, onDown, onLeft, onRight } = props
  const options = usePropMap(
    (
      index = 0,
      focusGridIndex = index,
      alias,
      inputLegend,
      disabled,
      hidden,
      nonFocusable,
      autofocus,
      disableScrollIntoView,
    ): FocusOptions => ({
      index,
      focusGridIndex,
      alias,
      inputLegend: inputLegend || undefined,
      disabled: disabled === true,
      hidden: hidden === true || nonFocusable === true,
      autofocus,
      disableScrollIntoView,
      onFocusChanged,
      onUp,
      onDown,
      onLeft,
      onRight,
    }),
    [onFocusChanged, onUp, onDown, onLeft, onRight],
    [
      props.gamepadIndex,
      props.focusGridIndex,
      props.gamepadAlias,
      props.inputLegend,
      props.disabled,
      props.hidden,
      props.nonFocusable,
      props.autofocus,
      props.disableScrollIntoView,
    ],
  )
  // A plain record would put the node again on every render.
  return useMemo(() => (isFacet(options) ? options : createStaticFacet(options)), [options])
}

/** The item's place in what is read aloud, and how to have it read. */
function useItemNarration({ narrationText = '', getNarrationText }: InteractivePrimitiveProps) {
  // The narrator's node needs a string, so false becomes one here. What false means is decided in
  // narrate().
  const text = usePropMap((text) => text || '', [], [narrationText])
  const id = useNarrationPutNode(getNarrationText ?? text, useLegendSuffix())
  const { narrateById, preventNarrateById } = useNarrateById()
  const { narrateCurrentContext, preventNarrateCurrentContext } = useNarrateCurrentContext()

  const stopNarration = () => {
    preventNarrateById()
    preventNarrateCurrentContext()
  }
  // Stops both kinds of reading first, so that an earlier request does not sound beside the new
  // one.
  const narrate = () => {
    stopNarration()
    // Read at the time of the call, since a facet may have changed since the render. Only false
    // itself leads to the context.
    if ((isFacet(narrationText) ? narrationText.get() : narrationText) === false) {
      narrateCurrentContext()
    } else {
      narrateById(id)
    }
  }
  return { narrate, stopNarration }
}

/** A derived facet that nobody observes has no value to read when something happens. */
function useKeepLive(props: readonly FacetProp<unknown>[]) {
  // The list is also the dependency array, so its length must stay the same from render to render.
  // Plain values are filtered out, as there is nothing to observe in them.
  useEffect(() => keepObserved(props.filter(isFacet)), props)
}
