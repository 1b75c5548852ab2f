// node build/run.js TASK: installs what is missing, then runs build/tasks/TASK.ts.
import { installPackages } from './install.js'

installPackages()
const { runnerImport } = await import('vite')
const task = process.argv[2]
const { module } = await runnerImport(new URL(`./tasks/${task}.ts`, import.meta.url).pathname, {
  configFile: false,
  logLevel: 'error',
})
await module.default()
