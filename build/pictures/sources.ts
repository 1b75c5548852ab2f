import type { Picture } from './draw'
import type { Drawing } from './png'

/**
 * What every source file exports, by the file's path from the project's folder. A list of pictures
 * becomes one that moves.
 */
export const sources = import.meta.glob<Record<string, Drawing>>(
  '/{packages,games,host,kit}/**/*.pictures.ts',
  { eager: true, import: 'default' },
)

/** The same for films, which a page can stop and wind back. */
export const clipSources = import.meta.glob<Record<string, readonly Picture[]>>(
  '/{packages,games,host,kit}/**/*.clips.ts',
  { eager: true, import: 'default' },
)
