/*
 * Makes the off icon from a picture, whereas Icon.Off is a mask.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconOff.module.css'
import picture from './images/offImage.png'

export const IconOff = /* @__PURE__ */ createImageIcon('IconOff', styles.icon, picture)
