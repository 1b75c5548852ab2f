import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { notificationsFacet, PackType, useLocalization, worldPackagesFacet } from '@vanilla/engine'
import { useActivatePackOfLink } from '../../components/WorldSettings'
import { ResourcePacksErrorModal } from '../../components/WorldSettings/modals'
import { getActivePackName } from './usePackActions'

/** The game sends players here with an add-on that they want in their world. */
export function ActivatePackFromURL({ worldId }: { worldId: string }) {
  const { t } = useLocalization('EditWorld')
  const packages = useSharedFacet(worldPackagesFacet)
  const showError = ResourcePacksErrorModal.useShowModal()
  const activate = useFacetCallback(
    (packages, notifications) => (packId: string) => {
      const errorCode = packages.activatePack(worldId, packId, PackType.Behavior, true)
      if (errorCode != null) return showError({ errorCode })
      const name = getActivePackName(packages.worldPacksData, packId)
      notifications.queueSnackbar(t('.notificationToasts.addonPackActivated', [name]))
    },
    [worldId, showError, t],
    [packages, useSharedFacet(notificationsFacet)],
  )
  useActivatePackOfLink(
    activate,
    useFacetMap(({ isInitialized }) => isInitialized, [], [packages]),
  )
  return null
}
