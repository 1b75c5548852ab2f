import type { RouterFacet } from '../router/routerFacet'
import { bridge } from './bridge'

/**
 * A history as the game keeps it: the methods change it and the facet follows later, in a task of
 * its own. `list` is there to make a change that the page didn't ask for, with `send`.
 */
export class TestHistory {
  calls: unknown[][] = []
  action = 'PUSH'

  constructor(public list: string[]) {
    bridge.facets['core.router'] = this.facet()
  }

  send(action: string, list: string[]) {
    this.action = action
    this.list = list
    bridge.update('core.router', this.facet())
  }

  private later(call: unknown[], action: string, list: string[]) {
    this.calls.push(call)
    setTimeout(() => this.send(action, list))
  }

  private facet(): RouterFacet {
    const { list, action } = this
    const back = (steps: number) => list.slice(0, list.length + steps)
    return {
      history: {
        length: list.length,
        action,
        list: list.map((route) => {
          const [pathname, query] = route.split('?')
          return { pathname, search: query ? `?${query}` : '', hash: '', state: '' }
        }),
        push: (route, state) => this.later(['push', route, state], 'PUSH', [...list, route]),
        replace: (route, state) =>
          this.later(['replace', route, state], 'REPLACE', [...back(-1), route]),
        goBack: () => this.later(['goBack'], 'POP', back(-1)),
        go: (steps) => this.later(['go', steps], 'POP', back(steps)),
      },
    }
  }
}
