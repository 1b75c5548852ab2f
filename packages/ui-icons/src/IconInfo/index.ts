/*
 * Makes the info icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconInfo.module.css'
import picture from './images/icon-info.png'

export const IconInfo = /* @__PURE__ */ createImageIcon('IconInfo', styles.icon, picture)
