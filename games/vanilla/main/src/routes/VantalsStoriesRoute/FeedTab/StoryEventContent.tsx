/*
 * Turns a story that reports an event into the props of an event card, and chooses between a large
 * and a medium card. The story's body serves as the event's id here, and both the size and the
 * image are looked up by it. The two cards take the same props, except that the coordinates go to
 * the medium one alone.
 */
import { map } from '@pallix/gameface-hacks'
import { Mount, useFacetMap, useFacetMemo, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalStoriesPlayersFacet, type VantalStory } from '@vanilla/engine'
import {
  VantalStoryFeedLargeEventContent,
  VantalStoryFeedMediumEventContent,
} from '../../../components/VantalStoryFeed'
import {
  findVantalStoriesPlayer,
  getEventImage,
  getVantalEventTreatmentSize,
} from '../../../helper/vantalEventHelper'

/** An event, on the card that is made for it. */
export function StoryEventContent({ vantalStory }: { vantalStory: Facet<VantalStory> }) {
  const eventId = useFacetMap(({ body }) => body, [], [vantalStory])
  // An event without a size of its own falls back to medium. Without that neither condition below
  // would match, and the post would be left without content.
  const size = useFacetMemo((id) => getVantalEventTreatmentSize(id) ?? 'medium', [], [eventId])
  const involvedPlayers = useFacetMemo(
    ({ eventPlayerZuids }, { players }) =>
      map(eventPlayerZuids, (zuid) => findVantalStoriesPlayer(players, zuid)),
    [],
    [vantalStory, useSharedFacet(vantalStoriesPlayersFacet)],
  )
  // The three values count only where the story says that it has coordinates; otherwise the card
  // gets an empty array.
  const coordinates = useFacetMap(
    (story) =>
      story.eventHasCoordinates
        ? [story.eventXCoordinate, story.eventYCoordinate, story.eventZCoordinate]
        : [],
    [],
    [vantalStory],
  )
  const card = {
    eventId,
    involvedPlayers,
    image: useFacetMap((id) => getEventImage(id) ?? '', [], [eventId]),
    timePosted: useFacetMap(({ timePosted }) => timePosted, [], [vantalStory]),
    timePostedNarration: useFacetMap((story) => story.timePostedNarration, [], [vantalStory]),
    hasViewed: useFacetMap(({ hasViewed }) => hasViewed, [], [vantalStory]),
  }
  return (
    <>
      <Mount when={size} condition="large">
        <VantalStoryFeedLargeEventContent {...card} />
      </Mount>
      <Mount when={size} condition="medium">
        <VantalStoryFeedMediumEventContent {...card} coordinates={coordinates} />
      </Mount>
    </>
  )
}
