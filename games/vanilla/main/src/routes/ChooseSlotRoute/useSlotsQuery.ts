import { useRouteParams } from '@pallix/router'
import {
  batch,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import { vantalSlotsFacet } from '@vanilla/engine'

export const useVantalId = () => useFacetMap(({ id }) => id, [], [useRouteParams<{ id: string }>()])

/** Asks for the slots of the server that the path names, once; again only when that has failed. */
export function useSlotsQuery() {
  const slots = useSharedFacet(vantalSlotsFacet)
  const vantalId = useVantalId()
  // Before that the game may still tell of another server.
  const [hasAsked, setHasAsked] = useFacetState(false)
  useFacetEffect(
    (slots, vantalId, hasAsked) => {
      if (hasAsked) return
      // The game may answer inside the call, which must not lead here again.
      batch(() => {
        slots.getSelectedVantalDetails(vantalId)
        setHasAsked(true)
      })
    },
    [setHasAsked],
    [slots, vantalId, hasAsked],
  )
  return {
    isLoading: useFacetMap(
      ({ isLoading }, hasAsked) => isLoading || !hasAsked,
      [],
      [slots, hasAsked],
    ),
    hasFailed: useFacetMap(
      ({ didFailToQuerySelectedVantalDetails }) => didFailToQuerySelectedVantalDetails,
      [],
      [slots],
    ),
    tryAgain: useFacetCallback(
      (slots, vantalId) => () => {
        if (slots.didFailToQuerySelectedVantalDetails) slots.getSelectedVantalDetails(vantalId)
      },
      [],
      [slots, vantalId],
    ),
  }
}
