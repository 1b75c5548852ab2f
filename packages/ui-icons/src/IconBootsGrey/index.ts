/*
 * Makes the grey boots icon from its picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconBootsGrey.module.css'
import picture from './images/IconBootsGrey.png'

export const IconBootsGrey = /* @__PURE__ */ createImageIcon('IconBootsGrey', styles.icon, picture)
