/*
 * Shows a scrollable message with artwork and one button that opens the guide to preproduction
 * access in the browser link helper. Nothing here checks whether the account has access; whoever
 * mounts it has made that choice.
 */
import { useMemo } from 'react'
import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import { WebBrowserLink } from '@vanilla/engine'
import { useMessageArt } from '../../../components/messageArt'
import { useOpenLink } from '../../../hooks'
import small from '../../../images/vantals/preproduction-access-art-vantals-small.png'
import large from '../../../images/vantals/preproduction-access-art-vantals.png'

export interface PreproductionVantalsAccessMessageProps {
  /**
   * Handed on to the scroll view as it is, and may be left out when there is nothing to wait for.
   */
  isLoading?: Facet<boolean>
}

/** For testers of the service whose account has not been let in yet. */
export function PreproductionVantalsAccessMessage({
  isLoading,
}: PreproductionVantalsAccessMessageProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  const openGuide = useOpenLink(WebBrowserLink.PreproductionVantalsGuide)
  // Memoised so that the list keeps its identity between renders and is rebuilt only when the
  // translations or the link callback change.
  const buttons = useMemo(
    () => [
      {
        text: t('.preproductionAccess.buttonText'),
        inputLegend: t('.helpButton'),
        imgSrc: IconExternalLink.imgSrc,
        onClick: openGuide,
      },
    ],
    [t, openGuide],
  )
  return (
    <ScrollView floating loading={isLoading}>
      <Spacing size={2} />
      <EmptyStateMessage
        title={t('.preproductionAccess.title')}
        text={t('.preproductionAccess.message')}
        buttons={buttons}
        {...useMessageArt({ large, small })}
      />
      <Spacing size={3} />
    </ScrollView>
  )
}
