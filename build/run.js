// node build/run.js TASK: installs what is missing, then runs build/tasks/TASK.ts.
import { fileURLToPath } from 'node:url'
import { installPackages } from './install.js'

installPackages()
const { runnerImport } = await import('vite')
const task = process.argv[2]
const file = fileURLToPath(new URL(`./tasks/${task}.ts`, import.meta.url))
const { module } = await runnerImport(file, { configFile: false, logLevel: 'error' })
await module.default()
