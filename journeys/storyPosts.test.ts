/*
 * Covers what players write in the stories: a post with a picture by touch, a comment and a report
 * by keyboard, and a report by mouse that gets interrupted. open goes from the home screen to the
 * feed and, if given a path, pushes that screen on top, so that there is something to return to.
 * What has been typed must survive a failed attempt or another screen, and the form is empty again
 * once the post has gone through. What was reported is read back with player.heard.
 */
import { expect, test, type Player } from './player'

/**
 * With an empty path the test stays on the feed; otherwise the push waits until the feed shows.
 */
const open = async (player: Player, path: string, situation = 'still') => {
  await player.open('/home', { page: 'menu', situation })
  await player.set('push:/vantals-stories/feed/4101')
  await expect(player.page.getByText('The lighthouse has a lamp!')).toBeVisible()
  if (path) await player.set(`push:${path}`)
}

test.describe('by touch', () => {
  test.use({ hasTouch: true })

  test('a story that fails keeps its text and picture, and then is the first of all', async ({
    player,
    page,
  }) => {
    await open(player, '')
    // The player leaves the first page on purpose of the check below: after posting, the first
    // page has to show again, with the new story on it.
    await player.control(/^3$/).tap()
    await expect(page.getByText('Welcome to our first day!')).toBeVisible()
    await player.control('Add a story').tap()

    const text = page.locator('textarea:visible')
    // The tap goes to the focusable element around the textarea, which has to pass the focus on to
    // the field inside.
    await page.locator('[data-focusable-id]', { has: text }).tap()
    await expect(text).toBeFocused()
    await page.keyboard.type('We have built a bridge.')
    await player.control('Add a picture').tap()
    await player.control('Jan 1, 2026').first().tap()
    await expect(player.control('Change')).toBeVisible()

    await player.set('fail:postStory')
    await player.read()
    await player.control('Post').tap()
    await expect(page.getByText('Your story wasn’t posted')).toBeVisible()
    await player.read()
    await player.control('Close').tap()
    await expect(text).toHaveValue('We have built a bridge.')
    await expect(player.control('Remove')).toBeVisible()

    // Nothing is typed or chosen again: the kept text and picture are sent as they are, and this
    // time the posting succeeds.
    await player.read()
    await player.control('Post').tap()
    await expect(page.getByText('The lighthouse has a lamp!')).toBeVisible()
    await expect(page.getByText('We have built a bridge.').first()).toBeVisible()
    expect(await player.path).toBe('/vantals-stories/feed/4101')
    await player.control('Add a story').tap()
    // A new form starts without the text and the picture of the story that was just posted.
    await expect(text).toHaveValue('')
    await expect(player.control('Add a picture')).toBeVisible()
  })
})

test('a comment is written and another one reported by keyboard', async ({ player, page }) => {
  // The id contains a slash and a question mark. Encoded as story%2F1%3F it stays one segment of
  // the path, and the report further down must name it decoded, as 'story/1?'.
  const comments = `/vantals-story-comments/${encodeURIComponent('story/1?')}/4101`
  await open(player, comments, 'still,silent')
  await expect(page.getByText('I want one too.')).toBeVisible()
  // There is nothing to post while the field is empty, so the button is not there yet.
  await expect(player.control('Post')).toHaveCount(0)
  await player.keys('Enter')
  await expect(page.locator('input:visible')).toBeFocused()
  await page.keyboard.type('It shines!')
  // The first Enter ends the typing, the arrow moves on to 'Post', and the Enter after player.read
  // presses it.
  await player.keys('Enter', 'ArrowRight')
  await player.read()
  await player.keys('Enter')
  await expect(page.getByText('It shines!')).toBeVisible()
  // The invitation to write is back, so the field has been emptied after the comment was sent.
  await expect(page.getByText('Write a comment')).toBeVisible()

  await player.keys('ArrowDown', 'ArrowRight', 'ArrowDown', 'Enter')
  await expect(player.control('Delete comment')).toBeVisible()
  await player.keys('ArrowDown', 'ArrowDown')
  await expect(player.focused).toHaveText('Report to Zentro')
  await player.keys('Enter')

  await expect(page.getByText('Report OakAndOtter’s comment')).toBeVisible()
  await expect(player.focused).toHaveText('Hide what it says')
  await player.keys('ArrowRight')
  await expect(player.focused).toHaveText('This comment')
  await player.keys('ArrowDown', 'Enter')
  await expect(player.control('Something else')).toBeVisible()
  // Five steps down and Enter choose the entry, and the focus then rests on the control that shows
  // the choice.
  await player.keys(...Array<string>(5).fill('ArrowDown'), 'Enter')
  await expect(player.focused).toHaveText('Something else')
  // That alone says nothing.
  await expect(player.control('Report')).toHaveCount(0)
  // 'Something else' needs a second, more precise reason below it before the report can be sent.
  await player.keys('ArrowDown', 'Enter')
  await expect(player.control('Hate speech')).toBeVisible()
  await player.keys('ArrowDown', 'Enter')
  await expect(player.focused).toHaveText('Hate speech')
  await player.read()
  await player.keys('ArrowDown', 'ArrowDown', 'Enter')
  await expect(page.getByText('Thanks for telling us')).toBeVisible()
  // toMatchObject also compares the length of an array, so exactly one report has gone out. Its
  // comment is empty because nothing was typed.
  expect(await player.heard('report-story')).toMatchObject([
    { method: 'reportFeedItemToZentro', parentId: 'story/1?', reason: 'hatespeech', comment: '' },
  ])
  await player.read()
  await player.keys('Enter')
  await expect(page.getByText('Thanks for telling us')).toHaveCount(0)
  // Closing the thanks leads back to the comments and not to the form, which has served its
  // purpose.
  expect(await player.path).toBe(comments)
})

test('a report that is being written outlives its author’s membership, and an interruption', async ({
  player,
  page,
}) => {
  const comment = page.locator('[class*=_entry_]', { hasText: 'I want one too.' })
  await open(player, `/vantals-story-comments/${encodeURIComponent('story/1?')}/4101`)
  await comment.getByText('Options').click()
  await player.control('Report to Zentro').click()
  const text = page.locator('textarea:visible')
  await page.locator('[data-focusable-id]', { has: text }).click()
  await page.keyboard.type('Rude.')
  // Escape ends the typing only; the form stays open and keeps its text.
  await page.keyboard.press('Escape')

  // The author of the comment is no longer among the members from here on, so the form must not
  // depend on finding them there.
  await page.evaluate(() => (window.host.stories.members.players = []))
  await player.set('push:/play/all')
  // The other screen hides the form. After B, the text has to be there again as it was typed.
  await expect(text).toHaveCount(0)
  await player.pad('B')
  await expect(text).toHaveValue('Rude.')
  await player.control('Choose a reason').click()
  await player.control('Spam').click()
  await player.read()
  // Anchored, because other controls have names that merely begin with 'Report'.
  await player.control(/^Report$/).click()
  await expect(page.getByText('Thanks for telling us')).toBeVisible()
  expect(await player.heard('report-story')).toMatchObject([{ comment: 'Rude.' }])
})
