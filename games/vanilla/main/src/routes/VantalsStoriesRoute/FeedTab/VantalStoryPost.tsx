/*
 * Renders one entry of the feed, a written story or an event, in the frame that both share. The
 * post's own requests run as hooks outside the mount, so they are also made for an event that
 * isn't loaded yet and therefore isn't shown. Once it is shown, isEvent selects the content inside
 * the frame. Opening the comments notes the story and marks the loaded posts as viewed before the
 * route changes.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  setVantalStoriesPostsAsViewed,
  vantalPersistentDataFacet,
  vantalStoriesPostsFacet,
  type VantalStory,
} from '@vanilla/engine'
import { StoryEntry } from '../../../components/StoryEntry'
import { PostType, vantalStoryCommentsPath } from '../../../helper/paths'
import type { StoriesParams } from '../tabs'
import { StoryEventContent } from './StoryEventContent'
import { StoryPostContent } from './StoryPostContent'
import { useClearStoryLikeStatus, useLoadStoryImage, useSetStoryViewed } from './storyRequests'

export interface VantalStoryPostProps {
  vantalStory: Facet<VantalStory>
  /** The post's place on the page, from 0. */
  index: Facet<number>
  deleteStory: (id: string) => void
}

/** A story that a player has written, or an event that the game reports. */
export function VantalStoryPost({ vantalStory, index, deleteStory }: VantalStoryPostProps) {
  const { t } = useLocalization('VantalsStories.feedPost')
  useClearStoryLikeStatus(vantalStory)
  useLoadStoryImage(vantalStory)
  useSetStoryViewed(vantalStory)

  // A written story is shown at once, an event only when it has been loaded.
  const isShown = useFacetMap(
    ({ isEvent, isEventLoaded }) => !isEvent || isEventLoaded,
    [],
    [vantalStory],
  )
  // An event that isn't loaded gives false here, which by itself would select the content of a
  // written story. That never appears, because isShown is false in the same case.
  const isEvent = useFacetMap(
    ({ isEvent, isEventLoaded }) => isEvent && isEventLoaded,
    [],
    [vantalStory],
  )
  // Only a count of exactly 1 takes the singular text, so 0 comments use the plural with "0".
  const totalComments = useFacetMap(
    ({ totalComments }) =>
      t(totalComments === 1 ? '.totalComment' : '.totalComments', [String(totalComments)]),
    [t],
    [vantalStory],
  )
  return (
    <Mount when={isShown}>
      <StoryEntry
        type={PostType.Post}
        entry={vantalStory}
        isEvent={isEvent}
        index={index}
        content={
          <>
            <Mount when={isEvent}>
              <StoryEventContent vantalStory={vantalStory} />
            </Mount>
            <Mount when={isEvent} condition={false}>
              <StoryPostContent vantalStory={vantalStory} gamepadIndex={index} />
            </Mount>
          </>
        }
        totalComments={totalComments}
        openCommentsCallback={useOpenComments(vantalStory)}
        deleteEntry={deleteStory}
      />
    </Mount>
  )
}

function useOpenComments(vantalStory: Facet<VantalStory>) {
  const { push } = useRouterAPI()
  return useFacetCallback(
    ({ id }, begun, { stories }, { vantalId }) =>
      () => {
        // Written straight into the shared object and before the push, so the id is already there
        // when the comments open.
        begun.currentStoryId = id
        setVantalStoriesPostsAsViewed(stories)
        push(vantalStoryCommentsPath(id, vantalId))
      },
    [push],
    [
      vantalStory,
      useSharedFacet(vantalPersistentDataFacet),
      useSharedFacet(vantalStoriesPostsFacet),
      useRouteParams<StoriesParams>(),
    ],
  )
}
