import {
  JoinServerWorldResult,
  networkWorldJoinerFacet,
  StartLocalWorldResult,
  worldStartupFacet,
} from '@vanilla/engine'
import { MountWhile } from '../../../components/MountWhile'
import { UnexpectedLaunchErrorModal } from '../../../components/UnexpectedLaunchErrorModal'
import { WorldStartProgress } from '../../../components/WorldStartProgress'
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
      <WorldStartProgress />
      <MountWhile
        game={networkWorldJoinerFacet}
        holds={({ joinFriendServerResult }) => !quietJoinResults.includes(joinFriendServerResult)}
      >
        <JoinFriendServerErrorModal.Component />
      </MountWhile>
    </>
  )
}
