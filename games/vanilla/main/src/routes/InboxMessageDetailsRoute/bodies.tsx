/*
 * Provides the bodies that GridDisplay places beside the side menu: plain text, text under a
 * picture, and text above a list of offers. Each takes just the message and reads what it needs
 * from that facet. Pictures go through useLoadedPicture, which yields null until one has loaded,
 * so its frame and spacing stay away as well. Pressing an offer opens its page by the offer's id.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { ListItem, Typography } from '@pallix/ui'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { Map, useFacetCallback, useFacetMap, With, type Facet } from '@pallix/vessa'
import type { InboxMessage, InboxOffer } from '@vanilla/engine'
import { clsx } from 'clsx'
import defaultMessagePicture from '../../images/inbox/message.png'
import { inboxOfferPath } from '../../helper/paths'
import styles from './InboxMessageDetailsRoute.module.css'

interface BodyProps {
  message: Facet<InboxMessage>
}

/**
 * One shared list for messages without offers, so the mapping returns the same value each time
 * instead of a new array.
 */
const noOffers: ArrayLike<InboxOffer> = []

/**
 * The white space setting keeps the line breaks of the message's content. InboxImageThumbnailCTA
 * reuses this for its text.
 */
export function InboxMessageImageText({ message }: BodyProps) {
  return (
    <Typography type="paragraphs" whiteSpace="preWrap">
      {useFacetMap(({ content }) => content, [], [message])}
    </Typography>
  )
}

/**
 * Takes the picture at position 0, while the route gives the side menu imageIndex 1 for this
 * template, so the two show different pictures. Both spacings sit inside the condition, and
 * without a picture the text starts at the top.
 */
export function InboxImageThumbnailCTA({ message }: BodyProps) {
  const { border } = useSemanticColors('neutral')
  return (
    <>
      <With data={useLoadedPicture(message, 0)}>
        {(picture) => (
          <>
            <Spacing size={5} />
            <div className={clsx(styles.picture, styles.bodyPicture, border.base)}>
              <Image src={picture} aspectRatio={AspectRatio['16:9']} />
            </div>
            <Spacing size={5} />
          </>
        )}
      </With>
      <InboxMessageImageText message={message} />
    </>
  )
}

/** Tells of products of the store. */
export function InboxContentListCTA({ message }: BodyProps) {
  const { dimmer } = useSemanticVariants()
  return (
    <>
      <Typography type="body" align="left" variant={dimmer}>
        {useFacetMap(({ content }) => content, [], [message])}
      </Typography>
      <Spacing size={2} />
      <Map array={useFacetMap(({ offers }) => offers ?? noOffers, [], [message])}>
        {(offer, index) => <ContentListCTAElement offer={offer} index={index} message={message} />}
      </Map>
    </>
  )
}

interface ContentListCTAElementProps extends BodyProps {
  offer: Facet<InboxOffer>
  /**
   * Position in the offers, from 0. It is the gamepad index, and the picture lies one further: the
   * offer at 0 takes images[1], the offer at 2 takes images[3]. The order of the pictures must
   * therefore follow the order of the offers.
   */
  index: number
}

function ContentListCTAElement({ offer, index, message }: ContentListCTAElementProps) {
  const { t } = useLocalization('InboxContentItem')
  const { t: narrate } = useLocalization('InboxContentItem.narration')
  const { border } = useSemanticColors('neutral')
  const { dimmer } = useSemanticVariants()
  const { push } = useRouterAPI()
  const title = useFacetMap(({ title }) => title, [], [offer])
  // Serves as caption and as part of the narration. With no creator it is an empty string, so no
  // phrase with a gap in it is shown.
  const createdBy = useFacetMap(
    ({ creator }) => (creator ? narrate('.createdBy', [creator]) : ''),
    [narrate],
    [offer],
  )
  // The whole row is one action. Its narration is built from title and creator, and its id is read
  // from the offer facet, so a changed offer opens the right page.
  return (
    <ListItem>
      <ListItem.Action
        gamepadIndex={index}
        inputLegend={t('.view')}
        narrationText={useFacetMap((...texts) => joinNarration(...texts), [], [title, createdBy])}
        onClick={useFacetCallback(
          ({ id }) =>
            () =>
              push(inboxOfferPath(id)),
          [push],
          [offer],
        )}
      >
        {/* The first picture is the message's own. */}
        <With data={useLoadedPicture(message, index + 1)}>
          {(picture) => (
            <ListItem.Cell>
              <Image cover src={picture} className={clsx(styles.offerPicture, border.base)} />
            </ListItem.Cell>
          )}
        </With>
        <Spacing size={1} />
        <ListItem.Main>
          <Typography type="body">{title}</Typography>
          <Typography type="captionShort" variant={dimmer}>
            {createdBy}
          </Typography>
        </ListItem.Main>
      </ListItem.Action>
    </ListItem>
  )
}

/** Nothing while the picture is not there. */
const useLoadedPicture = (message: Facet<InboxMessage>, position: number) =>
  useFacetMap(
    ({ images }) => {
      // The position can lie past the end of the list, for example with three offers but only two
      // pictures, hence the added undefined.
      const image = images[position] as InboxMessage['images'][number] | undefined
      // A picture that is absent or still loading gives null and is not drawn. One that has loaded
      // with an empty url gives the default picture. The side menu differs here: it shows its
      // default in all of these cases.
      return image?.isLoaded ? image.url || defaultMessagePicture : null
    },
    [position],
    [message],
  )
