/*
 * Draws a pressable picture whose colours and default press sound come from one semantic role.
 * Props it has no use for itself go on unchanged to `InteractivePrimitive`, which receives the
 * callbacks, narration and focus settings. What is added here is a class list that follows the
 * caller's class and the selection, and a focus frame in the same role.
 */
import type { ReactNode } from 'react'
import {
  useSemanticColors,
  useSemanticModifiers,
  useSemanticSounds,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { Focus, focusClass } from '../Focus'
import { InteractivePrimitive, type InteractiveProps } from '../InteractivePrimitive'
import styles from './NavigationButton.module.css'

export interface NavigationButtonProps extends Pick<
  InteractiveProps,
  | 'narrationText'
  | 'inputLegend'
  | 'disabled'
  | 'onClick'
  | 'focusGridIndex'
  | 'gamepadAlias'
  | 'soundEffectPressed'
> {
  children?: ReactNode
  role?: InheritableRole
  className?: FacetProp<string | undefined>
  selected?: FacetProp<boolean>
  testId?: FacetProp<string | undefined>
}

/** The square button of headers, with a picture on it. */
export function NavigationButton({
  children,
  role = 'inherit',
  className,
  selected = false,
  soundEffectPressed,
  testId,
  ...props
}: NavigationButtonProps) {
  const colors = useSemanticColors(role)
  const modifiers = useSemanticModifiers()
  const sounds = useSemanticSounds(role)
  // Both inputs may be facets, so they are mapped instead of read once; `clsx` leaves out the
  // modifier while `selected` is false.
  const classes = usePropMap(
    (className, selected) =>
      clsx(
        styles.button,
        colors.background.interactive,
        colors.text.interactive,
        className,
        selected && modifiers.selected,
      ),
    [colors, modifiers],
    [className, selected],
  )
  // The spread comes first, so the props set after it win.
  return (
    <InteractivePrimitive
      {...props}
      className={classes}
      classNameFocused={focusClass}
      classNameDisabled={styles.disabled}
      soundEffectPressed={soundEffectPressed ?? sounds.press}
      data-testid={testId}
    >
      {children}
      <Focus inset role={role} />
    </InteractivePrimitive>
  )
}
