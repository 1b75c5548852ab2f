import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine, type FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { networkWorldJoinerFacet, type NetworkWorldJoinerFacet } from '@vanilla/engine'
import { noop } from 'es-toolkit'

type Joiner = NetworkWorldJoinerFacet

interface Kind {
  join: (joiner: Joiner, id: string) => void
  stateOf: (joiner: Joiner) => FacetTaskState
  clear: (joiner: Joiner) => void
}

/** Worlds that run elsewhere, and how the game joins them. */
const kinds = {
  friend: {
    join: (joiner, id) => joiner.joinFriendServer(id),
    stateOf: ({ joinFriendServerState }) => joinFriendServerState,
    clear: (joiner) => joiner.clearJoinFriendServerTaskState(),
  },
  lan: {
    join: (joiner, id) => joiner.joinLanServer(id),
    stateOf: ({ joinLANServerTaskState }) => joinLANServerTaskState,
    clear: (joiner) => joiner.clearJoinLANServerTaskState(),
  },
  thirdParty: {
    join: (joiner, id) => joiner.joinThirdPartyServer(id),
    stateOf: ({ joinThirdPartyServerTaskState }) => joinThirdPartyServerTaskState,
    clear: (joiner) => joiner.clearJoinThirdPartyServerTaskState(),
  },
  external: {
    join: (joiner, id) => joiner.joinExternalServer(id),
    stateOf: ({ joinExternalServerTaskState }) => joinExternalServerTaskState,
    clear: (joiner) => joiner.clearJoinExternalServerTaskState(),
  },
  vantal: {
    join: (joiner, id) => joiner.joinVantalWorld(id),
    stateOf: ({ joinVantalTaskState }) => joinVantalTaskState,
    clear: (joiner) => joiner.clearJoinVantalTaskState(),
  },
} satisfies Record<string, Kind>

/**
 * Joins a world by its id. Each has a flow of its own: one that does not answer keeps nobody from
 * joining another. A failure stays in the joiner, for whoever tells of it.
 */
export function useJoin(
  kind: keyof typeof kinds,
): (id: string, onStart?: () => void) => Promise<void> {
  const { join, stateOf, clear }: Kind = kinds[kind]
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const taskState = useFacetMap(stateOf, [stateOf], [joiner])
  return useFacetCoroutine(
    (joiner) =>
      function* (id, onStart = noop) {
        onStart()
        join(joiner, id)
        yield taskState
        clear(joiner)
      },
    [join, clear, taskState],
    [joiner],
    (id) => id,
  )
}
