/*
 * Makes the settings icon from its fixed picture and style class.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconSettings.module.css'
import picture from './images/icon-settings.png'

export const IconSettings = /* @__PURE__ */ createImageIcon('IconSettings', styles.icon, picture)
