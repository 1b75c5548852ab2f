/*
 * Feeds the engine's achievement summary into the summary panel, with nothing drawn before there
 * is a value and a loading panel until the summary says it is loaded.
 */
import { useFacetUnwrap, useSharedFacet, NO_VALUE } from '@pallix/vessa'
import { achievementsSummarySelector, REWARD_FEATURE_FLAG, useFeatureFlag } from '@vanilla/engine'
import { AchievementsSummary } from '@vanilla/ui'

export function SummaryWrapper() {
  const areRewardsShown = useFeatureFlag(REWARD_FEATURE_FLAG)
  const summary = useFacetUnwrap(useSharedFacet(achievementsSummarySelector))
  if (summary === NO_VALUE) return null
  if (!summary.loaded) return <AchievementsSummary.Loading loading />
  // With the flag off, the spread adds no reward props at all, so the panel gets them as absent
  // rather than as zero.
  return (
    <AchievementsSummary
      inProgress={summary.inProgressCount}
      achievementsUnlocked={summary.unlocked}
      achievementsTotal={summary.total}
      {...(areRewardsShown && {
        rewardsUnlocked: summary.rewardsUnlocked,
        rewardsTotal: summary.rewardsTotal,
      })}
      plimbit={summary.plimbit}
      plimbitTotal={summary.maxPlimbit}
      hoursPlayed={summary.hoursPlayed}
      gamepadIndex={0}
    />
  )
}
