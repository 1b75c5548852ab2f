/*
 * Lists the nine hot bar slots as plain lines of text. Each line runs its own slot query and turns
 * name and amount into one string.
 */
import { Typography } from '@pallix/typography'
import { useFacetMap } from '@pallix/vessa'
import { ContainerEnumName, useContainerItemQuery } from '@vanilla/gameplay/engine'
import styles from './HudRoute.module.css'

const SLOTS = [0, 1, 2, 3, 4, 5, 6, 7, 8]

/** The hot bar as a list of texts. */
export function HudRoute() {
  return (
    <div className={styles.screen}>
      <div className={styles.spacer} />
      <div className={styles.list}>
        <Typography type="header5A" shadow>
          HUD Hotbar
        </Typography>
        {SLOTS.map((index) => (
          <HotbarItemHelper key={index} index={index} />
        ))}
      </div>
    </div>
  )
}

function HotbarItemHelper({ index }: { index: number }) {
  // One component per slot keeps the hook out of the loop in `HudRoute`. An absent amount is
  // written as 0, so slot 8 with only a name reads "8: Coal 0".
  const item = useContainerItemQuery({ container: ContainerEnumName.HOTBAR_CONTAINER, index })
  return (
    <Typography type="body" shadow whiteSpace="pre">
      {useFacetMap(({ name, amount }) => `${index}: ${name} ${amount ?? 0}`, [index], [item])}
    </Typography>
  )
}
