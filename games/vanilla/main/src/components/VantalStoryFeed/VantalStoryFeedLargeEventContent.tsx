import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { AspectRatio, EllipsisPrimitive, Image, Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetWrap } from '@pallix/vessa'
import { NarratedPanel } from '@vanilla/ui'
import { clsx } from 'clsx'
import {
  getVantalEventTextContent,
  MAX_LARGE_EVENT_PLAYER_DISPLAY,
} from '../../helper/vantalEventHelper'
import styles from './VantalStoryFeed.module.css'
import { VantalStoryFeedAvatarWrapper } from './VantalStoryFeedAvatarWrapper'
import { UnreadBadge } from './VantalStoryFeedContent'
import {
  NARROW_WINDOW_SIZE,
  type VantalStoryFeedEventContentProps,
} from './VantalStoryFeedMediumEventContent'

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
  const { dimmer } = useSemanticVariants()
  const { background, border } = useSemanticColors('informative')
  const { full, narrow } = MAX_LARGE_EVENT_PLAYER_DISPLAY
  const text = useFacetMap(
    (eventId, playerData, isNarrow) => {
      const maxDisplayedPlayers = isNarrow ? narrow : full
      return getVantalEventTextContent({ t, eventId, playerData, maxDisplayedPlayers })
    },
    [t, narrow, full],
    [eventId, involvedPlayers, useIsWindowNarrowFacet(NARROW_WINDOW_SIZE)],
  )
  const narration = useFacetMap(
    (time, text, players) =>
      [
        t('.title'),
        t('.narration.textblock'),
        time,
        text,
        t('.playersInvolved'),
        players.map(({ gamerTag }) => gamerTag).join(),
      ].join(NARRATION_SEPARATOR),
    [t],
    [timePostedNarration, text, involvedPlayers],
  )
  return (
    <NarratedPanel
      className={clsx(styles.event, background.base, border.base)}
      narrationText={narration}
    >
      <div className={clsx(styles.eventHeader, styles.largeHeader)}>
        <Typography type="body" role="informative" className={styles.title}>
          <EllipsisPrimitive>{t('.title')}</EllipsisPrimitive>
        </Typography>
        <Typography type="captionShort" role="informative" variant={dimmer} align="right">
          {useFacetWrap(timePosted)}
        </Typography>
      </div>
      <div className={clsx(styles.largeBody, useSemanticColors('neutral80').background.base)}>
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
      </div>
      <UnreadBadge hasViewed={hasViewed} />
    </NarratedPanel>
  )
}
