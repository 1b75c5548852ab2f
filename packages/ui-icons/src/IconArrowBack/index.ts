/*
 * Makes the back arrow from two pictures, of which the disabled state picks the one shown.
 */
import { createDisablingIcon } from '../createDisablingIcon'
import styles from './IconArrowBack.module.css'
import enabled from './images/arrowBack.png'
import disabled from './images/arrowBackDisabled.png'

export const IconArrowBack = /* @__PURE__ */ createDisablingIcon('IconArrowBack', styles.icon, {
  enabled,
  disabled,
})
