/*
 * Defines the sign-in prompts as data: picture, wording, telemetry names and redirect behaviour
 * for each. The wordings are built from a few shared pieces, and whatever depends on the platform
 * is a function that the modal calls once it knows the device. The texts are translation keys
 * beginning with a dot and are looked up in the entry's namespace, so the same key can read
 * differently in two prompts.
 */
import { isNintendoPlatform, isPlaystationPlatform, Platform } from '@pallix/device-information'
import achievements from '../../images/signIn/Sign-in_Prompts_Achievements.png'
import achievementsAnimated from '../../images/signIn/Sign-in_Prompts_Achievements Animated.png'
import dressingRoom from '../../images/dressingRoom/Sign-in_Prompts_Launch.png'
import dressingRoomAnimated from '../../images/dressingRoom/Sign-in_Prompts_Launch Animated.png'
import friends from '../../images/friendsDrawer/Sign-in_Prompts_Friends.png'
import friendsAnimated from '../../images/friendsDrawer/Sign-in_Prompts_Friends Animated.png'
import launch from '../../images/signIn/Sign-in_Prompts_Launch.png'
import launchAnimated from '../../images/signIn/Sign-in_Prompts_Launch Animated.png'
import purchases from '../../images/signIn/Sign-in_Prompts_Save_Purchases.png'
import purchasesAnimated from '../../images/signIn/Sign-in_Prompts_Save_Purchases Animated.png'
import servers from '../../images/signIn/Sign-in_Prompts_Servers.png'
import serversAnimated from '../../images/signIn/Sign-in_Prompts_Servers Animated.png'

/** How a prompt words itself: some of it differs by platform. */
export interface Wording {
  header: string
  prompt: (platform: Platform) => string
  /**
   * May be empty, as in the alternate wording.
   */
  list: (platform: Platform) => readonly string[]
  /** An invitation to open an account, below the list. */
  closing?: string
}

export interface SignInPromptProps {
  namespace: string
  /** The screen's name in telemetry. */
  screen: string
  /** Where the sign-in button reports itself under another name. */
  signInScreen?: string
  /** Tells the sign-in screen where the player comes from. */
  signInSource: string
  /**
   * Names the sign-in button and is also the modal's default focus, so one value ties the two
   * together.
   */
  signInAlias: string
  /**
   * When left out, `isCentred` counts as true and `isSmall` as false.
   */
  art: { still: string; animated: string; isSmall?: boolean; isCentred?: boolean }
  wording: Wording
  /** The words of an experiment of the game's, where the prompt takes part in it. */
  alternateWording?: Wording
  /** The address may say where to go on: after signing in, or after turning it down as well. */
  redirects?: 'after-sign-in' | 'always'
}

/**
 * Each of these two is used by two prompts. `worldsFriendsServers` spreads the launch art to
 * change its alignment, which leaves the shared object as it is for `firstTime`.
 */
const purchasesArt = { still: purchases, animated: purchasesAnimated }
const launchArt = { still: launch, animated: launchAnimated }

/**
 * Turns a fixed value into a function that ignores the platform, so that fixed wordings have the
 * same shape as those that vary.
 */
const always =
  <Value>(value: Value) =>
  () =>
    value

/**
 * The arguments become the list: `plain('.signInList1')` has one entry and `plain()` has none. The
 * latter also serves as a base for wordings that bring their own `list`.
 */
const plain = (...list: string[]): Wording => ({
  header: '.signInHeader',
  prompt: always('.signInPrompt'),
  list: always(list),
})

/**
 * Has no list at all, so its prompt has to carry the whole message.
 */
const alternate: Wording = {
  header: '.altSignInHeader',
  prompt: always('.altSignInPrompt'),
  list: always([]),
}

const threeReasons = plain('.signInList1', '.signInList2', '.signInList3')

/** Consoles of this family come first with what only they need an account for. */
const reasonsByPlatform: Wording = {
  ...plain(),
  // Has to come after the spread, or the empty list of `plain()` would win. PlayStation gets three
  // entries with `.signInList4` in front; the other platforms get four, with the same key at the
  // end.
  list: (platform) =>
    isPlaystationPlatform(platform)
      ? ['.signInList4', '.signInList2PS', '.signInList3PS']
      : ['.signInList1', '.signInList2', '.signInList3', '.signInList4'],
  closing: '.createAccountPrompt',
}

/**
 * Told by the store platform, not by the size of the screen.
 */
const isMobileStore = (platform: Platform) =>
  platform === Platform.IOS || platform === Platform.GOOGLE

/**
 * `satisfies` checks each entry against the props but keeps the exact keys, so a misspelt prompt
 * name fails to compile where it is used. An entry without `alternateWording` reads the same
 * whatever the flag says, and one without `redirects` ignores a `redirectTo` in the address.
 */
export const signInPrompts = {
  achievements: {
    namespace: 'SignInAchievementsRoute',
    screen: 'SignInAchievements',
    signInSource: 'SignInAchievementsScreen_PallixUI',
    signInAlias: 'signInAchievementsButton',
    art: { still: achievements, animated: achievementsAnimated },
    wording: threeReasons,
    alternateWording: alternate,
    redirects: 'after-sign-in',
  },
  playOnServer: {
    namespace: 'SignInPlayOnServerRoute',
    screen: 'SignInPlayOnServer',
    signInScreen: 'SignInPlayOnServerModal',
    signInSource: 'SignInPlayOnServerScreen_PallixUI',
    signInAlias: 'signInPlayOnServerButton',
    art: { still: servers, animated: serversAnimated },
    wording: threeReasons,
    alternateWording: alternate,
  },
  savePurchases: {
    namespace: 'SignInSavePurchasesRoute',
    screen: 'SignInSavePurchases',
    signInSource: 'SignInSavePurchasesScreen_PallixUI',
    signInAlias: 'signInSavePurchasesButton',
    art: purchasesArt,
    wording: { ...threeReasons, closing: '.createAccountPrompt' },
    alternateWording: alternate,
  },
  dressingRoom: {
    namespace: 'SignInDressingRoomRoute',
    screen: 'SignInDressingRoom',
    signInSource: 'SignInDressingRoomScreen_PallixUI',
    signInAlias: 'dressingRoomSignInButton',
    art: { still: dressingRoom, animated: dressingRoomAnimated, isSmall: true },
    wording: plain(),
  },
  marketplace: {
    namespace: 'SignInMarketplaceRoute',
    screen: 'SignInMarketplace',
    signInSource: 'SignInMarketplaceScreen_PallixUI',
    signInAlias: 'signInMarketplaceButton',
    art: purchasesArt,
    wording: plain('.signInList1'),
  },
  worldsFriendsServers: {
    namespace: 'SignInWorldsFriendsServersRoute',
    screen: 'SignInWorldsFriendsServers',
    signInSource: 'SignInWorldsFriendsServersScreen_PallixUI',
    signInAlias: 'signInWorldsFriendsServersButton',
    art: { ...launchArt, isCentred: false },
    wording: reasonsByPlatform,
    redirects: 'always',
  },
  addFriend: {
    namespace: 'SignInAddFriendRoute',
    screen: 'SignInAddFriend',
    signInSource: 'SignInAddFriendScreen_PallixUI',
    signInAlias: 'signInAddFriendButton',
    art: { still: friends, animated: friendsAnimated },
    wording: {
      ...plain(),
      // PlayStation and Nintendo get two entries instead of three: the first has a key of its own,
      // the second is dropped, and `.signInList3` is shared with the rest. As above, this must
      // follow the spread.
      list: (platform) =>
        isPlaystationPlatform(platform) || isNintendoPlatform(platform)
          ? ['.signInList1NXPS', '.signInList3']
          : ['.signInList1', '.signInList2', '.signInList3'],
    },
    alternateWording: alternate,
  },
  firstTime: {
    namespace: 'FirstTimeSignInRoute',
    screen: 'FirstTimeSignIn',
    signInSource: 'FirstTimeSignInScreen_PallixUI',
    signInAlias: 'firstTimeSignInButton',
    art: launchArt,
    wording: reasonsByPlatform,
    alternateWording: {
      header: '.signInHeader',
      // Asks the same question as `list` below, and the two have to agree: on iOS and Google the
      // list is empty, so the mobile prompt stands alone.
      prompt: (platform) =>
        isMobileStore(platform) ? '.altSignInPromptMobile' : '.altSignInPrompt',
      // Elsewhere there are three entries, of which only the last varies: PlayStation ends with
      // `.altSignInList3PS`, the others with `.altSignInList3`.
      list: (platform) =>
        isMobileStore(platform)
          ? []
          : [
              '.altSignInList1',
              '.altSignInList2',
              isPlaystationPlatform(platform) ? '.altSignInList3PS' : '.altSignInList3',
            ],
    },
  },
} satisfies Record<string, SignInPromptProps>
