import { readdirSync, readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin } from 'vite'
import { root } from './root'

const packageFolder = /^.*node_modules\/(?:@[^/]+\/)?[^/]+/

/**
 * Writes `licences.txt` into a page's folder: copyright lines and licences of the libraries and fonts
 * that the page really holds, as their packages bring them. Their licences ask for that.
 */
export function notices(): Plugin {
  return {
    name: 'notices',
    enforce: 'post',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const sources = Object.values(bundle).flatMap((file) =>
          file.type === 'chunk' ? file.moduleIds : file.originalFileNames,
        )
        const folders = new Set(sources.flatMap((source) => packageFolder.exec(source) ?? []))
        this.emitFile({
          type: 'asset',
          fileName: 'licences.txt',
          source: [...folders].map((folder) => toNotice(resolve(root, folder))).join('\n\n'),
        })
      },
    },
  }
}

function toNotice(folder: string) {
  const { name, version } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'))
  const file = readdirSync(folder).find((file) => /^licen[cs]e/i.test(file))
  if (!file) throw new Error(`${name} is part of the page, and has no licence to go with it`)
  return `=== ${name} ${version} ===\n\n${readFileSync(`${folder}/${file}`, 'utf8').trim()}`
}
