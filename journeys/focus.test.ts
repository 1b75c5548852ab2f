/*
 * Tries how the focus and its outline behave under gamepad, keyboard, mouse and finger, on small
 * pages opened by name. `player.focused` is the item that the next key or button would act on, and
 * `player.outline` is its mark, which is absent while the mouse leads. Most input goes through
 * `player`, but where single frames count, a test presses buttons through `window.host.input`
 * inside the page. Sounds and speech are used up by reading them, so they are read once before a
 * step whose own sounds matter.
 */
import { expect, test, type Player } from './player'

/** The element that scrolls, and where it is scrolled to. */
const list = (player: Player) => player.page.getByTestId('scroll-view').first()
const scrollTop = (player: Player) => list(player).evaluate((element) => element.scrollTop)

/** Where the list comes to rest. Its last pixels take longer than a few frames, the whole way 300 ms. */
const restingPlace = (player: Player) =>
  list(player).evaluate(async (element) => {
    let place = element.scrollTop
    let since = performance.now()
    // Rest means 350 ms without a change, a little more than the whole way takes. Each new place
    // starts the count again, so a list that moves for 300 ms is answered for after about 650.
    while (performance.now() - since < 350) {
      await new Promise(requestAnimationFrame)
      if (element.scrollTop !== place) [place, since] = [element.scrollTop, performance.now()]
    }
    return place
  })

/** Presses A on an item and answers what the player notices of it, in order. */
const pressA = (player: Player, name: string) =>
  player.page.evaluate(async (name) => {
    const item = document.querySelector(`[data-testid="${name}"]`)!
    // A set keeps the order in which things were first added and ignores repeats, so the answer
    // lists each event once, in the order it was noticed.
    const noticed = new Set<string>()
    // Runs after each task that has changed anything on the page.
    const changes = new MutationObserver(() => {
      const isPressed = item.classList.contains('pressed')
      if (isPressed) noticed.add('pressed')
      // A sound changes nothing on the page, so it is noticed only with the next change there.
      // Sounds from before the press would count too, which is why the log has to be emptied
      // first.
      if (window.host.log.some(({ kind }) => kind === 'sound')) noticed.add('sound')
      if (document.body.textContent?.includes(`Pressed: ${name}`)) noticed.add('done')
      // An item is also not pressed before it all begins, so a release counts only after a press
      // has been seen.
      if (!isPressed && noticed.has('pressed')) noticed.add('released')
    })
    const everything = { subtree: true, childList: true, attributes: true, characterData: true }
    changes.observe(document.body, everything)
    window.host.input.press(0)
    // Waiting by frames lets the page go on working in between.
    while (!noticed.has('released')) await new Promise(requestAnimationFrame)
    return [...noticed]
  }, name)

test('gamepad: straight on past buttons of all widths, a press, and the edge', async ({
  player,
}) => {
  await player.open('Directions')
  await player.pad('RIGHT', 'RIGHT', 'DOWN')
  await expect(player.focused).toHaveText('wide')
  await player.pad('DOWN')
  await expect(player.focused).toHaveText('right')
  await player.pad('LEFT')
  await expect(player.focused).toHaveText('left')
  // The column is remembered across the wide button: from “three” the way down led over “wide” to
  // “right”, and two steps up lead back to “three”.
  await player.pad('RIGHT', 'UP', 'UP')
  await expect(player.focused).toHaveText('three')
  await expect(player.outline).toHaveCSS('opacity', '1')

  // Empties the log for `pressA`, which would otherwise take an earlier sound for that of the
  // press.
  await player.heard('sound')
  expect(await pressA(player, 'three')).toEqual(['pressed', 'sound', 'done', 'released'])
  await player.heard('sound')
  // There is nothing above, so the edge answers with a sound of its own and the focus stays where
  // it is.
  await player.pad('UP')
  expect(await player.heard('sound')).toEqual([expect.objectContaining({ name: 'note.bass' })])
  await expect(player.focused).toHaveText('three')
})

test('keyboard: only its end leads out of a dialog, also out of a second one', async ({
  player,
}) => {
  await player.open('Modal')
  // Climbs from the outline to the nearest element that contains the title. Inside the dialog that
  // is a part of the dialog, without the text `outside`. If the outline were on the page behind,
  // the climb would go on to an element that holds both, and the check would fail.
  const tryToLeave = async (title: string, outside: string) => {
    for (const key of ['ArrowUp', 'ArrowLeft', 'ArrowDown', 'ArrowRight', 'Tab', 'Tab', 'Tab']) {
      await player.keys(key)
      const surroundings = await player.outline.evaluate((element, title) => {
        let part: Element | null = element
        while (part && !part.textContent?.includes(title)) part = part.parentElement
        return part?.textContent
      }, title)
      expect(surroundings, key).not.toContain(outside)
    }
  }
  await player.keys('ArrowRight', 'ArrowLeft', 'Enter')
  await expect(player.focused).toHaveText('Keep it')
  await tryToLeave('Delete this world?', 'Waiting')
  await player.keys('Escape')
  // The focus returns to the button that opened the dialog.
  await expect(player.focused).toHaveText('Question')

  await player.keys('ArrowRight', 'Enter', 'Shift+Tab')
  await expect(player.focused).toHaveText('Sign in')
  await player.keys('Enter')
  await expect(player.page.getByText('Looking for worlds')).toBeVisible()
  // The first dialog is now itself the outside, so its “Sign in” must be out of reach.
  await tryToLeave('Looking for worlds', 'Sign in')
  // Each Escape closes one dialog: the first leads back to “Sign in” in the lower one, the second
  // to the button on the page.
  await player.keys('Escape')
  await expect(player.focused).toHaveText('Sign in')
  await player.keys('Escape')
  await expect(player.focused).toHaveText('Story')
})

test('two screens with buttons of the same names', async ({ player, page }) => {
  await player.open('Screens')
  await player.pad('DOWN', 'A')
  await expect(player.focused).toHaveText('Play: 0')
  await player.pad('A')
  await expect(player.focused).toHaveText('Play: 1')
  // The way back puts the focus on the button by which the screen was left, not on the “Play” that
  // has the same name on both.
  await player.pad('DOWN', 'A')
  // While both are still on the screen, and after the other has gone.
  await expect(player.focused).toHaveText('To friends')
  await page.waitForTimeout(1000)
  await expect(player.focused).toHaveText('To friends')
  await player.pad('UP', 'A')
  // 1 and not 2: the press on the other screen's “Play” was not counted here.
  await expect(player.focused).toHaveText('Play: 1')
  await player.pad('DOWN', 'A')
  // The screen that was left by going back starts anew, with its count at 0 and the focus on
  // “Play” again.
  await expect(player.focused).toHaveText('Play: 0')
  await expect(page.getByText('Friends', { exact: true })).toBeVisible()
})

test('mouse: points without a mark, presses once, and lets go beside', async ({ player, page }) => {
  await player.open('InteractivePrimitive')
  const item = (name: string) => page.getByTestId(name)
  await item('narrow').hover()
  await expect(item('narrow')).toHaveClass(/hovered/)
  await expect(player.outline).toHaveCount(0)
  await item('narrow').click()
  await expect(item('narrow')).toHaveText('narrow: 1')

  await item('wide').hover()
  await page.mouse.down()
  await expect(item('wide')).toHaveClass(/pressed/)
  // The button is let go over another item, so neither the press nor the look of one may remain on
  // “wide”.
  await item('slow').hover()
  await page.mouse.up()
  await player.settle()
  await expect(item('wide')).toHaveText('wide: 0')
  await expect(item('wide')).not.toHaveClass(/pressed|hovered/)

  await item('inner disabled').click()
  await expect(item('inner disabled')).toHaveText('inner disabled: 0')
  await item('inner').click()
  await expect(item('inner')).toHaveText('inner: 1')
  // Pressed on the inner button and let go on the card around it. That is a press of neither,
  // though the mouse never left the card.
  await item('inner').hover()
  await page.mouse.down()
  await item('card').hover({ position: { x: 20, y: 20 } })
  await page.mouse.up()
  await expect(item('inner')).toHaveText('inner: 1')
  // Only the beginning is compared, because the text of the card also contains that of the buttons
  // inside it.
  await expect(item('card')).toHaveText(/^card: 0/)
  // What the mouse pointed at last is where the keys go on from.
  await player.keys('ArrowUp')
  await expect(player.outline).toHaveCount(1)
  await expect(player.focused).toHaveText('slow: 0')
  // The first press after a key is the mouse's from its beginning.
  await page.mouse.down()
  await expect(item('card')).toHaveClass(/pressed/)
  await page.mouse.up()
  await expect(item('card')).toHaveText(/^card: 1/)
})

test.describe('touch', () => {
  test.use({ hasTouch: true })

  test('a tap presses, a drag scrolls, and the bar suits the hand', async ({ player, page }) => {
    await player.open('ScrollView')
    const pressed = page.getByText('Pressed:')
    const item = (number: number) => page.getByTestId(`Item ${number}`)
    // Both bars are found by the beginning of a class name; what follows the underscore is left
    // open.
    const wideBar = page.locator('[class*=mouseScrollbarHandler_]').first()
    const thinBar = page.locator('[class*=scrollbarHandlerNonInteractive_]').first()
    await expect(wideBar).toBeVisible()

    await item(3).tap()
    await expect(pressed).toHaveText('Pressed: Item 3')
    // The first touch is enough to take the wide bar for the mouse away.
    await expect(wideBar).toHaveCount(0)

    const { x, y } = (await item(8).boundingBox())!
    // Playwright can tap but has no drag for a finger, so the single touch events are sent through
    // the browser's own protocol.
    const finger = await page.context().newCDPSession(page)
    // `up` is the distance from where the finger came down, so y gets smaller as it grows. The end
    // of a touch must list no points.
    const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', up = 0) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchEnd' ? [] : [{ x: x + 20, y: y + 20 - up }],
      })
    await move('touchStart')
    // Ten moves of 20 pixels, as a drag in one leap would not resemble a finger.
    for (let up = 20; up <= 200; up += 20) await move('touchMove', up)
    await expect(thinBar).toHaveCSS('opacity', '0.9')
    await move('touchEnd')
    await expect.poll(() => scrollTop(player)).toBeGreaterThan(100)
    await expect(thinBar).toHaveCSS('opacity', '0')
    // The finger came down on item 8, but a drag is no press, so item 3 is still the last one.
    await expect(pressed).toHaveText('Pressed: Item 3')

    await page.mouse.move(300, 300)
    await page.mouse.move(400, 400)
    await expect(wideBar).toBeVisible()
    await expect(thinBar).toHaveCount(0)
  })
})

test('a list of a thousand, by pad, stick and scrollbar', async ({ player, page }) => {
  await player.open('ScrollView')
  const view = (await list(player).boundingBox())!
  const middle = view.y + view.height / 2
  for (let row = 0; row < 15; row++) await player.pad('DOWN')
  await expect(player.focused).toHaveText('Item 16')
  const middleOfFocused = async () => {
    const box = (await player.focused.boundingBox())!
    return Math.abs(box.y + box.height / 2 - middle)
  }
  // In the middle of a long list it is the list that moves, and the focused item stays within 5
  // pixels of the centre of the view.
  await expect.poll(middleOfFocused).toBeLessThan(5)

  // The last step down may still be scrolling. Measured too early, the distance covered by the
  // stick would come out wrong.
  const before = await restingPlace(player)
  await player.sticks([0, 0, 0, 1], 10)
  expect(await scrollTop(player)).toBe(before + 200)
  // The stick moves only the list; the focus stays on its item, even when that is no longer in the
  // middle.
  await expect(player.focused).toHaveText('Item 16')

  // The greatest value `scrollTop` can take, and so the measure for the shares below.
  const end = await list(player).evaluate((list) => list.scrollHeight - list.clientHeight)
  const handle = (await page.locator('[class*=mouseScrollbarHandler_]').first().boundingBox())!
  const x = handle.x + handle.width / 2
  await page.mouse.move(x, handle.y + 5)
  await page.mouse.down()
  await page.mouse.move(x, handle.y + 205, { steps: 4 })
  const dragged = await scrollTop(player)
  // The handle can travel the height of the view less its own, and that way stands for the whole
  // list. In a view of 600 with a handle of 100, a drag of 200 pixels would be 200 / 500, or 0.4
  // of the list, added to the share where it began. One decimal allows a difference of less than
  // 0.05.
  expect(dragged / end).toBeCloseTo(200 / (view.height - handle.height) + before / end, 1)
  // The release lies on the track: that must not count as a click there.
  await page.mouse.up()
  await player.settle()
  expect(await scrollTop(player)).toBe(dragged)
  // A click on the track near its lower end leads to the matching place in the list, and not just
  // one page further.
  await page.mouse.click(x, view.y + view.height - 20)
  await expect.poll(() => scrollTop(player)).toBeGreaterThan(0.9 * end)

  await player.set('still')
  const jump = await page.evaluate(async () => {
    const list = document.querySelector('[data-testid="scroll-view"]')!
    const places = new Set([list.scrollTop])
    // Button 13 is down on the pad. The focused item is far away by now, so the list has to come
    // back to it.
    window.host.input.press(13)
    for (let frame = 0; frame < 20; frame++) {
      await new Promise(requestAnimationFrame)
      places.add(list.scrollTop)
    }
    return places.size
  })
  // Two places are the one before and the one after. Any more would mean that the list had glided
  // although the page is to be still.
  expect(jump).toBe(2)
})

test('an arrow right after the way back leaves the player where they were', async ({ player }) => {
  await player.open('RouteTransition')
  await player.pad(...Array<'DOWN'>(12).fill('DOWN'), 'A')
  await expect(player.focused).toHaveText('Screen of row 13')
  // The list takes part in the transition by then, and has no layout yet.
  await player.page.evaluate(() => {
    // Back and then up, both within one task, so that no frame is drawn between them. The up would
    // lead to row 12 if it were carried out in the list.
    window.host.input.press(1)
    window.host.input.press(12)
  })
  await expect(player.focused).toHaveText('Row 13')
  await player.settle()
  // Having the focus is not enough: the list must also be scrolled to where row 13 can be seen.
  await expect(player.focused).toBeInViewport()
})

test('a text field is left by Enter, Escape and the mouse', async ({ player, page }) => {
  await player.open('Modal')
  const field = page.locator('input')
  await player.keys('ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowRight', 'Enter')
  // The focus is around the field, but nobody is typing yet. That takes Enter, so that arrows can
  // pass over a field.
  await expect(player.focused.locator('input')).toBeVisible()
  await player.keys('Enter')
  await expect(field).toBeFocused()
  await page.keyboard.type(' 2')
  await player.keys('Enter')
  await expect(field).not.toBeFocused()
  // The Enter that ends the typing must not begin it again, not even a little later.
  await page.waitForTimeout(300)
  await expect(field).not.toBeFocused()
  await expect(field).toHaveValue('Mossy Hollow 2')
  await expect(player.outline).toHaveCount(1)
  await expect(player.focused.locator('input')).toBeVisible()

  await player.keys('Enter')
  await expect(field).toBeFocused()
  // While somebody is typing, Escape leaves only the field. The dialog stays open, and the focus
  // stays at the field.
  await player.keys('Escape')
  await expect(field).not.toBeFocused()
  await expect(player.focused.locator('input')).toBeVisible()

  // `force` skips the check whether the input itself would receive the click.
  await field.click({ force: true })
  await expect(field).toBeFocused()
  // The mouse only passes by.
  await player.control('Save').hover()
  await expect(player.control('Save')).toHaveClass(/hovered/)
  // The button below the mouse looks hovered, but the keys still belong to the field.
  await page.keyboard.type('!')
  await expect(field).toHaveValue(/!/)
  // Who selects text may let go anywhere.
  const { x, y } = (await field.boundingBox())!
  await page.mouse.move(x + 60, y + 20)
  await page.mouse.down()
  // Pressed inside the field and let go far outside it. That must neither end the typing nor press
  // whatever lies there.
  await page.mouse.move(20, 600, { steps: 3 })
  await page.mouse.up()
  await page.keyboard.type('New')
  await expect(field).toHaveValue(/New$/)
  await page.mouse.click(x + 60, y + 20, { button: 'right' })
  await expect(field).toBeFocused()
  await player.keys('Escape')
  await expect(player.outline).toHaveCount(1)
  await player.keys('ArrowDown')
  await expect(player.focused).toHaveText('Save')
  // Nobody is typing any more, so this Escape closes the dialog, and the field goes with it.
  await player.keys('Escape')
  await expect(field).toHaveCount(0)
})

test('Tab leads out of a text field, and who comes to another one types on', async ({
  player,
  page,
}) => {
  await player.open('TextField')
  await page.locator('input').first().locator('..').click()
  await page.keyboard.press('Tab')
  // Typed without Enter or a click: whoever leaves one field by Tab is already typing in the next.
  await page.keyboard.type('7')
  await expect(page.locator('input[type=number]')).toHaveValue('7')
  await player.keys('Tab', 'Tab')
  await page.keyboard.type('Otter')
  await player.keys('Tab')
  await expect(player.focused).toHaveText('Reset')
  // An arrow brings the focus to the field as well, and the value shows that it is the one just
  // filled.
  await player.keys('ArrowLeft')
  await expect(player.focused.locator('input')).toHaveValue('Otter')
})

test('a list that loads has the focus, and gives it to what arrives', async ({ player }) => {
  await player.open('LoadingList')
  await player.pad('DOWN')
  await expect(player.focused.locator('img')).toBeVisible()
  // Each reading uses the speech up, so every try looks only at what is new. The first letter is
  // left out, as it may be large or small.
  await expect
    .poll(async () => (await player.heard('speech')).map(({ text }) => text).join())
    .toContain('oading')
  // Nothing was pressed in between: the focus passes by itself from the sign of loading to the
  // first item.
  await expect(player.focused).toHaveText('Amber Hollow')
  await player.pad('DOWN')
  await expect(player.focused).toHaveText('Breakwater')
})

test('a link to a button that comes late', async ({ player, page }) => {
  await player.open('/kit/Screens/friends?alias=late')
  await expect(page.getByText('To worlds')).toBeVisible()
  await expect(page.getByText('Just come online')).toBeVisible()
  // Pressed only once the late button is there, as the way up is to start from it.
  await player.keys('ArrowUp')
  await expect(player.focused).toHaveText('To worlds')
})

test('from one input to the next', async ({ player, page }) => {
  await player.open('Directions')
  const cursor = page.locator('body')
  await page.mouse.move(600, 500)
  await player.keys('ArrowRight')
  await expect(player.focused).toHaveText('two')
  await expect(cursor).toHaveCSS('cursor', 'none')
  // Five pixels are no more than a nudge of the table: the mark stays and the cursor remains
  // hidden.
  await page.mouse.move(605, 500)
  await player.settle()
  await expect(player.outline).toHaveCount(1)
  await expect(cursor).toHaveCSS('cursor', 'none')
  // At 25 pixels from where it lay the mouse takes over; the mark goes and the cursor appears.
  await page.mouse.move(625, 500)
  await expect(player.outline).toHaveCount(0)
  await expect(cursor).toHaveCSS('cursor', 'auto')
  // The pad goes on from “two”, where the keys had stopped, although the mouse has been moved
  // since.
  await player.pad('RIGHT')
  await expect(player.focused).toHaveText('three')
  await expect(player.outline).toHaveCount(1)
  await expect(cursor).toHaveCSS('cursor', 'none')
})
