/*
 * Plays through the screen of worlds with gamepad, keys, mouse and touch, and checks where the
 * focus and the history end up. Tests open the menu page in a named situation, go to a world or
 * button, and some then change the worlds through `window.host` while the player is in the middle
 * of something. What matters throughout is that focus and presses belong to a world and not to its
 * place. Most waits are for a visible result, as a check made too early could pass before the page
 * has changed.
 */
import { expect, test } from './player'

test('a gamepad gets from the tab to the buttons, the worlds and their settings', async ({
  player,
}) => {
  await player.open('/play/all', { page: 'menu', situation: 'still' })
  await player.pad('DOWN')
  await expect(player.focused).toContainText('Create new world')
  await player.pad('DOWN')
  await expect(player.focused).toContainText('Mira’s Treehouse')
  // X follows an arrow within the same call, so `pad` sends it without waiting for the focus to
  // rest.
  await player.pad('RIGHT', 'RIGHT', 'X')
  await expect(player.focused).toHaveText('Play')
  expect(await player.path).toBe('/edit-world/mossy-vale/general')
  // Back from the settings, the focus is on the world they belong to, not at the start of the
  // screen.
  await player.pad('B')
  await expect(player.focused).toContainText('Mossy Vale')
  await player.pad('RIGHT')
  await expect(player.focused).toContainText('One Heart Only')
})

test('brackets walk the tabs, and going back leaves the screen from any of them', async ({
  player,
}) => {
  // Starting at another screen gives Escape somewhere to go back to. The end expects /home, not
  // the tab walked through before.
  await player.open('/home', { page: 'menu', situation: 'still' })
  await player.set('push:/play')
  await expect(player.control('Worlds (9)')).toBeVisible()
  await player.keys(']')
  await expect(player.focused).toContainText('Vantals')
  await player.keys(']', ']')
  await expect(player.focused).toContainText('Servers')
  expect(await player.path).toBe('/play/servers')
  await player.keys('Escape')
  expect(await player.path).toBe('/home')
})

test('the layout that a player chooses survives a reload', async ({ player, page }) => {
  await player.open('/play/all', { page: 'menu', situation: 'still' })
  await player.pad('DOWN')
  await expect(player.focused).toContainText('Create new world')
  await player.pad('LEFT', 'A')
  // A locator is looked up anew at each use, so the same one serves after the reload.
  const rows = page.getByText('148 MB')
  await expect(rows).toBeVisible()
  // `heard` empties the log, so each round sees only what was spoken since the round before.
  await expect
    .poll(async () => JSON.stringify(await player.heard('speech')))
    .toContain('Your worlds are now in a list')
  await page.reload()
  await expect(rows).toBeVisible()

  await player.pad('DOWN', 'DOWN')
  // A pattern may match part of the text, whereas a string would have to equal all of it.
  await player.goTo(/Mossy Vale/, 'DOWN')
  await player.pad('RIGHT')
  await expect(player.focused).toHaveText('Edit')
  await expect(page.locator('[class*=_strip_]:visible', { hasText: 'Back' })).toContainText('Edit')
})

test('without a world there are the ways to a first one', async ({ player, page }) => {
  await player.open('/play/all', { page: 'menu', situation: 'no-worlds,still' })
  await expect(page.getByText('You have no worlds yet')).toBeVisible()
  await player.control('Create from template').click()
  await expect.poll(() => player.path).toBe('/start-from-template/trovel-pass')
})

test('a notice that a player closes stays away', async ({ player, page }) => {
  await player.open('/play/all', { page: 'menu', situation: 'playstation,disk-full,still' })
  await expect(page.getByText('180 GB of 256 GB used')).toBeVisible()
  const notice = page.getByText('Missing a world?')
  await expect(notice).toBeVisible()
  await page.locator('[class*=_closeButton_]').click()
  await expect(notice).toHaveCount(0)
  await page.reload()
  // Waits until the reloaded page shows its worlds' storage. On a page still blank the count of
  // zero below would prove nothing.
  await expect(page.getByText('180 GB of 256 GB used')).toBeVisible()
  await expect(notice).toHaveCount(0)
})

test('the focus goes with its world when others are found and copied', async ({ player, page }) => {
  await player.open('/play/all', { page: 'menu', situation: 'still' })
  await page.evaluate(() => window.host.worlds.own(60))
  // Attached is enough here, as the world may lie below the visible part of the list.
  await expect(player.control('Mossy Vale 3')).toBeAttached()
  // The last of its block, which holds twenty.
  await player.pad('DOWN')
  await player.goTo(/^Mossy Vale 3/, 'DOWN')
  await player.goTo(/^Laboratory 3/, 'RIGHT')

  await page.evaluate(() => {
    const { nearby } = window.host.worlds
    const [first, ...others] = Array.from(nearby.lanServerWorlds ?? [])
    // The new world goes in front, so those after it move on by one place while the focus is
    // further down.
    nearby.lanServerWorlds = [{ ...first, id: 'found', name: 'Just found' }, first, ...others]
  })
  // Only once the new world is there does the check of the focus mean anything.
  await expect(player.control('Just found')).toBeAttached()
  await expect(player.focused).toContainText('Laboratory 3')

  await player.pad('X')
  await expect(player.focused).toHaveText('Play')
  // This one arrives while the settings cover the list, so the focus has to be found again on the
  // way back.
  await page.evaluate(() => window.host.worlds.add('A copy', {}))
  await player.pad('B')
  await expect(player.focused).toContainText('Laboratory 3')
})

test('who takes up the gamepad over a button for keys finds the focus on its world', async ({
  player,
  page,
}) => {
  await player.open('/play/all', { page: 'menu' })
  const goToEditButton = async () => {
    await player.goTo(/^Create new world/, 'ArrowDown')
    // The string has to equal the whole text, so this stops at the button itself and not at a
    // world whose text merely contains the word.
    await player.goTo('Edit', 'ArrowDown')
  }
  await player.keys('ArrowDown')
  await expect(player.focused).toContainText('Create new world')
  await goToEditButton()
  await player.keys('Enter')
  await expect.poll(() => player.path).toContain('/edit-world/')
  // The keys had the focus on the Edit button. After going back by gamepad it is on the world that
  // the button belongs to.
  await player.pad('B')
  await expect(player.focused).toContainText('Old Harbour')

  // Y still counts as the key: it opens the friends, which keep the focus.
  await player.goTo(/^Worlds/, 'ArrowUp')
  await goToEditButton()
  await player.pad('Y')
  await expect(page.getByText('Find friends')).toBeVisible()
  await player.pad('DOWN')
  await expect(player.focused).toContainText('Give feedback')
})

test('in the list, a press while worlds come and go means the focused one or none', async ({
  player,
  page,
}) => {
  await player.open('/play/all', { page: 'menu', situation: 'still' })
  await player.pad('DOWN', 'LEFT', 'A')
  await expect(page.getByText('148 MB')).toBeVisible()
  await player.goTo(/^Mira’s Treehouse/, 'DOWN')
  // Change and press share one call, with a single frame between them. `player.pad` would first
  // wait for the focus to rest, and the moment in question would be over.
  await page.evaluate(async () => {
    const { nearby } = window.host.worlds
    nearby.lanServerWorlds = Array.from(nearby.lanServerWorlds ?? []).slice(1)
    await new Promise(requestAnimationFrame)
    // 0 is the A button.
    window.host.input.press(0)
  })
  await expect(player.focused).toContainText('Arena')
  // The focused world has gone and the focus has moved to another, which the press must not open.
  expect(await player.path).toBe('/play/all')

  await player.goTo(/^Mossy Vale/, 'DOWN')
  await page.evaluate(async () => {
    window.host.worlds.add('Just added', {})
    await new Promise(requestAnimationFrame)
    window.host.input.press(0)
  })
  // Here the focused world is still there, so the same quick press does open it.
  await expect.poll(() => player.path).toBe('/running/mossy-vale')
})

for (const hand of ['mouse', 'touch']) {
  test.describe(`by ${hand}`, () => {
    // Touch is set when the browser context is made, so it has to be chosen for the group and not
    // inside the test.
    test.use({ hasTouch: hand === 'touch' })

    test('a press where a world has just moved is not for that one', async ({ player, page }) => {
      const situation = hand === 'touch' ? 'phone,still' : 'still'
      await player.open('/play/all', { page: 'menu', situation })
      const world = player.control('Mira’s Treehouse')
      await world.scrollIntoViewIfNeeded()
      // Measured while the world is still there. Later presses go to this point, as a locator
      // would follow the world instead of the place.
      const { x, y } = (await world.boundingBox())!
      const press = () =>
        hand === 'touch' ? page.touchscreen.tap(x + 40, y + 20) : page.mouse.click(x + 40, y + 20)
      await page.mouse.move(x + 40, y + 20)
      await player.read()
      await page.evaluate(() => {
        const { nearby } = window.host.worlds
        nearby.lanServerWorlds = Array.from(nearby.lanServerWorlds ?? []).slice(1)
      })
      // The list must have closed up before the press, or it would still hit the old world.
      await expect(world).toHaveCount(0)
      await press()
      await player.read()
      expect(await player.path).toBe('/play/all')
      // The same point after 450 ms: now the player has had time to see which world lies there,
      // and the press counts.
      await press()
      await expect.poll(() => player.path).toMatch('/running/')
    })
  })
}

test('a double click opens a drawer or a question, and doesn’t close it again', async ({
  player,
  page,
}) => {
  await player.open('/play/all', { page: 'menu' })
  await player.control('Friends').dblclick()
  // The ratio of 1 asks for the whole entry to be in view, so a drawer that is only partly open,
  // or closing again, doesn't pass.
  await expect(page.locator('[class*=_open_]').getByText('MiraBuilds')).toBeInViewport({ ratio: 1 })

  await player.open('/edit-world/mossy-vale/general', { page: 'menu' })
  // The question is there before the second click.
  await player.control('Delete world').dblclick({ delay: 40 })
  // Gives the second click time to take effect, as the question would be visible for a moment even
  // if that click closed it.
  await player.settle()
  await expect(player.control('Keep it')).toBeVisible()
})
