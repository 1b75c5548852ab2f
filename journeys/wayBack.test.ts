import { expect, test } from './player'

/** Places that lead to another screen, each with the presses that lead there from the place before. */
const ways: [screen: string, ...places: [direction: 'RIGHT' | 'DOWN', place: RegExp][]][] = [
  ['/profile/friends-list', ['DOWN', /^quietpickaxe/]],
  ['/profile/followers-list', ['DOWN', /^LanternLou/]],
  ['/profile/overview', ['RIGHT', /^(Overview|Statistics)/], ['DOWN', /^Screenshots/]],
  ['/achievements', ['DOWN', /^Bookworm/]],
  ['/screenshot-gallery', ['DOWN', /^Oct 28/]],
  ['/inbox/news', ['RIGHT', /^Otters/], ['DOWN', /^Who builds/]],
]

for (const [screen, ...places] of ways) {
  test(`who comes back to ${screen} goes on where they left it`, async ({ player, page }) => {
    await player.open(screen, { page: 'menu', situation: 'still,console', late: 300 })
    for (const [direction, place] of places) await player.goTo(place, direction)
    const left = await player.focused.textContent()
    await player.pad('A')
    await expect.poll(() => player.path).not.toBe(screen)
    await expect(player.focused).not.toHaveText(left ?? '')
    await player.pad('B')
    await expect.poll(() => player.path).toBe(screen)
    await expect(player.focused).toHaveText(left ?? '')
    await expect(player.focused).toBeInViewport()
    // What the screen loads anew has come by then, and takes nothing away.
    await page.waitForTimeout(700)
    await expect(player.focused).toHaveText(left ?? '')
  })
}
