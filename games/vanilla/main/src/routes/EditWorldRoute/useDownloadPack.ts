import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldPackagesFacet } from '@vanilla/engine'
import { ResourcePacksDownloadAndActivateModal } from '../../components/WorldSettings/modals'
import { useFormatBytes } from '../../hooks'

/** Offers a pack that is not on the device yet, and fetches it if the player agrees. */
export function useDownloadPack(worldId: string, activate: (packId: string) => void) {
  const packages = useSharedFacet(worldPackagesFacet)
  const sizesState = useFacetMap(
    ({ lastConsultedPackSizesTaskState }) => lastConsultedPackSizesTaskState,
    [],
    [packages],
  )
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
  const showOffer = ResourcePacksDownloadAndActivateModal.useShowModal()
  return useFacetCoroutine(
    (packages) =>
      function* (packId: string, packName: Facet<string>) {
        packages.getPackSizes([packId], worldId)
        yield sizesState
        const isKnown = packages.lastConsultedPackSizesError == null
        const packSize = isKnown ? packages.lastConsultedPackSizes : ''
        if (isKnown) packages.getPackSizesReset()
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
