/*
 * Drives the profile pages by gamepad, mouse and keyboard and compares both what is seen and what
 * the game was told. A test opens a path in a given situation, sometimes with late answers, acts,
 * and waits for the outcome before it goes on. What the game was told comes from `player.heard`,
 * except for profile loads: `watchLoads` collects those in a list on the page's window, and
 * `loadsOf` reads it back. So `watchLoads` has to run once the page is open and before the steps
 * that are judged.
 */
import { expect, test, type Player } from './player'

const LOU = '2535400000001003'
const open = (player: Player, path: string, situation = 'still', late?: number) =>
  player.open(path, { page: 'menu', situation, late })

/** Counts what the game is asked to load from now on. */
const watchLoads = ({ page }: Player) =>
  page.evaluate(() => {
    const { profiles } = window.host.people.profiles
    // Bound because it is called below without its object and would otherwise lose its `this`.
    const load = profiles.loadProfile.bind(profiles)
    const loads: string[] = []
    // The call is still passed on, so the page goes on working while the zuid is noted. Loads from
    // before the replacement are not in the list.
    profiles.loadProfile = (zuid, platformId) => {
      loads.push(zuid)
      load(zuid, platformId)
    }
    Object.assign(window, { loads })
  })
const loadsOf = ({ page }: Player) =>
  page.evaluate(() => (window as unknown as { loads: string[] }).loads)

test('a gamepad compares statistics with a friend whose profile comes late, and comes back to the card', async ({
  player,
  page,
}) => {
  await open(player, `/profile?zuid=${LOU}`, 'still,console', 300)
  await expect(page.getByText('Profile of LanternLou')).toBeVisible()
  await expect
    .poll(() => page.evaluate(() => window.host.history.list.at(-1)?.search))
    .toBe(`?zuid=${LOU}`)
  await expect(player.focused).toHaveText('Join')
  await expect(player.control('Friends')).toContainText('6')
  // Begins after the late profile has arrived, so its own load does not count. The empty list at
  // the end then means that statistics, comparison and the way back asked for no profile again.
  await watchLoads(player)

  await player.pad('RIGHT', 'RIGHT', 'UP')
  await expect(player.focused).toHaveText('Statistics')
  await player.pad('A')
  await expect(player.control('Compare with mine')).toBeVisible()
  await player.pad('DOWN')
  await expect(player.focused).toHaveText('Compare with mine')
  await player.pad('A')
  await expect(page.getByText('Compare statistics')).toBeVisible()
  await expect(player.focused).toContainText('RowanHere')
  await player.pad('DOWN')
  await expect(player.focused).toContainText('812658')
  await player.pad('B')
  await expect(player.focused).toHaveText('Compare with mine')
  expect(await player.path).toBe('/profile/stats')
  expect(await loadsOf(player)).toEqual([])
})

for (const width of [1300, 640]) {
  test(`the own profile is shared by mouse in a window ${width} pixels wide`, async ({
    player,
    page,
  }) => {
    await open(player, '/profile')
    await page.evaluate(() => (window.host.device.scaling.scalingModeOverride = 'fixed'))
    await page.setViewportSize({ width, height: 720 })
    // The button is found by the image inside it. A click needs exactly one match, so `:visible`
    // leaves out copies that are not shown.
    const options = page.locator('[data-focusable-id]:visible', {
      has: page.locator('img[src*="options"]'),
    })
    await options.click()
    await player.control('Share my profile').click()
    await player.control('Copy my gamertag').click()
    expect(await player.heard('copy')).toEqual([{ kind: 'copy', text: 'RowanHere' }])
    await player.keys('Escape')
    await expect(page.getByText('Copy my gamertag')).toHaveCount(0)
    await expect(options).toHaveClass(/focused/)
  })
}

// Lou's profile opens in the first test, so in the rows with her zuid it is the situation that
// takes it away. `undefined` as the last entry means that none of the three buttons may be seen.
for (const [name, situation, path, title, button] of [
  ['offline', 'offline', `/profile?zuid=${LOU}`, 'You are offline', undefined],
  ['signed out', 'signed-out', `/profile?zuid=${LOU}`, 'Sign in with your Halvern', 'Sign in'],
  ['signed out, at home', 'signed-out', '/profile', 'Sign in with your Halvern', 'Sign in'],
  ['private', 'still', '/profile?zuid=2535400000001006', 'is private', 'Learn more'],
  ['a child', 'child-account', `/profile?zuid=${LOU}`, 'is private', 'Learn more'],
  ['an unknown player', 'still', '/profile?zuid=1', 'No player could be found', 'Try again'],
  [
    'a console’s player',
    'still',
    '/profile?platformId=couch-captain',
    'console account only',
    undefined,
  ],
] as const) {
  test(`why there is no profile: ${name}`, async ({ player, page }) => {
    await open(player, path, situation)
    await expect(page.getByText(title).locator('visible=true')).toBeVisible()
    const buttons = page.getByText(/^(Sign in|Learn more|Try again)$/).locator('visible=true')
    // A list has to match in number as well as in text: `[]` for the offline row passes when no
    // such button is visible.
    await expect(buttons).toHaveText(button ? [button] : [])
  })
}

test('each visit is reported once, with the player who is seen', async ({ player, page }) => {
  const MIRA = '2535400000001001'
  const PRIVATE = '2535400000001006'
  await open(player, `/profile?zuid=${PRIVATE}`, 'still', 300)
  await expect(page.getByText('is private')).toBeVisible()
  for (const [zuid, name] of [
    [LOU, 'LanternLou'],
    [MIRA, 'MiraBuilds'],
  ]) {
    await player.set(`push:/profile?zuid=${zuid}`)
    await expect(page.getByText(`Profile of ${name}`)).toBeVisible()
    // Waits for the suggested achievement too, since its display is reported separately and the
    // next push would leave the profile.
    await expect(page.getByText('Half a Shepherd')).toBeVisible()
  }
  // Gives a repeated report time to arrive. The counts below are exact, and reading at once could
  // miss a second one.
  await page.waitForTimeout(300)
  const events = (await player.heard('telemetry')).map((event) => JSON.stringify(event))
  const reportsOf = (name: string, zuid: string) =>
    events.filter((event) => event.includes(name) && event.includes(zuid)).length
  expect(reportsOf('ProfileLoaded', MIRA)).toBe(1)
  expect(reportsOf('ProfileSuggestedAchievementsDisplayed', MIRA)).toBe(1)
  expect(reportsOf('ProfileLoaded', LOU)).toBe(1)
  // First one error in all, whoever it belongs to, then that it belongs to the private profile,
  // which must not also count as loaded.
  expect(events.filter((event) => event.includes('ProfileError'))).toHaveLength(1)
  expect([reportsOf('ProfileError', PRIVATE), reportsOf('ProfileLoaded', PRIVATE)]).toEqual([1, 0])
})
