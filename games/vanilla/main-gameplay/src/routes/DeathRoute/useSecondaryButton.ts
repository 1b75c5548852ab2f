import { useFacetEffect, useFacetState, type Facet } from '@pallix/vessa'
import { useCallback } from 'react'

/**
 * Gamepad players have a shortcut in place of the second button. Once it shows it stays for the
 * rest of the showing, or it would vanish from under somebody who touches a stick.
 */
export function useSecondaryButton(isLastInputGamepad: Facet<boolean>) {
  const [isVisible, setVisible] = useFacetState(false)
  useFacetEffect(
    (isGamepad) => setVisible((isVisible) => isVisible || !isGamepad),
    [setVisible],
    [isLastInputGamepad],
  )
  const reset = useCallback(
    () => setVisible(isLastInputGamepad.get() !== true),
    [setVisible, isLastInputGamepad],
  )
  return { isVisible, reset }
}
