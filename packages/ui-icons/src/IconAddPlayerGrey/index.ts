/*
 * Makes the grey icon for adding a player from its picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconAddPlayerGrey.module.css'
import picture from './images/IconAddPlayerGrey.png'

export const IconAddPlayerGrey = /* @__PURE__ */ createImageIcon(
  'IconAddPlayerGrey',
  styles.icon,
  picture,
)
