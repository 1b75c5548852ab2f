/*
 * Plays the servers tab from choosing a server to joining it, and from adding one to deleting it,
 * also when the game is late, silent or refuses. A path such as `/play/servers/9/external` tells
 * which server is open, and the text `World running` tells which one was really joined. Notices
 * and telemetry are taken out as they are read, so they have to be read between two steps if each
 * step is to be judged by its own.
 */
import { expect, test, type Player } from './player'

const opening = { page: 'menu', situation: 'console,still' } as const

/**
 * Keeps the first parameter of each event, which is the name compared below. A call whose result
 * is not used clears what has gathered.
 */
const telemetry = async (player: Player) =>
  (await player.heard('telemetry')).map(({ parameters }) => (parameters as string[])[0])

test('a gamepad chooses a server and joins it; a refused join says why and can be tried again', async ({
  player,
}) => {
  await player.open('/play/servers', opening)
  const { page } = player
  await expect(player.control('Play').last()).toBeVisible()
  await player.pad('DOWN')
  await expect(player.focused).toContainText('Add server')
  await player.pad('DOWN', 'DOWN')
  await expect(player.focused).toContainText('Copper Canyon')
  await player.pad('A')
  await expect(page.getByText('Dig with your team')).toBeVisible()
  await player.pad('RIGHT')
  await expect(player.focused).toHaveText('Play')
  await player.pad('A')
  await expect(player.focused).toHaveText('Proceed')
  await player.read()
  await player.pad('A')
  await expect(page.getByText('World running: copper-canyon')).toBeVisible()
  await player.leaveGameScreen()
  await expect(player.focused).toHaveText('Play')
  // The warning was accepted the first time, so now the same button starts the world without
  // `Proceed`.
  await player.pad('A')
  await expect(page.getByText('World running: copper-canyon')).toBeVisible()
  await player.leaveGameScreen()

  await expect(player.focused).toHaveText('Play')
  await player.pad('LEFT')
  await expect(player.focused).toContainText('Copper Canyon')
  await player.pad('DOWN', 'A')
  await expect(page.getByText('Bring a rope')).toBeVisible()
  await player.pad('RIGHT')
  // Clears the events of the joins above, so that the first round is compared with its own.
  await telemetry(player)
  // The second round shows that a refused join leaves the button usable and is reported in full
  // again.
  for (let join = 0; join < 2; join++) {
    await expect(player.focused).toHaveText('Play')
    await player.twice('A')
    await expect(page.getByText('You are offline')).toBeVisible()
    await player.pad('B')
    await expect(player.focused).toHaveText('Close')
    await player.read()
    await player.pad('A')
    await expect(page.getByText('You are offline')).toBeHidden()
    // The button was pressed twice in quick succession, yet one press and one error are expected.
    expect(await telemetry(player)).toEqual([
      'ServerTabScreen_PlayThirdPartyServerButton_PallixUI',
      'ServerTabScreen_JoinThirdPartyErrorModal_PallixUI',
    ])
  }
})

test('“Play” right after choosing a server waits for that one', async ({ player }) => {
  const { page } = player
  await player.open('/play/servers', { page: 'menu', situation: 'still', late: 300 })
  const play = player.control(/^Play$/)
  await expect(play).toBeVisible()
  // In the page itself: on a busy machine, two steps from outside lie further apart than the game is late.
  await page.evaluate(async () => {
    // The controls are gathered once, before the first click, so `Play` is the button that stood
    // there before the new server arrived.
    const items = [...document.querySelectorAll<HTMLElement>('[data-focusable-id]')]
    for (const label of [/^Copper Canyon/, /^Play$/]) {
      items.find(({ innerText }) => label.test(innerText.trim()))?.click()
      // The two clicks lie 50 milliseconds apart and the game answers 300 late, so `Play` is
      // pressed while the chosen server is still on its way.
      await new Promise((resolve) => setTimeout(resolve, 50))
    }
  })
  await expect(page.getByText('Dig with your team')).toBeVisible()
  // The page has to belong to the server just chosen; `Play` pressed now leads to its warning and
  // then into its world.
  expect(await player.path).toBe('/play/servers/copper-canyon/third-party')
  await play.click()
  await player.control('Proceed').waitFor()
  await player.read()
  await player.control('Proceed').click()
  await expect(page.getByText('World running: copper-canyon')).toBeVisible()
})

test('who comes back from the vantals, and then to the servers again, can play on one', async ({
  player,
}) => {
  await player.open('/play/vantals', opening)
  await player.set('push:/play/servers')
  await player.goTo(/Lantern Harbour/, 'DOWN')
  await player.pad('RIGHT')
  await expect(player.focused).toHaveText('Play')
  await player.pad('B')
  await expect(player.focused).toHaveText('Vantals')
  // On the second visit the focus is on `Play` at once, without a walk through the list.
  await player.set('push:/play/servers')
  await expect(player.focused).toHaveText('Play')
})

test('a keyboard adds a server, changes it and deletes it', async ({ player }) => {
  await player.open('/play/servers', { page: 'menu', situation: 'still' })
  const { page } = player
  // Expects the focus on a field: the first Enter starts the editing, the old text is selected and
  // erased, and the last Enter ends it. With an empty text the field is just cleared.
  const enter = async (text: string) => {
    await player.keys('Enter', 'Control+a', 'Backspace')
    await page.keyboard.type(text)
    await player.keys('Enter')
  }
  // Passes when one reading holds exactly this notice. Notices therefore have to be checked one by
  // one: two that came together would never match.
  const isTold = (notice: string) =>
    expect.poll(() => player.heard('notice')).toEqual([{ kind: 'notice', text: notice }])

  await expect(player.control('Add server')).toBeVisible()
  await player.keys('ArrowDown', 'Enter')
  await expect(player.focused).toContainText('What you want to call it')
  await player.keys('ArrowDown', 'ArrowDown', 'ArrowDown')
  await expect(player.focused).toHaveText('Add')
  await player.keys('Enter')
  await expect(page.getByText('Give the server a name')).toBeVisible()
  await player.read()
  await player.keys('Enter')
  await expect(page.getByText('Give the server a name')).toBeHidden()

  const port = page.locator('input').last()
  // The focus is on `Add`, so the form is filled from the bottom up: port, address, name.
  await player.keys('ArrowUp')
  await enter('')
  // A port left empty falls back to 19132.
  await expect(port).toHaveValue('19132')
  await player.keys('ArrowUp')
  await enter('192.0.2.7')
  await player.keys('ArrowUp')
  await enter('Mira’s Den')
  await player.keys('ArrowDown', 'ArrowDown', 'ArrowDown')
  await expect(player.focused).toHaveText('Add')
  await player.keys('Enter')
  await isTold('Server added')
  await expect(page.getByText('Your servers (3)')).toBeVisible()
  await expect(page.getByText('192.0.2.7')).toBeVisible()
  expect(await player.path).toBe('/play/servers/9/external')

  await player.control('Edit server').click()
  await expect(port).toHaveValue('19132')
  await player.keys('ArrowDown', 'ArrowDown')
  await enter('70000')
  // 70000 is brought down to 65535, the highest port number there is.
  await expect(port).toHaveValue('65535')
  await player.keys('Escape')
  await expect(page.getByText('Save your changes?')).toBeVisible()
  await expect(player.focused).toHaveText('Discard')
  // The focus begins on `Discard`, so saving takes a step down first.
  await player.keys('ArrowDown', 'Enter')
  await isTold('Server saved')
  await expect(page.getByText('65535')).toBeVisible()

  await player.read()
  await player.control('Edit server').click()
  await player.control('Delete').click()
  await expect(page.getByText('Delete this server?')).toBeVisible()
  await player.read()
  // The page behind has a `Delete` of its own; the last one belongs to the question.
  await player.control('Delete').last().click()
  await isTold('Server deleted')
  await expect(page.getByText('Your servers (2)')).toBeVisible()
  await expect(page.getByText('A town by the sea')).toBeVisible()
})

test('a new server can be played at once, and again later', async ({ player }) => {
  await player.open('/play/servers', { page: 'menu', situation: 'still' })
  const { page } = player
  // The agreement given for server 9 also holds for server 10, so the second round has to reach
  // the world without the warning.
  for (const [id, hasAgreed] of [
    [9, false],
    [10, true],
  ]) {
    await player.control('Add server').click()
    await player.control('What you want to call it').click()
    await page.keyboard.type('Den')
    await player.control('Such as').click()
    await page.keyboard.type('192.0.2.7')
    await player.control('Add and play').click()
    if (!hasAgreed) {
      await expect(page.getByText('Nobody has looked at this server')).toBeVisible()
      await player.read()
      await player.control('Proceed').click()
    }
    // The first visit comes from `Add and play`, the second from `Play` on the server's page.
    // Leaving the world leads to that page both times.
    for (let visit = 0; visit < 2; visit++) {
      await expect(page.getByText(`World running: ${id}`)).toBeVisible()
      await player.leaveGameScreen()
      await expect(page.getByText('192.0.2.7')).toBeVisible()
      expect(await player.path).toBe(`/play/servers/${id}/external`)
      if (visit === 0) await page.getByText('Play', { exact: true }).last().click()
    }
  }
})

test('a game that is silent about notices and earlier answers keeps nobody from a server', async ({
  player,
}) => {
  // Together with `still` these become one list parted by commas, in which each name is preceded
  // by `unanswered:`.
  const silent = ['vanilla.notifications', 'vanilla.notificationOptions']
  await player.open('/play/servers/add', {
    page: 'menu',
    situation: ['still', ...silent.map((name) => `unanswered:${name}`)].join(),
  })
  const { page } = player
  const port = page.locator('input').last()
  await player.control('What you want to call it').click()
  await page.keyboard.type('Den')
  await player.control('Such as').click()
  await page.keyboard.type('192.0.2.7')
  // The press on a button ends the editing: the corrected port is to be seen before it is saved.
  await page.locator('[data-focusable-id]', { has: port }).last().click()
  await page.keyboard.press('Control+a')
  await page.keyboard.type('99999')
  await player.control('Add and play').click()
  // The first press on the button ended the editing and turned 99999 into 65535, and the form
  // stayed open. It takes a second press to go on.
  await expect(port).toHaveValue('65535')
  await player.control('Add and play').click()
  // With no word about earlier answers, the warning is shown and not left out.
  await expect(page.getByText('Nobody has looked at this server')).toBeVisible()
})

test('whatever keeps a player from servers is told in the tab, until it is over', async ({
  player,
}) => {
  await player.open('/play/servers', { page: 'menu', situation: 'still' })
  const { page } = player
  const servers = player.control('Copper Canyon')
  // A row holds what goes wrong, what the tab says about it, and what ends it.
  const situations = [
    ['offline', 'Connect to the internet to play on servers', 'online'],
    ['banned', 'Your account is banned', 'pardoned'],
    ['child-account', 'A parent has to allow multiplayer', 'free-account'],
  ]
  for (const [situation, message, end] of situations) {
    // From the second round on, this also checks that the end of the round before has brought the
    // servers back; the line after the loop does so for the last one.
    await expect(servers).toBeVisible()
    await player.set(situation)
    await expect(page.getByText(message).first()).toBeVisible()
    await expect(servers).toHaveCount(0)
    await player.set(end)
  }
  await expect(servers).toBeVisible()
  await player.set('playstation')
  await player.set('signed-out')
  await expect(page.getByText('Servers need a Halvern account')).toBeVisible()
  await player.set('signed-in')
  await expect(servers).toBeVisible()
})
