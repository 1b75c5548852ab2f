import { runModule } from './runModule'

interface HeadStyles {
  pageHeadStyles: () => string
}

const MODULE = 'games/vanilla/tokens/src/pageHeadStyles.ts'

/** The colour classes of the token collections, so that the first frame has its colours. */
export async function headStyles() {
  const { module, dependencies } = await runModule<HeadStyles>(MODULE)
  return { styles: module.pageHeadStyles(), sources: [MODULE, ...dependencies] }
}
