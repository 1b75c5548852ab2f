/*
 * Makes the grey pickaxe icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconPickaxeGrey.module.css'
import picture from './images/IconPickaxeGrey.png'

export const IconPickaxeGrey = /* @__PURE__ */ createImageIcon(
  'IconPickaxeGrey',
  styles.icon,
  picture,
)
