import {
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { vantalsPDPFacet } from '@vanilla/engine'

/** How long a screen waits for the prices of the plans. */
const PRICE_WAIT = 15_000

/**
 * Nobody asks the game for the prices of the two plans: they come by themselves, or the player is told.
 * The wait begins with the component.
 */
export function useVantalsPrices() {
  const hasPrices = useFacetMap(
    ({ coreSubscriptionPrice, plusSubscriptionPrice }) =>
      coreSubscriptionPrice !== '' && plusSubscriptionPrice !== '',
    [],
    [useSharedFacet(vantalsPDPFacet)],
  )
  const [hasTimedOut, setHasTimedOut] = useFacetState(false)
  useFacetEffect(
    (hasTimedOut) => {
      if (hasTimedOut) return
      const timer = setTimeout(() => setHasTimedOut(true), PRICE_WAIT)
      return () => clearTimeout(timer)
    },
    [setHasTimedOut],
    [hasTimedOut],
  )
  return {
    hasPrices,
    /** A price is missing that may still come. */
    isLoading: useFacetMap(
      (hasPrices, hasTimedOut) => !hasPrices && !hasTimedOut,
      [],
      [hasPrices, hasTimedOut],
    ),
    waitAgain: () => setHasTimedOut(false),
  }
}

export const useIsVantalsPDPFacetLoading = (): Facet<boolean> => useVantalsPrices().isLoading
