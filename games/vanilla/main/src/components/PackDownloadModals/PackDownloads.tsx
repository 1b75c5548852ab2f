/*
 * Mounts a progress dialog or an error dialog, depending on what the game's facet says about its
 * pack download. Both conditions read the same facet, and the progress one requires that the
 * failure one doesn't hold, so the two dialogs exclude each other. An idle task without an error
 * shows neither. No state is kept here: cancelling is passed to the game, and the dialogs follow
 * the facet.
 */
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { PackDownloadStatus, worldPackagesFacet, type WorldPackagesFacet } from '@vanilla/engine'
import { useClear } from '../../hooks'
import { MountWhile } from '../MountWhile'
import { ResourcePacksDownloadErrorModal } from './ResourcePacksDownloadErrorModal'
import { ResourcePacksDownloadProgressModal } from './ResourcePacksDownloadProgressModal'

/**
 * Either sign is enough, so an error counts even while the task state isn't `FAILED`. The loose
 * comparison covers `null` and `undefined`, but would still count an error whose value is 0.
 */
export const hasPackDownloadFailed = ({
  packDownloadTaskState,
  packDownloadError,
}: WorldPackagesFacet) =>
  packDownloadTaskState === FacetTaskState.FAILED || packDownloadError != null

/** Shows how far the game is with the packs that it fetches, and when it could not. */
export function PackDownloads() {
  return (
    <>
      <MountWhile
        game={worldPackagesFacet}
        holds={(packages) =>
          packages.packDownloadTaskState !== FacetTaskState.IDLE && !hasPackDownloadFailed(packages)
        }
      >
        <Progress />
      </MountWhile>
      <MountWhile game={worldPackagesFacet} holds={hasPackDownloadFailed}>
        <ResourcePacksDownloadErrorModal.Component />
      </MountWhile>
    </>
  )
}

function Progress() {
  const packages = useSharedFacet(worldPackagesFacet)
  return (
    <ResourcePacksDownloadProgressModal.Component
      title={useFacetMap(({ packDownloadName }) => packDownloadName, [], [packages])}
      percentage={useFacetMap(({ packDownloadProgress }) => packDownloadProgress, [], [packages])}
      isImportingPack={useFacetMap(
        // Or nobody could close what the game has given up in the middle.
        ({ packDownloadStatus, packDownloadTaskState }) =>
          packDownloadStatus === PackDownloadStatus.Importing &&
          packDownloadTaskState === FacetTaskState.RUNNING,
        [],
        [packages],
      )}
      onCancel={useClear(worldPackagesFacet, (packages) => packages.cancelPackDownload())}
    />
  )
}
