/*
 * Makes the star icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconStar.module.css'
import picture from './images/icon-star.png'

export const IconStar = /* @__PURE__ */ createImageIcon('IconStar', styles.icon, picture)
