/*
 * Derives the texts of the purchase screen from two inputs, the subscription in the path and the
 * plans in `vantalsPDPFacet`. Two small predicates choose between the cases, and the purchase
 * itself uses the same ones, so what is shown and what is bought follow one rule. Each result is a
 * facet mapped from those inputs.
 */
import { useLocalization, type TranslateKey } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouteParams } from '@pallix/router'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalsPDPFacet } from '@vanilla/engine'

/** What the path names: "core", "plus" or "plus-free-trial". Whatever else it names is sold as plus. */
export const useSubscription = (): Facet<string> =>
  useFacetMap(({ subscription }) => subscription, [], [useRouteParams<{ subscription: string }>()])

/**
 * The two predicates overlap: "plus-free-trial" is true for both, "plus" for this one only, and
 * "core" for neither.
 */
export const isPlusPlan = (subscription: string) => subscription !== 'core'
export const isFreeTrial = (subscription: string) => subscription === 'plus-free-trial'

/** The texts about what is sold here. */
export function useOffer(subscription: Facet<string>) {
  const { t } = useLocalization('VantalsPurchaseSubscriptionRoute')
  const plans = useSharedFacet(vantalsPDPFacet)
  // A trial takes the plus price too. Its banner mentions that price, but its buy button has a
  // text without one.
  const price = useFacetMap(
    (subscription, { plusSubscriptionPrice, coreSubscriptionPrice }) =>
      isPlusPlan(subscription) ? plusSubscriptionPrice : coreSubscriptionPrice,
    [],
    [subscription, plans],
  )
  const title = useFacetMap((subscription) => getTitle(subscription, t), [t], [subscription])
  // While the price is empty, `narration` gets `false` in place of the price sentence, so no
  // sentence with a gap is built.
  return {
    /** Empty until the store has told it. */
    price,
    title,
    banner: useFacetMap(
      (subscription, price) =>
        t(isFreeTrial(subscription) ? '.banner.subheading.trial' : '.banner.subheading', [price]),
      [t],
      [subscription, price],
    ),
    terms: useFacetMap(
      (subscription, { plusSubscriptionTerms, coreSubscriptionTerms }) =>
        isPlusPlan(subscription) ? plusSubscriptionTerms : coreSubscriptionTerms,
      [],
      [subscription, plans],
    ),
    buyButton: useFacetMap(
      (subscription, price) =>
        isFreeTrial(subscription) ? t('.heroButton.trial') : t('.heroButton.create', [price]),
      [t],
      [subscription, price],
    ),
    narration: useFacetMap(
      (subscription, price) =>
        joinNarration(
          t(isPlusPlan(subscription) ? '.banner.heading.plus' : '.banner.heading.core'),
          price !== '' &&
            t(
              isFreeTrial(subscription)
                ? '.banner.subheading.trial.narration'
                : '.banner.subheading.narration',
              [price],
            ),
        ),
      [t],
      [subscription, price],
    ),
  }
}

/**
 * A plain function can't call the hook, so it takes `t` from the caller. It compares the exact
 * names because the trial has a title apart from that of plus.
 */
function getTitle(subscription: string, t: TranslateKey) {
  switch (subscription) {
    case 'core':
      return t('.header.core')
    case 'plus':
      return t('.header.plus')
    case 'plus-free-trial':
      return t('.header.trial')
    default:
      return 'title'
  }
}
