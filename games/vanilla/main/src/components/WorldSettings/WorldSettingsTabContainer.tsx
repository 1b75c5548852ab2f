import { DeferredMount, useIsPaused } from '@pallix/deferred-mount'
import { useIsUserDragging } from '@pallix/dnd'
import { PlaceContext, type MovingPlace } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { RenderTrackingDelay, RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouteIsActive, useRouteParams } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Form, InputLegend } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetLayoutEffect, useFacetMap, useFacetWrap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useState, type ReactNode } from 'react'
import { Notifications, type NotificationsProps } from '../Notifications'
import { TabScrollView } from '../TabScrollView'
import { useIsWorldTemplateLoading } from './contexts'
import type { NoticeProps } from './props'
import styles from './WorldSettingsTabContainer.module.css'

export interface WorldSettingsTabContainerProps
  extends
    NoticeProps,
    Pick<
      NotificationsProps,
      'multiplayerWarningState' | 'experimentsWarningEnabled' | 'hardcoreModeMessageTab'
    > {
  /**
   * The tab's controls, each in a `DeferredMount`. One inside another comes too late: the spinner goes
   * when the first have all been mounted.
   */
  children?: ReactNode
  /** The tab's name. */
  narrationText: string
  /** The tab has tabs of its own, which tell by themselves when they have been drawn. */
  nestedRoutes?: boolean
}

/** The frame of every tab: it scrolls, and covers what is still being built with a spinner. */
export function WorldSettingsTabContainer({
  children,
  narrationText,
  nestedRoutes = false,
  ...props
}: WorldSettingsTabContainerProps) {
  const { t } = useLocalization('CreateNewWorld')
  const isDesktop = useWindowBreakpoint() === 'desktop'
  const isPaused = useIsPaused()
  const isInactive = useFacetMap((isActive) => !isActive, [], [useRouteIsActive()])
  const { border } = useSemanticColors('neutral')
  const place = usePlaceBelowNotices(props)
  const Tracking = nestedRoutes ? RenderTrackingDelay : RenderTrackingEvent

  const content = !isPaused && (
    <Form>
      <DeferredMount>
        <Notifications
          isLockedTemplate={props.isLockedTemplate}
          isAchievementsDisabled={props.isAchievementsDisabled}
          achievementsDisabledMessages={props.achievementsDisabledMessages}
          multiplayerWarningState={props.multiplayerWarningState}
          experimentsWarningEnabled={props.experimentsWarningEnabled}
          onUnlockTemplateSettings={props.onUnlockTemplateSettings}
          isEditorWorld={props.isEditorWorld}
          hardcoreModeMessageTab={props.hardcoreModeMessageTab}
        />
      </DeferredMount>
      <PlaceContext.Provider value={place}>{children}</PlaceContext.Provider>
    </Form>
  )
  return (
    <NarrationContext text={`${t('.tabContainerNarrationSuffix')}. ${narrationText}`}>
      <Tracking type="contentful" renderingCompleted />
      <TabScrollView
        shown={useFacetMap(({ tab }) => tab, [], [useRouteParams<{ tab?: string }>()])}
        loading={useIsWorldTemplateLoading()}
        disableScrolling={useIsUserDragging() ?? false}
        stopCheckingForScroll={isInactive}
        renderTracker={(isShown) => <Tracking type="meaningful" renderingCompleted={isShown} />}
      >
        {isDesktop && <Spacing size={2} />}
        <div className={clsx(isDesktop && [styles.frame, border.base])}>{content}</div>
        <InputLegend.Space extraSpace={<Spacing size={1} />} />
      </TabScrollView>
    </NarrationContext>
  )
}

/** A setting can bring a notice or take it away, which moves all settings from under the player's hand. */
function usePlaceBelowNotices(props: NotificationsProps): MovingPlace {
  const [place] = useState({ movedAt: -Infinity, hasBegun: false })
  useFacetLayoutEffect(
    () => {
      if (place.hasBegun) place.movedAt = performance.now()
      place.hasBegun = true
    },
    [place],
    [
      props.isAchievementsDisabled,
      props.isLockedTemplate,
      useFacetWrap(props.hardcoreModeMessageTab),
    ],
  )
  return place
}
