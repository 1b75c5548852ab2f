/*
 * Makes the golden star icon from its own picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconStarGolden.module.css'
import picture from './images/icon-star-golden.png'

export const IconStarGolden = /* @__PURE__ */ createImageIcon(
  'IconStarGolden',
  styles.icon,
  picture,
)
