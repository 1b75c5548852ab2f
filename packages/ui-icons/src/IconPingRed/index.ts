/*
 * Makes the red ping icon from its picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconPingRed.module.css'
import picture from './images/pingRed.png'

export const IconPingRed = /* @__PURE__ */ createImageIcon('IconPingRed', styles.icon, picture)
