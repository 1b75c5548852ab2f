/*
 * Makes the save icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconSave.module.css'
import picture from './images/save.png'

export const IconSave = /* @__PURE__ */ createImageIcon('IconSave', styles.icon, picture)
