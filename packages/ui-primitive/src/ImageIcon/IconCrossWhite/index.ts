/*
 * Joins the white cross picture and its class into one icon component.
 */
import { createImageIcon } from '../createImageIcon'
import picture from './images/crossWhite.png'
import styles from './IconCrossWhite.module.css'

export const IconCrossWhite = /* @__PURE__ */ createImageIcon(
  'IconCrossWhite',
  styles.icon,
  picture,
)
