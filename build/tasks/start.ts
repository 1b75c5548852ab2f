import { serve } from '../serve'
import bundle from './bundle'

/** Builds everything and serves it with the stand-in game. PORT chooses another port than 4173. */
export default async function start() {
  await bundle()
  const { port } = await serve(Number(process.env.PORT ?? 4173))
  console.log(`
  Menu page      http://localhost:${port}/menu/
  In-game page   http://localhost:${port}/gameplay/
  Control kit    http://localhost:${port}/kit/
`)
}
