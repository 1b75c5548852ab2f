// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import { PostStatus, VANTAL_ACTIONS_FACET, type VantalStory } from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { useClearStoryLikeStatus } from './storyRequests'

afterEach(leave)

// Each row pairs a status with the ids that have to be cleared. A like still in progress must be
// left alone, while the three that have ended clear story 7.
it.each([
  [PostStatus.InProgress, []],
  [PostStatus.Success, ['7']],
  [PostStatus.InternalError, ['7']],
  [PostStatus.RateLimit, ['7']],
])('after a like that ended with %s another one is let through', (toggleLikeStatus, expected) => {
  // Keeps the ids instead of a count, so clearing the wrong story or clearing twice fails as well.
  const cleared: string[] = []
  const { Game } = gameFacets({
    [VANTAL_ACTIONS_FACET]: { clearToggleLikeStatus: (id: string) => void cleared.push(id) },
  })
  const story = createStaticFacet({ id: '7', toggleLikeStatus } as VantalStory)
  function Post() {
    useClearStoryLikeStatus(story)
    return null
  }
  show(
    <Game>
      <Post />
    </Game>,
  )
  expect(cleared).toEqual(expected)
})
