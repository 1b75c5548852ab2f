/*
 * Makes the grey clock icon from its picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconClockGrey.module.css'
import picture from './images/IconClockGrey.png'

export const IconClockGrey = /* @__PURE__ */ createImageIcon('IconClockGrey', styles.icon, picture)
