import { spawn } from 'node:child_process'
import { ensureChromium } from '../chromium'
import { root } from '../root'

/** Everything that must hold before a change lands. The first failing step ends the run. */
export default async function test() {
  const chromium = await ensureChromium()
  await Promise.all([
    run('tsc', ['--noEmit']),
    run('tsc', ['--noEmit', '-p', 'tsconfig.pages.json']),
    run('eslint', ['.', '--max-warnings=0', '--cache', '--cache-location=.cache/eslint']),
    run('prettier', [
      '--check',
      '--log-level=warn',
      '--cache',
      '--cache-location=.cache/prettier',
      '.',
    ]),
  ])
  // Otherwise a machine's NODE_ENV=production would leave out what only developers see.
  await run('vitest', ['run'], { NODE_ENV: 'test' })
  await run('node', ['build/run.js', 'bundle'])
  // A machine that is busy for a moment must not stop anybody; what fails every time still does.
  await run('playwright', ['test', '--retries=2'], { CHROMIUM: chromium })
}

function run(command: string, parameters: string[], settings: NodeJS.ProcessEnv = {}) {
  return new Promise<void>((resolve, reject) => {
    const started = Date.now()
    const child = spawn(command, parameters, {
      cwd: root,
      stdio: 'inherit',
      shell: process.platform === 'win32',
      env: {
        ...process.env,
        ...settings,
        PATH: `${root}node_modules/.bin${process.platform === 'win32' ? ';' : ':'}${process.env.PATH}`,
      },
    })
    child.once('error', reject)
    child.once('exit', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1)
      if (code === 0) {
        console.log(`${command}: passed in ${seconds} s`)
        resolve()
      } else {
        console.error(`${command}: failed`)
        process.exit(1)
      }
    })
  })
}
