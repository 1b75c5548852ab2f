import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useFacetEffect, type Facet } from '@pallix/vessa'

/** Moves focus to an item when something opens, and back to where it was when that closes or goes. */
export function useDefaultFocusOnOpen(gamepadAlias: string, isOpen: Facet<boolean>) {
  const setFocusedId = useSetFocusedId()
  useFacetEffect(
    (isOpen) => (isOpen ? setFocusedId(gamepadAlias) : undefined),
    [setFocusedId, gamepadAlias],
    [isOpen],
  )
}
