import { useCallback } from 'react'
import {
  useIsLastInputGamepad,
  useIsLastInputKeyboard,
  useIsLastInputMouse,
  useIsLastInputTouch,
} from '@pallix/device-information'
import type { InteractiveProps } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'

type Handlers = Pick<InteractiveProps, 'onHoverChanged' | 'onPressChanged' | 'onFocusChanged'>

const holds = (facet: Facet<boolean>) => facet.get() === true

/**
 * Tells when a player turns to a control and away from it: by hover with the mouse, by press with a
 * finger, by focus with gamepad and keyboard. The result makes an item's handlers of it, around the
 * item's own.
 */
export function useInteractions(onInteraction: (isInteracting: boolean) => void) {
  const isMouse = useIsLastInputMouse()
  const isTouch = useIsLastInputTouch()
  const isGamepad = useIsLastInputGamepad()
  const isKeyboard = useIsLastInputKeyboard()

  return useCallback(
    (ownHandlers: Handlers): Required<Handlers> => ({
      onHoverChanged(isHovered) {
        if (holds(isMouse)) onInteraction(isHovered)
        ownHandlers.onHoverChanged?.(isHovered)
      },
      onPressChanged(isPressed) {
        if (holds(isTouch)) onInteraction(isPressed)
        ownHandlers.onPressChanged?.(isPressed)
      },
      onFocusChanged(isFocused) {
        if (holds(isGamepad) || holds(isKeyboard)) onInteraction(isFocused)
        ownHandlers.onFocusChanged?.(isFocused)
      },
    }),
    [onInteraction, isMouse, isTouch, isGamepad, isKeyboard],
  )
}
