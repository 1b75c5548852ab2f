/*
 * Plays through the inbox by gamepad, keyboard and mouse and checks what the player sees: the
 * focused control, the text of a row and the path. Each test opens its own screen through `player`
 * and goes on step by step, so a press counts on the focus that the one before it left. Where a
 * message has to arrive, go or be counted, the test works on `window.host.inbox` inside the page.
 * `player.heard` hands over only what came since its last call, so a call whose result is dropped
 * marks the start of a count.
 */
import { expect, test, type Player } from './player'

/** The innermost row around a title. */
const row = ({ page }: Player, title: string) =>
  page.locator('[class*=_row_]', { hasText: title }).last()

test('invitations are answered and news are read by gamepad', async ({ player }) => {
  await player.open('/settings', { page: 'menu', situation: 'console' })
  // The inbox is pushed on top of the settings, so the last B of this test has a screen to return
  // to.
  await player.set('push:/inbox/invites')
  await expect(player.control('Come over to Lantern Bay')).toBeVisible()
  // A locator is looked up anew at each assertion, so this constant finds the row both before and
  // after the invitation is answered.
  const invitation = row(player, 'Join us in Mossy Vale')
  await expect(player.focused).toContainText('Invitations')
  await player.pad('RIGHT')
  await expect(player.focused).toContainText('Come over to Lantern Bay')
  // DOWN goes from the first invitation to the second and RIGHT to its buttons, so the answer must
  // show up in the row of Mossy Vale.
  await player.pad('DOWN', 'RIGHT')
  await expect(player.focused).toHaveText('Accept')
  await player.pad('A')
  await expect(invitation).toContainText('Accepted')
  await expect(invitation).toContainText('Play')

  await player.pad('DOWN')
  await expect(player.focused).toContainText('Otter Island is open')
  await player.pad('RIGHT')
  // The first A accepts an invitation that has run out. The second follows at once and must not
  // close the message that this brings up.
  await player.twice('A')
  await expect(player.page.getByText('Too late')).toBeVisible()
  // Only OK leads out, once the message can have been read.
  await player.read()
  // B has to leave the message open; A then presses its OK.
  await player.pad('B', 'A')
  await expect(player.page.getByText('Too late')).toBeHidden()
  await expect(row(player, 'Otter Island is open')).toContainText('Expired')

  await player.pad('LEFT', 'UP')
  await expect(player.focused).toContainText('News')
  await player.pad('A')
  await expect(player.control('The lantern festival begins')).toBeVisible()
  await player.pad('RIGHT')
  await expect(player.focused).toContainText('Otters have come')
  // DOWN leaves the otters for the lantern festival, and A opens that message with the focus on
  // its link.
  await player.pad('DOWN', 'A')
  await expect(player.focused).toHaveText('How to build one')
  // Drops the links heard so far, so that the list below holds those of the next A alone.
  await player.heard('link')
  await player.pad('A')
  expect(await player.heard('link')).toEqual([{ kind: 'link', link: 'How to build one' }])
  // The first B closes only the message and puts the focus back on its row; the second one below
  // leaves the inbox.
  await player.pad('B')
  await expect(player.focused).toContainText('The lantern festival begins')
  await expect(player.control('How to build one')).toHaveCount(0)
  await player.pad('B')
  await expect.poll(() => player.path).toBe('/settings')
})

test('where a message has nothing to press, A goes back', async ({ player }) => {
  await player.open('/inbox/news', { page: 'menu', situation: 'silent' })
  await expect(player.control('Otters have come')).toBeVisible()
  await player.pad('RIGHT')
  // The first A opens the message, the second presses the button back. The list must be there
  // again before the next title can be looked for.
  for (const title of [/Otters have come/, /newer versions/]) {
    await player.goTo(title, 'DOWN')
    await player.pad('A')
    // The button back has no text.
    await expect(player.focused).toHaveText('')
    await player.pad('A')
    await expect.poll(() => player.path).toBe('/inbox/news')
  }
})

test('an invitation that is declined leads back to the inbox, once', async ({ player }) => {
  await player.open('/settings', { page: 'menu', late: 300 })
  await player.set('push:/inbox/invites')
  await player.control('Join us in Mossy Vale').waitFor()
  await player.read()
  await player.control('Join us in Mossy Vale').click()
  await expect(player.control('View profile')).toBeVisible()
  await player.read()
  // The message comes after the list that it was opened from.
  await player.control('Decline').last().click()
  // The answer given inside the message has to reach the row in the list as well.
  await expect(row(player, 'Join us in Mossy Vale')).toContainText('Declined')
  // One step back ends here. A second one would end at `/settings`, from where the inbox was
  // pushed.
  await expect.poll(() => player.path).toBe('/inbox/invites')

  // The game drops a message that the player is reading.
  await player.control('Come over to Lantern Bay').click()
  await expect(player.control('View profile')).toBeVisible()
  await player.page.evaluate(() => window.host.inbox.deleteNotification(1))
  // The title stands in the list and in the open message, so a count of 0 means that both are
  // gone.
  await expect(player.control('Come over to Lantern Bay')).toHaveCount(0)
  await expect.poll(() => player.path).toBe('/inbox/invites')
})

test('“Accept” keeps its invitation when another one arrives; the focus stays with it', async ({
  player,
  page,
}) => {
  await player.open('/inbox/invites', { page: 'menu', situation: 'console', late: 300 })
  await expect(player.control('Come over to Lantern Bay')).toBeVisible()
  await player.pad('RIGHT', 'RIGHT')
  await expect(player.focused).toHaveText('Accept')
  // Puts a copy of the first message in front of it, with an id and a title of its own. The list
  // is assigned as a new array, not changed in place, and the row in focus moves down by one.
  await page.evaluate(() => {
    const { inbox } = window.host
    const [first, ...others] = inbox.inboxMessages
    const news = { ...first, instanceId: 'new', title: 'Just arrived' }
    inbox.inboxMessages = [news, first, ...others]
  })
  await expect(player.control('Just arrived')).toBeVisible()
  // The presses come after the new row is visible. Focus kept by position instead of by message
  // would accept “Just arrived”.
  await player.twice('A')
  await expect(row(player, 'Come over to Lantern Bay')).toContainText('Accepted')
  await expect(player.focused).toContainText('Come over to Lantern Bay')
  // `exact` matters: without it the text “Accepted” would match too, and an answered row would
  // pass.
  await expect(row(player, 'Just arrived').getByText('Accept', { exact: true })).toBeVisible()
})

test('who accepts an invitation too late inside its message is told so, once', async ({
  player,
  page,
}) => {
  await player.open('/settings', { page: 'menu', late: 300 })
  await player.set('push:/inbox/invites')
  await player.control('Otter Island is open').waitFor()
  await player.read()
  await player.control('Otter Island is open').click()
  await expect(player.control('View profile')).toBeVisible()
  // The list behind the message has such a button too, hence `last()`. The second click of the
  // pair must not bring up the notice again.
  await player
    .control(/^Accept$/)
    .last()
    .dblclick()
  await expect(page.getByText('Too late')).toBeVisible()
  await player.read()
  await player.control('OK').click()
  await expect(page.getByText('Too late')).toBeHidden()
  await player.keys('Escape')
  await expect(row(player, 'Otter Island is open')).toContainText('Expired')
  // Checked again after the message is closed, since a second notice could have been waiting
  // behind the first.
  await expect(page.getByText('Too late')).toBeHidden()
})

test('the inbox is set up and emptied by keyboard', async ({ player }) => {
  await player.open('/inbox', { page: 'menu' })
  await expect(player.control('Who builds the highest tower?')).toBeVisible()
  // The label and its number are one text without a space: “News” and 2 give “News2”.
  await expect(player.control('News')).toHaveText('News2')
  await player.set('push:/inbox-settings')
  await expect(player.control('Count messages')).toBeVisible()
  await player.keys('ArrowDown')
  await expect(player.focused).toContainText('Count messages')
  // Enter acts on “Count messages” first; the three steps down then lead to the button that
  // deletes.
  await player.keys('Enter', 'ArrowDown', 'ArrowDown', 'ArrowDown')
  await expect(player.focused).toHaveText('Delete all read messages')
  await player.keys('Enter')
  await expect(player.focused).toHaveText('Delete')
  // Whatever the switch above has sent is dropped here, so the single entry expected at the end
  // belongs to the deletion.
  await player.heard('inbox-settings')
  await player.read()
  await player.keys('Enter', 'Escape')
  await expect(player.control('News')).toHaveText('News')
  await expect(player.control('Who builds the highest tower?')).toHaveCount(0)
  expect(await player.heard('inbox-settings')).toHaveLength(1)
})

test('a double A on “Delete all read messages” deletes nothing', async ({ player, page }) => {
  await player.open('/inbox', { page: 'menu', situation: 'console' })
  await player.set('push:/inbox-settings')
  await expect(player.control('Count messages')).toBeVisible()
  await player.goTo('Delete all read messages', 'DOWN')
  // Counts the messages that the host holds, not the rows on the screen, which the settings cover
  // here.
  const count = () => page.evaluate(() => window.host.inbox.inboxMessages.length)
  const before = await count()
  // Both presses start inside the page. Sent one by one from the test, their distance of 150 ms
  // would grow by the time each call takes.
  await page.evaluate(() => {
    window.host.input.press(0)
    setTimeout(() => window.host.input.press(0), 150)
  })
  await expect(player.focused).toHaveText('Delete')
  await player.read()
  await expect(player.focused).toHaveText('Delete')
  expect(await count()).toBe(before)
  // The same button has to work once the question can have been read; otherwise the check above
  // would also pass with a button that does nothing.
  await player.read()
  await player.pad('A')
  await expect.poll(count).toBeLessThan(before)
})

test('announcements are closed, followed or reported as unreadable', async ({ player, page }) => {
  await player.open('/settings', { page: 'menu' })
  // A click is reported with its name, and an entry without `clicked` falls through to
  // `dismissed`. Following “Read more” therefore gives “CallToAction” and true, and the later “Not
  // now” gives only one more true.
  const reports = async () =>
    (await player.heard('announcement')).map(({ clicked, dismissed }) => clicked ?? dismissed)

  await player.set('push:/announcement-modal/festival')
  await player.control('Read more').click()
  expect(await reports()).toEqual(['CallToAction', true])
  await player.control('Not now').click()
  expect([await player.path, ...(await reports())]).toEqual(['/settings', true])

  for (const [id, text] of [
    ['from-the-future', 'Update the game to read it'],
    ['incomplete', 'Part of this message is missing'],
    ['unheard-of', 'no longer available'],
  ]) {
    await player.set(`push:/announcement-modal/${id}`)
    await expect(page.getByText(text)).toBeVisible()
    await player.read()
    await player.control('Continue').click()
    // The spread of an empty list adds nothing, so the path alone means that no report was sent
    // for a message that could not be shown.
    expect([await player.path, ...(await reports())]).toEqual(['/settings'])
  }

  await player.set('push:/announcement-modal/contest')
  await player.control('Create a world').click()
  await expect.poll(() => player.path).toBe('/create-new-world/general')
  expect(await reports()).toEqual(['CallToAction', true])
})

test('an announcement lies over an open question, which is there again afterwards', async ({
  player,
}) => {
  await player.open('/inbox-settings', { page: 'menu', situation: 'console' })
  await player.pad('DOWN')
  await player.goTo('Delete all read messages', 'DOWN')
  // Moves off the first button on purpose, so that it shows below whether the question keeps its
  // focus or starts anew.
  await player.pad('A', 'DOWN')
  await expect(player.focused).toHaveText('Keep them')
  await player.set('push:/announcement-modal/otters')
  await expect(player.focused).toHaveText('Continue')
  await expect(player.control('Keep them')).toHaveCount(0)
  await player.pad('A')
  // The question was taken away under the announcement and is built again, so it begins on its
  // first button and not on “Keep them”.
  await expect(player.focused).toHaveText('Delete')
  await player.read()
  await player.pad('B')
  await expect(player.focused).toHaveText('Delete all read messages')

  // This question otherwise goes with its screen.
  await player.set('push:/edit-world/mossy-vale/general')
  await expect(player.focused).toHaveText('Play')
  await player.pad('RIGHT')
  await player.goTo('Delete world', 'DOWN')
  await player.pad('A')
  await expect(player.focused).toHaveText('Keep it')
  await player.set('push:/announcement-modal/otters')
  await expect(player.focused).toHaveText('Continue')
  await player.pad('A')
  await expect(player.focused).toHaveText('Keep it')
  await player.set('push:/announcement-modal/contest')
  await expect(player.focused).toHaveText('Continue')
  // The link stands above “Continue”, where the focus begins, hence the way up.
  await player.goTo('Create a world', 'UP')
  await player.pad('A')
  // The pattern is anchored because “Create a world” contains the word as well. The question about
  // the old world must not follow to this screen.
  await expect(player.control(/^Create$/)).toBeVisible()
  await expect(player.control('Keep it')).toHaveCount(0)
})

test('a message that arrives or goes leaves the focus on the button where it was', async ({
  player,
  page,
}) => {
  await player.open('/inbox/news', { page: 'menu', situation: 'still' })
  // Without an id it puts a copy of `news-1` in front as `news-0`; with one it deletes that
  // message. The id is handed to `evaluate` as an argument because the inner function runs in the
  // page and can’t see the variables of the test.
  const change = (deleted?: string) =>
    page.evaluate((deleted) => {
      const { inbox } = window.host
      const [first] = inbox.inboxMessages.filter(({ instanceId }) => instanceId === 'news-1')
      if (deleted) inbox.deleteNotification(deleted)
      else {
        const news = { ...first, instanceId: 'news-0', title: 'Just in' }
        inbox.inboxMessages = [news, ...inbox.inboxMessages]
      }
    }, deleted)
  // Outer rows contain the focused element too; the last match is the innermost one.
  const focusedRow = () => page.locator('[class*=_row_]', { has: player.focused }).last()

  await player.control('The lantern festival begins').waitFor()
  await player.pad('RIGHT', 'DOWN', 'RIGHT')
  await expect(player.focused).toHaveText('Delete')
  // The new row pushes the message in focus from the second place to the third, and the focus has
  // to move along.
  await change()
  await expect(player.control('Just in')).toBeVisible()
  await expect(focusedRow()).toContainText('The lantern festival begins')

  // The question is about the same message, and so is the focus after it.
  await player.pad('A')
  await change('news-0')
  await expect(player.control('Just in')).toHaveCount(0)
  await player.pad('B')
  await expect(focusedRow()).toContainText('The lantern festival begins')
  await expect(player.focused).toHaveText('Delete')

  await player.pad('A')
  await expect(page.getByText('Delete this message?')).toBeVisible()
  await player.read()
  await player.pad('A')
  await expect(player.control('The lantern festival begins')).toHaveCount(0)
  await expect(player.focused).toHaveText('Delete')
  // The deleted message leaves no button to return to, so the focus takes the same button of a
  // neighbour.
  await expect(focusedRow()).toContainText('Otters have come')

  await page.evaluate(() => {
    const { inbox } = window.host
    // Ids can be numbers as well as strings, hence `String` before `startsWith`.
    inbox.inboxMessages = inbox.inboxMessages.filter(
      ({ instanceId }) => !String(instanceId).startsWith('news'),
    )
  })
  // With the last row gone, the focus falls on the text that stands in for the list.
  await expect(player.focused).toContainText('No news yet')
})
