/*
 * Connects the bedtime screen to the game and the router. The shared bedtime facet supplies the
 * counts and the sleeping state, and its wakeUp is called by the leave button; the click itself
 * does not navigate. Going back follows from the facet instead, once it says that the player no
 * longer sleeps and this route is active and in front. Opening the chat pushes another route on
 * top, which hides this screen until it is in front again.
 */
import { Landmark } from '@pallix/gamepad-visual'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouteIsActive, useRouteIsInBackground, useRouterAPI } from '@pallix/router'
import { useScreenAnimationEnabled } from '@pallix/ui-primitive'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import { bedtimeSharedFacet } from '@vanilla/engine-gameplay'
import { clsx } from 'clsx'
import { useCallback, useRef } from 'react'
import { GameplayInputLegend } from '../../components/GameplayInputLegend'
import { leaveUntilGone } from '../../helper/leaveUntilGone'
import { settleLook } from '../../helper/settleLook'
import { useShouldShowOverlay } from '../../hooks/useShouldShowOverlay'
import { BedtimeComponent, LEAVE_BED_BUTTON_ALIAS } from './BedtimeComponent'
import styles from './BedtimeRoute.module.css'

const CHAT = '/gameplay/chat'

/** The screen of a player in bed. It leaves by itself when the player gets up. */
export function BedtimeRoute() {
  const container = useRef<HTMLDivElement>(null)
  const { goBack, push } = useRouterAPI()
  const isActive = useRouteIsActive()
  const isInBackground = useRouteIsInBackground()
  const isAnimated = useScreenAnimationEnabled()

  // Starts false even if the route is active from the first render, since the hidden look has to
  // be drawn before the shown one can fade in from it.
  const [showScreen, setShowScreen] = useFacetState(false)
  useFacetEffect(
    (isActive, isInBackground) => {
      // Drawn once in its first look, so that the next one is a transition.
      const timer = setTimeout(() => {
        // Has to come before the state changes. Afterwards the view would know just the new look,
        // and the screen would appear without a transition.
        settleLook()
        setShowScreen(isActive && !isInBackground)
      }, 0)
      // A change within the same turn cancels the older timer, so a stale value can't overwrite
      // the newer one.
      return () => clearTimeout(timer)
    },
    [setShowScreen],
    [isActive, isInBackground],
  )

  const bedtime = useSharedFacet(bedtimeSharedFacet)
  // Reads the facet at the time of the call, so the retries in leaveUntilGone see the present
  // state and not the one that started them. A player who has gone back to bed by then is not sent
  // away.
  const isAwake = useFacetCallback(
    (bedtime) => () => !bedtime.isPlayerSleeping,
    [],
    [bedtime],
    false,
  )
  // Takes the sleeping state as a facet of its own, since the counts and the chat have no say in
  // leaving. The effect runs again when the route returns to the front, which is when a player who
  // woke during the chat leaves.
  useFacetEffect(
    (isSleeping, isActive, isInBackground) => {
      // Who wakes up while the chat is open finishes the chat first.
      if (isSleeping || !isActive || isInBackground) return
      // The returned function ends the retries, so it has to reach the effect as its cleanup.
      // Otherwise the interval would go on calling goBack after the route has left, and close
      // screens that have nothing to do with the bed.
      return leaveUntilGone(goBack, isAwake)
    },
    [goBack, isAwake],
    [
      useFacetMap(({ isPlayerSleeping }) => isPlayerSleeping, [], [bedtime]),
      isActive,
      isInBackground,
    ],
  )

  // In the background the whole screen gets the transparent class, apart from what showScreen does
  // to the content a turn later.
  return (
    <>
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
      <Landmark containerRef={container} delegateFocusByAlias={LEAVE_BED_BUTTON_ALIAS}>
        <div ref={container} className={styles.route}>
          <fast-div
            className={useFacetMap(
              (isInBackground) => clsx(styles.screen, isInBackground && styles.transparent),
              [],
              [isInBackground],
            )}
          >
            <BedtimeComponent
              sleepingPlayerCount={useFacetMap(
                ({ sleepingPlayerCount }) => sleepingPlayerCount,
                [],
                [bedtime],
              )}
              requiredSleepingPlayerCount={useFacetMap(
                ({ requiredSleepingPlayerCount }) => requiredSleepingPlayerCount,
                [],
                [bedtime],
              )}
              chatAvailability={useFacetMap(
                ({ chatAvailability }) => chatAvailability,
                [],
                [bedtime],
              )}
              isScreenAnimationEnabled={isAnimated}
              showScreen={showScreen}
              shouldShowOverlay={useShouldShowOverlay()}
              onClickWakeUp={useFacetCallback((bedtime) => () => bedtime.wakeUp(), [], [bedtime])}
              onClickOpenChat={useCallback(() => push(CHAT), [push])}
            />
          </fast-div>
          <fast-div
            className={useFacetMap(
              (isShown, isAnimated) =>
                clsx(styles.legend, !isShown && isAnimated && styles.transparent),
              [],
              [showScreen, isAnimated],
            )}
          >
            <GameplayInputLegend />
          </fast-div>
        </div>
      </Landmark>
    </>
  )
}
