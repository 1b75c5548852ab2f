/*
 * Checks the feed while it changes under the player: posts that are deleted, pages that vanish, a
 * picture that arrives late, and focus that must not get lost. post finds an entry by its text,
 * and choose opens the menu of that entry and picks an option. A deletion takes two presses on
 * 'Delete story', first in the menu and then in the question, with player.read before the second.
 * With 'late:delete' set, the tests can act between that answer and the moment when the post goes.
 */
import { expect, test, type Player } from './player'

const openFeed = (player: Player) => player.open('/vantals-stories/feed/4101', { page: 'menu' })

/** The innermost element with a post's text and its buttons. */
const post = ({ page }: Player, text: string) => page.locator('[class*=_entry_]', { hasText: text })

/** Chooses something in a post's menu by mouse. */
async function choose(player: Player, text: string, option: string) {
  await post(player, text).getByText('Options').click()
  await player.control(option).click()
}

test('the last page of the feed goes with its only post', async ({ player }) => {
  await openFeed(player)
  await expect(post(player, 'Who took my boat?')).toBeVisible()
  // RowanHere has no picture of their own.
  const faces = post(player, 'I have put bread').locator('img')
  // The pattern asks for at least one character: some picture has to stand in for the missing one,
  // whichever it is.
  await expect(faces.first()).toHaveAttribute('src', /./)
  // Anchored at both ends, so that only the control named exactly 3 matches and not one with a 3
  // somewhere in its name.
  await player.control(/^3$/).click()
  const last = post(player, 'Welcome to our first day!')
  // Without exact, getByText ignores case and accepts parts of a text, so a count such as '1 like'
  // would match as well.
  await last.getByText('Like', { exact: true }).click()
  await expect(last).toContainText('1 like')

  // The page before takes long, and the list is empty meanwhile.
  await player.set('late:loadStoriesSlice')
  await choose(player, 'Welcome to our first day!', 'Delete story')
  await player.read()
  await player.control('Delete story').click()
  await expect(last).toHaveCount(0)
  // This passes at the first moment without the text, so it looks at the list right after the post
  // has gone, while the page before is still on its way. A list that is loading must not claim to
  // be empty.
  await expect(player.page.getByText('No stories yet')).toHaveCount(0)
  await expect(post(player, 'We sit at the fire tonight.')).toBeVisible()
  await expect(player.control(/^3$/)).toHaveCount(0)
})

test('a player who comes back to the last page as its only post goes sees the page before', async ({
  player,
}) => {
  await openFeed(player)
  await player.control(/^3$/).click()
  await player.set('late:delete')
  await choose(player, 'Welcome to our first day!', 'Delete story')
  await player.read()
  await player.control('Delete story').click()
  // The deletion is still under way while the player goes to page 2 and back to page 3.
  await player.control(/^2$/).click()
  await expect(post(player, 'We sit at the fire tonight.')).toBeVisible()
  await player.control(/^3$/).click()
  await expect(post(player, 'Welcome to our first day!')).toBeVisible()
  // Nobody has pressed 2 this time: once the post goes, page 3 no longer exists, and the feed has
  // to move to the page before by itself.
  await expect(post(player, 'We sit at the fire tonight.')).toBeVisible()
  await expect(player.control(/^3$/)).toHaveCount(0)
})

test('a post that moves up while the player is asked about it is still the one that goes', async ({
  player,
}) => {
  await openFeed(player)
  await player.set('late:delete')
  await choose(player, 'The lighthouse has a lamp!', 'Delete story')
  await player.read()
  await player.control('Delete story').click()
  // The first deletion is still pending when this question opens. Once that post goes, the ones
  // below move up by one, so a question that remembered a position instead of the post would now
  // mean a different story.
  await choose(player, 'Who took my boat?', 'Delete story')
  const question = player.page.getByText('Delete this story?')
  await expect(question).toBeVisible()
  await expect(post(player, 'The lighthouse has a lamp!')).toHaveCount(0)
  // Checked a second time because the list has changed since, and the question must outlast that.
  await expect(question).toBeVisible()

  // The first deletion has ended: the next one can fail, and be tried again.
  await player.set('fail:delete:8')
  await player.read()
  await player.control('Delete story').click()
  await player.control('Close').waitFor()
  await player.read()
  await player.control('Close').click()
  // The failed attempt has to leave the post and its menu usable. The same steps succeed now,
  // without another player.set.
  await choose(player, 'Who took my boat?', 'Delete story')
  await player.read()
  await player.control('Delete story').click()
  await expect(post(player, 'Who took my boat?')).toHaveCount(0)
})

test('who has played lately shows, though the game couldn’t find out when', async ({ player }) => {
  await player.open('/vantals-stories/feed/4101', {
    page: 'menu',
    situation: 'still,fail:fetchSessions',
  })
  // The sessions cannot be fetched here, which must keep back neither the posts nor the players
  // beside them.
  await expect(post(player, 'Who took my boat?')).toBeVisible()
  await expect(player.control('LanternLou')).toBeVisible()
})

test('a picture that comes late leaves the focused button in view', async ({ player }) => {
  await player.open('/vantals-stories/feed/4101', {
    page: 'menu',
    situation: 'silent,still,late:fetchStoryImage',
  })
  const first = post(player, 'The lighthouse has a lamp!')
  await first.getByText('Like', { exact: true }).waitFor()
  // The focus reaches the button before the picture is there, so that the picture's arrival can
  // move the button.
  await player.pad('DOWN', 'RIGHT')
  await expect(player.focused).toContainText('Like')
  await expect(first.locator('[class*=_picture_]')).toBeVisible()
  // Lower down, the legend covers it.
  await expect.poll(async () => (await player.focused.boundingBox())?.y).toBeLessThan(500)
})

test('whoever listens stays at the story when nothing stands beside it', async ({ player }) => {
  await player.open('/vantals-stories/feed/4101', { page: 'menu', situation: 'still' })
  await post(player, 'Who took my boat?').waitFor()
  await player.pad('DOWN', 'RIGHT')
  await player.goTo(/The wraith is no more/, 'DOWN')
  // There is nothing to the right of this story, and the focus must neither vanish nor jump to
  // another one.
  await player.pad('RIGHT')
  await expect(player.focused).toContainText('The wraith is no more')
})

test('a press right after a story has gone with its open menu opens no other menu', async ({
  player,
  page,
}) => {
  await openFeed(player)
  await player.set('late:delete')
  await choose(player, 'Who took my boat?', 'Delete story')
  await player.read()
  await player.control('Delete story').click()
  await player.read()
  // The menu of the post is opened once more while its deletion is still running, so that it is
  // open when the post disappears.
  await post(player, 'Who took my boat?').getByText('Options').click()
  const option = player.control('Delete story')
  await expect(option).toBeVisible()
  // The waiting happens inside the page, frame by frame, so that the press follows directly on the
  // disappearance. A press sent from the test would arrive later, by the time of a round trip.
  await page.evaluate(async () => {
    while (document.body.textContent?.includes('Who took my boat?')) {
      await new Promise(requestAnimationFrame)
    }
    window.host.input.press(0)
  })
  await player.read()
  await expect(option).toHaveCount(0)
  // Only the press that came right after the change is ignored; the next one opens a menu as
  // usual.
  await player.pad('A')
  await expect(option).toBeVisible()
})
