/*
 * Plays short journeys in a browser page and checks where they end. Each test opens a screen
 * through the player fixture, acts by clicks or gamepad buttons, and then reads the path, the
 * focus, the text or the state kept in the page. Expectations that retry stand between the steps,
 * so that the next input meets the state it needs.
 */
import { expect, test } from './player'

const LAYOUT = '/kit/VanillaScreenLayout'

for (const late of [0, 300]) {
  test(`a question is left only by its answers, with data ${late} ms late`, async ({ player }) => {
    await player.open('VanillaScreenLayout', { late })
    await player.control('Ask something').click()
    await expect.poll(() => player.path).toBe(`${LAYOUT}/question`)
    await expect(player.page.getByText('Playing with others')).toBeVisible()
    // Until the screen has slid in, the game takes no input for it.
    await player.page.waitForTimeout(late + 400)
    // B must do nothing here, while RIGHT still moves the focus to "Proceed".
    await player.pad('B', 'RIGHT')
    await expect(player.focused).toHaveText('Proceed')
    // Going back would show only after the delay, so the path is read once that time is over.
    await player.page.waitForTimeout(late + 100)
    expect(await player.path).toBe(`${LAYOUT}/question`)
    await player.pad('LEFT', 'A')
    await expect.poll(() => player.path).toBe(LAYOUT)
    await expect(player.focused).toHaveText('Ask something')
  })
}

test('the wait for the game is ended by B, and the focus comes back', async ({ player }) => {
  await player.open('VanillaScreenLayout')
  await player.control('Wait for the game').click()
  await expect(player.page.getByText('One moment, please')).toBeVisible()
  await player.pad('B')
  await expect(player.page.getByText('One moment, please')).toHaveCount(0)
  await expect(player.focused).toHaveText('Wait for the game')
})

test('who prefers the old design gets it, also after a reload', async ({ player, page }) => {
  await player.open('VanillaScreenLayout')
  await player.control('Give feedback').first().click()
  await expect
    .poll(() => player.heard('link'))
    .toEqual([{ kind: 'link', link: 'PlayScreenFeedbackPage' }])
  await player.control('Use the old design').click()
  await expect.poll(() => player.path).toBe('/play/all')
  // The choice has to outlive the page's memory, so it is read from the session storage after a
  // reload.
  await page.reload()
  const stacks = await page.evaluate(() => sessionStorage.getItem('vanilla.screenTechStack'))
  expect(stacks).toBe('{"/play":0}')
})

test('guests sign in on the game’s own screen', async ({ player, page }) => {
  await player.open('OnlineStatus', { situation: 'signed-out' })
  await player.control('Sign in').first().click()
  await expect.poll(() => player.path).toBe('/sign-in')
  await page.getByRole('button', { name: 'Sign in' }).click()
  await expect.poll(() => player.path).toBe('/kit')
  const isSignedIn = () => window.host.account.user.isLoggedInWithHalvernAccount
  expect(await page.evaluate(isSignedIn)).toBe(true)
})
