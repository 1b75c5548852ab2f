import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

/** Templates that the store recommends. */
export interface FeaturedWorldTemplateListFacet {
  featuredWorldTemplates: ArrayLike<WorldTemplateOffer>
  seeMoreFeaturedRouteData: SeeMoreRouteData
  refreshOffers(): void
  refreshTaskState: FacetTaskState
  clearRefreshTaskState(): void
}

export interface WorldTemplateOffer {
  /** Names the product to the store. */
  id: string
  name: string
  creator: string
  /** Empty for the default picture. */
  thumbnailPath: string
  ratingData: TemplateRatingData
}

export interface TemplateRatingData {
  averageRating?: number | null
  totalRatingsCount?: number | null
}

/** A page of the store. */
export interface SeeMoreRouteData {
  title: string
  pageId: string
}

export const FEATURED_WORLD_TEMPLATE_LIST_FACET = 'vanilla.featuredWorldTemplateList'
export const featuredWorldTemplateListFacet = sharedFacet<FeaturedWorldTemplateListFacet>(
  FEATURED_WORLD_TEMPLATE_LIST_FACET,
)

/** Templates that come with the store subscription. */
export interface TrovelWorldTemplateListFacet {
  trovelWorldTemplates: ArrayLike<TrovelWorldTemplateOffer>
  seeMoreTrovelRouteData: SeeMoreRouteData
  refreshOffers(): void
  refreshTaskState: FacetTaskState
  clearRefreshTaskState(): void
}

export interface TrovelWorldTemplateOffer extends WorldTemplateOffer {
  /** Names the template on this device, to make a world from it. */
  packId: string
  isInstalled: boolean
}

export const TROVEL_WOLRD_TEMPLATE_LIST_FACET = 'vanilla.trovelWorldTemplateList'
export const trovelWorldTemplateListFacet = sharedFacet<TrovelWorldTemplateListFacet>(
  TROVEL_WOLRD_TEMPLATE_LIST_FACET,
)

export interface OwnedWorldTemplateListFacet {
  ownedTemplateWorldList: ArrayLike<OwnedWorldTemplate>
}

export interface OwnedWorldTemplate {
  ownedWorldTemplateData: OwnedWorldTemplateData
  /** Empty for the default picture. */
  thumbnailPath: string
  canBeRated: boolean
}

export interface OwnedWorldTemplateData {
  name: string
  creator: string
  /** From the store; the others were imported by the player. */
  isPremium: boolean
  isInstalled: boolean
  /** Names the template on this device. */
  localId: string
  /** Names the product to the store. */
  marketplaceId: string
}

export const OWNED_WORLD_TEMPLATE_LIST_FACET = 'vanilla.ownedWorldTemplateList'
export const ownedWorldTemplateListFacet = sharedFacet<OwnedWorldTemplateListFacet>(
  OWNED_WORLD_TEMPLATE_LIST_FACET,
)

/** No screen reads it. */
export const WORLD_TEMPLATE_LIST_FACET = 'vanilla.worldTemplateList'
export const worldTemplateListFacet = sharedFacet<unknown>(WORLD_TEMPLATE_LIST_FACET)

export interface WorldTemplateOperationsFacet {
  downloadWorldTemplate(marketplaceId: string): void
  downloadingTaskState: FacetTaskState
  downloadingStatus: DownloadWorldTemplateStatus
  downloadingTaskResult?: DownloadWorldTemplateError | null
  /** From 0 to 1, despite its name. */
  downloadingProgressPercent: number
  downloadingProgressBytes: number
  downloadTotalBytes: number
  canDownloadBeCancelled: boolean
  cancelDownload(): void
  resetDownloadTask(): void

  /** Lets the player choose a file first. */
  importWorldTemplate(): void
  importingTaskState: FacetTaskState
  resetImportTask(): void
}

/** While nothing is downloaded, the status is `Success` or none of these. */
export enum DownloadWorldTemplateStatus {
  Initialising = 0,
  Downloading = 1,
  Importing = 2,
  Success = 3,
  Fail = 4,
}

export enum DownloadWorldTemplateError {
  AlreadyDownloaded = 0,
  DownloadAlreadyInProgress = 1,
  DownloadFailed = 2,
}

export enum ImportFailure {
  UnknownFileType = 0,
  Duplicate = 1,
  MalformedZip = 2,
  Default = 3,
  Incompatible = 4,
  Cancelled = 5,
}

export const WORLD_TEMPLATE_OPERATIONS_FACET = 'vanilla.worldTemplateOperations'
export const worldTemplateOperationsFacet = sharedFacet<WorldTemplateOperationsFacet>(
  WORLD_TEMPLATE_OPERATIONS_FACET,
)

/** Ready-made seeds for new worlds. */
export interface SeedTemplatesFacet {
  templates: ArrayLike<SeedTemplate>
  failedToFetch: boolean
}

export interface SeedTemplate {
  seedValue: string
  /** Empty or absent until a later update brings it. */
  image?: string | null
  title: string
}

export const SEED_TEMPLATES_FACET = 'vanilla.seedTemplates'
/** Empty until the game answers: the screen's patience does not wait for that. */
export const seedTemplatesFacet = sharedFacet<SeedTemplatesFacet>(SEED_TEMPLATES_FACET, {
  templates: [],
  failedToFetch: false,
})
