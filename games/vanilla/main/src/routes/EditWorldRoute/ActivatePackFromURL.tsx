/*
 * Activates the add-on of a link in the given world and tells the player how it went.
 * useActivatePackOfLink calls `activate` with the pack's id, and the world's packs being
 * initialized is the condition it is given. The component draws nothing itself: a failure opens a
 * modal, a success a notice.
 */
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { PackType, useLocalization, worldPackagesFacet } from '@vanilla/engine'
import { useActivatePackOfLink } from '../../components/WorldSettings'
import { ResourcePacksErrorModal } from '../../components/WorldSettings/modals'
import { useNotify } from '../../hooks'
import { getActivePackName } from './usePackActions'

/** The game sends players here with an add-on that they want in their world. */
export function ActivatePackFromURL({ worldId }: { worldId: string }) {
  const { t } = useLocalization('EditWorld')
  const packages = useSharedFacet(worldPackagesFacet)
  const showError = ResourcePacksErrorModal.useShowModal()
  const notify = useNotify()
  const activate = useFacetCallback(
    (packages) => (packId: string) => {
      const errorCode = packages.activatePack(worldId, packId, PackType.Behavior, true)
      // Null and undefined both mean success; any other code, even 0, shows the error and skips
      // the notice.
      if (errorCode != null) return showError({ errorCode })
      const name = getActivePackName(packages.worldPacksData, packId)
      notify(t('.notificationToasts.addonPackActivated', [name]))
    },
    [worldId, showError, notify, t],
    [packages],
  )
  useActivatePackOfLink(
    activate,
    useFacetMap(({ isInitialized }) => isInitialized, [], [packages]),
  )
  return null
}
