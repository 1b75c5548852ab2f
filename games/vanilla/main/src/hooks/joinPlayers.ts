import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { inGameFacet, networkWorldJoinerFacet, type PlayerCurrentGame } from '@vanilla/engine'
import { useActOnce } from './useActOnce'
import { useJoin } from './useJoin'

/** Joins a world of the local network. The game itself tells the player what went wrong. */
export const useJoinLanWorldCallback = () => useJoin('lan')

/** Joins the world that a friend plays in. */
export function useJoinFriendServerCallback(serverId: Facet<string>) {
  const join = useJoin('friend')
  return useFacetCallback((serverId) => () => join(serverId), [join], [serverId])
}

/** The id is the handle that a player's current game is joined by. The game shows nothing of it. */
export function useJoinFriendServerByInviteCallback(joinHandleId: Facet<string>) {
  const joinOnce = useActOnce()
  return useFacetCallback(
    (joiner, joinHandleId) => () => {
      // The player can have stopped playing while a question was open.
      if (joinHandleId) joinOnce(() => joiner.joinFriendServerByInvite(joinHandleId))
    },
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
