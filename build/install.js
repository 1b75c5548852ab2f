// Runs on a new machine with Node.js alone, so it uses nothing that has to be installed first.
import { execFileSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))
const stamp = `${root}node_modules/.installed`

/** What `engines` in package.json says, which npm only warns of. */
function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number)
  if (major >= 24 || (major === 22 && minor >= 13) || (major === 20 && minor >= 19)) return
  console.error(
    'This needs Node.js 24 or newer; 22 does from 22.13, and 20 from 20.19. ' +
      `Here is ${process.versions.node}.`,
  )
  process.exit(1)
}

/** Installs the packages that package-lock.json names, unless that very list is installed. */
export function installPackages() {
  // Before all else: an older one would install without some of them.
  checkNode()
  const wanted = createHash('sha256')
    .update(readFileSync(`${root}package-lock.json`))
    .digest('hex')
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return
  console.log('Installing packages …')
  // Older versions of npm would write the list anew, and NODE_ENV=production leave half of it out.
  const options = ['--no-save', '--include=dev', '--no-fund', '--no-audit', '--loglevel=error']
  execFileSync('npm', ['install', ...options], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  writeFileSync(stamp, wanted)
}
