import { createStaticFacet, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalsPDPFacet, type VantalsPDPFacet } from '@vanilla/engine'
import { useTimeout } from './useTimeout'

/** How long a screen waits for the prices of the plans. */
export const PRICE_WAIT = 15_000

export const hasVantalsPrices = ({
  coreSubscriptionPrice,
  plusSubscriptionPrice,
}: VantalsPDPFacet): boolean => coreSubscriptionPrice !== '' && plusSubscriptionPrice !== ''

const running = createStaticFacet(false)

/** True while a price is missing that may still come. The wait begins with the component. */
export function useIsVantalsPDPFacetLoading(): Facet<boolean> {
  return useFacetMap(
    (plans, hasRunOut) => !hasRunOut && !hasVantalsPrices(plans),
    [],
    [useSharedFacet(vantalsPDPFacet), useTimeout(running, PRICE_WAIT)],
  )
}
