/*
 * Walks a player from the list of worlds to a running game, through what can come between: an
 * update with a copy, missing packs, a fetch from the cloud, notices, the choice of touch
 * controls, and failures. Most tests open the list with openWorlds, press a world, answer its
 * question and wait with runs until the path is that of the running world. The situation given at
 * the opening, or later through player.set, decides what is late, lost or failing. The failures
 * table yields one test per row, and there the player has to end up on the list again.
 */
import type { Page } from '@playwright/test'
import { expect, test, type Player } from './player'

/**
 * The id has to stay one segment of the path, whatever it contains: 'dragons and/or castles' gives
 * /running/dragons%20and%2For%20castles.
 */
const running = (worldId: string) => `/running/${encodeURIComponent(worldId)}`

/** Downloads and copies take the game seconds, and longer on a busy machine. */
const runs = (player: Player, worldId: string) =>
  expect.poll(() => player.path, { timeout: 15_000 }).toBe(running(worldId))

/**
 * An empty situation would leave 'still,' with a comma at its end, which the replace cuts off;
 * 'offline' gives 'still,offline'.
 */
const openWorlds = (player: Player, situation = '') =>
  player.open('/play/all', { page: 'menu', situation: `still,${situation}`.replace(/,$/, '') })

test('an old world is copied before it is updated', async ({ player, page }) => {
  await openWorlds(player)
  // The second press of a double click does not answer what nobody has read.
  await page.getByText('Old Harbour').dblclick()
  await expect(page.getByText('This world gets an update')).toBeVisible()
  await player.read()
  await player.control('Update and play').click()
  await expect(page.getByText('Copying your world')).toBeVisible()
  // There is no way out of a copy that is being made.
  await player.keys('Escape', 'Enter')
  await expect(page.getByText('Copying your world')).toBeVisible()
  // The original is what runs, not the copy, which only turns up in the list afterwards.
  await runs(player, 'old-harbour')
  await player.leaveGameScreen()
  await expect(page.getByText('Old Harbour (copy)')).toBeVisible()
  await player.read()

  // The list now holds 'Old Harbour (copy)' too. Without exact, the text would match both entries,
  // and a click on two matches is an error in Playwright.
  await page.getByText('Old Harbour', { exact: true }).click()
  // This press switches the copy off for the second start, which is why the count of '(copy)' is
  // still 1 at the end.
  await player.control('Keep a copy').click()
  await player.read()
  await player.control('Update and play').click()
  // Read once instead of polled through runs: with no copy to make, the world has to be running
  // directly after the press.
  expect(await player.path).toBe(running('old-harbour'))
  await player.leaveGameScreen()
  await expect(page.getByText('(copy)')).toHaveCount(1)
})

/**
 * Each pack is unpacked for a moment only, and the next one could be cancelled again: the page presses the
 * button in the very frame that shows it.
 */
const pressWhileUnpacking = (page: Page, button: 'A' | 'B') =>
  page.waitForFunction((button) => {
    const isUnpacking = document.body.textContent.includes('Unpacking')
    // Button 0 is A and button 1 is B. Returning true right after the press ends the wait, so
    // there is one press and no second one in a later frame.
    if (isUnpacking) window.host.input.press(button === 'A' ? 0 : 1)
    return isUnpacking
  }, button)

test('a world that lacks packs fetches them, also while the tablet is turned', async ({
  player,
  page,
}) => {
  await openWorlds(player, 'late:downloadPacks')
  await page.getByText('Dragons and/or Castles').click()
  await expect(page.getByText('"Wings of the North", "Castle Masonry"')).toBeVisible()
  await expect(page.getByText('160.8 MB')).toBeVisible()
  await player.control('Download and play').click()
  await expect(page.getByText('Downloading')).toBeVisible()
  // From here on the page is higher than it is wide, while the download is still under way; the
  // new layout must not end it.
  await page.setViewportSize({ width: 600, height: 900 })
  // B must have no effect at this point: the world still has to start.
  await pressWhileUnpacking(page, 'B')
  await runs(player, 'dragons and/or castles')
})

test('A stops no unpacking either, though the close button has the focus', async ({
  player,
  page,
}) => {
  // For those who listen, the text has it.
  await openWorlds(player, 'silent,late:downloadPacks')
  await page.getByText('Dragons and/or Castles').click()
  await player.control('Download and play').click()
  await pressWhileUnpacking(page, 'A')
  await runs(player, 'dragons and/or castles')
})

test('a world of the cloud is fetched, once, whatever the player answers first', async ({
  player,
  page,
}) => {
  await openWorlds(player)
  await page.getByText('Laboratory').click()
  await player.control('Play anyway').click()
  await expect(page.getByText('Fetching your world from the cloud')).toBeVisible()
  // Read at once, while the notice about the fetching shows: the world must not run before it has
  // arrived.
  expect(await player.path).toBe('/play/all')
  await runs(player, 'cloud-laboratory')
})

test('a start of which nothing comes can be repeated', async ({ player }) => {
  await openWorlds(player, 'lost:startLocalWorld')
  // The whole block is repeated until it no longer throws. A press that leads nowhere fails at the
  // path, and the next round presses the same world again, which only works if the lost start does
  // not block the list.
  await expect(async () => {
    await player.control('Mossy Vale').click()
    await player.page.waitForTimeout(500)
    expect(await player.path).toBe(running('mossy-vale'))
  }).toPass({ intervals: [500] })
})

// Where the answer is undefined, the notice is closed with Escape instead of a button.
for (const [notice, answer] of [
  ['/announcement-modal/otters', 'Continue'],
  ['/mobile-data-blocked-modal/show-modal', 'Go back'],
  ['/render-distance-warning-modal', 'Keep mine'],
  ['/player-banned-modal', undefined],
]) {
  test(`${notice} interrupts a start only until it is closed`, async ({ player, page }) => {
    // The screen is not active before it slides in again.
    await openWorlds(player, 'moving')
    await player.control('Laboratory').click()
    await player.control('Play anyway').click()
    await player.set(`push:${notice}`)
    // The world counts as fetched as soon as no entry has both this id and requiresCloudSync.
    const isFetched = () =>
      page.evaluate(
        () =>
          !window.host.worlds.local.localWorlds.some(
            (world) => world.requiresCloudSync && world.id === 'cloud-laboratory',
          ),
      )
    await expect.poll(isFetched).toBe(true)
    // The fetching has ended by now, yet the notice is still on top: the start has to wait for the
    // player to close it.
    expect(await player.path).toBe(notice)
    if (answer) await player.control(answer).click()
    else await player.keys('Escape')
    await runs(player, 'cloud-laboratory')
  })
}

test('a question about one world goes when another one opens', async ({ player }) => {
  await openWorlds(player, 'late:joinLanServer')
  await player.control('Mira’s Treehouse').click()
  await player.control('Old Harbour').click()
  await expect(player.control('Update and play')).toBeVisible()
  // The answer to the first press comes late, while the question about Old Harbour is already
  // open. The joined world starts all the same, and the question must not be there when the player
  // returns.
  await expect.poll(() => player.path).toBe(running('lan-mira'))
  await expect(player.control('Update and play')).toHaveCount(0)
  await player.leaveGameScreen()
  // Nothing of the dropped question may hold up a later start.
  await player.control('Mossy Vale').click()
  await expect.poll(() => player.path).toBe(running('mossy-vale'))
})

test('a press on a world right after “Create new world” starts nothing over the new screen', async ({
  player,
  page,
}) => {
  await player.open('/play/all', { page: 'menu', late: 300 })
  // Measured before the other press, because the row may be gone afterwards. The click then goes
  // to bare coordinates and so does not wait for an element, as a locator's click would.
  const world = (await player.control('Mossy Vale').boundingBox())!
  await player.control('Create new world').click()
  await page.mouse.click(world.x + world.width / 2, world.y + world.height / 2)
  await expect(player.control('Create on a hosted server')).toBeVisible()
  // A start caused by that click would show with a delay, so the path is read only after a pause.
  await page.waitForTimeout(600)
  expect(await player.path).toBe('/create-new-world/general')
})

test.describe('on a phone', () => {
  // Playwright's tap needs a context with touch, and fails without hasTouch.
  test.use({ hasTouch: true, viewport: { width: 600, height: 900 } })

  test('touch players choose their controls, then play the world that they pressed', async ({
    player,
    page,
  }) => {
    await openWorlds(player, 'phone,touch-question')
    const options = () =>
      page.evaluate(() => {
        const { touchControlScheme, showTouchControlSelectionScreen } = window.host.options.general
        return [touchControlScheme, showTouchControlSelectionScreen]
      })
    await page.getByText('Dragons and/or Castles').tap()
    await player.control('Crosshair').tap()
    // Another option that changes says nothing about this one.
    await page.evaluate(() => (window.host.options.general.renderDistance = 12))
    await player.control('Play this way').tap()
    // Crosshair is stored as 1, and false means that the question is settled: Mossy Vale later
    // starts without it.
    await expect.poll(options).toEqual([1, false])
    await player.control('Download and play').tap()
    await runs(player, 'dragons and/or castles')
    await page.getByRole('button', { name: 'Back' }).tap()
    await page.getByText('Mossy Vale').tap()
    await runs(player, 'mossy-vale')
  })
})

/** What goes wrong, the world to press, the buttons that lead there, what the player reads. */
const failures: [situation: string, world: string, buttons: string[], message: string][] = [
  ['disk-full,unsuitable-skin', 'Mossy Vale', [], 'Your storage is almost full'],
  ['unsuitable-skin', 'Mossy Vale', [], 'Others can’t see your skin'],
  ['fail:startLocalWorld', 'Mossy Vale', [], 'Error code: 1'],
  ['', 'Lost in the Cloud', [], 'Your world is still in the cloud'],
  ['offline', 'Laboratory', ['Play anyway'], 'Your world is still in the cloud'],
  ['fail:backupThenStartLocalWorld:1', 'Old Harbour', ['Update and play'], 'Error code: 1'],
  ['fail:backupThenStartLocalWorld:2', 'Old Harbour', ['Update and play'], 'No room for a copy'],
  ['fail:backupThenStartLocalWorld:3', 'Old Harbour', ['Update and play'], 'Error code: 3'],
  ['fail:startLocalWorld:4', 'Old Harbour', ['Update and play'], 'This world needs more'],
  ['fail:downloadPacks:4', 'Dragons', ['Download and play'], 'Or remove its packs'],
  ['fail:downloadPacks:5', 'Dragons', ['Download and play'], 'There is no connection'],
  ['fail:downloadPacks:6', 'Dragons', ['Download and play'], 'Too much for this device'],
  ['fail:downloadPacks:7', 'Dragons', ['Download and play'], 'The pack can’t be used right now'],
  ['fail:importWorld', 'Import', [], 'The import failed'],
]

for (const [situation, world, buttons, message] of failures) {
  // Playwright refuses two tests with the same title in one file, so a row needs its own
  // combination of message, situation and world. An empty situation reads as 'a press', for
  // example "after a press on Lost in the Cloud".
  test(`"${message}" after ${situation || 'a press'} on ${world}`, async ({ player, page }) => {
    await openWorlds(player, situation)
    // The table may hold only a part of a name, such as 'Dragons', which can match several
    // elements; first() settles on one.
    await page.getByText(world).first().click()
    for (const button of buttons) {
      await player.read()
      await player.control(button).click()
    }
    const text = page.getByText(message)
    await expect(text).toBeVisible({ timeout: 10_000 })
    expect(await player.path).toBe('/play/all')
    await player.read()
    await player.keys('Escape')
    await expect(text).toHaveCount(0)
    // The text could go while its overlay stays and covers the list, so the overlay is counted as
    // well.
    await expect(page.locator('[class*=_overlay_] [class*=_middle_]')).toHaveCount(0)
  })
}

test('a friend’s world that could not be joined, whichever tab shows', async ({ player, page }) => {
  await player.open('/play/servers', { page: 'menu', situation: 'still' })
  // Numbers and strings share these arrays, so both parts are typed string | number; hence the
  // String(message) below.
  for (const [error, message] of [
    [7, 'Not the same version'],
    [1, 'You can’t join this world'],
  ]) {
    await player.set(`fail:joinFriendServer:${error}`)
    // The join is called on the host itself, because the tab that is open here is the one of the
    // servers.
    await page.evaluate(() => window.host.joining.joinFriendServer('friend'))
    await expect(page.getByText(String(message))).toBeVisible()
    await player.read()
    await player.keys('Escape', 'Enter')
    await expect(page.getByText(String(message))).toHaveCount(0)
  }
})
