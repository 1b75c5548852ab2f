/*
 * Joins the magnifying glass picture and its class into one icon component.
 */
import { createImageIcon } from '../createImageIcon'
import picture from './images/magnifyingGlass.png'
import styles from './IconMagnifyingGlass.module.css'

export const IconMagnifyingGlass = /* @__PURE__ */ createImageIcon(
  'IconMagnifyingGlass',
  styles.icon,
  picture,
)
