/*
 * Makes the green ping icon from its picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconPingGreen.module.css'
import picture from './images/pingGreen.png'

export const IconPingGreen = /* @__PURE__ */ createImageIcon('IconPingGreen', styles.icon, picture)
