/*
 * Renders the name and the description of a panel's content as styled text. Both components are
 * stateless and map the disabled flag to classes, so the look follows a facet. They take nothing
 * from the surrounding panel's `disabled`; the caller has to pass it to them as well.
 */
import {
  useSemanticModifiers,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'

export interface PanelLabelProps {
  children?: FacetProp<string>
  /**
   * Only true changes the look; undefined counts as enabled.
   */
  disabled?: FacetProp<boolean | undefined>
  role?: InheritableRole
  className?: FacetProp<string | undefined>
}

/** The name of what a panel holds. */
export function PanelLabel({ children, disabled, role, className }: PanelLabelProps) {
  const modifiers = useSemanticModifiers()
  // The label gets the dimmer variant only while disabled, next to the caller's own class.
  const variants = useSemanticVariants()
  return (
    <Typography
      overflowWrap="break-word"
      tag="span"
      type="body"
      role={role}
      className={usePropMap(
        (className, disabled) =>
          clsx(className, disabled === true && [modifiers.disabled, variants.dimmer]),
        [modifiers, variants],
        [className, disabled],
      )}
    >
      {children}
    </Typography>
  )
}

/** What the player should know about it. */
export function PanelDescription({ children, disabled, role }: Omit<PanelLabelProps, 'className'>) {
  // The description is dimmer in either state, so being disabled adds just the modifier class.
  const modifiers = useSemanticModifiers()
  return (
    <Typography
      type="captionShort"
      role={role}
      variant={useSemanticVariants().dimmer}
      className={usePropMap(
        (disabled) => (disabled === true ? modifiers.disabled : undefined),
        [modifiers],
        [disabled],
      )}
    >
      {children}
    </Typography>
  )
}
