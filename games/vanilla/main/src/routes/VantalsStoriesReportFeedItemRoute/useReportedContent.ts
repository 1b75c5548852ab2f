import { find } from '@pallix/gameface-hacks'
import { useRouteParams, useRouteQuery } from '@pallix/router'
import { useFacetMap, useFacetMemo, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  storyCommentsFacet,
  vantalStoriesPlayersFacet,
  vantalStoriesPostsFacet,
  type StoryComment,
  type VantalStory,
} from '@vanilla/engine'
import { PostType } from '../../helper/paths'

/** What the screen and the game have to know of a post or a comment. */
export interface ReportedContent {
  postId: string
  /** The post that a comment belongs to; empty for a post. */
  parentPostId: string
  authorGamertag: string
  timePosted: string
  image: string
  body: string
}

/** Whether the address speaks of a post or a comment; anything else is nothing that can be reported. */
export const usePostType = (): Facet<PostType | undefined> =>
  useFacetMap(
    ({ postType }) => Object.values(PostType).find((type) => type === postType),
    [],
    [useRouteParams<{ postType?: string }>()],
  )

/** What the address names, or null if it isn't there, or its author isn't known. */
export const useReportedContent = (): Facet<ReportedContent | null> =>
  useFacetMemo(
    (type, query, { stories }, { comments }, { players }) => {
      const items: ArrayLike<VantalStory | StoryComment> =
        type === PostType.Comment ? comments : stories
      const item = type && find(items, ({ id }) => id === query.get('postId'))
      const author = item && find(players, ({ zuid }) => zuid === item.authorZuid)
      if (!item || !author?.gamerTag) return null
      return {
        postId: item.id,
        parentPostId: 'parentId' in item ? item.parentId : '',
        authorGamertag: author.gamerTag,
        timePosted: item.timePosted,
        image: 'image' in item ? item.image : '',
        body: item.body,
      }
    },
    [],
    [
      usePostType(),
      useRouteQuery(),
      useSharedFacet(vantalStoriesPostsFacet),
      useSharedFacet(storyCommentsFacet),
      useSharedFacet(vantalStoriesPlayersFacet),
    ],
  )
