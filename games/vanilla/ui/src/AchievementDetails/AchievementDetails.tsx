/*
 * Lays out one achievement as a window, with a featured block of picture, title and description
 * above a list of facts. Everything arrives as plain props, not facets, so the parent has to
 * render again for a change to show. The lock state steers both the window, through its title and
 * variant, and Picture, through its frame, grey class and accent. Step counts come from
 * getAchievementProgress, the helper kept with the list item.
 */
import { useLocalization } from '@pallix/localization'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticVariants,
} from '@pallix/semantic-tokens'
import { DescriptionList, Typography, Window } from '@pallix/ui'
import { Image, Reflection, Spacing } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import { getAchievementProgress } from '../AchievementListItem'
import greyBorder from '../images/achievements/greyborder.png'
import placeholder from '../images/achievements/placeholder.png'
import plimbitIcon from '../images/achievements/plimbit_icon.png'
import unlockedBorder from '../images/achievements/unlockedBorder.png'
import { NarratedPanel } from '../NarratedPanel'
import styles from './AchievementDetails.module.css'

/**
 * Every prop may be missing. Since isLocked falls back to false, a call without it draws the
 * completed form.
 */
export interface AchievementDetailsProps {
  title?: string
  description?: string
  /**
   * Null, undefined and an empty string all lead to the placeholder, because Picture picks it with
   * ||.
   */
  image?: string | null
  /** Points. */
  plimbit?: number
  /** From 0 to 1. */
  progress?: number
  /** How many steps that is. */
  progressTarget?: number
  isLocked?: boolean
  /** In seconds since the epoch. */
  dateUnlocked?: number
  loading?: boolean
  completedOnAnotherPlatform?: boolean
  autofocus?: boolean
  gamepadIndex?: number
}

/** Everything about one achievement. It speaks the words that the screen puts around it. */
export function AchievementDetails({
  title,
  description = '',
  image,
  plimbit = 0,
  progress = 0,
  progressTarget = 0,
  isLocked = false,
  dateUnlocked = 0,
  loading = false,
  completedOnAnotherPlatform = false,
  autofocus = false,
  gamepadIndex,
}: AchievementDetailsProps) {
  const { t } = useLocalization('AchievementDetails')
  const { dimmer } = useSemanticVariants()
  const { background } = useSemanticColors('neutral')
  // The progress row is left out at exactly 0 and exactly 1, so neither an untouched nor a
  // finished achievement shows one. In between, the fraction is turned into steps: progress 0.3
  // with a target of 10 gives 3 of 10. The points row is drawn even for 0, and the row for another
  // platform only when its flag is set.
  return (
    <NarratedPanel narrationText={false} gamepadIndex={gamepadIndex} autofocus={autofocus}>
      <Window
        loading={loading}
        title={isLocked ? t('.locked') : t('.completed')}
        variant={isLocked ? 'locked' : 'completed'}
        date={dateUnlocked}
      >
        <SemanticRoleProvider role="neutral">
          <div className={clsx(styles.featured, background.base)}>
            <Reflection effect="specular" />
            <Spacing size={5} />
            <Picture image={image} isLocked={isLocked} />
            <Spacing size={2} />
            <Typography type="header5B" align="center">
              {title}
            </Typography>
            <Spacing size={1} />
            <Typography type="paragraphs" variant={dimmer} align="center">
              {description}
            </Typography>
            <Spacing size={5} />
          </div>
        </SemanticRoleProvider>
        <DescriptionList>
          <DescriptionList.Pair
            label={t('.plimbit')}
            value={String(plimbit)}
            icon={
              <Image src={plimbitIcon} className={styles.plimbitIcon} imageRendering="pixelated" />
            }
          />
          {completedOnAnotherPlatform && (
            <DescriptionList.Pair label={t('.anotherPlatform')} value={t('.yes')} />
          )}
          {progress !== 0 && progress !== 1 && (
            <DescriptionList.Progress
              value={getAchievementProgress(progress, progressTarget)}
              total={progressTarget}
            />
          )}
        </DescriptionList>
      </Window>
    </NarratedPanel>
  )
}

function Picture({ image, isLocked }: Pick<AchievementDetailsProps, 'image' | 'isLocked'>) {
  // Only the accent of an unlocked picture uses this colour, but the hook has to run on every
  // render, so it stays outside the condition.
  const { background } = useSemanticColors('success')
  return (
    <div className={clsx(styles.picture, isLocked && styles.grey)}>
      <Image src={image || placeholder} className={styles.image} imageRendering="pixelated" />
      <Image
        src={isLocked ? greyBorder : unlockedBorder}
        className={styles.frame}
        imageRendering="pixelated"
      />
      {!isLocked && <div className={clsx(styles.accent, background.base)} />}
    </div>
  )
}
