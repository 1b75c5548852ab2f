/*
 * Makes the white down arrow from its own picture and its own style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconArrowDownWhite.module.css'
import picture from './images/arrowDownWhite.png'

export const IconArrowDownWhite = /* @__PURE__ */ createImageIcon(
  'IconArrowDownWhite',
  styles.icon,
  picture,
)
