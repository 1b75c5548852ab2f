/*
 * Shows the questions and answers about the service, and a spinner to put in their place. FAQ
 * reads both subscription prices from the shared plans facet, builds the list of entries with them
 * and gives each entry to an accordion. LoadingFAQ needs no data, and its user decides which of
 * the two is mounted.
 */
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { ListHeader } from '@pallix/ui'
import { Spacing, Spinner } from '@pallix/ui-primitive'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { vantalsPDPFacet } from '@vanilla/engine'
import { clsx } from 'clsx'
import { VantalsPDPFAQAccordion, type FAQEntry } from './VantalsPDPFAQAccordion'
import styles from './VantalsPDP.module.css'

/** Stands in for the questions while the prices are on their way. */
export function LoadingFAQ() {
  const { neutral, neutral80 } = useSemanticColors()
  return (
    <>
      <div className={clsx(styles.loading, neutral.border.base, neutral80.overlay.base)}>
        <Spinner />
      </div>
      <Spacing size={2} />
    </>
  )
}

/** What players ask about the service. */
export function FAQ({ screenAnalyticsId }: { screenAnalyticsId: string }) {
  const { t } = useLocalization('VantalsPDPScreen')
  const plans = useSharedFacet(vantalsPDPFacet)
  // Unwrapped to a plain value, since the price is put into a translated text and also decides
  // which entries exist.
  const corePrice = useFacetUnwrap(
    useFacetMap(({ coreSubscriptionPrice }) => coreSubscriptionPrice, [], [plans]),
  )
  const plusPrice = useFacetUnwrap(
    useFacetMap(({ plusSubscriptionPrice }) => plusSubscriptionPrice, [], [plans]),
  )
  // NO_VALUE means that the facet has delivered nothing yet, which is not the same as an empty
  // price: that one gets past here and only drops the question about cost. The return stands below
  // the hooks, which have to run on every render.
  if (corePrice === NO_VALUE || plusPrice === NO_VALUE) return null

  const cost: FAQEntry = {
    title: t('.FAQ.Cost.title'),
    text: [
      t('.FAQ.Cost.description1'),
      t('.FAQ.Cost.description2', [corePrice]),
      t('.FAQ.Cost.description3', [plusPrice]),
    ],
  }
  // Six entries with both prices, five if either is empty. Each accordion is told its index and
  // the length of this finished list, so the count is right in both cases.
  const entries: FAQEntry[] = [
    { title: t('.FAQ.Vantals.title'), text: [t('.FAQ.Vantals.description')] },
    { title: t('.FAQ.PersonalServer.title'), text: [t('.FAQ.PersonalServer.description')] },
    ...(corePrice && plusPrice ? [cost] : []),
    { title: t('.FAQ.Friends.title'), text: [t('.FAQ.Friends.description')] },
    { title: t('.FAQ.Expiry.title'), text: [t('.FAQ.Expiry.description')] },
    { title: t('.FAQ.HowMany.title'), text: [t('.FAQ.HowMany.description')] },
  ]
  return (
    <>
      <ListHeader role="primary" label={t('.FAQ.header')} />
      <NarrationContext text={t('.FAQ.header')}>
        {entries.map((entry, index) => (
          <VantalsPDPFAQAccordion
            key={entry.title}
            data={entry}
            index={index}
            length={entries.length}
            screenAnalyticsId={screenAnalyticsId}
          />
        ))}
      </NarrationContext>
    </>
  )
}
