/*
 * Lists the comments on one story in a single column. They come from a shared facet and are
 * narrowed to the given story, and each row finds its author in a second shared facet by the
 * comment's `authorZuid`. A row receives its comment and its index as facets and passes them on to
 * the entry and its content.
 */
import { filter } from '@pallix/gameface-hacks'
import { useWindowBreakpoint } from '@pallix/scaling'
import { GridList } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { createStaticFacet, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { storyCommentsFacet, vantalStoriesPlayersFacet, type StoryComment } from '@vanilla/engine'
import { entryKey, StoryEntry } from '../../components/StoryEntry'
import { VantalStoryFeedContent } from '../../components/VantalStoryFeed'
import { PostType } from '../../helper/paths'
import { findVantalStoriesPlayer } from '../../helper/vantalEventHelper'

export interface CommentListProps {
  storyId: Facet<string>
  loading: Facet<boolean>
}

export function CommentList({ storyId, loading }: CommentListProps) {
  // Changes only the space between rows; the spaces of 1 before the first row and 4 in the footer
  // are fixed.
  const gap = useWindowBreakpoint() === 'narrow' ? 2 : 4
  // With story "a", a comment whose `parentId` is "a" stays and one whose `parentId` is "b" drops
  // out. The story is an input too, so another `storyId` gives another list.
  const comments = useFacetMap(
    ({ comments }, storyId) => filter(comments, ({ parentId }) => parentId === storyId),
    [],
    [useSharedFacet(storyCommentsFacet), storyId],
  )
  return (
    <GridList
      data={comments}
      keyOf={entryKey}
      columns={1}
      loading={loading}
      firstRowSeparatorVertical={<Spacing size={1} />}
      itemSeparatorVertical={<Spacing size={gap} />}
      renderItem={({ itemFacet, indexFacet }) => (
        <VantalStoryComment storyComment={itemFacet} index={indexFacet} />
      )}
      footer={<Spacing size={4} />}
    />
  )
}

interface StoryCommentProps {
  storyComment: Facet<StoryComment>
  /** From 0. */
  index: Facet<number>
}

/**
 * The entry and its content must get the same index, which the content uses as its `gamepadIndex`.
 */
const VantalStoryComment = ({ storyComment, index }: StoryCommentProps) => (
  <StoryEntry
    type={PostType.Comment}
    entry={storyComment}
    index={index}
    content={<StoryCommentContent storyComment={storyComment} index={index} />}
  />
)

/**
 * A constant shared by the rows. Created inside the component, it would be a new facet on each
 * render.
 */
const viewed = createStaticFacet(true)

function StoryCommentContent({ storyComment, index }: StoryCommentProps) {
  // Both facets are inputs, so the author is looked up again when the players change after the
  // comment is already on screen.
  const author = useFacetMap(
    ({ authorZuid }, { players }) => findVantalStoriesPlayer(players, authorZuid),
    [],
    [storyComment, useSharedFacet(vantalStoriesPlayersFacet)],
  )
  return (
    <VantalStoryFeedContent
      body={useFacetMap(({ body }) => body, [], [storyComment])}
      timePosted={useFacetMap(({ timePosted }) => timePosted, [], [storyComment])}
      timePostedNarration={useFacetMap(
        (comment) => comment.timePostedNarration,
        [],
        [storyComment],
      )}
      author={author}
      hasViewed={viewed}
      gamepadIndex={index}
      commentPostType
    />
  )
}
