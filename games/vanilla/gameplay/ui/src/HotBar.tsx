/*
 * Draws the nine hot bar slots in one row, each fetching its own content.
 */
import { ContainerEnumName } from '@vanilla/gameplay/engine'
import { ItemHelper } from './ItemHelper'
import styles from './rows.module.css'

/**
 * Indices within the hot bar's own container, 0 to 8.
 */
const SLOTS = [0, 1, 2, 3, 4, 5, 6, 7, 8]

/** What the player has at hand. */
export function HotBar() {
  return (
    <div className={styles.row}>
      {SLOTS.map((index) => (
        <ItemHelper key={index} container={ContainerEnumName.HOTBAR_CONTAINER} index={index} />
      ))}
    </div>
  )
}
