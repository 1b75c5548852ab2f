import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import noInternet from '../../images/messages/no-internet-small.png'
import { useVantalsEmptyStateImageClass } from '../messageArt'

/** Stands in place of what a stories screen shows while the device is online. */
export function StoriesNoInternetMessage() {
  const { t } = useLocalization('VantalsStories')
  return (
    <EmptyStateMessage
      title={t('.messages.title')}
      text={t('.messages.noInternetBody')}
      imgSrc={noInternet}
      imgClass={useVantalsEmptyStateImageClass()}
    />
  )
}
