/*
 * Tries dropdowns, switches and toggles on their demo pages, by gamepad and mouse and at different
 * window widths. Focus and layout are read from the page, while `hears` collects speech until all
 * the given texts have turned up. Because speech is handed out once, a test that wants to hear
 * only the next action has to empty the log first.
 */
import { expect, test, type Player } from './player'

/** What is said from now on has this in it somewhere. */
async function hears(player: Player, ...texts: string[]) {
  let all = ''
  await expect
    .poll(async () => {
      for (const { text } of await player.heard('speech')) all += `${text}\n`
      // Returning the texts still missing makes a failed poll name them. Their order does not
      // matter.
      return texts.filter((text) => !all.includes(text))
    })
    .toEqual([])
}

test('a dropdown by gamepad, and a click elsewhere', async ({ player, page }) => {
  await player.open('Dropdown')
  const focused = page.locator('[data-focusable-id].focused')
  await player.pad('A')
  await expect(focused).toHaveText('Plains')
  const list = page
    .getByTestId('scroll-view')
    .filter({ hasText: /^Plains/ })
    .first()
  expect(await list.evaluate((element) => element.scrollTop)).toBe(0)

  await player.pad('DOWN', 'DOWN', 'DOWN', 'DOWN', 'DOWN', 'DOWN')
  await expect(focused).toHaveText('Savanna')
  // Six steps down lead past the visible part of the list, so it must have scrolled to show the
  // option in full.
  await expect(focused).toBeInViewport({ ratio: 1 })
  await expect.poll(() => list.evaluate((element) => element.scrollTop)).toBeGreaterThan(50)
  // Throws away the speech of the walk, so that “Selected” can only come from the next press.
  await player.heard('speech')
  await player.pad('A')
  await expect(focused).toHaveText('Savanna')
  await expect(list).toBeHidden()
  // The line break, added by `hears`, proves that nothing is said after “Selected . ”.
  await hears(player, 'Selected . \n')

  await player.pad('A')
  await expect(focused).toHaveText('Plains')
  await player.pad('B')
  await expect(list).toBeHidden()
  // B closes the list without taking Plains, which had the focus.
  await expect(focused).toHaveText('Savanna')
  await player.pad('A')
  await expect(list).toBeVisible()
  await page.mouse.click(900, 400)
  await expect(list).toBeHidden()
})

test('a switch speaks once it has moved, and only for its player', async ({ player, page }) => {
  await player.open('Switch')
  const thumbs = page.locator('[class*=toggleTop]')
  const before = await thumbs.nth(0).boundingBox()
  await page.evaluate(() =>
    window.addEventListener('animationstart', () => window.host.log.push({ kind: 'move' })),
  )
  await player.pad('DOWN', 'A')
  await expect.poll(async () => (await thumbs.nth(0).boundingBox())!.x).toBeLessThan(before!.x)
  // All switches have the same value, and nobody pressed the others.
  await page.waitForTimeout(300)
  // One press may start one animation, although the other switches change their value with it.
  expect(await player.heard('move')).toHaveLength(1)
  await player.pad('A')
  await hears(player, 'On . Take care')

  await player.pad('DOWN')
  await hears(player, 'Cheats . Switch . Disabled . On', 'Ask the owner')
  await player.set('silent')
  // With speech a disabled switch is a stop; without it DOWN passes over it.
  await player.pad('DOWN', 'UP')
  await expect(page.locator('[data-focusable-id].focused')).not.toContainText('Cheats')
})

test('toggles become a dropdown where they have no room', async ({ player, page }) => {
  await player.open('Toggles')
  const difficulty = page.locator('[class*=place]').first()
  await difficulty.getByText('Normal').click()
  await hears(player, 'Selected . Take care')
  // Disabled ones are a single stop, which says why.
  await player.pad('DOWN')
  await hears(player, 'Disabled . ', 'Normal . ', 'Ask the owner')
  await player.pad('DOWN')
  // However the player comes to a row, it begins at the chosen option.
  await expect(player.focused).toContainText('Normal, in a world for many players')
  // Two steps to the left change the column, yet the next row is entered at its chosen option and
  // not at the one below.
  await player.pad('LEFT', 'LEFT', 'DOWN')
  await expect(player.focused).toContainText('Normal, in a world for many players')

  await page.setViewportSize({ width: 900, height: 700 })
  await expect(difficulty.getByText('Peaceful')).toBeHidden()
  await expect(difficulty.locator('[data-focusable-id]').first()).toHaveText('Normal')
  await page.setViewportSize({ width: 1280, height: 720 })
  await expect(difficulty.locator('[class*=sunk]')).toHaveText('Normal')
})
