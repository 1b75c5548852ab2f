/*
 * Drives the achievements screens by gamepad, mouse and pushed routes, and checks focus, path and
 * visible text after the presses. A `situation` fixes what the game offers before a page opens,
 * and `player.set` changes it while the page runs. Two tests go beyond navigation: one measures
 * what a press costs in a long list, the other steps a fake clock past a late answer.
 */
import { expect, highestCost, SLOW, test } from './player'

test('bumpers walk the tabs, and B returns to the achievement that was opened', async ({
  player,
}) => {
  await player.open('/achievements', { page: 'menu', situation: 'still' })
  await expect(player.control('Light in the Deep')).toBeVisible()
  await player.pad('RB')
  await expect(player.focused).toContainText('Light in the Deep')
  await player.pad('RB')
  await expect(player.focused).toContainText('First Night')
  await player.pad('LB')
  expect(await player.path).toBe('/achievements/locked')
  await expect(player.focused).toContainText('Light in the Deep')

  await player.pad('DOWN', 'DOWN', 'A')
  await expect(player.focused).toContainText('View reward')
  expect(await player.path).toBe('/achievement-detail/8')
  await player.pad('B')
  await expect(player.focused).toContainText('Above the Clouds')
  expect(await player.path).toBe('/achievements/locked')
})

test('a mouse that moves as it presses a picture opens what the picture belongs to', async ({
  player,
  page,
}) => {
  await player.open('/achievements', { page: 'menu', situation: 'still' })
  const { x, y } = (await player.control('Light in the Deep').locator('img').first().boundingBox())!
  await page.mouse.move(x + 20, y + 20)
  await page.mouse.down()
  // The pointer travels 6 px right and 4 px down with the button held. A browser may take this for
  // dragging the image, and then no click would follow.
  await page.mouse.move(x + 26, y + 24, { steps: 4 })
  await page.mouse.up()
  await expect.poll(() => player.path).toMatch('/achievement-detail/')
})

test('the way to an achievement that does not exist leads back', async ({ player }) => {
  // Home is opened first, so that there is a screen to be led back to.
  await player.open('/home', { page: 'menu' })
  await player.set('push:/achievement-detail/none')
  await expect.poll(() => player.path).toBe('/home')
})

test('five hundred achievements scroll without a slow frame', async ({ player, page }) => {
  await player.open('/achievements/locked', { page: 'menu', situation: '500-achievements,still' })
  await expect(player.control('Light in the Deep').first()).toBeVisible()
  // These two presses lie outside the measurement.
  await player.pad('DOWN', 'DOWN')
  expect(await highestCost(page, 60, () => player.pad('DOWN'))).toBeLessThan(SLOW)
})

test('achievements that come after twelve seconds take the place of the error', async ({
  player,
  page,
}) => {
  // The clock is installed before the page opens, so that the page's own timers run on it.
  await page.clock.install({ time: 0 })
  await player.open('/home', { page: 'menu', situation: 'still' })
  // From here on time only passes when it is told to, however busy the machine is.
  await page.clock.pauseAt(60_000)
  await player.set('achievements-12s')
  await player.set('push:/achievements')
  const error = page.getByText('Your achievements are not here yet')
  // In fake time the checks fall at 9.5 s (no error yet), 10.5 s (error) and 13 s, which is past
  // the twelve seconds of the answer.
  await page.clock.runFor(9500)
  await expect(page.getByText('Completed')).toBeVisible()
  await expect(error).toHaveCount(0)
  await page.clock.runFor(1000)
  await expect(error).toBeVisible()
  const speech = (await player.heard('speech')).map(({ text }) => text)
  expect(speech.filter((text) => /Your achievements are loading$/.test(String(text)))).toHaveLength(
    1,
  )
  await page.clock.runFor(2500)
  await expect(error).toHaveCount(0)
  await expect(player.control('Light in the Deep')).toBeVisible()
  await expect(page.getByText('9 of 30 achievements')).toBeVisible()
})
