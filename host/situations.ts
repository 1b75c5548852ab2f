/*
 * Changes the state of the host by name, so that pages can be seen with no network, a full disk, a
 * banned account and the like. `bringAbout` tries the forms with a prefix first, then looks the
 * name up in a table of functions that set fields or call methods on parts of the host. Failures,
 * delays and losses are not carried out here: they are left in `nextCalls`, where the task helpers
 * pick them up, so they have to be set before the call that they are meant for. Nothing is reset
 * between two names, so their effects add up.
 */
import { InputMethod, Platform } from '@pallix/device-information'
import { DenyReason } from '@vanilla/engine'
import { lengthenTexts } from './core/locale'
import type { Host } from './index'
import { nextCalls } from './tasks'

/**
 * What can be going on around the pages, by name. Besides these, `fail:joinVantal` has the next call
 * of that method fail, `fail:joinVantal:6` with that error of the contract, `late:joinVantal` has it
 * take long, and `lost:joinVantal` has it accepted, and nothing follows.
 * `unanswered:vanilla.notifications` leaves requests for a facet without an answer.
 * `flag:vanilla.friendsDrawer` switches a feature on, or off if it was on, and
 * `push:/account-unlink` opens one of the screens that only the game opens.
 */
const situations: Record<string, (host: Host) => void> = {
  offline: ({ device }) => (device.information.isOnline = false),
  online: ({ device }) => (device.information.isOnline = true),
  'disk-full': ({ device }) => {
    // The three fields describe one disk and are set together, so that they agree: full, low, and
    // no room left. No entry of this table sets them back.
    device.information.isStorageFull = true
    device.information.isStorageLow = true
    device.information.storageAvailableSize = 0
  },
  console: ({ device, input }) => {
    // The current input type has to be one of the listed methods, so both change along with the
    // platform.
    device.information.platform = Platform.ZENTRO
    device.information.inputMethods = [InputMethod.GAMEPAD]
    input.state.currentInputType = InputMethod.GAMEPAD
  },
  phone: ({ device, input }) => {
    device.information.platform = Platform.GOOGLE
    // A gamepad stays possible on the phone, but touch is the one in use.
    device.information.inputMethods = [InputMethod.TOUCH, InputMethod.GAMEPAD]
    input.state.currentInputType = InputMethod.TOUCH
  },
  // Changes the platform alone and leaves the input as it was. After `console` this gives a PS5
  // with a gamepad as its only input method; after `phone`, a PS5 with touch in use.
  playstation: ({ device }) => (device.information.platform = Platform.PS5),
  switch: ({ device }) => (device.information.platform = Platform.NX_TV),
  still: ({ device }) => (device.animation.screenAnimationEnabled = false),
  moving: ({ device }) => (device.animation.screenAnimationEnabled = true),
  'swapped-buttons': ({ input }) => {
    input.state.swapABButtons = true
    input.state.swapXYButtons = true
  },
  'long-texts': lengthenTexts,
  silent: ({ reader }) => (reader.isUITextToSpeechEnabled = false),
  'no-worlds': ({ worlds }) => {
    // The player's own worlds and those found nearby are kept apart, so both have to be emptied
    // before no world is left in either.
    worlds.own(0)
    worlds.nearby.lanServerWorlds = []
  },
  '500-worlds': ({ worlds }) => worlds.own(500),
  '2000-worlds': ({ worlds }) => worlds.own(2000),

  'no-templates': ({ templates }) => templates.have(0),
  '500-templates': ({ templates }) => templates.have(500),

  'signed-out': ({ account }) => account.signOut(),
  'signed-in': ({ account }) => account.signIn(),
  'no-platform-network': ({ account }) => (account.user.isSignedInPlatformNetwork = false),
  'unsuitable-skin': ({ account }) => (account.user.hasValidCrossPlatformSkin = false),
  banned: ({ account }) => account.ban(),
  // Takes the same way as `banned`, but passes a number, which `banned` leaves out.
  suspended: ({ account }) => account.ban(3),
  pardoned: ({ account }) => (account.user.isBanned = false),
  'child-account': ({ account }) => account.deny(DenyReason.ZentroLive_Parental),
  'strict-account': ({ account }) => account.deny(DenyReason.ZentroLive),
  'free-account': ({ account }) => account.deny(),
  '40-friends': ({ people }) => people.have(40),
  'no-friends': ({ people }) => people.loseFriends(),
  'friends-late': ({ people }) => people.loadFriends(12_000),
  'friends-fail': ({ people }) => people.failToLoadFriends(),
  'friend-comes': ({ people }) => people.comeOrGo(true),
  'friend-goes': ({ people }) => people.comeOrGo(false),
  'own-profile-12s': ({ people }) => people.profiles.loadOwnProfile(12_000),
  'report-limit': ({ people }) => (people.reporting.hasReachedReportLimit = true),
  'in-world': ({ platform }) => (platform.inGame.isInGame = true),
  prices: ({ subscriptions }) => subscriptions.loadPrices(),
  'no-prices': ({ subscriptions }) => subscriptions.withholdPrices(),
  'free-trial': ({ subscriptions }) => (subscriptions.plans.isVantalsTrialAvailable = true),
  'achievements-2s': ({ achievements }) => achievements.loadFor(2000),
  'achievements-12s': ({ achievements }) => achievements.loadFor(12_000),
  '500-achievements': ({ achievements }) => achievements.own(500),
  'all-achieved': ({ achievements }) => achievements.unlock(true),
  'nothing-achieved': ({ achievements }) => achievements.unlock(false),
  'no-vantals': ({ vantals }) => (vantals.list.vantals = []),
  'vantals-2s': ({ vantals }) => vantals.loadFor(2000),
  'vantals-12s': ({ vantals }) => vantals.loadFor(12_000),
  'seeds-12s': ({ seeds }) => seeds.loadFor(12_000),
  'seeds-fail': ({ seeds }) => (seeds.failedToFetch = true),
  preview: ({ platform }) => (platform.build.isPreviewBuild = true),
  'no-screenshots': ({ screenshots }) => screenshots.own(0),
  'development-build': ({ platform }) => (platform.build.isDevBuild = true),
  'schools-edition': ({ platform, creation }) => {
    platform.build.isTuviBuild = true
    // The build flag does not reach the data for creating worlds, so cheats are switched on there
    // separately.
    creation.worldCreationData.cheats.cheatsEnabled = true
  },
  'touch-question': ({ options }) => (options.general.showTouchControlSelectionScreen = true),

  'immediate-respawn': ({ life }) => (life.rules.respawn.immediateRespawn = true),
  hardcore: ({ life }) => (life.rules.hardcore.isHardcoreMode = true),
  revived: ({ life }) => life.revive(),
  awake: ({ bed }) => (bed.state.isPlayerSleeping = false),
  'copper-pack': ({ packs }) => packs.useSet('copper'),
  'ice-pack': ({ packs }) => packs.useSet('ice'),
  'tint-pack': ({ packs }) => packs.useSet('tint'),
  'frame-pack': ({ packs }) => packs.useSet('frame'),
  'hover-pack': ({ packs }) => packs.useSet('hover'),
}

/**
 * Throws on a name that it does not know, so a misspelt one is noticed at once. A prefix without
 * its method, such as `fail` alone, matches none of the first five branches and ends in that error
 * too.
 */
export function bringAbout(host: Host, name: string) {
  // `fail:joinVantal:6` gives `fail`, `joinVantal` and `6`; a plain name such as `offline` gives
  // only `kind`, and the other two are undefined.
  const [kind, method, error] = name.split(':')
  if (kind === 'fail' && method) {
    // The error arrives as text, so `0` still counts as given and becomes the number 0. Without
    // one it stays undefined, and `failureOf` then falls back on the usual error of its caller. A
    // second `fail` for the same method replaces the first.
    nextCalls.failing.set(method, { error: error ? Number(error) : undefined })
  } else if (kind === 'late' && method) {
    // A set holds a method once, so asking twice still delays only one call.
    nextCalls.late.add(method)
  } else if (kind === 'lost' && method) {
    // Being lost wins over failing and being late: the task helpers use up those entries in the
    // same call, but then start no timer.
    nextCalls.lost.add(method)
  } else if (kind === 'unanswered' && method) {
    // Unlike the entries of `nextCalls`, this one is not limited to the next request: nothing in
    // this function takes it out again.
    host.game.unanswered.add(method)
  } else if (kind === 'flag' && method) {
    const { flags } = host.device
    // Toggles by assigning a new list. With `a, b`, naming `a` gives `b`, and naming it again
    // gives `b, a`, so the order can change.
    flags.flags = flags.flags.includes(method)
      ? flags.flags.filter((flag) => flag !== method)
      : [...flags.flags, method]
  } else if (kind === 'push') {
    // Cuts off the prefix instead of using `method`, as a path with a colon of its own would lose
    // its end in the split: `push:/x:1` has to open `/x:1`.
    host.history.push(name.slice('push:'.length), '')
  } else if (Object.hasOwn(situations, name)) {
    // Checking for own properties keeps inherited names such as `toString` from being taken for a
    // situation.
    situations[name](host)
  } else {
    // Lists the names of the table only; the forms with a prefix are not among them.
    throw new Error(`No situation "${name}". Known: ${Object.keys(situations).join(', ')}`)
  }
}
