/*
 * Draws the control that opens and closes its tooltip through the shared context.
 * `useInteractions` turns hover, press and focus into one signal, and `getHandlers` takes in the
 * caller's own callbacks, so these are still told of changes.
 */
import { useCallback, useMemo } from 'react'
import { InteractivePrimitive, type InteractivePrimitiveProps } from '@pallix/ui-primitive'
import { usePropMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useTooltip } from './context'
import styles from './Tooltip.module.css'
import { useInteractions } from './useInteractions'

/**
 * `innerRef` is left out because the component needs it to put the control's element into the
 * shared `triggerRef`.
 */
export type TooltipTriggerProps = Omit<InteractivePrimitiveProps, 'innerRef'>

/** The control that the tooltip is about. */
export function TooltipTrigger({
  className,
  onHoverChanged,
  onPressChanged,
  onFocusChanged,
  ...props
}: TooltipTriggerProps) {
  const { onOpen, onClose, triggerRef } = useTooltip()
  const getHandlers = useInteractions(
    useCallback((isInteracting) => (isInteracting ? onOpen() : onClose()), [onOpen, onClose]),
  )
  const handlers = useMemo(
    () => getHandlers({ onHoverChanged, onPressChanged, onFocusChanged }),
    [getHandlers, onHoverChanged, onPressChanged, onFocusChanged],
  )
  return (
    <InteractivePrimitive
      {...props}
      {...handlers}
      innerRef={triggerRef}
      className={usePropMap(clsx, [], [styles.trigger, className])}
    />
  )
}
