/*
 * Shows the stories of one hosted server as three tabs under a navigation bar. The server's id
 * comes from the route parameters and goes to the hook that sets up the server's facets, while a
 * second hook loads the stories. The title follows the name in the server's data and is used again
 * in the narration of the screen. The tab bar is mounted only while the player is online; the
 * three tab wrappers are mounted either way. The menu button in the bar leads to the settings.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { GlassPane, Grid, InputLegend, NavigationBarLayout, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  setVantalStoriesPostsAsViewed,
  vantalDataFacet,
  vantalStoriesPostsFacet,
} from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { TabWrapper } from '../../components/TabWrapper'
import { vantalsStoriesSettingsPath } from '../../helper/paths'
import { useInitializeVantalFacets, useIsOnline, useLoadStories } from '../../hooks'
import { StoryFeedTab } from './FeedTab'
import { MemberTab } from './MembersTab'
import { StoriesTabBar, useFirstFocus } from './StoriesTabBar'
import { VantalsStoriesTabs, type StoriesParams } from './tabs'
import { TimelineTab } from './TimelineTab'
import styles from './VantalsStoriesRoute.module.css'

/** What happened on a hosted server while the player was away. */
export function VantalsStoriesRoute() {
  const { t } = useLocalization('VantalsStories')
  const { goBack, push } = useRouterAPI()
  // Just the id is taken out of the parameters, which also carry the tab. It is undefined when the
  // path names no server.
  const vantalId = useFacetMap(({ vantalId }) => vantalId, [], [useRouteParams<StoriesParams>()])
  useInitializeVantalFacets(vantalId)
  useLoadStories()

  const title = useFacetMap(
    ({ name }) => t('.header', [name]),
    [t],
    [useSharedFacet(vantalDataFacet)],
  )
  // The posts and the id are read from their facets, so a press works with the values that the
  // facets hold and not with those of the first render.
  const openSettings = useFacetCallback(
    ({ stories }, vantalId) =>
      () => {
        setVantalStoriesPostsAsViewed(stories)
        // The settings go on top of the stories. Leaving both from there is done by going back two
        // steps, which counts on the stories lying directly below.
        push(vantalsStoriesSettingsPath(vantalId))
      },
    [push],
    [useSharedFacet(vantalStoriesPostsFacet), vantalId],
  )
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <GlassPane role="primary">
        <NavigationBarLayout
          onBackButton={goBack}
          center={<Typography type="header5A">{title}</Typography>}
          right={
            <NavigationBarLayout.MenuButton
              type="filter"
              onClick={openSettings}
              narrationText={t('.narration.settings')}
            />
          }
          narrationText={useFacetMap((title) => t('.screen', [title]), [t], [title])}
          gamepadAlias="vantals-stories-route"
          delegateByAlias={useFirstFocus()}
          defaultFocusedChildBehavior="remember"
        >
          <div className={styles.content}>
            <Grid>
              <Mount when={useIsOnline()}>
                <Grid.Row>
                  <Grid.Column wideSize={12} narrowSize={8}>
                    <StoriesTabBar />
                  </Grid.Column>
                </Grid.Row>
              </Mount>
              <Spacing size={2} />
              <div className={styles.tabs}>
                <TabWrapper tab={VantalsStoriesTabs.Feed} component={StoryFeedTab} />
                <TabWrapper tab={VantalsStoriesTabs.Timeline} component={TimelineTab} />
                <TabWrapper tab={VantalsStoriesTabs.Members} component={MemberTab} />
              </div>
              <InputLegend.Space extraSpace={<Spacing size={1} />} />
            </Grid>
          </div>
        </NavigationBarLayout>
      </GlassPane>
    </SemanticTokensProvider>
  )
}
