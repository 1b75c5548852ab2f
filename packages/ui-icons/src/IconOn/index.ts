/*
 * Makes the on icon from a picture, whereas Icon.On is a mask.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconOn.module.css'
import picture from './images/onImage.png'

export const IconOn = /* @__PURE__ */ createImageIcon('IconOn', styles.icon, picture)
