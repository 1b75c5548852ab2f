import { runnerImport } from 'vite'
import { aliases } from './aliases'

interface HeadStyles {
  pageHeadStyles: () => string
}

/** The colour classes of the token collections, so that the first frame has its colours. */
export async function headStyles() {
  const { module } = await runnerImport<HeadStyles>('/games/vanilla/tokens/src/pageHeadStyles.ts', {
    configFile: false,
    logLevel: 'error',
    resolve: { alias: aliases },
  })
  return module.pageHeadStyles()
}
