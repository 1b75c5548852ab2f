import { find } from '@pallix/gameface-hacks'
import { useRouteParams } from '@pallix/router'
import { useFacetMap, useFacetMemo, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  storyCommentsFacet,
  vantalStoriesPlayersFacet,
  vantalStoriesPostsFacet,
  type StoryComment,
  type VantalStory,
} from '@vanilla/engine'
import { useRef } from 'react'
import { PostType } from '../../helper/paths'
import { useOwnQuery } from '../../hooks'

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

/**
 * What the address names, or null if it isn't there, or its author isn't known. What has been found
 * stays: the game can drop it from its lists while the player writes.
 */
export function useReportedContent(): Facet<ReportedContent | null> {
  const found = useRef<ReportedContent | null>(null)
  return useFacetMemo(
    (type, query, { stories }, { comments }, { players }) => {
      const postId = query.get('postId')
      const isNamed = ({ id }: VantalStory | StoryComment) => id === postId
      const comment = type === PostType.Comment ? find(comments, isNamed) : undefined
      const story = type === PostType.Post ? find(stories, isNamed) : undefined
      const item = comment ?? story
      const author = item && find(players, ({ zuid }) => zuid === item.authorZuid)
      if (item && author?.gamerTag) {
        found.current = {
          postId: item.id,
          parentPostId: comment?.parentId ?? '',
          authorGamertag: author.gamerTag,
          timePosted: item.timePosted,
          image: story?.image ?? '',
          body: item.body,
        }
      }
      return found.current?.postId === postId ? found.current : null
    },
    [],
    [
      usePostType(),
      useOwnQuery('/vantals-stories-report-feed-item'),
      useSharedFacet(vantalStoriesPostsFacet),
      useSharedFacet(storyCommentsFacet),
      useSharedFacet(vantalStoriesPlayersFacet),
    ],
  )
}
