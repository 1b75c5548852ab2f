// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import {
  PostStatus,
  STORY_COMMENTS_FACET,
  VANTAL_ACTIONS_FACET,
  VANTAL_PERSISTENT_DATA_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { usePostComment } from './usePostComment'

afterEach(leave)

// Each row gives the text in the box when the outcome arrives, that outcome, and the text that
// should be left. In the second row `Hello` was sent but the box holds `Hello again`, so the
// success must not clear it.
it.each([
  ['is emptied', 'Hello', PostStatus.Success, ''],
  ['keeps what the player has written since', 'Hello again', PostStatus.Success, 'Hello again'],
  ['keeps what could not be sent', 'Hello', PostStatus.PostingFailed, 'Hello'],
])('the comment box %s', (_, textAtTheEnd, outcome, expected) => {
  // The draft starts out on another story, so `sent` can only hold `this` if the hook sets the
  // story id before it calls `postComment`.
  const draft = { commentInProgressBody: 'Hello', currentStoryId: 'another' }
  const sent: string[] = []
  const { Game, send } = gameFacets({
    [VANTAL_PERSISTENT_DATA_FACET]: draft,
    [STORY_COMMENTS_FACET]: { postCommentStatus: PostStatus.Idle },
    [VANTAL_ACTIONS_FACET]: {
      postComment: () => sent.push(draft.currentStoryId),
      clearPostCommentStatus: () => {},
    },
  })
  const storyId = createStaticFacet('this')
  let post = () => {}
  function Box() {
    post = usePostComment(storyId).post
    return null
  }
  show(
    <Game>
      <Box />
    </Game>,
  )
  post()
  expect(sent).toEqual(['this'])
  // Changes the same object that the facet holds, between the press and the outcome.
  draft.commentInProgressBody = textAtTheEnd
  send(STORY_COMMENTS_FACET, { postCommentStatus: outcome })
  expect(draft.commentInProgressBody).toBe(expected)
})
