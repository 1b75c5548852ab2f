/*
 * Wraps the interactive primitive and adds the box, border and focus classes in front of the
 * caller's own. Everything else passes through, except that a fixed narration text takes
 * precedence over a function that makes one.
 */
import {
  focusClass,
  InteractivePrimitive,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { usePropMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Pressable.module.css'

/**
 * `PressableProps` is derived from this list, so a name added or removed here changes what buttons
 * accept too.
 */
export type BoxBorderProps = Pick<
  InteractivePrimitiveProps,
  | 'children'
  | 'className'
  | 'classNameFocused'
  | 'classNameHovered'
  | 'classNamePressed'
  | 'classNameDisabled'
  | 'autofocus'
  | 'disabled'
  | 'disableScrollIntoView'
  | 'data-testid'
  | 'delayedClick'
  | 'gamepadAlias'
  | 'gamepadIndex'
  | 'focusGridIndex'
  | 'inputLegend'
  | 'innerRef'
  | 'nodeIdRef'
  | 'onClick'
  | 'onDown'
  | 'onFocusChanged'
  | 'onHoverChanged'
  | 'onMouseDown'
  | 'onPressChanged'
  | 'soundEffectHovered'
  | 'soundEffectFocused'
  | 'soundEffectPressed'
  | 'pressDuration'
  | 'touchDetectionDelay'
  | 'waitsToBeRead'
  | 'narrationText'
  | 'getNarrationText'
>

/** An interactive box with a border, which the caller colours. */
export function BoxBorder({
  className,
  classNameFocused,
  getNarrationText,
  ...props
}: BoxBorderProps) {
  // The `in` test looks at whether the prop is present, not at its value: passing
  // `narrationText={undefined}` still drops `getNarrationText`. Callers that want the function
  // must leave the other prop out.
  return (
    <InteractivePrimitive
      {...props}
      getNarrationText={'narrationText' in props ? undefined : getNarrationText}
      className={usePropMap(clsx, [], [styles.box, styles.boxBorder, className])}
      classNameFocused={usePropMap(clsx, [], [focusClass, classNameFocused])}
    />
  )
}
