/*
 * Goes through the reporting of a player by mouse and by gamepad, and compares what the game
 * receives with what was chosen. The order of the steps is fixed: a warning if it is a friend, the
 * place, the messages if the place is the chat, then reason, text and a confirmation. A step that
 * cannot be left yet shows in its button not being found among the controls. The last test breaks
 * reports off halfway and looks for their text in the next one.
 */
import { expect, test, type Player } from './player'

const LOU = '2535400000001003'

const reports = (player: Player) => player.heard('report')

test('a friend is reported by mouse: the game receives exactly what was chosen', async ({
  player,
  page,
}) => {
  await player.open(`/profile?zuid=${LOU}`, { page: 'menu', situation: 'still' })
  await page
    .locator('[data-focusable-id]:visible', { has: page.locator('img[src*="options"]') })
    .click()
  await player.control('Report').click()
  await expect(page.getByText('LanternLou is your friend')).toBeVisible()
  await player.control('Report anyway').click()

  // Without a place there is nothing to go on with, so `Next` is no control yet.
  await expect(player.control('Next')).toHaveCount(0)
  await player.control('Choose a place').click()
  await player.control('In the chat').click()
  await player.control('Next').click()

  await expect(page.getByText('No, I need them')).toBeVisible()
  // This line can be read but not chosen: its text is there, but no control goes with it.
  await expect(player.control('No, I need them')).toHaveCount(0)
  const limit = page.getByText('up to four messages')
  // The notice is looked for before each click, so it has to be absent with none, one, two and
  // three lines chosen, and to appear with the fourth.
  for (const line of ['make me', 'give me your', 'then your', 'nobody likes']) {
    await expect(limit).toHaveCount(0)
    await player.control(line).click()
  }
  await expect(limit).toBeInViewport()
  // A fifth line at the limit is not taken: the report below has four entries in `chat`. Pressing
  // a chosen line again gives it up and the notice goes; pressing it once more fills the fourth
  // place.
  await player.control('FREE COINS').click()
  await player.control('give me your').click()
  await expect(limit).toHaveCount(0)
  await player.control('give me your').click()
  await player.control('Confirm').click()

  await player.control('Why do you report LanternLou?').click()
  await player.control('Threats').click()
  await page.locator('[data-focusable-id]', { has: page.locator('textarea') }).click()
  await page.keyboard.type('He did it & laughed.')
  // The text alone is not enough: sending becomes possible after the statement below has been
  // confirmed.
  await expect(player.control('Send report')).toHaveCount(0)
  await player.read()
  await player.control('What I report is true').click()
  await player.read()
  await player.control('Send report').click()
  await expect(page.getByText('Your report has been sent')).toBeVisible()
  // The whole list is compared, so a second report would fail here. The place is sent as a number:
  // 0 for the chat here, 2 for the gamertag in the next test. The `&` has to arrive as it was
  // typed.
  expect(await reports(player)).toEqual([
    {
      kind: 'report',
      zuid: LOU,
      uuid: '0',
      area: 0,
      reason: 1,
      message: 'He did it & laughed.',
      chat: [5, 2, 3, 0],
    },
  ])
  await player.control('Next').click()
  await expect.poll(() => player.path).toBe('/profile/overview')
})

test('a gamepad reports somebody’s name, past the warning and with late answers', async ({
  player,
  page,
}) => {
  await player.open('/settings', {
    page: 'menu',
    situation: 'still,console,report-limit',
    late: 300,
  })
  // These characters have a meaning of their own in an address: `&` would end the value, `#` would
  // begin a fragment, and `+` can be read as a space. Encoded, the name is
  // `A%20%26%20B%20%231%2B1`, and the heading has to show it unchanged.
  const name = 'A & B #1+1'
  await player.set(`push:/player-report?gamertag=${encodeURIComponent(name)}&zuid=7&isFriend=1`)
  await expect(page.getByText(`Report ${name}?`)).toBeVisible()
  // While the warning stands, the game has not been told of a report. It hears of one start after
  // `Report anyway`.
  expect(await player.heard('start-report')).toEqual([])
  await expect(player.focused).toHaveText('Report anyway')
  await player.pad('A')
  await expect(player.focused).toContainText('Choose a place')
  expect(await player.heard('start-report')).toEqual([
    { kind: 'start-report', zuid: '7', uuid: '0' },
  ])
  await player.pad('A')
  await expect(player.focused).toHaveText('In the chat')
  await player.pad('DOWN', 'DOWN', 'A')
  await expect(player.focused).toContainText('In the gamertag')
  await player.pad('DOWN', 'A')

  // There is only one reason: nothing is left to choose.
  await expect(page.getByText('The name is offensive').first()).toBeVisible()
  await player.pad('DOWN')
  await expect(player.focused).toContainText('What I report is true')
  await player.read()
  await player.pad('A')
  await player.pad('DOWN')
  await expect(player.focused).toHaveText('Send report')
  // Whoever presses twice sends it once.
  await player.read()
  await player.twice('A')
  await expect(page.getByText('Your report has been sent')).toBeVisible()
  // Arrays must agree in length here too, so one entry proves that the second press sent nothing.
  // `chat` is empty because the place was the gamertag.
  expect(await reports(player)).toMatchObject([{ zuid: '7', area: 2, reason: 5, chat: [] }])
  await player.pad('B')
  await expect.poll(() => player.path).toBe('/settings')
})

for (const situation of ['still', 'moving']) {
  test(`a report that the game has ended leaves nothing to the next one (${situation})`, async ({
    player,
    page,
  }) => {
    await player.open('/settings', { page: 'menu', situation })
    // A locator is looked up anew at each use, so this one stands for whichever text field is
    // visible at that moment, whosever report it belongs to.
    const message = page.locator('textarea:visible')
    // Leads a new report as far as the text field, where the test can see whether anything was
    // left in it.
    const begin = async (name: string, zuid: number) => {
      await player.set(`push:/player-report?gamertag=${name}&zuid=${zuid}`)
      await player.control('Choose a place').waitFor()
      await player.read()
      await player.control('Choose a place').click()
      await player.control('In the gamertag').click()
      await player.control('Next').click()
      await expect(page.getByText(`Report ${name}`)).toBeVisible()
    }
    await begin('Mira', 7)
    await message.fill('Mira wrote this')
    // The game shows a screen of its own over it, and the player can come back from there …
    await player.set('push:/news-of-the-game')
    await player.leaveGameScreen()
    await expect(message).toHaveValue('Mira wrote this')
    // … or is led away past the report.
    await player.set('push:/news-of-the-game')
    // Two steps back lead from the game's screen over the open report to `/settings`, without a
    // press on any button of the report.
    await page.evaluate(() => window.host.history.go(-2))
    await begin('Lou', 8)
    await expect(message).toHaveValue('')
    // Somebody else is reported over an open report.
    await message.fill('Lou wrote this')
    await begin('Oak', 9)
    await expect(message).toHaveValue('')
  })
}
