/*
 * Goes through the screenshot gallery with its filter, its viewer and its pages, and through the
 * deletion of a picture in a story. Positions such as `2/7` and the number of cards tell which set
 * of pictures a screen is working with. That makes it visible whether a filter or a page survives
 * the way into a picture and back.
 */
import { expect, test } from './player'

test('a gamepad filters the gallery, goes through it and is back in one press', async ({
  player,
  page,
}) => {
  await player.open('/home', { page: 'menu', situation: 'still' })
  await player.set('push:/screenshot-gallery')
  await expect(player.control('Jan 1, 2026')).toBeVisible()
  await player.pad('UP', 'LEFT', 'RIGHT', 'A')
  await player.control('Featured (7)').waitFor()
  await player.pad('DOWN', 'DOWN', 'A')
  await expect(player.focused).toContainText('Featured (7)')

  // Opens the second of the seven filtered pictures; two steps on from there make `4/7`.
  await player.pad('DOWN', 'RIGHT', 'A')
  await expect(player.focused).toContainText('Share')
  await expect(page.getByText('2/7')).toBeVisible()
  await player.pad('RT', 'RT')
  await expect(page.getByText('4/7')).toBeVisible()
  // Three presses lead from 4 to 1. The fourth has to stay there and not go round to 7.
  await player.pad('LT', 'LT', 'LT', 'LT')
  await expect(page.getByText('1/7')).toBeVisible()

  await player.pad('B')
  await expect(page.getByText('Screenshots (60/1000)')).toBeVisible()
  await expect(player.control('Featured (7)')).toBeVisible()
  // One press closed the viewer and this one leaves the gallery: neither the pictures paged
  // through nor the filter are stops on the way back.
  await player.pad('B')
  expect(await player.path).toBe('/home')
})

test('the second page begins at its top, and is there on the way back', async ({
  player,
  page,
}) => {
  await player.open('/screenshot-gallery', { page: 'menu', situation: 'still' })
  const cards = page.locator('[data-focusable-id]', { hasText: /20\d\d, / })
  await expect(cards).toHaveCount(48)
  await page.getByTestId('scroll-view').hover()
  // The first page is scrolled down before it is left, otherwise a second page standing at its top
  // would prove nothing.
  await page.mouse.wheel(0, 10_000)
  await player.control('2').last().click()
  await expect(cards).toHaveCount(12)
  await expect(cards.first()).toBeInViewport({ ratio: 1 })

  // The focus has come along.
  await player.pad('RIGHT', 'A')
  // The first page holds 48 pictures, so the second begins with 49 and one step to the right is
  // 50. The viewer counts through the whole gallery, not the page.
  await expect(page.getByText('50/60')).toBeVisible()
  await player.pad('B')
  await expect(cards).toHaveCount(12)
  await expect(player.focused).toBeInViewport({ ratio: 1 })
})

test('an empty gallery leads to help', async ({ player }) => {
  await player.open('/screenshot-gallery', { page: 'menu', situation: 'no-screenshots' })
  await player.control('Learn more').click()
  expect(await player.heard('link')).toEqual([{ kind: 'link', link: 'ParentPermissionHelpPage' }])
})

test('a picture is marked for deletion by what it shows, though others have gone', async ({
  player,
  page,
}) => {
  await player.open('/vantals-new-story/image-select/4101', { page: 'menu' })
  await player.control('5 December').waitFor()
  await player.pad('UP', 'RIGHT', 'A')
  await expect(player.focused).toHaveText('Cancel')
  await player.goTo(/^1 December/, 'DOWN')
  await player.goTo(/^2 December/, 'RIGHT')
  // Takes away the first picture while the focus is on the second, so that the others move up by
  // one place. If the mark went by position, the second place would now mean 3 December, and the
  // wrong picture would be deleted.
  await page.evaluate(() => {
    const { local } = window.host.stories
    local.localScreenshots = local.localScreenshots.slice(1)
  })
  await expect(player.control('1 December')).toHaveCount(0)
  await player.pad('A')
  await player.goTo('Cancel', 'UP')
  await player.goTo('Delete 1 picture', 'RIGHT')
  await player.pad('A')
  await player.read()
  await player.pad('A')
  await expect(player.control('2 December')).toHaveCount(0)
  await expect(player.control('3 December')).toBeVisible()
})
