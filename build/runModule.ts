import { runnerImport } from 'vite'
import { aliases } from './aliases'
import { root } from './root'

/** Runs a module of the project here, in the build, and gives its exports. */
export async function runModule<Exports>(path: string): Promise<Exports> {
  const { module } = await runnerImport<Exports>(root + path, {
    root,
    configFile: false,
    logLevel: 'error',
    resolve: { alias: aliases },
  })
  return module
}
