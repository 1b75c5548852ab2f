/*
 * Browser tests of the menu, gameplay and kit pages as wholes: the sounds and licence notices that
 * come with them, and how they start, report and follow the history. Through `player` a test opens
 * a page and presses what is on it. Through `window.host` it moves the history from the game's
 * side and reads the log of what the page sent back. The last group runs twice, with answers at
 * once and 300 ms late, so its waits grow with `late`.
 */
import { readFileSync } from 'node:fs'
import { expect, test, type Player } from './player'

const contentful = 'core:telemetry:firstContentfulPaint'
const meaningful = 'core:telemetry:firstMeaningfulPaint'

/** Every event of these names that the page has sent the game so far, oldest first. */
const events = (player: Player, ...names: string[]) =>
  player.page.evaluate(
    (names) => window.host.log.flatMap(({ event }) => names.filter((name) => name === event)),
    names,
  )

/** What the game does by itself, without the page. */
const gameGoesTo = (player: Player, path: string) =>
  player.page.evaluate((path) => window.host.history.push(path, ''), path)

const press = (player: Player, text: string) => player.control(text).click()
const showsScreen = (player: Player, name: string) =>
  expect(player.page.getByText(`This is the ${name} screen`)).toBeVisible()

for (const page of ['menu', 'gameplay'] as const) {
  test(`the ${page} page brings its own sounds`, async ({ player }) => {
    await player.open('/', { page })
    // Pairs each sound's name with whether its first file can be fetched. A page without
    // definitions yields an empty object and fails the comparison below instead of throwing here.
    const sounds = await player.page.evaluate(() =>
      Promise.all(
        Object.entries(window.__globalDevDravikUISoundDefinitions ?? {}).map(
          async ([name, { sounds }]) => [name, (await fetch(sounds[0].name)).ok],
        ),
      ),
    )
    expect(Object.fromEntries(sounds)).toEqual({
      'tokens.vanilla.release': true,
      'tokens.vanilla.snes_pop': true,
      'tokens.vanilla.modal_hide': true,
    })
  })
}

test('both pages bring the notices of all libraries and fonts that they hold', async ({
  request,
}) => {
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8')) as {
    dependencies: Record<string, string>
  }
  for (const page of ['menu', 'gameplay']) {
    const notices = await (await request.get(`/${page}/licences.txt`)).text()
    // The version is looked for just as package.json writes it, range sign included.
    for (const [name, version] of Object.entries(dependencies)) {
      expect(notices).toContain(`=== ${name} ${version} ===`)
    }
    expect(notices).toContain('Copyright (c) Facebook, Inc.')
    expect(notices).toContain('SIL OPEN FONT LICENSE Version 1.1')
  }
})

for (const late of [0, 300]) {
  test.describe(`with answers ${late} ms late`, () => {
    for (const [page, firstPath] of [
      ['menu', '/create-new-world/general'],
      ['gameplay', '/gameplay/death'],
    ] as const) {
      test(`the ${page} page starts, and reports a run of unknown paths once`, async ({
        player,
      }) => {
        await player.open('/', { page, late })
        await expect.poll(() => player.path).toBe(firstPath)
        // The language has to be the very first thing that the page asks for.
        expect(await player.page.evaluate(() => window.host.game.requests[0])).toBe('core.locale')
        const reports = () => events(player, 'core:routing:not-found')
        await gameGoesTo(player, '/settings')
        await expect.poll(reports).toHaveLength(1)
        await gameGoesTo(player, '/store')
        // A second report could come as late as the answers do, so the count is taken again only
        // after 200 or 500 ms.
        await player.page.waitForTimeout(late + 200)
        expect(await reports()).toHaveLength(1)
      })
    }

    test('the gameplay page reports both paints of a screen', async ({ player, page }) => {
      await player.open('/world', { page: 'gameplay', late })
      await page.evaluate(() => window.host.life.die())
      // The order counts too, and a paint reported twice would fail.
      await expect
        .poll(() => events(player, contentful, meaningful))
        .toEqual([contentful, meaningful])
    })

    test('screens follow the history, and dialogs lie on one stack', async ({ player, page }) => {
      await player.open('Application', { late })
      await showsScreen(player, 'first')
      await expect
        .poll(() => events(player, contentful, meaningful))
        .toEqual([contentful, meaningful])
      await press(player, 'Push')
      await showsScreen(player, 'second')
      await press(player, 'Replace')
      await showsScreen(player, 'third')
      await press(player, 'Back')
      await showsScreen(player, 'first')
      expect(await player.path).toBe('/kit/Application')

      // The address names a screen, and what takes the focus on it.
      await player.open('Application/other?alias=ask', { late })
      await showsScreen(player, 'other')
      // Empties the log, so that the next call returns only the sound of the move to the right.
      await player.heard('sound')
      await player.pad('RIGHT')
      expect(await player.heard('sound')).toMatchObject([
        { name: 'note.bass', volume: 0.5, pitch: 0.75 },
      ])
      await player.pad('A')
      // Puts the answer over the question. The first Close then uncovers the question, and the
      // second takes that away too.
      await press(player, 'Next')
      await expect(page.getByText('Answer')).toBeVisible()
      await expect(page.getByText('Question')).toHaveCount(0)
      await press(player, 'Close')
      await expect(page.getByText('Question')).toBeVisible()
      await press(player, 'Close')
      await expect(page.getByText('Question')).toHaveCount(0)
    })

    test('a failing screen is left after 40 seconds', async ({ player, page }) => {
      // Has to come before the page loads, so that the page's timers run on the clock that the
      // test can move.
      await page.clock.install()
      await player.open('Application', { late })
      await press(player, 'Fail')
      await expect(page.getByText('Something went wrong')).toBeVisible()
      // The 40 seconds begin anew with every news of the history, and the first is still to come.
      await page.waitForTimeout(late + 200)
      // With the wait above, at most about 38.5 seconds have gone by, so the error still stands.
      // The next two seconds take it past 40.
      await page.clock.fastForward(38_000)
      await expect(page.getByText('Something went wrong')).toBeVisible()
      await page.clock.fastForward(2_000)
      await showsScreen(player, 'first')
      expect(await player.path).toBe('/kit/Application')
      expect(await events(player, 'core:exception')).toHaveLength(1)
      // After the failure the screens must still take input and follow the history.
      await press(player, 'Push')
      await showsScreen(player, 'second')
    })
  })
}
