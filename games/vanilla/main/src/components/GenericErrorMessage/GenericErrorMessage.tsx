import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage } from '@pallix/ui'
import small from '../../images/messages/generic-error-art-small.png'
import large from '../../images/messages/generic-error-art.png'
import { useMessageArt, type MessageArt } from '../messageArt'

const art: MessageArt = { large, small, format: 'framed' }

export interface GenericErrorMessageProps {
  /** Where the message stands, which words it. */
  context: 'vantals' | 'vantalDetails' | 'servers'
}

/** Stands in place of what the game should have sent by now. */
export function GenericErrorMessage({ context }: GenericErrorMessageProps) {
  const { t } = useLocalization(`PlayScreen.genericError.${context}`)
  return (
    <>
      <EmptyStateMessage title={t('.title')} text={t('.description')} {...useMessageArt(art)} />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}
