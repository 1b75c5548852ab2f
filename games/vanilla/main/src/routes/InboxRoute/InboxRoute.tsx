/*
 * Lays out the inbox page: a navigation bar with a way to the settings, a banner for a failed
 * messaging service, the menu of categories, and a wrapper for each category's tab. The menu and
 * the tabs don't talk to each other here; the menu changes the route. The state of the messaging
 * service is read from the shared inbox facet.
 */
import { DeferredMountProvider } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Banner, GlassPane, Grid, NavigationBarLayout, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { inboxSharedFacet } from '@vanilla/engine'
import { TabWrapper } from '../../components/TabWrapper'
import { categoryTabs } from './categoryTabs'
import { InboxSideMenu } from './InboxSideMenu'

/** What the game and other players have written to the player, by category. */
export function InboxRoute() {
  const { t } = useLocalization('InboxRoute')
  const { goBack, push } = useRouterAPI()
  // Two flags of the inbox are used below: messagingServiceFailed disables the settings button,
  // and showMessagingServiceFailed shows the banner. They are separate, so the button doesn't
  // depend on whether the banner is shown.
  const inbox = useSharedFacet(inboxSharedFacet)
  // The column sizes add up to 12 when wide (1 + 3 + 7 + 1) and to 8 when narrow (0 + 2 + 6 + 0),
  // where the outer margins vanish. The side menu has to stay inside DeferredMountProvider,
  // because it mounts its items deferred and shows itself as loading meanwhile.
  return (
    <GlassPane>
      <NavigationBarLayout
        gamepadAlias="inbox-route"
        delegateFocusFromMemory
        onBackButton={goBack}
        center={<Typography type="header5A">{t('.header')}</Typography>}
        narrationText={t('.header')}
        right={
          <NavigationBarLayout.MenuButton
            type="filter"
            onClick={() => push('/inbox-settings')}
            narrationText={t('.settingsButton')}
            disabled={useFacetMap((inbox) => inbox.messagingServiceFailed, [], [inbox])}
          />
        }
      >
        <Grid narrowBreakpointWidth={102}>
          <Mount when={useFacetMap((inbox) => inbox.showMessagingServiceFailed, [], [inbox])}>
            <FailureBanner />
          </Mount>
          <Spacing size={2} />
          <Grid.Row fullHeight>
            <Grid.Column wideSize={1} narrowSize={0} />
            <Grid.Column wideSize={3} narrowSize={2}>
              <DeferredMountProvider>
                <InboxSideMenu />
              </DeferredMountProvider>
            </Grid.Column>
            <Grid.Column wideSize={7} narrowSize={6}>
              {categoryTabs.map((tab) => (
                <TabWrapper key={tab.tab} {...tab} />
              ))}
            </Grid.Column>
            <Grid.Column wideSize={1} narrowSize={0} />
          </Grid.Row>
          <Spacing size={2} />
        </Grid>
      </NavigationBarLayout>
    </GlassPane>
  )
}

/**
 * Keeps no state of its own. Closing only notes the failure in the engine, and the banner goes
 * once showMessagingServiceFailed is no longer true.
 */
function FailureBanner() {
  const { t } = useLocalization('InboxRoute')
  const close = useFacetCallback(
    (inbox) => () => inbox.noteMessagingServiceFailure(),
    [],
    [useSharedFacet(inboxSharedFacet)],
  )
  return (
    <Banner role="informative" onClose={close}>
      <Banner.Text>{t('.messagingServiceFailure')}</Banner.Text>
    </Banner>
  )
}
