/*
 * Shows the current page of posts with the pagination below them, a message when the feed has no
 * story at all, and a modal when a deletion has failed. It keeps no state of its own: the paging
 * and the deletion come in as the results of two hooks. A post starts a deletion through the
 * function it is given, and the outcome comes back through the state and error facets. The wrapper
 * around each post only adds the space between them.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { KeyedRows } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouteIsActive } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { EmptyStateMessage, Pagination } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { PostStatus, vantalStoriesPostsFacet, type VantalStory } from '@vanilla/engine'
import { DeleteStoryFailedModals, entryKey } from '../../../components/StoryEntry'
import { VantalsRateLimitErrorModal } from '../../../components/VantalsErrorModals'
import { hasPostingFailed } from '../../../helper/storiesStatus'
import { DeleteStoryState, type useDeleteStory } from './useDeleteStory'
import { FIRST_POST, type useFeedPages } from './useFeedPages'
import { VantalStoryPost } from './VantalStoryPost'

interface StoryPostsProps {
  /**
   * Taken from the hook's result, so the props follow whatever the hook returns.
   */
  pages: ReturnType<typeof useFeedPages>
  deletion: ReturnType<typeof useDeleteStory>
}

/** A page of posts, and the way to the others. */
export function StoryPosts({ pages, deletion }: StoryPostsProps) {
  const { t } = useLocalization('VantalsStories.feed')
  const postsFacet = useSharedFacet(vantalStoriesPostsFacet)
  // A total of 0 says something only once the first page is ready. The message also waits for the
  // deletion to be over: when the only story has been deleted, the state first returns to IDLE,
  // and then the message appears.
  const isEmpty = useFacetMap(
    ({ storiesFirstPageReady, totalStories }, state) =>
      storiesFirstPageReady && totalStories === 0 && state === DeleteStoryState.IDLE,
    [],
    [postsFacet, deletion.state],
  )
  const stories = useFacetMap(({ stories }) => stories, [], [postsFacet])
  // Counts the posts on this page, unlike the engine's field of the same name, which counts the
  // whole feed. With 21 stories and 10 to a page, the third page gives 1 here.
  const totalStories = useFacetMap(({ length }) => length, [], [stories])
  // The failure modals are mounted only while this route is active. The pagination needs at least
  // one post on the page, so it is absent while an empty page is still loading.
  return (
    <>
      <Mount when={isEmpty}>
        <EmptyStateMessage
          autofocus
          title={t('.emptyStoryFeedTitle')}
          text={t('.emptyStoryFeedText')}
        />
      </Mount>
      <Mount when={useRouteIsActive()}>
        <DeletionFailure {...deletion} />
      </Mount>
      <ScrollView
        innerRef={pages.scrollerRef}
        gamepadAlias="story-feed-posts-wrapper"
        delegateFocusByAlias={FIRST_POST}
        delegateFocusFromMemory
        scrollIntoViewAlign="center"
        loading={pages.isLoading}
        renderTracker={trackContent}
      >
        <KeyedRows array={stories} keyOf={entryKey}>
          {(story, index) => (
            <StoryPostWrapper
              storyPost={story}
              index={index}
              totalStories={totalStories}
              deleteStory={deletion.delete}
            />
          )}
        </KeyedRows>
        <Spacing size={3} />
        {/* After the buttons of the posts, or the first press would lead to the end of the page. */}
        <Mount when={useFacetMap((total) => total > 0, [], [totalStories])}>
          <DeferredMount>
            <Pagination
              totalPages={pages.totalPages}
              currentPage={pages.currentPage}
              onChange={pages.changePage}
            />
          </DeferredMount>
        </Mount>
        <Spacing size={3} />
      </ScrollView>
    </>
  )
}

/**
 * Lives outside the component, so the scroll view gets the same function on every render.
 */
const trackContent = (isShown: boolean) => (
  <RenderTrackingEvent type="meaningful" renderingCompleted={isShown} />
)

/**
 * Closing either modal has to call reset. It clears the story's delete status in the game and sets
 * the error back to Idle, which matches neither mount; without it the modal would stay open.
 */
function DeletionFailure({ error, reset }: Pick<StoryPostsProps['deletion'], 'error' | 'reset'>) {
  return (
    <>
      <Mount when={useFacetMap(hasPostingFailed, [], [error])}>
        <DeleteStoryFailedModals.Component onClose={reset} />
      </Mount>
      <Mount when={error} condition={PostStatus.RateLimit}>
        <VantalsRateLimitErrorModal.Component onClickClose={reset} />
      </Mount>
    </>
  )
}

interface StoryPostWrapperProps {
  storyPost: Facet<VantalStory>
  index: Facet<number>
  /** On the page. */
  totalStories: Facet<number>
  deleteStory: (id: string) => void
}

/** Keeps posts apart. */
function StoryPostWrapper({ storyPost, index, totalStories, deleteStory }: StoryPostWrapperProps) {
  // Goes above each post but the first, which has a fixed space of 1 instead.
  const gap = useWindowBreakpoint() === 'narrow' ? 2 : 4
  const isFirst = useFacetMap((index) => index === 0, [], [index])
  // Depends on the total too, because a deletion can make another post the last one. With 10 posts
  // that is index 9; a single post is both first and last and gets a space of 1 on either side.
  const isLast = useFacetMap((index, total) => index === total - 1, [], [index, totalStories])
  return (
    <>
      <Mount when={isFirst}>
        <Spacing size={1} />
      </Mount>
      <Mount when={isFirst} condition={false}>
        <Spacing size={gap} />
      </Mount>
      <VantalStoryPost vantalStory={storyPost} index={index} deleteStory={deleteStory} />
      <Mount when={isLast}>
        <Spacing size={1} />
      </Mount>
    </>
  )
}
