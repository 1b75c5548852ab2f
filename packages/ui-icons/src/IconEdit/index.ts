/*
 * Makes the edit icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconEdit.module.css'
import picture from './images/icon-edit.png'

export const IconEdit = /* @__PURE__ */ createImageIcon('IconEdit', styles.icon, picture)
