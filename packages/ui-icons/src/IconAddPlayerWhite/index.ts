/*
 * Makes the white icon for adding a player from its picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconAddPlayerWhite.module.css'
import picture from './images/IconAddPlayerWhite.png'

export const IconAddPlayerWhite = /* @__PURE__ */ createImageIcon(
  'IconAddPlayerWhite',
  styles.icon,
  picture,
)
