/*
 * Wraps content in a primitive that is interactive only while narration is enabled. The same
 * setting adds the focus marker, so without narration the children are rendered alone inside it.
 */
import { useNarrationEnabled } from '@pallix/narrator'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import type { ReactNode } from 'react'

export interface NarratedPanelProps extends Pick<
  InteractivePrimitiveProps,
  | 'narrationText'
  | 'gamepadIndex'
  | 'gamepadAlias'
  | 'autofocus'
  | 'className'
  | 'onLeft'
  | 'onRight'
> {
  children?: ReactNode
}

/** Has nothing to press, so it takes focus only from players who listen to the screen. */
export function NarratedPanel({ children, ...props }: NarratedPanelProps) {
  const isNarrationEnabled = useNarrationEnabled()
  // The caller's props are spread first, so they cannot override the interactivity, the missing
  // legend or the focus class set after them.
  return (
    <InteractivePrimitive.Maybe
      {...props}
      isInteractive={isNarrationEnabled}
      inputLegend={false}
      classNameFocused={focusClass}
    >
      {isNarrationEnabled && <Focus withoutBorders />}
      {children}
    </InteractivePrimitive.Maybe>
  )
}
