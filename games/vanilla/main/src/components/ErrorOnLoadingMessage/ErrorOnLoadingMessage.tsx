import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage } from '@pallix/ui'
import small from '../../images/messages/error-small.png'
import large from '../../images/messages/error.png'
import { useMessageArt } from '../messageArt'

export interface ErrorOnLoadingMessageProps {
  /** The title of what could not be loaded. */
  tab: string
  borderless?: boolean
}

/** Stands in place of a list that failed to load or took too long. */
export function ErrorOnLoadingMessage({ tab, borderless = false }: ErrorOnLoadingMessageProps) {
  const { t } = useLocalization('PlayScreen')
  return (
    <>
      <EmptyStateMessage
        title={t('.errorOnLoadingTitle', [tab])}
        text={t('.errorOnLoadingText')}
        borderless={borderless}
        {...useMessageArt({ large, small }, borderless)}
      />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}
