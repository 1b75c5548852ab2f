import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { webBrowserFacet, type WebBrowserLink } from '@vanilla/engine'
import { useActOnce } from './useActOnce'

/** Opens one of the game's web pages, once for a double click. */
export function useOpenLink(link: WebBrowserLink): () => void {
  const openOnce = useActOnce()
  return useFacetCallback(
    (browser) => () => openOnce(() => browser.openLink(link)),
    [openOnce, link],
    [useSharedFacet(webBrowserFacet)],
  )
}
