import { useRouterAPI } from '@pallix/router'
import { sendAgain, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalActionsFacet, vantalStoriesPostsFacet } from '@vanilla/engine'
import { useCallback } from 'react'
import { getPostingState } from '../../helper/storiesStatus'

/** How far the story has come on its way to the server. */
export const usePostingState = () =>
  useFacetMap(
    ({ postStoryStatus }) => getPostingState(postStoryStatus),
    [],
    [useSharedFacet(vantalStoriesPostsFacet)],
  )

/** Lets the player post again after a failure. */
export function useClearPosting() {
  const posts = useSharedFacet(vantalStoriesPostsFacet)
  return useFacetCallback(
    (actions) => () => {
      actions.clearPostStoryStatus()
      // The dialog goes with the press.
      sendAgain([posts])
    },
    [posts],
    [useSharedFacet(vantalActionsFacet)],
  )
}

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
