import type { FocusIdentity } from '@pallix/navigation-focus-tree'
import type { RouteLocation } from '@pallix/router'

type HashParams = Map<string, string | undefined>

/** The game's history mishandles fragments, so the focus travels in the query. */
export const useHashForFocusState = false

/** The route without its query and fragment. */
export function extractURLPathname(route: string): string {
  const [path, ...query] = route.split('?')
  return query.length > 0 ? path : route.split('#')[0]
}

/** The focus target that a location asks for, if it names one that can exist. */
export function getFocusedIdFromLocation(
  location: RouteLocation,
  useHash = useHashForFocusState,
): FocusIdentity | undefined {
  const params = useHash ? parseUrlHashParams(location.hash) : new URLSearchParams(location.search)
  const alias = params.get('alias')
  if (alias) return alias
  // Something else than a number would never equal itself, and focus would be lost at each update.
  const nodeId = parseInt(params.get('nodeId') ?? '', 10)
  return Number.isNaN(nodeId) ? undefined : nodeId
}

/** A copy of the location that asks for this focus target and no other. */
export function getURLWithFocusedId(
  location: RouteLocation,
  focusedId: FocusIdentity | undefined,
  useHash = useHashForFocusState,
): RouteLocation {
  const query = new URLSearchParams(location.search)
  const hash = parseUrlHashParams(location.hash)
  for (const params of [query, hash]) {
    params.delete('alias')
    params.delete('nodeId')
  }
  const target = useHash ? hash : query
  if (typeof focusedId === 'string') target.set('alias', focusedId)
  if (typeof focusedId === 'number') target.set('nodeId', String(focusedId))

  const withPrefix = (prefix: string, text: string) => (text ? prefix + text : '')
  return {
    ...location,
    search: withPrefix('?', query.toString()),
    hash: withPrefix('#', encodeUrlHashParams(hash)),
  }
}

export function parseUrlHashParams(hash: string): HashParams {
  const params: HashParams = new Map()
  for (const item of hash.slice(1).split('&')) {
    const [key, value] = item.split('=')
    params.set(key, value)
  }
  return params
}

export function encodeUrlHashParams(params: HashParams): string {
  const items: string[] = []
  params.forEach((value, key) => {
    if (value !== undefined) items.push(`${key}=${value}`)
  })
  return items.join('&')
}
