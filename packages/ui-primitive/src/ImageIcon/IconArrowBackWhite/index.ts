/*
 * Joins the back arrow picture and its class into one icon component.
 */
import { createImageIcon } from '../createImageIcon'
import picture from './images/arrowBackWhite.png'
import styles from './IconArrowBackWhite.module.css'

export const IconArrowBackWhite = /* @__PURE__ */ createImageIcon(
  'IconArrowBackWhite',
  styles.icon,
  picture,
)
