/*
 * Follows the stories of a server from the way in to the way out: joining by gamepad, opting out,
 * an opt-out that fails, settings left too early, and a shared link. The tests push routes over
 * the server's screen and compare the path after each way back. The entry route serves as the
 * probe for membership: it shows 'Members' to those who are in the stories, and the question
 * whether to join to those who are not.
 */
import { expect, test } from './player'

/**
 * The server's id is added where it is used: `${stories}/4104` pushes
 * /vantals-story-entry-route/feed/4104.
 */
const stories = 'push:/vantals-story-entry-route/feed'

test('a gamepad reads about the stories and joins them; those of another server keep their own notice', async ({
  player,
  page,
}) => {
  const post = page.getByText('Come in, the door is open.')
  await player.open('/play/vantals/4104', { page: 'menu', situation: 'still' })
  await player.set(`${stories}/4104`)
  await player.control('Tell each other').waitFor()
  await player.pad('DOWN', 'A')
  await expect(page.getByText('who is playing right now')).toBeVisible()
  // B leads out of the open pane, not out of the screen.
  await player.pad('B')
  await expect(player.focused).toContainText('Who is here')
  // Whoever thinks again finds the button that they have pressed, not the one that joins.
  await player.pad('DOWN', 'DOWN', 'DOWN', 'A')
  await expect(player.focused).toContainText('No stories')
  await player.pad('B')
  await expect(player.focused).toContainText('Maybe later')
  await player.pad('UP', 'A')
  await expect(player.focused).toContainText('Open the stories')
  await player.read()
  await player.pad('A')
  await expect(post).toBeVisible()
  // The path is now the feed's own and no longer that of the entry route, which has done its work.
  expect(await player.path).toBe('/vantals-stories/feed/4104')
  const events = await player.heard('telemetry')
  // The comparison covers the whole list, so 'Maybe later', from which the player came back with
  // B, must not have left an event between these two.
  expect(events.map(({ parameters }) => (parameters as string[])[1])).toEqual([
    'LearnMore',
    'OptIn_Success',
  ])

  await player.set(`${stories}/4105`)
  await expect(player.focused).toContainText('Got it')
  await expect(post).toBeHidden()
  await player.read()
  await player.pad('A')
  // The game has forgotten the stories of the server that it has left.
  await expect(post).toBeVisible()
  await player.pad('B')
  // A single B leads from the feed to the server's screen. Neither the question about joining nor
  // the notice of 4105 may be left in between.
  expect(await player.path).toBe('/play/vantals/4104')
})

test('who opts out in the settings leaves both screens, and is asked anew at the next visit', async ({
  player,
}) => {
  await player.open('/play/vantals/4101', { page: 'menu', situation: 'still' })
  await player.set(`${stories}/4101`)
  await player.control('Members').waitFor()
  await player.set('push:/vantals-stories-settings/4101')
  await player.control('The server tells of').click()
  await player.control('Leave the stories').last().click()
  await player.read()
  await player.control('No stories').click()
  // The feed and the settings were both pushed over the server's screen, and the opt-out has to
  // take both away.
  await expect.poll(() => player.path).toBe('/play/vantals/4101')

  await player.set(`${stories}/4101`)
  await player.control('Join the stories').waitFor()
})

test('who could not leave the stories is still in them', async ({ player, page }) => {
  // Resolves only once 'Members' shows, so it fails for a player who would be asked to join again.
  const open = async () => {
    await player.set(`${stories}/4101`)
    await player.control('Members').waitFor()
  }
  await player.open('/play/vantals/4101', { page: 'menu', situation: 'still' })
  await open()
  await player.set('push:/vantals-stories-settings/4101')
  await player.control('Leave the stories').last().click()
  await player.read()
  // Set after the settings are on the screen, so that it is the saving that fails and not
  // something before it.
  await player.set('fail:postSettings')
  await player.control('No stories').click()
  await expect(page.getByText('The hosted servers can’t be reached')).toBeVisible()
  await player.read()
  await player.pad('B')
  // The failed opt-out has closed neither screen, so it takes one B to reach the feed and another
  // to reach the server.
  await expect.poll(() => player.path).toBe('/vantals-stories/feed/4101')
  await player.pad('B')
  await expect.poll(() => player.path).toBe('/play/vantals/4101')
  await open()
})

test('who leaves the settings before they have arrived saves nothing, and stays in the stories', async ({
  player,
}) => {
  await player.open('/play/vantals/4101', { page: 'menu', situation: 'still' })
  await player.set(`${stories}/4101`)
  await player.control('Members').waitFor()
  // The record still speaks of a server without stories.
  await player.page.evaluate(() => {
    const { settings } = window.host.stories
    settings.playerOptIn = settings.vantalOptIn = 2
  })
  // This has to come before the push, or the settings could arrive before the player has left
  // them.
  await player.set('late:fetchSettings')
  await player.set('push:/vantals-stories-settings/4101')
  await expect(player.page.getByText('Stories of Hearth and Harbour')).toBeVisible()
  await player.read()
  await player.pad('B')
  await expect.poll(() => player.path).toBe('/vantals-stories/feed/4101')
  await player.pad('B')
  await expect.poll(() => player.path).toBe('/play/vantals/4101')

  // Had leaving saved the values from the record, the entry route would now ask about joining
  // instead of showing 'Members'.
  await player.set(`${stories}/4101`)
  await player.control('Members').waitFor()
  expect(await player.path).toBe('/vantals-stories/feed/4101')
})

test('whoever has joined a server by a shared link gets back from the screen that asked', async ({
  player,
  page,
}) => {
  await player.open('/play/vantals/4101', { page: 'menu', situation: 'still' })
  // Button 1 is B. These are functions, so that a way out is taken only within the loop, after
  // 'Play now' has gone.
  const ways = [
    () => page.evaluate(() => window.host.input.press(1)),
    // Without buttons, a press anywhere has to do.
    () => page.mouse.click(300, 300),
  ]
  for (const leave of ways) {
    // The screen is pushed anew in each round, since the round before has left it.
    await player.set('push:/vantals-story-share-link-modal-route/4101')
    await player.control('Play now').click()
    await expect(player.control('Play now')).toHaveCount(0)
    await leave()
    await expect.poll(() => player.path).toBe('/play/vantals/4101')
  }
})

test('without a tab in their path, the stories begin with the feed', async ({ player }) => {
  for (const path of ['/vantals-stories', '/vantals-story-entry-route']) {
    await player.open(path, { page: 'menu' })
    // The tab is added to whichever path was opened: /vantals-stories becomes
    // /vantals-stories/feed, even without a server's id.
    await expect.poll(() => player.path).toBe(`${path}/feed`)
  }
})
