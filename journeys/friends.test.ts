/*
 * Checks how players see, add and join friends, in the drawer over the play screen, on the screens
 * for profiles and adding, and in sample lists. A situation, written as names joined by commas,
 * sets up what the game reports, and later events are made by changing window.host inside the
 * page. Keys and gamepad buttons start from wherever the focus stands, so each sequence depends on
 * the steps before it. Results are read from the focus, the path, the visible text and the log of
 * what the game was asked to do or say.
 */
import { expect, test, type PadButton, type Player } from './player'

const PLAY = '/play/all'
const open = (player: Player, situation = 'still', locale = 'en_US') =>
  player.open(PLAY, { page: 'menu', situation, locale })

/**
 * Matches by a part of the class name that the drawer has only while open, so a count of 0 means
 * that it is closed. Renaming that class would make the checks for closing pass without proof.
 */
const panel = ({ page }: Player) => page.locator('[class*=_open_]', { hasText: 'Friends' })

test('Y opens the friends on a keyboard, whoever can be joined stands first, and Escape leads back', async ({
  player,
  page,
}) => {
  await open(player)
  await player.keys('ArrowDown')
  await expect(player.focused).toContainText('Create new world')
  await player.keys('ArrowDown')
  await expect(player.focused).toContainText('Mira’s Treehouse')
  await player.keys('y')
  await expect(panel(player)).toContainText('Friends online: 3')
  // A list given to toHaveText demands exactly these elements in this order. The pattern is
  // anchored at both ends, so longer texts that merely contain a name don't count.
  await expect(page.getByText(/^(LanternLou|MiraBuilds|OakAndOtter)$/)).toHaveText([
    'LanternLou',
    'MiraBuilds',
    'OakAndOtter',
  ])
  await expect
    .poll(async () => JSON.stringify(await player.heard('speech')))
    .toContain('Friends drawer . Friends online: 3')

  await player.keys('ArrowDown', 'ArrowDown', 'ArrowDown')
  await expect(player.focused).toContainText('LanternLou')
  await expect
    .poll(async () => JSON.stringify(await player.heard('speech')))
    .toContain('LanternLou . Online . Button . 1 of 3 . Opens the profile')
  // Escape may close only the drawer: the focus returns to the world from which Y was pressed, and
  // the path stays the same.
  await player.keys('Escape')
  await expect(panel(player)).toHaveCount(0)
  await expect(player.focused).toContainText('Mira’s Treehouse')
  expect(await player.path).toBe(PLAY)
})

test('a gamepad opens a friend’s profile, and joins the friend after coming back, at the second try', async ({
  player,
}) => {
  await open(player)
  await player.control('Friends(').click()
  await player.pad('DOWN')
  await expect(player.focused).toHaveText('Give feedback')
  await player.pad('DOWN', 'DOWN')
  await expect(player.focused).toContainText('LanternLou')
  await player.pad('A')
  await expect.poll(() => player.path).toBe('/profile/overview')
  await expect(player.focused).toHaveText('Join')
  await player.pad('B')
  await expect(player.focused).toContainText('LanternLou')
  // Until the screen has slid back in, the game takes no input for it.
  await player.page.waitForTimeout(400)
  // The failure holds for one attempt: the first join ends in a dialog with "Close", and the same
  // buttons pressed again lead into the world without any further setting.
  await player.set('fail:joinFriendServer')
  // RIGHT goes from the friend's row to its button for joining, which A then presses.
  await player.pad('RIGHT', 'A')
  await expect(player.focused).toHaveText('Close')
  await player.read()
  await player.pad('A')
  await expect(player.focused).toContainText('LanternLou')
  await player.read()
  await player.pad('RIGHT', 'A')
  await expect.poll(() => player.path).toBe('/running/lantern-bay')
})

test('each player has the buttons that fit, and the focus comes back from them', async ({
  player,
  page,
}) => {
  await player.open('Players')
  await player.pad('DOWN')
  await expect(player.focused).toContainText('Ben')
  // The steps of each entry go on from the player before. From Ben, DOWN leads to Cleo and RIGHT
  // to her first button; for Cora a second RIGHT reaches the button that rejects. Reordering the
  // entries would therefore send the presses to other players.
  const answers: [
    player: string,
    steps: PadButton[],
    request: { kind: string; [detail: string]: unknown },
  ][] = [
    ['Cleo', ['DOWN', 'RIGHT'], { kind: 'accept-request', zuid: 'Cleo' }],
    ['Cora', ['DOWN', 'RIGHT', 'RIGHT'], { kind: 'reject-request', zuid: 'Cora' }],
    ['Dan', ['DOWN', 'RIGHT'], { kind: 'remove-friend', zuid: 'Dan' }],
    ['Eve', ['DOWN', 'RIGHT'], { kind: 'add-friend', zuid: 'Eve', location: 3 }],
  ]
  for (const [name, steps, request] of answers) {
    await player.pad(...steps)
    await player.read()
    await player.pad('A')
    // The focus has to be back at this player before the next entry's DOWN, or that step would
    // start from the wrong place.
    await expect(player.focused).toContainText(name)
    // Comparing with a list of one also proves that the press did not send the request twice.
    expect(await player.heard(request.kind)).toEqual([request])
  }
  await expect(page.getByText('Actions: 4')).toBeVisible()
})

test('a join over mobile data is asked about first', async ({ player, page }) => {
  await player.open('Players')
  await page.evaluate(() => {
    const { information } = window.host.device
    // Both flags are set, so that mobile data is the only connection and its cost is to be pointed
    // out.
    information.onlyCellularAvailable = information.showCellularDataFee = true
  })
  await player.pad('DOWN', 'UP')
  await expect(player.focused).toContainText('Ada')
  await player.read()
  await player.pad('RIGHT', 'A')
  await expect(player.focused).toHaveText('Change settings')
  // While the question is open, nothing may have been joined yet; the count rises to 1 only after
  // the answer below.
  await expect(page.getByText('Actions: 0')).toBeVisible()
  await player.read()
  await player.pad('DOWN', 'A')
  await expect(page.getByText('Actions: 1')).toBeAttached()
  await expect.poll(() => player.path).toBe('/running/lantern-bay')
})

// Either change comes while the question about LanternLou is open. In the first case MiraBuilds
// gets a server of her own, in the second LanternLou goes offline, heard of 300 ms late. Both must
// still end at lantern-bay, the world that was chosen.
for (const [event, late, name, news] of [
  ['another friend can be joined, too,', 0, 'MiraBuilds', { playingOnServerId: 'mossy-vale' }],
  ['the friend moves to another part of the list', 300, 'LanternLou', { isOnline: false }],
] as const) {
  test(`“Join” keeps its friend when ${event} while it asks`, async ({ player, page }) => {
    await player.open(PLAY, { page: 'menu', situation: 'still', late })
    await page.evaluate(() => {
      const { information } = window.host.device
      information.onlyCellularAvailable = information.showCellularDataFee = true
    })
    await player.control('Friends(').click()
    await player.pad('DOWN')
    await player.goTo(/LanternLou/, 'DOWN')
    await player.read()
    await player.pad('RIGHT', 'A')
    await expect(player.focused).toHaveText('Change settings')
    await page.evaluate(
      ([name, news]) => {
        const { friends } = window.host.people
        // Builds a new list with a new object for the changed friend and keeps the others as they
        // are. A list that is null or undefined counts as empty.
        friends.zntFriends = Array.from(friends.zntFriends ?? [], (friend) =>
          friend.gamerTag === name ? { ...friend, ...news } : friend,
        )
      },
      [name, news] as const,
    )
    // The news must have reached the page before the answer is given; otherwise the join would go
    // by the old list and the test would prove nothing.
    await page.waitForTimeout(late + 100)
    await player.read()
    await player.pad('DOWN', 'A')
    await expect.poll(() => player.path).toBe('/running/lantern-bay')
  })
}

/**
 * The second part is only a fragment of the message. Situations can be combined, and the
 * combination may have its own text: "child-account" alone speaks of joining, but together with
 * "no-friends" it speaks of a parent's permission.
 */
const messages: [situation: string, text: string][] = [
  ['offline', 'as soon as you are online again'],
  ['signed-out', 'Play with your friends'],
  ['banned', 'Your account is banned'],
  ['friends-fail', 'couldn’t be loaded'],
  ['no-friends', 'Friends you add will show up here'],
  ['no-friends,child-account', 'A parent has to allow it'],
  ['child-account', 'before you can join your friends'],
  ['playstation', 'CouchCaptainOnline on this console'],
  ['playstation,signed-out', 'Online on this console (1)'],
  ['switch,no-platform-network', 'Your friends are moving in'],
  ['flag:vanilla.friendsDrawer', 'Your friends are moving in'],
]
for (const [situation, text] of messages) {
  test(`the drawer says the right thing: ${situation}`, async ({ player }) => {
    // For the entry "playstation,signed-out" this gives "still,playstation,signed-out".
    await open(player, `still,${situation}`)
    // Consoles expect a gamepad until a key has been pressed.
    await player.keys('Shift', 'y')
    await expect(panel(player)).toContainText(text)
  })
}

test('friends who are late are given up, and still shown when they come', async ({ player }) => {
  await open(player, 'still,friends-late')
  await player.keys('y')
  // The page gives up only after a while, so this waits up to 11 seconds instead of Playwright's
  // usual 5.
  await expect(panel(player)).toContainText('couldn’t be loaded', { timeout: 11_000 })
  // Nobody can have counted them yet.
  expect(JSON.stringify(await player.heard('speech'))).not.toContain('Friends online')
  // The list replaces the error by itself, without the drawer being closed or anything being
  // pressed.
  await expect(panel(player)).toContainText('LanternLou')
})

test('a player is found by name and added on a keyboard, with late answers', async ({
  player,
  page,
}) => {
  await player.open('/add-friend', { page: 'menu', situation: 'still', late: 300 })
  await player.keys('Shift')
  await expect(player.focused).toContainText('Gamertag')
  await player.keys('Enter')
  await player.heard('speech')
  await page.keyboard.type('fox')
  await expect(player.control('Found(8)')).toBeVisible()
  // Takes all entries out of the log at once and leaves it empty, so both checks below look at the
  // same entries.
  const log = await page.evaluate(() => window.host.log.splice(0))
  // Three letters are typed, but only the finished word may be searched for, not "f" or "fo" on
  // the way.
  expect(log.filter(({ kind }) => kind === 'search')).toEqual([{ kind: 'search', text: 'fox' }])
  // With answers 300 ms late, the time before the result must not be announced as an empty result.
  expect(JSON.stringify(log)).not.toContain('No player found')

  await player.keys('Escape', 'ArrowDown', 'ArrowDown')
  await expect(player.focused).toContainText('ArcticFox')
  await player.keys('ArrowRight', 'Enter')
  // The texts of the name and the label are joined without a space. The focus is on the whole row
  // again, although the button that was pressed stood inside it.
  await expect(player.focused).toHaveText('ArcticFoxAdded')
  expect(await player.heard('add-friend')).toMatchObject([{ location: 3 }])

  await player.keys(...Array<string>(5).fill('ArrowDown'), 'ArrowRight')
  await expect(player.focused).toHaveText('Show more')
  await player.keys('Enter')
  // "Show more" vanishes once it is pressed, so the focus has to move on to one of the new players
  // instead of getting lost.
  await expect(player.focused).toHaveText('RedFoxRuby')
  await expect(player.control('Show more')).toHaveCount(0)
  await player.keys('Enter')
  await expect(page.getByText('Profile of RedFoxRuby')).toBeVisible()
  await player.keys('Escape')
  await expect(player.focused).toHaveText('RedFoxRuby')
})

test('a request of which nothing comes can be repeated', async ({ player }) => {
  await player.open('/profile/overview?zuid=2535400000001011', {
    page: 'menu',
    situation: 'still,lost:addFriend',
  })
  const add = player.control('Add friend')
  // Clicks again as long as the button is still there half a second later. However many rounds
  // this takes, the game must have heard exactly two requests: the one that was lost and the one
  // that worked.
  await expect(async () => {
    await add.click()
    await expect(add).toHaveCount(0, { timeout: 500 })
  }).toPass({ intervals: [500] })
  expect(await player.heard('add-friend')).toHaveLength(2)
})

test('friends can be added before the player’s own profile has come', async ({ player, page }) => {
  await player.open('/add-friend', { page: 'menu', situation: 'still,own-profile-12s' })
  await expect(player.control('ArcticFox')).toBeVisible()
  await expect(page.getByText('RowanHere')).toHaveCount(0)
  await player.control('Copy my gamertag').click()
  await player.control('Share my profile').click()
  // That nothing happens can't be polled for, so the page is given time to settle before the log
  // is read.
  await player.settle()
  // Only reads the log and takes nothing out, so it can be polled repeatedly.
  const given = () =>
    page.evaluate(() => window.host.log.filter(({ kind }) => kind === 'copy' || kind === 'share'))
  expect(await given()).toEqual([])
  await page.evaluate(() => window.host.people.profiles.loadOwnProfile(0))
  await expect(page.getByText('RowanHere')).toBeVisible()
  await player.control('Copy my gamertag').click()
  // A single entry also shows that the clicks made too early were dropped and not carried out
  // later.
  await expect.poll(given).toEqual([{ kind: 'copy', text: 'RowanHere' }])
})

test('a search that has failed is tried again', async ({ player, page }) => {
  await player.open('/add-friend', { page: 'menu', situation: 'still,offline' })
  await player.keys('Shift')
  await expect(player.focused).toContainText('Gamertag')
  await player.keys('Enter')
  // Puts in the whole word at once, unlike typing it letter by letter, so there is one search
  // before the retry and two in the end.
  await page.keyboard.insertText('nobody')
  await expect(player.control('Try again')).toBeVisible()
  await player.set('online')
  await player.control('Try again').click()
  await expect(page.getByText('Check the spelling')).toBeVisible()
  expect(await player.heard('search')).toHaveLength(2)
})

// The reasons decide the title: [3] leads to the text about not yet, an empty list to the one
// about the account.
for (const [name, denyReasons, title] of [
  ['a parent', [3], 'You can’t add friends yet'],
  ['the account', [], 'Your account can’t add friends'],
] as const) {
  test(`nobody can be added while ${name} forbids it`, async ({ player, page }) => {
    await player.open('/add-friend', { page: 'menu', situation: 'still' })
    await page.evaluate((denyReasons) => {
      const { user } = window.host.account
      const addFriends = { allowed: false, denyReasons }
      // Only this one permission is replaced; the others are copied over unchanged.
      user.userPermissions = { ...user.userPermissions, addFriends }
    }, denyReasons)
    await expect(page.getByText(title)).toBeVisible()
    await player.control('Learn more').click()
    await expect.poll(() => player.heard('link')).toHaveLength(1)
    await expect(page.getByText('Gamertag')).toHaveCount(0)
  })
}

test('who wants friends without an account is asked to sign in', async ({ player, page }) => {
  await player.open('/play/all', { page: 'menu', situation: 'console,switch,signed-out' })
  // Pushed on top of the play screen, as the way to it from within the menu would do.
  await player.set('push:/sign-in-add-friend')
  await expect(player.focused).toHaveText('Sign in')
  await expect(page.getByText('• ')).toHaveText([/play on other devices/, /Keep your friends/])
  await player.pad('A')
  await expect.poll(() => player.path).toBe('/sign-in')
})

test('how to find friends is explained until the player knows', async ({ player, page }) => {
  await player.open('OnlineDialogs')
  const isEnough = () =>
    page.evaluate(() => window.host.options.notifications.doNotShowAddFriendTutorialMessage)
  // The round without the tick comes first: it must leave the option false, so that the second
  // round can still open the dialog and set it to true.
  for (const ticks of [false, true]) {
    await player.control('How to find friends').click()
    await player.control('Got it').waitFor()
    if (ticks) await player.control('Don’t show this again').click()
    await player.read()
    await player.control('Got it').click()
    await expect(page.getByText('Got it')).toHaveCount(0)
    expect(await isEnough()).toBe(ticks)
  }
})

test('the focus stays with a friend who goes, also while their profile is open', async ({
  player,
  page,
}) => {
  await open(player)
  const change = (isOnline: boolean) =>
    page.evaluate((isOnline) => window.host.people.comeOrGo(isOnline), isOnline)
  await player.control('Friends(').click()
  // The first DOWN reaches "Give feedback" and the third LanternLou, so the fifth ends at
  // OakAndOtter, the third friend.
  await player.pad('DOWN', 'DOWN', 'DOWN', 'DOWN', 'DOWN')
  await expect(player.focused).toContainText('OakAndOtterOnline')
  // The first to go is somebody else, so the focused friend still reads "Online"; the second call
  // takes OakAndOtter, and the focus follows the row to its new state.
  await change(false)
  await expect(player.focused).toContainText('OakAndOtterOnline')
  await change(false)
  await expect(player.focused).toContainText('OakAndOtterOffline')
  await player.pad('A')
  await expect.poll(() => player.path).toBe('/profile/overview')
  // Somebody comes online while the list is covered by the profile. On return the focus must be
  // found by friend, not by the old position in the list.
  await change(true)
  await player.pad('B')
  await expect(player.focused).toContainText('OakAndOtterOffline')
})

test('in a long list, a friend who comes online leaves the others where they are', async ({
  player,
}) => {
  await open(player, 'still,40-friends')
  await player.control('Friends(').click()
  await player.control('SaltySparrowOffline').evaluate((row) => row.scrollIntoView())
  // An offline friend near the one who comes online serves as the mark: if the list made room
  // above without correcting the scroll position, this row would move.
  const neighbour = player.control('quietpickaxeOffline')
  // The drawer may still be sliding in.
  const top = async () => (await neighbour.boundingBox())?.y
  const before = await top()
  await player.set('friend-comes')
  await expect(player.control('SaltySparrowOnline')).toBeAttached()
  await player.settle()
  expect(await top()).toBe(before)
})

test('the drawer opens with a title and a spinner before the game has said who they are', async ({
  player,
  page,
}) => {
  // The list of friends is never answered, so the drawer stays in its loading state for the whole
  // test.
  await player.open(PLAY, { page: 'menu', situation: 'unanswered:vanilla.friendsListFacet' })
  // Tries both ways in, by click and by key. The pattern demands the bare word, since without an
  // answer there is no number to show behind it.
  for (const open of [() => player.control(/^Friends$/).click(), () => player.keys('y')]) {
    await open()
    // The whole text has to be the title, so no count and no message may stand beside the spinner.
    await expect(panel(player)).toHaveText('Friends')
    await expect(page.locator('[class*=_open_] [class*=_spinnerPlaceholder_]')).toBeVisible()
    await player.keys('Escape')
    await expect(panel(player)).toHaveCount(0)
  }
})
