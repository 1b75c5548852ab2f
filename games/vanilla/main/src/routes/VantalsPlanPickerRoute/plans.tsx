/*
 * Builds the two cards of the plan picker from the prices in the shared `vantalsPDPFacet`. Each
 * price goes into the visible title and into the card's narration, so both follow the same value.
 * A press only pushes a route: the core plan goes to the create screen with its tier in the query,
 * the plus plan to a page of its own.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Button } from '@pallix/ui'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalsPDPFacet } from '@vanilla/engine'
import { PlanCard } from './PlanCard'
import { PlanFeatureList } from './PlanFeatureList'
import { PriceText } from './PriceText'

/**
 * Exported because the picker's scroll view delegates its focus to this alias, which the button in
 * `PlusPlan` carries.
 */
export const BUY_PLUS_ALIAS = 'buy-vantals-plus-button'

// The buttons open the game's own store.

export function CorePlan() {
  const { t } = useLocalization('VantalsPlanPickerScreen')
  const { push } = useRouterAPI()
  const price = useFacetMap(
    ({ coreSubscriptionPrice }) => coreSubscriptionPrice,
    [],
    [useSharedFacet(vantalsPDPFacet)],
  )
  return (
    <PlanCard
      narration={useFacetMap((price) => t('.planCoreCardNarration', [price]), [t], [price])}
      reflectionRole="PDPCore"
      planTitle={<PriceText role="PDPCore" name={t('.priceCore')} price={price} />}
      button={
        <Button
          linebreak
          gamepadAlias="buy-core-button"
          inputLegend={t('.buyButtonCore')}
          onClick={() => push('/vantals-create-screen?offerTier=2player')}
        >
          {t('.buyButtonCore')}
        </Button>
      }
    >
      <PlanFeatureList isCorePlan />
    </PlanCard>
  )
}

export function PlusPlan() {
  const { t } = useLocalization('VantalsPlanPickerScreen')
  const { push } = useRouterAPI()
  const plans = useSharedFacet(vantalsPDPFacet)
  const price = useFacetMap(({ plusSubscriptionPrice }) => plusSubscriptionPrice, [], [plans])
  // Serves as the button's text and as its input legend, so the two can't differ. With
  // `isVantalsTrialAvailable` true both use the trial text, but the press leads to the same page
  // either way.
  const label = useFacetMap(
    ({ isVantalsTrialAvailable }) =>
      t(isVantalsTrialAvailable ? '.buyVantalsPlusButtonTrial' : '.buyButtonPlus'),
    [t],
    [plans],
  )
  return (
    <PlanCard
      narration={useFacetMap((price) => t('.planVantalsPlusCardNarration', [price]), [t], [price])}
      reflectionRole="PDPPlus"
      planTitle={<PriceText role="PDPPlus" name={t('.pricePlus')} price={price} />}
      button={
        <Button
          variant="primary"
          linebreak
          gamepadAlias={BUY_PLUS_ALIAS}
          inputLegend={label}
          onClick={() => push('/vantals-plus-pdp?tab=default')}
        >
          {label}
        </Button>
      }
    >
      <PlanFeatureList isCorePlan={false} />
    </PlanCard>
  )
}
