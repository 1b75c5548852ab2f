import { useContext, useRef } from 'react'
import { stateContext } from '@pallix/router'
import { useFacetMap, type Facet } from '@pallix/vessa'

/**
 * The query of a screen's own address. Under another screen, and on its way out, the screen goes on
 * speaking of what it was opened for.
 */
export function useOwnQuery(path: string): Facet<URLSearchParams> {
  const last = useRef('')
  const search = useFacetMap(
    ({ list }) => {
      const { pathname, search } = list[list.length - 1]
      if (pathname.startsWith(path)) last.current = search
      return last.current
    },
    [path],
    [useContext(stateContext)],
  )
  return useFacetMap((search) => new URLSearchParams(search), [], [search])
}
