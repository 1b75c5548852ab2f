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
    const page = await browser.newPage()
    await page.goto(pathToFileURL(`${outDir}/index.html`).href)
    const seen = (await page.evaluate(`measure('${way}')`)) as Measured
    table[way] = {
      'draw 10,000 rows (ms)': seen.draw.toFixed(1),
      'change one (ms)': seen.one.toFixed(4),
      'change all (ms)': seen.all.toFixed(2),
      'writes for one': seen.written,
      'renders for one': seen.rendered,
    }
    await page.close()
  }
  await browser.close()
  console.table(table)
}
