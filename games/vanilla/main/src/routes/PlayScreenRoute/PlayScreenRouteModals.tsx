import { AsyncStatefulFunctionState, worldTransferFacet } from '@vanilla/engine'
import { MountWhile } from '../../components/MountWhile'
import { PackDownloads } from '../../components/PackDownloadModals'
import {
  hasEndedQuietly,
  ImportWorldErrorModal,
  ImportWorldProgressModal,
} from './ImportWorldModals'
import { Modals } from './modals'

/**
 * What the game is busy with for the player and what it could not do, over whichever tab shows. The
 * last one lies on top.
 */
export function PlayScreenRouteModals() {
  return (
    <>
      <Modals />
      <PackDownloads />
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
