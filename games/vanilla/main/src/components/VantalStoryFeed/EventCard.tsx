/*
 * Supplies the common frame for events that the game reports, and the sentence that describes one.
 * A card built on it calls useEventText with its event id and players, puts the result into its
 * own body, and hands EventCard that body together with the narration. The frame adds the title,
 * the time and the unread badge. Wording is left to getVantalEventTextContent; only the number of
 * players to name is decided here.
 */
import { useLocalization } from '@pallix/localization'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import { useFacetMap, useFacetWrap, type Facet, type FacetProp } from '@pallix/vessa'
import type { VantalPlayer } from '@vanilla/engine'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { getVantalEventTextContent } from '../../helper/vantalEventHelper'
import { EntryPanel } from './EntryPanel'
import styles from './VantalStoryFeed.module.css'
import { UnreadBadge } from './VantalStoryFeedContent'

export interface VantalStoryFeedEventContentProps {
  eventId: Facet<string>
  /** Ready to show. */
  timePosted: FacetProp<string>
  timePostedNarration: Facet<string>
  hasViewed: Facet<boolean>
  image?: FacetProp<string | undefined>
  /** Those who took part, the earliest first. */
  involvedPlayers: Facet<ArrayLike<VantalPlayer>>
}

/** In rem: up to this width an event's card shows less. */
export const NARROW_WINDOW_SIZE = 70

/**
 * Takes just two of the event's props, as the frame knows neither players nor image; those reach
 * it as children or header.
 */
interface EventCardProps extends Pick<
  VantalStoryFeedEventContentProps,
  'timePosted' | 'hasViewed'
> {
  /**
   * Passed on as it is: the title and the time drawn below are not added, so the caller has to
   * include whatever should be heard.
   */
  narrationText: Facet<string>
  /** Stands before the title. */
  header?: ReactNode
  headerClassName?: string
  bodyClassName: string
  children: ReactNode
}

/** The frame of what the game reports. */
export function EventCard({
  timePosted,
  hasViewed,
  narrationText,
  header,
  headerClassName,
  bodyClassName,
  children,
}: EventCardProps) {
  const { t } = useLocalization('VantalsStories.feedEvent')
  const { dimmer } = useSemanticVariants()
  // Both colours come from the surrounding token collection, so the card follows the provider it
  // is drawn in.
  const { informative, neutral80 } = useSemanticColors()
  return (
    <EntryPanel
      className={clsx(styles.event, informative.background.base, informative.border.base)}
      narrationText={narrationText}
    >
      <div className={clsx(styles.eventHeader, headerClassName)}>
        {header}
        <Typography type="body" role="informative" className={styles.title}>
          <EllipsisPrimitive mayWrap>{t('.title')}</EllipsisPrimitive>
        </Typography>
        <Typography type="captionShort" role="informative" variant={dimmer} align="right">
          {useFacetWrap(timePosted)}
        </Typography>
      </div>
      <div className={clsx(bodyClassName, neutral80.background.base)}>{children}</div>
      <UnreadBadge hasViewed={hasViewed} />
    </EntryPanel>
  )
}

/** What has happened, naming as many players as the card shows. */
export function useEventText(
  eventId: Facet<string>,
  players: Facet<ArrayLike<VantalPlayer>>,
  { full, narrow }: { full: number; narrow: number },
): Facet<string> {
  const { t } = useLocalization('VantalsStories.feedEvent')
  // The two limits are listed as numbers because an object literal from the caller would be new at
  // each render and would rebuild the mapping every time.
  return useFacetMap(
    (eventId, playerData, isNarrow) => {
      // With { full: 3, narrow: 1 } a narrow window names at most one player and a wider one
      // three. The width is a facet like the others, so resizing the window alone also renews the
      // text.
      const maxDisplayedPlayers = isNarrow ? narrow : full
      return getVantalEventTextContent({ t, eventId, playerData, maxDisplayedPlayers })
    },
    [t, narrow, full],
    [eventId, players, useIsWindowNarrowFacet(NARROW_WINDOW_SIZE)],
  )
}
