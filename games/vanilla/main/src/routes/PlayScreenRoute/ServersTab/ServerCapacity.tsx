/*
 * Shows the player count of a server next to an icon, and adds a tag while the server is full;
 * both numbers come in as facets.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Tag, Typography } from '@pallix/ui'
import { IconPlayerOnline } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import styles from './ServersTab.module.css'

export interface ServerCapacityProps {
  playerCount: Facet<number>
  maximumCapacity: Facet<number>
}

/** How many players are on a server, and whether it takes more. */
export function ServerCapacity({ playerCount, maximumCapacity }: ServerCapacityProps) {
  const { t } = useLocalization('PlayScreen.serverCapacity')
  const { dimmer } = useSemanticVariants()
  // The test for 0 keeps a server that reports 0 of 0 players from counting as full. With a
  // maximum of 20, a count of 20 is full and 19 is not.
  const isFull = useFacetMap(
    (count, maximum) => count !== 0 && count === maximum,
    [],
    [playerCount, maximumCapacity],
  )
  return (
    <div className={styles.status}>
      <IconPlayerOnline />
      <Spacing size={1} />
      <Typography type="body" variant={dimmer}>
        {useFacetMap(String, [], [playerCount])}
      </Typography>
      <Mount when={isFull}>
        <Spacing size={2} />
        <Tag role="destructiveTint">{t('.fullLabel')}</Tag>
      </Mount>
    </div>
  )
}
