/*
 * Draws a tile for an achievement's reward: a heading with a state mark, the title, the framed
 * picture and a button to view it. Ownership selects the mark, the frame and the spoken state,
 * while the button is there and works the same either way. The state and title go into a
 * NarrationContext around the whole tile, so they are context for what is focused inside it, here
 * the button. Colours come from two roles, one for the tile and its content and one behind the
 * picture.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { EllipsisPrimitive, Image, Reflection } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import lockedIcon from '../images/achievements/lockedIconGrey.png'
import lockedFrame from '../images/achievements/rewardLockedFrame.png'
import placeholder from '../images/achievements/placeholderReward.png'
import unlockedFrame from '../images/achievements/rewardUnlockedFrame.png'
import unlockedIcon from '../images/achievements/unlockedIconGrey.png'
import styles from './AchievementReward.module.css'

export interface AchievementRewardProps {
  /**
   * Null, undefined and an empty string all show the placeholder, which also gets a class of its
   * own.
   */
  image?: string | null
  title?: string | null
  isOwned: boolean
  /** Shows the reward itself. */
  onClickView: () => void
  /**
   * Colours the tile and is also provided to everything inside it, so texts and button can inherit
   * it.
   */
  role?: InheritableRole
  /** The ground behind the picture. */
  imageRole?: InheritableRole
}

/** What the player gets, or got, for an achievement. */
export function AchievementReward({
  image,
  title,
  isOwned,
  onClickView,
  role = 'neutral80',
  imageRole = 'neutral100',
}: AchievementRewardProps) {
  const { t } = useLocalization('AchievementReward')
  // Two sets of colours are needed at once: this one for the tile, and the next, renamed to ground
  // to avoid a clash, for the picture alone.
  const { background, border, text } = useSemanticColors(role)
  const { background: ground } = useSemanticColors(imageRole)
  const { dimmer } = useSemanticVariants()
  // The state is joined before the title, so a listener hears whether the reward is unlocked and
  // then which one it is.
  const state = isOwned ? t('.narration.rewardUnlocked') : t('.narration.rewardLocked')
  return (
    <NarrationContext text={joinNarration(state, title)}>
      <SemanticRoleProvider role={role}>
        <div className={clsx(styles.tile, background.base, border.base, text.base)}>
          <Reflection effect="specular" />
          <div className={styles.texts}>
            <div className={styles.heading}>
              <Typography type="captionShort" variant={dimmer}>
                <EllipsisPrimitive>{t('.reward')}</EllipsisPrimitive>
              </Typography>
              <Image
                src={isOwned ? unlockedIcon : lockedIcon}
                className={styles.mark}
                imageRendering="pixelated"
              />
            </div>
            <Typography type="body" align="center">
              {title}
            </Typography>
          </div>
          <div className={styles.picture}>
            <Image
              src={image || placeholder}
              className={clsx(styles.image, !image && styles.placeholder, ground.base)}
              imageRendering="pixelated"
            />
            <Image
              src={isOwned ? unlockedFrame : lockedFrame}
              className={clsx(styles.frame, isOwned ? styles.ownedFrame : styles.lockedFrame)}
              imageRendering="pixelated"
            />
          </div>
          <Button
            variant="secondary"
            linebreak
            delayedClick
            gamepadIndex={0}
            gamepadAlias="reward-button"
            inputLegend={t('.viewReward')}
            onClick={onClickView}
          >
            {t('.viewReward')}
          </Button>
        </div>
      </SemanticRoleProvider>
    </NarrationContext>
  )
}
