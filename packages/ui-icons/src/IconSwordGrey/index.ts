/*
 * Makes the grey sword icon from its picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconSwordGrey.module.css'
import picture from './images/IconSwordGrey.png'

export const IconSwordGrey = /* @__PURE__ */ createImageIcon('IconSwordGrey', styles.icon, picture)
