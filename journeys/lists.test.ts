/*
 * Moves through a very long list by gamepad, wheel and finger. The number of elements in the list
 * is taken before and after: it must stay the same, as rows are reused and not added. After each
 * way of moving, a press has to open the row that is shown at that place, not one that was there
 * earlier.
 */
import type { Page } from '@playwright/test'
import { expect, highestCost, SLOW, test } from './player'

const list = (page: Page) => page.getByTestId('scroll-view').first()
const countElements = (page: Page) => list(page).locator('*').count()
const opened = (page: Page) => page.getByText(/^Opened: /)

/** The row in the middle of the list. */
async function findMiddle(page: Page) {
  const { x, y, width, height } = (await list(page).boundingBox())!
  const place = { x: x + width / 2, y: y + height / 2 }
  // `boundingBox` and `elementFromPoint` both count from the corner of the viewport, so the point
  // needs no conversion. `closest` climbs from the text to its row.
  const name = await page.evaluate(
    ({ x, y }) => document.elementFromPoint(x, y)?.closest('[data-focusable-id]')?.textContent,
    place,
  )
  return { ...place, name }
}

test('down through five thousand rows', async ({ player, page }) => {
  await player.open('SectionListVirtualized')
  await player.pad('DOWN')
  await expect(player.focused).toHaveText('Trophy 1.2')
  const elements = await countElements(page)
  const names: (string | null)[] = []
  const cost = await highestCost(page, 60, async () => {
    await player.pad('DOWN')
    names.push(await player.focused.textContent())
  })
  // Rows count from 0 with 49 to a section. Row 2 is “Trophy 1.3”, row 49 is “Trophy 2.1”, and the
  // last, 61, is “Trophy 2.13”.
  const rows = Array.from({ length: 60 }, (_, index) => index + 2)
  expect(names).toEqual(rows.map((row) => `Trophy ${Math.floor(row / 49) + 1}.${(row % 49) + 1}`))
  expect(await countElements(page)).toBe(elements)
  expect(cost).toBeLessThan(SLOW)

  await player.pad('A')
  await expect(opened(page)).toHaveText('Opened: Trophy 2.13')
})

test('far down by wheel', async ({ player, page }) => {
  await player.open('SectionListVirtualized')
  const { x, y } = await findMiddle(page)
  const elements = await countElements(page)
  await page.mouse.move(x, y)
  await page.mouse.wheel(0, 200_000)
  // Two digits mean section 10 or later, at least 441 rows down.
  await expect.poll(async () => (await findMiddle(page)).name).toMatch(/^Trophy \d\d\./)
  const { name } = await findMiddle(page)
  await page.mouse.click(x, y)
  await expect(opened(page)).toHaveText(`Opened: ${name}`)
  expect(await countElements(page)).toBe(elements)
})

test.describe('touch', () => {
  test.use({ hasTouch: true })

  test('on by finger', async ({ player, page }) => {
    await player.open('SectionListVirtualized')
    const { x, y, name: first } = await findMiddle(page)
    await page.touchscreen.tap(x, y)
    await expect(opened(page)).toHaveText(`Opened: ${first}`)
    const elements = await countElements(page)
    const finger = await page.context().newCDPSession(page)
    await finger.send('Input.synthesizeScrollGesture', { x, y, yDistance: -3000, speed: 8000 })
    const { name } = await findMiddle(page)
    expect(name).not.toBe(first)
    await page.touchscreen.tap(x, y)
    await expect(opened(page)).toHaveText(`Opened: ${name}`)
    expect(await countElements(page)).toBe(elements)
  })
})
