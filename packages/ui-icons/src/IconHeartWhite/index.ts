/*
 * Makes the white heart icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconHeartWhite.module.css'
import picture from './images/IconHeartWhite.png'

export const IconHeartWhite = /* @__PURE__ */ createImageIcon(
  'IconHeartWhite',
  styles.icon,
  picture,
)
