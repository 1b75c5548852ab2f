/*
 * Draws a fixed white list picture; it takes no props, so callers can't restyle it.
 */
import { Image } from '@pallix/ui-primitive'
import styles from './IconListWhite.module.css'
import list from './images/icon-list-white.png'

export const IconListWhite = () => (
  <Image className={styles.icon} src={list} imageRendering="pixelated" />
)
