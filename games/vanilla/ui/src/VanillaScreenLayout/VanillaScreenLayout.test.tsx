// @vitest-environment jsdom
import { Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { FeatureFlagsProvider } from '@pallix/feature-flag'
import { click, gameFacets, leave, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import {
  FeatureFlag,
  FRIENDS_LIST_FACET,
  FriendsLoadingState,
  PlayerTitleHistory,
  TELEMETRY_FACET,
  USER_ACCOUNT_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { registerDrawers, type DebugDrawerProps, type FriendsDrawerProps } from '../drawerSlots'
import { VanillaScreenLayout, type VanillaScreenLayoutProps } from '.'

afterEach(leave)

const { HasPlayed, NotPlayed } = PlayerTitleHistory
/**
 * Friends have played the title unless a case says otherwise.
 */
const friend = (isOnline: boolean, titleHistory = HasPlayed) => ({ isOnline, titleHistory })
/**
 * An account with which the button shows a count. The cases override single fields, and since the
 * merge is shallow, userPermissions has to be given whole.
 */
const account = {
  isLoggedInWithHalvernAccount: true,
  isSignedInPlatformNetwork: true,
  isBanned: false,
  userPermissions: { addFriends: { allowed: true } },
}
const fireEventButtonPressed = vi.fn()

interface Situation {
  platform?: Platform
  account?: object
  flags?: string[]
}

/**
 * Mounts the layout in a game with these facets. Only an absent flags entry turns the friends
 * drawer on; an empty list means no flags at all. The content reads isAnyDrawerOpen once while
 * rendering, so its text shows the state at that render and doesn't follow later changes of the
 * facet.
 */
function open(props: Partial<VanillaScreenLayoutProps>, situation: Situation = {}) {
  const { Game } = gameFacets({
    [DEVICE_INFORMATION_FACET]: { platform: situation.platform ?? Platform.WIN32 },
    [USER_ACCOUNT_FACET]: { ...account, ...situation.account },
    [FRIENDS_LIST_FACET]: {
      loadingState: FriendsLoadingState.Ready,
      zntFriends: [friend(true), friend(false), friend(true, NotPlayed)],
      platformFriends: [friend(true)],
    },
    [TELEMETRY_FACET]: { fireEventButtonPressed },
  })
  return show(
    <Game>
      <FeatureFlagsProvider value={situation.flags ?? [FeatureFlag.FriendsDrawer]}>
        <VanillaScreenLayout title="Worlds" screenAnalyticsId="Play" {...props}>
          {({ isAnyDrawerOpen }) => <fast-text text={isAnyDrawerOpen.get() ? 'open' : 'closed'} />}
        </VanillaScreenLayout>
      </FeatureFlagsProvider>
    </Game>,
  )
}

// Of the three zntFriends, one is offline and one is online without having played, which leaves 1
// on a desktop computer. A console adds its one platform friend for 2, and without the Halvern
// account only that one is left, so 1 again. An empty count means that the button is there without
// a number.
it.each<[string, Situation, string]>([
  ['on a desktop computer', {}, '(1)'],
  ['on a console, with its own friends', { platform: Platform.PS5 }, '(2)'],
  [
    'on a console, for players with only its own account',
    { platform: Platform.PS5, account: { isLoggedInWithHalvernAccount: false } },
    '(1)',
  ],
  ['for guests', { account: { isLoggedInWithHalvernAccount: false } }, ''],
  [
    'off the network of the console',
    { platform: Platform.NX_TV, account: { isSignedInPlatformNetwork: false } },
    '',
  ],
  ['for banned players', { account: { isBanned: true } }, ''],
  [
    'without leave to add friends',
    { account: { userPermissions: { addFriends: { allowed: false } } } },
    '',
  ],
  ['without the drawer', { flags: [] }, ''],
])('the friends button counts who is online %s', (_where, situation, count) => {
  // The button depends on the friendsDrawer prop alone, so it is found even in the case without
  // flags.
  const button = open({ friendsDrawer: true }, situation).querySelector('.friends')
  expect(button?.textContent).toBe(`hbui.NavigationBarLayout.FriendsButton.friends${count}`)
})

it('the friends button reports all friends, then opens the drawer that lies over the screen', () => {
  const toggleFriendsDrawer = vi.fn()
  const FriendsDrawer = ({ children, screenAnalyticsId }: FriendsDrawerProps) => (
    <div className={`drawer of ${screenAnalyticsId}`}>
      {children({
        toggleFriendsDrawer,
        openFriendsDrawer() {},
        closeFriendsDrawer() {},
        isFriendsDrawerOpen: createFacet({ initialValue: true }),
      })}
    </div>
  )
  // Has to come before open, because MaybeFriendsDrawer looks the slot up while it renders.
  registerDrawers({ FriendsDrawer })
  const hasDrawer = createFacet({ initialValue: true })
  const page = open({ friendsDrawer: hasDrawer })
  expect(page.querySelector('.drawer.of.Play')?.textContent).toContain('open')
  click(page.querySelector('.friends')!)
  // All three zntFriends count here, also the one offline and the one who hasn't played, where the
  // button itself would show 1.
  const details = { friendsCount: '3' }
  expect(fireEventButtonPressed).toHaveBeenCalledWith('PlayScreen_FriendsButton_PallixUI', details)
  expect(toggleFriendsDrawer).toHaveBeenCalledTimes(1)

  hasDrawer.set(false)
  expect([page.querySelector('.drawer'), page.querySelector('.friends')]).toEqual([null, null])
  expect(page.textContent).toContain('closed')
})

it('developers open the tools of a screen that has some, while the game wants it', () => {
  const toggleDebugDrawer = vi.fn()
  const DebugDrawer = ({ children }: DebugDrawerProps) => (
    <>
      {children({
        toggleDebugDrawer,
        openDebugDrawer() {},
        closeDebugDrawer() {},
        isDebugDrawerOpen: createFacet({ initialValue: false }),
      })}
    </>
  )
  registerDrawers({ DebugDrawer })
  // Counts what can take focus on the page. The friends drawer is left out, so that its button
  // doesn't add to the number.
  const buttons = (props: Partial<VanillaScreenLayoutProps>, flags: string[]) =>
    open(props, { flags }).querySelectorAll('[data-focusable-id]')
  const tools = { debugDrawer: ['create-test-world'] } as const
  // The first case lacks tools, the second the flag, and only the third has both.
  // useHasDebugDrawer also asks for import.meta.env.DEV, so the third case holds only where the
  // tests run in development mode.
  const [none, unwanted, some] = [
    buttons({}, [FeatureFlag.DebugDrawer]).length,
    buttons(tools, []).length,
    buttons(tools, [FeatureFlag.DebugDrawer]),
  ]
  // One focusable element is there in any case; the debug button makes it two and comes second in
  // the page, hence some[1] below.
  expect([none, unwanted, some.length]).toEqual([1, 1, 2])
  click(some[1])
  expect(toggleDebugDrawer).toHaveBeenCalledTimes(1)
})
