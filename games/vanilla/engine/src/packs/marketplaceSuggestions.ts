import { sharedFacet } from '@pallix/vessa'

export interface MarketplaceSuggestionsFacet {
  /** Absent when the store's first page is the best there is. */
  getMorePacks?: GetMorePacksData | null
}

/** The page of the store that fits the screen from which the player comes. */
export interface GetMorePacksData {
  title: string
  pageId: string
}

export const MARKETPLACE_SUGGESTIONS_FACET = 'vanilla.marketplaceSuggestions'
export const marketplaceSuggestionsFacet = sharedFacet<MarketplaceSuggestionsFacet>(
  MARKETPLACE_SUGGESTIONS_FACET,
)
