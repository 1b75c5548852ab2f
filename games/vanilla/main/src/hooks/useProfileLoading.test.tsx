// @vitest-environment jsdom
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { DEFAULT_ROUTING_API, OverrideRouteIsActive, RouterProvider } from '@pallix/router'
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import {
  PLAYER_ACHIEVEMENTS_FACET,
  PLAYER_FOLLOWING_LIST_FACET,
  PLAYER_LINKED_PLATFORM_PROFILE_FACET,
  PLAYER_PRIVACY_FACET,
  PLAYER_PROFILE_FACET,
  PLAYER_STATISTICS_FACET,
  USER_ACCOUNT_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { useProfileLoading } from '.'

afterEach(leave)

const details = {
  statistics: PLAYER_STATISTICS_FACET,
  following: PLAYER_FOLLOWING_LIST_FACET,
  achievements: PLAYER_ACHIEVEMENTS_FACET,
  linked: PLAYER_LINKED_PLATFORM_PROFILE_FACET,
  privacy: PLAYER_PRIVACY_FACET,
}
/**
 * The order matters, since the calls are compared as a list: the profile first, then the details
 * in the order in which the hook goes through its own records.
 */
const everythingOf = (zuid: string) => [
  `profile ${zuid}/`,
  ...Object.keys(details).map((name) => `${name} ${zuid}`),
]

const signedIn = { isLoggedInWithHalvernAccount: true, currentZuid: 'me' }
const signedOut = { isLoggedInWithHalvernAccount: false, currentZuid: '' }

/** A profile screen, and what it has the game load. */
function visit(search: string, account: object, { isPrivacyLate = false } = {}) {
  const loads: string[] = []
  const { Game, send } = gameFacets({
    [USER_ACCOUNT_FACET]: account,
    [DEVICE_INFORMATION_FACET]: { isOnline: true },
    [PLAYER_PROFILE_FACET]: {
      // Both ids are noted around a slash, so 'profile /ps' means an empty zuid with the platform
      // id 'ps'.
      loadProfile: (zuid: string, platformId: string) =>
        loads.push(`profile ${zuid}/${platformId}`),
    },
  })
  // Gives a record its first value. The hook loads nothing until the profile and all five details
  // have one.
  const answer = (name: keyof typeof details) =>
    send(details[name], { load: (zuid: string) => loads.push(`${name} ${zuid}`) })
  for (const name of Object.keys(details) as (keyof typeof details)[]) {
    if (name !== 'privacy' || !isPrivacyLate) answer(name)
  }

  const at = (pathname: string, search: string) => ({
    length: 1,
    action: 'PUSH',
    list: [{ pathname, search, hash: '', state: '' }],
  })
  const location = createFacet({ initialValue: at('/profile/overview', search) })
  // Kept apart from the location, so that a test can change the path while the route still counts
  // as active.
  const isActive = createFacet({ initialValue: true })
  const Screen = () => {
    useProfileLoading()
    return null
  }
  show(
    <Game>
      <RouterProvider state={location} api={DEFAULT_ROUTING_API}>
        <OverrideRouteIsActive value={isActive}>
          <Screen />
        </OverrideRouteIsActive>
      </RouterProvider>
    </Game>,
  )
  settle()
  return {
    answer,
    isActive,
    send,
    go: (pathname: string, search = '') => location.set(at(pathname, search)),
    // Empties the list as it reads it, so each check sees only what was loaded since the one
    // before.
    loadsSince: () => loads.splice(0),
  }
}

// Details need both a known zuid and a signed-in player. A guest's own zuid is empty, which leaves
// 'profile /'. With a platform id in the query, a guest's zuid is dropped even if it was given, so
// '?zuid=you&platformId=ps' ends as 'profile /ps'.
it.each([
  ['the own profile', '', signedIn, everythingOf('me')],
  ['a guest’s own profile', '', signedOut, ['profile /']],
  ['a friend', '?zuid=you', signedIn, everythingOf('you')],
  ['a friend, for a guest', '?zuid=you', signedOut, ['profile you/']],
  ['a friend on a console, for a guest', '?zuid=you&platformId=ps', signedOut, ['profile /ps']],
  ['somebody known on a console alone', '?platformId=ps', signedIn, ['profile /ps']],
])('%s is loaded with all that can be known', (_who, search, account, expected) => {
  expect(visit(search, account).loadsSince()).toEqual(expected)
})

it('loads once for each visit, however often the tab changes', () => {
  const { go, isActive, loadsSince } = visit('?zuid=you', signedIn)
  // Drops the loads of the first visit.
  loadsSince()
  // Only the path differs here; the query and the active route stay the same, so this is no new
  // visit.
  go('/profile/statistics', '?zuid=you')
  go('/profile/friends-list', '?zuid=you')
  expect(loadsSince()).toEqual([])

  // Another query is a new visit even though the route was active all along.
  go('/profile/overview', '?zuid=other')
  expect(loadsSince()).toEqual(everythingOf('other'))

  // The query changes here too, but the path is outside '/profile' while the route is still
  // active, so nothing may load.
  go('/achievements')
  isActive.set(false)
  expect(loadsSince()).toEqual([])
  go('/profile/overview', '?zuid=other')
  // The query is that of the last visit; having been inactive is enough to load again.
  isActive.set(true)
  expect(loadsSince()).toEqual(everythingOf('other'))
})

it('waits for what the game has not answered, and loads again after signing in', () => {
  const { answer, loadsSince, send } = visit('', signedOut, { isPrivacyLate: true })
  // One missing record holds back everything, the profile included.
  expect(loadsSince()).toEqual([])
  answer('privacy')
  expect(loadsSince()).toEqual(['profile /'])
  // Path and query are unchanged. Signing in counts as having more to load, and the target moves
  // from the empty zuid to 'me'.
  send(USER_ACCOUNT_FACET, signedIn)
  expect(loadsSince()).toEqual(everythingOf('me'))
})
