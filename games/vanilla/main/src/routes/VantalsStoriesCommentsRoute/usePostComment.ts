import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  PostStatus,
  storyCommentsFacet,
  vantalActionsFacet,
  vantalPersistentDataFacet,
} from '@vanilla/engine'
import { useRef } from 'react'
import { getPostingState } from '../../helper/storiesStatus'

/** Sends what is in the comment box, which is empty once it has arrived. */
export function usePostComment(storyId: Facet<string>) {
  const actionsFacet = useSharedFacet(vantalActionsFacet)
  const draftFacet = useSharedFacet(vantalPersistentDataFacet)
  const commentsFacet = useSharedFacet(storyCommentsFacet)
  /** The player may have gone on writing when it has arrived. */
  const sent = useRef<string>()

  const post = useFacetCallback(
    (actions, draft, comments, storyId) => () => {
      // A second press can be faster than the button.
      if (getPostingState(comments.postCommentStatus) === 'posting') return
      sent.current = draft.commentInProgressBody
      // Another screen may have opened another story since.
      draft.currentStoryId = storyId
      actions.postComment()
    },
    [],
    [actionsFacet, draftFacet, commentsFacet, storyId],
  )
  useFacetEffect(
    (actions, draft, comments) => {
      const text = draft.commentInProgressBody
      // The comment can have been sent in the visit before this one.
      if (getPostingState(comments.postCommentStatus) === 'posting') sent.current ??= text
      if (comments.postCommentStatus !== PostStatus.Success) return
      if (text === sent.current) draft.commentInProgressBody = ''
      sent.current = undefined
      actions.clearPostCommentStatus()
    },
    [],
    [actionsFacet, draftFacet, commentsFacet],
  )
  return {
    state: useFacetMap(
      ({ postCommentStatus }) => getPostingState(postCommentStatus),
      [],
      [commentsFacet],
    ),
    post,
    clear: useFacetCallback(
      (actions) => () => actions.clearPostCommentStatus(),
      [],
      [actionsFacet],
    ),
  }
}
