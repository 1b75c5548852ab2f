/*
 * Lays out the feed as either a message about what went wrong or the side column next to the
 * posts. The status of the stories, read as trouble, decides which of them is mounted. Paging and
 * deletion are set up here, above the mounts, so their state outlasts a message that takes the
 * place of the posts. The deletion is given the current page and changePage, because it has to
 * turn back when it empties the last page.
 */
import { useLocalization } from '@pallix/localization'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Grid } from '@pallix/ui'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalActionsFacet, vantalStoriesPostsFacet } from '@vanilla/engine'
import {
  StoriesNoInternetMessage,
  StoriesUnknownErrorMessage,
} from '../../../components/StoriesMessages'
import { useStoriesTrouble } from '../../../hooks'
import { FeedSideColumn } from './FeedSideColumn'
import { StoryPosts } from './StoryPosts'
import { useDeleteStory } from './useDeleteStory'
import { useFeedPages } from './useFeedPages'

/** The posts of a hosted server, a page at a time. */
export function StoryFeedTab() {
  const pages = useFeedPages()
  const deletion = useDeleteStory(pages.currentPage, pages.changePage)
  const trouble = useStoriesTrouble(
    useFacetMap(
      ({ storiesStatus }) => storiesStatus,
      [],
      [useSharedFacet(vantalStoriesPostsFacet)],
    ),
  )
  // A wide row has twelve columns. A desktop leaves one free on each side and uses ten, as 4 + 6
  // for the feed; other wide windows use all of them, as 4 + 8. Narrow rows have eight, as 3 + 5.
  const isDesktop = useWindowBreakpoint(70, 100) === 'desktop'
  return (
    <Grid noGutters>
      <Mount when={useFacetMap((trouble) => trouble !== 'none', [], [trouble])}>
        <Grid.Row>
          <Grid.Column wideSize={isDesktop ? 1 : 0} narrowSize={0} />
          <Grid.Column wideSize={isDesktop ? 10 : 12} narrowSize={8}>
            <Mount when={trouble} condition="offline">
              <StoriesNoInternetMessage />
            </Mount>
            <Mount when={trouble} condition="failed">
              <FailureMessage />
            </Mount>
          </Grid.Column>
        </Grid.Row>
      </Mount>
      <Mount when={trouble} condition="none">
        <Grid.Row fullHeight>
          <Grid.Column wideSize={isDesktop ? 1 : 0} narrowSize={0} />
          <Grid.Column wideSize={4} narrowSize={3}>
            <FeedSideColumn />
          </Grid.Column>
          <Grid.Column wideSize={isDesktop ? 6 : 8} narrowSize={5}>
            <StoryPosts pages={pages} deletion={deletion} />
          </Grid.Column>
        </Grid.Row>
      </Mount>
    </Grid>
  )
}

function FailureMessage() {
  const { t } = useLocalization('VantalsStories')
  const tryAgain = useFacetCallback(
    (actions) => () => {
      // Clearing comes before the request, since the other way round it could drop the status of
      // the new attempt.
      actions.clearStoryFeedStatus()
      actions.fetchStories()
    },
    [],
    [useSharedFacet(vantalActionsFacet)],
  )
  return <StoriesUnknownErrorMessage pageName={t('.storyFeed')} onClick={tryAgain} />
}
