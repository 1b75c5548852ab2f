/*
 * Creates three icon components once, when the module loads; they share one style class, so a
 * change to that class alters them all together.
 */
import { createImageIcon } from '@pallix/ui-primitive'
import dragIcon from '../../../../../images/worldSettings/drag-icon.png'
import removeIcon from '../../../../../images/worldSettings/remove-icon.png'
import warningIcon from '../../../../../images/worldSettings/warning-icon.png'
import styles from './PackListItem.module.css'

export const IconDrag = createImageIcon('IconDrag', styles.icon, dragIcon)
export const IconRemove = createImageIcon('IconRemove', styles.icon, removeIcon)
export const IconWarning = createImageIcon('IconWarning', styles.icon, warningIcon)
