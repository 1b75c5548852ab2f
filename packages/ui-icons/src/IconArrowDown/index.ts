/*
 * Makes the down arrow from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconArrowDown.module.css'
import picture from './images/arrowDown.png'

export const IconArrowDown = /* @__PURE__ */ createImageIcon('IconArrowDown', styles.icon, picture)
