/*
 * Supplies the player messaging facet with a fixed set of messages, covering several templates as
 * well as an incomplete message and one with an unfamiliar template. Two small builders fill in
 * the usual values, so that an entry states just what sets it apart. Clicks, dismissals and
 * external links end up in the game's record, where they can be looked up afterwards.
 */
import {
  MessageButtonActionType,
  PLAYER_MESSAGING_SERVICE_FACET,
  PlayerMessagingServiceFacetStatus,
  type InboxButton,
  type PlayerMessagingServiceFacet,
  type ServiceMessage,
} from '@vanilla/engine'
import type { Game } from '../game'
import { messagePicture } from './messagePictures'

/**
 * The id tells the template which place the picture takes, so a message with two pictures needs
 * one of each kind.
 */
const primary = (name: string) => ({ id: 'Primary', ...messagePicture(`messages/${name}`) })
const secondary = (name: string) => ({ id: 'Secondary', ...messagePicture(`messages/${name}`) })

/** Messages that lie over a screen. `push:/announcement-modal/festival` opens one by its id. */
export function announcements(game: Game) {
  // The details are spread last and win over the defaults. "Read more" gives a text alone and so
  // stays an external call to action, while "Create a world" replaces action and link.
  const button = (details: Partial<InboxButton>): InboxButton => ({
    id: 'CallToAction',
    text: '',
    action: MessageButtonActionType.EXTERNAL,
    link: '',
    // Leaves a record under the button's text instead of opening a page.
    openExternalLink: () => game.record('link', { link: details.text }),
    ...details,
  })
  // The four picked fields are required by the type; pictures and buttons may be missing and
  // become empty lists, as in the message from the future.
  const message = (
    details: Pick<ServiceMessage, 'id' | 'template' | 'header' | 'body'> & Partial<ServiceMessage>,
  ): ServiceMessage => ({ surface: 'start', images: [], buttons: [], ...details })

  return game.service<PlayerMessagingServiceFacet>(PLAYER_MESSAGING_SERVICE_FACET, {
    status: PlayerMessagingServiceFacetStatus.LOADED,
    data: {
      messages: [
        message({
          id: 'otters',
          template: 'ImageText',
          header: 'Otters!',
          body: 'They have come to the rivers.\n\nBring a fish, and sit down at the bank.',
          images: [primary('river')],
        }),
        message({
          id: 'festival',
          template: 'HeroImageCTA',
          header: 'The lantern festival',
          body: 'For three nights lanterns rise over every village.',
          images: [primary('festival')],
          buttons: [
            button({ id: 'Dismiss', text: 'Not now', action: MessageButtonActionType.NONE }),
            button({ text: 'Read more' }),
          ],
        }),
        message({
          id: 'contest',
          template: 'ImageThumbnailCTA',
          header: 'Who builds the highest tower?',
          body: 'Three colours, one day, as high as you dare. Make a new world for it and begin.',
          images: [primary('contest'), secondary('market')],
          buttons: [
            button({
              text: 'Create a world',
              action: MessageButtonActionType.INTERNAL,
              link: '/create-new-world',
            }),
          ],
        }),
        message({
          id: 'incomplete',
          template: 'ImageThumbnailCTA',
          header: 'One picture is missing',
          body: 'And the button, too.',
          images: [primary('contest')],
        }),
        message({
          id: 'from-the-future',
          template: 'Hologram',
          header: 'From the future',
          body: 'No page can draw this yet.',
        }),
      ],
    },
    // Shares its record name with reportDismiss; the field clicked or dismissed tells the two
    // apart.
    reportClick: (messageId, buttonId) =>
      game.record('announcement', { messageId, clicked: buttonId }),
    reportDismiss: (messageId) => game.record('announcement', { messageId, dismissed: true }),
  })
}
