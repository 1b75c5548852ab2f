import type { RoutingState } from '@pallix/router'

/** Starts the page again, at the path that it shows, once it or the stand-in game was built anew. */
export function startAgainWhenBuilt(history: RoutingState) {
  const [, page] = location.pathname.split('/')
  new EventSource('/news').onmessage = ({ data }) => {
    if (data !== page && data !== 'host') return
    const { pathname, search } = history.list[history.list.length - 1]
    const address = new URL(location.href)
    address.searchParams.set('at', pathname + search)
    location.replace(address)
  }
}
