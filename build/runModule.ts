import { runnerImport } from 'vite'
import { aliases } from './aliases'
import { root } from './root'

/** Runs a module of the project here, in the build; gives its exports and the files it is made of. */
export const runModule = <Exports>(path: string) =>
  runnerImport<Exports>(root + path, {
    root,
    configFile: false,
    logLevel: 'error',
    resolve: { alias: aliases },
  })
