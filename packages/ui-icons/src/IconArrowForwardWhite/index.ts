/*
 * Makes the white forward arrow from one picture, without a second for a disabled state.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconArrowForwardWhite.module.css'
import picture from './images/arrowForwardWhite.png'

export const IconArrowForwardWhite = /* @__PURE__ */ createImageIcon(
  'IconArrowForwardWhite',
  styles.icon,
  picture,
)
