import type { Drawing } from './png'

/**
 * What every source file exports, by the file's path from the project's folder. A list of pictures
 * becomes one that moves.
 */
export const sources = import.meta.glob<Record<string, Drawing>>(
  '/{packages,games,host,kit}/**/*.pictures.ts',
  { eager: true, import: 'default' },
)
