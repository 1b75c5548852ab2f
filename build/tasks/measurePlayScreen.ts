import { chromium, type Page } from '@playwright/test'
import { ensureChromium } from '../chromium'
import { buildHost, buildPage, deliveredPages } from '../pages'
import { serve } from '../serve'

const PRESSES = 12

/**
 * How long players with many worlds wait on the play screen of the delivered build, and the longest
 * frames while they scroll and move the focus. All times are the clock's, so a busy machine counts too.
 */
export default async function measurePlayScreen() {
  await Promise.all([...deliveredPages.map((page) => buildPage(page)), buildHost()])
  const { port, close } = await serve(0)
  const browser = await chromium.launch({ executablePath: await ensureChromium() })
  const table: Record<string, object> = {}
  for (const count of [500, 2000]) {
    const page = await browser.newPage({ viewport: { width: 1280, height: 720 } })
    await page.addInitScript(watchFrames)
    await page.goto(`http://localhost:${port}/menu/?at=/play/all&situation=${count}-worlds`)
    await page.waitForFunction(() => window.seen.worlds, null, { polling: 200 })
    const { screen, slideEnd, worlds } = await page.evaluate(() => window.seen)
    await page.waitForTimeout(1000)
    await page.mouse.move(600, 500)
    table[`${count} worlds`] = {
      'tabs and buttons (ms)': Math.round(screen),
      'worlds after the slide (ms)': Math.round(worlds - slideEnd),
      'scrolling (ms)': await longestFrame(page, () => page.mouse.wheel(0, 300)),
      'first press (ms)': await longestFrame(page, () => press(page), 1),
      'moving the focus (ms)': await longestFrame(page, () => press(page)),
    }
    await page.close()
  }
  await browser.close()
  close()
  console.table(table)
}

const press = (page: Page) => page.evaluate(() => window.host.input.press(13))

async function longestFrame(page: Page, act: () => Promise<void>, times = PRESSES) {
  await page.evaluate(() => (window.seen.longest = 0))
  for (let time = 0; time < times; time++) {
    await act()
    await page.waitForTimeout(250)
  }
  return page.evaluate(() => Math.round(window.seen.longest))
}

function watchFrames() {
  const seen: Window['seen'] = { screen: 0, slideEnd: 0, worlds: 0, longest: 0 }
  window.seen = seen
  let last = 0
  const look = (frame: number) => {
    seen.longest = Math.max(seen.longest, frame - last)
    last = frame
    // A frame that had to wait for the script bears an earlier time.
    const now = performance.now()
    const tab = document.querySelector('[class*=_tab_]')
    if (tab) seen.screen ||= now
    if (tab && !tab.closest('[class*=_exited_], [class*=_entering_]')) seen.slideEnd ||= now
    // The spinner goes once all have mounted.
    const areShown =
      document.querySelector('[class*=_cards_]') &&
      !document.querySelector('[class*=_hiddenContent_]')
    if (areShown) seen.worlds ||= now
    requestAnimationFrame(look)
  }
  requestAnimationFrame(look)
}

declare global {
  interface Window {
    seen: { screen: number; slideEnd: number; worlds: number; longest: number }
  }
}
