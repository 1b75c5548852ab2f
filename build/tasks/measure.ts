import { pathToFileURL } from 'node:url'
import { chromium } from '@playwright/test'
import { mapValues } from 'es-toolkit'
import { ensureChromium } from '../chromium'
import type { Measured, Way } from '../measure/rows'
import { buildPage } from '../pages'

const VISITS = 5

/** What a changing value costs on the page, beside the same page written by hand and with state. */
export default async function measure() {
  const outDir = '.cache/pages/measure'
  await buildPage({ name: 'rows', title: 'Rows', entry: 'build/measure/rows.tsx', outDir })

  const browser = await chromium.launch({ executablePath: await ensureChromium() })
  const seen: Record<Way, Measured[]> = { byHand: [], withFacets: [], withState: [] }
  // In turns, so that whatever else the machine does hits all ways alike.
  for (let visit = 0; visit < VISITS; visit++) {
    for (const way of Object.keys(seen) as Way[]) {
      const page = await browser.newPage()
      await page.goto(pathToFileURL(`${outDir}/index.html`).href)
      seen[way].push((await page.evaluate(`measure('${way}')`)) as Measured)
      await page.close()
    }
  }
  await browser.close()

  const table = mapValues(seen, (visits) => {
    const least = (name: keyof Measured) => Math.min(...visits.map((visit) => visit[name]))
    return {
      'draw 10,000 rows (ms)': least('draw').toFixed(1),
      'change one (ms)': least('one').toFixed(4),
      'change all (ms)': least('all').toFixed(1),
      'and lay them out (ms)': least('allLaidOut').toFixed(1),
      'writes for one': visits[0].written,
      'renders for one': visits[0].rendered,
    }
  })
  console.table(table)
}
