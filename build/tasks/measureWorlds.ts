/*
 * Measures worlds in a headless browser against the built kit page, served on a port the system
 * chooses. Each visit opens a new page, waits for enough covers, reads the browser's counters,
 * then presses twice and reads them around the second press. Visits to a short and a long list are
 * reduced to their least figures, and the difference between the lists gives the cost of one
 * world.
 */
import { chromium, type CDPSession, type Page } from '@playwright/test'
import { ensureChromium } from '../chromium'
import { buildHost, buildPage, kitPage } from '../pages'
import { serve } from '../serve'

const VISITS = 5
/**
 * The covers a visit waits for, and also what the cost of one world is divided by; both counts
 * must match what their situations show, or the result is skewed.
 */
const FEW = 9
const MANY = 502

/**
 * What one world costs in the delivered build, as a card and as a row, and what a player who has 500
 * waits for. Times are the page's own processor time, the least of several visits; a busy machine
 * still makes them longer.
 */
export default async function measureWorlds() {
  await Promise.all([buildPage(kitPage), buildHost()])
  const { port, close } = await serve(0)
  const browser = await chromium.launch({ executablePath: await ensureChromium() })

  const visit = async (path: string, situation: string, count: number) => {
    const page = await browser.newPage({ viewport: { width: 1280, height: 720 } })
    const session = await page.context().newCDPSession(page)
    await session.send('Performance.enable', { timeDomain: 'threadTicks' })
    await page.goto(`http://localhost:${port}/kit/?at=${path}&situation=${situation}`)
    await page.waitForFunction(
      (count) => document.querySelectorAll('[class*=_cover_]').length >= count,
      count,
      { polling: 200 },
    )
    await page.waitForTimeout(500)
    const mounted = await read(session, page)
    // The first press takes the edit buttons away from all cards.
    await press(page)
    // The counters add up over the page's life, so the cost of a press is the difference between
    // two readings.
    const before = await read(session, page)
    await press(page)
    const after = await read(session, page)
    await page.close()
    return { ...mounted, press: after.script + after.layout - before.script - before.layout }
  }
  const least = async (...where: Parameters<typeof visit>) => {
    const seen: Awaited<ReturnType<typeof visit>>[] = []
    for (let round = 0; round < VISITS; round++) seen.push(await visit(...where))
    // The least is taken for each figure on its own, so script and layout times may come from
    // different visits.
    return (name: keyof (typeof seen)[number]) => Math.min(...seen.map((one) => one[name]))
  }

  const table: Record<string, object> = {}
  for (const [name, path] of [
    ['card', '/kit/Worlds'],
    ['row', '/kit/Worlds/rows'],
  ]) {
    const few = await least(path, 'online', FEW)
    const many = await least(path, '500-worlds', MANY)
    // What the page costs without worlds cancels out in the difference. 986 more elements over 502
    // - 9 = 493 more worlds make 2 for each.
    const one = (figure: Parameters<typeof few>[0]) =>
      Number(((many(figure) - few(figure)) / (MANY - FEW)).toFixed(2))
    table[name] = {
      'scripts (ms)': one('script'),
      'styles and layout (ms)': one('layout'),
      elements: one('elements'),
      listeners: one('listeners'),
      'one press among 500 (ms)': Number(many('press').toFixed(1)),
    }
  }
  await browser.close()
  close()
  console.table(table)
}

async function read(session: CDPSession, page: Page) {
  const { metrics } = await session.send('Performance.getMetrics')
  // A metric the browser doesn't report counts as 0. Durations come in seconds and are turned into
  // milliseconds below.
  const valueOf = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0
  return {
    script: valueOf('ScriptDuration') * 1000,
    layout: (valueOf('RecalcStyleDuration') + valueOf('LayoutDuration')) * 1000,
    listeners: valueOf('JSEventListeners'),
    elements: await page.evaluate(() => document.querySelectorAll('*').length),
  }
}

async function press(page: Page) {
  await page.evaluate(() => window.host.input.press(13))
  await page.waitForTimeout(400)
}
