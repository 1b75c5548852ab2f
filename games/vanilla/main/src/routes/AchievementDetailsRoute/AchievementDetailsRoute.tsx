/*
 * Shows one achievement, found by the id in the route, with a second column for its reward if
 * there is one to show. The route component gathers the loading state, the feature flag and the
 * detail, and turns them into plain values. It then renders either a failure message or the
 * details row, which draws a placeholder until the achievement arrives. An id that leads to no
 * achievement sends the player back once loading is over. Narration is set in two layers, the
 * title of the screen outside and the text of the achievement inside.
 */
import { useRef } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { Narration, NarrationContext } from '@pallix/narrator'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import {
  EmptyStateMessage,
  GlassPane,
  Grid,
  InputLegend,
  NavigationBarLayout,
  Typography,
} from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  NO_VALUE,
  useFacetEffect,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
} from '@pallix/vessa'
import {
  achievementDetailSelector,
  isAchievementRewardOwned,
  REWARD_FEATURE_FLAG,
  useFeatureFlag,
  type Achievement,
} from '@vanilla/engine'
import { AchievementDetails, AchievementReward } from '@vanilla/ui'
import { personaItemPath } from '../../helper/paths'
import { useAchievementsState } from '../../hooks'
import { getNarrationText } from './getNarrationText'

/**
 * Links in the chain that hands on the focus: the layout delegates to the details alias on the
 * landmark, the landmark to the reward alias on the scroll view, and that to the reward button.
 * Both ends of a link must use the same name.
 */
const DETAILS_ALIAS = 'achievements-details-wrapper'
const REWARD_ALIAS = 'reward-wrapper'

/** One of the player's achievements, and what there is to get for it. */
export function AchievementDetailsRoute() {
  const { t } = useLocalization('AchievementDetailsRoute')
  const { goBack } = useRouterAPI()
  const areRewardsShown = useFeatureFlag(REWARD_FEATURE_FLAG)
  const state = useAchievementsState()
  // Before the state has a value the comparison is simply false, so the screen counts as loading
  // and not as failed.
  const hasFailed = useFacetUnwrap(state) === 'loading-failed'
  const detail = useDetail()
  // `NO_VALUE` has to be ruled out before reading a field, here and in the next line.
  const isLoaded = detail !== NO_VALUE && detail.isLoaded
  const achievement = detail === NO_VALUE ? undefined : detail.achievement

  // Waits for the end of loading, because an achievement that is absent until then may still
  // arrive.
  const isMissing = isLoaded && !achievement
  // A screen that is still on its way in can't leave yet.
  useFacetEffect(
    (isActive) => {
      if (isActive && isMissing) goBack()
    },
    [isMissing, goBack],
    [useRouteIsActive()],
  )

  // Stands after all the hooks, since React needs the same hooks in the same order on each render.
  // An earlier return would break that as soon as the detail arrives.
  if (detail === NO_VALUE) return null
  // A reward needs the flag, a name and an image; whether the player already owns it plays no
  // part. The result decides both the columns and whether the focus may go into the content.
  const hasReward = areRewardsShown && !!achievement?.rewardName && !!achievement.rewardImage
  return (
    <GlassPane>
      <NarrationContext text={t('.narration.title')}>
        <Mount when={state} condition="loading-slow">
          <Narration text={t('.narration.loadingMessage')} />
        </Mount>
        <RenderTrackingEvent type="contentful" renderingCompleted />
        <RenderTrackingEvent type="meaningful" renderingCompleted={isLoaded} />
        <NavigationBarLayout
          onBackButton={goBack}
          center={<Typography type="header5A">{t('.title')}</Typography>}
          gamepadAlias="achievements-details-layout-content"
          delegateByAlias={DETAILS_ALIAS}
          delegateFocusFromMemory
          // Without a reward there is nothing to press but the way back.
          shouldNotDelegateToContent={!hasReward}
        >
          <Grid>
            {hasFailed ? (
              <LoadingFailedRow />
            ) : (
              <DetailsRow
                achievement={achievement}
                isLoaded={isLoaded}
                areRewardsShown={areRewardsShown}
                hasReward={hasReward}
              />
            )}
          </Grid>
        </NavigationBarLayout>
      </NarrationContext>
    </GlassPane>
  )
}

/**
 * Goes from the route's id to the facet for that achievement and unwraps it, so the component
 * renders again when either changes. Until the id has a value the selector gets an empty one,
 * because the hook after it can't be skipped.
 */
function useDetail() {
  const id = useFacetUnwrap(useFacetMap(({ id }) => id, [], [useRouteParams<{ id: string }>()]))
  return useFacetUnwrap(useSharedFacet(achievementDetailSelector(id === NO_VALUE ? '' : id)))
}

/**
 * Uses the column sizes of the details without a reward, 2 and 8 when wide or 1 and 6 when narrow,
 * so the message sits where the text would have been.
 */
function LoadingFailedRow() {
  const { t } = useLocalization('AchievementDetailsRoute')
  return (
    <Grid.Row>
      <Grid.Column wideSize={2} narrowSize={1} />
      <Grid.Column wideSize={8} narrowSize={6}>
        <Spacing size={2} />
        <EmptyStateMessage text={t('.errorMessage')} gamepadAlias="ach-details-empty-state" />
      </Grid.Column>
    </Grid.Row>
  )
}

interface DetailsRowProps {
  /** Absent while it loads. */
  achievement: Achievement | undefined
  /**
   * Not the same as having an achievement: one may be present while this is still false, and the
   * reward's scroll view then gets `loading`.
   */
  isLoaded: boolean
  areRewardsShown: boolean
  hasReward: boolean
}

/**
 * Once loaded, a reward takes 4 columns beside 8, or 3 beside 5 when narrow; without one, an empty
 * column pushes the details towards the middle. An achievement that is locked here although its
 * reward is owned is passed on as completed on another platform, but only while rewards are shown.
 */
function DetailsRow({ achievement, isLoaded, areRewardsShown, hasReward }: DetailsRowProps) {
  // Kept whole because the narration needs `f` for the date as well as `t`.
  const localization = useLocalization('AchievementDetailsRoute')
  const { push } = useRouterAPI()
  // The row fills this ref and the landmark reads it, so that both refer to the same element.
  const rowRef = useRef<HTMLElement>(null)
  return (
    <NarrationContext text={achievement && getNarrationText(achievement, localization)}>
      <Landmark
        containerRef={rowRef}
        alias={DETAILS_ALIAS}
        delegateFocusByAlias={REWARD_ALIAS}
        delegateFocusFromMemory
      >
        <Grid.Row fullHeight innerRef={rowRef}>
          {!(hasReward && isLoaded) && <Grid.Column wideSize={2} narrowSize={1} />}
          <Grid.Column wideSize={8} narrowSize={hasReward && isLoaded ? 5 : 6}>
            <ScrollView>
              <Spacing size={2} />
              {achievement ? (
                <AchievementDetails
                  title={achievement.name}
                  description={achievement.description}
                  image={achievement.image}
                  progress={achievement.progress ?? 0}
                  progressTarget={achievement.progressTarget}
                  isLocked={achievement.isLocked}
                  dateUnlocked={achievement.dateUnlocked}
                  plimbit={achievement.plimbit ?? 0}
                  completedOnAnotherPlatform={
                    areRewardsShown &&
                    achievement.hasReward === true &&
                    achievement.isRewardOwned &&
                    achievement.isLocked
                  }
                />
              ) : (
                <AchievementDetails loading />
              )}
              <Spacing size={2} />
              <InputLegend.Space />
            </ScrollView>
          </Grid.Column>
          {achievement && hasReward && (
            <Grid.Column wideSize={4} narrowSize={3}>
              <ScrollView
                gamepadAlias={REWARD_ALIAS}
                delegateFocusByAlias="reward-button"
                loading={!isLoaded}
              >
                <Spacing size={2} />
                <AchievementReward
                  title={achievement.rewardName}
                  image={achievement.rewardImage}
                  isOwned={isAchievementRewardOwned(achievement)}
                  onClickView={() => push(personaItemPath(achievement.rewardId))}
                />
                <InputLegend.Space />
              </ScrollView>
            </Grid.Column>
          )}
        </Grid.Row>
      </Landmark>
    </NarrationContext>
  )
}
