import { pathToFileURL } from 'node:url'
import { chromium } from '@playwright/test'
import { ensureChromium } from '../chromium'
import type { Measured, Way } from '../measure/rows'
import { buildPage } from '../pages'

/** What a changing value costs on the page, beside the same page written by hand and with state. */
export default async function measure() {
  const outDir = '.cache/pages/measure'
  await buildPage({ name: 'rows', title: 'Rows', entry: 'build/measure/rows.tsx', outDir })

  const browser = await chromium.launch({ executablePath: ensureChromium() })
  const table: Record<string, object> = {}
  for (const way of ['byHand', 'withFacets', 'withState'] satisfies Way[]) {
    const seen: Measured[] = []
    for (let visit = 0; visit < 5; visit++) {
      const page = await browser.newPage()
      await page.goto(pathToFileURL(`${outDir}/index.html`).href)
      seen.push((await page.evaluate(`measure('${way}')`)) as Measured)
      await page.close()
    }
    const least = (name: keyof Measured) => Math.min(...seen.map((visit) => visit[name]))
    table[way] = {
      'draw 10,000 rows (ms)': least('draw').toFixed(1),
      'change one (ms)': least('one').toFixed(4),
      'change all (ms)': least('all').toFixed(1),
      'and lay them out (ms)': least('allLaidOut').toFixed(1),
      'writes for one': seen[0].written,
      'renders for one': seen[0].rendered,
    }
  }
  await browser.close()
  console.table(table)
}
