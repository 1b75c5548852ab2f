/*
 * Renders a raised neutral Pressable around the caller's children, present only while `hidden` is
 * false. The picked Pressable props go straight through.
 */
import { Pressable, type PressableProps } from '@pallix/ui-internal'
import { Mount, type FacetProp } from '@pallix/vessa'
import type { ReactNode } from 'react'
import styles from './DetailedCard.module.css'

export interface DetailedCardAdditionalActionProps extends Pick<
  PressableProps,
  | 'onClick'
  | 'onMouseDown'
  | 'inputLegend'
  | 'narrationText'
  | 'getNarrationText'
  | 'onFocusChanged'
  | 'gamepadAlias'
  | 'focusGridIndex'
  | 'innerRef'
  | 'touchDetectionDelay'
  | 'soundEffectPressed'
  | 'disabled'
> {
  children?: ReactNode
  /**
   * A facet can be passed, so the button comes and goes without a new render of the parent.
   */
  hidden?: FacetProp<boolean>
}

/** A button under the main area, for something else that can be done. */
export function DetailedCardAdditionalAction({
  children,
  hidden = false,
  ...props
}: DetailedCardAdditionalActionProps) {
  // The fixed look comes after the spread, so nothing in `props` can replace it.
  // `condition={false}` turns the test round: `hidden` true takes the button out of the tree.
  return (
    <Mount when={hidden} condition={false}>
      <Pressable
        {...props}
        variant="neutral"
        isElevated
        reflectionConfig={{ bottom: false, left: false, right: false }}
        classNameElevated={styles.raised}
        classNameElevatedAndPressed={styles.sunken}
      >
        <div className={styles.content}>{children}</div>
      </Pressable>
    </Mount>
  )
}
