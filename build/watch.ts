import { basename } from 'node:path'
import { build, type InlineConfig, type Rolldown } from 'vite'
import { buildEverything } from './pages'
import { root } from './root'

// Apart from the delivered pages, so that those are never half built or made for developers.
const folderOf = (name: string) => `.cache/watched/${name}`
export const watchedPages = Object.fromEntries(
  ['menu', 'gameplay', 'kit', 'host'].map((name) => [name, folderOf(name)]),
)

/**
 * Builds everything for developers, and again whenever a source is saved. `onBuilt` hears the name of
 * each page that is new since.
 */
export function watch(onBuilt: (name: string) => void) {
  const buildAgain = async (config: InlineConfig) => {
    const name = basename(config.build?.outDir ?? '')
    const watcher = (await build({
      ...config,
      build: {
        ...config.build,
        outDir: root + folderOf(name),
        minify: false,
        sourcemap: true,
        watch: {},
      },
    })) as Rolldown.RolldownWatcher
    await new Promise<void>((resolve) => {
      let hasFailed = false
      watcher.on('event', (event) => {
        if (event.code === 'START') hasFailed = false
        if (event.code === 'ERROR') {
          hasFailed = true
          console.error(event.error.message)
        }
        if (event.code !== 'END') return
        resolve()
        if (!hasFailed) onBuilt(name)
      })
    })
  }
  return buildEverything(buildAgain)
}
