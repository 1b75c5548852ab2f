import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { webBrowserFacet, type WebBrowserLink } from '@vanilla/engine'

/** Opens one of the game's web pages. */
export const useOpenLink = (link: WebBrowserLink): (() => void) =>
  useFacetCallback(
    (browser) => () => browser.openLink(link),
    [link],
    [useSharedFacet(webBrowserFacet)],
  )
