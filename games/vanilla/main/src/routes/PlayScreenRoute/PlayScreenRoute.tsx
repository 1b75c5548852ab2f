/*
 * Lays out the play screen: the tab bar on top, the content of the tabs from tabDetails below, and
 * the modals that belong to no single tab. The layout calls renderContent with its screen state,
 * which is how the tabs learn of an open drawer.
 */
import { useLocalization } from '@pallix/localization'
import { Grid, InputLegend } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { VanillaScreenLayout, type ScreenState } from '@vanilla/ui'
import { RowWrapper } from '../../components/RowWrapper'
import { SCREEN_ANALYTICS_ID } from '../../helper/playScreen'
import { PlayScreenRouteModals } from './PlayScreenRouteModals'
import { tabDetails } from './tabDetails'
import { Tabs, useFirstFocus } from './Tabs'

const developerTools = ['create-test-world'] as const
/**
 * Shared by the tab bar and the tab contents, so that they keep the same width.
 */
const wholeWidth = { wideSize: 12, narrowSize: 8 } as const

/** Where players choose the world to play in. */
export function PlayScreenRoute() {
  const { t } = useLocalization('PlayScreen')
  return (
    <VanillaScreenLayout
      title={t('.title')}
      friendsDrawer
      screenAnalyticsId={SCREEN_ANALYTICS_ID}
      gamepadAlias="play-layout-content"
      delegateByAlias={useFirstFocus()}
      debugDrawer={developerTools}
    >
      {renderContent}
    </VanillaScreenLayout>
  )
}

/**
 * Stands outside the component, so the layout gets the same function on each render. Each key of
 * tabDetails serves as both React key and route, so it has to match the route of its tab.
 */
const renderContent = ({ isAnyDrawerOpen }: ScreenState) => (
  <Grid>
    <Grid.Row>
      <Grid.Column {...wholeWidth}>
        <Spacing size={2} />
        <Tabs disableShortcuts={isAnyDrawerOpen} />
      </Grid.Column>
    </Grid.Row>
    {Object.entries(tabDetails).map(([tab, { content }]) => (
      <RowWrapper key={tab} route={tab} Component={content} {...wholeWidth} />
    ))}
    <InputLegend.Space />
    <PlayScreenRouteModals />
  </Grid>
)
