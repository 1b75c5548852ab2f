/*
 * Joins the white check picture and its class into one icon component.
 */
import { createImageIcon } from '../createImageIcon'
import picture from './images/checkWhite.png'
import styles from './IconCheckWhite.module.css'

export const IconCheckWhite = /* @__PURE__ */ createImageIcon(
  'IconCheckWhite',
  styles.icon,
  picture,
)
