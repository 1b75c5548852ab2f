/*
 * Loads the source modules through `runModule`, turns their drawings into PNG files and their
 * frame lists into WebM clips, and writes both into folders relative to the source that exports
 * them. A sheet in `.cache` then shows the results together. PNG files are written on every run,
 * clips only when `shows` says no.
 */
import { mkdir, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { shows, writeClip } from '../pictures/clips'
import { framesOf, toPng } from '../pictures/png'
import type * as Sources from '../pictures/sources'
import { toSheet } from '../pictures/sheet'
import { root } from '../root'
import { runModule } from '../runModule'

/** Draws all pictures from their sources; `build/pictures/index.ts` tells how to add one. */
export default async function pictures() {
  const { module } = await runModule<typeof Sources>('build/pictures/sources.ts')
  const { sources, clipSources } = module
  // The key `img/cup` in `/kit/a.pictures.ts` becomes `/kit/img/cup.png`: the key is a path from
  // the source's own folder, and the glob's leading slash stands for the project's.
  const drawn = Object.entries(sources).flatMap(([source, pictures]) =>
    Object.entries(pictures).map(([path, drawing]) => ({
      name: join(dirname(source), `${path}.png`),
      picture: framesOf(drawing)[0],
      png: toPng(drawing),
    })),
  )
  for (const { name, png } of drawn) {
    await mkdir(dirname(root + name), { recursive: true })
    await writeFile(root + name, png)
  }
  const clips = Object.entries(clipSources).flatMap(([source, clips]) =>
    Object.entries(clips).map(([path, frames]) => ({
      name: join(dirname(source), `${path}.webm`),
      frames,
    })),
  )
  for (const { name, frames } of clips) {
    await mkdir(dirname(root + name), { recursive: true })
    if (!shows(root + name, frames)) writeClip(root + name, frames)
  }
  await mkdir(`${root}.cache`, { recursive: true })
  await writeFile(
    `${root}.cache/pictures.html`,
    toSheet(
      drawn,
      clips.map(({ name }) => `..${name}`),
    ),
  )
  console.log(`${drawn.length} pictures drawn. See them all in .cache/pictures.html`)
}
