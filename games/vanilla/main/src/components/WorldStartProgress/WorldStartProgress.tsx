/*
 * Turns the state of two engine facets into modals: worldCloudSyncFacet for fetching a world,
 * worldStartupFacet for copying it. It holds no state and starts nothing itself. Each MountWhile
 * pairs a condition with one modal, and the failure modals reset the state that their condition
 * reads.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  AsyncStatefulFunctionState,
  BackupResult,
  worldCloudSyncFacet,
  worldStartupFacet,
} from '@vanilla/engine'
import { MountWhile } from '../MountWhile'
import { CopyingWorldModal, InsufficientDiskSpaceModal, UnknownErrorModal } from './BackupModals'
import { CloudSyncWorldConnectionErrorModal, CloudSyncWorldProgressModal } from './CloudSyncModals'

/** What comes before the start of a world and takes the game a while: fetching it, or copying it. */
export function WorldStartProgress() {
  // The conditions on one facet's task state or result exclude each other, but the two facets are
  // judged separately. A backup result is absent at times, hence the optional chaining. Results
  // other than the three named here bring up no modal, so a new kind of failure needs a condition
  // of its own.
  return (
    <>
      <MountWhile
        game={worldCloudSyncFacet}
        holds={({ syncWorldTaskState }) => syncWorldTaskState === FacetTaskState.RUNNING}
      >
        <CloudSyncWorldProgressModal.Component />
      </MountWhile>
      <MountWhile
        game={worldCloudSyncFacet}
        holds={({ syncWorldTaskState }) => syncWorldTaskState === FacetTaskState.FAILED}
      >
        <CloudSyncWorldConnectionErrorModal.Component />
      </MountWhile>
      <MountWhile
        game={worldStartupFacet}
        holds={({ backupThenStartLocalWorld: { state } }) =>
          state === AsyncStatefulFunctionState.InProgress
        }
      >
        <CopyingWorldModal.Component />
      </MountWhile>
      <MountWhile
        game={worldStartupFacet}
        holds={({ backupThenStartLocalWorld: { result } }) =>
          result?.backupResult === BackupResult.InsufficientDiskSpace
        }
      >
        <InsufficientDiskSpaceModal.Component />
      </MountWhile>
      <MountWhile
        game={worldStartupFacet}
        holds={({ backupThenStartLocalWorld: { result } }) =>
          result?.backupResult === BackupResult.IncorrectWorldId ||
          result?.backupResult === BackupResult.UnknownError
        }
      >
        <UnknownErrorModal.Component />
      </MountWhile>
    </>
  )
}
