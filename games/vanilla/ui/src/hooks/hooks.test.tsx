// @vitest-environment jsdom
import { Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { createFacet, type Facet } from '@pallix/vessa'
import { DenyReason, USER_ACCOUNT_FACET } from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import {
  SignInPromptLocation,
  useExpandable,
  useShouldShowLoginPrompt,
  useShouldShowParentalPermission,
} from '.'

afterEach(() => {
  leave()
  vi.useRealTimers()
})

/**
 * Runs a hook inside a component, with just the given facets from the game, and returns the value
 * it has at that first render. It is undefined if the facet had none to give.
 */
function read<T>(useHook: () => Facet<T>, facets: Record<string, unknown>) {
  const { Game } = gameFacets(facets)
  let value: T | undefined
  const Probe = () => {
    useHook().observe((next) => (value = next))()
    return null
  }
  show(
    <Game>
      <Probe />
    </Game>,
  )
  return value
}

it.each([
  [
    'a desktop player without account',
    Platform.WIN32,
    false,
    false,
    'SERVERS VANTALS FRIENDS TEMPLATES',
  ],
  ['a Switch player without account', Platform.NX_TV, false, true, 'SERVERS VANTALS TEMPLATES'],
  ["a player who is not on the console's network", Platform.PS5, true, false, 'VANTALS'],
  ['a player who is signed in', Platform.PS5, true, true, ''],
])('%s must sign in for the right places', (_who, platform, hasAccount, hasNetwork, expected) => {
  // Every place is rendered on its own. `filter` keeps the order of the enum, so the expected
  // names must stand in that order, too.
  const places = Object.values(SignInPromptLocation).filter((location) =>
    read(() => useShouldShowLoginPrompt(location), {
      [DEVICE_INFORMATION_FACET]: { platform },
      [USER_ACCOUNT_FACET]: {
        isLoggedInWithHalvernAccount: hasAccount,
        isSignedInPlatformNetwork: hasNetwork,
      },
    }),
  )
  expect(places.join(' ')).toBe(expected)
})

it.each([
  [DenyReason.ZentroLive_Ban, false],
  [DenyReason.ZentroLive, true],
  [DenyReason.ZentroLive_Parental, true],
])('deny reason %i asks for permission: %s', (reason, expected) => {
  // Another reason comes first, to show that the whole list is searched.
  const multiplayer = { allowed: false, denyReasons: [DenyReason.GameVersion, reason] }
  const account = { userPermissions: { multiplayer } }
  expect(read(useShouldShowParentalPermission, { [USER_ACCOUNT_FACET]: account })).toBe(expected)
})

it('a section opens to its own height, and a change of mind cancels what was to come', () => {
  vi.useFakeTimers()
  const isExpanded = createFacet({ initialValue: false })
  const Section = () => {
    const [style, content] = useExpandable(isExpanded)
    return (
      <fast-div style={style} className="wrapper">
        <div ref={content} />
      </fast-div>
    )
  }
  const page = show(<Section />)
  settle()
  const wrapper = page.querySelector<HTMLElement>('.wrapper')!
  const states = [wrapper.style.height]
  // Lets time pass, then notes height and overflow as one entry of `states`.
  const after = (milliseconds: number) => {
    vi.advanceTimersByTime(milliseconds)
    states.push(`${wrapper.style.height} ${wrapper.style.overflow}`)
  }
  after(20)
  // jsdom lays nothing out, so the content's own height is 0px. After 200 ms the section is still
  // held at that height; 225 ms are enough to reach `auto`.
  isExpanded.set(true)
  after(200)
  // Closes before `auto` was set. If that step were still pending, it would open the section
  // during the next 300 ms.
  isExpanded.set(false)
  after(300)
  isExpanded.set(true)
  after(225)
  // Closed and opened again with no time between, the section must end up open.
  isExpanded.set(false)
  isExpanded.set(true)
  after(225)
  expect(states).toEqual([
    '0px',
    '0.0001px hidden',
    '0px hidden',
    '0.0001px hidden',
    'auto visible',
    'auto visible',
  ])
})
