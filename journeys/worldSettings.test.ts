/*
 * Checks the screens that create and edit a world from the outside. Input goes in by gamepad,
 * keyboard, touch or mouse, and the result is read from the focused control, the path, the speech
 * or the data in `window.host`. Each test opens its own page, often with a `situation` that sets
 * the device, the account or a failure. Some tests also write to `window.host` directly, to reach
 * a state without entering it by hand.
 */
import { expect, test, type Player } from './player'

test('tabs take each other’s place in the history, and packs open where there are some', async ({
  player,
}) => {
  await player.open('/settings', { page: 'menu', situation: 'console' })
  // Pushed on top of the settings, so that the B at the end has a page to return to.
  await player.set('push:/create-new-world')
  await expect(player.focused).toHaveText('Create')
  for (const [tab, path] of [
    ['Advanced', 'advanced'],
    ['Resource Packs', 'resource-packs/active'],
    ['Behaviour Packs', 'behavior-packs/available'],
  ]) {
    // The focused text must equal the tab's name exactly. There is no other bound: a tab that is
    // never reached ends in the timeout of the test.
    while ((await player.focused.textContent()) !== tab) await player.pad('DOWN')
    await player.twice('A')
    expect(await player.path).toBe(`/create-new-world/${path}`)
  }
  // A single B leads to `/settings` although three tabs were opened in between. If a tab added an
  // entry of its own to the history, B would stop at the tab before it.
  await player.pad('B')
  expect(await player.path).toBe('/settings')
})

// Each row takes away one more way to create a world. A full disk moves the first focus on to the
// hosted server, and a child account on top of that moves it to the General tab.
for (const [situation, first] of [
  ['console', 'Create'],
  ['console,disk-full', 'Create on a hosted server'],
  ['console,disk-full,child-account', 'General'],
]) {
  test(`with ${situation}, the settings of a new world begin at "${first}"`, async ({ player }) => {
    await player.open('/create-new-world', { page: 'menu', situation })
    await expect(player.focused).toHaveText(first)
  })
}

test('a template in the path fills the settings once', async ({ player }) => {
  await player.open('/create-new-world/general/red-canyon', { page: 'menu', situation: 'console' })
  // The template's name leaves the path once it has been used, so the path alone cannot fill the
  // settings a second time.
  await expect.poll(() => player.path).toBe('/create-new-world/general')
  await expect(player.focused).toHaveText('Create')
  await player.heard('speech')
  // Leaving Create and coming back makes it speak again, this time with the mode, difficulty and
  // name that the template has set.
  await player.pad('DOWN', 'UP')
  await expect
    .poll(async () => String((await player.heard('speech')).at(-1)?.text))
    .toContain('Game mode: Adventure. Difficulty: Easy. Name: Race through the Red Canyon')
})

test('a name longer than anybody can enter loses only what the player removes', async ({
  player,
  page,
}) => {
  await player.open('/create-new-world/general', { page: 'menu' })
  const name = page.locator('input').first()
  // The name has 35 characters, more than the field lets anybody type, so it is written to the
  // data instead.
  await page.evaluate(() => {
    window.host.creation.worldCreationData.general.worldName = 'Race through the Red Canyon, part 2'
  })
  await expect(name).toHaveValue(/part 2/)
  await name.locator('..').click()
  await expect(name).toBeFocused()
  // Backspace removes the 2 and leaves 34 characters, the last of them a space. That is still too
  // long for the 3 to be accepted, but the rest must not be cut down to the limit.
  await player.keys('End', 'Backspace', '3')
  await expect(name).toHaveValue('Race through the Red Canyon, part ')
  expect(
    await page.evaluate(() => window.host.creation.worldCreationData.general.worldName),
  ).toHaveLength(34)
})

test.describe('by touch', () => {
  test.use({ hasTouch: true })

  test('the first world starts with the question how to steer', async ({ player }) => {
    await player.open('/create-new-world', { page: 'menu', situation: 'phone,touch-question' })
    const create = player.control('Create').first()
    await create.waitFor()
    await player.read()
    await create.tap()
    await expect.poll(() => player.path).toBe('/touch-control-selection')
    // The question comes before the creation: no world has been asked for yet, and only the answer
    // below lets it go on.
    expect(await player.heard('create-world')).toEqual([])
    await player.control('Play this way').tap()
    await expect.poll(() => player.path).toBe('/running/My%20World')
  })
})

test.describe('on a phone held sideways', () => {
  test.use({ hasTouch: true, viewport: { width: 800, height: 360 } })

  test('a dropdown at the lower edge shows all of its menu before it takes a choice', async ({
    player,
    page,
  }) => {
    await player.open('/create-new-world/general', { page: 'menu', situation: 'phone,still' })
    const difficulty = () =>
      page.evaluate(() => window.host.creation.worldCreationData.general.difficulty)
    await player.read()
    // Measured once, before the menu opens, so that all three taps hit the same spot of the
    // screen, whatever has appeared there by then.
    const { x, y } = (await player.control('Normal').first().boundingBox())!
    const tap = () => page.touchscreen.tap(x + 100, y + 20)
    const before = await difficulty()
    await tap()
    await page.waitForTimeout(100)
    // This tap comes 100 ms after the first and falls where the menu has just opened. It must not
    // choose anything; the third tap, made after the menu has been seen whole, must.
    await tap()
    await expect(player.control(/^Hard$/)).toBeInViewport({ ratio: 1 })
    await player.read()
    expect(await difficulty()).toBe(before)
    await tap()
    await expect.poll(difficulty).not.toBe(before)
  })

  test('a notice that moves the settings leads no tap to another one', async ({ player, page }) => {
    await player.open('/create-new-world/advanced', { page: 'menu', situation: 'phone,still' })
    const isFlat = () =>
      page.evaluate(() => window.host.creation.worldCreationData.advanced.useFlatWorld)
    await player.read()
    // Both places are taken before the first tap, because the notice that it brings moves the
    // settings away from them.
    const boxes = await Promise.all(
      [/^Flat world/, /^Starting map/].map((name) => player.control(name).boundingBox()),
    )
    for (const box of boxes) {
      await page.touchscreen.tap(box!.x + 100, box!.y + 20)
      await page.waitForTimeout(100)
    }
    await expect(page.getByText('Achievements are off in this world.')).toBeVisible()
    await player.read()
    // The first tap switched the flat world on. The second, aimed at the old place of the starting
    // map, must not have switched it off again.
    expect(await isFlat()).toBe(true)
  })

  test('a setting keeps the focus when the phone is turned', async ({ player, page }) => {
    await player.open('/create-new-world/general', { page: 'menu', situation: 'phone,still' })
    await player.pad('RIGHT', 'DOWN')
    await expect(player.focused).toHaveText('Survival')
    // Upright, only one of the two modes is visible, and sideways both are. The focus has to stay
    // on Survival through both turns.
    for (const [width, height, count] of [
      [360, 800, 1],
      [800, 360, 2],
    ]) {
      await page.setViewportSize({ width, height })
      await expect(player.control(/^(Survival|Creative)$/).filter({ visible: true })).toHaveCount(
        count,
      )
      await expect(player.focused).toHaveText('Survival')
    }
  })
})

test('changed settings are lost only once the player has agreed', async ({ player, page }) => {
  await player.open('/settings', { page: 'menu', situation: 'console,still' })
  await player.set('push:/create-new-world')
  await expect(player.focused).toHaveText('Create')
  await page.evaluate(() => {
    window.host.creation.worldCreationData.general.worldName = 'Mill on the Hill'
  })
  await player.pad('B')
  await expect(player.focused).toHaveText('Keep editing')
  // In the question, B means the same as "Keep editing": it closes the question and gives the
  // focus back to Create. Leaving takes another B, then DOWN to the other answer and A.
  await player.pad('B')
  await expect(player.focused).toHaveText('Create')
  await player.pad('B', 'DOWN')
  await player.read()
  await player.pad('A')
  await expect.poll(() => player.path).toBe('/settings')
})

test('a hardcore world is created once the player knows what that means', async ({
  player,
  page,
}) => {
  // Ends with A on Create in a hardcore world. The test runs it twice to compare what follows the
  // first time and the second.
  const begin = async () => {
    await player.open('/create-new-world', { page: 'menu', situation: 'console,still' })
    await expect(player.focused).toHaveText('Create')
    await page.evaluate(() => {
      window.host.creation.worldCreationData.general.isHardcore = true
    })
    await player.pad('A')
  }
  await begin()
  await expect(player.focused).toHaveText('Create world')
  await player.pad('B')
  await expect(player.focused).toHaveText('Create')
  expect(await player.path).toBe('/create-new-world/general')
  // The first A brings the question back with the focus on "Create world". UP and A press what
  // stands above that button, and DOWN and A then confirm.
  await player.pad('A', 'UP', 'A', 'DOWN', 'A')
  await expect.poll(() => player.path).toBe('/running/My%20World')
  await begin()
  // Nothing is pressed after `begin` this time: the question stays away, even though the page has
  // been opened again.
  await expect.poll(() => player.path).toBe('/running/My%20World')
})

test('the settings stay when a world cannot be created', async ({ player, page }) => {
  await player.open('/create-new-world', {
    page: 'menu',
    situation: 'console,still,fail:createWorld,fail:createOnVantals:3',
  })
  await expect(player.focused).toHaveText('Create')
  // The first A in each round tries to create and the second closes the message. DOWN then moves
  // on to the next way to create, which fails for the other reason.
  for (const reason of ['No room for another world', 'You play on your own platform only']) {
    await player.pad('A')
    await expect(page.getByText(reason)).toBeVisible()
    await player.read()
    await player.pad('A')
    await expect(page.getByText(reason)).toBeHidden()
    await player.pad('DOWN')
  }
  expect(await player.path).toBe('/create-new-world/general')
})

/** Its first words tell that it is there. */
async function openTab(player: Player, tab: string, words: string) {
  // Left goes from the settings to the column with the tabs. Walking up to Create first gives a
  // known start, so the way down meets the tab wherever the focus was. The last key leads back
  // into the settings, where callers go on with ArrowDown.
  await player.keys('ArrowLeft')
  await player.goTo(/^Create/, 'ArrowUp')
  await player.goTo(tab, 'ArrowDown')
  await player.keys('Enter')
  await player.page.getByText(words).waitFor()
  await player.keys('ArrowRight')
}

/**
 * Gives the string "undefined" while nothing has been said, so that a poll can go on comparing
 * text instead of failing.
 */
const lastWords = async (player: Player) => String((await player.heard('speech')).at(-1)?.text)

test('a hardcore world is hard and without cheats, and forgets no setting', async ({ player }) => {
  await player.open('/create-new-world', { page: 'menu' })
  await player.control('Hardcore').waitFor()
  await player.keys('ArrowRight')
  const isHard = player.page.getByText('Monsters do great harm')

  // Cheats are switched on before Hardcore, because only a setting that has been changed can show
  // later whether it was kept.
  await openTab(player, 'Cheats', 'Commands and the rules')
  await player.goTo(/^Cheats/, 'ArrowDown')
  await player.keys('Enter')
  await openTab(player, 'General', 'World name')
  await player.goTo(/^Hardcore/, 'ArrowDown')
  await expect(isHard).toHaveCount(0)
  await player.keys('Enter')
  await expect(isHard).toBeVisible()

  await openTab(player, 'Cheats', 'Commands and the rules')
  await player.goTo(/^Cheats/, 'ArrowDown')
  await expect.poll(() => lastWords(player)).toContain('Cheats . Switch . Disabled . Off')

  await openTab(player, 'General', 'World name')
  await player.goTo(/^Hardcore/, 'ArrowDown')
  await player.keys('Enter')
  await expect(isHard).toHaveCount(0)
  await openTab(player, 'Cheats', 'Commands and the rules')
  await player.goTo(/^Cheats/, 'ArrowDown')
  // Cheats were pressed just once, at the start. Hardcore shows them as off and disabled without
  // overwriting that choice, so they are on again when it goes.
  await expect.poll(() => lastWords(player)).toContain('Cheats . Switch . On')
})

test('the first experiment waits for an answer, and then costs the achievements', async ({
  player,
}) => {
  await player.open('/create-new-world/experimental', { page: 'menu' })
  const { page } = player
  const noAchievements = page.getByText('Achievements are off in this world.')
  for (const [answer, count] of [
    ['Leave it off', 0],
    ['Switch it on', 1],
  ] as const) {
    await player.control('Windmills').click()
    await expect(page.getByText('Switch on an experiment?')).toBeVisible()
    // Puts equal copies in place of the list and its features while the question is open. An
    // answer that changed the old objects would have no effect on the data.
    await page.evaluate(() => {
      const data = window.host.creation.worldCreationData
      data.betaFeatures = Array.from(data.betaFeatures, (feature) => ({ ...feature }))
    })
    await player.control(answer).click()
    await expect(page.getByText('Switch on an experiment?')).toHaveCount(0)
    await expect(noAchievements).toHaveCount(count)
  }
  await player.control('Why?').click()
  await expect(page.getByText('An experiment is on')).toBeVisible()
  await player.keys('Escape')
  // The notice has just moved them.
  await player.read()

  // With one of them on, the others ask nothing.
  await player.control('Deep Sea').click()
  // Windmills goes off while Deep Sea is still on, so the notice stays. It goes only with the last
  // experiment.
  await player.control('Windmills').click()
  await expect(noAchievements).toHaveCount(1)
  await player.control('Deep Sea').click()
  await expect(noAchievements).toHaveCount(0)
})

test('a pack for one platform and multiplayer are never on together', async ({ player, page }) => {
  await player.open('/create-new-world/multiplayer', { page: 'menu' })
  const multiplayer = player.control('Others can join this world')
  const isMultiplayer = () =>
    page.evaluate(() => window.host.creation.worldCreationData.multiplayer.multiplayerGame)
  // Multiplayer has to be off before the pack is activated below, or the two would be on together
  // from the start.
  await multiplayer.click()
  expect(await isMultiplayer()).toBe(false)
  await page.evaluate(() => window.host.creationPacks.packs.activate('living-light', true))

  await multiplayer.click()
  await player.control('Go back').click()
  expect(await isMultiplayer()).toBe(false)

  await multiplayer.click()
  await player.read()
  // Agreeing does both at once: multiplayer goes on and the pack leaves the active ones. "Go back"
  // above left multiplayer off.
  await player.control('Remove it').click()
  expect(await isMultiplayer()).toBe(true)
  const packs = await page.evaluate(() => window.host.creationPacks.packs.activeTexturePacks)
  expect(packs.map(({ id }) => id)).not.toContain('living-light')
})

for (const [situation, shown, hidden] of [
  ['console', ['Who can join', 'Visible on the local network'], ['Sign in']],
  ['playstation', ['Who can join'], ['Sign in', 'Visible on the local network']],
  ['playstation,signed-out', ['Sign in'], ['Who can join', 'Visible on the local network']],
] as const) {
  test(`with ${situation}, a world offers the networks that there are`, async ({ player }) => {
    await player.open('/create-new-world/multiplayer', { page: 'menu', situation })
    const text = (text: string) => player.page.getByText(text, { exact: true })
    // Waits for a setting that all three situations have. Without it, a title could count as
    // hidden merely because the page was not there yet.
    await expect(text('Friendly fire')).toBeVisible()
    for (const title of shown) await expect(text(title)).toBeVisible()
    for (const title of hidden) await expect(text(title)).toHaveCount(0)
  })
}

test('a stored world gives away its seed, and corrects its respawn radius', async ({ player }) => {
  await player.open('/edit-world/mossy-vale', { page: 'menu' })
  await player.control('Advanced').click()
  await player.page.getByText('Copy', { exact: true }).click()
  expect(await player.heard('notice')).toMatchObject([{ text: 'The seed has been copied' }])

  const radius = player.page.locator('input[type=number]:visible')
  // 200 is brought down to 128. -3 becomes 10, which is not a lower limit, since 007 is accepted
  // as it was typed.
  for (const [typed, corrected] of [
    ['200', '128'],
    ['-3', '10'],
    ['007', '007'],
  ]) {
    await radius.locator('..').click()
    await radius.fill(typed)
    await player.keys('Enter')
    await expect(radius).toHaveValue(corrected)
  }
})
