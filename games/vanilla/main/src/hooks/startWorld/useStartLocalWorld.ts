import { deviceInformationFacet } from '@pallix/engine'
import { map, slice } from '@pallix/gameface-hacks'
import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import {
  notificationOptionsFacet,
  StartLocalWorldResult,
  worldPackagesFacet,
  worldStartupFacet,
  type WorldStartupFacet,
} from '@vanilla/engine'
import { ResourcePacksDownloadModal } from '../../components/PackDownloadModals'
import { useFormatBytes } from '../useFormatBytes'

type MissingPacks = WorldStartupFacet['missingPacksToStart']

/**
 * Starts one of the player's own worlds. Where packs are missing the player is asked whether to fetch
 * them, and the world starts after that; every other failure is left to the screen. `onBegin` is called
 * whenever the game is at work from then on.
 */
export function useStartLocalWorld(onBegin: () => void): (worldId: string) => void {
  const offerMissingPacks = useOfferMissingPacks(onBegin)
  return useFacetCallback(
    (startup, notifications) => (worldId: string) => {
      // Whoever plays has found their worlds, and no longer needs to hear where old ones may be.
      notifications.doNotShowOldWorldsWarning = true
      startup.startLocalWorld(worldId)
      const result = startup.startLocalWorldResult
      if (result === StartLocalWorldResult.Ok) onBegin()
      if (result !== StartLocalWorldResult.MissingDlcDependencies) return
      // Read now: the records are the game's, and the player takes their time to answer.
      const packs = slice(startup.missingPacksToStart).map(({ id, name }) => ({ id, name }))
      startup.clearStartLocalWorldResult()
      void offerMissingPacks(worldId, packs)
    },
    [onBegin, offerMissingPacks],
    [useSharedFacet(worldStartupFacet), useSharedFacet(notificationOptionsFacet)],
  )
}

/** Asks the game how large the packs are, and the player whether to fetch them. */
function useOfferMissingPacks(onBegin: () => void) {
  const packages = useSharedFacet(worldPackagesFacet)
  const sizesTaskState = useFacetMap(
    ({ lastConsultedPackSizesTaskState }) => lastConsultedPackSizesTaskState,
    [],
    [packages],
  )
  const showDownloadModal = ResourcePacksDownloadModal.useShowModal()
  const availableSize = useFreeStorage()
  const fetchPacksAndStart = useFetchPacksAndStart()
  return useFacetCoroutine(
    (packages) =>
      function* (worldId: string, packs: MissingPacks) {
        const packIds = map(packs, ({ id }) => id)
        packages.getPackSizes(packIds, worldId)
        yield sizesTaskState
        const isKnown = packages.lastConsultedPackSizesError == null
        const packSizes = isKnown ? packages.lastConsultedPackSizes : ''
        if (isKnown) packages.getPackSizesReset()
        showDownloadModal({
          worldId,
          packIds,
          packNames: map(packs, ({ name }) => name),
          packSizes,
          availableSize,
          onAccept(worldId, packIds) {
            onBegin()
            void fetchPacksAndStart(worldId, packIds)
          },
        })
      },
    [onBegin],
    [packages],
  )
}

function useFetchPacksAndStart() {
  const packages = useSharedFacet(worldPackagesFacet)
  const downloadTaskState = useFacetMap(
    ({ packDownloadTaskState }) => packDownloadTaskState,
    [],
    [packages],
  )
  return useFacetCoroutine(
    (packages, startup) =>
      function* (worldId: string, packIds: readonly string[]) {
        packages.downloadPacks(worldId, packIds)
        yield downloadTaskState
        // What the finished download has left would keep its modal up.
        packages.cancelPackDownload()
        startup.startLocalWorld(worldId)
      },
    [],
    [packages, useSharedFacet(worldStartupFacet)],
  )
}

function useFreeStorage(): Facet<string> {
  const formatBytes = useFormatBytes()
  return useFacetMap(
    ({ storageSize, storageUsed }) => formatBytes(Math.max(0, storageSize - storageUsed)),
    [formatBytes],
    [useSharedFacet(deviceInformationFacet)],
  )
}
