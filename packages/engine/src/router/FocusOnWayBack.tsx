import { useContext, useRef } from 'react'
import { useFocusTreeAPI, type FocusIdentity } from '@pallix/gamepad-visual'
import { stateContext } from '@pallix/router'
import { useFacetLayoutEffect } from '@pallix/vessa'

/**
 * Gives players who go back the focus where they left it, also on a screen that is built anew. It
 * stands before the screens, to hear of each move in the history before one of them hides.
 */
export function FocusOnWayBack() {
  const api = useFocusTreeAPI()
  /** What held the focus when the player went on, by the entry's place in the history. */
  const left = useRef<(readonly FocusIdentity[])[]>([])
  const lastLength = useRef(0)
  useFacetLayoutEffect(
    ({ list: { length } }) => {
      if (length === lastLength.current) return
      if (length > lastLength.current) left.current[lastLength.current] = api.current.nameFocused()
      api.current.awaitFocus((length < lastLength.current && left.current[length]) || [])
      lastLength.current = length
    },
    [api],
    [useContext(stateContext)],
  )
  return null
}
