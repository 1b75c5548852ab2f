/*
 * Keeps the page's history as a list whose last entry is the current place, with `action` naming
 * the latest kind of move. Every move replaces the whole list, because only writes to fields make
 * the game send the facet again.
 */
import type { RouterFacet } from '@pallix/engine'
import type { RouteLocation } from '@pallix/router'
import type { Game } from '../game'
import type { Own } from '../live'
import { isLost } from '../tasks'

export type History = Own<RouterFacet['history']>

/**
 * `/a?b=1#c` gives `/a`, `?b=1` and `#c`; a part that is missing becomes an empty text.
 */
const locationOf = (route: string): RouteLocation => {
  const [, pathname = '', search = '', hash = ''] = /^([^?#]*)(\?[^#]*)?(#.*)?$/.exec(route) ?? []
  return { pathname, search, hash, state: '' }
}

/** The history, which the game owns: a back move drops the entries after the one it reaches. */
export function router(game: Game, start: string) {
  const history = {
    action: 'PUSH',
    list: [locationOf(start)] as readonly RouteLocation[],
    get length() {
      return this.list.length
    },
    push(route: string) {
      if (isLost('push')) return
      this.action = 'PUSH'
      this.list = [...this.list, locationOf(route)]
    },
    replace(route: string) {
      this.action = 'REPLACE'
      this.list = [...this.list.slice(0, -1), locationOf(route)]
    },
    goBack() {
      if (isLost('goBack')) return
      this.go(-1)
    },
    // At least one entry stays: from three, -1 leaves two, and -5 leaves one.
    go(steps: number) {
      this.action = 'POP'
      this.list = this.list.slice(0, Math.max(1, this.list.length + steps))
    },
  }
  return game.facet<{ history: History }>('core.router', { history }).history
}
