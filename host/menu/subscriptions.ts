import {
  VANTALS_PDP_FACET,
  VANTALS_PURCHASE_FACET,
  VantalsOfferTier,
  VantalsPurchaseState,
  type VantalsPDPFacet,
  type VantalsPurchaseFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { runTask } from '../tasks'
import type { vantals } from './vantals'

/** Of the first hosted server that is bought. */
const FIRST_ID = 4301

const terms = (plan: string, price: string) =>
  `${plan} costs ${price} a month. The subscription goes on each month until you end it, which you can do at any time in the settings of your account. What you have paid for a month is not returned.`

const known = {
  coreSubscriptionPrice: '$3.99',
  plusSubscriptionPrice: '$7.99',
  coreSubscriptionTerms: terms('Vantals Core', '$3.99'),
  plusSubscriptionTerms: terms('Vantals Plus', '$7.99'),
}

/** The plans for hosted servers, whose prices the store tells a little later, and buying one. */
export function subscriptions(game: Game, { addOwn }: ReturnType<typeof vantals>) {
  const plans = game.facet<VantalsPDPFacet>(VANTALS_PDP_FACET, {
    coreSubscriptionPrice: '',
    plusSubscriptionPrice: '',
    coreSubscriptionTerms: '',
    plusSubscriptionTerms: '',
    isVantalsTrialAvailable: false,
  })
  const loadPrices = () => void Object.assign(plans, known)
  const arrival = setTimeout(loadPrices, 1000)

  let boughtId = FIRST_ID - 1
  const buy = (purchase: VantalsPurchaseFacet, buyer: string, name: string, tier: string) => {
    game.record('purchase', { buyer, name, tier })
    runTask('purchase', purchase, 'state', {
      time: 2000,
      done: () => addOwn(++boughtId, name),
      failed: () => (purchase.state = VantalsPurchaseState.FAILED),
    })
  }
  const purchase = game.facet<VantalsPurchaseFacet>(VANTALS_PURCHASE_FACET, {
    state: VantalsPurchaseState.IDLE,
    purchase(buyer, name, _unused, _period, tier) {
      buy(this, buyer, name, VantalsOfferTier[tier])
    },
    purchaseTrial(buyer, name) {
      buy(this, buyer, name, 'trial')
    },
    cancel() {
      this.state = VantalsPurchaseState.IDLE
    },
    getRecentlyPurchasedVantalId() {
      // With that the purchase is over, though the player is still on the way into the world.
      setTimeout(() => (this.state = VantalsPurchaseState.IDLE), 100)
      return String(boughtId)
    },
  })

  return {
    plans,
    purchase,
    loadPrices,
    /** The store does not answer. */
    withholdPrices: () => clearTimeout(arrival),
  }
}
