// @vitest-environment jsdom
import { OverrideRouteIsActive } from '@pallix/router'
import { leave, show } from '@pallix/testing'
import { createFacet, createStaticFacet, useFacetEffect, useSharedFacet } from '@pallix/vessa'
import { VANTAL_ACTIONS_FACET, vantalActionsFacet } from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { gameFacets } from '../../../engine/src/testing/GameFacets'
import { useInitializeVantalFacets } from '.'

afterEach(leave)

it('names the server once the game listens, and again after another screen has been in front', () => {
  // Starts without any actions, so the hook has nothing to call until `send` delivers them.
  const { Game, send } = gameFacets({})
  const vantalId = createFacet<string | undefined>({ initialValue: '7' })
  const isActive = createFacet({ initialValue: false })
  const init = vi.fn()
  function Screen() {
    useInitializeVantalFacets(vantalId)
    return null
  }
  show(
    <Game>
      <OverrideRouteIsActive value={isActive}>
        <Screen />
      </OverrideRouteIsActive>
    </Game>,
  )
  // Reads and empties the calls; an empty text means that `init` wasn't called.
  const calls = () => init.mock.calls.splice(0).join()
  // Before the screen has slid in, so that what it asks for is of the right server.
  send(VANTAL_ACTIONS_FACET, { init })
  expect(calls()).toBe('7')
  isActive.set(true)
  // New actions for a server that is already named must not name it twice: the hook compares the
  // id with the one it kept.
  send(VANTAL_ACTIONS_FACET, { init })
  expect(calls()).toBe('')
  isActive.set(false)
  expect(calls()).toBe('')
  isActive.set(true)
  expect(calls()).toBe('7')
  // A different id is named straight away, without the screen having to be left.
  vantalId.set('8')
  expect(calls()).toBe('8')
})

it('names the server before a part of the screen asks for anything', () => {
  // Both methods write to one list, since their order is what matters here.
  const calls: string[] = []
  const { Game } = gameFacets({
    [VANTAL_ACTIONS_FACET]: {
      init: () => void calls.push('init'),
      fetchStories: () => void calls.push('fetchStories'),
    },
  })
  // React runs a child's effects before its parent's in the same phase, so this one would come
  // first if the hook didn't use a layout effect.
  function Part() {
    useFacetEffect((actions) => actions.fetchStories(), [], [useSharedFacet(vantalActionsFacet)])
    return null
  }
  function Screen() {
    // The id is there from the start, so nothing delays either effect.
    useInitializeVantalFacets(createStaticFacet('7'))
    return <Part />
  }
  show(
    <Game>
      <Screen />
    </Game>,
  )
  expect(calls).toEqual(['init', 'fetchStories'])
})
