/*
 * Checks the screens that show a server's people: the members with filter, order and search, and
 * the timeline of who played when. readNames and readBlocks reduce the page to plain values, names
 * from the top and positions counted in days, which the tests poll until they match. The timeline
 * tests replace the sessions in window.host and fix the clock, so that the expected positions can
 * be worked out by hand. The last test scrolls a long list and holds its highest cost against
 * SLOW.
 */
import type { Page } from '@playwright/test'
import { expect, highestCost, SLOW, test } from './player'

/**
 * Scroll views that are hidden do not count, so the names come from the list that the player sees.
 */
const lists = (page: Page) => page.getByTestId('scroll-view').filter({ visible: true })

/** Who is in the list, from the top. */
async function readNames(page: Page) {
  const rows = await lists(page).locator('[data-focusable-id]').allInnerTexts()
  // The name is the first line of a row; whatever stands below it is dropped.
  return rows.map((text) => text.split('\n')[0])
}

test('finds members by what they do and by their names, in another order', async ({
  player,
  page,
}) => {
  await player.open('/vantals-story-entry-route/members/4101', { page: 'menu' })
  await expect.poll(() => readNames(page)).toHaveLength(13)
  // The control is found by the value that it shows at the moment, so current has to match the
  // choice made last.
  const choose = async (current: string, option: string) => {
    await player.control(current).click()
    // Members in the list behind it say that they are online, too.
    await player.control(new RegExp(`^${option}$`)).click()
  }
  await choose('All members', 'Online')
  // The time of the last visit says nothing of those who are there.
  await choose('A to Z', 'Z to A')
  await expect
    .poll(() => readNames(page))
    .toEqual([
      'RowanHere',
      'OakAndOtter',
      'MiraBuilds',
      'LanternLou',
      'FernFollows',
      'CouchCaptain',
    ])

  await player.control('Search by name').click()
  await page.keyboard.type('ERN')
  // Typing alone filters nothing: all six who are online stay in the list until Enter.
  expect(await readNames(page)).toHaveLength(6)
  await page.keyboard.press('Enter')
  // The search ignores case and finds the letters anywhere in a name, as in LantERNLou and
  // FERNFollows. The filter and the order from Z to A still apply.
  await expect.poll(() => readNames(page)).toEqual(['LanternLou', 'FernFollows'])
  await expect
    .poll(() => page.evaluate(() => window.host.log.filter(({ kind }) => kind === 'speech').pop()))
    .toMatchObject({ text: 'Search result . Notice . 2 members found' })
})

/** Where blocks stand among the days that show: a noon on the third day is 2.5. */
const readBlocks = (page: Page) =>
  page.evaluate(() =>
    Array.from(document.querySelectorAll('[class*=_block_]'), (block) => {
      const lane = block.parentElement!
      const days = lane.getBoundingClientRect()
      const { left, right } = block.getBoundingClientRect()
      // The lane has one segment for each day, so the count turns a share of its width into days.
      const count = lane.querySelectorAll('[class*=_segment_]').length
      // clientLeft is the width of the border, which is left out on both sides. Results are
      // rounded to twentieths of a day: in a lane 700 wide with 7 segments, an edge at 350 gives
      // 0.5 * 7 * 20 = 70, and 70 / 20 = 3.5.
      return [left + block.clientLeft, right - block.clientLeft].map(
        (x) => Math.round(((x - days.left) / days.width) * count * 20) / 20,
      )
    }),
  )

test('whoever listens goes from one player to the next on the same day', async ({ player }) => {
  await player.open('/vantals-stories/timeline/4101', { page: 'menu', situation: 'console,still' })
  await expect(player.control('OakAndOtter')).toBeVisible()
  const at = async () => (await player.focused.boundingBox())!
  await player.pad('DOWN', 'DOWN', 'RIGHT')
  let last = await at()
  for (let lane = 1; lane <= 3; lane++) {
    await player.pad('DOWN')
    const next = await at()
    // With a precision of 0 the two may differ by less than half a pixel: the focus goes down a
    // lane without slipping to another day.
    expect(next.x, `lane ${lane}`).toBeCloseTo(last.x, 0)
    expect(next.y, `lane ${lane}`).toBeGreaterThan(last.y)
    last = next
  }
})

test.describe('in a week in which the clocks go forward', () => {
  // The clocks go forward here on March 29, 2026, so that day has only 23 hours.
  test.use({ timezoneId: 'Europe/Berlin' })

  test('shows who played when, on pages of seven days and of five', async ({ player, page }) => {
    // Set before the page opens, so that its first render already uses this day. Timers keep
    // running.
    await page.clock.setFixedTime('2026-04-08T12:00:00+02:00')
    await player.open('/vantals-story-entry-route/timeline/4101', { page: 'menu' })
    await expect(page.getByText('April')).toBeVisible()
    await expect.poll(() => readBlocks(page)).not.toEqual([])
    await page.evaluate(() => {
      const { data, sessions } = window.host.stories
      // Months count from 0, so 2 is March. Hours beyond 23 run on into the next day: 30 is six in
      // the morning on March 30. The sessions are kept in seconds, hence the division.
      const toSeconds = (hour: number) => new Date(2026, 2, 29, hour).getTime() / 1000
      const stay = { userZuid: data.userZuid, login: toSeconds(0), logout: toSeconds(12) }
      sessions.sessions = [stay, { ...stay, login: toSeconds(18), logout: toSeconds(30) }]
    })
    // The newest seven days run from April 2 to 8, so neither stay is on this page.
    await expect.poll(() => readBlocks(page)).toEqual([])

    const arrows = page.locator('[class*=_arrow_] [data-focusable-id]')
    // One page back begins on March 26, which puts March 29 at 3. Noon has to be at 3.5, although
    // only 11 hours of that day have passed by then, and the second stay runs from 3.75 across
    // midnight to 4.25.
    await arrows.first().click()
    await expect(page.getByText('March')).toBeVisible()
    await expect
      .poll(() => readBlocks(page))
      .toEqual([
        [3, 3.5],
        [3.75, 4.25],
      ])

    await page.evaluate(() => (window.host.device.scaling.scalingModeOverride = 'fixed'))
    await page.setViewportSize({ width: 600, height: 900 })
    // March 29 is now the last of five days, at 4. The stay that goes on into the next morning is
    // cut off at the edge, at 5.
    await arrows.last().click()
    await expect
      .poll(() => readBlocks(page))
      .toEqual([
        [4, 4.5],
        [4.75, 5],
      ])
  })
})

test('scrolls through 400 members without slow frames', async ({ player, page }) => {
  await player.open('/vantals-stories/members/4106', { page: 'menu' })
  await expect(lists(page).locator('[data-focusable-id]')).toHaveCount(300, { timeout: 25_000 })
  const { x, y, width, height } = (await lists(page).boundingBox())!
  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(x + width / 2, y + height / 2)
  const cost = await highestCost(page, 60, async () => {
    await page.mouse.wheel(0, 400)
    await player.settle()
  })
  expect(cost).toBeLessThan(SLOW)
  // A list that stood still would be cheap as well, so the distance is checked too: 20,000 is
  // fifty turns of the wheel by 400.
  expect(await lists(page).evaluate((list) => list.scrollTop)).toBeGreaterThan(20_000)
})
