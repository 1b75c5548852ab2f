import { existsSync, rmSync } from 'node:fs'
import { basename, dirname, join, resolve } from 'node:path'
import { build, type InlineConfig, type Plugin, type Rolldown } from 'vite'
import { buildEverything } from './pages'
import { root } from './root'

// Apart from the delivered pages, so that those are never half built or made for developers.
const folder = '.cache/watched'
const folderOf = (name: string) => `${folder}/${name}`
export const watchedPages = Object.fromEntries(
  ['menu', 'gameplay', 'kit', 'host'].map((name) => [name, folderOf(name)]),
)

/**
 * Builds everything for developers, and again whenever a source is saved. `onBuilt` hears the name of
 * each page that is new since.
 */
export function watch(onBuilt: (name: string) => void) {
  rmSync(root + folder, { recursive: true, force: true })
  const buildAgain = async (config: InlineConfig) => {
    const name = basename(config.build?.outDir ?? '')
    const watcher = (await build({
      ...config,
      plugins: [config.plugins, newFiles()],
      build: {
        ...config.build,
        outDir: root + folderOf(name),
        // A page that is opened meanwhile finds its last files.
        emptyOutDir: false,
        minify: false,
        sourcemap: true,
        // Files that are saved together are one change.
        watch: { buildDelay: 50 },
      },
    })) as Rolldown.RolldownWatcher
    await new Promise<void>((resolve) => {
      let hasFailed = false
      watcher.on('event', (event) => {
        if (event.code === 'START') hasFailed = false
        if (event.code === 'ERROR') hasFailed = true
        if (event.code !== 'END') return
        resolve()
        if (!hasFailed) onBuilt(name)
      })
    })
  }
  return buildEverything(buildAgain)
}

/**
 * A new file is a change as well: where a module takes all that fit a pattern, and where one imports it
 * before it is there, as while branches change.
 */
function newFiles(): Plugin {
  return {
    name: 'new-files',
    resolveId: {
      // Asked only for what nobody else has found.
      order: 'post',
      handler(source, importer) {
        if (importer === undefined || !/^[./]/.test(source)) return
        let folder = dirname(resolve(dirname(importer), source))
        while (!existsSync(folder)) folder = dirname(folder)
        this.addWatchFile(folder)
      },
    },
    transform: {
      order: 'pre',
      filter: { code: 'import.meta.glob' },
      handler(code, module) {
        for (const [, folder] of code.matchAll(/'(\.[^'*{]*)[*{]/g)) {
          this.addWatchFile(join(dirname(module), folder))
        }
      },
    },
  }
}
