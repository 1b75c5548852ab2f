/*
 * Declares the clipboard, share sheet, snackbar queue and profanity check that pages use. Each
 * interface is tied to a name by `sharedFacet`, and code reaches the service through the resulting
 * facet.
 */
import { sharedFacet } from '@pallix/vessa'

export interface ClipboardFacet {
  copyToClipboard(text: string): void
}

export const CLIPBOARD_FACET = 'vanilla.clipboard'
/**
 * The type argument is gone at run time, so nothing here checks that what answers to this name
 * fits the interface.
 */
export const clipboardFacet = sharedFacet<ClipboardFacet>(CLIPBOARD_FACET)

export interface ShareFacet {
  isShareSupported: boolean
  /** Opens the platform's share sheet. */
  share(title: string, text: string, url: string): void
}

export const SHARE_FACET = 'vanilla.share'
export const shareFacet = sharedFacet<ShareFacet>(SHARE_FACET)

export interface NotificationsFacet {
  /** Shows a short message, already translated, after those that wait. */
  queueSnackbar(message: string): void
}

export const NOTIFICATIONS_FACET = 'vanilla.notifications'
export const notificationsFacet = sharedFacet<NotificationsFacet>(NOTIFICATIONS_FACET)

export interface ProfanityFilterFacet {
  /** Answers at once. */
  isProfanityInString(text: string): boolean
}

export const PROFANITY_FILTER_FACET = 'vanilla.profanityFilter'
export const profanityFilterFacet = sharedFacet<ProfanityFilterFacet>(PROFANITY_FILTER_FACET)
