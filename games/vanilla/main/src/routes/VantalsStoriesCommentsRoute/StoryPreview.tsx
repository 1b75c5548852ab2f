/*
 * Turns one story into the props of a single post container, drawn either as a plain story or as a
 * game event. The `event` facet is the switch: it has a value just for an event that has loaded,
 * and the container type, content, sender and image are derived from it, so they change from one
 * look to the other together. Names come from the shared players facet, so the sender and the
 * content are worked out again when that list changes.
 */
import { slice } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalStoriesPlayersFacet, type VantalStory } from '@vanilla/engine'
import {
  SideStoryPostContainer,
  SideStoryPostContainerType,
} from '../../components/SideStoryPostContainer'
import { NARROW_WINDOW_SIZE } from '../../components/VantalStoryFeed'
import {
  findVantalStoriesPlayer,
  getEventImage,
  getVantalEventInfo,
  getVantalEventTextContent,
  MAX_LARGE_EVENT_PLAYER_DISPLAY,
  MAX_MEDIUM_EVENT_PLAYER_DISPLAY,
} from '../../helper/vantalEventHelper'

const { LARGE_EVENT, MEDIUM_EVENT, STORY } = SideStoryPostContainerType

/** The story that the comments are about, or null while the game doesn't have it. */
export function StoryPreview({ story }: { story: Facet<VantalStory | null> }) {
  const { t } = useLocalization('VantalsStories.CommentsScreen')
  const { t: tEvent } = useLocalization('VantalsStories.feedEvent')
  const members = useSharedFacet(vantalStoriesPlayersFacet)
  // For an event the body is the id that the event helpers take, not a text. While the event
  // hasn't loaded this is undefined, and the preview treats it as a plain story.
  const event = useFacetMap(
    (story) => (story?.isEvent && story.isEventLoaded ? story.body : undefined),
    [],
    [story],
  )
  const type = useFacetMap(
    (event) => {
      const info = event === undefined ? undefined : getVantalEventInfo(event)
      // An id without event info gets the plain container, too, but its content is still built as
      // an event's, with the medium limit.
      if (!info) return STORY
      return info.treatmentSize === 'large' ? LARGE_EVENT : MEDIUM_EVENT
    },
    [],
    [event],
  )
  const content = useFacetMap(
    (story, eventId, type, { players }, isNarrow) => {
      if (!story || eventId === undefined) return story?.body ?? ''
      const limit =
        type === LARGE_EVENT ? MAX_LARGE_EVENT_PLAYER_DISPLAY : MAX_MEDIUM_EVENT_PLAYER_DISPLAY
      return getVantalEventTextContent({
        t: tEvent,
        eventId,
        playerData: slice(story.eventPlayerZuids).map((zuid) =>
          findVantalStoriesPlayer(players, zuid),
        ),
        maxDisplayedPlayers: isNarrow ? limit.narrow : limit.full,
      })
    },
    [tEvent],
    [story, event, type, members, useIsWindowNarrowFacet(NARROW_WINDOW_SIZE)],
  )
  // An event has no author to name, so it gets a translated sender instead. Without a story the
  // lookup runs with an empty zuid.
  const sender = useFacetMap(
    (story, event, { players }) =>
      event === undefined
        ? findVantalStoriesPlayer(players, story?.authorZuid ?? '').gamerTag
        : t('.vantalEvent'),
    [t],
    [story, event, members],
  )
  return (
    <SideStoryPostContainer
      sender={sender}
      timestamp={useFacetMap((story) => story?.timePosted ?? '', [], [story])}
      image={useFacetMap(
        (story, event) => (event === undefined ? story?.image : getEventImage(event)) ?? '',
        [],
        [story, event],
      )}
      content={content}
      containerType={type}
    />
  )
}
