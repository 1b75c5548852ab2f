/*
 * Makes the delete icon from a picture, whereas Icon.Delete is a mask.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconDelete.module.css'
import picture from './images/delete.png'

export const IconDelete = /* @__PURE__ */ createImageIcon('IconDelete', styles.icon, picture)
