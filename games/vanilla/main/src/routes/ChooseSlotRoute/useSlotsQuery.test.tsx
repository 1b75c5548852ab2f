// @vitest-environment jsdom
import { paramsContext } from '@pallix/router'
import { gameFacets, leave, show } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import { VANTAL_SLOTS_FACET } from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { useSlotsQuery } from './useSlotsQuery'

afterEach(leave)

it('asks once, also where the game answers inside the call', () => {
  // Answers before it returns, which changes the facet while the hook's effect is still running.
  // `send` is declared further down, which works because it is read only when the hook makes the
  // call.
  const getSelectedVantalDetails = vi.fn(() => send(VANTAL_SLOTS_FACET, slots(true)))
  const slots = (isLoading: boolean) => ({ isLoading, getSelectedVantalDetails })
  const { Game, send } = gameFacets({ [VANTAL_SLOTS_FACET]: slots(false) })
  const Probe = () => {
    useSlotsQuery()
    return null
  }
  show(
    <paramsContext.Provider value={createStaticFacet({ id: '4101' })}>
      <Game>
        <Probe />
      </Game>
    </paramsContext.Provider>,
  )
  // A second call would mean that the answer had started the effect anew.
  expect(getSelectedVantalDetails).toHaveBeenCalledOnce()
})
