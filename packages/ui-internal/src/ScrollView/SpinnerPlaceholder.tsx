/*
 * Covers a loading scroll view with a focusable spinner and fades it in and out. The facet for
 * hiding is unwrapped into React state, which drives a transition; the transition's status then
 * decides whether the cover is mounted, which classes it has and what the tracker is told.
 * Visibility and status part ways during the fade-out: focus follows visibility at once, while the
 * cover stays until the status is "exited". While the cover has focus or hover, a timer repeats
 * the loading message.
 */
import { useState, type ReactNode } from 'react'
import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import { useSemanticColors } from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  Spinner,
  TransitionPrimitive,
  useScreenAnimationEnabled,
  type InteractivePrimitiveProps,
  type TransitionStatus,
} from '@pallix/ui-primitive'
import {
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { noop } from 'es-toolkit'
import styles from './ScrollView.module.css'

const DEFAULT_SPINNER_BG_COLOR = 'rgba(0, 0, 0, 0.4)'
/**
 * Ten seconds between repeats, the first one ten seconds after focus or hover begins.
 */
const repeatLoadingAfterMs = 10000
/** Milliseconds, as in the style sheet. */
const FADE_DURATION = 500

/** Draws what tells render tracking whether the content is shown. */
export type RenderTracker = (isContentShown: boolean) => ReactNode

export interface SpinnerPlaceholderProps extends Pick<
  InteractivePrimitiveProps,
  'focusGridIndex' | 'nodeIdRef'
> {
  /**
   * Only a definite true hides the spinner. A facet without a value yet leaves it shown.
   */
  hidden: FacetProp<boolean>
  renderTracker?: RenderTracker
  spinnerBackgroundColor?: string
  padSpinnerVertically?: boolean
  showBorder?: boolean
  /** Pixels that stay uncovered before the spinner. */
  spinnerOffsetPosition: Facet<number>
  horizontal?: boolean
}

/** Covers a scroll view while its content loads. It takes the focus and says so. */
export function SpinnerPlaceholder({ hidden, renderTracker, ...props }: SpinnerPlaceholderProps) {
  // Unwrapping renders the component again on each change, which is needed because the transition
  // and the focus group take plain booleans.
  const isVisible = useFacetUnwrap(hidden) !== true
  // Keeps the answer of the first render for as long as the component lives, since the state has
  // no setter in use. Later loading doesn't change it.
  const [wasHiddenAtFirst] = useState(!isVisible)
  return (
    <>
      <TransitionPrimitive visible={isVisible} timeout={FADE_DURATION}>
        {(status) => (
          <>
            {(isVisible || status !== 'exited') && (
              // Whichever of content and spinner counts has the focus at once, not when the spinner has faded.
              <FocusGroup disabled={!isVisible}>
                <Cover {...props} status={status} isVisible={isVisible} />
              </FocusGroup>
            )}
            {renderTracker?.(status === 'exited')}
          </>
        )}
      </TransitionPrimitive>
      {wasHiddenAtFirst && renderTracker?.(true)}
    </>
  )
}

/**
 * The two can differ: once loading ends, isVisible is false at once, while the status still runs
 * through the fade-out.
 */
interface CoverProps extends Omit<SpinnerPlaceholderProps, 'hidden' | 'renderTracker'> {
  status: TransitionStatus
  isVisible: boolean
}

function Cover({
  status,
  isVisible,
  spinnerBackgroundColor = DEFAULT_SPINNER_BG_COLOR,
  padSpinnerVertically,
  showBorder = true,
  spinnerOffsetPosition,
  horizontal,
  focusGridIndex,
  nodeIdRef,
}: CoverProps) {
  const { t } = useLocalization('ScrollView')
  const [hasFocus, setHasFocus] = useFacetState(false)
  const { narrateText } = useNarrateText()
  // The item's own narration says it the first time.
  useFacetEffect(
    (hasFocus) => {
      // Starts no timer for a cover that is fading out. The cleanup also runs when isVisible, the
      // focus or the translation changes and on unmount, so two intervals never overlap.
      if (!hasFocus || !isVisible) return
      const interval = setInterval(() => narrateText(t('.loadingState')), repeatLoadingAfterMs)
      return () => clearInterval(interval)
    },
    [isVisible, narrateText, t],
    [hasFocus],
  )

  const { border } = useSemanticColors('neutral')
  // The class "hidden" applies in any status but "entering" and "entered". So a cover just mounted
  // starts out hidden and has something to fade from, and one on its way out fades back to it.
  const className = useFacetMap(
    (isAnimated) =>
      clsx(
        styles.spinnerPlaceholder,
        padSpinnerVertically && styles.paddedSpinner,
        status !== 'entering' && status !== 'entered' && styles.hidden,
        showBorder && [styles.borderedSpinner, border.base],
        isAnimated && styles.animateOpacity,
      ),
    [padSpinnerVertically, status, showBorder, border],
    [useScreenAnimationEnabled()],
  )
  // Only the scroll axis is shifted: with an always visible part 48 pixels high, a vertical view
  // gets top 48 and left 0. The offset is a facet, so the cover follows that part as it grows,
  // without a new render.
  return (
    <InteractivePrimitive
      narrationText={joinNarration(t('.narrationScrollViewComponentType'), t('.loadingState'))}
      className={className}
      classNameFocused={focusClass}
      style={{
        backgroundColor: spinnerBackgroundColor,
        topPX: horizontal ? 0 : spinnerOffsetPosition,
        leftPX: horizontal ? spinnerOffsetPosition : 0,
      }}
      focusGridIndex={focusGridIndex}
      nodeIdRef={nodeIdRef}
      inputLegend={false}
      onClick={noop}
      onFocusChanged={setHasFocus}
      onHoverChanged={setHasFocus}
    >
      <Focus inset />
      <Spinner />
    </InteractivePrimitive>
  )
}
