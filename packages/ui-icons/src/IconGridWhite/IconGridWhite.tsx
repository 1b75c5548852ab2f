/*
 * Draws a fixed white grid picture; it takes no props, so callers can't restyle it.
 */
import { Image } from '@pallix/ui-primitive'
import styles from './IconGridWhite.module.css'
import grid from './images/icon-grid-white.png'

export const IconGridWhite = () => (
  <Image className={styles.icon} src={grid} imageRendering="pixelated" />
)
