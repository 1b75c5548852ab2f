import { PATIENCE } from '@pallix/engine'
import { find } from '@pallix/gameface-hacks'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { PostStatus, vantalActionsFacet, vantalStoriesPostsFacet } from '@vanilla/engine'
import { hasPostingFailed } from '../../../helper/storiesStatus'

export enum DeleteStoryState {
  IDLE = 0,
  DELETING_POST = 1,
  SWAPING_PAGE = 2,
  ERROR = 3,
}

const { IDLE, DELETING_POST, SWAPING_PAGE, ERROR } = DeleteStoryState

const idle = { state: IDLE, id: '', waitsUntil: 0, swapStart: 0, error: PostStatus.Idle }

/**
 * Deletes stories, one at a time, and no longer waits for one that doesn't end. Where that leaves the
 * page empty, it goes on to the page before, and ends once there is something to see. A page whose
 * stories go otherwise is left as well.
 */
export function useDeleteStory(currentPage: Facet<number>, changePage: (page: number) => void) {
  const actionsFacet = useSharedFacet(vantalActionsFacet)
  const [deletion, setDeletion] = useFacetState(idle)

  const deleteStory = useFacetCallback(
    (actions, { state, waitsUntil }) =>
      (id: string) => {
        const now = performance.now()
        if (state !== IDLE && now < waitsUntil) return
        actions.delete(id, '')
        setDeletion({ ...idle, state: DELETING_POST, id, waitsUntil: now + PATIENCE })
      },
    [setDeletion],
    [actionsFacet, deletion],
  )
  const reset = useFacetCallback(
    (actions, { state, id }) =>
      () => {
        if (state === ERROR) actions.clearDeleteStatus(id)
        setDeletion(idle)
      },
    [setDeletion],
    [actionsFacet, deletion],
  )

  useFacetEffect(
    (deletion, { stories, totalStories, pageLength }, page) => {
      // A page that is still loading is empty too.
      const isPageGone =
        stories.length === 0 && totalStories > 0 && totalStories <= (page - 1) * pageLength

      if (deletion.state === SWAPING_PAGE) {
        if (page !== deletion.swapStart && stories.length > 0) reset()
      }
      if (deletion.state !== DELETING_POST) {
        // Somebody else has deleted its story, or the player, who has turned pages meanwhile.
        if (isPageGone) changePage(page - 1)
        return
      }

      const story = find(stories, ({ id }) => id === deletion.id)
      if (story) {
        const { deleteStatus: error } = story
        if (hasPostingFailed(error) || error === PostStatus.RateLimit) {
          setDeletion({ ...deletion, state: ERROR, error })
        }
        return
      }
      if (isPageGone) {
        setDeletion({ ...deletion, state: SWAPING_PAGE, swapStart: page })
        changePage(page - 1)
      } else reset()
    },
    [changePage, reset, setDeletion],
    [deletion, useSharedFacet(vantalStoriesPostsFacet), currentPage],
  )

  return {
    state: useFacetMap(({ state }) => state, [], [deletion]),
    error: useFacetMap(({ error }) => error, [], [deletion]),
    delete: deleteStory,
    reset,
  }
}
