import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalActionsFacet, vantalStoriesPostsFacet } from '@vanilla/engine'
import { getPostingState } from '../../helper/postStatus'

/** How far the story has come on its way to the server. */
export const usePostingState = () =>
  useFacetMap(
    ({ postStoryStatus }) => getPostingState(postStoryStatus),
    [],
    [useSharedFacet(vantalStoriesPostsFacet)],
  )

/** Lets the player post again after a failure. */
export const useClearPosting = () =>
  useFacetCallback(
    (actions) => () => actions.clearPostStoryStatus(),
    [],
    [useSharedFacet(vantalActionsFacet)],
  )
