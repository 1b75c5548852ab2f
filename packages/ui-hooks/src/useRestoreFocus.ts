import { useRef } from 'react'
import type { Facet } from '@pallix/vessa'
import { useFacetEffect } from '@pallix/vessa'
import { useSetFocusedId } from '@pallix/gamepad-visual'

/** Moves the focus to a target while it is to be captured, and back to where it was afterwards. */
export function useRestoreFocus(captureFocus: Facet<boolean>, targetGamepadAlias: string): void {
  const setFocusedId = useSetFocusedId()
  const restore = useRef(() => {})
  useFacetEffect(
    (isCaptured) => {
      if (isCaptured) restore.current = setFocusedId(targetGamepadAlias)
      else restore.current()
    },
    [setFocusedId, targetGamepadAlias],
    [captureFocus],
  )
}
