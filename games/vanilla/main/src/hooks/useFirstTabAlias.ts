import { useRouteParams } from '@pallix/router'
import { TabBar } from '@pallix/ui'
import { useFacetMap, type Facet } from '@pallix/vessa'

/** Names the tab that is open, where focus begins: on another one, A would leave it. */
export function useFirstTabAlias(namespace: string, defaultTab: string): Facet<string> {
  return useFacetMap(
    ({ tab }) => TabBar.getFocusAlias(namespace, tab || defaultTab),
    [namespace, defaultTab],
    [useRouteParams<{ tab?: string }>()],
  )
}
