/*
 * Makes the cross from a picture, whereas Icon.Cross is a mask.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconCross.module.css'
import picture from './images/cross.png'

export const IconCross = /* @__PURE__ */ createImageIcon('IconCross', styles.icon, picture)
