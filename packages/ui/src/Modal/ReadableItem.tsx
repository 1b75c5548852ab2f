import type { ReactNode } from 'react'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { useHasInteractiveSiblings } from '@pallix/ui-internal'
import { clsx } from 'clsx'
import styles from './Modal.module.css'
import { useSetModalNarrationText } from './narration'

export interface ReadableItemProps extends Pick<
  InteractivePrimitiveProps,
  'narrationText' | 'gamepadIndex'
> {
  children?: ReactNode
  className?: string
}

/**
 * A text of a dialog. Where the focus moves among other things in the content it can stop here too,
 * to have the text read; where there is nothing else, the content is read as a whole.
 */
export function ReadableItem({
  children,
  narrationText,
  gamepadIndex,
  className,
}: ReadableItemProps) {
  useSetModalNarrationText(narrationText)
  return (
    <InteractivePrimitive.Maybe
      isInteractive={useHasInteractiveSiblings()}
      gamepadIndex={gamepadIndex}
      narrationText={narrationText}
      className={clsx(styles.readable, className)}
      classNameFocused={focusClass}
    >
      <Focus inset />
      {children}
    </InteractivePrimitive.Maybe>
  )
}
