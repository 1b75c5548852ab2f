/*
 * Joins the grey check picture and its class into one icon.
 */
import { createImageIcon } from '../createImageIcon'
import picture from './images/checkGrey.png'
import styles from './IconCheckGrey.module.css'

export const IconCheckGrey = /* @__PURE__ */ createImageIcon('IconCheckGrey', styles.icon, picture)
