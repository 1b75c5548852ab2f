/*
 * Draws one row of statistics, for one player or for two who are compared. Everything comes from
 * the item facet, and the presence of compareData switches between the two forms: it adds the
 * second figure and the bar with both shares, and lets the icon move to the side of the larger
 * value. The row puts together what is narrated, and Content what is seen.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { ListItem, ProgressBar, Typography } from '@pallix/ui'
import { IconBootsGrey, IconClockGrey, IconPickaxeGrey, IconSwordGrey } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { StatisticIcon } from '@vanilla/engine'
import styles from './StatListItem.module.css'

/**
 * The three are not derived from each other here. The caller has to see to it that the texts tell
 * the same figure as the value, which alone decides the icon and the bar.
 */
export interface StatValue {
  /** To compare. */
  value: number
  display: string
  narration: string
}

export interface StatItem {
  label: string
  icon: StatisticIcon
  data: StatValue
  /** Somebody else's, who is measured against the first. */
  compareData?: StatValue
}

export interface StatListItemProps {
  item: Facet<StatItem>
  /** The row's place in its list, from 0. */
  index: number
  listLength: Facet<number>
}

/** One figure of a player, or of two, with a mark beside the larger one. */
export function StatListItem({ item, index, listLength }: StatListItemProps) {
  const { t } = useLocalization('StatListItem')
  // One text for the whole row: the label, one figure or both, and the place in the list. The
  // index counts from 0 and the narration from 1, so index 2 in a list of 10 is given as 3 and 10.
  const narration = useFacetMap(
    ({ label, data, compareData }, listLength) =>
      [
        label,
        compareData
          ? t('.compareNarration', [data.narration, compareData.narration])
          : data.narration,
        t('.itemNarration', [String(index + 1), String(listLength)]),
      ].join(NARRATION_SEPARATOR),
    [t, index],
    [item, listLength],
  )
  return (
    <ListItem isFocusable narrationText={narration}>
      <Content item={item} />
    </ListItem>
  )
}

/** Apart from the row, which has it wait for its turn. */
function Content({ item }: Pick<StatListItemProps, 'item'>) {
  const { dimmest } = useSemanticVariants()
  // Asks whether there is somebody to compare with, not how much they have: a second value of 0
  // still makes a comparison.
  const isComparing = useFacetMap(({ compareData }) => compareData !== undefined, [], [item])
  // The two icon places use >= and <=, so a tie marks both sides. With 30 against 10 only the left
  // one shows, with 10 against 10 both do, and without compareData only the left.
  return (
    <>
      <ListItem.Cell direction="row">
        <Spacing size={2} />
        <IconPlace
          item={item}
          isShown={useFacetMap(
            ({ data, compareData }) => !compareData || data.value >= compareData.value,
            [],
            [item],
          )}
        />
      </ListItem.Cell>
      <ListItem.Main>
        <Typography type="captionShort" variant={dimmest}>
          {useFacetMap(({ label }) => label, [], [item])}
        </Typography>
        <div className={styles.values}>
          <Typography type="captionShort">
            {useFacetMap(({ data }) => data.display, [], [item])}
          </Typography>
          <Mount when={isComparing}>
            <Typography type="captionShort">
              {useFacetMap(({ compareData }) => compareData?.display ?? '', [], [item])}
            </Typography>
          </Mount>
        </div>
        <Mount when={isComparing}>
          <Spacing size={1} />
          <ProgressBar percentage={useFacetMap(getShare, [], [item])} fillComplement />
        </Mount>
      </ListItem.Main>
      <ListItem.Cell direction="row">
        <IconPlace
          item={item}
          isShown={useFacetMap(
            ({ data, compareData }) => compareData !== undefined && data.value <= compareData.value,
            [],
            [item],
          )}
        />
        <Spacing size={2} />
      </ListItem.Cell>
    </>
  )
}

/** What the first value has of both. */
export function getShare({ data, compareData }: StatItem): number {
  const sum = data.value + (compareData?.value ?? 0)
  // With 30 and 10 the share is 30 / 40 = 0.75. Two zeros would give 0 / 0, which is NaN, so the
  // bar is split in the middle instead. The share stays between 0 and 1 as long as neither value
  // is negative.
  return sum === 0 ? 0.5 : data.value / sum
}

/**
 * Holds the components themselves, and only for some icons if need be: one without an entry leaves
 * its place without a picture.
 */
const icons: { [I in StatisticIcon]?: typeof IconClockGrey } = {
  [StatisticIcon.Clock]: IconClockGrey,
  [StatisticIcon.Boots]: IconBootsGrey,
  [StatisticIcon.Pickaxe]: IconPickaxeGrey,
  [StatisticIcon.Sword]: IconSwordGrey,
}

function getIcon(icon: StatisticIcon) {
  const Icon = icons[icon]
  return Icon ? <Icon /> : null
}

interface IconPlaceProps extends Pick<StatListItemProps, 'item'> {
  isShown: Facet<boolean>
}

/** Keeps its room while another place has the icon. */
function IconPlace({ item, isShown }: IconPlaceProps) {
  // Unwrapped because the icon selects a component and not just a prop. The check for a number
  // below lets a member with the value 0 through, which a check for truth would hide.
  const icon = useFacetUnwrap(useFacetMap(({ icon }) => icon, [], [item]))
  return (
    <>
      <Mount when={isShown}>{typeof icon === 'number' && getIcon(icon)}</Mount>
      <Mount when={isShown} condition={false}>
        <div className={styles.emptyPlace} />
      </Mount>
    </>
  )
}
