/*
 * Creates, edits and exports worlds through the full form and the quick one, by pad, mouse and
 * touch, with a game that may answer late, fail or not at all. The tests press more often than
 * needed, leave, or try again, and then compare the path with the game's log and its list of
 * worlds, so that one wish makes one world. A first group runs twice, with prompt and with slow
 * answers. Screens are mostly pushed on top of another one, which gives B, Escape and `history.go`
 * somewhere to return to.
 */
import type { Locator } from '@playwright/test'
import { expect, test } from './player'

/** A key before the field has the focus would press a button. */
async function addText(field: Locator, text: string) {
  // What lies around the text takes the click, once it has come to rest.
  await field.locator('..').click()
  // Typing waits for the focus to arrive, and the last check below waits for it to leave, so the
  // caller's next key no longer goes into the field.
  await expect(field).toBeFocused()
  await field.page().keyboard.press('End')
  await field.page().keyboard.type(text)
  await field.page().keyboard.press('Enter')
  await expect(field).not.toBeFocused()
}

// Late answers find out what a screen does while it knows nothing yet.
for (const late of [0, 300]) {
  test.describe(`with answers ${late} ms late`, () => {
    test('a gamepad names a world, makes it creative and creates it once', async ({
      player,
      page,
    }) => {
      await player.open('/play/all', { page: 'menu', situation: 'console,still', late })
      await player.set('push:/create-new-world')
      await expect(player.focused).toHaveText('Create')
      await player.pad('RIGHT')
      // The menu is there before the fields, and a press on their spinner does nothing.
      await expect(player.focused).toHaveText('My World')
      await player.pad('A')
      await expect(page.locator('input:visible')).toBeFocused()
      await page.keyboard.type('Mill on the Hill')
      await player.keys('Enter')
      await player.pad('DOWN')
      await player.goTo('Creative', 'RIGHT')
      await player.pad('A')
      await player.pad('LEFT', 'LEFT')
      await player.goTo('Advanced', 'DOWN')
      await player.pad('A')
      await expect(page.getByText('Worlds with the same seed')).toBeVisible()
      await player.goTo('Create', 'UP')
      // Empties the log of creations, so that the count further down starts with the presses that
      // follow.
      await player.heard('create-world')
      // Until the page hears that the world is open.
      for (let presses = 0; presses < 8; presses++) await player.pad('A')

      await expect.poll(() => player.path).toBe('/running/Mill%20on%20the%20Hill')
      // Eight presses may lead to one request, sent with the name as it was typed.
      expect(await player.heard('create-world')).toEqual([
        { kind: 'create-world', worldName: 'Mill on the Hill' },
      ])
      expect(
        await page.evaluate(() => {
          const { history, worlds } = window.host
          const { name, gameMode } = worlds.local.localWorlds[0]
          // Three screens are the list of worlds, the form and the running world. A repeated press
          // that pushed another screen would make it four.
          return { name, gameMode, screens: history.list.length }
        }),
      ).toEqual({ name: 'Mill on the Hill', gameMode: 1, screens: 3 })
    })

    test('a world is created here or on a hosted server, not both', async ({ player, page }) => {
      await player.open('/play/all', { page: 'menu', situation: 'preview,still', late })
      await player.set('push:/create-new-world/general')
      await expect(player.control('Create on a hosted server')).toBeVisible()
      // Both within one task, or the screen would be gone where the game answers soon.
      await page.evaluate(() => {
        const buttons = [...document.querySelectorAll<HTMLElement>('[data-focusable-id]')]
        for (const label of ['Create on a hosted server', 'Create']) {
          // The hosted server is clicked first and wins; the click on “Create” in the same task
          // must have no effect.
          buttons.find(({ innerText }) => innerText.trim() === label)?.click()
        }
      })
      await expect.poll(() => player.path).toMatch('/vantals-choose-vantal/')
      // An empty log proves that no local world was made beside the hosted one.
      expect(await player.heard('create-world')).toEqual([])
    })

    test('a mouse picks a seed by its picture, which goes once the seed is another', async ({
      player,
      page,
    }) => {
      await player.open('/play/all', { page: 'menu', situation: 'still', late })
      await player.set('push:/create-new-world/advanced')
      await player.control('Browse').click()
      await player.control('White Silence').click()
      const seed = page.locator('input:visible').first()
      await expect(seed).toHaveValue('-55120')
      const picture = () => page.evaluate(() => window.host.creation.worldPreviewImagePath !== '')
      expect(await picture()).toBe(true)
      await addText(seed, '7')
      // The picture belonged to seed -55120. With 7 added the seed is -551207, so the picture has
      // to go.
      await expect.poll(picture).toBe(false)

      await player.keys('Escape')
      await player.control('Keep editing').click()
      // Choosing to keep editing must leave both the changed seed and the screen as they were.
      await expect(seed).toHaveValue('-551207')
      expect(await player.path).toBe('/create-new-world/advanced')
    })

    test('a world is exported as it is stored, once the player has chosen a file', async ({
      player,
      page,
    }) => {
      await player.open('/play/all', { page: 'menu', situation: 'still', late })
      await player.set('push:/edit-world/mossy-vale')
      const name = page.locator('input:visible')
      await expect(name).toHaveValue('Mossy Vale')
      // This change is not saved. It is there to show that the export takes the stored world and
      // not the edited form.
      await addText(name, ' after the Flood')
      await player.control('Export world').click()
      await player.read()
      await player.control('Don’t save').click()
      await player.control('Clear player data').click()

      // The first time the player closes the game's own dialog without a choice.
      await player.set('fail:exportWorld:10')
      // The label “Export” is also the beginning of “Export world”, so the filter asks for exactly
      // this text.
      const exportButton = player.control('Export').filter({ hasText: /^Export$/ })
      await exportButton.click()
      const status = () => page.evaluate(() => window.host.worldOperations.exportWorldStatus)
      // The status is 0 both before and after an export. Seeing it above 0 first makes sure that
      // the next 0 means the end.
      await expect.poll(status).toBeGreaterThan(0)
      await expect.poll(status).toBe(0)
      // Closing the dialog without a choice must not claim that a file was written.
      expect(await player.heard('notice')).toEqual([])

      await exportButton.click()
      await expect.poll(() => player.path).toBe('/edit-world/mossy-vale/general')
      expect(
        await page.evaluate(() =>
          window.host.log
            .filter(({ kind }) => kind === 'exportWorld' || kind === 'notice')
            .map(({ worldId, flags, text }) => text ?? { worldId, flags }),
        ),
      ).toEqual([{ worldId: 'mossy-vale', flags: 2 }, 'Your world is in the file'])
      // The name is back to the stored one, without “ after the Flood”.
      await expect(name).toHaveValue('Mossy Vale')
    })

    test('two worlds in a row are made by touch in two taps each', async ({ player, page }) => {
      await player.open('/quick-create-new-world/mode', {
        page: 'menu',
        situation: 'phone,still',
        late,
      })
      for (const [difficulty, id] of [
        ['Normal', 'new-world-1'],
        ['Peaceful', 'new-world-2'],
      ]) {
        await player.control('Survival').click()
        await player.control(difficulty).waitFor()
        // The two rounds differ in difficulty and expect different ids, so the second may not
        // reopen the first world.
        await player.read()
        await player.control(difficulty).click()
        await expect.poll(() => player.path).toBe(`/running/${id}`)
        // Two steps back pass over the choice of difficulty and end at the choice of mode.
        await page.evaluate(() => window.host.history.go(-2))
        await expect.poll(() => player.path).toBe('/quick-create-new-world/mode')
      }
    })
  })
}

test('whoever waits in vain for a new world can leave, and create it again', async ({ player }) => {
  await player.open('/play/all', { page: 'menu', situation: 'still,lost:createWorld' })
  await player.set('push:/create-new-world/general')
  const create = async () => {
    await player.control(/^Create$/).waitFor()
    await player.read()
    await player.control(/^Create$/).click()
  }
  await create()
  // Leaving is not possible at once, so Escape is repeated about twice a second until the path
  // shows the list of worlds.
  await expect(async () => {
    await player.keys('Escape')
    await player.page.waitForTimeout(500)
    expect(await player.path).toBe('/play/all')
  }).toPass({ intervals: [500] })
  await player.set('push:/create-new-world/general')
  await create()
  await expect.poll(() => player.path).toBe('/running/My%20World')
  // The first request got lost and the second was answered; both are in the log, as nothing has
  // emptied it in between.
  expect(await player.heard('create-world')).toHaveLength(2)
})

test.describe('by touch', () => {
  // Playwright refuses `tap` in a context without touch.
  test.use({ hasTouch: true })

  test('the question about touch controls makes one world, however slow the game is', async ({
    player,
    page,
  }) => {
    const situation = 'phone,still,touch-question,lost:createWorld'
    await player.open('/create-new-world/general', { page: 'menu', situation })
    await player.control(/^Create$/).waitFor()
    await player.read()
    await player.control(/^Create$/).tap()
    const answer = player.control('Play this way')
    await answer.tap()
    // Reading the log also empties it, so the check after the second tap sees new requests alone.
    await expect.poll(() => player.heard('create-world')).toHaveLength(1)
    // Whoever only wanted to leave may try again by now.
    await page.waitForTimeout(5500)
    await answer.tap()
    await page.waitForTimeout(500)
    expect(await player.path).toBe('/touch-control-selection')
    // The second tap came while the first request was still unanswered, and must not have sent
    // another.
    expect(await player.heard('create-world')).toEqual([])
    // The player is not held here: B leads back to the form although the game never answered.
    await player.pad('B')
    await expect.poll(() => player.path).toBe('/create-new-world/general')
  })

  test('a quick creation asks for the touch controls once, then makes the chosen world', async ({
    player,
    page,
  }) => {
    const situation = 'phone,still,touch-question'
    await player.open('/quick-create-new-world/mode', { page: 'menu', situation })
    await player.control('Creative').tap()
    await player.control('Crosshair').tap()
    // The chosen mode travels in the path as 1, the same value that the finished world has below.
    expect(await player.path).toMatch(/^\/quick-create-new-world\/1\/\d\/touch-control-selection$/)
    await player.control('Play this way').tap()
    await expect.poll(() => player.path).toBe('/running/new-world-1')
    expect(
      await page.evaluate(() => {
        const { options, worlds } = window.host
        return [options.general.touchControlScheme, worlds.local.localWorlds[0].gameMode]
      }),
    ).toEqual([1, 1])

    // The second creation goes straight from the mode to the world, because the touch controls
    // have been chosen by now.
    await page.evaluate(() => window.host.history.go(-2))
    await player.control('Creative').tap()
    await expect.poll(() => player.path).toBe('/running/new-world-2')
  })
})

test('a quick creation that does not start is tried again with the same world', async ({
  player,
  page,
}) => {
  await player.open('/quick-create-new-world/mode', { page: 'menu', situation: 'still' })
  // The world is created but does not start the first time.
  await player.set('fail:startLocalWorld:1')
  await player.control('Creative').click()
  await player.control('Close').waitFor()
  await player.read()
  await player.control('Close').click()
  // The new choice goes to the world that is there already: it keeps the id `new-world-1` and gets
  // mode 0 instead of a second world appearing beside it.
  await player.control('Survival').click()
  await player.control(/^Hard/).click()
  await expect.poll(() => player.path).toBe('/running/new-world-1')
  const created = () =>
    page.evaluate(() =>
      Array.from(window.host.worlds.local.localWorlds)
        .filter(({ id }) => id.startsWith('new-world'))
        .map(({ id, gameMode }) => `${id} ${gameMode}`),
    )
  expect(await created()).toEqual(['new-world-1 0'])

  await page.evaluate(() => window.host.history.go(-2))
  await player.control('Creative').click()
  await expect.poll(() => player.path).toBe('/running/new-world-2')
  // Once a world has started, the next creation makes another. The newer one stands first in the
  // list.
  expect(await created()).toEqual(['new-world-2 1', 'new-world-1 0'])
})

test('a quick creation that the game asks to sign in for makes one world', async ({ player }) => {
  await player.open('/quick-create-new-world/mode', { page: 'menu', situation: 'still' })
  await player.set('fail:startLocalWorld')
  await player.control('Creative').click()
  await player.control('Close').waitFor()
  // The request to sign in arrives while the message about the failed start is still open.
  await player.set('push:/first-time-sign-in')
  await expect(player.control('Sign in')).toBeVisible()
  await player.pad('B')
  await player.read()
  await player.control('Creative').click()
  await expect.poll(() => player.path).toBe('/running/new-world-1')
  // No world was closed along the way, and the id ending in 1 shows that the second attempt made
  // no further world.
  expect(await player.heard('close-world')).toEqual([])
})

test('an announcement interrupts a quick creation only until it is closed', async ({ player }) => {
  // Saving takes a while here, so the announcement appears in the middle of the creation.
  await player.open('/quick-create-new-world/mode', {
    page: 'menu',
    situation: 'still,late:saveLocalWorld',
  })
  await player.control('Creative').click()
  await player.set('push:/announcement-modal/otters')
  await player.control('Continue').waitFor()
  await player.read()
  await player.control('Continue').click()
  expect(await player.path).toBe('/quick-create-new-world/mode')
  // Nothing is pressed after “Continue”: the creation has to go on by itself.
  await expect.poll(() => player.path).toBe('/running/new-world-1')
})

// Each row gives the screen to open, the button to press and a part of the path it must lead to.
for (const [path, label, end] of [
  ['/create-new-world/general', 'Create', '/running/'],
  ['/create-new-world/general', 'Create on a hosted server', '/vantals-choose-vantal/'],
  ['/create-new-world/resource-packs/available', 'Get more packs', '/marketplace'],
  ['/edit-world/mossy-vale/general', 'Play', '/running/'],
]) {
  test(`“${label}” doesn’t wait for telemetry`, async ({ player, page }) => {
    // Telemetry gets no answer in this situation. A button that waited for it would never change
    // the path.
    await player.open(path, {
      page: 'menu',
      situation: 'silent,unanswered:vanilla.telemetry',
    })
    // The exact match keeps “Create” from finding “Create on a hosted server”.
    const button = page.getByText(label, { exact: true }).first()
    await button.waitFor()
    await player.read()
    await button.click()
    await expect.poll(() => player.path).toContain(end)
  })
}
