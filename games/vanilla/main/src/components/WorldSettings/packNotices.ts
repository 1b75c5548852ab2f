import { find } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { notificationsFacet, type ResourcePack } from '@vanilla/engine'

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

/** The name that the first list with the pack has for it. */
export function getPackName(packId: string, lists: readonly (readonly ResourcePack[])[]) {
  for (const list of lists) {
    const pack = find(list, ({ id }) => id === packId)
    if (pack?.name) return pack.name
  }
  return 'Pack'
}
