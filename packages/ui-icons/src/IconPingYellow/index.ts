/*
 * Makes the yellow ping icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconPingYellow.module.css'
import picture from './images/pingYellow.png'

export const IconPingYellow = /* @__PURE__ */ createImageIcon(
  'IconPingYellow',
  styles.icon,
  picture,
)
