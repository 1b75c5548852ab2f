/*
 * Walks through screens as somebody who relies on speech, checking what is said after gamepad
 * presses and typed text. Nearly all steps go through `hear`, which presses, gathers speech until
 * an expected phrase has come, and returns what was gathered so that a test can also rule phrases
 * out. The order of the steps matters, since each starts from the focus the one before it left
 * behind.
 */
import { expect, test, type PadButton, type Player } from './player'

/** Presses these, and waits until the last of them is followed by this. Gives all that was said. */
async function hear(player: Player, presses: PadButton[], expected: string) {
  // With an empty list nothing is pressed, and the function just waits for speech that is still to
  // come.
  await player.pad(...presses)
  let said = ''
  await expect
    .poll(async () => {
      // `heard` hands out an entry once, so the texts are added up over the polls. Each ends with
      // a line break, and therefore an expected phrase has to lie within a single utterance.
      for (const { text } of await player.heard('speech')) said += `${String(text)}\n`
      return said
    })
    .toContain(expected)
  return said
}

test('somebody who only listens reports a player, and hears whose profile and which field it is', async ({
  player,
}) => {
  await player.open('/add-friend', { page: 'menu', late: 300 })
  await hear(player, [], 'Search field')
  await hear(player, ['DOWN'], '12 players')
  await hear(player, ['DOWN'], 'ArcticFox')
  const arrival = await hear(player, ['A'], 'Profile of ArcticFox')
  // Answers are 300 ms late, which leaves time for a wrong name to be spoken before the right one.
  // `arrival` holds everything said since the press.
  expect(arrival).not.toContain('My profile')
  await hear(player, ['RIGHT'], 'Options')
  await hear(player, ['A'], 'Options . Dialog')
  // The title of the dialog is spoken on entering it and not repeated on a move inside it.
  expect(await hear(player, ['DOWN'], 'Mute')).not.toContain('Options')
  await hear(player, ['DOWN'], 'Report')
  await hear(player, ['A'], 'Where did it happen?')
  await hear(player, ['A'], 'In the chat')
  await hear(player, ['DOWN'], 'In a world')
  await hear(player, ['DOWN'], 'In the gamertag')
  await hear(player, ['A'], 'Selected')
  await hear(player, ['DOWN'], 'Next')
  const question = 'Why do you report ArcticFox?'
  await hear(player, ['A'], `${question} . Text field . Empty`)
  await hear(player, ['A'], `Editing . ${question}`)
  await player.page.keyboard.type('Rude')
  await player.keys('Enter')
  await hear(player, [], `${question} . Text field . Rude`)
})

test('who comes back from a world hears where they are', async ({ player }) => {
  await player.open('/play/all', { page: 'menu' })
  await hear(player, [], 'Worlds (9)')
  await hear(player, ['DOWN'], 'Create new world')
  await hear(player, ['DOWN'], '1 of 9')
  await hear(player, ['RIGHT'], '2 of 9')
  await hear(player, ['RIGHT'], 'Mossy Vale')
  await player.pad('A')
  await expect.poll(() => player.path).toContain('/running/')
  await player.leaveGameScreen()
  // The player left from the third world (1 of 9, then RIGHT twice) and must be told that same
  // place on return.
  await hear(player, [], 'Play . Screen . Mossy Vale . World . 3 of 9')
})

test('who has just come to a friend hears the name again as the list above it changes', async ({
  player,
}) => {
  await player.open('/play/all', { page: 'menu', situation: 'still' })
  await player.control('Friends(').click()
  // The focus has to rest on the friend before the list changes, because the name is expected
  // again without a press.
  await hear(player, ['DOWN', 'DOWN', 'DOWN'], 'LanternLou')
  await player.set('friend-comes')
  await hear(
    player,
    [],
    'Friends online: 4 . Friends online, section 1 of 2 . 4 friends . LanternLou',
  )
})

test('a message is not lost to the name of its screen, which comes later', async ({ player }) => {
  await player.open('/vantals-stories/feed/4101', { page: 'menu', situation: 'console,offline' })
  // Name and message are expected in one utterance, so neither may cut off the other.
  await hear(player, [], 'Stories of Hearth and Harbour . This couldn’t be loaded')
})

test('every stop at a comment says something, also one that nobody likes, and the way of a new one', async ({
  player,
}) => {
  // The id contains a slash and a question mark. Encoded as `story%2F1%3F` it stays one part of
  // the path; raw, it would be split and its end read as a query.
  const path = `/vantals-story-comments/${encodeURIComponent('story/1?')}/4101`
  await player.open(path, { page: 'menu' })
  await hear(player, [], 'Comments . Screen')
  await expect(player.page.getByText('I want one too.')).toBeVisible()
  await hear(player, ['DOWN'], 'OakAndOtter')
  await hear(player, ['DOWN'], '0 likes')
  await hear(player, ['RIGHT'], 'OakAndOtter . What you can do . Like')

  await hear(player, ['UP', 'UP'], 'Write a comment')
  await hear(player, ['A'], 'Editing')
  await player.page.keyboard.type('Me too')
  await player.keys('Enter')
  await hear(player, ['RIGHT'], 'Post')
  const posting = await hear(player, ['A'], 'Write a comment')
  expect(posting).toContain('Me too')
  // The dot does not match a line break, so this forbids the old text and the placeholder only
  // within the same utterance.
  expect(posting).not.toMatch(/Me too.*Write something/)
})

test('somebody who only listens writes a story, and meets its buttons in the order of their numbers', async ({
  player,
}) => {
  await player.open('/vantals-story-entry-route/feed/4101', { page: 'menu', late: 300 })
  await hear(player, [], 'Feed . Tab')
  await hear(player, ['DOWN'], 'Add a story')
  await hear(player, ['A'], 'Add a picture . Button . 1 of 3')
  await hear(player, ['DOWN'], 'Text field . 2 of 3')
  await hear(player, ['DOWN'], 'Cancel . Button . 3 of 3')
  await hear(player, ['UP'], 'Text field')
  await hear(player, ['A'], 'Editing')
  await player.page.keyboard.type('An otter!')
  // With a text in the field there is also a button to post it: the field goes from 2 of 3 to 2 of
  // 4, and Cancel from 3 of 3 to 4 of 4.
  await hear(player, ['DOWN', 'B'], 'Text field . 2 of 4 . An otter!')
  await hear(player, ['DOWN'], 'Post the story . Button . 3 of 4')
  await hear(player, ['LEFT'], 'Cancel . Button . 4 of 4')
})

test('settings that were locked can be reached and heard once they are unlocked', async ({
  player,
}) => {
  await player.open('/create-new-world/multiplayer', { page: 'menu', situation: 'console' })
  await hear(player, ['RIGHT'], 'Multiplayer . Switch . On')
  await hear(player, ['A'], 'Off')
  // Switching multiplayer off locks the setting below it, which can still be reached and says that
  // it is disabled.
  await hear(player, ['DOWN'], 'Disabled')
  await hear(player, ['UP', 'A'], 'On')
  await hear(player, ['DOWN'], 'Friends')
})
