import { sharedFacet } from '@pallix/vessa'

/** The two plans: core for 2 players, plus for 10. */
export interface VantalsPDPFacet {
  /** Ready to show; empty until the store has answered. */
  coreSubscriptionPrice: string
  plusSubscriptionPrice: string
  coreSubscriptionTerms: string
  plusSubscriptionTerms: string
  /** The player may try the plus plan for free. */
  isVantalsTrialAvailable: boolean
}

export const VANTALS_PDP_FACET = 'vanilla.VantalsPDPFacet'
export const vantalsPDPFacet = sharedFacet<VantalsPDPFacet>(VANTALS_PDP_FACET)

export interface VantalsPurchaseFacet {
  state: VantalsPurchaseState
  purchase(
    buyerZuid: string,
    vantalName: string,
    /** Always empty. */
    unused: string,
    period: VantalsOfferPeriod,
    tier: VantalsOfferTier,
  ): void
  purchaseTrial(buyerZuid: string, vantalName: string): void
  cancel(): void
  /** The server that the completed purchase has made. */
  getRecentlyPurchasedVantalId(): string
}

export enum VantalsPurchaseState {
  IDLE = 0,
  LOADING = 1,
  COMPLETED = 2,
  FAILED = 3,
}

export enum VantalsOfferPeriod {
  Offer30Days = 0,
  Offer180Days = 1,
  OfferMonthly = 2,
}

export enum VantalsOfferTier {
  Offer2Player = 0,
  Offer10Player = 1,
  Offer16Player = 2,
}

export const VANTALS_PURCHASE_FACET = 'vanilla.vantalsPurchase'
export const vantalsPurchaseFacet = sharedFacet<VantalsPurchaseFacet>(VANTALS_PURCHASE_FACET)
