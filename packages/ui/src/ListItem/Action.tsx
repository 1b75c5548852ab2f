/*
 * Wraps the main area of a row in one interactive element and provides its role to everything
 * inside. The click, the legend and the sound don't go straight to that element but pass through
 * `useInertWhileDisabled`, which gets the disabled state with them. The same state picks the class
 * and dims the reflection, so look and behaviour change together.
 */
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticSounds,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  Reflection,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { useInertWhileDisabled } from '../hooks/useInertWhileDisabled'
import styles from './ListItem.module.css'

/**
 * `disabled` is left out of the picked props and declared anew below, since here it must not reach
 * the primitive as its own `disabled`.
 */
export interface ListItemActionProps extends Pick<
  InteractivePrimitiveProps,
  | 'inputLegend'
  | 'narrationText'
  | 'getNarrationText'
  | 'gamepadIndex'
  | 'gamepadAlias'
  | 'autofocus'
  | 'onFocusChanged'
  | 'onHoverChanged'
  | 'soundEffectPressed'
> {
  children?: ReactNode
  onClick: () => void
  /** Only takes the action away: the area can still hold focus and be read. */
  disabled?: FacetProp<boolean | undefined>
  role?: InheritableRole
}

/** What a row is there for: the area that takes the width its side buttons leave. */
export function ListItemAction({
  children,
  onClick,
  inputLegend,
  soundEffectPressed,
  disabled = false,
  role = 'neutral',
  gamepadIndex = 0,
  ...props
}: ListItemActionProps) {
  const { background } = useSemanticColors(role)
  const { press } = useSemanticSounds(role)
  // Turns undefined into false, so only an explicit true disables the action.
  const isDisabled = usePropMap((disabled) => disabled === true, [], [disabled])
  // The default sound is filled in before the call, so that it is silenced along with a custom
  // one.
  const action = useInertWhileDisabled(isDisabled, {
    onClick,
    inputLegend,
    soundEffectPressed: soundEffectPressed ?? press,
  })
  return (
    <SemanticRoleProvider role={role}>
      <InteractivePrimitive
        {...props}
        {...action}
        gamepadIndex={gamepadIndex}
        className={usePropMap(
          (isDisabled) =>
            clsx(styles.action, isDisabled ? styles.disabledAction : background.interactive),
          [background],
          [isDisabled],
        )}
        classNameFocused={focusClass}
      >
        <Focus withoutBorders />
        <Reflection effect="bevel" disabled={isDisabled} />
        {children}
      </InteractivePrimitive>
    </SemanticRoleProvider>
  )
}
