import { useLocalization } from '@pallix/localization'
import { Grid, InputLegend } from '@pallix/ui'
import {
  NO_VALUE,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type SharedFacet,
} from '@pallix/vessa'
import { featuredWorldTemplateListFacet, trovelWorldTemplateListFacet } from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import { RowWrapper } from '../../components/RowWrapper'
import { StartFromTemplateTabValues } from '../../helper/playScreen'
import { FeaturedCreatorsTab } from './FeaturedCreatorsTab'
import { OwnedByMeTab } from './OwnedByMeTab'
import { StartFromTemplateModals } from './StartFromTemplateModals'
import { StartFromTemplateSideMenu } from './StartFromTemplateSideMenu'
import { TemplateOperationsProvider } from './templateOperations'
import { TrovelTab } from './TrovelTab'

const { Trovel, Featured, OwnedByMe } = StartFromTemplateTabValues
const wholeWidth = { wideSize: 12, narrowSize: 8 } as const

/**
 * Where players choose a template to make a world from: one of the store's, or one of their own. The
 * game still shows a screen of its own at this path.
 */
export function StartFromTemplateRoute() {
  const { t } = useLocalization('StartFromTemplateRoute')
  useFreshOffers(trovelWorldTemplateListFacet)
  useFreshOffers(featuredWorldTemplateListFacet)
  return (
    <TemplateOperationsProvider>
      <VanillaScreenLayout
        title={t('.title')}
        gamepadAlias="start-from-template"
        screenAnalyticsId="StartFromTemplate"
      >
        {renderContent}
      </VanillaScreenLayout>
    </TemplateOperationsProvider>
  )
}

const renderContent = () => (
  <Grid>
    <Grid.Row fullHeight>
      <Grid.Column wideSize={4} narrowSize={3}>
        <StartFromTemplateSideMenu />
      </Grid.Column>
      <Grid.Column wideSize={8} narrowSize={5}>
        <RowWrapper route={Trovel} Component={TrovelTab} {...wholeWidth} />
        <RowWrapper route={Featured} Component={FeaturedCreatorsTab} {...wholeWidth} />
        <RowWrapper route={OwnedByMe} Component={OwnedByMeTab} {...wholeWidth} />
      </Grid.Column>
    </Grid.Row>
    <InputLegend.Space />
    <StartFromTemplateModals />
  </Grid>
)

interface StoreList {
  refreshOffers(): void
  clearRefreshTaskState(): void
}

/** Has the game ask the store once, as soon as the list is there. */
function useFreshOffers<T extends StoreList>(definition: SharedFacet<T>) {
  const list = useSharedFacet(definition)
  useFacetEffect(
    () => {
      const offers = list.get()
      if (offers === NO_VALUE) return
      offers.refreshOffers()
      return () => offers.clearRefreshTaskState()
    },
    [list],
    // Only that it is there: the list changes with every refresh.
    [useFacetMap(() => true, [], [list])],
  )
}
