import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage, type EmptyStateMessageProps } from '@pallix/ui'
import small from '../../images/messages/no-internet-small.png'
import large from '../../images/messages/no-internet.png'
import { useMessageArt } from '../messageArt'

export interface NoInternetMessageProps extends Pick<
  EmptyStateMessageProps,
  'text' | 'buttons' | 'borderless'
> {
  title?: string
  /** Keeps the picture small in a wide window too. */
  disableResize?: boolean
}

/** Stands in place of what a screen could show if the device were online. */
export function NoInternetMessage({
  title,
  text,
  buttons,
  borderless,
  disableResize = false,
}: NoInternetMessageProps) {
  const { t } = useLocalization('PlayScreen.noInternetMessage')
  const art = useMessageArt({ large, small }, disableResize)
  return (
    <>
      <EmptyStateMessage
        title={title || t('.title')}
        text={text}
        buttons={buttons}
        borderless={borderless}
        {...art}
      />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}
