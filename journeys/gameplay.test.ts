/*
 * Follows the player through death, sleep, the furnace and the hot bar, and checks how resource
 * packs change the buttons. Tests act on the game's state through window.host and on the page
 * through keys, gamepad, mouse or touch, then wait for the path to show which screen won. Many of
 * them turn on order: the page may hear of a change late, so state is often changed within a
 * single call in the page, where no round trip to the test can come between.
 */
import { expect, test, type Player } from './player'

const WORLD = '/world'

/** The player dies in the running world. */
const die = (player: Player) => player.page.evaluate(() => window.host.life.die())

test('die and respawn by gamepad', async ({ player }) => {
  await player.open(WORLD, { page: 'gameplay' })
  // The buttons come a second after death, and a press before that does nothing.
  await player.page.evaluate(async () => {
    // Death, pause and press run in one call, so the press comes about 300 ms after death, well
    // within the second in which it must have no effect.
    window.host.life.die()
    await new Promise((resolve) => setTimeout(resolve, 300))
    window.host.input.press(0)
  })
  expect(await player.heard('respawn')).toEqual([])

  await expect(player.page.getByText('Mira went for a swim in lava')).toBeVisible()
  await expect(player.control('Respawn')).toBeAttached()
  // Three clicks beside the buttons, which the telemetry below has to report as the text "3".
  for (const x of [100, 200, 300]) await player.page.mouse.click(x, 100)
  await player.pad('A')
  await expect.poll(() => player.path).toBe(WORLD)

  const log = await player.page.evaluate(() => window.host.log)
  // A was pressed only once after the buttons came. The first request is lost, so the second shows
  // that the page asks again by itself.
  expect(log.filter(({ kind }) => kind === 'respawn')).toMatchObject([
    { isLost: true },
    { isLost: false },
  ])
  expect(log.filter(({ kind }) => kind === 'telemetry')).toMatchObject([
    { parameters: ['Respawn_Player_Button_PallixUI', { nonActionableClickCount: '3' }] },
  ])
})

test('the game menu over the death screen by keyboard', async ({ player }) => {
  await player.open(WORLD, { page: 'gameplay' })
  await die(player)
  await player.keys('ArrowDown')
  await expect(player.control('Respawn')).toBeAttached()
  await player.keys('Escape')
  expect(await player.path).toBe('/gameplay/menu')

  // An intro would swallow the second key.
  await player.keys('Escape', 'Escape')
  expect(await player.path).toBe('/gameplay/menu')

  // The player returns to life while the menu covers the death screen, so leaving the menu must
  // lead to the world and not back to that screen.
  await player.set('revived')
  await player.keys('Escape')
  await expect.poll(() => player.path).toBe(WORLD)
})

test('the world darkens slowly, and the screen fades in again after the game menu', async ({
  player,
}) => {
  await player.open(WORLD, { page: 'gameplay' })
  /** Waits until what holds the death message begins to change its look. */
  const transition = (step: 'die' | 'goBack', property: string) =>
    player.page.evaluate(
      ([step, property]) =>
        new Promise<void>((resolve) => {
          // The listener is in place before the step is taken, in the same call, so the start of
          // the transition can't be missed. The event bubbles up to the document, where the text
          // tells which element it came from.
          document.addEventListener('transitionrun', ({ propertyName, target }) => {
            const isIt = (target as Element).textContent?.includes('You died!')
            if (isIt && propertyName === property) resolve()
          })
          if (step === 'die') window.host.life.die()
          else window.host.history.goBack()
        }),
      [step, property],
    )
  await transition('die', 'background-size')
  await player.page.evaluate(() => window.host.history.push('/gameplay/menu', ''))
  // The death screen has to be gone first; otherwise going back would have nothing to fade in.
  await expect(player.page.getByText('You died!')).toBeHidden()
  await transition('goBack', 'opacity')
})

test('a hardcore death by mouse', async ({ player }) => {
  const situation = 'hardcore'
  await player.open('/gameplay/death', { page: 'gameplay', situation })
  await expect(player.control('Leave the world')).toBeVisible()
  await player.read()
  await player.control('Leave the world').click()
  await expect(player.page.getByText('Saving the world…')).toBeVisible()
  // Leaving the world loads the page of the menu, so the address is checked here instead of the
  // path within the page.
  await expect(player.page).toHaveURL(/\/menu\//)

  await player.open('/gameplay/death', { page: 'gameplay', situation })
  await player.control('Spectate').click()
  await expect.poll(() => player.path).toBe(WORLD)
})

test('a world that respawns at once asks nothing', async ({ player }) => {
  await player.open(WORLD, { page: 'gameplay', situation: 'immediate-respawn' })
  await die(player)
  await expect(player.page.getByText('Respawning…')).toBeVisible()
  // Checked after "Respawning…" has appeared, since before that the button would be missing
  // anyway.
  await expect(player.control('Respawn')).not.toBeAttached()
  await expect.poll(() => player.path).toBe(WORLD)
})

test('who dies again before the page hears of the return can still respawn', async ({ player }) => {
  await player.open(WORLD, { page: 'gameplay', late: 300 })
  await die(player)
  await player.control('Respawn').click()
  await player.page.waitForFunction(() => {
    // One entry in the history means that the page has already gone back to the world. The new
    // death follows in the same call, while news of the return is still 300 ms away.
    const isBack = window.host.history.list.length === 1
    if (isBack) window.host.life.die()
    return isBack
  })
  // The screen starts over, with its buttons off at first.
  await expect(player.control('Respawn')).not.toBeAttached()
  await player.control('Respawn').waitFor()
  await player.read()
  await player.control('Respawn').click()
  await expect.poll(() => player.path).toBe(WORLD)
})

test('no screen stays whose reason came and went before the page heard of it', async ({
  player,
}) => {
  /** Once the page has gone back, and long before the game's answer. */
  const onReturn = (event: 'death' | 'nap') =>
    player.page.evaluate(
      (event) =>
        new Promise<void>((resolve) => {
          const { history, life, bed } = window.host
          // Frames could come too late.
          const timer = setInterval(() => {
            if (history.list.length > 1) return
            clearInterval(timer)
            if (event === 'death') life.die()
            else bed.sleep()
            // The event and its end happen in one go, so when the page hears of the event, its
            // reason is already gone. Both ends are set whichever event it was.
            life.revive()
            bed.state.isPlayerSleeping = false
            resolve()
          })
        }),
      event,
    )
  await player.open(WORLD, { page: 'gameplay', late: 300 })
  await die(player)
  await player.control('Respawn').click()
  await onReturn('death')
  await expect.poll(() => player.path).toBe(WORLD)

  await player.page.evaluate(() => window.host.bed.sleep())
  await player.control('Leave bed').waitFor()
  await player.read()
  await player.control('Leave bed').click()
  await onReturn('nap')
  await expect.poll(() => player.path).toBe(WORLD)
})

test('who is killed in bed is told so, and gets up afterwards', async ({ player }) => {
  await player.open(WORLD, { page: 'gameplay' })
  await player.page.evaluate(() => window.host.bed.sleep())
  await expect(player.page.getByText('Leave bed')).toBeVisible()
  await player.page.evaluate(() => {
    // In this order, so that the page hears of the waking first.
    window.host.bed.state.isPlayerSleeping = false
    // The death screen has to come up although the bed screen was open, and after the respawn the
    // path must be the world, not the bed.
    window.host.life.die()
  })
  await player.control('Respawn').click()
  await expect.poll(() => player.path).toBe(WORLD)
})

test('who is left alone in bed with "Open chat" has "Leave bed" instead', async ({ player }) => {
  await player.open('/gameplay/bedtime', { page: 'gameplay', situation: 'still' })
  await player.keys('ArrowDown', 'ArrowDown')
  await expect(player.focused).toHaveText('Open chat')
  // With one sleeper required, the player no longer waits for others and "Open chat" goes away;
  // the focus has to pass to the button that takes its place.
  await player.page.evaluate(() => (window.host.bed.state.requiredSleepingPlayerCount = 1))
  await expect(player.focused).toHaveText('Leave bed')
})

test.describe('on a phone', () => {
  // Playwright's tap needs a context with touch, so the setting covers the whole group.
  test.use({ hasTouch: true, viewport: { width: 390, height: 844 } })

  test('sleep in company by touch', async ({ player }) => {
    await player.open('/gameplay/bedtime', { page: 'gameplay', situation: 'phone' })
    await expect(player.page.getByText('2 more of 3')).toBeVisible()
    // Forced, because the button doesn't take input yet and a normal tap would wait until it does.
    // This early tap must not wake the player.
    await player.page.getByText('Leave bed').tap({ force: true })
    await expect(player.control('Open chat')).toBeAttached()
    expect(await player.heard('wake-up')).toEqual([])

    await player.control('Open chat').tap()
    await expect.poll(() => player.path).toBe('/gameplay/chat')
    // The night ends while the chat covers the bed, so "Back" must skip the bed screen.
    await player.set('awake')
    await player.page.getByText('Back', { exact: true }).tap()
    await expect.poll(() => player.path).toBe(WORLD)

    await player.page.getByText('Go to bed').tap()
    await player.control('Leave bed').tap()
    await expect.poll(() => player.path).toBe(WORLD)
  })
})

test('the packs of the world dress the buttons', async ({ player }) => {
  await player.open('/gameplay/death', { page: 'gameplay', situation: 'copper-pack' })
  const button = player.control('Respawn')
  await expect(button).toHaveCSS('border-image-source', /ui\/copper\.png/)
  await player.set('ice-pack')
  await expect(button).toHaveCSS('border-image-source', /ui\/ice\.png/)

  await player.page.evaluate(() =>
    window.host.packs.use([
      {
        identifier: 'common_buttons.light_text_button',
        textureData: [
          {
            identifier: '$new_ui_button_texture',
            path: `no)such'"\\ } body { display: none } /*`,
            sliceSize: '4',
            uvSize: '[16, 16]',
          },
        ],
      },
    ]),
  )
  await expect(button).toHaveCSS('border-image-source', /no%29such/)
  await player.control('Respawn').click()
  await expect.poll(() => player.path).toBe(WORLD)
})

test('a pack that dresses the focused button alone leaves the others plain', async ({ player }) => {
  await player.open('/gameplay/death', { page: 'gameplay', situation: 'still' })
  await player.keys('ArrowDown')
  await player.goTo('Game menu', 'ArrowDown')
  /** With its frame, which lies around it. */
  const lookOf = async (label: string) => {
    const { x, y, width, height } = (await player.control(label).boundingBox())!
    // Adds 3 pixels on each side: a button of 100 by 20 at (50, 40) is taken as 106 by 26 from
    // (47, 37).
    const clip = { x: x - 3, y: y - 3, width: width + 6, height: height + 6 }
    return player.page.screenshot({ clip })
  }
  const look = async () => {
    // Pictures are compared byte by byte, so a transition still running would make them differ.
    await player.settle()
    return { other: await lookOf('Respawn'), focused: await lookOf('Game menu') }
  }
  const plain = await look()
  for (const pack of ['tint-pack', 'frame-pack', 'hover-pack']) {
    await player.set(pack)
    const dressed = await look()
    expect(dressed.other.equals(plain.other), `${pack} beside the focus`).toBe(true)
    // Of these packs, "tint-pack" alone must leave the focused button as it was; the other two
    // must change it.
    expect(dressed.focused.equals(plain.focused), `${pack} at the focus`).toBe(pack === 'tint-pack')
  }
})

test('a furnace that works', async ({ player }) => {
  await player.open('/gameplay/furnace', { page: 'gameplay' })
  // Counted from 0, so this is the third visible element that can take the focus.
  const smelted = player.page.locator('[data-focusable-id]:visible').nth(2)
  await expect(smelted).toHaveText('3')
  await expect(player.page.getByText('Burn: 50%')).toBeVisible()
  await expect(smelted).toHaveText('4')
  // Neither key may close the furnace; only the X does.
  await player.keys('Enter', 'Escape')
  expect(await player.path).toBe('/gameplay/furnace')
  await player.page.getByText('X', { exact: true }).click()
  await expect.poll(() => player.path).toBe(WORLD)
})

test('the hot bar tells what the player carries', async ({ player, page }) => {
  await player.open('/gameplay/hud', { page: 'gameplay' })
  // The number at the end must begin with 1 to 9, so a slot that shows 0 is left out, while "1:
  // Torch 42" matches. The list also fixes the order and allows no fifth slot.
  await expect(page.getByText(/^\d: .+ [1-9]/)).toHaveText([
    '0: Iron pickaxe 1',
    '1: Torch 42',
    '2: Bread 7',
    '8: Water bucket 1',
  ])
})
