/*
 * Drives the list of worlds by mouse and by gamepad, and reads the outcome from the line that
 * begins with "Pressed:". Both locators are looked up anew at each assertion, so the same
 * expression can count the edit buttons before and after the input device changes.
 */
import { expect, test, type Player } from './player'

const pressed = ({ page }: Player) => page.getByText(/^Pressed:/)
const editButtons = ({ page }: Player) =>
  page.locator('[data-focusable-id]:visible', { hasText: /^Edit$/ })

test('a world is edited with its button, or with X on a gamepad', async ({ player, page }) => {
  await player.open('Worlds')
  // Two of the nine belong to others.
  await expect(editButtons(player)).toHaveCount(7)
  await editButtons(player).first().click()
  await expect(pressed(player)).toHaveText('Pressed: edit mossy-vale')

  await player.pad('UP')
  await expect(player.focused).toContainText('Mossy Vale')
  // The gamepad takes the seven buttons away, since X now edits the focused world; the mouse move
  // at the end brings them back.
  await expect(editButtons(player)).toHaveCount(0)
  await player.pad('RIGHT', 'X')
  await expect(pressed(player)).toHaveText('Pressed: edit one-heart')
  // The reader leaves out what it has just said, so each world must have its time.
  const hears = (text: string) =>
    expect.poll(async () => JSON.stringify(await player.heard('speech'))).toContain(text)
  await hears('One Heart Only . World . 4 of 9')
  await player.pad('LEFT')
  await hears('Mossy Vale . World . 3 of 9 . Survival . Play . Button')

  await page.mouse.move(300, 300)
  await expect(editButtons(player)).toHaveCount(7)
})

test('who may not play with others can still edit a world that is open to them', async ({
  player,
  page,
}) => {
  await player.open('Worlds', { situation: 'child-account' })
  await page.getByText('Old Harbour').click({ force: true })
  await player.pad('UP', 'DOWN', 'A')
  await expect(player.focused).toContainText('Old Harbour')
  await expect(pressed(player)).toHaveText('Pressed: nothing')
  await player.pad('X')
  await expect(pressed(player)).toHaveText('Pressed: edit old-harbour')

  // A does start a world that may be played, so "nothing" above comes from Old Harbour and not
  // from a button that was never heard.
  await player.pad('UP', 'RIGHT', 'RIGHT', 'RIGHT', 'A')
  await expect(pressed(player)).toHaveText('Pressed: play One Heart Only')
})
