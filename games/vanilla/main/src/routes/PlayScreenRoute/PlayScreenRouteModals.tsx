import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  AsyncStatefulFunctionState,
  PackDownloadStatus,
  worldPackagesFacet,
  worldTransferFacet,
} from '@vanilla/engine'
import { MountWhile } from '../../components/MountWhile'
import {
  ResourcePacksDownloadErrorModal,
  ResourcePacksDownloadProgressModal,
} from '../../components/PackDownloadModals'
import {
  hasEndedQuietly,
  ImportWorldErrorModal,
  ImportWorldProgressModal,
} from './ImportWorldModals'

/** What the game is busy with for the player, over whichever tab shows. The last one lies on top. */
export function PlayScreenRouteModals() {
  return (
    <>
      <MountWhile
        game={worldPackagesFacet}
        holds={({ packDownloadTaskState: state }) =>
          state !== FacetTaskState.IDLE && state !== FacetTaskState.FAILED
        }
      >
        <PackDownloadProgress />
      </MountWhile>
      <MountWhile
        game={worldPackagesFacet}
        holds={({ packDownloadTaskState }) => packDownloadTaskState === FacetTaskState.FAILED}
      >
        <ResourcePacksDownloadErrorModal.Component />
      </MountWhile>
      <MountWhile
        game={worldTransferFacet}
        // While the player still chooses a file there is no progress.
        holds={({ importWorld: { state, progress } }) =>
          state === AsyncStatefulFunctionState.InProgress && (progress ?? 0) > 0
        }
      >
        <ImportWorldProgressModal.Component />
      </MountWhile>
      <MountWhile
        game={worldTransferFacet}
        holds={({ importWorld: { result } }) => result != null && !hasEndedQuietly(result)}
      >
        <ImportWorldErrorModal.Component />
      </MountWhile>
    </>
  )
}

function PackDownloadProgress() {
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
      onCancel={useFacetCallback((packages) => () => packages.cancelPackDownload(), [], [packages])}
    />
  )
}
