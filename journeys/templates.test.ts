/*
 * Plays through starting a world from a template: the templates of the pass, the featured ones
 * that open in the store, and the player's own. Each test opens a route under a named situation,
 * acts by gamepad, keys or clicks through `player`, and then checks path, focus, visible texts or
 * what the game has logged. `window.host` is the game's side of the page; the tests read its
 * history and also swap its template lists while a screen is open. The steps of a test build on
 * one another, so a download, sorting or filter from above still holds further down.
 */
import { expect, test, type Player } from './player'

const PATH = '/start-from-template'

/** What the game was asked to open, past what this page can draw. */
const lastPath = ({ page }: Player) =>
  page.evaluate(() => {
    // The query belongs to the result, since it alone tells which page of the store was asked for,
    // as in `/marketplace?productId=store-lanterns`.
    const { pathname, search } = window.host.history.list.at(-1)!
    return pathname + search
  })

test('a template of the pass is downloaded and becomes a world, by gamepad', async ({ player }) => {
  await player.open('/settings', { situation: 'console' })
  await player.set(`push:${PATH}/trovel-pass`)
  await expect(player.control('Sky Garden')).toBeVisible()
  await player.pad('RIGHT')
  await expect(player.focused).toHaveText('See more in the store')
  await player.pad('DOWN', 'RIGHT', 'RIGHT')
  await expect(player.focused).toContainText('Sky Garden')

  // Cancelled, it leaves everything as it was.
  await player.set('late:downloadWorldTemplate')
  // The download has been made late before this press, so that its dialog is still open when B
  // comes.
  await player.pad('A')
  await expect(player.page.getByText('Downloading the template')).toBeVisible()
  await player.pad('B')
  await expect(player.page.getByText('Downloading the template')).toBeHidden()
  expect(await player.path).toBe(`${PATH}/trovel-pass`)
  await expect(player.focused).toContainText('Sky Garden')

  await player.pad('A')
  // Its id has a slash and a plus.
  await expect(player.page.locator('input').first()).toHaveValue('Sky Garden')
  await expect.poll(() => player.path).toBe('/create-new-world/general')
  // Two requests, the cancelled one and the one that went through. `heard` gives only what is new
  // since it was last asked, so the empty list below means that no third one was sent.
  expect(await player.heard('download-template')).toHaveLength(2)

  // Now it is on the device.
  await player.pad('B')
  await expect(player.focused).toContainText('Sky Garden')
  await player.pad('A')
  await expect.poll(() => player.path).toMatch(/^\/create-new-world/)
  expect(await player.heard('download-template')).toEqual([])
})

test('a template that can’t be used makes no ordinary world', async ({ player, page }) => {
  await player.open('/play/all', { page: 'menu', situation: 'fail:applyTemplate', late: 300 })
  await player.set('push:/create-new-world/general/harbour')
  await expect(page.getByText('The template can’t be used right now.')).toBeVisible()
  await player.read()
  await player.control('Close').click()
  // Closing the notice also leaves the creation screen. Whoever stayed there could go on to make a
  // world without the template.
  await expect.poll(() => player.path).toBe('/play/all')
})

test('tabs leave no trace in the history, and featured templates open in the store', async ({
  player,
}) => {
  await player.open('/settings', { situation: 'still,signed-out', late: 300 })
  await player.set(`push:${PATH}/trovel-pass`)
  await player.control('Featured creators').click()
  await expect(player.page.getByText('Sign in to see all templates.')).toBeVisible()
  await player.control('A Thousand Lanterns').click()
  await expect.poll(() => lastPath(player)).toBe('/marketplace?productId=store-lanterns')
  await player.page.evaluate(() => window.host.history.goBack())
  await player.control('Meet them all in the store').click()
  // In the address a space becomes `%20` and the ampersand `%26`; a bare `&` would end the title
  // and begin the next parameter.
  await expect
    .poll(() => lastPath(player))
    .toBe('/marketplace?title=Creators%20%26%20their%20worlds&pageId=creators')
  await player.page.evaluate(() => window.host.history.goBack())
  await player.control('My templates (5)').click()
  await expect(player.control('My Castle')).toBeVisible()
  // Two tabs were chosen since `/settings`, yet a single Escape leads there. Had each tab added an
  // entry, this would end on the tab before.
  await player.keys('Escape')
  await expect.poll(() => player.path).toBe('/settings')
})

test('own templates are arranged and imported by keyboard', async ({ player }) => {
  await player.open(`${PATH}/owned-by-me`)
  // Matches whole texts only and keeps their order on the screen, so comparing it with an array
  // checks number and order of the templates at once.
  const names = player.page.getByText(
    /^(Archipelago|Lost City|My Castle|Race .*|The .*|From a File)$/,
  )
  const all = ['Archipelago', 'Lost City', 'My Castle', 'Race through the Red Canyon']
  await expect(names).toHaveText([...all, 'The Harbour Town'])
  await player.keys('ArrowRight')
  await expect(player.focused).toHaveText('Name A–Z')
  await expect
    .poll(async () => JSON.stringify(await player.heard('speech')))
    .toContain('Name A–Z . Dropdown')
  await player.keys('Enter', 'ArrowDown', 'Enter')
  await expect(names.first()).toHaveText('The Harbour Town')
  await player.keys('ArrowRight', 'ArrowRight')
  await expect(player.focused).toHaveText('Import')
  await player.keys('Enter')
  await expect(player.control('My templates (6)')).toBeVisible()
  await player.keys('ArrowLeft', 'Enter', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(player.focused).toHaveText('Imported (2)')
  await expect(names).toHaveText(['My Castle', 'From a File'])

  // A choice that leaves nothing can be taken back.
  await player.keys('Enter', 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(names).toHaveText(['The Harbour Town', 'Archipelago'])
  await player.page.evaluate(() => {
    // Both downloaded templates are premium and stay, while the imported ones go, which leaves the
    // filter chosen next with nothing to show.
    const { mine } = window.host.templates
    mine.ownedTemplateWorldList = mine.ownedTemplateWorldList.filter(
      ({ ownedWorldTemplateData }) => ownedWorldTemplateData.isPremium,
    )
  })
  await player.keys('Enter', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(names).toHaveCount(0)
  await expect(player.focused).toHaveText('Imported (0)')
  await player.keys('Enter', 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(player.focused).toHaveText('Downloaded (2)')
  await expect(names).toHaveText(['The Harbour Town', 'Archipelago'])

  // The focus belongs to a template, not to its place.
  await player.keys('ArrowDown')
  // Archipelago is second here and moves up to first once The Harbour Town is gone. A focus kept
  // by position would then point past the end.
  await player.goTo(/^Archipelago/, 'ArrowRight')
  await player.page.evaluate(() => {
    const { mine } = window.host.templates
    mine.ownedTemplateWorldList = mine.ownedTemplateWorldList.filter(
      ({ ownedWorldTemplateData }) => ownedWorldTemplateData.name !== 'The Harbour Town',
    )
  })
  await expect(names).toHaveText(['Archipelago'])
  await expect(player.focused).toContainText('Archipelago')
})

test('what cannot be had is said', async ({ player, page }) => {
  await player.open(`${PATH}/owned-by-me`)
  await player.control('Lost City').click()
  await expect(page.getByText('Download failed')).toBeVisible()
  await player.read()
  await player.control('Close').click()
  await expect(page.getByText('Download failed')).toBeHidden()
  await player.set('offline')
  await player.control('Lost City').click()
  await expect(page.getByText('This template is not on your device')).toBeVisible()
  await player.read()
  await player.control('Go back').click()
  // The tab still opens while offline, and says in place of its templates when they return.
  await player.control('Trovel Pass').click()
  await expect(page.getByText('The templates of the Trovel Pass are there again')).toBeVisible()
  expect(await player.path).toBe(`${PATH}/trovel-pass`)
})
