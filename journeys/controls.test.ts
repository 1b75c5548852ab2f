/*
 * Exercises dialogs, the button bar, text fields, sortable lists, drawers, menus and pagination on
 * their demo pages. Input comes by pad, keyboard, mouse and raw touch events, and the results are
 * read from focus, text and measured boxes. Where a test needs to know that something moved, it
 * writes animation events into the game's log and reads them back through `player.heard`. Several
 * tests set a small window first, as their checks are about room.
 */
import { expect, test, type Player } from './player'

const hint = ({ page }: Player, label: string) =>
  page.locator('[class*=_hint_]:visible', { hasText: label })

test('a dialog by gamepad, then by mouse, and one over another', async ({ player, page }) => {
  await player.open('Modal')
  const shortcuts = page.getByText('Shortcuts of the page')
  const question = page.getByText('Delete this world?')
  const box = page.locator('[class*=_box_]').filter({ has: question })
  await player.pad('A')
  await expect(player.focused).toHaveText('Keep it')
  await expect(hint(player, 'Close')).toBeVisible()
  for (const direction of ['DOWN', 'LEFT', 'RIGHT', 'UP', 'UP', 'UP', 'LEFT'] as const) {
    await player.pad(direction)
    // The outline must stay inside the dialog whichever way the player presses, also at its edges.
    await expect(box.locator(player.outline)).toHaveCount(1)
  }
  await player.pad('B')
  await expect(question).toHaveCount(0)
  await expect(player.focused).toHaveText('Question')

  await page.getByTestId('Question').click()
  // A click inside the box leaves the dialog open; the one at 100, 600 lies outside and closes it.
  await question.click()
  await expect(question).toBeVisible()
  await page.mouse.click(100, 600)
  await expect(question).toHaveCount(0)
  await expect(shortcuts).toContainText('on')

  await page.getByTestId('Story').click()
  await page.getByText('Sign in', { exact: true }).click()
  await expect(page.getByText('Looking for worlds nearby')).toBeVisible()
  await player.pad('B')
  await expect(page.getByText('Looking for worlds nearby')).toHaveCount(0)
  // One B closes the upper dialog alone. The shortcuts of the page stay off until the lower one is
  // gone too.
  await expect(shortcuts).toContainText('off')
  await player.pad('B')
  await expect(shortcuts).toContainText('on')
})

test('the bar shows what the buttons of the pad in the hand do', async ({ player, page }) => {
  // The script has to be registered before `open`, so that the false pad is there when the page's
  // own scripts start.
  await page.addInitScript(() => {
    const pad = { axes: [], buttons: Array.from({ length: 17 }, () => ({ pressed: false })) }
    Object.assign(window, { pad })
    // The same object is returned at every call, so a later change to `pressed` is seen the next
    // time the pad is asked.
    navigator.getGamepads = () => [pad as unknown as Gamepad]
  })
  /** Presses a button of the pad itself, before the game has made anything of it. */
  const press = async (button: number) => {
    // Down and up are separate steps with a pause after each. A pad is polled, and a press that
    // began and ended between two looks would go unnoticed.
    for (const pressed of [true, false]) {
      await page.evaluate(
        ([button, pressed]) => {
          const { pad } = window as unknown as { pad: { buttons: { pressed: boolean }[] } }
          pad.buttons[button].pressed = pressed
        },
        [button, pressed] as const,
      )
      await player.settle()
    }
  }
  // Glyphs are compared by their background images, so the test needs no knowledge of which
  // picture belongs to which pad.
  const picture = (label: string) =>
    hint(player, label)
      .locator('[class*=_key_] > *')
      .evaluate((glyph) => getComputedStyle(glyph).backgroundImage)
  const bar = page.locator('[class*=_strip_]:visible')
  const [A, B] = [0, 1]

  await player.open('Modal')
  // The bar is absent until a button of the pad has been pressed.
  await expect(bar).toHaveCount(0)
  await player.read()
  await press(A)
  await expect(bar).toHaveCount(1)
  const [close, select] = [await picture('Close'), await picture('Select')]
  await page.evaluate(() => void (window.host.device.information.platform = 6))
  await expect.poll(() => picture('Close')).not.toBe(close)
  await page.evaluate(() => void (window.host.device.information.platform = 7))
  // Back on the first kind of pad the first picture must return, which shows that the bar follows
  // the device while it is open.
  await expect.poll(() => picture('Close')).toBe(close)

  await player.set('swapped-buttons')
  // After the swap the two labels exchange pictures, and the presses below check that the buttons
  // have exchanged their effects as well.
  await expect.poll(() => picture('Close')).toBe(select)
  expect(await picture('Select')).toBe(close)
  await press(A)
  await expect(hint(player, 'Close')).toHaveCount(0)
  await expect(player.focused).toHaveText('Question')
  await player.read()
  await press(B)
  await expect(player.focused).toHaveText('Keep it')

  await page.mouse.move(600, 600)
  await page.mouse.move(640, 600)
  await player.settle()
  // Moving the mouse does not take the bar away; a key of the keyboard does.
  await expect(bar).toHaveCount(1)
  await player.keys('ArrowUp')
  await expect(bar).toHaveCount(0)
})

test('a text reaches its owner; one that is refused is corrected with a shake', async ({
  player,
  page,
}) => {
  await player.open('TextField')
  await page.evaluate(() =>
    window.addEventListener('animationstart', ({ animationName }) =>
      window.host.log.push({ kind: 'animation', animationName }),
    ),
  )
  const field = (label: string) =>
    page.locator('[class*=_panel_]', { hasText: label }).locator('input, textarea')
  const write = async (label: string, text: string) => {
    // Presses are for the field around the element.
    await field(label).click({ force: true })
    await expect(field(label)).toBeFocused()
    // The caret goes to the end, so the text is added to what is there: “My World” and “ of moss”
    // give “My World of moss”.
    await page.keyboard.press('End')
    // `insertText` enters the text in one go without key events, which keeps 40,000 letters quick.
    await page.keyboard.insertText(text)
  }

  await write('World name', ' of moss')
  await player.keys('Enter')
  await expect(page.getByText('The owner has “My World of moss”.')).toBeVisible()
  expect(await player.heard('animation')).toEqual([])

  await write('Players', '99')
  await player.keys('Enter')
  // The number with 99 added is not accepted, and the field shows 10 instead.
  await expect(field('Players')).toHaveValue('10')
  let shakes = 0
  // The count is summed because `heard` empties the log. Two shakes within one interval would jump
  // from 0 to 2 and never match.
  await expect
    .poll(async () => (shakes += (await player.heard('animation')).length), { intervals: [300] })
    .toBe(1)

  await write('World name', 'm'.repeat(40_000))
  await player.keys('Escape')
  await expect(field('World name')).not.toBeFocused()
  await expect(player.focused.locator('input')).toBeVisible()
  // The long text is kept whole, and the name before it makes the length exceed 40,000. “Story”
  // below cuts 400 letters to 350.
  expect((await field('World name').inputValue()).length).toBeGreaterThan(40_000)
  await write('Story', 's'.repeat(400))
  await expect(field('Story')).toHaveValue('s'.repeat(350))
})

test('a list is put in order by pad, mouse and finger, and can lose a row meanwhile', async ({
  player,
  page,
}) => {
  const rows = page.locator('[data-testid][data-focusable-id]')
  // An array makes `toHaveText` check the number and order of the rows too, so a lost or doubled
  // row fails.
  const shows = (...names: string[]) => expect(rows).toHaveText(names.map((name) => RegExp(name)))
  const middle = async (index: number) => {
    const { x, y, width, height } = (await rows.nth(index).boundingBox())!
    return { x: x + width / 2, y: y + height / 2 }
  }
  // Leaves the mouse button down, so that a test can do something during the drag. The caller has
  // to release it.
  const drag = async (from: number, to: number) => {
    const [start, end] = [await middle(from), await middle(to)]
    await page.mouse.move(start.x, start.y)
    await page.mouse.down()
    await page.mouse.move(end.x, end.y, { steps: 4 })
  }

  await player.open('DragAndDrop')
  await shows('Copper', 'Deep', 'Paper', 'Quiet', 'Tall')
  // A picks the row up, two steps carry Copper from the first place to the third, and A puts it
  // down.
  await player.pad('A', 'DOWN', 'DOWN', 'A')
  await shows('Deep', 'Paper', 'Copper', 'Quiet', 'Tall')

  // Opening the page again restores the first order for the next kind of input.
  await player.open('DragAndDrop')
  await shows('Copper', 'Deep', 'Paper', 'Quiet', 'Tall')
  await player.settle()
  await drag(0, 2)
  await page.mouse.up()
  await shows('Deep', 'Paper', 'Copper', 'Quiet', 'Tall')

  await player.open('DragAndDrop')
  await shows('Copper', 'Deep', 'Paper', 'Quiet', 'Tall')
  // Playwright's own touchscreen only taps, so a drag by finger is sent through the DevTools
  // protocol of Chromium.
  const finger = await page.context().newCDPSession(page)
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    ...touchPoints: { x: number; y: number }[]
  ) => finger.send('Input.dispatchTouchEvent', { type, touchPoints })
  const [start, end] = [await middle(0), await middle(2)]
  await touch('touchStart', start)
  // Only a finger that rests takes hold.
  await page.waitForTimeout(250)
  await touch('touchMove', { x: start.x, y: start.y + 20 })
  await touch('touchMove', end)
  await touch('touchEnd')
  await shows('Deep', 'Paper', 'Copper', 'Quiet', 'Tall')

  await page.waitForTimeout(700)
  await drag(0, 2)
  // The pad removes Deep while the mouse still holds it.
  await player.pad('X')
  await shows('Paper', 'Copper', 'Quiet', 'Tall')
  // Releasing the mouse afterwards must not bring the row back, and the drag that follows shows
  // that the list still works.
  await page.mouse.up()
  await drag(0, 1)
  await page.mouse.up()
  await shows('Copper', 'Paper', 'Quiet', 'Tall')
})

test('a drawer comes from the other side in Arabic, as wide as before', async ({
  player,
  page,
}) => {
  const place = async (locale: string) => {
    await player.open('Drawer', { locale })
    await page.getByTestId('toggle').click()
    // Gives the drawer time to slide in, since a box measured on the way would have the wrong
    // place.
    await page.waitForTimeout(400)
    return (await page.locator('[class*=_panel_]', { hasText: 'Friends' }).boundingBox())!
  }
  const { x, width } = await place('en_US')
  // In English the right edge lies at 1280, the width of the window; in Arabic the left edge lies
  // at 0.
  expect([x + width, width < 600]).toEqual([1280, true])
  expect(await place('ar_SA')).toMatchObject({ x: 0, width })
})

test('a menu too long for its window ends in the middle of a row', async ({ player, page }) => {
  await page.setViewportSize({ width: 1280, height: 500 })
  await player.open('ModalMenu')
  await page.getByTestId('many').click()
  const scroller = page.getByTestId('scroll-view')
  /** How much less or more than half of the last row is in sight; a line is some 6 % of one. */
  const distanceFromHalf = () =>
    scroller.evaluate((element) => {
      const { bottom } = element.getBoundingClientRect()
      const rows = Array.from(element.querySelectorAll('[data-testid^=option-]'), (row) =>
        row.getBoundingClientRect(),
      )
      const last = rows.filter((row) => row.top < bottom).at(-1)!
      // A row 50 px high that starts 25 px above the edge gives 25 / 50 - 0.5 = 0. With 30 px in
      // sight it gives 0.1, which is already too much.
      return Math.abs((bottom - last.top) / last.height - 0.5)
    })
  await expect.poll(distanceFromHalf).toBeLessThan(0.1)
  // The wheel scrolls what lies under the pointer, so the mouse goes over the menu first.
  await page.mouse.move(640, 250)
  await page.mouse.wheel(0, 5000)
  await page.getByTestId('option-20').click()
  await expect(page.getByText('Chosen: option-20')).toBeVisible()
  await expect(scroller).toHaveCount(0)

  await page.getByTestId('few').click()
  await page.getByText('Delete').click()
  await player.settle()
  await page.getByText('Edit').click()
  await expect(page.getByText('Chosen: edit')).toBeVisible()
})

test('a dialog too long for its window keeps its title bar, and the title its beginning', async ({
  player,
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 400 })
  for (const locale of ['en_US', 'ar_SA']) {
    await player.open('Modal', { locale, situation: 'phone' })
    await page.getByTestId('Story').click()
    const title = page.getByText('Where are my worlds')
    const bar = page.locator('[class*=_header_]').filter({ has: title })
    expect((await bar.boundingBox())!.height).toBe(48)
    const beginning = await title.evaluate((element) => {
      // A range around the first letter measures where the text itself begins, which the box of
      // the element would not tell. It needs a text node as the first child.
      const letter = document.createRange()
      letter.setStart(element.firstChild!, 0)
      letter.setEnd(element.firstChild!, 1)
      return (
        letter.getBoundingClientRect().left - element.parentElement!.getBoundingClientRect().left
      )
    })
    // A negative distance would mean that the first letter is cut off at the left of its
    // container.
    expect(beginning).toBeGreaterThanOrEqual(0)
  }
})

test('seven pages and both arrows have room on a phone', async ({ player, page }) => {
  await page.setViewportSize({ width: 360, height: 740 })
  await player.open('Pagination', { situation: 'phone' })
  const pages = page.locator('[class*=_index_]').filter({ hasText: '12' })
  const arrow = page.locator('[class*=_arrow_]').nth(1)
  const [last, next] = [await pages.boundingBox(), await arrow.boundingBox()]
  // The arrow has to start after page 12 and end before the edge of the window at 360 px.
  expect(next!.x).toBeGreaterThan(last!.x + last!.width)
  expect(next!.x + next!.width).toBeLessThan(360)
})

test('what is no number does not stay in a field for numbers', async ({ player, page }) => {
  await player.open('TextField')
  const field = page.locator('input[type=number]')
  await page.getByText('1', { exact: true }).click({ force: true })
  await page.keyboard.type('-')
  // For a lone “-” a number input reports an empty value, so only `badInput` tells that something
  // is still written there.
  expect(await field.evaluate((input: HTMLInputElement) => input.validity.badInput)).toBe(true)
  await player.keys('Escape')
  expect(await field.evaluate((input: HTMLInputElement) => input.validity.badInput)).toBe(false)
})
