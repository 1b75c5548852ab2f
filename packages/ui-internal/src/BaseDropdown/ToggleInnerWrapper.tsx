/*
 * Lays out a dropdown button's content: a label that can be shortened, and an arrow unless it is
 * switched off.
 */
import type { InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { IconArrowDown } from '@pallix/ui-icons'
import { EllipsisPrimitive, type EllipsisPrimitiveProps } from '@pallix/ui-primitive'
import styles from './ToggleInnerWrapper.module.css'

export interface ToggleInnerWrapperProps extends Pick<EllipsisPrimitiveProps, 'children'> {
  hideDownArrow?: boolean
  /**
   * Handed to the typography as its role.
   */
  menuRole?: InheritableRole
}

/** What stands on the button of a dropdown. */
export function ToggleInnerWrapper({
  children,
  hideDownArrow = false,
  menuRole = 'secondary',
}: ToggleInnerWrapperProps) {
  // The arrow stands beside the ellipsis element, not in it, so shortening a long label doesn't
  // cut it off.
  return (
    <Typography type="body" align="left" role={menuRole} interactive className={styles.toggle}>
      <EllipsisPrimitive mayWrap>{children}</EllipsisPrimitive>
      {!hideDownArrow && <IconArrowDown className={styles.arrow} />}
    </Typography>
  )
}
