/*
 * Plays through the list of hosted servers: choosing one by gamepad, leaving one, starting its
 * world, and waiting for a list that is slow. Most of it concerns what outlasts a single screen,
 * such as the focus on the way back, a failure that arrives while the screen is away, or a warning
 * already given. The tests watch path, focus and texts, and reach into `window.host` where the
 * screen can't show a state.
 */
import { expect, test } from './player'

test('a gamepad chooses a hosted server, and leaves one for good', async ({ player, page }) => {
  await player.open('/play/vantals', { page: 'menu', situation: 'console,silent,still' })
  // The player's own comes first, wherever the game lists it.
  await expect.poll(() => player.path).toBe('/play/vantals/4101')
  await expect(player.focused).toHaveText('Vantals')
  await player.pad('DOWN', 'DOWN')
  await expect(player.focused).toContainText('Hearth and Harbour')
  await player.pad('RIGHT', 'DOWN', 'DOWN', 'A')
  await expect(page.getByText('Edit the world')).toBeVisible()
  await player.pad('B')
  // Closing the menu gives the focus back to the button that opened it, not to the start of the
  // pane.
  await expect(player.focused).toHaveText('Options')
  await player.pad('LEFT')
  await expect(player.focused).toContainText('Hearth and Harbour')

  await player.pad('DOWN', 'DOWN', 'DOWN', 'A')
  await expect(player.focused).toContainText('Mira’s Full House')
  await expect(page.getByText('There is no place left')).toBeVisible()
  await player.pad('RIGHT', 'UP')
  // What the server is, since there is no button to play.
  await expect(player.focused).toContainText('Skyline')
  await expect(player.outline).toHaveCount(1)
  await player.pad('DOWN', 'DOWN')
  await expect(player.focused).toHaveText('Leave')

  await player.pad('A')
  await expect(page.getByText('come back to Mira’s Full House')).toBeVisible()
  await expect(player.focused).toHaveText('Cancel')
  await player.pad('B', 'RIGHT')
  await expect(player.focused).toHaveText('Leave')
  // The result is not needed. Asking empties what has gathered so far, so that the check below
  // finds the notice about leaving alone.
  await player.heard('notice')
  await player.pad('A')
  await expect(page.getByText('Leaving the Vantal')).toBeVisible()
  await expect.poll(() => player.path).toBe('/play/vantals/4101')
  expect(await player.heard('notice')).toMatchObject([{ text: 'You have left Mira’s Full House' }])
  await expect(page.getByText('Mira’s Full House')).toHaveCount(0)
  await expect(player.focused).toHaveText('Play')
})

test('who could not leave is told so, also after having been elsewhere', async ({ player }) => {
  const { page } = player
  await player.open('/play/vantals/4105', { page: 'menu', situation: 'still,fail:leaveVantal' })
  await player.control('Leave').click()
  // The button on the page and the one in the dialog bear the same label, and the dialog's is the
  // later one.
  await player.control('Leave').last().click()
  await expect(page.getByText('Leaving the Vantal')).toBeVisible()
  await player.set('offline')
  await expect(page.getByText('Your Vantals are waiting')).toBeVisible()
  // The failure has to arrive while the screen is gone. Going online before that would only repeat
  // the ordinary case, where the dialog is still there to tell.
  await expect
    .poll(() => page.evaluate(() => window.host.vantals.membership.leaveVantalResult))
    .toBe(2)
  await player.set('online')
  await expect(page.getByText('You are still a member')).toBeVisible()
  await player.keys('Escape')
  await expect(page.getByText('You are still a member')).toBeHidden()
  await expect(player.control('The Long Winter').first()).toBeVisible()
})

test('the warning comes once, and a server that can’t be reached says so', async ({ player }) => {
  const { page } = player
  await player.open('/play/vantals/4103', { page: 'menu', situation: 'still' })
  // The screen bears the same name.
  const play = page.getByText('Play', { exact: true }).last()
  await play.click()
  await player.control('Proceed').click()
  await expect(page.getByText('The world can’t be reached')).toBeVisible()
  await player.control('Close').last().click()
  await player.control('Back').last().click()
  await player.control('Hearth and Harbour').click()
  await expect(page.getByText('The Old Lighthouse')).toBeVisible()
  await play.click()
  // No `Proceed` this time: the warning was answered for the other server and is not shown again.
  await expect.poll(() => player.path).toBe('/running/4101')
})

test('a list that takes too long says so until it comes', async ({ player, page }) => {
  // Installed before the page opens, so that its timers run on this clock. From `pauseAt` on, time
  // moves only with `runFor`.
  await page.clock.install({ time: 0 })
  await player.open('/play/vantals', { page: 'menu', situation: 'still' })
  await expect(player.control('Hearth and Harbour')).toBeVisible()
  await page.clock.pauseAt(60_000)
  const error = page.getByText('Your hosted worlds couldn’t be loaded')
  await player.set('vantals-12s')
  // The list now takes 12 seconds. At 9.5 there is no complaint yet, at 10.5 there is one, and at
  // 13 the list has come and taken it away.
  await page.clock.runFor(9500)
  await expect(error).toBeHidden()
  await page.clock.runFor(1000)
  await expect(error).toBeVisible()
  await page.clock.runFor(2500)
  await expect(error).toBeHidden()
  await expect(player.control('Hearth and Harbour')).toBeVisible()
})
