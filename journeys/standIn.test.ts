/*
 * Browser tests for input and addresses: typing into a text field, a mouse's back button, a mouse
 * in the console situation, and the status of two requests. The first two go through a page; the
 * last needs only HTTP.
 */
import { expect, test } from './player'

test('a browser does nothing that the game’s view would not do', async ({ player, page }) => {
  await player.open('/', { page: 'menu' })
  await player.open('TextField')
  const story = page.locator('[class*=_panel_]', { hasText: 'Story' }).locator('textarea')
  await story.click({ force: true })
  await page.keyboard.type('Once')
  await player.keys('Enter')
  await expect(story).not.toBeFocused()
  await expect(story).toHaveValue('Once')

  // Playwright's own mouse has no back button, so the event is sent over a CDP session, which
  // Chromium alone offers.
  const devTools = await page.context().newCDPSession(page)
  for (const type of ['mousePressed', 'mouseReleased'] as const) {
    await devTools.send('Input.dispatchMouseEvent', { type, x: 9, y: 9, button: 'back' })
  }
  // A navigation would follow the event with a delay, so an immediate look at the address could
  // pass too early.
  await page.waitForTimeout(200)
  expect(page.url()).toContain('/kit/')
})

test('a console has no mouse', async ({ player, page }) => {
  await player.open('ScrollView', { situation: 'console' })
  await page.mouse.move(300, 300)
  await page.mouse.move(320, 320)
  await expect(player.focused).toHaveText('Item 1')
})

test('an address that can’t be read doesn’t stop the server', async ({ request }) => {
  // A lone % is no valid percent escape, and decoding it throws a URIError. The second request
  // shows that the server still answers.
  expect((await request.get('/menu/%')).status()).toBe(404)
  expect((await request.get('/menu/')).status()).toBe(200)
})
