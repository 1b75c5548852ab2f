import { useLocalization } from '@pallix/localization'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { worldEditorFacet } from '@vanilla/engine'
import { useNotify } from '../../../hooks'

type WorldNotice =
  | '.notificationToasts.saved'
  | '.notificationToasts.duplicated'
  | '.notificationToasts.deleted'
  | '.notificationToasts.worldConverted'
  | '.clearPlayerDataToast'

/** Tells the player what has been done with the world, which has the name that stands in the settings. */
export function useNotifyOfWorld() {
  const { t } = useLocalization('EditWorld')
  const notify = useNotify()
  return useFacetCallback(
    ({ worldData }) =>
      (notice: WorldNotice, name = worldData.general.worldName) =>
        notify(t(notice, [`"${name}"`])),
    [notify, t],
    [useSharedFacet(worldEditorFacet)],
  )
}
