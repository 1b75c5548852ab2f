import { chromium } from '@playwright/test'
import { execFileSync, spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { root } from './root'

/** The one that never draws a window of its own comes first: it needs half the time. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
]
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
]
const canUseApt = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')

/**
 * The browser that the journeys run in: CHROMIUM, else one on PATH or in its usual place. Where there is
 * none, Playwright takes its own.
 */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const ending = process.platform === 'win32' ? '.exe' : ''
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name + ending)))
  return [...onPath, ...places].find(runs)
}

/** Finds a Chromium that runs, or installs one: the system's own where that takes no questions. */
export async function ensureChromium(): Promise<string | undefined> {
  const found = findChromium()
  if (found) return found
  if (!(await failureOfOwn())) return undefined
  const installed = installFromSystem()
  if (installed) return installed
  const install = ['install', '--only-shell', ...(canUseApt ? ['--with-deps'] : []), 'chromium']
  spawnSync(process.execPath, [`${root}node_modules/@playwright/test/cli.js`, ...install], {
    stdio: 'inherit',
  })
  const failure = await failureOfOwn()
  if (!failure) return undefined
  throw new Error(
    'The journeys need a Chromium. Install one (Debian: sudo apt-get install chromium; elsewhere ' +
      'Google Chrome will do), or set CHROMIUM to the path of its program.',
    { cause: failure },
  )
}

/** Why Playwright's own doesn't run: it may not be there, or the system may lack a library that it needs. */
async function failureOfOwn(): Promise<unknown> {
  try {
    await (await chromium.launch()).close()
  } catch (error) {
    return error
  }
}

function installFromSystem() {
  if (!canUseApt) return undefined
  console.log('Installing Chromium from the system’s packages …')
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit', env })
  // Not every system has a package for the first of them.
  for (const name of names.slice(0, 2)) {
    spawnSync('apt-get', ['install', '-y', '-qq', name], {
      stdio: ['ignore', 'ignore', 'inherit'],
      env,
    })
    const installed = findChromium()
    if (installed) return installed
  }
  return undefined
}

/** Ubuntu has a `chromium` that only tells where to get one. */
function runs(file: string) {
  if (!existsSync(file)) return false
  return process.platform !== 'linux' || spawnSync(file, ['--version']).status === 0
}
