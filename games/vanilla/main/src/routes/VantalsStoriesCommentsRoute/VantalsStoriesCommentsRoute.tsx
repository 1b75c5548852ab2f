/*
 * Lays out the comments screen: the story beside the comment box and the list, or one message in
 * place of them all when there is trouble. The id in the route picks the story out of the shared
 * posts, and that story's comment status gives both the loading flag and the trouble.
 * `useLoadComments` takes the id and the loading flag, asks for the comments by itself, and
 * returns the callback that the failure message uses to try again.
 */
import { find } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { useRouteParams } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { Grid, InputLegend } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FetchStatus, vantalStoriesPostsFacet } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { VanillaScreenLayout } from '@vanilla/ui'
import {
  StoriesNoInternetMessage,
  StoriesUnknownErrorMessage,
} from '../../components/StoriesMessages'
import { useLoadStories, useStoriesTrouble } from '../../hooks'
import { COMMENT_BOX, CommentBox } from './CommentBox'
import { CommentList } from './CommentList'
import { StoryPreview } from './StoryPreview'
import { useLoadComments } from './useLoadComments'

/** What players say to a story. */
export function VantalsStoriesCommentsRoute() {
  const { t } = useLocalization('VantalsStories.CommentsScreen')
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const params = useRouteParams<{ id: string }>()
  useLoadStories()
  // The decoded id is what gets compared with the stories and passed to the loader, the box and
  // the list. An id such as `a/b` stands in the address as `a%2Fb` and would match no story
  // undecoded, so links to this screen have to encode it.
  const storyId = useFacetMap(({ id }) => decodeURIComponent(id), [], [params])
  const story = useFacetMap(
    ({ stories }, storyId) => find(stories, ({ id }) => id === storyId) ?? null,
    [],
    [useSharedFacet(vantalStoriesPostsFacet), storyId],
  )
  // A story that isn't in the list yet counts as idle, not as loading. That matters to
  // `useLoadComments`, which holds back while the flag is set: the comments can be asked for
  // before the story itself has arrived.
  const status = useFacetMap((story) => story?.commentsStatus ?? FetchStatus.Idle, [], [story])
  const isLoading = useFacetMap((status) => status === FetchStatus.InProgress, [], [status])
  const loadComments = useLoadComments(storyId, isLoading)
  const trouble = useStoriesTrouble(status)
  // One flag decides between the two rows below, so exactly one of them is mounted. The box and
  // the list are therefore unmounted while a message shows.
  const hasTrouble = useFacetMap((trouble) => trouble !== 'none', [], [trouble])
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <VanillaScreenLayout
        title={t('.header')}
        screenAnalyticsId="StoriesComments"
        gamepadAlias="vantals-stories-comments-route"
        delegateByAlias={COMMENT_BOX}
      >
        {() => (
          <Grid>
            <Spacing size={4} />
            <Mount when={hasTrouble}>
              <Grid.Row>
                <Grid.Column wideSize={12} narrowSize={8}>
                  <Mount when={trouble} condition="offline">
                    <StoriesNoInternetMessage />
                  </Mount>
                  <Mount when={trouble} condition="failed">
                    <StoriesUnknownErrorMessage pageName={t('.header')} onClick={loadComments} />
                  </Mount>
                </Grid.Column>
              </Grid.Row>
            </Mount>
            <Mount when={hasTrouble} condition={false}>
              <Grid.Row fullHeight>
                <Grid.Column wideSize={4} narrowSize={0}>
                  <StoryPreview story={story} />
                </Grid.Column>
                <Grid.Column wideSize={8} narrowSize={8}>
                  <CommentBox storyId={storyId} />
                  <Spacing size={isNarrow ? 2 : 4} />
                  <CommentList storyId={storyId} loading={isLoading} />
                </Grid.Column>
              </Grid.Row>
            </Mount>
            <InputLegend.Space />
          </Grid>
        )}
      </VanillaScreenLayout>
    </SemanticTokensProvider>
  )
}
