import { useMemo, useRef } from 'react'
import type { RouterAPI } from '@pallix/router'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetRef,
  type Facet,
} from '@pallix/vessa'
import { extractURLPathname } from './focusInLocation'
import type { RouterFacet, RouterHistory } from './routerFacet'

const BACK_TWICE = 'Attempting to go back from the same location multiple times consecutively.'
const PUSH_TWICE = 'Attempting to push the same route multiple times consecutively.'

interface Memory {
  /** The pathname that the last back move left; leaving it once more would be the same move. */
  popped: string
  /** The pathname that was pushed last; empty once something has left it. */
  pushed: string
  /** The page has pushed or gone back, and the game has not told of the result. */
  ownChange: boolean
}

const lastPathname = ({ list }: RouterHistory) =>
  list.length > 0 ? list[list.length - 1].pathname : ''

/**
 * Navigation over the game's history that refuses to repeat itself: a push or a back move that is
 * asked for twice before the game has answered happens once.
 */
export function useGuardedHistory(router: Facet<RouterFacet>): RouterAPI {
  const memory = useRef<Memory>({ popped: '', pushed: '', ownChange: false }).current
  const currentPathname = useFacetRef(
    useFacetMap(({ history }) => lastPathname(history), [], [router]),
    '',
  )

  useFacetEffect(
    ({ history }) => {
      // The page's own push or back move has booked itself; the next update is taken for its
      // result, whoever caused it.
      if (!memory.ownChange) {
        if (history.action === 'POP') {
          memory.popped = memory.pushed
          memory.pushed = ''
        } else if (history.action === 'PUSH' && history.list.length > 0) {
          memory.pushed = lastPathname(history)
          memory.popped = ''
        }
      } else if (lastPathname(history) === memory.popped) {
        // The page is not where it wanted to be: the game led back here before it told of the move
        // away, or the move only closed a screen that the page had not heard of.
        memory.popped = ''
      }
      memory.ownChange = false
    },
    [memory],
    [router],
  )

  const withHistory = useFacetCallback(
    ({ history }: RouterFacet) =>
      (act: (history: RouterHistory) => void) =>
        act(history),
    [],
    [router],
  )

  return useMemo<RouterAPI>(() => {
    const leave = () => {
      memory.popped = currentPathname.current
      memory.pushed = ''
    }
    return {
      push: (route) =>
        void withHistory((history) => {
          const pathname = extractURLPathname(route)
          if (pathname === memory.pushed) return console.warn(`JAVASCRIPT:${PUSH_TWICE}`)
          memory.pushed = pathname
          memory.popped = ''
          memory.ownChange = true
          history.push(route, '')
        }),
      replace: (route) => void withHistory((history) => history.replace(route, '')),
      goBack: () =>
        void withHistory((history) => {
          if (currentPathname.current === memory.popped) {
            return console.warn(`JAVASCRIPT:${BACK_TWICE}`)
          }
          leave()
          memory.ownChange = true
          history.goBack()
        }),
      go: (steps) =>
        void withHistory((history) => {
          if (currentPathname.current === memory.popped) return console.warn(BACK_TWICE)
          leave()
          history.go(steps)
        }),
    }
  }, [memory, currentPathname, withHistory])
}
