import { expect, test as base, type Page } from '@playwright/test'
import type { Host } from '../host'

/** Gamepad buttons, numbered as the game numbers them. */
const buttons = {
  A: 0,
  B: 1,
  X: 2,
  Y: 3,
  LB: 4,
  RB: 5,
  LT: 6,
  RT: 7,
  SELECT: 8,
  START: 9,
  UP: 12,
  DOWN: 13,
  LEFT: 14,
  RIGHT: 15,
}
export type PadButton = keyof typeof buttons

interface Opening {
  page?: 'menu' | 'gameplay' | 'kit'
  situation?: string
  locale?: string
  late?: number
}

const isMove = (button?: PadButton) => /^(UP|DOWN|LEFT|RIGHT)$/.test(button ?? '')

type Heard = Record<string, unknown>

/** Somebody in front of the screen, with every input at hand. */
export class Player {
  constructor(readonly page: Page) {}

  /** What `heard` has taken out of the game's log, for whoever wonders why a test failed. */
  private readonly past: Heard[] = []

  /** Opens a page at a path of the game's history, or one entry of the control kit by its name. */
  async open(path: string, { page = 'kit', ...options }: Opening = {}) {
    const settings = Object.entries(options).map(([name, value]) => `&${name}=${value}`)
    const at = path.startsWith('/') ? path : `/kit/${path}`
    await this.page.goto(`/${page}/?at=${encodeURIComponent(at)}${settings.join('')}`)
    await expect(this.page.locator('#root > *').first()).toBeAttached()
  }

  /** What takes input now and bears this text. It is not there while it is disabled. */
  control(text: string | RegExp) {
    return this.page.locator('[data-focusable-id]:not(.disabled)', { hasText: text })
  }

  /** What gamepad and keys act on. Nothing is marked so while the player points instead. */
  get focused() {
    return this.page.locator('[data-focusable-id].focused:visible')
  }

  /** The frame that marks it: there is one at most. */
  get outline() {
    return this.page.locator('[class*=_focused_] [class*=_focus_]:visible')
  }

  /**
   * A press that comes before the first screen slides in, or before the page listens, would be lost.
   * Only the game's own screens have buttons of the browser's.
   */
  private async untilPageListens() {
    await this.page.locator('[data-focusable-id]:visible, button:visible').first().waitFor()
    await this.page.waitForFunction(() => window.host.game.isHeard('engine:gamepad:onPress'))
  }

  /**
   * Waits until what has the focus has had it for the time that it takes to notice that. A press that comes
   * sooner does nothing, but for one that follows an arrow.
   */
  private look() {
    return this.page.evaluate(async () => {
      const find = () =>
        [...document.querySelectorAll('[data-focusable-id].focused')].find((item) =>
          item.checkVisibility(),
        )
      let seen = find()
      let since = performance.now()
      while (performance.now() - since < 420) {
        await new Promise(requestAnimationFrame)
        if (find() !== seen) [seen, since] = [find(), performance.now()]
      }
    })
  }

  /** Presses gamepad buttons, each once the last one has been acted on. */
  async pad(...names: PadButton[]) {
    await this.untilPageListens()
    for (const [index, name] of names.entries()) {
      if (/^[AXY]$/.test(name) && !isMove(names[index - 1])) await this.look()
      await this.page.evaluate((button) => window.host.input.press(button), buttons[name])
      await this.settle()
    }
  }

  /** Presses a gamepad button twice, before anybody sees what the first press has done. */
  async twice(name: PadButton) {
    await this.pad(name)
    await this.page.evaluate((button) => window.host.input.press(button), buttons[name])
    await this.settle()
  }

  async keys(...names: string[]) {
    await this.untilPageListens()
    for (const name of names) {
      if (/^(Enter|Space|[a-z])$/.test(name)) await this.look()
      await this.page.keyboard.press(name)
      await this.settle()
    }
  }

  /**
   * Moves on until what bears this text has the focus. Each press waits until the last one shows,
   * or a slow machine would lead past the place.
   */
  async goTo(text: string | RegExp, press: PadButton | `Arrow${string}`) {
    const marked = () =>
      this.focused.evaluateAll(([item]) => item?.getAttribute('data-focusable-id'))
    await expect(this.focused).toHaveCount(1)
    for (let moves = 0; ; moves++) {
      const shown = (await this.focused.textContent()) ?? ''
      if (typeof text === 'string' ? shown === text : text.test(shown)) return
      expect(moves, `No way ${press} to ${text}`).toBeLessThan(30)
      const before = await marked()
      await (press.startsWith('Arrow') ? this.keys(press) : this.pad(press as PadButton))
      await expect.poll(marked, `No way ${press} to ${text}`).not.toBe(before)
    }
  }

  /** Moves the sticks, as long as it takes for so many of the game's events: one per frame. */
  sticks(axes: [leftX: number, leftY: number, rightX: number, rightY: number], events = 1) {
    return this.page.evaluate(
      async ([axes, events]) => {
        for (let event = 0; event < events; event++) {
          window.host.input.sticks(...axes)
          await new Promise(requestAnimationFrame)
        }
      },
      [axes, events] as const,
    )
  }

  /** Lets a press be seen and acted on, which takes the page some 10 ms and a frame. */
  settle() {
    return this.page.evaluate(
      () => new Promise((resolve) => setTimeout(() => requestAnimationFrame(resolve), 30)),
    )
  }

  /**
   * Takes the time that a question takes. Answers that delete, spend, publish or close something do
   * nothing before that, nor right after another press.
   */
  read() {
    return this.page.waitForTimeout(450)
  }

  /** What the game was made to do since the last call, by kind: 'speech', 'sound', 'event' … */
  async heard(kind: string): Promise<Heard[]> {
    const entries = await this.page.evaluate((): Heard[] => window.host.log.splice(0))
    this.past.push(...entries)
    return entries.filter((entry) => entry.kind === kind)
  }

  /** The last of all that the game was made to do. */
  async tellPast() {
    await this.heard('')
    return this.past.slice(-30).map((entry) => JSON.stringify(entry))
  }

  /** Goes back from a screen of the game's own, which is drawn in the browser's plain elements. */
  leaveGameScreen() {
    return this.page.getByRole('button', { name: 'Back' }).click()
  }

  set(situation: string) {
    return this.page.evaluate((name) => window.host.set(name), situation)
  }

  get path() {
    return this.page.evaluate(() => window.host.history.list.at(-1)?.pathname)
  }
}

/** Milliseconds: two frames, as a busy machine takes twice as long for the same. */
export const SLOW = 32

/**
 * For how many milliseconds at most scripts, styles and layout keep the page's thread busy when a player
 * does this. Three times of sixty don't count: now and then the page also tidies up its memory.
 */
export async function highestCost(page: Page, times: number, act: () => Promise<void>) {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  const parts = ['ScriptDuration', 'RecalcStyleDuration', 'LayoutDuration']
  const readClock = async () => {
    const { metrics } = await session.send('Performance.getMetrics')
    return metrics.reduce((sum, { name, value }) => sum + (parts.includes(name) ? value : 0), 0)
  }
  const costs: number[] = []
  let before = await readClock()
  for (let time = 0; time < times; time++) {
    await act()
    const now = await readClock()
    costs.push((now - before) * 1000)
    before = now
  }
  return costs.sort((a, b) => a - b)[Math.floor(times * 0.95) - 1]
}

declare global {
  interface Window {
    host: Host
  }
}

export { expect }
export const test = base.extend<{ player: Player }>({
  player: async ({ page }, use, info) => {
    const errors: string[] = []
    page.on('pageerror', (error) => errors.push(error.message))
    page.on('console', (message) => {
      if (message.text().startsWith('No text for')) errors.push(message.text())
    })
    const player = new Player(page)
    await use(player)
    if (info.status !== info.expectedStatus) {
      const past = await player.tellPast()
      console.log(`“${info.title}” ended after the game was made to do this:\n${past.join('\n')}`)
    }
    expect(errors, 'errors on the page').toEqual([])
  },
})
