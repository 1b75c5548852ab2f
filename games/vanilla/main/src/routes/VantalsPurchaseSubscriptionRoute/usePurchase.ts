import { useRef } from 'react'
import {
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import {
  networkWorldJoinerFacet,
  VantalsOfferPeriod,
  VantalsOfferTier,
  vantalsPurchaseFacet,
  VantalsPurchaseState,
} from '@vanilla/engine'
import { useCurrentPlayerProfileFacet, useJoin, useLoadedData } from '../../hooks'
import { isFreeTrial, isPlusPlan } from './useOffer'

const { LOADING, COMPLETED } = VantalsPurchaseState

/**
 * Buys the subscription once: while the game is busy with the purchase, and after it has succeeded,
 * a press does nothing. `boughtVantalId` is the new server's, null until then. `isWaiting` stays true
 * until the player is in the new world, or can't get there.
 */
export function usePurchase(subscription: Facet<string>, vantalName: Facet<string>) {
  const purchase = useSharedFacet(vantalsPurchaseFacet)
  const profile = useCurrentPlayerProfileFacet()
  const { boughtVantalId, hasJoinEnded } = useJoinBoughtVantal()

  const canBuy = useFacetMap(
    ({ loaded }, boughtVantalId) => loaded && boughtVantalId === null,
    [],
    [profile, boughtVantalId],
  )
  const taskState = useFacetMap(
    ({ state }) => (state === LOADING ? FacetTaskState.RUNNING : FacetTaskState.DONE),
    [],
    [purchase],
  )
  const buy = useFacetCoroutine(
    (purchase, canBuy, { zuid }, subscription, vantalName) =>
      function* () {
        if (!canBuy) return
        if (isFreeTrial(subscription)) {
          purchase.purchaseTrial(zuid, vantalName)
        } else {
          const tier = isPlusPlan(subscription)
            ? VantalsOfferTier.Offer10Player
            : VantalsOfferTier.Offer2Player
          purchase.purchase(zuid, vantalName, '', VantalsOfferPeriod.OfferMonthly, tier)
        }
        // The waiting dialog stands from here on, and B stops the purchase.
        yield taskState
      },
    [taskState],
    [purchase, canBuy, useLoadedData(profile), subscription, vantalName],
  )
  const isWaiting = useFacetMap(
    ({ state }, boughtVantalId, hasJoinEnded) =>
      !hasJoinEnded && (state === LOADING || state === COMPLETED || boughtVantalId !== null),
    [],
    [purchase, boughtVantalId, hasJoinEnded],
  )
  return { canBuy, buy, isWaiting, boughtVantalId }
}

/** Takes the player into the new world as soon as it is paid for, once for each purchase. */
function useJoinBoughtVantal() {
  const [boughtVantalId, setBoughtVantalId] = useFacetState<string | null>(null)
  const [hasJoinEnded, setJoinEnded] = useFacetState(false)
  const join = useJoin('vantal')
  const wasCompleted = useRef(false)
  useFacetEffect(
    // The joiner is only waited for.
    (purchase, _joiner) => {
      const isCompleted = purchase.state === COMPLETED
      const isNew = isCompleted && !wasCompleted.current
      wasCompleted.current = isCompleted
      if (!isNew) return
      const id = purchase.getRecentlyPurchasedVantalId()
      setBoughtVantalId(id)
      void join(id).then(() => setJoinEnded(true))
    },
    [join, setBoughtVantalId, setJoinEnded],
    [useSharedFacet(vantalsPurchaseFacet), useSharedFacet(networkWorldJoinerFacet)],
  )
  return { boughtVantalId, hasJoinEnded }
}
