import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldPackagesFacet } from '@vanilla/engine'
import { ResourcePacksDownloadAndActivateModal } from '../../components/WorldSettings/modals'
import { useAskForPackSizes, useFormatBytes } from '../../hooks'

/**
 * Offers a pack that is not on the device yet, and fetches it if the player agrees. `onOffer` hears when
 * the question comes, which can take a while.
 */
export function useDownloadPack(worldId: string, activate: (packId: string) => void) {
  const packages = useSharedFacet(worldPackagesFacet)
  const downloadState = useFacetMap(
    ({ packDownloadTaskState }) => packDownloadTaskState,
    [],
    [packages],
  )
  const download = useFacetCoroutine(
    (packages) =>
      function* (packId: string) {
        packages.downloadPacks(worldId, [packId])
        yield downloadState
        // What the finished download has left would keep its modal up.
        packages.cancelPackDownload()
        activate(packId)
      },
    [],
    [packages],
  )

  const device = useSharedFacet(deviceInformationFacet)
  const formatBytes = useFormatBytes()
  const supportsSizeQuery = useFacetMap(({ supportsSizeQuery }) => supportsSizeQuery, [], [device])
  const availableSize = useFacetMap(
    ({ storageAvailableSize }) => formatBytes(storageAvailableSize),
    [formatBytes],
    [device],
  )
  const askForPackSizes = useAskForPackSizes()
  const showOffer = ResourcePacksDownloadAndActivateModal.useShowModal()
  return useFacetCoroutine(
    (packages) =>
      function* (packId: string, packName: Facet<string>, onOffer: () => void) {
        const packSize = yield* askForPackSizes(packages, [packId], worldId)
        onOffer()
        showOffer({
          packId,
          packName,
          packSize,
          supportsSizeQuery,
          availableSize,
          onAccept: (packId) => void download(packId),
        })
      },
    [],
    [packages],
  )
}
