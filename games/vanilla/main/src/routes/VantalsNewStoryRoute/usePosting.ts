import { useRouterAPI } from '@pallix/router'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalActionsFacet, vantalStoriesPostsFacet } from '@vanilla/engine'
import { useCallback } from 'react'
import { getPostingState } from '../../helper/storiesStatus'
import { useClear } from '../../hooks'

/** How far the story has come on its way to the server. */
export const usePostingState = () =>
  useFacetMap(
    ({ postStoryStatus }) => getPostingState(postStoryStatus),
    [],
    [useSharedFacet(vantalStoriesPostsFacet)],
  )

/** Lets the player post again after a failure. */
export const useClearPosting = () =>
  useClear(vantalActionsFacet, (actions) => actions.clearPostStoryStatus(), vantalStoriesPostsFacet)

/**
 * Goes back, but not from a story that is on its way: the dialog that says so appears a moment after
 * the press, and the screen leaves by itself once the story has arrived.
 */
export function useLeaveStory() {
  const { goBack } = useRouterAPI()
  const state = usePostingState()
  return useCallback(() => {
    if (state.get() !== 'posting') goBack()
  }, [goBack, state])
}
