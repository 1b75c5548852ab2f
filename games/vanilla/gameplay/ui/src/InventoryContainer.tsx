/*
 * Draws the inventory as three rows of nine slots under a heading, each slot fetching its own
 * content.
 */
import { Typography } from '@pallix/typography'
import { ContainerEnumName } from '@vanilla/gameplay/engine'
import { ItemHelper } from './ItemHelper'
import styles from './rows.module.css'

const ROWS = [0, 1, 2]
/**
 * Its length is also the row stride: row 2, column 8 is slot 2 * 9 + 8 = 26, the last one.
 */
const COLUMNS = [0, 1, 2, 3, 4, 5, 6, 7, 8]

/** What the player carries, without the hot bar. */
export function InventoryContainer() {
  return (
    <div>
      <Typography type="body">Inventory</Typography>
      {ROWS.map((row) => (
        <div key={row} className={styles.row}>
          {COLUMNS.map((column) => (
            <ItemHelper
              key={column}
              container={ContainerEnumName.INVENTORY_CONTAINER}
              index={row * COLUMNS.length + column}
            />
          ))}
        </div>
      ))}
    </div>
  )
}
