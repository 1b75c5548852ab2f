import { runModule } from './runModule'

interface HeadStyles {
  pageHeadStyles: () => string
}

/** The colour classes of the token collections, so that the first frame has its colours. */
export async function headStyles() {
  const module = await runModule<HeadStyles>('games/vanilla/tokens/src/pageHeadStyles.ts')
  return module.pageHeadStyles()
}
