/*
 * Makes the cloud icon from a picture, whereas Icon.CloudSync is a mask.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconCloudSync.module.css'
import picture from './images/icon-cloud-sync.png'

export const IconCloudSync = /* @__PURE__ */ createImageIcon('IconCloudSync', styles.icon, picture)
