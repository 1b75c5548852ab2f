/*
 * Shows one achievement as a pressable list row with picture, texts, progress bar, points and
 * reward. Content maps the item facet to each text, image source and class, so a new value reaches
 * the row through its facets. Parts that do not apply are hidden, not left out of the tree. The
 * narration takes another path: it reads the same facets at the moment it is asked for. The reward
 * flag governs both the reward cell and its spoken part, so the two agree.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { ListItem, ProgressBar, Typography, type ListItemActionProps } from '@pallix/ui'
import { EllipsisPrimitive, Image, Spacing } from '@pallix/ui-primitive'
import { useFacetMap, type Facet, type FacetProp } from '@pallix/vessa'
import { REWARD_FEATURE_FLAG, useFeatureFlag, type Achievement } from '@vanilla/engine'
import { clsx } from 'clsx'
import { read } from '../helper/read'
import greyFrame from '../images/achievements/greyframe.png'
import lock from '../images/achievements/locked.png'
import placeholder from '../images/achievements/placeholder.png'
import placeholderReward from '../images/achievements/placeholderReward.png'
import plimbitIcon from '../images/achievements/plimbit_icon.png'
import unlockedFrame from '../images/achievements/unlockedFrame.png'
import styles from './AchievementListItem.module.css'

export interface AchievementListItemProps extends Pick<
  ListItemActionProps,
  'gamepadAlias' | 'disabled'
> {
  item: Facet<Achievement>
  /** Its place in its list or section, from 0. */
  index: FacetProp<number>
  /**
   * Only the narration uses it, as the second number of the position.
   */
  listLength: Facet<number>
  /** Opens the details. */
  onClick: () => void
}

/** One achievement in a list. */
export function AchievementListItem(props: AchievementListItemProps) {
  return (
    <ListItem>
      <Content {...props} />
    </ListItem>
  )
}

/**
 * A missing progress, 0 and exactly 1 all count as not started, which hides the bar; 0.5 shows it.
 */
const isStarted = ({ progress }: Achievement) => !!progress && progress !== 1

/** Apart from the row, which has it wait for its turn. */
function Content({ item, index, listLength, ...action }: AchievementListItemProps) {
  const { t } = useLocalization('AchievementListItem')
  const { dimmer } = useSemanticVariants()
  // This is a plain value, not a facet, so the reward cell's mapping below must list it as a
  // dependency or it would keep an old flag.
  const areRewardsShown = useFeatureFlag(REWARD_FEATURE_FLAG)

  // Handed to ListItem.Action as a function, so the text is built from the values current at the
  // call, without subscribing to them.
  const narrate = () => {
    const achievement = read(item)
    // The facet may have no value yet; the row then has nothing to say.
    if (!achievement) return ''
    const { name, description, progress, plimbit, hasReward, isLocked } = achievement
    // The index counts from 0 but is spoken from 1: index 0 in a list of 3 gives 1 and 3. An index
    // without a value counts as 0, and so does such a length.
    const position = [String((read(index) ?? 0) + 1), String(read(listLength) ?? 0)]
    const rewardKey = isLocked ? '.rewardLockedNarration' : '.rewardUnlockedNarration'
    // Parts that do not apply become empty strings and still take part in the join. The percentage
    // is spoken only strictly between 0 and 1, rounded to a whole number: 0.5 gives 50. Points are
    // spoken even when they are 0, although their cell is then hidden.
    return [
      name,
      t('.siblingNarration', position),
      progress && progress > 0 && progress < 1
        ? t('.percentageNarration', [String(Math.round(progress * 100))])
        : '',
      t('.plimbitNarration', [String(plimbit ?? 0)]),
      areRewardsShown && hasReward ? t(rewardKey) : '',
      description,
    ].join(NARRATION_SEPARATOR)
  }

  // The spread passes on onClick, gamepadAlias and disabled. The facet hooks are called inside the
  // markup, so they must run in the same order on every render; that is why parts are hidden by
  // class or by hide and not put behind a condition.
  return (
    <ListItem.Action {...action} inputLegend={t('.view')} getNarrationText={narrate}>
      <ListItem.Cell direction="row">
        <Picture item={item} />
      </ListItem.Cell>
      <ListItem.Main>
        <Typography type="body">
          <EllipsisPrimitive>{useFacetMap(({ name }) => name, [], [item])}</EllipsisPrimitive>
        </Typography>
        <Typography type="captionShort" variant={dimmer}>
          <EllipsisPrimitive>
            {useFacetMap(({ description }) => description, [], [item])}
          </EllipsisPrimitive>
        </Typography>
        <fast-div
          className={useFacetMap(
            (item) => (isStarted(item) ? undefined : styles.hidden),
            [],
            [item],
          )}
        >
          <Spacing size={1} />
          <ProgressBar percentage={useFacetMap(({ progress }) => progress ?? 0, [], [item])} />
        </fast-div>
      </ListItem.Main>
      <ListItem.Cell direction="row" hide={useFacetMap(({ plimbit }) => !plimbit, [], [item])}>
        <Image src={plimbitIcon} className={styles.plimbitIcon} imageRendering="pixelated" />
        <Typography type="captionShort" variant={dimmer}>
          {useFacetMap(({ plimbit }) => String(plimbit ?? 0), [], [item])}
        </Typography>
        <Spacing size={2} />
      </ListItem.Cell>
      <ListItem.Cell
        direction="row"
        hide={useFacetMap(
          ({ hasReward }) => !areRewardsShown || hasReward !== true,
          [areRewardsShown],
          [item],
        )}
      >
        <Reward item={item} />
      </ListItem.Cell>
    </ListItem.Action>
  )
}

/**
 * Both the grey class and the frame follow isLocked through separate mappings of the same item, so
 * they change together. An empty image path falls back to the placeholder.
 */
function Picture({ item }: Pick<AchievementListItemProps, 'item'>) {
  return (
    <fast-div
      className={useFacetMap(
        ({ isLocked }) => clsx(styles.picture, isLocked && styles.grey),
        [],
        [item],
      )}
    >
      <Image
        src={useFacetMap(({ image }) => image || placeholder, [], [item])}
        className={styles.image}
        imageRendering="pixelated"
      />
      <Image
        src={useFacetMap(({ isLocked }) => (isLocked ? greyFrame : unlockedFrame), [], [item])}
        className={styles.frame}
        imageRendering="pixelated"
      />
    </fast-div>
  )
}

/**
 * The lock image is rendered in both states; only the class of the element around it changes. The
 * border colour is added for unlocked rewards alone, and is a dependency because the mapping
 * closes over it.
 */
function Reward({ item }: Pick<AchievementListItemProps, 'item'>) {
  const { border } = useSemanticColors('neutral20')
  return (
    <div className={styles.reward}>
      <Image
        src={useFacetMap(({ rewardImage }) => rewardImage || placeholderReward, [], [item])}
        className={styles.rewardImage}
      />
      <fast-div
        className={useFacetMap(
          ({ isLocked }) => (isLocked ? styles.locked : clsx(styles.unlocked, border.base)),
          [border],
          [item],
        )}
      >
        <Image src={lock} className={styles.lock} imageRendering="pixelated" />
      </fast-div>
    </div>
  )
}
