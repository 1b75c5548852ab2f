import { useLocalization } from '@pallix/localization'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { notificationsFacet, worldEditorFacet } from '@vanilla/engine'

type WorldNotice =
  | '.notificationToasts.saved'
  | '.notificationToasts.duplicated'
  | '.notificationToasts.deleted'
  | '.notificationToasts.worldConverted'
  | '.clearPlayerDataToast'

/** Tells the player what has been done with the world, which has the name that stands in the settings. */
export function useNotifyOfWorld() {
  const { t } = useLocalization('EditWorld')
  return useFacetCallback(
    (notifications, { worldData }) =>
      (notice: WorldNotice, name = worldData.general.worldName) =>
        notifications.queueSnackbar(t(notice, [`"${name}"`])),
    [t],
    [useSharedFacet(notificationsFacet), useSharedFacet(worldEditorFacet)],
  )
}
