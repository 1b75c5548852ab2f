// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import { IN_GAME_FACET, NETWORK_WORLD_JOINER_FACET } from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { useJoinFriendServerWithWarningCallback } from '.'

afterEach(leave)

// The three flags are joined by "and", so just the last row warns; hosting outside a multiplayer
// session, as in the second row, still joins.
it.each([
  [{ isInGame: false, isInMultiplayerSession: false, isHosting: false }, 'joins'],
  [{ isInGame: true, isInMultiplayerSession: false, isHosting: true }, 'joins'],
  [{ isInGame: true, isInMultiplayerSession: true, isHosting: false }, 'joins'],
  [{ isInGame: true, isInMultiplayerSession: true, isHosting: true }, 'warns'],
])('warns only those whose leaving ends the game of others: %o', (inGame, expected) => {
  const joinFriendServerByInvite = vi.fn()
  const { Game } = gameFacets({
    [IN_GAME_FACET]: inGame,
    [NETWORK_WORLD_JOINER_FACET]: { joinFriendServerByInvite },
  })
  const warn = vi.fn()
  // The handle must not be empty, since the hook drops a join by an empty one without a word.
  const game = createStaticFacet({ joinHandleId: 'handle' })
  let join = () => {}
  function Probe() {
    join = useJoinFriendServerWithWarningCallback(game, warn)
    return null
  }
  show(
    <Game>
      <Probe />
    </Game>,
  )
  join()
  const joins = expected === 'joins'
  // Comparing the whole list of calls checks the handle and the count together: one join with
  // `handle`, or none beside a warning.
  expect(joinFriendServerByInvite.mock.calls).toEqual(joins ? [['handle']] : [])
  expect(warn).toHaveBeenCalledTimes(joins ? 0 : 1)
})
