import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { Grid, InputLegend } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetEffect, useFacetMap, useFacetState, useSharedFacet } from '@pallix/vessa'
import { vantalsPDPFacet } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { VanillaScreenLayout } from '@vanilla/ui'
import { hasVantalsPrices, PRICE_WAIT } from '../../hooks'
import { PlanPickerErrorMessage } from './PlanPickerErrorMessage'
import { BUY_PLUS_ALIAS, CorePlan, PlusPlan } from './plans'

const SCROLL_VIEW_ALIAS = 'plan-picker-scrollview'

/** The two plans of the hosted-server service side by side, as soon as their prices are known. */
export function VantalsPlanPickerRoute() {
  const { t } = useLocalization('VantalsPlanPickerScreen')
  const hasPrices = useFacetMap(hasVantalsPrices, [], [useSharedFacet(vantalsPDPFacet)])
  const { hasTimedOut, waitAgain } = usePriceWait()
  const isLoading = useFacetMap(
    (hasPrices, hasTimedOut) => !hasPrices && !hasTimedOut,
    [],
    [hasPrices, hasTimedOut],
  )
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <VanillaScreenLayout
        title={t('.title')}
        screenAnalyticsId="VantalsPlanPicker"
        gamepadAlias="vantals-plan-picker"
        delegateByAlias={SCROLL_VIEW_ALIAS}
      >
        {() => (
          <ScrollView
            gamepadAlias={SCROLL_VIEW_ALIAS}
            delegateFocusByAlias={BUY_PLUS_ALIAS}
            loading={isLoading}
          >
            <Mount when={hasPrices}>
              <Plans />
            </Mount>
            <Mount when={hasPrices} condition={false}>
              <Grid nonFullScreen>
                <Spacing size={2} />
                <Grid.Row>
                  <Grid.Column wideSize={1} narrowSize={0} />
                  <Grid.Column wideSize={10} narrowSize={8}>
                    <PlanPickerErrorMessage onClick={waitAgain} />
                    <Spacing size={2} />
                    <InputLegend.Space />
                  </Grid.Column>
                </Grid.Row>
              </Grid>
            </Mount>
          </ScrollView>
        )}
      </VanillaScreenLayout>
    </SemanticTokensProvider>
  )
}

function Plans() {
  const { t } = useLocalization('VantalsPlanPickerScreen')
  return (
    <NarrationContext text={t('.titleNarrationHint')}>
      <Grid nonFullScreen>
        <Spacing size={6} />
        <Grid.Row>
          <Grid.Column wideSize={1} narrowSize={0} />
          <Grid.Column wideSize={5} narrowSize={4}>
            <CorePlan />
          </Grid.Column>
          <Grid.Column wideSize={5} narrowSize={4}>
            <PlusPlan />
          </Grid.Column>
        </Grid.Row>
      </Grid>
    </NarrationContext>
  )
}

/** Nobody asks the game for the prices: they come by themselves, or the player is told. */
function usePriceWait() {
  const [hasTimedOut, setHasTimedOut] = useFacetState(false)
  useFacetEffect(
    (hasTimedOut) => {
      if (hasTimedOut) return
      const timer = setTimeout(() => setHasTimedOut(true), PRICE_WAIT)
      return () => clearTimeout(timer)
    },
    [setHasTimedOut],
    [hasTimedOut],
  )
  return { hasTimedOut, waitAgain: () => setHasTimedOut(false) }
}
