/*
 * Plays through the settings of a world in a browser, from the list at /play/all or straight from
 * a link, with a game that can be told to answer late, to fail or not to answer. A test opens a
 * page, steers the game through `player.set`, acts by mouse, keyboard or pad, and then compares
 * the path, the visible texts and the notices. The order matters: a delay or failure has to be set
 * before the click that is to meet it, and notices are used up by reading them. Most journeys end
 * by looking at the name of the world, since that shows whether a change was kept or dropped.
 */
import { expect, test, type PadButton, type Player } from './player'

/**
 * `situation` takes several words separated by commas, such as 'console,still'. Whoever passes
 * nothing gets 'still' and no delay.
 */
const open = (player: Player, path: string, situation = 'still', late = 0) =>
  player.open(path, { page: 'menu', situation, late })

/**
 * The result is both pushed as an address and compared with `player.path`, so it has to be written
 * exactly as the page writes it: `settingsOf('mossy-vale')` gives /edit-world/mossy-vale/general.
 * Only the world is escaped. A tab may hold a slash, as in 'resource-packs/available'.
 */
const settingsOf = (world: string, tab = 'general') =>
  `/edit-world/${encodeURIComponent(world)}/${tab}`

/**
 * Reading uses the notices up: the next call answers only what has come since. That is why a test
 * can expect exactly one notice after each step, and why an empty list means that nothing has been
 * told since the last look.
 */
const notices = async (player: Player) => (await player.heard('notice')).map(({ text }) => text)

/** A text of the screen in front. Those below it are hidden, and the last one lies on top. */
const text = ({ page }: Player, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last()

/**
 * Found by its place alone, so an input that became visible above the name would be taken for it.
 */
const nameField = ({ page }: Player) => page.locator('input:visible').first()

/**
 * The click goes to the element around the input, which is what starts the typing. `fill` then
 * replaces the whole name instead of adding to it, and Enter ends the typing, so that the next
 * click or key finds the page and not the field.
 */
async function rename(player: Player, name: string) {
  await nameField(player).locator('..').click()
  await nameField(player).fill(name)
  await player.keys('Enter')
}

/** The arrow in the corner has no text. */
const pressBack = ({ page }: Player) => page.mouse.click(24, 28)

// The whole group runs twice, so none of its tests may count on an answer being there at once, nor
// on a loading screen being seen for long.
for (const late of [0, 300]) {
  test.describe(`answers ${late} ms late`, () => {
    test('a world is changed, saved and found as it was left', async ({ player, page }) => {
      await open(player, '/play/all', 'still', late)
      const edit = async (world: string) => {
        await text(player, world).hover()
        await page.getByText('Edit', { exact: true }).filter({ visible: true }).first().click()
        // Shows that the settings are open and filled before anything is changed. On the second
        // call it also proves that the new name has come back from the game.
        await expect(nameField(player)).toHaveValue(world)
      }
      await edit('Mossy Vale')
      await rename(player, 'Mossy Hollow')
      await text(player, 'Creative').click()
      await pressBack(player)
      // Only the saving is slowed, and only now, so that the screen that tells of it can be seen
      // before the list returns.
      await player.set('late:saveLocalWorld')
      await text(player, 'Save').click()
      await expect(text(player, 'Saving your world')).toBeVisible()
      await expect(text(player, 'Mossy Hollow')).toBeVisible()
      await expect.poll(() => player.path).toBe('/play/all')
      expect(await notices(player)).toEqual(['"Mossy Hollow" is saved'])

      await edit('Mossy Hollow')
      // The description belongs to the mode chosen before the saving, so the mode has been kept
      // along with the name.
      await expect(text(player, /^Build whatever you like/)).toBeVisible()
    })

    test('a pack that is not on the device is fetched, once the player agrees', async ({
      player,
    }) => {
      await open(player, settingsOf('mossy-vale', 'resource-packs/available'), 'still', late)
      await expect(text(player, /^Your packs/)).toBeVisible()
      await player.keys('ArrowRight')
      await player.goTo(/^Your packs/, 'ArrowDown')
      await player.keys('Enter')
      // Until the section has opened, the next one is nearer.
      await player.control('Wings of the North').scrollIntoViewIfNeeded()
      await player.goTo('Wings of the North', 'ArrowDown')
      await player.keys('ArrowRight', 'Enter')
      await expect(text(player, 'Download: 112.0 MB')).toBeVisible()
      // Looking at the size commits to nothing: after Escape the focus is on “Activate”, and the
      // download still has to be agreed to.
      await player.keys('Escape')
      await expect(player.focused).toHaveText('Activate')
      await player.keys('Enter')
      await expect(player.focused).toHaveText('Download and activate')
      await player.keys('Enter')
      await expect(text(player, 'Downloading')).toBeVisible()
      // Escape calls the download off. The message goes and no notice follows, so the pack has not
      // become active by the back door.
      await player.keys('Escape')
      await expect(text(player, 'Downloading')).toHaveCount(0)
      expect(await notices(player)).toEqual([])

      await player.set('late:downloadPacks')
      // After a download that was called off the button asks for consent again; the first “yes” is
      // not remembered.
      await player.keys('Enter')
      await expect(player.focused).toHaveText('Download and activate')
      await player.keys('Enter')
      // Unpacking begins only after the slowed download, hence the longer limit of ten seconds.
      await expect(text(player, /^Unpacking/)).toBeVisible({ timeout: 10_000 })
      // An active pack leaves the list of available ones. `text` compares whole strings, so the
      // notice “Wings of the North is active now” is not counted here.
      await expect(text(player, 'Wings of the North')).toHaveCount(0)
      expect(await notices(player)).toEqual(['Wings of the North is active now'])
    })

    test('an old world is freed of its end, copied and deleted', async ({ player }) => {
      await open(player, '/play/all', 'console,still', late)
      // Opens the settings afresh, goes down to `label` and presses A. Buttons in `further` are
      // pressed in between and move the focus on from there: `choose('Delete world', 'LEFT')` ends
      // on the button to the left of “Delete world”, which is the one that copies.
      const choose = async (label: string, ...further: PadButton[]) => {
        // Each round has to begin on the list. Without this wait the settings could be pushed
        // while the screen before is still leaving.
        await expect(text(player, 'Create new world')).toBeVisible()
        await player.set(`push:${settingsOf('old-harbour')}`)
        await expect(player.focused).toHaveText('Play')
        await player.pad('RIGHT')
        await player.goTo(label, 'DOWN')
        await player.read()
        await player.pad(...further, 'A')
      }
      await choose('Make it infinite')
      await player.pad('B')
      await player.read()
      await player.pad('A')
      await expect(text(player, 'Taking the end away')).toBeVisible()
      // A world without an end can't be freed of it twice, so the choice itself has to disappear.
      await expect(text(player, 'Make it infinite')).toHaveCount(0)
      expect(await notices(player)).toEqual(['Your world has no end any more'])
      await player.read()
      // Leads back to the list, where the next `choose` expects to begin.
      await player.pad('B')

      await choose('Delete world', 'LEFT')
      await expect(text(player, 'Copying Old Harbour')).toBeVisible()
      await expect(text(player, 'Old Harbour (copy)')).toBeVisible()
      expect(await notices(player)).toEqual(['"Old Harbour" is copied'])

      await choose('Delete world')
      // The harmless answer has the focus first, so a hasty second A deletes nothing. It takes
      // DOWN to reach the other one.
      await expect(player.focused).toHaveText('Keep it')
      await player.read()
      await player.pad('DOWN', 'A')
      await expect.poll(() => player.path).toBe('/play/all')
      // “Old Harbour (copy)” doesn't match here, as the whole text is compared. Deleting the
      // original must leave the copy alone, which the next line checks.
      await expect(text(player, 'Old Harbour')).toHaveCount(0)
      await expect(text(player, 'Old Harbour (copy)')).toBeVisible()
    })
  })
}

/** Each of them saves first, and nothing of it may happen to a world that was not saved. */
for (const action of ['Play', 'Copy world', 'Export world', 'back']) {
  test(`with a full disk nothing is lost, and nothing follows "${action}"`, async ({ player }) => {
    await open(player, '/play/all')
    await player.set(`push:${settingsOf('mossy-vale')}`)
    await rename(player, 'Mossy Hollow')
    // Set once the name is changed and before the action, because each of the four has to run into
    // the saving that fails.
    await player.set('fail:saveLocalWorld:4')
    // Throws away what has been told so far, so that the empty list expected below speaks of the
    // action alone.
    await player.heard('notice')
    if (action === 'back') await pressBack(player)
    else await text(player, action).click()
    // “Play” saves without a question. The other three ask first, and the failure comes only after
    // “Save”.
    if (action !== 'Play') await text(player, 'Save').click()
    await expect(text(player, 'Your device is full')).toBeVisible()
    await player.read()
    await player.keys('Escape')
    await expect(text(player, 'Your device is full')).toHaveCount(0)
    // Still the settings: no game has started, no export has opened and the list has not come
    // back.
    expect(await player.path).toBe(settingsOf('mossy-vale'))
    expect(await notices(player)).toEqual([])
    // The typed name is still in the field, so the player can make room and try again.
    await expect(nameField(player)).toHaveValue('Mossy Hollow')

    // Leaving without saving shows what the game has stored: the list still has the old name, so
    // the failed saving has changed nothing there.
    await pressBack(player)
    await player.read()
    await text(player, 'Don’t save').click()
    await expect(text(player, 'Mossy Vale')).toBeVisible()
  })
}

test('a name that is refused starts nothing, and the world keeps the one it had', async ({
  player,
}) => {
  await open(player, '/play/all')
  await player.set(`push:${settingsOf('mossy-vale')}`)
  // Not `rename`, which would end with Enter. Here “Play” is clicked while the name is still being
  // typed, and it must be checked all the same.
  await nameField(player).locator('..').click()
  await nameField(player).fill('Darn Vale')
  await text(player, 'Play').click()
  await expect(text(player, 'Not these words, please')).toBeVisible()
  await player.keys('Escape')
  // Once the message is closed exactly one element has the focus again; with none, a player with
  // keys or a pad would be stuck.
  await expect(player.focused).toHaveCount(1)
  expect(await player.path).toBe(settingsOf('mossy-vale'))
  expect(await notices(player)).toEqual([])

  await pressBack(player)
  await player.read()
  await text(player, 'Don’t save').click()
  await expect(text(player, 'Mossy Vale')).toBeVisible()
})

test('a game that is silent about earlier answers keeps nobody from a world', async ({
  player,
}) => {
  // This one question stays without an answer for as long as the page is open. Both ways into a
  // game are tried with it, a stored world and a new one.
  const silence = 'still,unanswered:vanilla.notificationOptions'
  await open(player, settingsOf('mossy-vale'), silence)
  await text(player, 'Play').waitFor()
  await player.read()
  await text(player, 'Play').click()
  await expect.poll(() => player.path).toBe('/running/mossy-vale')
  await open(player, '/create-new-world/general', silence)
  await text(player, 'Create').waitFor()
  await player.read()
  await text(player, 'Create').click()
  // The path of a new world isn't known beforehand, so it is enough that it contains /running/.
  await expect.poll(() => player.path).toMatch('/running/')
})

test('where hosted servers never answer, there is still a way back from a world', async ({
  player,
}) => {
  const situation = 'still,unanswered:vanilla.VantalWorldUploaderFacet'
  await open(player, '/play/all', situation)
  // The three ways share one page. Each round pushes the settings again and has to end on the
  // list, where the next one begins.
  for (const back of [
    () => pressBack(player),
    () => player.pad('B'),
    () => player.keys('Escape'),
  ]) {
    await player.set(`push:${settingsOf('mossy-vale')}`)
    await expect(nameField(player)).toHaveValue('Mossy Vale')
    await back()
    await expect.poll(() => player.path).toBe('/play/all')
  }
})

test('a world that can’t be loaded again for its export is told of once', async ({ player }) => {
  await open(player, '/play/all', 'still', 300)
  await player.set(`push:${settingsOf('mossy-vale')}`)
  await rename(player, 'Mossy Hollow')
  // Set after the settings have opened, so that their own loading succeeds and only the one for
  // the export fails.
  await player.set('fail:loadWorld')
  await text(player, 'Export world').click()
  await player.read()
  // The export needs the world as it is stored, so dropping the changes makes the game load it
  // again. That is the loading that fails.
  await text(player, 'Don’t save').click()
  await expect(text(player, 'That did not work')).toBeVisible()
  await expect.poll(() => player.path).toBe(settingsOf('mossy-vale'))
  await player.read()
  // One Escape has to be enough to reach the list. If the failure were told twice, a second
  // message would be in the way.
  await player.keys('Escape')
  await expect.poll(() => player.path).toBe('/play/all')
  await expect(text(player, 'That did not work')).toHaveCount(0)
})

test('somebody who types goes on when the game sends the language again', async ({
  player,
  page,
}) => {
  await open(player, settingsOf('mossy-vale'))
  await nameField(player).locator('..').click()
  // Puts the cursor behind the name, so that what follows is added to it.
  await page.keyboard.press('End')
  await page.keyboard.type(' one')
  await page.evaluate(() => {
    // Setting the language sends it again while the field is being typed in.
    window.host.locale.locale = 'en_GB'
  })
  await player.settle()
  // Typed without another click: the text arrives only if the field has kept its focus, its cursor
  // and the “ one” from before.
  await page.keyboard.type(' two')
  await expect(nameField(player)).toHaveValue('Mossy Vale one two')
})

// The third value is the path on which the first choice ends. The dots in it stand for the
// slashes, since a dot matches any character.
for (const [first, second, end] of [
  ['Play on a hosted server', 'Copy world', /^.running.4102$/],
  ['Play', 'Copy world', /^.running.mossy-vale$/],
  ['Copy world', 'Play', /^.play.all$/],
] as const) {
  test(`“${second}” right after “${first}” does nothing`, async ({ player, page }) => {
    await open(player, '/play/all', 'still', 300)
    await player.set(`push:${settingsOf('mossy-vale')}`)
    await text(player, 'Copy world').scrollIntoViewIfNeeded()
    // Both places are measured before the first click. A click on a locator would wait until the
    // button can be used again, and the second click would no longer come right after the first.
    const places = [
      await text(player, first).boundingBox(),
      await text(player, second).boundingBox(),
    ]
    for (const place of places) await page.mouse.click(place!.x + 5, place!.y + 5)
    await expect.poll(() => player.path).toMatch(end)
    // Gives a second action the time to show itself; without it the check could pass before a
    // wrong notice arrives.
    await player.settle()
    // A copy is told of once when copying came first. In the other two cases the click on “Copy
    // world” must leave no trace.
    expect(await notices(player)).toEqual(first === 'Copy world' ? ['"Mossy Vale" is copied'] : [])
  })
}

// In order: the words for the title, the page on which it begins, the path on which it has to end,
// and what the player does there. `begin` only starts the work and doesn't wait for its end.
for (const [what, path, end, begin] of [
  [
    'saved to be played',
    settingsOf('mossy-vale'),
    '/running/mossy-vale',
    async (player) => {
      await rename(player, 'Mossy Hollow')
      await text(player, 'Play').click()
    },
  ],
  [
    'saved to be exported',
    settingsOf('mossy-vale'),
    '/export-world/mossy-vale/regular',
    async (player) => {
      await rename(player, 'Mossy Hollow')
      await text(player, 'Export world').click()
      await player.read()
      await text(player, 'Save').click()
    },
  ],
  [
    'saved on the way out',
    settingsOf('mossy-vale'),
    '/play/all',
    async (player) => {
      await rename(player, 'Mossy Hollow')
      await player.keys('Escape')
      await player.read()
      await text(player, 'Save').click()
    },
  ],
  ['copied', settingsOf('mossy-vale'), '/play/all', (player) => text(player, 'Copy world').click()],
  [
    'exported',
    '/export-world/mossy-vale/regular',
    settingsOf('mossy-vale'),
    (player) => text(player, 'Export').click(),
  ],
] satisfies [string, string, string, (player: Player) => Promise<void>][]) {
  test(`whoever answers a notice after a world has been ${what} is led on`, async ({ player }) => {
    await open(player, '/play/all', 'moving')
    await player.set(`push:${settingsOf('mossy-vale')}`)
    await expect(nameField(player)).toHaveValue('Mossy Vale')
    // Only the export begins on another page. It is pushed on top of the settings, so that they
    // lie beneath it when the export leads back.
    if (path !== (await player.path)) await player.set(`push:${path}`)
    await begin(player)
    // The announcement covers the page while the work is still under way, so the work ends behind
    // it.
    await player.set('push:/announcement-modal/otters')
    // The notice tells that the work is done. Only then is the announcement answered, which is the
    // moment at which a way on could get lost.
    await expect.poll(() => notices(player)).toHaveLength(1)
    await player.read()
    await text(player, 'Continue').click()
    // Closing the announcement must lead to where the work was heading, and not merely to the page
    // that lay beneath.
    await expect.poll(() => player.path).toBe(end)
  })
}

test('B twice leads out of an export and its world, however soon the second follows', async ({
  player,
}) => {
  await open(player, '/play/all', 'moving')
  await player.set(`push:${settingsOf('mossy-vale')}`)
  await expect(nameField(player)).toHaveValue('Mossy Vale')
  await player.set('push:/export-world/mossy-vale/regular')
  await expect(text(player, 'Export')).toBeVisible()
  // The first B is for the export and the second for the settings beneath it. If the second were
  // swallowed on the way, the path would stay at the settings.
  await player.twice('B')
  await expect.poll(() => player.path).toBe('/play/all')
})

test('changes that were not to be saved are gone, however soon the player is back', async ({
  player,
}) => {
  await open(player, '/play/all', 'moving')
  const edit = () => player.set(`push:${settingsOf('mossy-vale')}`)
  await edit()
  await rename(player, 'Mossy Hollow')
  await pressBack(player)
  await player.read()
  await text(player, 'Don’t save').click()
  await expect.poll(() => player.path).toBe('/play/all')
  // The page has to hear of it: a way back and forth in one piece of news is none.
  await player.settle()
  await edit()
  // The stored name, though the page was left with “Mossy Hollow” in the field only a moment ago.
  await expect(nameField(player)).toHaveValue('Mossy Vale')
})

test('changes that were not to be saved for an export are not saved by “Play” either', async ({
  player,
  page,
}) => {
  await open(player, '/play/all')
  await player.set(`push:${settingsOf('mossy-vale')}`)
  await rename(player, 'Mossy Hollow')
  // Slows the loading of the stored world, so that the player is back in the settings as early as
  // possible.
  await player.set('late:loadWorld')
  await text(player, 'Export world').click()
  await player.read()
  await text(player, 'Don’t save').click()
  await expect(text(player, 'Export')).toBeVisible()
  await pressBack(player)
  await expect(text(player, 'Export')).toHaveCount(0)
  await text(player, 'Play').waitFor()
  await player.read()
  // “Play” saves what has been changed. If the dropped name were still held as a change, it would
  // be stored now.
  await text(player, 'Play').click()
  await expect.poll(() => player.path).toBe('/running/mossy-vale')
  // Asks the game itself for the names, as the path of the running world is the same with either
  // of them.
  const names = await page.evaluate(() =>
    window.host.worlds.local.localWorlds.map(({ name }) => name),
  )
  expect(names).toContain('Mossy Vale')
})

test('what is changed in a world that took long to load stays changed', async ({
  player,
  page,
}) => {
  await open(player, '/play/all')
  // The game still tells of the world that it has just created, and of the packs of the one before.
  await player.set(`push:${settingsOf('old-harbour')}`)
  await expect(nameField(player)).toHaveValue('Old Harbour')
  await pressBack(player)
  await player.set('push:/quick-create-new-world/mode')
  await text(player, 'Every block there is, and nothing to fear.').click()
  await expect.poll(() => player.path).toBe('/running/new-world-1')
  // Two steps at once, past the running world and the page that created it.
  await page.evaluate(() => window.host.history.go(-2))

  await player.set('late:loadWorld')
  await player.set(`push:${settingsOf('new-world-1')}`)
  // Typed while the slowed loading is still going on. What it brings in the end must not write
  // over the new name.
  await rename(player, 'Mossy Hollow')
  await expect.poll(() => page.evaluate(() => window.host.editor.loadWorldTaskState)).toBe(2)
  await player.settle()
  // A limit of 1 ms leaves no time for another try: the name has to be right at this moment and
  // may not just become right later.
  await expect(nameField(player)).toHaveValue('Mossy Hollow', { timeout: 1 })
})

test('nobody has to wait for a world that takes long to open', async ({ player }) => {
  await open(player, '/play/all', 'console,late:loadWorld')
  await player.set(`push:${settingsOf('mossy-vale')}`)
  // The title is there before the world is, and from then on B has to work.
  await expect(text(player, 'World Settings')).toBeVisible()
  await player.pad('B')
  await expect.poll(() => player.path).toBe('/play/all')
})

test('nobody leaves a world while it is on its way to a hosted server', async ({ player }) => {
  await open(player, '/play/all')
  await player.set(`push:${settingsOf('mossy-vale')}`)
  await player.set('fail:uploadWorldToVantal:7')
  await text(player, 'Play on a hosted server').click()
  // Both are pressed while the world is being sent, and neither may lead out or be kept for later.
  await player.keys('Escape', 'Escape')
  expect(await player.path).toBe(settingsOf('mossy-vale'))
  await expect(text(player, 'You play on your own platform only')).toBeVisible()
  await player.read()
  await player.keys('Escape')
  // The failure was meant for one upload only, so the same button gets through the second time.
  await text(player, 'Play on a hosted server').click()
  await expect.poll(() => player.path).toMatch('/running/')
})

for (const outcome of ['starts', 'fails to start']) {
  test(`a stored world is opened after a quick creation that ${outcome}`, async ({
    player,
    page,
  }) => {
    await open(player, '/play/all')
    // The game keeps the packs of the last one that was open.
    await player.set(`push:${settingsOf('old-harbour')}`)
    await expect(nameField(player)).toHaveValue('Old Harbour')
    await pressBack(player)
    await player.set('push:/quick-create-new-world/mode')
    // Set after the settings of the other world have been visited, so that it meets the quick
    // creation and nothing before it.
    if (outcome === 'fails to start') await player.set('fail:startLocalWorld')
    await text(player, 'Every block there is, and nothing to fear.').click()
    if (outcome === 'fails to start') {
      await text(player, 'Close').waitFor()
      await player.read()
      await text(player, 'Close').click()
    } else {
      await expect.poll(() => player.path).toBe('/running/new-world-1')
      await page.evaluate(() => window.host.history.go(-2))
    }

    await player.set('late:loadWorld')
    await player.set(`push:${settingsOf('mossy-vale')}`)
    await expect(text(player, 'World Settings')).toBeVisible()
    await nameField(player).waitFor()
    // Checked as soon as the field exists and without a second try, so a name left over from
    // another world would be caught even if it were soon replaced.
    await expect(nameField(player)).toHaveValue('Mossy Vale', { timeout: 1 })
  })
}

test('a hosted world can be joined with mobile data for once', async ({ player }) => {
  // Only the first attempt to join fails. The one that “Use mobile data once” starts goes through.
  await open(player, '/play/all', 'still,fail:joinVantalWorld:6')
  await player.set(`push:${settingsOf('mossy-vale')}`)
  await text(player, 'Play on a hosted server').click()
  await text(player, 'Use mobile data once').waitFor()
  await player.read()
  await text(player, 'Use mobile data once').click()
  await expect.poll(() => player.path).toMatch('/running/')
})

test('a link’s pack is announced, also where the game takes notices later', async ({ player }) => {
  await open(player, `${settingsOf('mossy-vale')}?packid=kinder-wolves`, 'still', 300)
  // Exactly one notice, with the name of the pack in words and not the “kinder-wolves” of the
  // link.
  await expect.poll(() => notices(player)).toEqual(['Kinder Wolves is active now'])
})
