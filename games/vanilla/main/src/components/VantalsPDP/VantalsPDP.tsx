/*
 * Builds the scrolling page that presents the service: splash, promos, large pictures with text,
 * then the questions. VantalsPDP puts the caller's header and footer around these and swaps a
 * spinner for the questions once the prices have loaded. useSplashButton prepares the way to the
 * plan picker, with a label that depends on whether a trial is available. The sections fetch their
 * own texts, so the only things passed down are the telemetry name and the button.
 */
import type { ReactNode } from 'react'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { InputLegend, ListHeader } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet, type FacetProp } from '@pallix/vessa'
import { FeatureFlag, useFeatureFlag, vantalsPDPFacet } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { useButtonTelemetry } from '@vanilla/ui'
import { vantalsPlanPickerPath } from '../../helper/paths'
import { useIsVantalsPDPFacetLoading } from '../../hooks'
import contentPicture from '../../images/vantals/AdditionalContentWithVantalsPlus.png'
import perksPicture from '../../images/vantals/AdditionalPerksIncludedWithVantals.png'
import easyPicture from '../../images/vantals/EasyAndSafe.png'
import freePicture from '../../images/vantals/MembersPlayFree.png'
import persistentPicture from '../../images/vantals/PersistentMultiplayerWorlds.png'
import { HeroItem, type HeroItemProps } from '../HeroItem'
import { PromoListItem } from '../PromoListItem'
import { VantalsSplash } from '../VantalsSplash'
import { FAQ, LoadingFAQ } from './FAQ'

export interface VantalsPDPProps {
  /** Come first and last in what scrolls. */
  header?: ReactNode
  footer?: ReactNode
  /** For places that have their own way to buy. */
  hideUpsellButton?: boolean
  loading?: FacetProp<boolean>
  /** The screen's name in telemetry. */
  screenAnalyticsId?: string
}

/**
 * Exported so that code outside can address the scroll view by name.
 */
export const VANTALS_PDP_SCROLLVIEW_ALIAS = 'vantals-pdp-scrollview'
/**
 * Used twice, by the splash button and by the scroll view that delegates its focus to it. Both
 * have to use the same alias for the focus to arrive.
 */
const VANTALS_PDP_SPLASH_BUTTON_ALIAS = 'vantals-pdp-splash-button'
/**
 * Has to equal the number of entries in Promos, which passes it to each item as maxIndex.
 */
const VANTALS_PDP_PROMO_COUNT = 3
const DEFAULT_SCREEN_ANALYTICS_ID = 'VantalsPDP'

/** What the hosted-server service offers and costs, and the way to buy it. */
export function VantalsPDP({
  header,
  footer,
  hideUpsellButton = false,
  loading = false,
  screenAnalyticsId = DEFAULT_SCREEN_ANALYTICS_ID,
}: VantalsPDPProps) {
  const { t } = useLocalization('VantalsPDPScreen')
  // Called even when hideUpsellButton is set, since a hook may not depend on a condition. The
  // result is then simply not passed on.
  const splashButton = useSplashButton(screenAnalyticsId)
  // A facet that feeds two Mounts with opposite conditions, so the spinner and the questions are
  // not shown together.
  const isLoadingPrices = useIsVantalsPDPFacetLoading()
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <ScrollView
        gamepadAlias={VANTALS_PDP_SCROLLVIEW_ALIAS}
        delegateFocusByAlias={VANTALS_PDP_SPLASH_BUTTON_ALIAS}
        loading={loading}
      >
        {header}
        <VantalsSplash
          title={t('.splash.title')}
          text={t('.splash.text')}
          buttonProps={hideUpsellButton ? undefined : splashButton}
        />
        <Promos />
        <Heroes />
        <Mount when={isLoadingPrices}>
          <LoadingFAQ />
        </Mount>
        <Mount when={isLoadingPrices} condition={false}>
          <FAQ screenAnalyticsId={screenAnalyticsId} />
        </Mount>
        <InputLegend.Space extraSpace={<Spacing size={2} />} />
        {footer}
      </ScrollView>
    </SemanticTokensProvider>
  )
}

/**
 * Returns the props of the button and not the button itself, so that VantalsSplash can draw it or,
 * given undefined, do without.
 */
function useSplashButton(screen: string) {
  const { t } = useLocalization('VantalsPDPScreen')
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  // The `as const` below keeps 'vantals' as a literal type instead of widening it to string.
  return {
    text: useFacetMap(
      ({ isVantalsTrialAvailable }) =>
        t(isVantalsTrialAvailable ? '.splash.tryFree' : '.splash.buyNow'),
      [t],
      [useSharedFacet(vantalsPDPFacet)],
    ),
    // Reports the click under the name of the screen that hosts the page, then goes on to the plan
    // picker. Reporting first means that it is done before the navigation begins.
    onClick() {
      reportButton({ screen, button: 'Upsell' })
      push(vantalsPlanPickerPath)
    },
    tokenCollection: 'vantals',
    gamepadAlias: VANTALS_PDP_SPLASH_BUTTON_ALIAS,
  } as const
}

function Promos() {
  const { t } = useLocalization('VantalsPDPScreen')
  // Their order here is their order on the page and gives each one its index, 0 to 2. A promo
  // added or removed also needs a change to VANTALS_PDP_PROMO_COUNT.
  const promos = [
    {
      image: persistentPicture,
      title: t('.promos.persistent.title'),
      text: t('.promos.persistent.description'),
    },
    {
      image: freePicture,
      title: t('.promos.free.title'),
      text: t('.promos.free.description'),
    },
    {
      image: easyPicture,
      title: t('.promos.easy.title'),
      text: t('.promos.easy.description'),
    },
  ]
  // The gap stands before each promo but the first, so none is left over after the last one.
  // Titles serve as keys and therefore have to differ from each other.
  return (
    <>
      <Spacing size={2} />
      <ListHeader role="primary" label={t('.promos.header')} />
      <NarrationContext text={t('.promos.header')}>
        {promos.map((promo, index) => (
          <div key={promo.title}>
            {index > 0 && <Spacing size={2} />}
            <PromoListItem {...promo} index={index} maxIndex={VANTALS_PDP_PROMO_COUNT} />
          </div>
        ))}
      </NarrationContext>
    </>
  )
}

function Heroes() {
  const { t } = useLocalization('VantalsPDPScreen')
  // The flag's hook stands on the left of &&, so it runs on every render; only the second picture
  // and the spacing after it depend on its result.
  return (
    <>
      <Spacing size={2} />
      <Hero
        header={t('.hero.content.header')}
        title={t('.hero.content.title')}
        text={t('.hero.content.text')}
        image={contentPicture}
      />
      <Spacing size={2} />
      {useFeatureFlag(FeatureFlag.HasVantalsStoriesEnabled) && (
        <>
          <Hero
            header={t('.hero.perks.header')}
            title={t('.hero.perks.title')}
            text={t('.hero.perks.text')}
            image={perksPicture}
          />
          <Spacing size={2} />
        </>
      )}
    </>
  )
}

/** In rem. So narrow, the large pictures would push the words apart. */
const NARROW_WIDTH = 70

/**
 * Narrows the image to a plain string, so that it can be swapped for '' without first being
 * unwrapped. Header, title and text go through untouched.
 */
function Hero({ image, ...texts }: HeroItemProps & { image: string }) {
  // As a facet, it lets the picture change when the window crosses the limit while the words stay
  // as they are.
  const isNarrow = useIsWindowNarrowFacet(NARROW_WIDTH)
  return (
    <HeroItem
      {...texts}
      image={useFacetMap((isNarrow) => (isNarrow ? '' : image), [image], [isNarrow])}
    />
  )
}
