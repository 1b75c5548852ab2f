import { useMemo, useRef } from 'react'
import { noteClosing } from '@pallix/gamepad-visual'
import type { RouterAPI, RoutingState } from '@pallix/router'
import { sendAgain, useFacetCallback, useFacetMemo, type Facet } from '@pallix/vessa'
import { PATIENCE } from '../patience'
import { extractURLPathname } from './focusInLocation'
import { ROUTER_INVALID_ROUTE, type RouterFacet, type RouterHistory } from './routerFacet'

const BACK_TWICE = 'Attempting to go back from the same location multiple times consecutively.'
const PUSH_TWICE = 'Attempting to push the same route multiple times consecutively.'

const EMPTY_HISTORY = [{ pathname: ROUTER_INVALID_ROUTE, search: '', hash: '', state: '' }]

const lastPathname = ({ list }: RouterHistory) =>
  list.length > 0 ? list[list.length - 1].pathname : ''

/** Tells entries of one pathname apart, since a step back may lead from one to the other. */
const placeOf = (history: RouterHistory) => `${history.list.length} ${lastPathname(history)}`

/**
 * The game's history for the router, with navigation that does nothing twice: what is asked for
 * again before the game has answered happens once, unless the game ignores it.
 */
export function useGuardedHistory(router: Facet<RouterFacet>) {
  const memory = useRef({
    /** Where the page is, as far as the game has told it. */
    place: '',
    /** Where the page has led since. */
    ownPlace: '',
    /** The page has asked to go back, and the game has not moved yet. */
    isLeaving: false,
    /** The pathname that the page has asked for, if the game has not moved yet. */
    pushed: '',
    /** Until when the page waits for that move. */
    waitsUntil: 0,
  }).current

  const state = useFacetMemo(
    ({ history }): RoutingState => {
      const place = placeOf(history)
      // Here and not in an effect, as screens may navigate while they hear of the same news. The game
      // also sends the history when nothing has changed, and its answer is then still to come.
      if (place !== memory.place) {
        memory.place = place
        memory.ownPlace = ''
        memory.isLeaving = false
        memory.pushed = ''
      }
      const { length, action, list } = history
      return { length, action, list: list.length > 0 ? list : EMPTY_HISTORY }
    },
    [memory],
    [router],
  )

  const withHistory = useFacetCallback(
    ({ history }: RouterFacet) =>
      (act: (history: RouterHistory) => void) =>
        act(history),
    [],
    // The state, so that the memory is kept also where nobody reads it.
    [router, state],
  )

  const api = useMemo<RouterAPI>(() => {
    // The game tells of a move later, but the next press is about the place where the page is by now. First
    // the rest of this one has its turn: it may go back and then open something.
    const noteMove = (history: RouterHistory) => {
      memory.ownPlace = placeOf(history)
      void Promise.resolve().then(() => sendAgain([router]))
    }
    const forgetIgnoredMove = () => {
      if (performance.now() < memory.waitsUntil) return
      memory.isLeaving = false
      memory.pushed = ''
    }
    // Where the game has moved on by itself, as into a world, nothing opens over that, or in its place.
    const open = (act: (history: RouterHistory) => void) =>
      void withHistory((history) => {
        const current = placeOf(history)
        if (current !== memory.place && current !== memory.ownPlace) return
        forgetIgnoredMove()
        act(history)
        noteMove(history)
      })

    const leave = (warning: string, move: (history: RouterHistory) => void) =>
      void withHistory((history) => {
        forgetIgnoredMove()
        const { place, isLeaving } = memory
        // A step back belongs to the screen that asks for it. Where the game has moved on meanwhile,
        // it would take away another one, which the player may not even have seen.
        const isElsewhere = placeOf(history) !== place
        if (isLeaving || isElsewhere || history.list.length === 0) return console.warn(warning)
        memory.pushed = ''
        noteClosing()
        move(history)
        // Most moves are made at once, and the game may undo them before it tells the page.
        memory.isLeaving = placeOf(history) === place
        memory.waitsUntil = performance.now() + PATIENCE
        noteMove(history)
      })

    return {
      push: (route) =>
        open((history) => {
          const pathname = extractURLPathname(route)
          const place = placeOf(history)
          const isPushed =
            history.action === 'PUSH' && lastPathname(history) === pathname && !memory.isLeaving
          if (isPushed || memory.pushed === pathname) {
            return console.warn(`JAVASCRIPT:${PUSH_TWICE}`)
          }
          history.push(route, '')
          memory.pushed = placeOf(history) === place ? pathname : ''
          memory.waitsUntil = performance.now() + PATIENCE
        }),
      replace: (route) => open((history) => history.replace(route, '')),
      goBack: () => leave(`JAVASCRIPT:${BACK_TWICE}`, (history) => history.goBack()),
      go: (steps) => leave(BACK_TWICE, (history) => history.go(steps)),
    }
  }, [memory, withHistory, router])

  return { state, api }
}
