/*
 * Loads the message whose id is in the route and decides whether it can be shown.
 * `AnnouncementWithId` turns the loading state and the template checks into one `problem`: no
 * value while loading, null when the message can be shown, otherwise the key of an error text.
 * From that it draws nothing, the `Announcement` or an `ErrorModal`.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet, With } from '@pallix/vessa'
import { messageDetailSelector } from '@vanilla/engine'
import { MessageModal } from '../../components/MessageModal'
import { Announcement } from './Announcement'
import { hasRequiredProperties, isTemplateKnown } from './templateCommon'

/** A message of the game's makers that the game lays over whatever the player is looking at. */
export function AnnouncementModalRoute() {
  const id = useFacetUnwrap(useFacetMap(({ id }) => id, [], [useRouteParams<{ id: string }>()]))
  // The key makes React mount afresh for another id, so no component state of the previous message
  // is carried over.
  return id === NO_VALUE ? null : <AnnouncementWithId key={id} id={id} />
}

function AnnouncementWithId({ id }: { id: string }) {
  const details = useSharedFacet(messageDetailSelector(id))
  const problem = useFacetUnwrap(
    useFacetMap(
      ({ isLoaded, message }) => {
        if (!isLoaded) return NO_VALUE
        if (!message) return '.errorNoMessage'
        // Asked before the properties, because `hasRequiredProperties` is false for an unknown
        // template too and would give the less exact error.
        if (!isTemplateKnown(message.template)) return '.errorUnsupportedTemplate'
        return hasRequiredProperties(message) ? null : '.errorInvalidTemplate'
      },
      [],
      [details],
    ),
  )
  const message = useFacetMap(({ message }) => message, [], [details])
  if (problem === NO_VALUE) return null
  if (problem !== null) return <ErrorModal errorMessage={problem} />
  return <With data={message}>{(message) => <Announcement message={message} />}</With>
}

/** Nothing has been shown, so no dismissal is reported. */
function ErrorModal({ errorMessage }: { errorMessage: string }) {
  const { t } = useLocalization('AnnouncementModalRoute')
  const { goBack } = useRouterAPI()
  return (
    <MessageModal
      title={t('.errorTitle')}
      text={t(errorMessage)}
      buttons={[{ label: t('.continue'), inputLegend: t('.confirmInputLegend'), onClick: goBack }]}
    />
  )
}
