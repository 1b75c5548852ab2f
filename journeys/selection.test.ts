/*
 * Tries a tab bar and a side menu by mouse, keys and gamepad, including what is heard and spoken,
 * and then measures whether the texts of two controls collide in narrow and wide windows.
 * `findCollisions` works inside the page on the boxes as they are laid out, so each new width has
 * to settle before it is called.
 */
import { expect, test, type Player } from './player'

test('tabs three ways, and not behind a dialog', async ({ player, page }) => {
  await player.open('TabBar')
  const shows = (tab: string) => expect(page.getByText(/^Shown: /)).toHaveText(`Shown: ${tab}`)
  await page.getByText('Friends', { exact: true }).click()
  await shows('friends')
  // The tabs stand as worlds, friends, servers. One press reaches the last tab and the other two
  // have no effect; a bar that went round would be back at friends.
  await player.keys(']', ']', ']')
  await shows('servers')
  await player.keys('[')
  await shows('friends')
  await player.pad('LB', 'LB', 'LB')
  await shows('worlds')
  // Reading takes the sounds out, so the next reading holds those of a press at the first tab,
  // which has to be silent.
  await player.heard('sound')
  await player.pad('LB')
  expect(await player.heard('sound')).toEqual([])

  await page.getByText('Open a dialog').click()
  await expect(page.getByText('The bumpers rest.')).toBeVisible()
  await player.pad('RB')
  await player.keys(']')
  await shows('worlds')
  // B closes the dialog, and the bumper works again with the next press: one step from worlds is
  // friends, so the presses made behind the dialog were not kept.
  await player.pad('B', 'RB')
  await shows('friends')
})

test('a side menu says what it shows', async ({ player, page }) => {
  await player.open('SideMenu')
  const says = (text: string) =>
    expect.poll(async () => (await player.heard('speech')).map(({ text }) => text)).toContain(text)
  await player.pad('DOWN', 'DOWN')
  await says('Advanced . Menu item . 2 of 4 . Not selected')
  await player.pad('A')
  // Moving the focus does not choose anything; the item becomes selected with A.
  await says('Advanced . Menu item . 2 of 4 . Selected')
  await expect(page.locator('.selected')).toHaveText('Advanced')
  await player.pad('RIGHT')
  await says('Load the menu again . Button .')
  await player.pad('LEFT')
  // Coming in from outside, the menu's name is spoken before the item. It was left out while the
  // focus moved within the menu.
  await says('World settings . Menu . Advanced . Menu item . 2 of 4 . Selected')
})

/** Which of these texts, each with the control it names, stand outside the window or on another. */
const findCollisions = (player: Player, texts: string[]) =>
  player.page.evaluate((texts) => {
    const boxes = texts.map((text) => {
      const all = Array.from(document.querySelectorAll('#root div'))
      // The search runs in document order, so of several nested elements with exactly this text
      // the outermost is measured.
      const found = all.find((element) => element.textContent === text)
      // A text that is not found gets an empty box. Its width of 0 counts as outside, so it is
      // reported and not passed over.
      return { text, box: found?.getBoundingClientRect() ?? new DOMRect() }
    })
    return boxes.filter(({ text, box }) => {
      const isOutside = !box.width || box.left < 0 || box.right > window.innerWidth
      // Boxes that merely touch do not collide: one that ends at 100 and another that begins at
      // 100 pass.
      return (
        isOutside ||
        boxes.some(
          (other) =>
            other.text !== text &&
            box.left < other.box.right &&
            other.box.left < box.right &&
            box.top < other.box.bottom &&
            other.box.top < box.bottom,
        )
      )
    })
  }, texts)

for (const locale of ['en_US', 'ar_SA']) {
  test(`nothing overlaps at any width: ${locale}`, async ({ player, page }) => {
    for (const [control, ...texts] of [
      [
        'HeroMessage',
        'A world that never closes',
        'Pressed: nothing',
        'Open a world',
        'Ask me later',
      ],
      ['SideMenu', 'Play', 'Advanced', 'Cheats', 'Servers', 'Load the menu again'],
    ]) {
      await player.open(control, { locale })
      await page.evaluate(() => (window.host.device.scaling.scalingModeOverride = 'fixed'))
      // Ten pixels are taken for one rem, so the windows go from 1300 down to 520 pixels.
      for (const rem of [130, 100, 90, 69, 52]) {
        await page.setViewportSize({ width: rem * 10, height: 720 })
        await player.settle()
        expect(await findCollisions(player, texts), `${control} at ${rem} rem`).toEqual([])
      }
    }
  })
}
