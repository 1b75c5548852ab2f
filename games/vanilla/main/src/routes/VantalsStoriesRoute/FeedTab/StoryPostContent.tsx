/*
 * Joins a written story with its author and hands both to the card that displays them. The author
 * is looked up by zuid among the shared players, so the card follows changes of the story as well
 * as of the players. The viewed flag it passes on is not simply the story's own, as it also holds
 * where the author is the current user.
 */
import { useFacetMap, useFacetMemo, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalDataFacet, vantalStoriesPlayersFacet, type VantalStory } from '@vanilla/engine'
import { VantalStoryFeedContent } from '../../../components/VantalStoryFeed'
import { findVantalStoriesPlayer } from '../../../helper/vantalEventHelper'

export interface StoryPostContentProps {
  vantalStory: Facet<VantalStory>
  /**
   * The post's place on the page, counted from 0, which the card receives unchanged.
   */
  gamepadIndex: Facet<number>
}

/** A story, with its author. */
export function StoryPostContent({ vantalStory, gamepadIndex }: StoryPostContentProps) {
  const author = useFacetMemo(
    ({ authorZuid }, { players }) => findVantalStoriesPlayer(players, authorZuid),
    [],
    [vantalStory, useSharedFacet(vantalStoriesPlayersFacet)],
  )
  // Nobody has to read what they wrote themselves.
  const hasViewed = useFacetMap(
    ({ authorZuid, hasViewed }, { userZuid }) => hasViewed || authorZuid === userZuid,
    [],
    [vantalStory, useSharedFacet(vantalDataFacet)],
  )
  return (
    <VantalStoryFeedContent
      body={useFacetMap(({ body }) => body, [], [vantalStory])}
      timePosted={useFacetMap(({ timePosted }) => timePosted, [], [vantalStory])}
      timePostedNarration={useFacetMap((story) => story.timePostedNarration, [], [vantalStory])}
      image={useFacetMap(({ image }) => image, [], [vantalStory])}
      author={author}
      hasViewed={hasViewed}
      gamepadIndex={gamepadIndex}
    />
  )
}
