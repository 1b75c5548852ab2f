/*
 * Plays the screens around signing in and unlinking an account in a real page, with the presses a
 * player would make on a controller. The helper player opens a page in a named situation, pushes
 * further screens onto it and reports where the page stands; the assertions then look at focus,
 * visible text and the history. Most tests push a screen over another and check what is there
 * after it closes, so the order of steps matters. Waiting assertions come before single reads of
 * the path or query, because those reads don't retry.
 */
import { expect, test, type Player } from './player'

/**
 * Reads the query of the newest history entry, which the path alone doesn't include. An empty
 * history gives an empty string.
 */
const search = ({ page }: Player) =>
  page.evaluate(() => window.host.history.list.at(-1)?.search ?? '')

// Each row holds a path, the title its screen shows, and the name that the sign-in screen must
// receive as its source.
for (const [path, title, source] of [
  ['/sign-in-achievements', 'Sign in to collect achievements', 'SignInAchievements'],
  ['/sign-in-add-friend', 'Sign in to add friends', 'SignInAddFriend'],
  ['/sign-in-play-on-server', 'Sign in to play on servers', 'SignInPlayOnServer'],
  ['/sign-in-save-purchases', 'Keep what you buy', 'SignInSavePurchases'],
  ['/sign-in-dressing-room', 'Sign in to the dressing room', 'SignInDressingRoom'],
  ['/sign-in-marketplace', 'Sign in to the store', 'SignInMarketplace'],
  ['/sign-in-worlds-friends-servers', 'Sign in to play together', 'SignInWorldsFriendsServers'],
  ['/first-time-sign-in', 'Welcome!', 'FirstTimeSignIn'],
]) {
  // The title of the test carries the path, so a failing row can be told from the others.
  test(`${path} says what for, and tells the game's own screen`, async ({ player, page }) => {
    await player.open(path, { page: 'menu', situation: 'console' })
    // An exact match is needed so that a longer sentence containing the title doesn't count.
    await expect(page.getByText(title, { exact: true })).toBeVisible()
    // Focus has to have arrived before the press: A is meant for this button.
    await expect(player.focused).toHaveText('Sign in')
    await player.pad('A')
    // The change of screen takes a moment, so the path is polled. Once it is right, the query
    // belongs to the same entry and can be read once.
    await expect.poll(() => player.path).toBe('/sign-in')
    // The source ends in a fixed suffix behind the name from the row, so a renamed screen shows up
    // here.
    expect(await search(player)).toBe(`?signInSource=${source}Screen_PallixUI`)
  })
}

// The rows share one test and one open menu. If a screen failed to bring the gallery back as it
// was, the rows after it would fail as well.
test('what the game opens lies on an open menu, which is there again afterwards', async ({
  player,
}) => {
  await player.open('/screenshot-gallery', { page: 'menu', situation: 'still' })
  await expect(player.control('Jan 1, 2026')).toBeVisible()
  // The open menu is recognised by 'Oldest first', the choice that isn't selected and so isn't on
  // the closed control.
  await player.control('Newest first').click()
  const menu = player.control('Oldest first')
  await expect(menu).toBeVisible()
  // The second entry is a button that proves the pushed screen has opened. It differs for the last
  // two, which don't ask for a sign-in.
  for (const [path, button] of [
    ['/sign-in-achievements', 'Sign in'],
    ['/sign-in-add-friend', 'Sign in'],
    ['/sign-in-play-on-server', 'Sign in'],
    ['/sign-in-save-purchases', 'Sign in'],
    ['/sign-in-dressing-room', 'Sign in'],
    ['/sign-in-marketplace', 'Sign in'],
    ['/sign-in-worlds-friends-servers', 'Sign in'],
    ['/first-time-sign-in', 'Sign in'],
    ['/mobile-data-blocked-modal/show-modal', 'Go back'],
    ['/account-unlink', 'Cancel'],
  ]) {
    await player.set(`push:${path}`)
    await expect(player.control(button)).toBeVisible()
    // The menu must not be reachable as a control while another screen lies on it. The path is
    // given as a message, since the assertion alone wouldn't tell which row failed.
    await expect(menu, path).toHaveCount(0)
    await player.pad('B')
    // Seeing the menu again proves more than a return to the gallery: its open state has survived
    // too.
    await expect(menu, path).toBeVisible()
    expect(await player.path).toBe('/screenshot-gallery')
  }
})

test('a prompt to sign in leads on to where the player wanted to go', async ({ player }) => {
  // A target with a query of its own shows whether the encoding holds. Encoded it reads
  // %2Fplay%2Fservers%3Fa%3D1%26b%3D2; unencoded, b=2 would be taken for a parameter of the
  // prompt.
  const target = '/play/servers?a=1&b=2'
  const prompt = `/sign-in-worlds-friends-servers?redirectTo=${encodeURIComponent(target)}`
  await player.open('/settings', { page: 'menu', situation: 'console' })
  await player.set(`push:${prompt}`)
  await expect(player.focused).toHaveText('Sign in')
  await player.pad('A')
  // Path and query are compared together. The target must still be encoded when it is handed on,
  // or it would fall apart in the sign-in screen.
  expect([await player.path, await search(player)]).toEqual([
    '/sign-in',
    `?signInSource=SignInWorldsFriendsServersScreen_PallixUI&redirectTo=${encodeURIComponent(target)}`,
  ])

  // A screen that is called back while it slides out takes presses only once it has turned round.
  await expect(player.page.getByText('Sign in to play together')).toBeHidden()
  // The same prompt is opened a second time to take its other button.
  await player.set(`push:${prompt}`)
  await expect(player.focused).toHaveText('Sign in')
  // One step to the left of 'Sign in' lies the button that goes on without signing in, so the next
  // path is the target itself.
  await player.pad('LEFT', 'A')
  await expect.poll(() => player.path).toBe('/play/servers')
  // Here the target has been decoded, and both of its parameters arrive as they were written.
  expect(await search(player)).toBe('?a=1&b=2')

  // Closing a further prompt with B has to return to the target, not to the prompt that led there.
  await player.set('push:/first-time-sign-in')
  await expect(player.focused).toHaveText('Sign in')
  await player.pad('B')
  expect(await player.path).toBe('/play/servers')
})

// Both outcomes run in one session, the failure first, so the second round also shows that a
// failed attempt leaves the way open for another.
test('an account is unlinked once the game has done it, and stays when that fails', async ({
  player,
}) => {
  await player.open('/settings', { page: 'menu', situation: 'console,silent', late: 300 })
  // The state is read from the page at the time of the call, so the function can be used again in
  // each round.
  const state = () =>
    player.page.evaluate(() => window.host.account.user.accountUnlinkState as number)
  for (const [situation, result] of [
    ['fail:unlinkHalvernAccount', 'That didn’t work'],
    ['moving', 'Account unlinked'],
  ]) {
    await player.set(situation)
    // Delays the game's answer, so that the screen for the work in progress stays long enough for
    // the presses below.
    await player.set('late:unlinkHalvernAccount')
    await player.set('push:/account-unlink')
    await expect(player.focused).toBeVisible()
    // The button that unlinks is one step below the first focus, so a single careless press of A
    // doesn't reach it.
    await player.pad('DOWN')
    await expect(player.focused).toHaveText('Unlink account')
    await player.read()
    // The result is thrown away: this takes what was heard up to now, so that the count after the
    // double press starts at zero.
    await player.heard('telemetry')
    // The second press comes before the game has shown that it works on the first.
    await player.twice('A')
    await expect(player.page.getByText('Unlinking your account')).toBeVisible()
    // Two quick presses must report one action. A second event would mean that the unlinking was
    // requested again.
    expect(await player.heard('telemetry')).toHaveLength(1)
    // B must not leave while the game is at work, so the same text is expected before and after
    // the press.
    await player.pad('B')
    await expect(player.page.getByText('Unlinking your account')).toBeVisible()
    await expect(player.page.getByText(result)).toBeVisible()
    await player.read()
    await player.pad('B')
    // After either result B leads back to the settings and the state is 0 again, so nothing of
    // this attempt is carried into the next.
    expect([await player.path, await state()]).toEqual(['/settings', 0])
    // Waits until the screen has slid out. The next round pushes the same path, and a screen
    // called back too early would miss its presses.
    await expect(player.page.getByText('Unlink your Halvern account?')).toBeHidden()
  }
})

// The two orders differ in what is on top when the work ends: the notice, or the unlinking screen
// itself.
for (const end of ['before', 'after']) {
  test(`an unlinking that ends ${end} a notice is answered tells of its end`, async ({
    player,
  }) => {
    await player.open('/settings', { page: 'menu', situation: 'console,silent' })
    // Only this order needs the delay. Without it the unlinking could end while the notice is
    // still open, and both tests would check the same case.
    if (end === 'after') await player.set('late:unlinkHalvernAccount')
    await player.set('push:/account-unlink')
    await expect(player.focused).toBeVisible()
    await player.pad('DOWN')
    await expect(player.focused).toHaveText('Unlink account')
    await player.read()
    await player.pad('A')
    // The notice is pushed over the unlinking right after the press, and its focused button takes
    // over the input.
    await player.set('push:/announcement-modal/otters')
    await expect(player.focused).toHaveText('Continue')
    if (end === 'before') {
      const state = () => player.page.evaluate(() => window.host.account.user.accountUnlinkState)
      // The notice may be answered only once the state is 2; otherwise the order named in the
      // title would be left to chance.
      await expect.poll(state).toBe(2)
    }
    await player.pad('A')
    // Here the work still goes on under the notice, so its screen has to come back, and B must not
    // close it.
    if (end === 'after') {
      await expect(player.page.getByText('Unlinking your account')).toBeVisible()
      await player.pad('B')
    }
    // Both orders meet here: the player is told the result even if it came while the notice
    // covered the screen.
    await expect(player.page.getByText('Account unlinked')).toBeVisible()
    await expect(player.focused).toHaveText('Close')
    // Closing the result returns to the settings, with neither the notice nor the question left in
    // between.
    await player.pad('A')
    await expect.poll(() => player.path).toBe('/settings')
  })
}
