/*
 * Plays through bringing a world to a hosted server: choose a preview server or make one from a
 * subscription, pick a place on it, then have a new world created or a stored one uploaded there.
 * The tests start from the creation screen, the settings of a stored world or the list of servers,
 * and disturb the way with failures, lost answers, announcements and early presses. What counts in
 * the end is the game's log, which `done` turns into short phrases in the order they happened, so
 * that a step too many shows as well as a missing one.
 */
import { expect, test, type Player } from './player'

/** What the game was made to do with servers and the worlds for them, in order. */
const done = ({ page }: Player) =>
  page.evaluate(() =>
    window.host.log.flatMap(({ kind, subscription, server, index, id, vantalId }) => {
      // The phrases take the place of whole log entries. Each entry gives a list of one phrase or
      // an empty one, and `flatMap` drops the empty ones, so other kinds of entries leave no gap.
      if (kind === 'create-preview-vantal') return [`server from ${subscription}`]
      if (kind === 'select-slot') return [`place ${index} on ${server}`]
      // An entry without an id falls through to the last line and is dropped there.
      if (kind === 'create-on-vantals' && id) return [`new world on ${id}`]
      return kind === 'upload-world' ? [`upload to ${vantalId}`] : []
    }),
  )

/**
 * State of the task that makes a server. The tests expect 2 when a server nobody waited for is
 * ready, and 0 once B has stopped the task.
 */
const serverTask = ({ page }: Player) =>
  page.evaluate(() => window.host.previewVantal.createPreviewVantalFromSubscriptionTaskState)

test('a subscription becomes a server, and no world goes there unasked', async ({ player }) => {
  const { page } = player
  await player.open('/create-new-world/general', { page: 'menu', situation: 'preview,still' })
  await player.control('Create on a hosted server').click()
  await expect(page.getByText('Choose a preview server')).toBeVisible()
  // The player thinks better of it, and the next server is for no world.
  await player.keys('Escape')
  await player.set('push:/play/vantals')
  await player.control('Claim it').click()
  await player.control('Subscription 2').click()
  await player.read()
  // Pressed twice in a row, and still `done` may show just one server below.
  await player.control('Make a preview server').last().dblclick()
  await expect(page.getByText('Making your hosted server')).toBeVisible()
  await expect.poll(() => player.path).toMatch('/play/vantals')
  // No `new world on 4202` may follow. The Escape above has to drop the wish to put a world on the
  // server, or this one, made for its own sake, would get it.
  expect(await done(player)).toEqual(['server from 4202'])

  // The player doesn't wait for the next one, and the game keeps it for whoever asks.
  await player.set('push:/vantals-create-preview-with-only-one-subscription')
  await player.read()
  await player.control('Make a preview server').last().click()
  await expect(page.getByText('Making your hosted server')).toBeVisible()
  await player.keys('Escape')
  await expect.poll(() => player.path).toMatch('/play/vantals')
  // Escape ended only the waiting here, and the task runs on to its end. Its finished server is
  // now left over, which is what the next creation must not mistake for an answer to its own
  // request.
  await expect.poll(() => serverTask(player)).toBe(2)

  await player.set('push:/create-new-world/general')
  await player.control('Create on a hosted server').click()
  await expect(page.getByText('Choose a preview server')).toBeVisible()
  expect(await player.path).toBe('/vantals-choose-vantal/preview-vantals')
  expect(await done(player)).toEqual(['server from 4202', 'server from 4201'])

  await player.control('The Workshop').last().click()
  await player.control('Empty').click()
  await expect.poll(() => player.path).toMatch('/running/')
  // `slice(2)` skips the two servers made above. The world goes to 4202 because the player picked
  // The Workshop, not to 4201, which was made last.
  expect((await done(player)).slice(2)).toEqual(['place 2 on The Workshop', 'new world on 4202'])
})

for (const outcome of ['starts', 'fails to start']) {
  test(`after a quick creation that ${outcome}, the next new world goes onto the server`, async ({
    player,
  }) => {
    await player.open('/home', { page: 'menu', situation: 'preview,still' })
    // Quick creation starts a world on the device. Whether that works or not, nothing of it may
    // stick to the next creation, which has to end on server 4101 in both cases.
    await player.set('push:/quick-create-new-world/mode')
    if (outcome === 'fails to start') await player.set('fail:startLocalWorld')
    await player.control('Creative').click()
    if (outcome === 'fails to start') {
      await player.control('Close').waitFor()
      await player.read()
      // The first Escape closes the notice, the second leaves the choice of a mode for `/home`.
      await player.keys('Escape', 'Escape')
      await expect.poll(() => player.path).toBe('/home')
    } else {
      await expect.poll(() => player.path).toBe('/running/new-world-1')
    }

    await player.set('push:/create-new-world/general')
    await player.control('Create on a hosted server').click()
    await player.control('Hearth and Harbour').click()
    // This place is taken, so a question follows before anything is replaced. An empty place, as
    // in the other tests, is used without one.
    await player.control('Beach House').click()
    await player.read()
    await player.control('Replace it').click()
    await expect.poll(() => player.path).toBe('/running/My%20World')
    expect(await done(player)).toEqual(['place 1 on Hearth and Harbour', 'new world on 4101'])
  })
}

test('a new world goes onto the server, also where the settings of another lie behind', async ({
  player,
}) => {
  await player.open('/edit-world/mossy-vale/general', { page: 'menu', situation: 'preview,still' })
  // Waits until the settings have their world, so that a filled form really lies behind the
  // creation that is opened later.
  await expect(player.page.locator('input:visible').first()).toHaveValue('Mossy Vale')
  // The store can lead on to a new world.
  await player.set('push:/marketplace')
  await player.set('push:/create-new-world/general')
  await player.control('Create on a hosted server').click()
  await player.control('Hearth and Harbour').click()
  await player.control('Empty').click()
  await expect.poll(() => player.path).toBe('/running/My%20World')
  // `upload to 4101` here would mean that Mossy Vale, whose settings are still in the history, had
  // been taken for the world to play.
  expect((await done(player)).slice(-1)).toEqual(['new world on 4101'])
})

test('whoever waits in vain for a world on a new server can go back', async ({ player }) => {
  const { page } = player
  await player.open('/create-new-world/general', { page: 'menu', situation: 'preview,still' })
  await player.control('Create on a hosted server').click()
  await player.control('Make another preview server').click()
  await player.control('Subscription 2').waitFor()
  await player.read()
  await player.control('Subscription 2').click()
  // The order still reaches the game and its log, but no world comes of it. It has to be set
  // before the press below, since the world is ordered as soon as the server is ready.
  await player.set('lost:createWorldOnPreviewVantal')
  await player.read()
  await player.control('Make a preview server').last().click()
  const back = page.locator('[class*=_corner_] [data-focusable-id]')
  await back.click()
  // One press leads past the subscriptions and the list of servers, straight to the screen where
  // the wish began.
  await expect.poll(() => player.path).toBe('/create-new-world/general')
  // Anchored at both ends, because `Create on a hosted server` begins with the same word.
  await expect(player.control(/^Create$/)).toBeVisible()
  expect(await done(player)).toEqual(['server from 4202', 'new world on 4202'])
})

test('a world is uploaded to the place that was chosen last', async ({ player }) => {
  const { page } = player
  await player.open('/play/all', { page: 'menu', situation: 'preview,still' })
  await player.set('push:/edit-world/mossy-vale/general')
  await player.control('Play on a hosted server').click()
  await expect(page.getByText('Choose a preview server')).toBeVisible()
  await player.pad('DOWN', 'UP')
  await expect(player.focused).toContainText('Hearth and Harbour')
  await player.pad('A')
  await expect(player.focused).toContainText('The Old Lighthouse')

  await player.pad('A')
  await expect(page.getByText('Replace this world?')).toBeVisible()
  // The harmless answer has the focus, so a second A by mistake replaces nothing. Confirming takes
  // a step up first.
  await expect(player.focused).toHaveText('Keep it')
  await player.read()
  await player.pad('UP', 'A')
  await expect(page.getByText('Getting the world ready')).toBeVisible()
  // B takes back the first choice while the world is still being made ready, and RIGHT goes on to
  // the place beside it, which is taken too and brings the same question.
  await player.pad('B', 'RIGHT', 'A')
  await expect(player.focused).toHaveText('Keep it')
  await player.read()
  await player.pad('UP', 'A')
  await expect.poll(() => player.path).toBe('/running/4101')
  // Places count from 0: The Old Lighthouse is place 0, and one step to the right lies place 1.
  // The first choice is missing from the log altogether, so it was stopped before the game was
  // asked to select anything.
  expect(await done(player)).toEqual(['place 1 on Hearth and Harbour', 'upload to 4101'])
})

test('the choice of a server waits until a notice is answered, and can be left', async ({
  player,
}) => {
  const { page } = player
  await player.open('/play/all', { page: 'menu', situation: 'preview,still' })
  await player.set('push:/edit-world/mossy-vale/general')
  await player.control('Play on a hosted server').waitFor()
  // There is nothing to choose from before the lists have come.
  await page.evaluate(() => (window.host.vantals.unpaired.state = 1))
  await player.control('Play on a hosted server').click()
  await player.set('push:/announcement-modal/otters')
  await player.control('Continue').waitFor()
  // State 1 above kept the lists on their way, and 2 lets them arrive while the announcement is on
  // top. The wish to choose is then noted in `uploading.choosePreviewVantal`, but its dialog comes
  // only after A has answered the announcement.
  await page.evaluate(() => (window.host.vantals.unpaired.state = 2))
  await expect.poll(() => page.evaluate(() => window.host.uploading.choosePreviewVantal)).toBe(true)
  await player.pad('A')
  await expect(page.getByText('Choose a preview server')).toBeVisible()
  // The first B closes the choice, the second leaves the settings. An entry left behind by the
  // choice would make the second one end somewhere else.
  for (const path of ['/edit-world/mossy-vale/general', '/play/all']) {
    await player.pad('B')
    await expect.poll(() => player.path).toBe(path)
  }
})

test('an announcement is read before the world goes onto the server', async ({ player }) => {
  const { page } = player
  const announcement = '/announcement-modal/otters'
  await player.open('/create-new-world/general', { page: 'menu', situation: 'preview,still' })
  await player.control('Create on a hosted server').click()
  await player.control('Hearth and Harbour').click()
  await player.control('Empty').click()
  await expect(page.getByText('Getting the world ready')).toBeVisible()
  await player.set(`push:${announcement}`)
  // Meant for the dialog that the announcement has covered.
  await player.control('Continue').waitFor()
  await player.pad('B')
  // The place is selected already, but the world is held back while the announcement is open. The
  // early B neither closed the announcement nor called off the world; the B after reading closes
  // it, and only then does `new world on 4101` join the log.
  await expect.poll(() => done(player)).toEqual(['place 2 on Hearth and Harbour'])
  await player.read()
  expect(await player.path).toBe(announcement)
  await player.pad('B')
  await expect.poll(() => player.path).toBe('/running/My%20World')
  expect(await done(player)).toEqual(['place 2 on Hearth and Harbour', 'new world on 4101'])
})

// Both kinds of world share the choice of server and place, but end in different calls to the
// game. `method` is the call whose answer gets lost, and `made` is the phrase that it leaves in
// the log all the same.
for (const { world, at, button, method, made } of [
  {
    world: 'a new world',
    at: '/create-new-world/general',
    button: 'Create on a hosted server',
    method: 'createWorldOnPreviewVantal',
    made: 'new world on 4101',
  },
  {
    world: 'a stored world',
    at: '/edit-world/mossy-vale/general',
    button: 'Play on a hosted server',
    method: 'setPreviewVantalForUpload',
    made: 'upload to 4101',
  },
]) {
  test(`a second press on a place doesn’t make ${world} twice`, async ({ player }) => {
    const { page } = player
    await player.open(at, { page: 'menu', situation: `preview,still,lost:${method}` })
    await player.control(button).click()
    await player.control('Hearth and Harbour').click()
    await player.control('Empty').click()
    await expect.poll(() => done(player)).toEqual(['place 2 on Hearth and Harbour', made])
    await player.read()
    // The pointer still rests where `Empty` was clicked. Raw mouse events press whatever lies
    // there now, while `click` would wait until the place itself could be reached.
    await page.mouse.down()
    await page.mouse.up()
    // The game would take a second to get the place ready.
    await page.waitForTimeout(1500)
    // Still the same two entries: a second press that got through would have had time to add its
    // own.
    expect(await done(player)).toHaveLength(2)
    // Nobody has to wait for a world that never comes.
    await player.pad('B')
    await expect.poll(() => player.path).toBe('/vantals-choose-vantal/preview-vantals')
  })
}

test('what the service can’t do is said, and can be tried again', async ({ player }) => {
  const { page } = player
  const error = page.getByText('The hosted servers can’t be reached')
  // Each failure holds for one call. So `Try again` gets the details of the server, and in the
  // loop below the first press on `Empty` fails while the second goes through.
  await player.open('/play/all', {
    page: 'menu',
    situation: 'preview,still,fail:getSelectedVantalDetails,fail:selectSlot',
  })
  await player.set('push:/edit-world/mossy-vale/general')
  await player.control('Play on a hosted server').click()
  await player.control('Hearth and Harbour').click()
  await player.control('Try again').click()
  for (const outcome of ['failure', 'success']) {
    await player.control('Empty').waitFor()
    await player.read()
    await player.control('Empty').click()
    if (outcome === 'failure') {
      await expect(error).toBeVisible()
      await player.read()
      await player.keys('Escape')
      await expect(error).toBeHidden()
    }
  }
  await expect.poll(() => player.path).toBe('/running/4101')
})

test('a single subscription is asked about at once, and without one nothing stays', async ({
  player,
}) => {
  const { page } = player
  const openCreation = () => player.set('push:/vantals-create-preview-with-only-one-subscription')
  await player.open('/play/all', { page: 'menu', situation: 'preview,still' })
  await player.set('push:/vantals-pdp')
  // The subscriptions count as on their way again, so the route opened next has to wait for them
  // before it can ask its question.
  await page.evaluate(() => (window.host.vantals.unpaired.state = 1))
  await openCreation()
  await expect(page.getByText('Looking up your subscriptions')).toBeVisible()
  await page.evaluate(() => (window.host.vantals.unpaired.state = 2))
  await player.control('Not now').click()
  await expect.poll(() => player.path).toBe('/vantals-pdp')

  // With no subscription there is nothing to ask. The route gives way to the page it was opened
  // from, and the log stays empty.
  await page.evaluate(() => (window.host.vantals.unpaired.vantals = []))
  await openCreation()
  await expect.poll(() => player.path).toBe('/vantals-pdp')
  expect(await done(player)).toEqual([])
})

test('B right after confirming a new server stops it, and another can be made at once', async ({
  player,
}) => {
  const { page } = player
  await player.open('/play/vantals', { page: 'menu', situation: 'preview,still', late: 300 })
  await player.control('Claim it').click()
  for (const subscription of ['Subscription 1', 'Subscription 2']) {
    await player.control(subscription).click()
    await player.read()
    await player.control('Make a preview server').last().click()
    // Sent without waiting for the dialog, to catch the moment between the order and the first
    // sign of it.
    await player.pad('B')
    await expect(page.getByText('Making your hosted server')).toBeHidden()
    expect(await serverTask(player)).toBe(0)
    expect(await player.path).toBe('/vantals-choose-vantal/vantal-subscriptions')
  }
  // Stopping takes no entry out of the log, so both orders are there. The second shows that the
  // first left nothing behind that would block it.
  expect(await done(player)).toEqual(['server from 4201', 'server from 4202'])
})

test('a new server without a world that can be made there leads back', async ({ player }) => {
  const { page } = player
  await player.open('/create-new-world/general', {
    page: 'menu',
    situation: 'preview,still,no-vantals,fail:createWorldOnPreviewVantal',
  })
  // Without any server there is none to choose, so the subscriptions come at once. The server is
  // made, and only creating the world on it fails, which has to lead back to the creation screen
  // with a notice.
  await player.control('Create on a hosted server').click()
  await player.control('Subscription 1').click()
  await player.read()
  await player.control('Make a preview server').last().click()
  await expect(page.getByText('Making your hosted server')).toBeVisible()
  await expect.poll(() => player.path).toBe('/create-new-world/general')
  await expect(page.getByText('can’t be reached')).toBeVisible()
})
