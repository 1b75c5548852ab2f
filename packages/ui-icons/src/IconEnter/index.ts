/*
 * Makes the enter icon from a picture, whereas Icon.Enter is a mask.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconEnter.module.css'
import picture from './images/enter-icon.png'

export const IconEnter = /* @__PURE__ */ createImageIcon('IconEnter', styles.icon, picture)
