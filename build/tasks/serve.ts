import { serve } from '../serve'

/** Serves what is built. The journeys start this; PORT is theirs. */
export default async function serveBuilt() {
  const { port } = await serve(Number(process.env.PORT ?? 4173))
  console.log(`Serving at http://localhost:${port}`)
}
