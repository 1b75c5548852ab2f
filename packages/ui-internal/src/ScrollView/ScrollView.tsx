import { useRef, type ReactNode, type RefObject } from 'react'
import { useIsLastInputFocus } from '@pallix/device-information'
import {
  Landmark,
  ScrollAxis,
  type LandmarkProps,
  type LandmarkScrollOptions,
} from '@pallix/gamepad-visual'
import { useNarrationEnabled } from '@pallix/narrator'
import {
  Focus,
  focusClass,
  InteractivePrimitiveMountCallback,
  useScreenAnimationEnabled,
} from '@pallix/ui-primitive'
import {
  Mount,
  useFacetMap,
  useFacetState,
  usePropMap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { Scrollbar, useHasScrollbar, type ScrollbarProps } from '../Scrollbar'
import { EmptyFocusable, type EmptyFocusableProps } from './EmptyFocusable'
import styles from './ScrollView.module.css'
import { InteractiveSiblingState, SiblingState, useFocusableChildren } from './siblingState'
import { SpinnerPlaceholder, type SpinnerPlaceholderProps } from './SpinnerPlaceholder'
import { useSpinnerOffset } from './useSpinnerOffset'

/**
 * Props typed as FacetProp take a plain value or a facet; a facet can change without a new render
 * of the view. The others take effect when the view renders again.
 */
export interface ScrollViewProps
  extends
    Pick<
      ScrollbarProps,
      'horizontal' | 'floating' | 'stopTrackingScrollDimensions' | 'stopCheckingForScroll'
    >,
    Pick<
      SpinnerPlaceholderProps,
      'renderTracker' | 'focusGridIndex' | 'padSpinnerVertically' | 'spinnerBackgroundColor'
    >,
    Pick<LandmarkScrollOptions, 'scrollIntoViewSpeedFactor' | 'shouldScrollWithAnalog'>,
    Pick<
      LandmarkProps,
      'delegateFocusByAlias' | 'delegateFocusFromMemory' | 'focusControlDisabled'
    > {
  children?: ReactNode
  /** Comes first in the scrolled content, and stays uncovered while the rest loads. */
  alwaysVisibleChildren?: ReactNode
  /** Covers the content with a spinner, which takes the focus meanwhile. */
  loading?: FacetProp<boolean | undefined>
  /** Receives the element that scrolls. */
  innerRef?: RefObject<HTMLElement>
  /**
   * Falls back to "center".
   */
  scrollIntoViewAlign?: LandmarkScrollOptions['scrollIntoViewAlign']
  showSpinnerBorder?: boolean
  /** Takes the pointer's hold on the content. */
  disableScrolling?: FacetProp<boolean>
  /** "remember" brings focus back to the item that held it last. */
  defaultFocusedChildBehavior?: string
  /**
   * Names the inner landmark, the one around the content, not the outer one that also holds the
   * spinner.
   */
  gamepadAlias?: FacetProp<string | undefined>
  /** Alias and text of what takes the focus where nothing in the content can. */
  emptyFocusableGamepadAlias?: EmptyFocusableProps['gamepadAlias']
  emptyFocusableNarrationText?: EmptyFocusableProps['narrationText']
  /** Takes no more room than the content needs. */
  flexShrinkWrapper?: boolean
  scrollbarBackgroundRole?: ScrollbarProps['backgroundRole']
  scrollbarClassName?: string
  /** Nothing in the content takes focus. */
  disabled?: boolean
}

/** A part of the screen that scrolls, by wheel, finger, stick and focus, with its own scrollbar. */
export function ScrollView(props: ScrollViewProps) {
  const { horizontal = false, floating, stopTrackingScrollDimensions, focusControlDisabled } = props
  const wrapperRef = useRef<HTMLDivElement>(null)
  const ownRef = useRef<HTMLElement>(null)
  const contentRef = props.innerRef ?? ownRef
  const alwaysVisibleRef = useRef<HTMLDivElement>(null)

  // Turns undefined, null and a plain boolean into a strict true or false, so that the code below
  // needs no case for a missing prop.
  const isLoading = usePropMap((loading) => loading === true, [], [props.loading])
  const spinnerOffset = useSpinnerOffset(alwaysVisibleRef, isLoading, horizontal)
  // The callback goes to everything inside the provider below: the spinner, the content and the
  // items of inner views. While any of them is mounted, the count is above 0.
  const { hasChildFocusable, onChildMount } = useFocusableChildren()
  // Kept in a facet, so that a change of focus updates the frame and the scrollbar without
  // rendering the whole view again.
  const [isEmptyFocusableFocused, setIsEmptyFocusableFocused] = useFacetState(false)
  const isScrollable = useHasScrollbar(
    contentRef,
    horizontal,
    floating || stopTrackingScrollDimensions,
  )

  // The spinner lies inside the outer landmark but outside the inner one, because loading disables
  // the inner one and would take the spinner's focus with it. Several hooks are called within this
  // JSX, so they must stay clear of conditions: a call that is skipped in one render breaks
  // React's hook order. The frame and the scrollbar are siblings of the scroller, so they don't
  // move with its content.
  return (
    <InteractivePrimitiveMountCallback.Provider value={onChildMount}>
      <InteractiveSiblingState.Provider value={hasChildFocusable}>
        <Landmark containerRef={wrapperRef} focusControlDisabled={focusControlDisabled}>
          <div
            ref={wrapperRef}
            className={clsx(
              horizontal ? styles.wrapperHorizontal : styles.wrapper,
              props.flexShrinkWrapper && styles.wrapperFlexShrink,
            )}
          >
            <SpinnerPlaceholder
              focusGridIndex={props.focusGridIndex}
              hidden={usePropMap((isLoading) => !isLoading, [], [isLoading])}
              renderTracker={props.renderTracker}
              padSpinnerVertically={props.padSpinnerVertically}
              spinnerBackgroundColor={props.spinnerBackgroundColor}
              showBorder={props.showSpinnerBorder}
              spinnerOffsetPosition={spinnerOffset}
              horizontal={horizontal}
            />
            <fast-div
              ref={contentRef}
              data-testid="scroll-view"
              className={useScrollerClasses(props, isLoading)}
            >
              <Landmark
                containerRef={contentRef}
                disabled={usePropMap(
                  (disabled, isLoading) => disabled === true || isLoading,
                  [],
                  [props.disabled, isLoading],
                )}
                scrollAxis={horizontal ? ScrollAxis.HORIZONTAL : ScrollAxis.VERTICAL}
                scrollOptions={{
                  scrollIntoViewAlign: props.scrollIntoViewAlign ?? 'center',
                  scrollIntoViewSpeedFactor: props.scrollIntoViewSpeedFactor,
                  shouldScrollWithAnalog: props.shouldScrollWithAnalog ?? true,
                }}
                alias={props.gamepadAlias}
                delegateFocusByAlias={props.delegateFocusByAlias}
                delegateFocusFromMemory={
                  props.defaultFocusedChildBehavior === 'remember' || props.delegateFocusFromMemory
                }
                focusControlDisabled={focusControlDisabled}
              >
                {props.alwaysVisibleChildren && (
                  <div ref={alwaysVisibleRef} className={styles.alwaysVisible}>
                    {props.alwaysVisibleChildren}
                  </div>
                )}
                <fast-div className={useContentClasses(horizontal, isLoading)}>
                  {props.children}
                  <Mount when={useNeedsEmptyFocusable(hasChildFocusable, isScrollable)}>
                    <EmptyFocusable
                      scrollerRef={contentRef}
                      onFocusChanged={setIsEmptyFocusableFocused}
                      gamepadAlias={props.emptyFocusableGamepadAlias}
                      narrationText={props.emptyFocusableNarrationText}
                    />
                  </Mount>
                </fast-div>
              </Landmark>
            </fast-div>
            <FocusFrame isContentFocused={isEmptyFocusableFocused} />
            <Mount when={isLoading} condition={false}>
              <Scrollbar
                scrollingContainerRef={contentRef}
                horizontal={horizontal}
                floating={floating}
                stopTrackingScrollDimensions={stopTrackingScrollDimensions}
                stopCheckingForScroll={props.stopCheckingForScroll}
                alwaysVisible={isEmptyFocusableFocused}
                backgroundRole={props.scrollbarBackgroundRole}
                className={props.scrollbarClassName}
              />
            </Mount>
          </div>
        </Landmark>
      </InteractiveSiblingState.Provider>
    </InteractivePrimitiveMountCallback.Provider>
  )
}

// Lets users of the view reach both through the component itself. SiblingState has to be rendered
// inside a view, since outside of one its context says false.
ScrollView.SiblingState = SiblingState
ScrollView.useHasScrollbar = useHasScrollbar

/**
 * Classes of the element that scrolls. Scrolling is blocked on request, and also during loading if
 * there are always visible children: the spinner starts after them, so that part stays open to the
 * pointer and could move the content beneath the spinner.
 */
function useScrollerClasses(
  { horizontal, disableScrolling, alwaysVisibleChildren }: ScrollViewProps,
  isLoading: FacetProp<boolean>,
) {
  // Reduced to a boolean because new JSX is a new object on each render, which as a dependency
  // would rebuild the mapping every time.
  const hasAlwaysVisible = Boolean(alwaysVisibleChildren)
  return usePropMap(
    (isDisabled, isLoading) =>
      clsx(
        horizontal
          ? [styles.horizontalContent, styles.safetyPaddingsHorizontal]
          : [styles.content, styles.safetyPaddings],
        styles.contentPaddings,
        (isDisabled || (isLoading && hasAlwaysVisible)) && styles.scrollBlocker,
      ),
    [horizontal, hasAlwaysVisible],
    [disableScrolling, isLoading],
  )
}

/**
 * Classes of the content below the always visible part. Loading only hides it by a class; the
 * children stay mounted and keep their state. The opacity is animated only while screen animations
 * are enabled.
 */
function useContentClasses(horizontal: boolean, isLoading: FacetProp<boolean>) {
  return usePropMap(
    (isLoading, isAnimated) =>
      clsx(
        horizontal
          ? [styles.ScrollViewHorizontal, styles.safetyPaddingsHorizontal]
          : [styles.ScrollView, styles.safetyPaddings],
        isLoading && styles.hiddenContent,
        isAnimated && styles.animateOpacity,
      ),
    [horizontal],
    [isLoading, useScreenAnimationEnabled()],
  )
}

/** Content without an item must still be scrolled by stick, and read aloud. */
function useNeedsEmptyFocusable(hasChildFocusable: Facet<boolean>, isScrollable: Facet<boolean>) {
  const isNarrationEnabled = useNarrationEnabled()
  return useFacetMap(
    (hasChildFocusable, isScrollable) => !hasChildFocusable && (isNarrationEnabled || isScrollable),
    [isNarrationEnabled],
    [hasChildFocusable, isScrollable],
  )
}

/** Shows that the content as a whole holds the focus, around what is seen of it. */
function FocusFrame({ isContentFocused }: { isContentFocused: Facet<boolean> }) {
  const className = useFacetMap(
    (isFocused, isLastInputFocus) =>
      clsx(styles.focusBorder, isFocused && isLastInputFocus && focusClass),
    [],
    [isContentFocused, useIsLastInputFocus()],
  )
  return (
    <fast-div className={className}>
      <Focus inset />
    </fast-div>
  )
}
