import { useLocalization } from '@pallix/localization'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { notificationsFacet } from '@vanilla/engine'

type PackNotice =
  '.notificationToasts.addonPackActivated' | '.notificationToasts.addonPackDeactivated'

/** Tells the player what has become of a pack. */
export function useNotifyOfPack() {
  const { t } = useLocalization('EditWorld')
  return useFacetCallback(
    (notifications) => (notice: PackNotice, packName: string) =>
      notifications.queueSnackbar(t(notice, [packName])),
    [t],
    [useSharedFacet(notificationsFacet)],
  )
}
