/*
 * Shows one of two contents inside the same scroll view: the two plan cards, or an error message
 * whose button calls `waitAgain`. `useVantalsPrices` decides between them and also tells the
 * scroll view when it is loading. Focus is handed down by alias, from the screen to the scroll
 * view and from there to the buy button of the plus plan.
 */
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { Grid, InputLegend } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount } from '@pallix/vessa'
import { vantalsCollection } from '@vanilla/tokens'
import { VanillaScreenLayout } from '@vanilla/ui'
import { useVantalsPrices } from '../../hooks'
import { PlanPickerErrorMessage } from './PlanPickerErrorMessage'
import { BUY_PLUS_ALIAS, CorePlan, PlusPlan } from './plans'

/**
 * Used both as the scroll view's own alias and as the one the screen delegates to. The two must
 * stay equal, or focus is sent to a name that nothing here carries.
 */
const SCROLL_VIEW_ALIAS = 'plan-picker-scrollview'

/** The two plans of the hosted-server service side by side, as soon as their prices are known. */
export function VantalsPlanPickerRoute() {
  const { t } = useLocalization('VantalsPlanPickerScreen')
  // `hasPrices` drives both `Mount`s below with opposite conditions, so the cards and the error
  // don't stand together. `isLoading` has no part in that choice.
  const { hasPrices, isLoading, waitAgain } = useVantalsPrices()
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

/**
 * The columns add up the same way as those around the error message: 1 empty and 5 + 5 on wide
 * windows, 0 and 4 + 4 on narrow ones.
 */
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
      <Spacing.Foot size={6} />
      <InputLegend.Space />
    </NarrationContext>
  )
}
