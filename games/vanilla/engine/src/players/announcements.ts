import { slice } from '@pallix/gameface-hacks'
import { sharedDynamicSelector, sharedFacet, sharedSelector } from '@pallix/vessa'
import type { InboxButton, InboxImage } from './inbox'

/** Messages of the game's makers that pop up over a screen. */
export interface PlayerMessagingServiceFacet {
  status: PlayerMessagingServiceFacetStatus
  /** May be absent while the status is `LOADING`. */
  data?: { messages: ArrayLike<ServiceMessage> } | null
  reportClick(messageId: string, buttonId: string): void
  /** The player has closed the message. */
  reportDismiss(messageId: string): void
}

export enum PlayerMessagingServiceFacetStatus {
  LOADING = 0,
  /** The messages are there, some of their pictures are not. */
  IMAGE_RETRIEVAL = 1,
  LOADED = 2,
}

export interface ServiceMessage {
  id: string
  header: string
  body: string
  /** "ImageText", "ImageThumbnailCTA" or "HeroImageCTA"; others cannot be drawn. */
  template: string
  /** Where the message belongs. */
  surface: string
  /** Looked up by id, as are the buttons: "Primary", "Secondary". */
  images: ArrayLike<ServiceMessageImage>
  /** "Dismiss", "CallToAction". */
  buttons: ArrayLike<InboxButton>
}

export interface ServiceMessageImage extends InboxImage {
  id: string
}

export const PLAYER_MESSAGING_SERVICE_FACET = 'vanilla.playermessagingservice'
export const playerMessagingServiceFacet = sharedFacet<PlayerMessagingServiceFacet>(
  PLAYER_MESSAGING_SERVICE_FACET,
)

export const isMessagingLoadedSelector = sharedSelector(
  ({ status }) => status !== PlayerMessagingServiceFacetStatus.LOADING,
  [playerMessagingServiceFacet],
)

export const messageDetailSelector = sharedDynamicSelector((id: string) => [
  (isLoaded, { data }) => ({
    isLoaded,
    message: slice(data?.messages).find((message) => message.id === id),
  }),
  [isMessagingLoadedSelector, playerMessagingServiceFacet],
])

export const messagesBySurfaceSelector = sharedDynamicSelector((surface: string) => [
  (isLoaded, { data }) => ({
    isLoaded,
    messages: slice(data?.messages).filter((message) => message.surface === surface),
  }),
  [isMessagingLoadedSelector, playerMessagingServiceFacet],
])

/** `reportDismiss` as a plain function, for callers that do not have its object. */
export const applyReportDismiss = sharedSelector(
  (service) => service.reportDismiss.bind(service),
  [playerMessagingServiceFacet],
)
