/*
 * Holds the rules by which message templates are checked, and the lookups of their buttons and
 * pictures. `hasRequiredProperties` decides before the message is drawn; the getters are then
 * called while it is on screen and cope with parts that are missing. `useApplyButtonAction`
 * carries out a press by way of the messaging service and the router.
 */
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { playerMessagingServiceFacet, type InboxButton, type ServiceMessage } from '@vanilla/engine'
import defaultMessagePicture from '../../images/inbox/message.png'
import { runMessageButton } from '../../helper/messageButtons'

export const CONTINUE_BUTTON_ID = 'Dismiss'
export const UNLOCK_BUTTON_ID = 'CallToAction'
export const MAIN_IMAGE_ID = 'Primary'
export const SMALL_IMAGE_ID = 'Secondary'

/** What a message needs beside its texts. Pictures are counted, whatever their ids. */
const requirements = new Map([
  ['ImageText', { images: 1, callToAction: false }],
  ['HeroImageCTA', { images: 1, callToAction: false }],
  ['ImageThumbnailCTA', { images: 2, callToAction: true }],
])

export const isTemplateKnown = (template: string) => requirements.has(template)

/**
 * An `ImageThumbnailCTA` with one picture fails, since 1 is less than 2. A `HeroImageCTA` without
 * a button passes, because its button is optional. An empty header or body fails for every
 * template.
 */
export function hasRequiredProperties(message: ServiceMessage): boolean {
  const required = requirements.get(message.template)
  return (
    required !== undefined &&
    Boolean(message.header && message.body) &&
    message.images.length >= required.images &&
    (!required.callToAction || getMessageButton(message, UNLOCK_BUTTON_ID) !== undefined)
  )
}

/** Empty while the picture is not there. */
export function getMessageImageUrl({ images }: ServiceMessage, imageId: string): string {
  const image = Array.from(images).find(({ id }) => id === imageId)
  // An empty `url` counts as missing, so a picture that is loaded but has none gets the default
  // one.
  return image?.url || (image?.isLoaded ? defaultMessagePicture : '')
}

/**
 * The list may hold null entries, hence `button?.id`. The closing `?? undefined` narrows the type,
 * so that callers can test for undefined alone.
 */
export const getMessageButton = ({ buttons }: ServiceMessage, buttonId: string) =>
  Array.from(buttons as ArrayLike<InboxButton | null | undefined>).find(
    (button) => button?.id === buttonId,
  ) ?? undefined

/**
 * With `||` an empty text gives way to the fallback, just as a missing button does.
 */
export const getButtonText = (message: ServiceMessage, buttonId: string, fallback = ''): string =>
  getMessageButton(message, buttonId)?.text || fallback

/** Reports the press and does what the button is there for. A screen that it opens takes this one's place. */
export function useApplyButtonAction() {
  const { replace } = useRouterAPI()
  return useFacetCallback(
    (service) => (messageId: string, button: InboxButton) => {
      // Reported first, as the action may replace this screen.
      service.reportClick(messageId, button.id)
      runMessageButton(button, replace)
    },
    [replace],
    [useSharedFacet(playerMessagingServiceFacet)],
  )
}
