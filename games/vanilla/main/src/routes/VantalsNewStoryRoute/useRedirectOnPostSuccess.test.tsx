// @vitest-environment jsdom
import { apiContext, OverrideRouteIsActive } from '@pallix/router'
import { gameFacets, leave, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import {
  PostStatus,
  VANTAL_ACTIONS_FACET,
  VANTAL_PERSISTENT_DATA_FACET,
  VANTAL_STORIES_POSTS_FACET,
} from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { afterEach, expect, it } from 'vitest'
import { useRedirectOnPostSuccess } from './useRedirectOnPostSuccess'

afterEach(leave)

it('leaves once for each story that was posted, and only while the screen is in front', () => {
  // The story counts as posted from the start, so at first only the inactive route holds the hook
  // back.
  const posts = { postStoryStatus: PostStatus.Success }
  const story = { postInProgressBody: 'Hello', storyScreenshotSelectionFilePath: 'a' }
  const { Game, send } = gameFacets({
    [VANTAL_STORIES_POSTS_FACET]: posts,
    [VANTAL_PERSISTENT_DATA_FACET]: story,
    [VANTAL_ACTIONS_FACET]: {
      // Plays the game's part. If the status stayed at Success, the next run of the effect would
      // leave a second time.
      clearPostStoryStatus() {
        posts.postStoryStatus = PostStatus.Idle
      },
    },
  })
  let left = 0
  const api = { goBack: () => left++, push: noop, replace: noop, go: noop }
  const isActive = createFacet({ initialValue: false })
  function Screen() {
    useRedirectOnPostSuccess()
    return null
  }
  show(
    <Game>
      <apiContext.Provider value={api}>
        <OverrideRouteIsActive value={isActive}>
          <Screen />
        </OverrideRouteIsActive>
      </apiContext.Provider>
    </Game>,
  )
  // Nothing may be cleared or left yet, although the status is already Success.
  expect([left, story.postInProgressBody]).toEqual([0, 'Hello'])
  isActive.set(true)
  // Sends the story again after the hook has changed it, which gives the effect another chance to
  // run; the status is Idle by now, so the count has to stay at 1.
  send(VANTAL_PERSISTENT_DATA_FACET, story)
  // The hook writes into this very object, so the check sees the emptied fields and the added
  // newPostAvailable.
  expect([left, story]).toEqual([
    1,
    { postInProgressBody: '', storyScreenshotSelectionFilePath: '', newPostAvailable: true },
  ])
})
