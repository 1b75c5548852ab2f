/*
 * Shows the titles that the panes have registered as a scrolling list of actions. Titles and
 * callback both come from the context that the sliding pane provides, so this menu takes no props.
 * A press only hands the title on; the pane's owner decides what shows next.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { Typography } from '@pallix/typography'
import { IconArrowForwardWhite } from '@pallix/ui-icons'
import { ScrollView } from '@pallix/ui-internal'
import { Map, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import { ListItem } from '../ListItem'
import { useMultiStepItem } from './context'
import styles from './SlidingNavigationPane.module.css'

/** The titles of all panes, to choose from. */
export function SlidingNavigationPaneMenu() {
  const { steps } = useMultiStepItem()
  return (
    <ScrollView floating delegateFocusFromMemory>
      <Map array={steps}>{(title, index) => <PaneAction title={title} index={index} />}</Map>
    </ScrollView>
  )
}

/**
 * The index counts from 0 and also serves as the gamepad index, but it is spoken from 1: the
 * second of two titles gives 2 and 2. The total follows `steps`, so it is right again when a pane
 * comes or goes.
 */
function PaneAction({ title, index }: { title: Facet<string>; index: number }) {
  const { t } = useLocalization('SlidingNavigationPane.Menu')
  const { steps, onNavigationClick } = useMultiStepItem()
  const narrationText = useFacetMap(
    (title, steps) =>
      joinNarration(
        title,
        t('.elementType'),
        t('.enumeration', [String(index + 1), String(steps.length)]),
      ),
    [t, index],
    [title, steps],
  )
  // Hands on the title in the letter case in which its pane registered it.
  const choose = useFacetCallback(
    (title) => () => onNavigationClick(title),
    [onNavigationClick],
    [title],
  )
  return (
    <ListItem small>
      <ListItem.Action
        inputLegend={t('.select')}
        narrationText={narrationText}
        gamepadIndex={index}
        onClick={choose}
      >
        <div className={styles.action}>
          <Typography type="body">{title}</Typography>
          <IconArrowForwardWhite />
        </div>
      </ListItem.Action>
    </ListItem>
  )
}
