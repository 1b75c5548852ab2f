/*
 * Sums up the player's progress in one panel: a bottle with a percentage on top, then rows for
 * achievements in progress, rewards, points and time. One fraction is computed from the
 * achievement counts and feeds both the percentage and getBottle, each with its own rounding. The
 * same numbers are also put into a single narration text, which NarratedPanel speaks for the
 * summary as a whole. Loading is a separate component for the time before there are numbers, and
 * callers choose between the two.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { Summary, Typography } from '@pallix/ui'
import { Image, Reflection } from '@pallix/ui-primitive'
import clock from '../images/achievements/clock.png'
import points from '../images/achievements/plimbit.png'
import progress from '../images/achievements/progress.png'
import rewards from '../images/achievements/rewards.png'
import { NarratedPanel } from '../NarratedPanel'
import styles from './AchievementsSummary.module.css'
import { getBottle } from './getBottle'

export interface AchievementsSummaryProps {
  /**
   * Shown as given; it is not derived from the counts below.
   */
  inProgress: number
  achievementsUnlocked: number
  achievementsTotal: number
  rewardsUnlocked?: number
  /** Without any, rewards are not mentioned. */
  rewardsTotal?: number
  /** Points earned, and how many there are to earn. */
  plimbit: number
  plimbitTotal: number
  hoursPlayed: number
  gamepadIndex: number
}

/** How far the player has come with all achievements of the game. */
export function AchievementsSummary({
  inProgress,
  achievementsUnlocked,
  achievementsTotal,
  rewardsUnlocked = 0,
  rewardsTotal = 0,
  plimbit,
  plimbitTotal,
  hoursPlayed,
  gamepadIndex,
}: AchievementsSummaryProps) {
  const { t } = useLocalization('AchievementsSummary')
  // An empty list would give 0 / 0, which is NaN and would end up in the text, so it counts as no
  // progress.
  const fraction = achievementsTotal === 0 ? 0 : achievementsUnlocked / achievementsTotal
  const percentage = String(toPercentage(fraction))
  // Shared by the spoken text and the line under the bottle, so both give the same pair in the
  // same order.
  const completed = [String(achievementsUnlocked), String(achievementsTotal)]
  // The order here is the order of speech. The rewards part needs at least one unlocked reward,
  // which is stricter than the visible row: 0 of 5 is drawn but not spoken. Parts that do not
  // apply stay in the join as empty strings.
  const narration = [
    t('.narratorTextBlock'),
    t('.narratorSummary'),
    t('.narratorIndex', ['1', '4']),
    t('.narratorPercentage', [percentage]),
    t('.narratorCompletedAchievements', completed),
    t('.narratorInProgress', [String(inProgress)]),
    rewardsUnlocked > 0 && rewardsTotal > 0
      ? t('.narratorCompletedRewards', [String(rewardsUnlocked), String(rewardsTotal)])
      : '',
    t('.narratorPlimbit', [String(plimbit), String(plimbitTotal)]),
    t('.narratorTimePlayed', [String(hoursPlayed)]),
  ].join(NARRATION_SEPARATOR)
  // The rewards row and the divider after it come and go together, so leaving them out does not
  // put two dividers side by side. The row depends on the total alone, so 0/5 is still drawn.
  return (
    <NarratedPanel narrationText={narration} gamepadIndex={gamepadIndex} autofocus>
      <Summary>
        <div className={styles.featured}>
          <Reflection effect="specular" />
          <div className={styles.completion}>
            <Image src={getBottle(fraction)} className={styles.bottle} imageRendering="pixelated" />
            {/* A number is written from left to right everywhere. */}
            <div className={styles.percentage} style={{ direction: 'ltr' }}>
              <Typography type="header2" shadow>
                {percentage}
              </Typography>
              <Typography type="header3" shadow>
                %
              </Typography>
            </div>
          </div>
          <Typography type="captionShort" align="center">
            {t('.percentage', completed)}
          </Typography>
        </div>
        <Summary.Divider />
        <Summary.Data
          icon={<EntryIcon src={progress} />}
          label={t('.progress')}
          value={String(inProgress)}
        />
        <Summary.Divider />
        {rewardsTotal > 0 && (
          <>
            <Summary.Data
              icon={<EntryIcon src={rewards} />}
              label={t('.rewards')}
              value={`${rewardsUnlocked}/${rewardsTotal}`}
            />
            <Summary.Divider />
          </>
        )}
        <Summary.Data
          icon={<EntryIcon src={points} />}
          label={t('.plimbit')}
          value={`${plimbit}/${plimbitTotal}`}
        />
        <Summary.Divider />
        <Summary.Data
          icon={<EntryIcon src={clock} />}
          label={t('.time')}
          value={t('.hoursPlayed', [String(hoursPlayed)])}
        />
      </Summary>
    </NarratedPanel>
  )
}

/** Rounded up, except near the end: only a complete list shows 100. */
function toPercentage(fraction: number) {
  // 1 of 100 gives 1 and 1 of 3 gives 34, so a small start already counts. Above 98 the rounding
  // turns: 199 of 200 is 99.5 and gives 99, where rounding up would claim 100 too early.
  const percentage = fraction * 100
  return percentage > 98 ? Math.floor(percentage) : Math.ceil(percentage)
}

/**
 * The box around the image sets the size through its class, and the image fills its width.
 */
function EntryIcon({ src }: { src: string }) {
  return (
    <div className={styles.icon}>
      <Image src={src} width="100%" imageRendering="pixelated" />
    </div>
  )
}

/** Stands in the summary's place until the game has told of the achievements. */
function Loading({ loading }: { loading: boolean }) {
  // When loading is false only the spinner is hidden; the summary frame and its box stay in place.
  return (
    <Summary>
      <div className={styles.loading}>
        <Summary.SummarySpinner hidden={!loading} />
      </div>
    </Summary>
  )
}

// Loading is not exported by itself; callers reach it through the component.
AchievementsSummary.Loading = Loading
