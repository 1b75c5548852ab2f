/*
 * Activates, sorts and removes packs, for a new world and for an existing one, by gamepad, mouse
 * and finger. The tests read the two lists through `rows`, which tells them apart by the button
 * that a row offers, and compare the names in order. Several of them let the host answer late and
 * press on meanwhile, to check that a press acts on its own pack once and that the focus stays
 * with the player. Most wait until no spinner is visible before they navigate, because the rows
 * they go to must be there.
 */
import type { Locator, Page } from '@playwright/test'
import { expect, test, type Player } from './player'

const settings = '/create-new-world/resource-packs'

/** The rows of the packs with such a button, in their order. */
const rows = (page: Page, button: 'Remove' | 'Activate') =>
  page.locator('[class*=_row_]:not(:has([class*=_row_])):has([class*=_name_]):visible', {
    has: page.getByText(button, { exact: true }),
  })

const names = (rows: Locator) => rows.locator('[class*=_name_]')

for (const narration of ['on', 'off']) {
  test(`packs by gamepad, with narration ${narration}`, async ({ player, page }) => {
    // Narration changes where the focus goes when a list runs empty: to the text that says so when
    // it can be read out, otherwise to the heading of the section.
    const situation = narration === 'on' ? 'console' : 'console,silent'
    await player.open(`${settings}/available`, { page: 'menu', situation })
    await expect(player.focused).toHaveText('Create')
    await expect(page.locator('[class*=_spinner]:visible')).toHaveCount(0)

    // Down goes into the section while that is still opening.
    await player.pad('RIGHT', 'DOWN', 'DOWN', 'DOWN', 'A', 'DOWN')
    // Narrowed to the two packs of the opened section; other packs offer the same button.
    const available = rows(page, 'Activate').filter({ hasText: /Harvest|Brass/ })
    await expect(available.last()).toBeInViewport({ ratio: 1 })
    await player.pad('RIGHT', 'A')
    await expect(names(available)).toHaveText(['City of Brass'])
    // The row that was pressed is gone, so the focus must be on the same button of the one that is
    // left, ready for the next A.
    await expect(available.locator('.focused')).toHaveText('Activate')
    await player.pad('A')
    await expect(player.focused).toHaveText(narration === 'on' ? /^No more packs/ : 'Available')

    await player.pad('LB')
    const active = rows(page, 'Remove')
    const rest = ['Painted Meadows', 'Clear Glass', 'Quiet Caves']
    // A newly activated pack goes on top: Harvest Time came first, so City of Brass stands above
    // it.
    await expect(names(active)).toHaveText(['City of Brass', 'Harvest Time', ...rest])
    // LEFT reaches the handle. The first A lifts the pack, DOWN moves it by one place, and the
    // second A puts it down.
    await player.pad('DOWN', 'LEFT', 'A', 'DOWN', 'A')
    await expect(names(active)).toHaveText(['Harvest Time', 'City of Brass', ...rest])
    await expect(player.focused).toHaveText('2')

    await player.pad('UP', 'RIGHT', 'RIGHT')
    // Five packs are active, so the rounds leave 4, 3, 2, 1 and 0. Each round first checks that
    // the focus has come to the top row.
    for (let left = 4; left >= 0; left--) {
      await expect(active.first().locator('.focused')).toHaveText('Remove')
      await player.read()
      await player.pad('A')
      await expect(active).toHaveCount(left)
    }
    await expect(player.focused).toHaveText(narration === 'on' ? /^No packs yet/ : 'Active')
  })
}

interface Point {
  x: number
  y: number
}

const middleOf = async (target: Locator): Promise<Point> => {
  // `boundingBox` gives null for an element that is not visible, so the target has to be on the
  // screen already.
  const { x, y, width, height } = (await target.boundingBox())!
  return { x: x + width / 2, y: y + height / 2 }
}

/**
 * Both entries offer the same `press` and `drag`, so that one test can run with either. A drag
 * takes points and not elements, because the rows change places under it.
 */
const hands = {
  mouse: {
    situation: 'online',
    press: (target: Locator) => target.click(),
    drag: async (page: Page, from: Point, to: Point) => {
      await page.mouse.move(from.x, from.y)
      await page.mouse.down()
      await page.mouse.move(to.x, to.y, { steps: 3 })
      await page.mouse.up()
    },
  },
  touch: {
    situation: 'phone',
    press: (target: Locator) => target.tap(),
    drag: async (page: Page, from: Point, to: Point) => {
      const finger = await page.context().newCDPSession(page)
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
        finger.send('Input.dispatchTouchEvent', { type, touchPoints })
      await touch('touchStart', from)
      // Goes 20 pixels down before it goes to the target, so even a drag that ends where it began
      // contains movement.
      await touch('touchMove', { x: from.x, y: from.y + 20 })
      await touch('touchMove', to)
      // A touch that ends is sent without points.
      await touch('touchEnd')
    },
  },
}

for (const [name, { situation, press, drag }] of Object.entries(hands)) {
  test.describe(name, () => {
    // `tap` fails in a context without touch.
    test.use({ hasTouch: name === 'touch' })

    test(`packs by ${name}`, async ({ player, page }) => {
      await player.open(`${settings}/available`, { page: 'menu', situation })
      const available = rows(page, 'Activate')
      await press(page.getByText('Your packs'))
      for (const pack of ['Lantern Festival', 'First Stones']) {
        await player.read()
        await press(available.filter({ hasText: pack }).getByText('Activate', { exact: true }))
        await expect(available.filter({ hasText: pack })).toHaveCount(0)
      }

      await press(page.getByText('Active', { exact: true }))
      const active = rows(page, 'Remove')
      const rest = ['Painted Meadows', 'Clear Glass', 'Quiet Caves']
      await expect(names(active)).toHaveText(['First Stones', 'Lantern Festival', ...rest])
      // An open description closes first, and a press that ends meanwhile takes hold of nothing.
      const handle = await middleOf(active.first().getByText('1', { exact: true }))
      // Both handles are measured while no description is open, since an open one pushes the rows
      // below it down.
      const nextHandle = await middleOf(active.nth(1).getByText('2', { exact: true }))
      await press(active.first().getByText('First Stones'))
      await expect(page.getByText('The blocks as they looked')).toBeVisible()
      // Starts and ends at the same point: this press only closes the description, and the next
      // one does the sorting.
      await drag(page, handle, handle)
      await drag(page, handle, { x: handle.x, y: nextHandle.y })
      await expect(names(active)).toHaveText(['Lantern Festival', 'First Stones', ...rest])

      for (let left = 4; left >= 0; left--) {
        await player.read()
        await press(active.first().getByText('Remove', { exact: true }))
        await expect(active).toHaveCount(left)
      }
      await expect(page.getByText('No packs yet')).toBeVisible()
    })
  })
}

test('a pack for one platform and multiplayer keep apart', async ({ player, page }) => {
  await player.open(`${settings}/available`, { page: 'menu' })
  await page.getByText('Your packs').click()
  const light = rows(page, 'Activate').filter({ hasText: 'Living Light' })
  const activate = light.getByText('Activate', { exact: true })
  await activate.click()
  // Refusing must leave the pack available, which is why the same button can be pressed again
  // afterwards.
  await page.getByText('Go back', { exact: true }).last().click()
  await expect(light).toBeVisible()
  await activate.click()
  await page.getByText('Turn off multiplayer and activate').click()
  await expect(light).toHaveCount(0)
  // Runs inside the page, where `window.host` exists, so it is handed to `evaluate` and not called
  // here.
  const isMultiplayer = () => window.host.creation.worldCreationData.multiplayer.multiplayerGame
  expect(await page.evaluate(isMultiplayer)).toBe(false)
})

test('a press that comes too early or too late does nothing by itself', async ({
  player,
  page,
}) => {
  await player.open(`${settings}/active`, { page: 'menu', situation: 'console', late: 300 })
  await expect(player.focused).toHaveText('Create')
  await expect(page.locator('[class*=_spinner]:visible')).toHaveCount(0)
  await player.pad('RIGHT', 'DOWN', 'DOWN')
  await expect(player.focused).toHaveText('Painted Meadows')

  // The description closes first, and the player has gone on before the pack could be picked up.
  await player.pad('A', 'LEFT')
  // A closes the description first, and DOWN leaves the handle before the lifting can begin.
  await player.pad('A', 'DOWN')
  // A check for something absent passes at once, so the test first waits as long as a late lift
  // would need.
  await page.waitForTimeout(300)
  await expect(page.locator('[class*=_lifted_]')).toHaveCount(0)
  await expect(player.focused).toHaveText('2')

  await player.read()
  await player.heard('notice')
  await player.pad('RIGHT', 'RIGHT')
  // The focus is on the second row. Only Clear Glass may go; a second press that counted would
  // take a neighbour along.
  await player.twice('A')
  await expect(names(rows(page, 'Remove'))).toHaveText(['Painted Meadows', 'Quiet Caves'])
  expect(await player.heard('notice')).toHaveLength(1)
})

test('a removal that takes long leaves the focus where the player has gone meanwhile', async ({
  player,
  page,
}) => {
  await player.open(`${settings}/active`, { page: 'menu', situation: 'console', late: 1000 })
  await expect(player.focused).toHaveText('Create')
  await expect(page.locator('[class*=_spinner]:visible')).toHaveCount(0)
  await player.pad('RIGHT', 'DOWN', 'DOWN')
  await player.goTo('Remove', 'RIGHT')
  await player.pad('A')
  // Leaves the list while the removal is still under way.
  await player.goTo('Create', 'LEFT')
  await expect(names(rows(page, 'Remove'))).toHaveText(['Clear Glass', 'Quiet Caves'])
  // The shorter list alone proves little, as the focus could still be moved after it; `settle`
  // comes first for that reason.
  await player.settle()
  await expect(player.focused).toHaveText('Create')
})

test('A twice on the answer to a question activates that pack alone', async ({ player, page }) => {
  const path = '/create-new-world/behavior-packs/available'
  await player.open(path, { page: 'menu', situation: 'console' })
  await expect(player.focused).toHaveText('Create')
  await expect(page.locator('[class*=_spinner]:visible')).toHaveCount(0)
  await player.pad('RIGHT')
  await player.goTo('Ebb and Flow', 'DOWN')
  await player.pad('RIGHT', 'A')
  await expect(player.focused).toHaveText('Activate it')
  // The second A must not reach the button of the next pack once the question has closed.
  await player.twice('A')
  await player.read()
  await expect(names(rows(page, 'Activate'))).toHaveText(['Kinder Wolves', 'Rails and Stations'])
})

test('a pack stays in sight on its way through a long list', async ({ player, page }) => {
  await player.open(`${settings}/active`, { page: 'menu', situation: 'console' })
  await page.evaluate(() => {
    const { packs } = window.host.creationPacks
    const [pack] = packs.activeTexturePacks
    // The copies differ in their id only. With the three packs that are active from the start they
    // make 15 rows, more than fit on the screen.
    const copies = Array.from({ length: 12 }, (_, index) => ({ ...pack, id: `copy-${index}` }))
    packs.activeTexturePacks = [...packs.activeTexturePacks, ...copies]
  })
  await expect(rows(page, 'Remove')).toHaveCount(15)
  await expect(player.focused).toHaveText('Create')
  await expect(page.locator('[class*=_spinner]:visible')).toHaveCount(0)
  await player.pad('RIGHT', 'DOWN', 'DOWN', 'LEFT', 'A')
  // The pack starts at place 1, so the eleven steps from 2 to 12 end at place 12, which its handle
  // shows at the end.
  for (let place = 2; place <= 12; place++) await player.pad('DOWN')
  await expect(page.locator('[class*=_lifted_]')).toBeInViewport({ ratio: 1 })
  await player.pad('A')
  await expect(player.focused).toHaveText('12')
})

for (const world of ['create-new-world', 'edit-world/mossy-vale']) {
  test(`a pack goes down by two places before the game tells of the first: ${world}`, async ({
    player,
    page,
  }) => {
    const path = `/${world}/resource-packs/active`
    await player.open(path, { page: 'menu', situation: 'console,silent', late: 1500 })
    const active = names(rows(page, 'Remove'))
    await expect(active).toHaveText(['Painted Meadows', 'Clear Glass', 'Quiet Caves'])
    await expect(page.locator('[class*=_spinner]:visible')).toHaveCount(0)
    await player.pad('RIGHT')
    await player.goTo('Painted Meadows', 'DOWN')
    await player.pad('LEFT')
    // Two full moves of lift, step and drop, sent without waiting. The second has to start from
    // place 2, where the pack is shown, and not from the order that the host still reports.
    await player.pad('A', 'DOWN', 'A', 'A', 'DOWN', 'A')
    await expect(player.focused).toHaveText('3')
    await expect(active).toHaveText(['Clear Glass', 'Quiet Caves', 'Painted Meadows'])
  })
}

/**
 * Looks for the button within the row of the pack, as each available pack has one with the same
 * text.
 */
const activate = (page: Page, pack: string) =>
  rows(page, 'Activate').filter({ hasText: pack }).getByText('Activate', { exact: true }).click()

/** One that has to be fetched first. The offer to do so takes some seconds. */
async function activateMissingPack(player: Player) {
  const path = '/edit-world/mossy-vale/resource-packs/available'
  await player.open(path, { page: 'menu', situation: 'late:getPackSizes' })
  await player.control('Your packs').click()
  await activate(player.page, 'Wings of the North')
}

test('a pack that has to be fetched is activated, also after another one was', async ({
  player,
  page,
}) => {
  await activateMissingPack(player)
  // Activated while the first pack still waits for its offer, which must come up all the same.
  await activate(page, 'Lantern Festival')
  await player.control('Download and activate').click()
  // Each poll sees only the notices since the one before, so this waits for one in which this
  // pack’s notice stands alone. The longer limit leaves room for the fetching.
  await expect
    .poll(async () => (await player.heard('notice')).map(({ text }) => text), { timeout: 15_000 })
    .toEqual(['Wings of the North is active now'])
})

test('a pack that has to be fetched waits for the question about another one', async ({
  player,
  page,
}) => {
  await activateMissingPack(player)
  await player.control('Behaviour Packs').click()
  await activate(page, 'Ebb and Flow')
  await player.control('Add pack').waitFor()
  // Waits until the sizes have been looked up while the other question is still open. Only then
  // could the offer get in its way.
  await expect
    .poll(() =>
      page.evaluate(() => window.host.worldPacks.downloads.lastConsultedPackSizesTaskState),
    )
    .toBe(0)
  await player.read()
  await player.control('Add pack').click()
  // The offer comes after the open question is answered, and the only notice so far is about the
  // pack of that question.
  await expect(player.control('Download and activate')).toBeVisible()
  const notices = (await player.heard('notice')).map(({ text }) => text)
  expect(notices).toEqual(['Ebb and Flow is active now'])
})

test('a link to a new world can name a pack to begin with', async ({ player }) => {
  // The pack is named by its id in the query, and no button is pressed.
  await player.open('/create-new-world?packid=living-light', { page: 'menu' })
  await expect
    .poll(async () => (await player.heard('notice')).map(({ text }) => text))
    .toEqual(['Living Light is active now'])
})
