import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Tag, Typography } from '@pallix/ui'
import { EllipsisPrimitive, Image, Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetMap,
  useFacetWrap,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import {
  FetchStatus,
  VantalPlayerRoleEnum,
  vantalStoriesSettingsFacet,
  type VantalPlayer,
} from '@vanilla/engine'
import { NarratedPanel } from '@vanilla/ui'
import { clsx } from 'clsx'
import {
  getVantalEventTextContent,
  MAX_MEDIUM_EVENT_PLAYER_DISPLAY,
} from '../../helper/vantalEventHelper'
import blankPicture from '../../images/vantalsStories/vantals_milestone_blank_medium.png'
import noPlayerIcon from '../../images/vantalsStories/vantals_no_player_icon.png'
import styles from './VantalStoryFeed.module.css'
import { VantalStoryFeedAvatarWrapper } from './VantalStoryFeedAvatarWrapper'
import { UnreadBadge } from './VantalStoryFeedContent'

export interface VantalStoryFeedEventContentProps {
  eventId: Facet<string>
  /** Ready to show. */
  timePosted: FacetProp<string>
  timePostedNarration: Facet<string>
  hasViewed: Facet<boolean>
  image?: FacetProp<string | undefined>
  /** Those who took part, the earliest first. */
  involvedPlayers: Facet<readonly VantalPlayer[]>
}

export interface VantalStoryFeedMediumEventContentProps extends VantalStoryFeedEventContentProps {
  /** x, y and z, or nothing. */
  coordinates: Facet<readonly number[]>
}

/** In rem: up to this width an event's card shows less. */
export const NARROW_WINDOW_SIZE = 70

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
  image = blankPicture,
  involvedPlayers,
  coordinates,
}: VantalStoryFeedMediumEventContentProps) {
  const { t } = useLocalization('VantalsStories.feedEvent')
  const { dimmer } = useSemanticVariants()
  const { background, border } = useSemanticColors('informative')
  const isNarrow = useIsWindowNarrowFacet(NARROW_WINDOW_SIZE)
  const { full, narrow } = MAX_MEDIUM_EVENT_PLAYER_DISPLAY

  const participants = useFacetMap(
    (players) => (players.length > 0 ? players : [nobody]),
    [],
    [involvedPlayers],
  )
  const text = useFacetMap(
    (eventId, playerData, isNarrow) => {
      const maxDisplayedPlayers = isNarrow ? narrow : full
      return getVantalEventTextContent({ t, eventId, playerData, maxDisplayedPlayers })
    },
    [t, narrow, full],
    [eventId, participants, isNarrow],
  )
  const place = useFacetMap(
    ({ vantalCoordinatesStatus }, coordinates) =>
      vantalCoordinatesStatus && coordinates.length > 0
        ? `${t('.coordinatePrefix')} ${coordinates.join(', ')}`
        : '',
    [t],
    [useSharedFacet(vantalStoriesSettingsFacet), coordinates],
  )
  const narration = useFacetMap(
    (...parts) => [t('.title'), t('.narration.textblock'), ...parts].join(NARRATION_SEPARATOR),
    [t],
    [timePostedNarration, text, place],
  )
  return (
    <NarratedPanel
      className={clsx(styles.event, background.base, border.base)}
      narrationText={narration}
    >
      <div className={styles.eventHeader}>
        <VantalStoryFeedAvatarWrapper
          players={participants}
          iconSize="small"
          normalIconCount={full}
          narrowIconCount={narrow}
        />
        <Spacing size={3} />
        <Typography type="body" role="informative" className={styles.title}>
          <EllipsisPrimitive>{t('.title')}</EllipsisPrimitive>
        </Typography>
        <Typography type="captionShort" role="informative" variant={dimmer} align="right">
          {useFacetWrap(timePosted)}
        </Typography>
      </div>
      <div className={clsx(styles.mediumBody, useSemanticColors('neutral80').background.base)}>
        <Mount when={isNarrow} condition={false}>
          <div className={styles.mediumPicture}>
            <Image src={image} imageRendering="pixelated" width="100%" height="100%" />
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
      </div>
      <UnreadBadge hasViewed={hasViewed} />
    </NarratedPanel>
  )
}
