/*
 * Makes the clock as a picture icon, whereas Icon.Clock is a mask.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconClock.module.css'
import picture from './images/IconClock.png'

export const IconClock = /* @__PURE__ */ createImageIcon('IconClock', styles.icon, picture)
