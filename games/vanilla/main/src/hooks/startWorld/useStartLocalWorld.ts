import { deviceInformationFacet, withPatience } from '@pallix/engine'
import { slice } from '@pallix/gameface-hacks'
import { useRouteIsActive } from '@pallix/router'
import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine, type FacetSteps } from '@pallix/vessa/useFacetCoroutine'
import {
  AsyncStatefulFunctionState,
  BackupResult,
  notificationOptionsFacet,
  StartLocalWorldResult,
  worldPackagesFacet,
  worldStartupFacet,
  type WorldPackagesFacet,
  type WorldStartupFacet,
} from '@vanilla/engine'
import { useCallback } from 'react'
import { ResourcePacksDownloadModal } from '../../components/PackDownloadModals'
import { useAskForPackSizes } from '../useAskForPackSizes'
import { useFormatBytes } from '../useFormatBytes'
import { useStaying } from '../useStaying'
import { useAskAboutWorld } from './useAskAboutWorld'

const { RUNNING, DONE, CANCELLED } = FacetTaskState

/** Starts one of the player's own worlds, without any of the questions that may come before. */
export function useStartLocalWorld(): (worldId: string) => Promise<void> {
  const startWorld = useStartSteps()
  return useFacetCoroutine(
    (startup, packages) => (worldId) => startWorld(startup, packages, worldId),
    [startWorld],
    [useSharedFacet(worldStartupFacet), useSharedFacet(worldPackagesFacet)],
  )
}

/**
 * The steps of a start, which last until the world covers the screen. Where packs are missing the
 * player is asked whether to fetch them; every other failure is left to the screen.
 */
export function useStartSteps() {
  const showDownloadQuestion = ResourcePacksDownloadModal.useShowModal()
  const availableSize = useFreeStorage()
  const hideOldWorldsWarning = useHideOldWorldsWarning()
  const askForPackSizes = useAskForPackSizes()
  const { copying, opening, downloading } = useTaskStates()
  const ask = useAskAboutWorld()
  const staying = useStaying()

  return useCallback(
    function* (
      startup: WorldStartupFacet,
      packages: WorldPackagesFacet,
      worldId: string,
      isCopyWanted = false,
    ): FacetSteps {
      hideOldWorldsWarning()
      if (isCopyWanted) {
        // The game starts the world itself, once there is a copy.
        startup.backupThenStartLocalWorld.run(worldId)
        yield copying
      } else {
        startup.startLocalWorld(worldId)
      }

      if (startup.startLocalWorldResult === StartLocalWorldResult.MissingDlcDependencies) {
        // Read now: the records are the game's, and the player takes their time to answer.
        const packs = slice(startup.missingPacksToStart).map(({ id, name }) => ({ id, name }))
        const packIds = packs.map(({ id }) => id)
        startup.clearStartLocalWorldResult()

        const packSizes = yield* askForPackSizes(packages, packIds, worldId)
        yield ask((onAccept, onClose) =>
          showDownloadQuestion({
            ...{ worldId, packIds, packSizes, availableSize, onAccept, onClose },
            packNames: packs.map(({ name }) => name),
          }),
        )

        packages.downloadPacks(worldId, packIds)
        yield downloading
        // What the finished download has left would keep its modal up.
        packages.cancelPackDownload()
        yield staying
        startup.startLocalWorld(worldId)
      }
      yield withPatience(opening)
    },
    [
      hideOldWorldsWarning,
      copying,
      askForPackSizes,
      showDownloadQuestion,
      availableSize,
      downloading,
      opening,
      ask,
      staying,
    ],
  )
}

/** How far the game is with what it does for a start. */
function useTaskStates() {
  const startup = useSharedFacet(worldStartupFacet)
  const packages = useSharedFacet(worldPackagesFacet)
  const isActive = useRouteIsActive()
  return {
    copying: useFacetMap(
      ({ backupThenStartLocalWorld: { state, result } }) => {
        if (state === AsyncStatefulFunctionState.InProgress) return RUNNING
        return result?.backupResult === BackupResult.Ok ? DONE : CANCELLED
      },
      [],
      [startup],
    ),
    /** Until the world covers the screen, or the game takes back that it could start it. */
    opening: useFacetMap(
      ({ startLocalWorldResult }, isActive) =>
        isActive && startLocalWorldResult === StartLocalWorldResult.Ok ? RUNNING : DONE,
      [],
      [startup, isActive],
    ),
    downloading: useFacetMap(({ packDownloadTaskState }) => packDownloadTaskState, [], [packages]),
  }
}

/** Whoever plays has found their worlds, and no longer needs to hear where old ones may be. */
const useHideOldWorldsWarning = () =>
  useFacetCallback(
    (notifications) => () => void (notifications.doNotShowOldWorldsWarning = true),
    [],
    [useSharedFacet(notificationOptionsFacet)],
  )

function useFreeStorage(): Facet<string> {
  const formatBytes = useFormatBytes()
  return useFacetMap(
    ({ storageSize, storageUsed }) => formatBytes(Math.max(0, storageSize - storageUsed)),
    [formatBytes],
    [useSharedFacet(deviceInformationFacet)],
  )
}
