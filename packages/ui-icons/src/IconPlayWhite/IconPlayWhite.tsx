/*
 * Makes the white play icon from its picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconPlayWhite.module.css'
import play from './images/play.png'

export const IconPlayWhite = /* @__PURE__ */ createImageIcon('IconPlayWhite', styles.icon, play)
