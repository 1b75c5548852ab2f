/*
 * Builds the screen on which a story is written: a frame with title and back button, and in it the
 * author's avatar beside the form, or a message when there is no connection. The route holds no
 * story data itself; it starts the loading of stories and installs the hook that leaves once a
 * story is posted. The back button uses the same useLeaveStory as the form's cancel button, so
 * both stay put during posting. The dialogs about posting stand outside the frame and don't depend
 * on the connection.
 */
import { DeferredMountProvider } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { useWindowBreakpoint } from '@pallix/scaling'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { GlassPane, Grid, NavigationBarLayout, PlayerAvatar, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalDataFacet, vantalStoriesPlayersFacet } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { StoriesNoInternetMessage } from '../../components/StoriesMessages'
import { findVantalStoriesPlayer, getVantalStoriesPicture } from '../../helper/vantalEventHelper'
import { useIsOnline, useLoadStories } from '../../hooks'
import { PostingModals } from './PostingModals'
import { StoryForm } from './StoryForm'
import { useLeaveStory } from './usePosting'
import { useRedirectOnPostSuccess } from './useRedirectOnPostSuccess'
import styles from './VantalsNewStoryRoute.module.css'

/** By the window's width: the author's column, and that of the story. */
const columns = {
  desktop: { side: 3, form: 6 },
  tablet: { side: 2, form: 8 },
  narrow: { side: 0, form: 8 },
} as const

/** Where players write a story for a hosted server. The game keeps what they have begun. */
export function VantalsNewStoryRoute() {
  const { t } = useLocalization('VantalsNewStoryRoute')
  const isOnline = useIsOnline()
  // The breakpoint's name is also the key into columns. A desktop window thus gets 3 for the
  // author and 6 for the form, a tablet one 2 and 8.
  const { side, form } = columns[useWindowBreakpoint(70, 100)]
  useLoadStories()
  // Called here and not in StoryForm, which is unmounted when the connection goes, so a success
  // that arrives then is still acted on.
  useRedirectOnPostSuccess()
  // When offline, an empty side column keeps the message where the form would be on wide windows.
  // The narrow sizes add up to 8 both times, 1 and 7 with the form, 0 and 8 with the message,
  // which gets the author's share as well.
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <DeferredMountProvider>
        <GlassPane role="primary">
          <NavigationBarLayout
            onBackButton={useLeaveStory()}
            center={<Typography type="header5A">{t('.addStory')}</Typography>}
            narrationText={t('.addStory')}
            gamepadAlias="vantals-new-story-route"
            delegateFocusFromMemory
          >
            <Grid>
              <Mount when={isOnline}>
                <Grid.Row fullHeight>
                  <Grid.Column wideSize={side} narrowSize={1}>
                    <div className={styles.author}>
                      <Author />
                    </div>
                  </Grid.Column>
                  <Grid.Column wideSize={form} narrowSize={7}>
                    <StoryForm />
                  </Grid.Column>
                </Grid.Row>
              </Mount>
              <Mount when={isOnline} condition={false}>
                <Spacing size={3} />
                <Grid.Row>
                  <Grid.Column wideSize={side} narrowSize={0} />
                  <Grid.Column wideSize={form} narrowSize={8}>
                    <StoriesNoInternetMessage />
                  </Grid.Column>
                </Grid.Row>
              </Mount>
            </Grid>
          </NavigationBarLayout>
        </GlassPane>
      </DeferredMountProvider>
      <PostingModals />
    </SemanticTokensProvider>
  )
}

function Author() {
  // Uses the default thresholds and not the 70 and 100 of the route, so the avatar's size and the
  // columns need not change at the same width.
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // The player's own id comes from one facet and the list of players from another, so the avatar
  // is updated when either changes. Picture and status are both derived from this one result.
  const author = useFacetMap(
    ({ players }, { userZuid }) => findVantalStoriesPlayer(players, userZuid),
    [],
    [useSharedFacet(vantalStoriesPlayersFacet), useSharedFacet(vantalDataFacet)],
  )
  return (
    <PlayerAvatar
      variant={isNarrow ? 'medium' : 'large'}
      src={useFacetMap(getVantalStoriesPicture, [], [author])}
      status={useFacetMap(({ isOnline }) => (isOnline ? 'online' : 'offline'), [], [author])}
    />
  )
}
