/*
 * Builds the screen that sells a hosted server. `useOffer` turns the subscription named in the
 * path into the title, the price and the other texts, while the form collects the server's name
 * and the player's consent. `usePurchase` takes the subscription and the name, and gives back
 * `buy`, `canBuy` and the progress that `PurchaseModals` shows. The scroll view counts as loading
 * while the price is an empty string.
 */
import { useLocalization } from '@pallix/localization'
import { NarrationContext, useNarrationEnabled } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import { SemanticTokensProvider, useSemanticColors } from '@pallix/semantic-tokens'
import { Button, Checkbox, Grid, InputLegend, PanelButton, Typography } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { Panel, ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  NO_VALUE,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  usePropWithDefault,
  type Facet,
} from '@pallix/vessa'
import { WebBrowserLink } from '@vanilla/engine'
import { vanillaCollection, vantalsCollection } from '@vanilla/tokens'
import { VanillaScreenLayout } from '@vanilla/ui'
import { clsx } from 'clsx'
import { VanillaTextField } from '../../components/VanillaTextField'
import { useCurrentPlayerProfileFacet, useOpenLink } from '../../hooks'
import { PurchaseModals } from './PurchaseModals'
import { isPlusPlan, useOffer, useSubscription } from './useOffer'
import { usePurchase } from './usePurchase'
import { VantalsPurchaseSubscriptionBanner } from './VantalsPurchaseSubscriptionBanner'
import styles from './VantalsPurchaseSubscriptionRoute.module.css'

/** The screens' names in telemetry. */
const screenIds: Record<string, string | undefined> = {
  core: 'Vantals-Core',
  plus: 'Vantals-Plus',
  'plus-free-trial': 'Vantals-Plus-Free-Trial',
}

/** Buys a subscription for a hosted server, names the server and takes the player there. */
export function VantalsPurchaseSubscriptionRoute() {
  const subscription = useSubscription()
  // The telemetry id is looked up with a plain string, so the facet is unwrapped here. `NO_VALUE`
  // can't serve as a key and is caught before the lookup.
  const plan = useFacetUnwrap(subscription)
  const { title, narration, price } = useOffer(subscription)
  // Nobody buys, or agrees to anything, before they can read what it costs.
  const isLoading = useFacetMap((price) => price === '', [], [price])
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <VanillaScreenLayout
        title={title}
        gamepadAlias="vantals-purchase-subscription"
        screenAnalyticsId={plan === NO_VALUE ? '' : screenIds[plan]}
      >
        {() => (
          <NarrationContext text={narration}>
            <Grid>
              <Grid.Row fullHeight>
                <Grid.Column wideSize={12} narrowSize={8}>
                  <ScrollView delegateFocusFromMemory loading={isLoading}>
                    <Spacing size={2} />
                    <PurchaseForm subscription={subscription} />
                    <Spacing.Foot size={2} />
                    <InputLegend.Space />
                  </ScrollView>
                </Grid.Column>
              </Grid.Row>
            </Grid>
          </NarrationContext>
        )}
      </VanillaScreenLayout>
    </SemanticTokensProvider>
  )
}

/**
 * Name and consent are local state, so each mount of the form starts with an empty name and no
 * consent.
 */
function PurchaseForm({ subscription }: { subscription: Facet<string> }) {
  const { t } = useLocalization('VantalsPurchaseSubscriptionRoute')
  const { border } = useSemanticColors('neutral')
  // Read once and passed to the banner and the links, so both change their layout at the same
  // width.
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // Has no part in the button's `disabled`, so an empty name doesn't hold up the purchase.
  const [vantalName, setVantalName] = useFacetState('')
  // The button needs this and `canBuy` both to be true. Its `disabled` is given `true` as the
  // default, so it isn't open to presses before the two facets have values. After a purchase
  // `canBuy` turns false, and the button is disabled even though the consent still stands.
  const [hasAgreed, setHasAgreed] = useFacetState(false)
  // Derived again from the same facet instead of being passed down. `useOffer` keeps no state of
  // its own, so these texts agree with the title and price of the route.
  const offer = useOffer(subscription)
  // `progress` is what remains of the result, `isWaiting` and `boughtVantalId`, which are just the
  // props of `PurchaseModals`. A field added to that result would be spread into the modals too.
  const { canBuy, buy, ...progress } = usePurchase(subscription, vantalName)
  // The checkbox gets a provider of its own with `vanillaCollection`; the rest of the form takes
  // its tokens from the `vantalsCollection` that the route sets.
  return (
    <div className={clsx(styles.form, border.base)}>
      <VantalsPurchaseSubscriptionBanner
        bannerPriceText={offer.banner}
        isPlus={useFacetMap(isPlusPlan, [], [subscription])}
        isNarrow={isNarrow}
      />
      <VanillaTextField
        label={t('.inputLabel')}
        placeholder={useNamePlaceholder()}
        value={vantalName}
        onChange={setVantalName}
        filterProfanity
      />
      <Links isNarrow={isNarrow} />
      <Panel role="neutral80" focusable={useNarrationEnabled()} narrationText={offer.terms}>
        <Typography type="captionLong">{offer.terms}</Typography>
      </Panel>
      <SemanticTokensProvider collection={vanillaCollection}>
        <div className={styles.agreement}>
          <Checkbox
            title={t('.checkboxLabel')}
            value={hasAgreed}
            onChange={setHasAgreed}
            gamepad={{ index: 0 }}
          />
        </div>
      </SemanticTokensProvider>
      <Panel>
        <Button
          variant="hero"
          inputLegend={t('.select')}
          disabled={usePropWithDefault(
            useFacetMap((hasAgreed, canBuy) => !hasAgreed || !canBuy, [], [hasAgreed, canBuy]),
            true,
          )}
          waitsToBeRead
          onClick={() => void buy()}
        >
          {offer.buyButton}
        </Button>
      </Panel>
      <PurchaseModals {...progress} />
    </div>
  )
}

/** What the server could be called. It is only a suggestion: an empty name stays empty. */
function useNamePlaceholder() {
  const { t } = useLocalization('VantalsPurchaseSubscriptionRoute')
  // Until the profile is loaded the mapping gives an empty string, so `displayName` isn't read too
  // early.
  const placeholder = useFacetUnwrap(
    useFacetMap(
      ({ loaded, data }) => (loaded ? t('.inputPlaceholder', [data.displayName]) : ''),
      [t],
      [useCurrentPlayerProfileFacet()],
    ),
  )
  // Covers the time before the facet has any value, so the text field gets a string in either
  // case.
  return placeholder === NO_VALUE ? '' : placeholder
}

/**
 * Nothing here records whether a link was opened; the agreement rests on the checkbox alone.
 */
function Links({ isNarrow }: { isNarrow: boolean }) {
  const { t } = useLocalization('VantalsPurchaseSubscriptionRoute')
  // `horizontal` is the opposite of the panel's `stackedButtons`: a narrow window stacks the
  // buttons, a wider one makes them horizontal.
  const style = {
    horizontal: !isNarrow,
    Icon: IconExternalLink,
    inputLegend: t('.select'),
  }
  return (
    <PanelButton
      title={t('.panelButton.title')}
      stackedButtons={isNarrow}
      buttons={
        <>
          <Button {...style} onClick={useOpenLink(WebBrowserLink.TermsAndServicePage)}>
            {t('.panelButton.termsAndConditions')}
          </Button>
          <PanelButton.ButtonSpacing />
          <Button {...style} onClick={useOpenLink(WebBrowserLink.PrivacyPolicyPage)}>
            {t('.panelButton.privacyPolicy')}
          </Button>
        </>
      }
    />
  )
}
