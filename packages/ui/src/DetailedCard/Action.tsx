/*
 * Makes the pressable main area of a tile, which can lose its action without losing its place in
 * navigation. The click, the legend and the press sound go through useInertWhileDisabled together,
 * and the result is handed to InteractivePrimitive. The same disabled state picks the classes and
 * decides whether the edge is there.
 */
import { useSemanticColors, useSemanticSounds } from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { useInertWhileDisabled } from '../hooks/useInertWhileDisabled'
import styles from './DetailedCard.module.css'

export interface DetailedCardActionProps extends Pick<
  InteractivePrimitiveProps,
  | 'onClick'
  | 'inputLegend'
  | 'narrationText'
  | 'getNarrationText'
  | 'nodeIdRef'
  | 'gamepadAlias'
  | 'onFocusChanged'
  | 'onHoverChanged'
> {
  children?: ReactNode
  /** Only takes the action away: the area can still hold focus and be read. */
  disabled?: FacetProp<boolean | undefined>
}

/** The main area of a tile. */
export function DetailedCardAction({
  children,
  onClick,
  inputLegend,
  disabled = false,
  ...props
}: DetailedCardActionProps) {
  const { background, border, shadow } = useSemanticColors('neutral')
  const { press } = useSemanticSounds('neutral')
  // Turns undefined into false, because Mount below compares with false.
  const isDisabled = usePropMap((disabled) => disabled === true, [], [disabled])
  // What belongs to the action goes in here; the narration and focus props bypass it and stay in
  // force.
  const action = useInertWhileDisabled(isDisabled, {
    onClick,
    inputLegend,
    soundEffectPressed: press,
  })
  // The action is spread after the other props, so its values win. The disabled state itself is
  // not passed on, which keeps the area focusable. While disabled, the hover and press backgrounds
  // give way to one class and the edge is taken out.
  return (
    <InteractivePrimitive
      {...props}
      {...action}
      className={usePropMap(
        (isDisabled) =>
          clsx(
            styles.action,
            border.base,
            isDisabled
              ? styles.disabledAction
              : [background.base, background.hover, background.press],
          ),
        [background, border],
        [isDisabled],
      )}
      classNameFocused={focusClass}
    >
      <Focus />
      <div className={styles.content}>{children}</div>
      <Mount when={isDisabled} condition={false}>
        <div className={clsx(styles.edge, shadow.interactive)} />
      </Mount>
    </InteractivePrimitive>
  )
}
