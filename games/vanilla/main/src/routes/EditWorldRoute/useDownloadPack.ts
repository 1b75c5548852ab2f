import { deviceInformationFacet } from '@pallix/engine'
import { useIsAnyModalVisible } from '@pallix/ui'
import { flushEffects, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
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
  const isAsked = useIsAnyModalVisible()
  const otherQuestion = useFacetMap(
    (isAsked) => (isAsked ? FacetTaskState.RUNNING : FacetTaskState.DONE),
    [],
    [isAsked],
  )
  const showOffer = ResourcePacksDownloadAndActivateModal.useShowModal()
  return useFacetCoroutine(
    (packages) =>
      function* (packId: string, packName: Facet<string>, onOffer: () => void) {
        const packSize = yield* askForPackSizes(packages, [packId], worldId)
        // The game knows one pack at a time that is asked about.
        while (isAsked.get() === true) {
          yield otherQuestion
          // The answer can lead to the next question about that pack, which counts from its effects on.
          flushEffects()
        }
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
