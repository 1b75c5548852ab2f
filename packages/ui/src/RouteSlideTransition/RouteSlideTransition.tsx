import { memo, useEffect, useMemo, useRef, type ReactNode } from 'react'
import { PauseMountProvider } from '@pallix/deferred-mount'
import { FocusGroup, useBringFocusIntoView } from '@pallix/gamepad-visual'
import { NarrationContextReset } from '@pallix/narrator'
import { RenderTrackingDelay } from '@pallix/render-tracking'
import {
  apiContext,
  OverrideRouteIsActive,
  useRouterAPI,
  type RouteTransitionProps,
  type RouterAPI,
} from '@pallix/router'
import { DisplayedProvider, useOnComponentResizeForceRecalculate } from '@pallix/scaling'
import {
  TransitionPrimitive,
  useScreenAnimationEnabled,
  type TransitionStatus,
} from '@pallix/ui-primitive'
import { useFacetUnwrap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { RouteInstantTransition } from '../RouteInstantTransition'
import styles from './RouteSlideTransition.module.css'

/** Milliseconds, as in the style sheet. */
const SLIDE_DURATION = 400

/**
 * Slides a screen in and out, forwards to the left and back to the right. Players can switch
 * animations off; then it shows and hides the screen at once.
 */
export function RouteSlideTransition({ inverse, ...props }: RouteTransitionProps) {
  const isAnimated = useFacetUnwrap(useScreenAnimationEnabled()) === true
  return (
    <>
      {/* Who comes back, also from what the game shows itself, hears the whole way to the control. */}
      <NarrationContextReset when={props.visible} />
      {isAnimated ? <Slide {...props} inverse={inverse} /> : <RouteInstantTransition {...props} />}
    </>
  )
}

function Slide({
  contentComponent,
  visible,
  alwaysMounted = false,
  unmountOnExit,
  inverse,
}: RouteTransitionProps) {
  // Memoised, so that the phases of a slide don't render the screen.
  const Screen = useMemo(() => memo(contentComponent), [contentComponent])
  const { goBack } = useRouterAPI()
  return (
    <TransitionPrimitive
      visible={visible}
      alwaysMounted={alwaysMounted}
      unmountOnExit={unmountOnExit}
      inverse={inverse}
      appear
      timeout={SLIDE_DURATION}
    >
      {(status, isBack) => (
        // A screen that is left stands for a moment more, and takes no presses.
        <OverrideRouteIsActive value={visible && (status === 'entering' || status === 'entered')}>
          <FocusGroup disabled={!visible}>
            <Box status={status} isBack={isBack} isInert={!visible}>
              {/* The slide has the frames to itself: what a screen mounts later, waits for its end. */}
              <PauseMountProvider paused={status !== 'entered'}>
                <RenderTrackingDelay type="contentful" renderingCompleted={status === 'entered'} />
                <WayBack goBack={goBack} isCalledFor={visible}>
                  <DisplayedProvider value={visible || status !== 'exited'}>
                    <Screen />
                  </DisplayedProvider>
                </WayBack>
              </PauseMountProvider>
            </Box>
          </FocusGroup>
        </OverrideRouteIsActive>
      )}
    </TransitionPrimitive>
  )
}

interface WayBackProps extends Pick<RouterAPI, 'goBack'> {
  /** Whether it is the screen that the player is at, or about to see. */
  isCalledFor: boolean
  children: ReactNode
}

/**
 * A screen that is called back can't navigate until it begins to slide in, but it can be left: who
 * presses B twice goes back twice.
 */
function WayBack({ goBack, isCalledFor, children }: WayBackProps) {
  const api = useRouterAPI()
  const latest = useRef(isCalledFor)
  latest.current = isCalledFor
  const withWayBack = useMemo(
    () => ({ ...api, goBack: () => (latest.current ? goBack() : api.goBack()) }),
    [api, goBack],
  )
  return <apiContext.Provider value={withWayBack}>{children}</apiContext.Provider>
}

interface BoxProps {
  status: TransitionStatus
  isBack: boolean
  isInert: boolean
  children: ReactNode
}

function Box({ status, isBack, isInert, children }: BoxProps) {
  const recalculateSizes = useOnComponentResizeForceRecalculate()
  // While the box isn't displayed, everything inside measures as nothing.
  useEffect(recalculateSizes, [recalculateSizes, status])
  useBringFocusIntoView(!isInert && status !== 'exited')
  return (
    <div
      className={clsx(
        styles.screen,
        isBack ? styles.right : styles.left,
        styles[status],
        isInert && styles.inert,
      )}
    >
      {children}
    </div>
  )
}
