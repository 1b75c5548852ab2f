/*
 * Follows purchases and invitations from the form to the world or screen they lead to, against a
 * simulated game in `window.host`. Situations such as `late:`, `fail:` and `lost:` decide how the
 * game answers, and the tests press buttons while an answer is outstanding. What the player sees
 * is compared with the game's log, which `asked` reduces to short lines in the order they
 * happened, so a doubled purchase or join shows up as an extra line.
 */
import { expect, test, type Player } from './player'

/** What the store was asked for, and which worlds the game was told to join. */
const asked = ({ page }: Player) =>
  page.evaluate(() =>
    window.host.log.flatMap(({ kind, tier, name, id }) =>
      kind === 'purchase' ? [`buy ${tier} "${name}"`] : kind === 'join' ? [`join ${id}`] : [],
    ),
  )

test('the plans wait for their prices, and say when none come', async ({ player }) => {
  const { page } = player
  await player.open('/vantals-pdp', { page: 'menu', situation: 'no-prices,free-trial' })
  await player.control('Try it for free').click()
  const retry = player.control('Try again')
  // The message comes once the plans have waited for prices in vain, hence the long timeout.
  await expect(page.getByText('The store can’t be reached')).toBeVisible({ timeout: 20_000 })
  await retry.click()
  // The message goes on the retry itself, while there are still no prices; they are set one step
  // later.
  await expect(page.getByText('The store can’t be reached')).toBeHidden()
  await player.set('prices')
  await expect(page.getByText('$7.99', { exact: true })).toBeVisible()
  await player.control('Get Vantals Core').click()
  await expect.poll(() => player.path).toBe('/vantals-create-screen')
})

test('two quick presses buy one subscription at a known price, and lead into its world once', async ({
  player,
}) => {
  const { page } = player
  await player.open('/vantals-purchase-subscription/core', {
    page: 'menu',
    situation: 'no-prices',
    late: 300,
  })
  // Without a price the label is in the document but not visible, so both states are checked.
  await expect(page.getByText('Buy for')).toBeAttached()
  await expect(page.getByText('Buy for')).toBeHidden()
  await player.set('prices')
  const buy = page.locator('[data-focusable-id]', { hasText: 'Buy for $3.99' })
  // A known price is not enough: the button stays disabled until the terms are accepted.
  await expect(buy).toHaveClass(/disabled/)
  await player.control('Vantal of RowanHere').click()
  await page.keyboard.type('The Workshop')
  await player.control('I have read the terms').click()
  await expect(buy).not.toHaveClass(/disabled/)
  await player.read()
  await buy.dblclick()
  await expect(page.getByText('Buying your subscription')).toBeVisible()
  await expect(page.getByText('World running: 4301')).toBeVisible()
  // The comparison is exact, so a second purchase or join from the double click would add a line
  // and fail here.
  expect(await asked(player)).toEqual(['buy Offer2Player "The Workshop"', 'join 4301'])

  await player.leaveGameScreen()
  // Leaving the world leads back to the form, where the button is disabled again and can't sell a
  // second subscription straight away.
  expect(await player.path).toBe('/vantals-purchase-subscription/core')
  await expect(buy).toHaveClass(/disabled/)
})

test('a double A on “Buy” doesn’t stop the purchase, also where nothing is read aloud', async ({
  player,
  page,
}) => {
  await player.open('/vantals-purchase-subscription/core', {
    page: 'menu',
    situation: 'silent,still,prices',
  })
  await player.control('I have read the terms').click()
  await player.pad('DOWN')
  await player.goTo(/^Buy/, 'DOWN')
  await player.read()
  await player.twice('A')
  // Had the second A reached a way to cancel, no world would be running.
  await expect(page.getByText('World running: 4301')).toBeVisible()
})

test('a purchase can be stopped or fail, and be tried again', async ({ player }) => {
  const { page } = player
  // The join is set to fail from the start, but that matters only once a purchase has gone
  // through, at the last press of the button below.
  await player.open('/vantals-purchase-subscription/plus-free-trial', {
    page: 'menu',
    situation: 'silent,fail:joinVantalWorld:10',
  })
  const buy = player.control('Start the free month')
  await player.control('I have read the terms').click()
  await player.control('Vantal of RowanHere').click()
  await page.keyboard.type('Darn')
  await player.read()
  await buy.click()
  await expect(page.getByText('Not these words')).toBeVisible()
  await player.read()
  await player.control('OK').click()
  await expect(page.getByText('Not these words')).toBeHidden()

  // A late answer keeps the purchase open long enough for B to stop it.
  await player.set('late:purchase')
  await player.read()
  await buy.click()
  await expect(page.getByText('Buying your subscription')).toBeVisible()
  await player.pad('B')
  await expect(page.getByText('Buying your subscription')).toBeHidden()

  await player.set('fail:purchase')
  await player.read()
  await buy.click()
  await expect(page.getByText('The purchase didn’t go through')).toBeVisible()
  await player.read()
  await player.pad('A')
  await expect(page.getByText('The purchase didn’t go through')).toBeHidden()

  await player.read()
  await buy.click()
  await expect(page.getByText('You are a member of too many worlds')).toBeVisible()
  await player.read()
  await player.pad('B')
  // Four presses of the button leave three purchase lines and one join. The join stands last, so
  // the attempts before it led into no world.
  expect(await asked(player)).toEqual([...Array(3).fill('buy trial ""'), 'join 4301'])
  // It is bought by now: the form would sell another one.
  await expect(player.control(/^Play$/)).toBeVisible()
  expect(await player.path).toBe('/play/vantals/4301')
})

test('after the purchase nobody is shown the form again on the way into the new world, nor kept there', async ({
  player,
  page,
}) => {
  // The request to join gets no answer here, which leaves the player waiting after the purchase is
  // done.
  await player.open('/vantals-purchase-subscription/core', {
    page: 'menu',
    situation: 'prices,still,lost:joinVantalWorld',
  })
  await player.control('I have read the terms').click()
  await player.read()
  await player.control('Buy for $3.99').click()
  // B must not come before the join is in the log: during the purchase itself it would stop the
  // buying instead of leaving the wait.
  await expect.poll(() => asked(player)).toContain('join 4301')
  await player.read()
  await expect(page.getByText('Buying your subscription')).toBeVisible()
  await player.pad('B')
  await expect.poll(() => player.path).toBe('/play/vantals/4301')
})

test('“Buy” waits until the game knows who buys', async ({ player, page }) => {
  await player.open('/vantals-purchase-subscription/core', {
    page: 'menu',
    situation: 'prices,unanswered:vanilla.playerProfile',
  })
  await player.control('I have read the terms').click()
  await player.read()
  // Price and terms are both there, so the unanswered player profile is what keeps the button
  // disabled.
  await expect(page.locator('.disabled', { hasText: 'Buy for $3.99' })).toBeVisible()
})

test('B right after “Buy” stops the purchase, not the screen', async ({ player }) => {
  const { page } = player
  // The form is pushed on top of another screen. If B closed the form as well, the path would be
  // `/play/all` and the check below would fail.
  await player.open('/play/all', { page: 'menu', situation: 'prices,still', late: 300 })
  await player.set('push:/vantals-purchase-subscription/core')
  await player.control('I have read the terms').click()
  await player.read()
  await player.control('Buy for $3.99').click()
  // Nothing is awaited between the click and B, and with answers 300 ms late the purchase is still
  // under way.
  await player.pad('B')
  await expect(page.getByText('Buying your subscription')).toBeHidden()
  await expect(player.control('Buy for $3.99')).toBeVisible()
  expect(await player.path).toBe('/vantals-purchase-subscription/core')
  // The dialog could vanish while the game went on buying, so the game's own state is read too.
  expect(await page.evaluate(() => window.host.subscriptions.purchase.state)).toBe(0)
})

test('an invitation link makes the player a member', async ({ player }) => {
  const { page } = player
  // The first attempt to join is refused and the second goes through.
  await player.open('Button', { situation: 'fail:joinVantal:0' })
  await player.set('push:/kit/JoinVantalsServer')
  const join = player.control('Join')
  await player.control('Enter the link here').click()
  await page.keyboard.type('https://vantals.example/invite/Xy7')
  await join.click()
  const refusal = page.getByText('You are a member of this Vantal already.')
  await expect(refusal).toBeVisible()

  await join.click()
  await expect(refusal).toBeHidden()
  await expect.poll(() => player.path).toBe('/kit/Button')
  const log = await page.evaluate(() => window.host.log)
  // Both attempts send just the last part of the link, `Xy7`, not the whole address.
  expect(log.filter(({ kind }) => kind === 'join-vantal')).toEqual(
    Array(2).fill({ kind: 'join-vantal', inviteCode: 'Xy7' }),
  )
  // There is one notice for two attempts, so the refused one did not announce a membership.
  expect(log.filter(({ kind }) => kind === 'notice')).toEqual([
    { kind: 'notice', text: 'You are a member now' },
  ])
})
