/*
 * Makes the forward arrow from two pictures, of which the disabled state picks the one to be
 * shown.
 */
import { createDisablingIcon } from '../createDisablingIcon'
import styles from './IconArrowForward.module.css'
import enabled from './images/arrowForward.png'
import disabled from './images/arrowForwardDisabled.png'

export const IconArrowForward = /* @__PURE__ */ createDisablingIcon(
  'IconArrowForward',
  styles.icon,
  {
    enabled,
    disabled,
  },
)
