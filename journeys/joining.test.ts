/*
 * Checks the warnings and notices that stand between the player and a server, a world or a
 * setting. Most steps push a notice over an open screen, answer it, and then look at the path for
 * where the player ended up and at `window.host.options` for what was remembered. A notice that
 * must be answered is also tried with B, which has to leave it open. Calls to `player.read` give a
 * notice its time before the press that is meant to count.
 */
import { expect, test, type Player } from './player'

/**
 * Gives the flag of the IP warning first and that of the online warning second, so `[true, false]`
 * means that only the first was agreed to.
 */
const accepted = ({ page }: Player) =>
  page.evaluate(() => {
    const { doNotShowMultiplayerIpSafetyWarning, doNotShowMultiplayerOnlineSafetyWarning } =
      window.host.options.notifications
    return [doNotShowMultiplayerIpSafetyWarning, doNotShowMultiplayerOnlineSafetyWarning]
  })

test('nobody joins a server before agreeing to the warning', async ({ player }) => {
  await player.open('/settings', { page: 'menu', situation: 'console,silent' })
  const warning = '/online-play-warning/external/7'
  await player.set(`push:${warning}`)
  await expect(player.focused).toHaveText('Proceed')
  await player.pad('B')
  expect(await player.path).toBe(warning)

  await player.pad('LEFT')
  await expect(player.focused).toHaveText('Back')
  await player.pad('A')
  // Going back must not count as agreeing, so both flags are still false.
  expect([await player.path, await accepted(player)]).toEqual(['/settings', [false, false]])

  await player.set(`push:${warning}`)
  await expect(player.focused).toHaveText('Proceed')
  await player.read()
  // The second press must not join again: one world runs, and exactly one press is recorded below.
  await player.twice('A')
  expect(await accepted(player)).toEqual([true, false])
  await expect(player.page.getByText('World running: 7')).toBeVisible()
  const presses = (await player.heard('telemetry')).map(
    ({ parameters }) => (parameters as string[])[0],
  )
  expect(presses).toEqual(['ServerTabScreen_PlayExternalServerButton_PallixUI'])
  // Leaving the world leads to the settings, so the warning must not have stayed underneath.
  await player.leaveGameScreen()
  expect(await player.path).toBe('/settings')
})

test('who listens hears the warning before the button that agrees to it', async ({ player }) => {
  await player.open('/settings', { page: 'menu', situation: 'console' })
  await player.set('push:/online-play-warning/external/7')
  // The parts must stand in this order within a single spoken text; “Proceed” read out as a text
  // of its own would not match.
  const warning = expect.stringMatching(/Nobody has looked at this server.*password.*Proceed/)
  await expect
    .poll(async () => (await player.heard('speech')).map(({ text }) => text))
    .toContainEqual(warning)
})

test('the warning names the kind of server, and agreeing joins that one', async ({ player }) => {
  await player.open('/settings', { page: 'menu' })
  // The first path names its server, and 123 comes back in `/running/123`. The second names none,
  // so the server has to come from the host.
  for (const [path, running] of [
    ['vantal/123', '/running/123'],
    ['third-party', '/running/lantern-harbour'],
  ]) {
    await player.set(`push:/online-play-warning/${path}`)
    await expect(player.page.getByText('Others run this server')).toBeVisible()
    await player.control('Proceed').click()
    await expect.poll(() => player.path).toBe(running)
    await player.leaveGameScreen()
  }
  // Both kinds set the second flag only; the first belongs to the external servers above.
  expect(await accepted(player)).toEqual([false, true])
})

test('notices that the game brings up', async ({ player }) => {
  await player.open('/settings', { page: 'menu', situation: 'console,silent' })
  const { page } = player
  const options = () =>
    page.evaluate(() => {
      const { renderDistance, showRenderDistanceWarningModal, useMobileDataOnce } =
        window.host.options.general
      return { renderDistance, showRenderDistanceWarningModal, useMobileDataOnce }
    })

  await player.set('push:/render-distance-warning-modal')
  await expect(player.focused).toHaveText('Use the recommended distance: 16 chunks')
  await player.pad('B')
  expect(await player.path).toBe('/render-distance-warning-modal')
  await player.pad('A')
  await expect(page.getByText('Keep mine: 16')).toHaveCount(0)
  expect(await player.path).toBe('/settings')
  // `toMatchObject` passes over `useMobileDataOnce`, which this notice has no part in.
  expect(await options()).toMatchObject({
    renderDistance: 16,
    showRenderDistanceWarningModal: false,
  })

  await player.set('push:/mobile-data-blocked-modal/show-modal')
  await expect(player.focused).toHaveText('Go back')
  await player.pad('DOWN')
  await expect(player.focused).toHaveText('Use mobile data once')
  await player.pad('A')
  await expect.poll(() => player.path).toBe('/settings')
  expect((await options()).useMobileDataOnce).toBe(true)

  // `isPermanent` wins over a remaining time, so 3 is not shown. With `isHours` a 1 reads “in an
  // hour”; without it 12 counts as days.
  for (const [query, expected] of [
    ['isPermanent=1&timeRemaining=3', 'This will not end.'],
    ['timeRemaining=1&isHours=1', 'in an hour'],
    ['timeRemaining=12&banReason=cheating', 'in 12 days'],
  ]) {
    await player.set(`push:/player-banned-modal?${query}`)
    await expect(page.getByText(expected)).toBeVisible()
    await expect(player.focused).toHaveText('More information')
    await player.pad('A')
    // The expected array has one entry and lengths must agree, so the link is opened once per
    // round; links of earlier rounds have been handed over already.
    await expect.poll(() => player.heard('link')).toMatchObject([{ link: 'banned' }])
    await player.pad('B')
    expect(await player.path).toBe('/settings')
  }
})

test('a hosted world that can’t be joined says so, and can be tried again', async ({ player }) => {
  await player.open('OnlineDialogs', { situation: 'fail:joinVantalWorld:10' })
  const join = player.control('Join a hosted world')
  // The second click must neither hide the failure nor start another attempt.
  await join.dblclick()
  await expect(player.page.getByText('You are a member of too many worlds')).toBeVisible()
  await player.read()
  await player.pad('B')
  await expect(player.page.getByText('You are a member of too many worlds')).toBeHidden()
  await player.read()
  // Only the first attempt fails, so the same button now has to join.
  await join.click()
  await expect.poll(() => player.path).toBe('/running/123')
})

test('a template’s settings are unlocked from the notice about them', async ({ player }) => {
  await player.open('Notifications')
  const unlock = player.page.getByText('Unlock them')
  // B leaves the notice where it is, and “Unlock” takes it away. `as const` keeps each pair a
  // tuple, so `isLeft` is a boolean.
  for (const [answer, isLeft] of [
    ['B', true],
    ['Unlock', false],
  ] as const) {
    await player.read()
    await player.control('Unlock them').click()
    await expect(player.page.getByText('Unlock the settings?')).toBeVisible()
    await player.read()
    // “Unlock them” in the notice contains the word too; the button of the question comes last.
    if (answer === 'B') await player.pad('B')
    else await player.control('Unlock').last().click()
    await expect(player.page.getByText('Unlock the settings?')).toBeHidden()
    await expect(unlock).toBeVisible({ visible: isLeft })
  }
  await player.pad('A')
  await expect(unlock).toBeVisible()
})
