import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage, type EmptyStateMessageProps } from '@pallix/ui'
import art from '../../images/messages/no-internet.png'
import { useMessageArtClass } from '../messageArt'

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
  return (
    <>
      <EmptyStateMessage
        title={title || t('.title')}
        text={text}
        buttons={buttons}
        borderless={borderless}
        imgSrc={art}
        imgClass={useMessageArtClass(disableResize)}
      />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}
