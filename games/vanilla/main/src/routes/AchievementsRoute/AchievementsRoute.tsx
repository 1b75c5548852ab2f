/*
 * Draws the achievements screen from one content state, which a preview build forces to
 * 'not-available' and which otherwise comes from useAchievementsState. That state mounts either a
 * message across the row or the summary with the tabs and lists beside it. A slow load already
 * gets the full layout, because the lists show their own loading state. Gamepad focus is handed
 * down by alias, from the layout to the row's landmark and on to the tab content, so both ends of
 * each link must be spelled alike.
 */
import { useRef } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { Narration, NarrationContext } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { GlassPane, Grid, NavigationBarLayout, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { isPreviewBuildSelector } from '@vanilla/engine'
import { TabWrapper } from '../../components/TabWrapper'
import { useAchievementsState } from '../../hooks'
import { LoadingFailedMessage, NotAvailableMessage } from './messages'
import { SummaryWrapper } from './SummaryWrapper'
import { Tabs } from './Tabs'
import { AllTab, CompletedTab, LockedTab } from './tabContents'

/**
 * Names the landmark around the tab contents. The outer landmark delegates focus to it, so both
 * have to use this same constant.
 */
const CONTENT_ALIAS = 'achievements-content-wrapper'

/** All achievements of the game, and how far the player has come with them. */
export function AchievementsRoute() {
  const { t } = useLocalization('Achievements')
  const { goBack } = useRouterAPI()
  const rowRef = useRef<HTMLElement>(null)
  const state = useContentState()
  // Both states map to the same true, so going from 'loading-slow' to 'achievements' keeps
  // Achievements mounted instead of building it anew. A state that is neither of these nor one of
  // the two message states leaves the row empty.
  const hasAchievements = useFacetMap(
    (state) => state === 'achievements' || state === 'loading-slow',
    [],
    [state],
  )
  return (
    <GlassPane>
      <NarrationContext text={t('.narration.title')}>
        <Mount when={state} condition="loading-slow">
          <Narration text={t('.narration.loadingMessage')} />
        </Mount>
        <NavigationBarLayout
          onBackButton={goBack}
          center={<Typography type="header5A">{t('.title')}</Typography>}
          gamepadAlias="achievements-layout-content"
          delegateByAlias="achievments-wrapper"
          delegateFocusFromMemory
        >
          <Grid>
            <Landmark
              containerRef={rowRef}
              alias="achievments-wrapper"
              delegateFocusByAlias={CONTENT_ALIAS}
              delegateFocusFromMemory
            >
              <Grid.Row fullHeight innerRef={rowRef}>
                <Mount when={state} condition="not-available">
                  <NotAvailableMessage />
                </Mount>
                <Mount when={state} condition="loading-failed">
                  <LoadingFailedMessage />
                </Mount>
                <Mount when={hasAchievements}>
                  <Achievements />
                </Mount>
              </Grid.Row>
            </Landmark>
          </Grid>
        </NavigationBarLayout>
      </NarrationContext>
    </GlassPane>
  )
}

/** Previews of the game have no achievements, whatever is loaded. */
const useContentState = () =>
  useFacetMap(
    (isPreviewBuild, state) => (isPreviewBuild ? 'not-available' : state),
    [],
    [useSharedFacet(isPreviewBuildSelector), useAchievementsState()],
  )

/**
 * AllTab's wrapper gets no tab, in line with Tabs, which leaves the tab out of the path for 'all'.
 * The names 'locked' and 'completed' have to stay equal to the values used there.
 */
function Achievements() {
  const contentRef = useRef<HTMLDivElement>(null)
  return (
    <>
      <Grid.Column wideSize={3} narrowSize={3}>
        <Spacing size={2} />
        <SummaryWrapper />
      </Grid.Column>
      <Grid.Column wideSize={9} narrowSize={5}>
        <Spacing size={2} />
        <Tabs />
        <Landmark containerRef={contentRef} alias={CONTENT_ALIAS}>
          <div ref={contentRef} style={{ flex: '1 1 0' }}>
            <TabWrapper component={AllTab} />
            <TabWrapper tab="locked" component={LockedTab} />
            <TabWrapper tab="completed" component={CompletedTab} />
          </div>
        </Landmark>
      </Grid.Column>
    </>
  )
}
