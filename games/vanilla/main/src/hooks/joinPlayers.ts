import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { inGameFacet, networkWorldJoinerFacet, type PlayerCurrentGame } from '@vanilla/engine'
import { useActOnce } from './useActOnce'

/**
 * Joins a world of the local network. Each has a flow of its own: one that does not answer keeps nobody
 * from joining another. The game itself tells the player what went wrong.
 */
export function useJoinLanWorldCallback(): (worldId: string) => Promise<void> {
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const taskState = useFacetMap((joiner) => joiner.joinLANServerTaskState, [], [joiner])
  return useFacetCoroutine(
    (joiner) =>
      function* (worldId) {
        joiner.joinLanServer(worldId)
        yield taskState
        joiner.clearJoinLANServerTaskState()
      },
    [taskState],
    [joiner],
    (worldId) => worldId,
  )
}

/** Joins the world that a friend plays in. A failure stays in the joiner, for whoever shows it. */
export function useJoinFriendServerCallback(serverId: Facet<string>) {
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const taskState = useFacetMap((joiner) => joiner.joinFriendServerState, [], [joiner])
  return useFacetCoroutine(
    (joiner, serverId) =>
      function* () {
        joiner.joinFriendServer(serverId)
        yield taskState
        joiner.clearJoinFriendServerTaskState()
      },
    [taskState],
    [joiner, serverId],
  )
}

/** The id is the handle that a player's current game is joined by. The game shows nothing of it. */
export function useJoinFriendServerByInviteCallback(joinHandleId: Facet<string>) {
  const joinOnce = useActOnce()
  return useFacetCallback(
    (joiner, joinHandleId) => () => joinOnce(() => joiner.joinFriendServerByInvite(joinHandleId)),
    [joinOnce],
    [useSharedFacet(networkWorldJoinerFacet), joinHandleId],
  )
}

/**
 * Joins a player's game, but has those warned who would end the game of others by leaving their own.
 */
export function useJoinFriendServerWithWarningCallback(
  gameToJoin: Facet<Pick<PlayerCurrentGame, 'joinHandleId'>>,
  onShowJoinWarning: () => void,
) {
  const join = useJoinFriendServerByInviteCallback(
    useFacetMap(({ joinHandleId }) => joinHandleId, [], [gameToJoin]),
  )
  return useFacetCallback(
    ({ isInGame, isInMultiplayerSession, isHosting }) =>
      () => {
        if (isInGame && isInMultiplayerSession && isHosting) onShowJoinWarning()
        else join()
      },
    [onShowJoinWarning, join],
    [useSharedFacet(inGameFacet)],
  )
}
