import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { useFacetEffect, useSharedFacet } from '@pallix/vessa'
import {
  PostStatus,
  vantalActionsFacet,
  vantalPersistentDataFacet,
  vantalStoriesPostsFacet,
} from '@vanilla/engine'

/** Once the story is posted, the screen is empty for the next one, and the feed shows its first page. */
export function useRedirectOnPostSuccess(): void {
  const { goBack } = useRouterAPI()
  useFacetEffect(
    (isActive, posts, actions, story) => {
      if (!isActive || posts.postStoryStatus !== PostStatus.Success) return
      // First, or what is written below would bring the player here again.
      actions.clearPostStoryStatus()
      story.postInProgressBody = ''
      story.storyScreenshotSelectionFilePath = ''
      story.newPostAvailable = true
      goBack()
    },
    [goBack],
    [
      useRouteIsActive(),
      useSharedFacet(vantalStoriesPostsFacet),
      useSharedFacet(vantalActionsFacet),
      useSharedFacet(vantalPersistentDataFacet),
    ],
  )
}
