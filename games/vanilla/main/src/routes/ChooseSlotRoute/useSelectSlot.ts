import { useCallback } from 'react'
import { useFacetCallback, useFacetEffect, useFacetState, useSharedFacet } from '@pallix/vessa'
import { vantalSlotsFacet } from '@vanilla/engine'

export enum SelectSlotState {
  IDLE = 0,
  SELECTING_SLOT = 1,
  SLOT_SELECTED = 2,
  ERROR = 3,
}

const { IDLE, SELECTING_SLOT, SLOT_SELECTED, ERROR } = SelectSlotState

/** Has the game make a slot the active one, which can take a question to the player and a while. */
export function useSelectSlot() {
  const slots = useSharedFacet(vantalSlotsFacet)
  const [state, setState] = useFacetState(IDLE)

  const select = useFacetCallback(
    (slots, state) => (index: number) => {
      if (state !== IDLE) return
      // The game may still call an earlier choice selected, and the world would go there.
      slots.reset()
      slots.selectSlot(index)
      setState(SELECTING_SLOT)
    },
    [setState],
    [slots, state],
  )
  const resetSlots = useFacetCallback((slots) => () => slots.reset(), [], [slots])
  const reset = useCallback(() => {
    setState(IDLE)
    resetSlots()
  }, [setState, resetSlots])

  useFacetEffect(
    ({ isSlotSelected, didFailToActivateSlot }, state) => {
      if (state !== SELECTING_SLOT) return
      if (isSlotSelected) setState(SLOT_SELECTED)
      else if (didFailToActivateSlot) setState(ERROR)
    },
    [setState],
    [slots, state],
  )
  return { state, select, reset }
}
