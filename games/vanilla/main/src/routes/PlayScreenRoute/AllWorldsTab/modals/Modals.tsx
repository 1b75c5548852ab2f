/*
 * Ties the state of three engine facets, for starting a world, syncing it with the cloud and
 * joining a friend's server, to the modals that report on them. Each MountWhile gets one facet and
 * a predicate that decides from its value whether the modal is up. No state is kept here, so what
 * shows follows entirely from those facets. For a start with a backup, the state field drives the
 * copying modal and the result field the failure modals.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  AsyncStatefulFunctionState,
  BackupResult,
  JoinServerWorldResult,
  networkWorldJoinerFacet,
  StartLocalWorldResult,
  worldCloudSyncFacet,
  worldStartupFacet,
} from '@vanilla/engine'
import { MountWhile } from '../../../../components/MountWhile'
import { UnexpectedLaunchErrorModal } from '../../../../components/UnexpectedLaunchErrorModal'
import { CopyingWorldModal, InsufficientDiskSpaceModal, UnknownErrorModal } from './BackupModals'
import { CloudSyncWorldConnectionErrorModal, CloudSyncWorldProgressModal } from './CloudSyncModals'
import { JoinFriendServerErrorModal } from './JoinFriendServerErrorModal'

/** These need no word here: the game speaks for itself. */
const quietJoinResults: readonly (JoinServerWorldResult | null | undefined)[] = [
  null,
  undefined,
  JoinServerWorldResult.OK,
  JoinServerWorldResult.UserBannedError,
  JoinServerWorldResult.NoInternetError,
]

/**
 * What has become of a start or of joining a friend. Each modal is up while the game says so, and
 * closing one only clears what the game says. The one that came last lies on top.
 */
export function Modals() {
  // The order of the siblings is a plain list and no predicate looks at another modal, so several
  // can hold at once. RUNNING and FAILED exclude each other, as they are values of the same field.
  // While a backup has no result, the optional chaining gives undefined, which matches no
  // BackupResult. Backup failures are matched by name, so a new one shows nothing until a
  // predicate names it; a join result shows the error modal unless quietJoinResults lists it.
  return (
    <>
      <MountWhile
        game={worldStartupFacet}
        holds={({ startLocalWorldResult }) =>
          startLocalWorldResult === StartLocalWorldResult.WorldNotInLevelList
        }
      >
        <UnexpectedLaunchErrorModal.Component />
      </MountWhile>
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
      <MountWhile
        game={networkWorldJoinerFacet}
        holds={({ joinFriendServerResult }) => !quietJoinResults.includes(joinFriendServerResult)}
      >
        <JoinFriendServerErrorModal.Component />
      </MountWhile>
    </>
  )
}
