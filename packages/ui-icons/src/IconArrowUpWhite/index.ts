/*
 * Makes the white up arrow from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconArrowUpWhite.module.css'
import picture from './images/arrowUpWhite.png'

export const IconArrowUpWhite = /* @__PURE__ */ createImageIcon(
  'IconArrowUpWhite',
  styles.icon,
  picture,
)
