// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { NETWORK_WORLD_JOINER_FACET } from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { useJoin } from '.'

afterEach(leave)

it('a server that does not answer keeps nobody from joining another', () => {
  const joinExternalServer = vi.fn()
  const { Game } = gameFacets({
    [NETWORK_WORLD_JOINER_FACET]: {
      joinExternalServer,
      joinExternalServerTaskState: FacetTaskState.RUNNING,
    },
  })
  // Rendering `Probe` puts the hook's function here, so `show` has to run before the first call.
  let join: ReturnType<typeof useJoin> = async () => {}
  function Probe() {
    join = useJoin('external')
    return null
  }
  show(
    <Game>
      <Probe />
    </Game>,
  )
  // The task state stays RUNNING, so the first flow for 'silent' doesn't end. The second has the
  // same id as its key and is dropped, while 'other' has its own key and reaches the game.
  for (const id of ['silent', 'silent', 'other']) void join(id)
  expect(joinExternalServer.mock.calls).toEqual([['silent'], ['other']])
})
