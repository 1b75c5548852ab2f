import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

/** Makes a server of the preview programme from one of the player's subscriptions. */
export interface CreatePreviewVantalFacet {
  /** Only names the subscription; the creation starts with `activateNewPreviewVantal`. */
  createPreviewVantalFromSubscriptionId(subscriptionId: string): void
  /** Takes whether the new server is to receive a world at once. */
  activateNewPreviewVantal(inWorldCreation: boolean): void
  createPreviewVantalFromSubscriptionTaskState: FacetTaskState
  /** Only of interest while the task is running. */
  createPreviewVantalFromSubscriptionResult: CreatePreviewVantalFromSubscriptionResult
  /** Still answers after `reset`. */
  getCreatedPreviewVantalId(): string
  reset(): void
}

export enum CreatePreviewVantalFromSubscriptionResult {
  CreatingPreviewVantal = 0,
  SuccessfullyCreatedPreviewVantal = 1,
  RetrievingCreatedPreviewVantal = 2,
  FailedToCreatePreviewVantal = 3,
}

export const CREATE_PREVIEW_VANTAL_FACET = 'vanilla.createPreviewVantalFacet'
export const createPreviewVantalFacet = sharedFacet<CreatePreviewVantalFacet>(
  CREATE_PREVIEW_VANTAL_FACET,
)
