// @vitest-environment jsdom
import { Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { FeatureFlagsProvider } from '@pallix/feature-flag'
import { gameFacets, leave, show } from '@pallix/testing'
import {
  DenyReason,
  DEVELOPER_OPTIONS_FACET,
  FeatureFlag,
  THIRD_PARTY_WORLD_LIST_FACET,
  USER_ACCOUNT_FACET,
  VANTALS_LIST_FACET,
  VantalsCompatibility,
} from '@vanilla/engine'
import { SignInPromptLocation } from '@vanilla/ui'
import { afterEach, expect, it } from 'vitest'
import { useGetPlayScreenState, type PlayScreenState } from './useGetPlayScreenState'

afterEach(leave)

/** Everything that can stand in the way, in a game without any online world. */
const worst = {
  isOnline: false,
  platform: Platform.NX_TV,
  hasNetwork: false,
  hasAccount: false,
  isBanned: true,
  denyReasons: [DenyReason.ZentroLive, DenyReason.ZentroLive_Parental],
  isPreproduction: true,
  thirdPartyWorlds: null as object[] | null,
  hasVantals: true,
}

/**
 * Renders the hook once for one tab, in a game made up of the given circumstances, and hands back
 * the state it gave.
 */
function read(location: SignInPromptLocation, game: typeof worst) {
  // The flat fields of `game` are spread over the facets that the hook reads, nested as the engine
  // nests them.
  const { Game } = gameFacets({
    [DEVICE_INFORMATION_FACET]: { isOnline: game.isOnline, platform: game.platform },
    [USER_ACCOUNT_FACET]: {
      isSignedInPlatformNetwork: game.hasNetwork,
      isLoggedInWithHalvernAccount: game.hasAccount,
      isBanned: game.isBanned,
      userPermissions: { multiplayer: { denyReasons: game.denyReasons } },
    },
    [DEVELOPER_OPTIONS_FACET]: { isVantalsPreproductionEnvironment: game.isPreproduction },
    [THIRD_PARTY_WORLD_LIST_FACET]: { thirdPartyWorlds: game.thirdPartyWorlds },
    // A service that is switched off never tells of its worlds.
    ...(game.hasVantals && {
      [VANTALS_LIST_FACET]: { compatibility: VantalsCompatibility.UserNotAllowed },
    }),
  })
  // Stays undefined if the hook has no value at once. The comparison below then fails, so a facet
  // that is waited for in vain shows up as a wrong state.
  let state: PlayScreenState | undefined
  // Observes and stops observing in the same breath: only a value that is already there during the
  // render is caught, and no later one can overwrite it.
  const Probe = () => {
    useGetPlayScreenState(location).observe((next) => (state = next))()
    return null
  }
  show(
    <FeatureFlagsProvider value={game.hasVantals ? [FeatureFlag.HasVantalsEnabled] : []}>
      <Game>
        <Probe />
      </Game>
    </FeatureFlagsProvider>,
  )
  // Read straight after `show`, which therefore has to have rendered the probe by the time it
  // returns.
  return state
}

it('tells of one hindrance after the other, as each is cleared away', () => {
  // Starts with everything in the way and is replaced by a changed copy at each step, so `worst`
  // itself stays as it is.
  let game = worst
  const { SERVERS, VANTALS } = SignInPromptLocation
  // Each step keeps what the earlier ones have changed, so their order matters. The two guest
  // checks are each passed through with a Nintendo and a PlayStation platform, which is why the
  // platform changes so often.
  const steps: Partial<typeof worst>[] = [
    {},
    { isOnline: true },
    { isPreproduction: false },
    { platform: Platform.PS4 },
    { hasNetwork: true, platform: Platform.NX_HANDHELD },
    { platform: Platform.PS5 },
    { platform: Platform.WIN32 },
    { hasAccount: true },
    { isBanned: false },
    { denyReasons: [DenyReason.ZentroLive] },
    { denyReasons: [] },
    { thirdPartyWorlds: [{}] },
    { hasVantals: false },
  ]
  // Reads both tabs after each step, giving one pair per step in the order servers, Vantals.
  const states = steps.map((step) => {
    game = { ...game, ...step }
    return [read(SERVERS, game), read(VANTALS, game)]
  })
  const both = (state: PlayScreenState) => [state, state]
  // Row by row the answers to the steps above. Only the eleventh differs between the tabs: with no
  // hindrance left and the third party list still null, the servers tab has nothing to list, while
  // the Vantals tab never counts as empty. The last row shows that content still comes when the
  // Vantals list gives no value at all.
  expect(states).toEqual([
    both('offline'),
    both('vantals-preprod-no-access'),
    both('platform-guest-nintendo'),
    both('platform-guest-playstation'),
    both('hva-guest-nintendo'),
    both('hva-guest-playstation'),
    both('not-signed-in'),
    both('banned'),
    both('parental-online-safety'),
    both('online-safety'),
    ['no-content', 'content'],
    both('content'),
    both('content'),
  ])
})
