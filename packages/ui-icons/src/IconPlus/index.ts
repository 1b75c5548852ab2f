/*
 * Makes the plus icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconPlus.module.css'
import picture from './images/icon-plus.png'

export const IconPlus = /* @__PURE__ */ createImageIcon('IconPlus', styles.icon, picture)
