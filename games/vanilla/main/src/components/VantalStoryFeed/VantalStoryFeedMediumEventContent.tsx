import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { Tag, Typography } from '@pallix/ui'
import { Image, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, usePropMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  FetchStatus,
  VantalPlayerRoleEnum,
  vantalStoriesSettingsFacet,
  type VantalPlayer,
} from '@vanilla/engine'
import { MAX_MEDIUM_EVENT_PLAYER_DISPLAY } from '../../helper/vantalEventHelper'
import blankPicture from '../../images/vantalsStories/vantals_milestone_blank_medium.png'
import noPlayerIcon from '../../images/vantalsStories/vantals_no_player_icon.png'
import {
  EventCard,
  NARROW_WINDOW_SIZE,
  useEventText,
  type VantalStoryFeedEventContentProps,
} from './EventCard'
import styles from './VantalStoryFeed.module.css'
import { VantalStoryFeedAvatarWrapper } from './VantalStoryFeedAvatarWrapper'

/**
 * Adds the place to what every event card takes. An empty array, not a missing prop, means that
 * there is none.
 */
export interface VantalStoryFeedMediumEventContentProps extends VantalStoryFeedEventContentProps {
  /** x, y and z, or nothing. */
  coordinates: Facet<readonly number[]>
}

/** Takes part in events that nobody in particular has brought about. */
const nobody: VantalPlayer = {
  zuid: '',
  gamerTag: '',
  gamerIcon: noPlayerIcon,
  role: VantalPlayerRoleEnum.NONMEMBER,
  isOnline: false,
  hasOptedIn: true,
  lastSeenTime: 0,
  fetchProfileStatus: FetchStatus.Success,
}

/** What has happened on the server, with a small picture. */
export function VantalStoryFeedMediumEventContent({
  eventId,
  timePosted,
  timePostedNarration,
  hasViewed,
  image,
  involvedPlayers,
  coordinates,
}: VantalStoryFeedMediumEventContentProps) {
  const { t } = useLocalization('VantalsStories.feedEvent')
  // A facet rather than a plain boolean, so it can go straight to the Mount around the picture.
  const isNarrow = useIsWindowNarrowFacet(NARROW_WINDOW_SIZE)
  const { full, narrow } = MAX_MEDIUM_EVENT_PLAYER_DISPLAY

  const participants = useFacetMap(
    (players) => (players.length > 0 ? players : [nobody]),
    [],
    [involvedPlayers],
  )
  const text = useEventText(eventId, participants, MAX_MEDIUM_EVENT_PLAYER_DISPLAY)
  // Empty when the setting for coordinates is off or there are none. Otherwise [10, 64, -5]
  // becomes the prefix followed by "10, 64, -5". The empty string also serves as the sign that
  // hides the tag.
  const place = useFacetMap(
    ({ vantalCoordinatesStatus }, coordinates) =>
      vantalCoordinatesStatus && coordinates.length > 0
        ? `${t('.coordinatePrefix')} ${coordinates.join(', ')}`
        : '',
    [t],
    [useSharedFacet(vantalStoriesSettingsFacet), coordinates],
  )
  // The test is for any falsy value, so an empty string gets the blank picture too.
  const picture = usePropMap((image) => image || blankPicture, [], [image])
  // The parts are spoken in the order of the facets listed below: time, text, place. Reordering
  // that list reorders the narration.
  const narration = useFacetMap(
    (...parts) => [t('.title'), t('.narration.textblock'), ...parts].join(NARRATION_SEPARATOR),
    [t],
    [timePostedNarration, text, place],
  )
  return (
    <EventCard
      timePosted={timePosted}
      hasViewed={hasViewed}
      narrationText={narration}
      header={
        <>
          <VantalStoryFeedAvatarWrapper
            players={participants}
            iconSize="small"
            normalIconCount={full}
            narrowIconCount={narrow}
          />
          <Spacing size={3} />
        </>
      }
      bodyClassName={styles.mediumBody}
    >
      <Mount when={isNarrow} condition={false}>
        <div className={styles.mediumPicture}>
          <Image src={picture} imageRendering="pixelated" width="100%" height="100%" />
          <div className={styles.frame} />
        </div>
        <Spacing size={4} />
      </Mount>
      <div className={styles.mediumText}>
        <Typography type="body" role="neutral80" overflowWrap="break-word">
          {text}
        </Typography>
        <Mount when={useFacetMap((place) => place !== '', [], [place])}>
          <Spacing size={1} />
          <div className={styles.place}>
            <Tag role="neutral100">{place}</Tag>
          </div>
        </Mount>
      </div>
    </EventCard>
  )
}
