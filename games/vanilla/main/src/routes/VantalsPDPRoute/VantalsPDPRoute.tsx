/*
 * Wraps the shared VantalsPDP component in a titled screen layout, with spacing as its header and
 * footer.
 */
import { useLocalization } from '@pallix/localization'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { Grid } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { vantalsCollection } from '@vanilla/tokens'
import { VanillaScreenLayout } from '@vanilla/ui'
import { VANTALS_PDP_SCROLLVIEW_ALIAS, VantalsPDP } from '../../components/VantalsPDP'

/** Presents the hosted-server service on a screen of its own. */
export function VantalsPDPRoute() {
  const { t } = useLocalization('VantalsPDPScreen')
  // The token provider surrounds the layout as well as the content, so both take their colours
  // from the same collection. The alias for delegating focus is imported from the module that
  // holds VantalsPDP, so the two have to be changed together.
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <VanillaScreenLayout
        title={t('.title')}
        screenAnalyticsId="Vantals-PDP"
        gamepadAlias="vantals-pdp"
        delegateByAlias={VANTALS_PDP_SCROLLVIEW_ALIAS}
      >
        {() => (
          <Grid>
            <Grid.Row fullHeight>
              <Grid.Column wideSize={12} narrowSize={8}>
                <VantalsPDP header={<Spacing size={2} />} footer={<Spacing size={2} />} />
              </Grid.Column>
            </Grid.Row>
          </Grid>
        )}
      </VanillaScreenLayout>
    </SemanticTokensProvider>
  )
}
