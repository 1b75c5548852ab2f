import { useLocalization } from '@pallix/localization'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { notificationsFacet, worldEditorFacet } from '@vanilla/engine'

type WorldNotice =
  | '.notificationToasts.saved'
  | '.notificationToasts.duplicated'
  | '.notificationToasts.deleted'
  | '.notificationToasts.worldConverted'
  | '.clearPlayerDataToast'

/** Tells the player what has been done with the world. */
export function useNotifyOfWorld() {
  const { t } = useLocalization('EditWorld')
  return useFacetCallback(
    (notifications, { worldData }) =>
      (notice: WorldNotice) =>
        notifications.queueSnackbar(t(notice, [`"${worldData.general.worldName}"`])),
    [t],
    [useSharedFacet(notificationsFacet), useSharedFacet(worldEditorFacet)],
  )
}
