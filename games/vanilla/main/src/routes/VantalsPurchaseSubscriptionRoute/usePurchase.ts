import { useRef } from 'react'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  networkWorldJoinerFacet,
  VantalsOfferPeriod,
  VantalsOfferTier,
  vantalsPurchaseFacet,
  VantalsPurchaseState,
} from '@vanilla/engine'
import { useCurrentPlayerProfileFacet, useJoinVantalWorld } from '../../hooks'
import { isFreeTrial, isPlusPlan } from './useOffer'

const { IDLE, COMPLETED, FAILED } = VantalsPurchaseState

/**
 * Buys the subscription once: while the game is busy with the purchase, and after it has succeeded,
 * a press does nothing. `boughtVantalId` is the new server's, null until then.
 */
export function usePurchase(subscription: Facet<string>, vantalName: Facet<string>) {
  const purchase = useSharedFacet(vantalsPurchaseFacet)
  const profile = useCurrentPlayerProfileFacet()
  const boughtVantalId = useJoinBoughtVantal()

  const canBuy = useFacetMap(
    ({ loaded }, boughtVantalId) => loaded && boughtVantalId === null,
    [],
    [profile, boughtVantalId],
  )
  const buy = useFacetCallback(
    (purchase, canBuy, { data: { zuid } }, subscription, vantalName) =>
      () => {
        // Read from the game itself: news of a press just before this one may still be on the way.
        const isFree = purchase.state === IDLE || purchase.state === FAILED
        if (!canBuy || !isFree) return
        if (isFreeTrial(subscription)) return purchase.purchaseTrial(zuid, vantalName)
        const tier = isPlusPlan(subscription)
          ? VantalsOfferTier.Offer10Player
          : VantalsOfferTier.Offer2Player
        purchase.purchase(zuid, vantalName, '', VantalsOfferPeriod.OfferMonthly, tier)
      },
    [],
    [purchase, canBuy, profile, subscription, vantalName],
  )
  return { canBuy, buy, boughtVantalId }
}

/** Takes the player into the new world as soon as it is paid for, once for each purchase. */
function useJoinBoughtVantal(): Facet<string | null> {
  const [vantalId, setVantalId] = useFacetState<string | null>(null)
  const join = useJoinVantalWorld()
  const wasCompleted = useRef(false)
  useFacetEffect(
    // The joiner is only waited for.
    (purchase, _joiner) => {
      const isCompleted = purchase.state === COMPLETED
      const isNew = isCompleted && !wasCompleted.current
      wasCompleted.current = isCompleted
      if (!isNew) return
      const id = purchase.getRecentlyPurchasedVantalId()
      setVantalId(id)
      void join(id)
    },
    [join, setVantalId],
    [useSharedFacet(vantalsPurchaseFacet), useSharedFacet(networkWorldJoinerFacet)],
  )
  return vantalId
}
