// @vitest-environment jsdom
import { Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { OverrideRouteIsActive, paramsContext } from '@pallix/router'
import { DisplayedProvider } from '@pallix/scaling'
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { createFacet, createStaticFacet, useFacetEffect } from '@pallix/vessa'
import {
  EXTERNAL_SERVER_WORLD_LIST_FACET,
  NETWORK_WORLD_DETAILS_FACET,
  NetworkWorldType,
  THIRD_PARTY_WORLD_LIST_FACET,
  USER_ACCOUNT_FACET,
  WorldPingStatus,
} from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { afterEach, expect, it, vi } from 'vitest'
import { ServerCapacity } from './ServerCapacity'
import { ServerNotifications } from './ServerNotifications'
import { useLoadServerDetails } from './useLoadServerDetails'

afterEach(leave)

// The rows cover an empty path, an external server that is listed, one that is not ('8', where
// only '7' exists) and an id without a type, which counts as a third party server.
it.each([
  [{}, 'first', NetworkWorldType.ThirdParty],
  [{ id: '7', type: 'external' }, '7', NetworkWorldType.External],
  [{ id: '8', type: 'external' }, 'first', NetworkWorldType.ThirdParty],
  [{ id: 'second' }, 'second', NetworkWorldType.ThirdParty],
])('loads the server that the path names, or else the first: %o', (params, id, type) => {
  // The details facet gets no value in gameFacets below, so the hook starts with both lists known
  // but nothing to send its request to.
  const loadNetworkWorldDetails = vi.fn()
  const { Game, send } = gameFacets({
    [THIRD_PARTY_WORLD_LIST_FACET]: { thirdPartyWorlds: [{ id: 'first' }, { id: 'second' }] },
    [EXTERNAL_SERVER_WORLD_LIST_FACET]: { externalServerWorlds: [{ id: '7' }] },
  })
  const Probe = () => {
    // The hook only needs a ref for resetting the scroll position; with null in it that step is
    // skipped.
    useLoadServerDetails({ current: null })
    return null
  }
  show(
    <paramsContext.Provider value={createStaticFacet({ tab: 'servers', ...params })}>
      <Game>
        <Probe />
      </Game>
    </paramsContext.Provider>,
  )
  // Also when the details answer last, and not again whenever they or the lists change.
  for (const name of ['', 'Later']) {
    // The first round delivers the details and so sets off the load. The second sends new objects
    // with another name, from which the hook derives an equal id and type, so no second call may
    // follow.
    send(NETWORK_WORLD_DETAILS_FACET, { loadNetworkWorldDetails, networkDetails: { name } })
    send(EXTERNAL_SERVER_WORLD_LIST_FACET, { externalServerWorlds: [{ id: '7', name }] })
  }
  // Comparing the full list of calls checks the arguments and also that there was exactly one
  // call.
  expect(loadNetworkWorldDetails.mock.calls).toEqual([[id, type]])
})

// In both rows the route is active but in the background. Only whether the screen is displayed
// differs, and that alone must decide between no load and one.
it.each([
  ['nothing while another screen lies over the tab', false, 0],
  ['its server also when the history leads to the tab twice', true, 1],
])('loads %s', (_, isDisplayed, times) => {
  const loadNetworkWorldDetails = vi.fn()
  const { Game } = gameFacets({
    [THIRD_PARTY_WORLD_LIST_FACET]: { thirdPartyWorlds: [{ id: 'first' }] },
    [EXTERNAL_SERVER_WORLD_LIST_FACET]: { externalServerWorlds: [] },
    [NETWORK_WORLD_DETAILS_FACET]: { loadNetworkWorldDetails, networkDetails: {} },
  })
  // Lists and details are all there from the start, so a missing call can only come from the
  // display state.
  const Probe = () => {
    useLoadServerDetails({ current: null })
    return null
  }
  show(
    <OverrideRouteIsActive value isInBackground>
      <DisplayedProvider value={isDisplayed}>
        <paramsContext.Provider value={createStaticFacet({ tab: 'servers' })}>
          <Game>
            <Probe />
          </Game>
        </paramsContext.Provider>
      </DisplayedProvider>
    </OverrideRouteIsActive>,
  )
  expect(loadNetworkWorldDetails).toHaveBeenCalledTimes(times)
})

it('waits until the details are those of the server in the path, whatever other tabs show', () => {
  // The details count as loaded in every step, which leaves the comparison of ids as the only
  // thing that can turn the result to true.
  const details = (id: string) => ({
    hasLoadedDetails: true,
    networkDetails: { id, type: NetworkWorldType.ThirdParty },
    loadNetworkWorldDetails: noop,
  })
  const { Game, send } = gameFacets({
    [THIRD_PARTY_WORLD_LIST_FACET]: { thirdPartyWorlds: [{ id: 'first' }, { id: 'second' }] },
    [EXTERNAL_SERVER_WORLD_LIST_FACET]: { externalServerWorlds: [] },
    [NETWORK_WORLD_DETAILS_FACET]: details('first'),
  })
  const params = createFacet<{ tab: string; id?: string }>({ initialValue: { tab: 'servers' } })
  // Collects each value the hook reports, so that a brief flicker would show up as an extra entry.
  const seen: boolean[] = []
  const Probe = () => {
    useFacetEffect(
      (isLoading) => void seen.push(isLoading),
      [],
      [useLoadServerDetails({ current: null })],
    )
    return null
  }
  show(
    <paramsContext.Provider value={params}>
      <Game>
        <Probe />
      </Game>
    </paramsContext.Provider>,
  )
  settle()
  // The id '4101' belongs to another tab and must not be taken for a server. The hook keeps
  // 'first' through this and the next step, so nothing is added to the list.
  params.set({ tab: 'vantals', id: '4101' })
  params.set({ tab: 'servers' })
  params.set({ tab: 'servers', id: 'second' })
  // With 'second' in the path, the details of 'first' are stale and the hook goes on loading; only
  // those of 'second' end it. That gives false, true, false.
  for (const id of ['first', 'second']) send(NETWORK_WORLD_DETAILS_FACET, details(id))
  expect(seen).toEqual([false, true, false])
})

// Each row names only what differs from a signed-in player on WIN32 with a high ping. A missing
// account is expected to hide the ping warning, while a missing platform network leaves it in
// place.
it.each([
  [{ hasAccount: false }, ['message.servers']],
  [{ hasAccount: false, platform: Platform.PS5 }, ['message.servers.PS_NS']],
  [{ hasNetwork: false, platform: Platform.PS5 }, ['NoPlatformAccountPlaystation', 'highPing']],
  [{ hasNetwork: false, platform: Platform.NX_TV }, ['NoPlatformAccountNintendo', 'highPing']],
  [{ hasNetwork: false }, ['highPing']],
  [{ hasNetwork: false, pingStatus: WorldPingStatus.Medium }, []],
])(
  'warns of a missing account, and of a slow server if the player can join it: %o',
  (game, texts) => {
    const { hasAccount, hasNetwork, platform, pingStatus } = {
      ...{ hasAccount: true, hasNetwork: true, platform: Platform.WIN32 },
      pingStatus: WorldPingStatus.High,
      ...game,
    }
    const { Game } = gameFacets({
      [USER_ACCOUNT_FACET]: {
        isLoggedInWithHalvernAccount: hasAccount,
        isSignedInPlatformNetwork: hasNetwork,
      },
      [DEVICE_INFORMATION_FACET]: { platform },
      [NETWORK_WORLD_DETAILS_FACET]: { networkDetails: { pingStatus } },
    })
    const page = show(
      <Game>
        <ServerNotifications />
      </Game>,
    )
    // The optional suffix is matched greedily, so a PlayStation text cannot pass for the plain
    // one. match gives null without a hit, hence the empty list for the row that expects no
    // warning.
    const pattern = /message\.servers(\.PS_NS)?|NoPlatformAccount(Playstation|Nintendo)|highPing/g
    expect(page.textContent?.match(pattern) ?? []).toEqual(texts)
  },
)

// A capacity of 0 must not count as full although 0 of 0 places are taken, and a server with more
// players than places, 11 of 10, must.
it.each([
  [0, 0, false],
  [10, 10, true],
  [11, 10, false],
])('calls a server full with all places taken: %i of %i', (players, capacity, isFull) => {
  const page = show(
    <ServerCapacity
      playerCount={createFacet({ initialValue: players })}
      maximumCapacity={createFacet({ initialValue: capacity })}
    />,
  )
  expect(page.textContent?.includes('fullLabel')).toBe(isFull)
})
