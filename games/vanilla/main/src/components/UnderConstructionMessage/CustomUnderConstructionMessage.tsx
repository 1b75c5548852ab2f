/*
 * Fills a tab with a message and two buttons, one for feedback and one for opting out. Both
 * buttons act on the same tab value, and the art is turned into props of the message by
 * useMessageArt. Text and loading state may be plain values or facets, and the spinner belongs to
 * the scroll view around the message.
 */
import { useMemo } from 'react'
import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { useOpenFeedbackPage, useOptOut } from '@vanilla/ui'
import { useMessageArt, type MessageArt } from '../messageArt'

export interface CustomUnderConstructionMessageProps {
  art: MessageArt
  /** Which tab feedback is about, and which the older play screen opens with. */
  tab: 'servers' | 'all'
  /**
   * The default message comes in only when this prop itself is left out; a facet counts as given,
   * whatever it holds at the moment.
   */
  text?: FacetProp<string>
  isLoading?: FacetProp<boolean>
}

/** Stands in place of a tab that is still being built. */
export function CustomUnderConstructionMessage({
  art,
  tab,
  text,
  isLoading,
}: CustomUnderConstructionMessageProps) {
  const { t } = useLocalization('PlayScreen')
  const openFeedback = useOpenFeedbackPage(tab)
  const optOut = useOptOut(tab)
  // Memoized so that the message gets the same array until the language function or one of the two
  // handlers changes.
  const buttons = useMemo(
    () => [
      { text: t('.feedbackButton'), imgSrc: IconExternalLink.imgSrc, onClick: openFeedback },
      { text: t('.optOutButton'), onClick: optOut },
    ],
    [t, openFeedback, optOut],
  )
  return (
    <ScrollView floating loading={isLoading}>
      <Spacing size={2} />
      <EmptyStateMessage
        title={t('.underConstructionTitle')}
        text={text ?? t('.underConstructionMessage')}
        buttons={buttons}
        {...useMessageArt(art)}
      />
      <Spacing size={3} />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </ScrollView>
  )
}
