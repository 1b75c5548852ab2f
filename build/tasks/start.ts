import { buildEverything } from '../pages'
import { serve } from '../serve'
import { watch, watchedPages } from '../watch'

/**
 * Builds everything and serves it with the stand-in game. PORT chooses another port than 4173. With
 * DEVELOPMENT set, it builds again at each change, and open pages start again where they are.
 */
export default async function start() {
  const isWatching = Boolean(process.env.DEVELOPMENT)
  let tell = (_page: string) => {}
  await (isWatching ? watch((page) => tell(page)) : buildEverything())
  const server = await serve(
    Number(process.env.PORT ?? 4173),
    isWatching ? watchedPages : undefined,
  )
  tell = server.tell
  console.log(`
  Menu page      http://localhost:${server.port}/menu/
  In-game page   http://localhost:${server.port}/gameplay/
  Control kit    http://localhost:${server.port}/kit/
`)
}
