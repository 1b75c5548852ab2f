import { expect, test, type PadButton, type Player } from './player'

const PLAY = '/play/all'
const open = (player: Player, situation = 'still', locale = 'en_US') =>
  player.open(PLAY, { page: 'menu', situation, locale })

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
  await player.keys('Escape')
  await expect(panel(player)).toHaveCount(0)
  await expect(player.focused).toContainText('Mira’s Treehouse')
  expect(await player.path).toBe(PLAY)
})

test('a gamepad opens a friend’s profile, and joins the friend after coming back', async ({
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
  const answers: [
    player: string,
    steps: PadButton[],
    request: { kind: string; [detail: string]: unknown },
  ][] = [
    ['Cleo', ['DOWN', 'RIGHT', 'A'], { kind: 'accept-request', zuid: 'Cleo' }],
    ['Cleo', ['RIGHT', 'RIGHT', 'A'], { kind: 'reject-request', zuid: 'Cleo' }],
    ['Dan', ['DOWN', 'RIGHT', 'A'], { kind: 'remove-friend', zuid: 'Dan' }],
    ['Eve', ['DOWN', 'RIGHT', 'A'], { kind: 'add-friend', zuid: 'Eve', location: 3 }],
  ]
  for (const [name, steps, request] of answers) {
    await player.pad(...steps)
    await expect(player.focused).toContainText(name)
    expect(await player.heard(request.kind)).toEqual([request])
  }
  await expect(page.getByText('Actions: 4')).toBeVisible()
})

test('a join over mobile data is asked about first', async ({ player, page }) => {
  await player.open('Players')
  await page.evaluate(() => {
    const { information } = window.host.device
    information.onlyCellularAvailable = information.showCellularDataFee = true
  })
  await player.pad('DOWN', 'UP')
  await expect(player.focused).toContainText('Ada')
  await player.pad('RIGHT', 'A')
  await expect(player.focused).toHaveText('Change settings')
  await expect(page.getByText('Actions: 0')).toBeVisible()
  await player.pad('DOWN', 'A')
  await expect(page.getByText('Actions: 1')).toBeAttached()
  await expect.poll(() => player.path).toBe('/running/lantern-bay')
})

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
    await open(player, `still,${situation}`)
    // Consoles expect a gamepad until a key has been pressed.
    await player.keys('Shift', 'y')
    await expect(panel(player)).toContainText(text)
  })
}

test('friends who are late are given up, and still shown when they come', async ({ player }) => {
  await open(player, 'still,friends-late')
  await player.keys('y')
  await expect(panel(player)).toContainText('couldn’t be loaded', { timeout: 11_000 })
  await expect(panel(player)).toContainText('LanternLou')
})
