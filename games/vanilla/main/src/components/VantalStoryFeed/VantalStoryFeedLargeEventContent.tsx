/*
 * Draws the card of a large event: a wide picture with a caption of the event's text and the faces
 * of those involved. The text is worked out once from the event and its players, then used both on
 * screen and in the narration. EventCard supplies the surrounding card and takes the time, the
 * viewed state and the finished narration.
 */
import { map } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { Typography } from '@pallix/ui'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetWrap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { MAX_LARGE_EVENT_PLAYER_DISPLAY } from '../../helper/vantalEventHelper'
import { EventCard, useEventText, type VantalStoryFeedEventContentProps } from './EventCard'
import styles from './VantalStoryFeed.module.css'
import { VantalStoryFeedAvatarWrapper } from './VantalStoryFeedAvatarWrapper'

/** What everybody on the server will remember, in a picture that fills the card. */
export function VantalStoryFeedLargeEventContent({
  eventId,
  timePosted,
  timePostedNarration,
  hasViewed,
  image,
  involvedPlayers,
}: VantalStoryFeedEventContentProps) {
  const { t } = useLocalization('VantalsStories.feedEvent')
  const { full, narrow } = MAX_LARGE_EVENT_PLAYER_DISPLAY
  // Gets the same limits as the row of faces below, so a change to the constant reaches the words
  // and the pictures together.
  const text = useEventText(eventId, involvedPlayers, MAX_LARGE_EVENT_PLAYER_DISPLAY)
  // Reads out the name of every player involved, also those whom the row of faces only counts in
  // its "+n". The names are joined by plain commas, as in "A,B", and the other parts by the
  // narrator's own separator.
  const narration = useFacetMap(
    (time, text, players) =>
      [
        t('.title'),
        t('.narration.textblock'),
        time,
        text,
        t('.playersInvolved'),
        map(players, ({ gamerTag }) => gamerTag).join(),
      ].join(NARRATION_SEPARATOR),
    [t],
    [timePostedNarration, text, involvedPlayers],
  )
  // The image may come as a string or a facet, and useFacetWrap makes it a facet in both cases.
  return (
    <EventCard
      timePosted={timePosted}
      hasViewed={hasViewed}
      narrationText={narration}
      headerClassName={styles.largeHeader}
      bodyClassName={styles.largeBody}
    >
      <div className={clsx(styles.frame, styles.openFrame)} />
      <div className={styles.largePicture}>
        <Image
          src={useFacetWrap(image)}
          aspectRatio={AspectRatio['16:9']}
          imageRendering="pixelated"
        />
      </div>
      <div className={styles.caption}>
        <Spacing size={4} />
        <Typography type="header5B" role="neutral80" align="center">
          {text}
        </Typography>
        <Spacing size={2} />
        <VantalStoryFeedAvatarWrapper
          players={involvedPlayers}
          normalIconCount={full}
          narrowIconCount={narrow}
        />
        <Spacing size={4} />
      </div>
    </EventCard>
  )
}
