// @vitest-environment jsdom
import { useEffect } from 'react'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { createFacet, NO_VALUE, render, useFacetEffect, useFacetMap } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import {
  Redirect,
  Route,
  RouterProvider,
  Switch,
  useRouteIsActive,
  useRouteIsInBackground,
  useRouteParams,
  useRouteQuery,
  useRouterAPI,
  type RouterAPI,
  type RouteTransitionProps,
  type RoutingState,
} from '.'

/**
 * Cuts the route at "?" and uses the first two pieces: "/a?q=1" gives the pathname "/a" and the
 * search "?q=1". A "#" would stay inside whichever piece holds it, so the routes in these tests
 * carry no hash.
 */
const location = (route: string) => {
  const [pathname, query] = route.split('?')
  return { pathname, search: query ? `?${query}` : '', hash: '', state: '' }
}

/** Keeps the contract of a transition with nothing around it. */
function Plain({
  visible,
  alwaysMounted,
  unmountOnExit,
  contentComponent: C,
}: RouteTransitionProps) {
  // Takes the screen down in one case only: it is not visible, not always mounted, and
  // `unmountOnExit` is true. In the other cases the same element stays in its place, so React
  // keeps the mounted screen and its state.
  return visible || alwaysMounted || !unmountOnExit ? <C /> : null
}

/**
 * Starts without a value, so a test can mount its table before there is any location. The first
 * `show` supplies one.
 */
const state = createFacet<RoutingState>({ initialValue: NO_VALUE })
const api = { push: vi.fn(), replace: vi.fn(), goBack: vi.fn(), go: vi.fn() } satisfies RouterAPI
const onNotFound = vi.fn()
/** What happened to the screens, oldest first. */
let log: string[] = []
/**
 * The API each screen received in its latest render, by screen name. Tests call it from outside,
 * even after the screen has been left.
 */
let apis: Record<string, RouterAPI> = {}
let unmount = () => {}

/**
 * Replaces the whole history, oldest entry first and the current one last. Effects are run before
 * it returns, so a test can check the log and the document on the next line.
 */
const show = (list: string[], action = 'PUSH') => {
  state.set({ length: list.length, action, list: list.map(location) })
  runEffects()
}

/**
 * Each call makes a new component type, so it is called once per describe block. Calling it while
 * rendering would make React mount a different screen every time.
 */
const screen = (name: string) =>
  function Screen() {
    apis[name] = useRouterAPI()
    // The empty dependency list ties these two lines to real mounts and unmounts; a mere render
    // adds nothing to the log.
    useEffect(() => {
      log.push(`${name} mounts`)
      return () => void log.push(`${name} unmounts`)
    }, [])
    // A route without an `id` parameter, such as "/detail", is logged with "-".
    const id = useFacetMap(({ id = '-' }) => id, [], [useRouteParams<{ id?: string }>()])
    useFacetEffect(
      (isActive, isInBackground, param) => {
        const place = isInBackground ? 'in background' : 'on top'
        log.push(`${name} ${isActive ? 'active' : 'inactive'}, ${place}, ${param}`)
      },
      [],
      [useRouteIsActive(), useRouteIsInBackground(), id],
    )
    return <fast-p>{name}</fast-p>
  }

/**
 * The table may be an array, which is why its elements carry keys. Rendering into the body lets
 * `textContent` show everything that is on the page.
 */
const mount = (table: React.ReactNode) => {
  unmount = render(
    <RouterProvider state={state} api={api}>
      <Switch onNotFound={onNotFound}>{table}</Switch>
    </RouterProvider>,
    document.body,
  )
}

// The facet and the mocks are shared by all tests here, so both are emptied. The screens read
// `log` and `apis` through the variables, so they write to the new objects.
beforeEach(() => {
  log = []
  apis = {}
  vi.clearAllMocks()
  state.setWithCallback(() => NO_VALUE)
})
// Effects run once more after unmounting, so that clean-ups still waiting write to this test's log
// and not to the next one's.
afterEach(() => {
  unmount()
  runEffects()
})

describe('Switch', () => {
  const First = screen('first')
  const Second = screen('second')
  const legend = <fast-p key="legend">legend</fast-p>

  it('shows the first match only, and other children beside any match', () => {
    mount([
      <Redirect key="0" from="/old/:id" to="/play/:id/new" />,
      <Route key="1" route="/play/servers/add" component={First} transitionComponent={Plain} />,
      <Route key="2" route="/play/:id/:x?" component={Second} transitionComponent={Plain} />,
      legend,
    ])
    // With no location yet, not even the legend is drawn, and that state must not be taken for an
    // unmatched pathname.
    runEffects()
    expect(document.body.textContent).toBe('')
    expect(onNotFound).not.toHaveBeenCalled()

    // Both patterns fit this path, the second with `id` "servers" and `x` "add"; the order of the
    // table decides. The legend has neither `route` nor `from`, so it appears beside the match.
    show(['/play/servers/add'])
    expect(document.body.textContent).toBe('firstlegend')
    show(['/play/a%20b'], 'REPLACE')
    expect(log).toContain('second active, on top, a%20b')
    // The redirect fills `:id` of its target from the path and replaces the entry. The API is a
    // mock, so the history itself stays at "/old/7".
    show(['/old/7'])
    expect(api.replace.mock.calls).toEqual([['/play/7/new']])
  })

  it('reports a run of unmatched pathnames once', () => {
    mount([<Route key="1" route="/a" component={First} transitionComponent={Plain} />, legend])
    show(['/x'])
    // "/x" and "/y" form one run because no match lies between them. Showing "/a" ends the run, so
    // the next "/y" is reported again.
    show(['/x', '/y'])
    expect(onNotFound).toHaveBeenCalledTimes(1)
    expect(document.body.textContent).toBe('')
    show(['/a'])
    show(['/a', '/y'])
    expect(onNotFound).toHaveBeenCalledTimes(2)
  })

  it('follows a change of the query without rendering', () => {
    const queries: string[] = []
    const renders = vi.fn()
    const Reader = () => {
      renders()
      useFacetEffect((query) => void queries.push(query.get('q') ?? ''), [], [useRouteQuery()])
      return null
    }
    mount(<Route route="/a" component={Reader} transitionComponent={Plain} />)
    show(['/a?q=1'])
    // Builds new location objects with the same text. `useRouteQuery` maps to the search text
    // first, so the effect must not see a second "1".
    show(['/a?q=1'])
    show(['/a?q=2'])
    expect(queries).toEqual(['1', '2'])
    expect(renders).toHaveBeenCalledTimes(1)
  })
})

describe('Redirect', () => {
  it.each([
    { query: '?zuid=123', keepQuery: true, to: '/profile/overview?zuid=123' },
    { query: '', keepQuery: true, to: '/profile/overview' },
    { query: '?zuid=123', keepQuery: false, to: '/profile/overview' },
  ])('takes "$query" along when told to ($keepQuery)', ({ query, keepQuery, to }) => {
    mount(<Redirect from="/profile" to="/profile/overview" keepQuery={keepQuery} />)
    show([`/profile${query}`])
    // Still there, since the game has not answered yet; another query is no reason to go again.
    show(['/profile?other=1'])
    // Comparing the complete list of calls proves both the target and that the second location
    // caused no further call.
    expect(api.replace.mock.calls).toEqual([[to]])
  })
})

describe('Route', () => {
  const Screen = screen('list')
  const Other = screen('detail')
  // The options go to the list route alone and are spread last, so a test can even exchange its
  // transition component.
  const routes = (options: object) => [
    <Route key="1" route="/list/:id" component={Screen} transitionComponent={Plain} {...options} />,
    <Route key="2" route="/detail" component={Other} transitionComponent={Plain} />,
  ]

  it('keeps a screen that was left by a push, with its parameters but without its navigation', () => {
    mount(routes({}))
    show(['/list/1'])
    apis.list.push('/detail')
    expect(api.push).toHaveBeenCalledTimes(1)

    show(['/list/1', '/detail'])
    // Being left must give a single line: a separate one for each of the two changed facets would
    // break this comparison.
    expect(log.filter((line) => line.startsWith('list'))).toEqual([
      'list mounts',
      'list active, on top, 1',
      'list inactive, in background, 1',
    ])
    // The screen is still mounted but inactive, so its guarded API drops all four calls. The push
    // count stays at the 1 from before.
    apis.list.push('/x')
    apis.list.replace('/x')
    apis.list.goBack()
    apis.list.go(-1)
    expect(api.push).toHaveBeenCalledTimes(1)
    expect([api.replace, api.goBack, api.go].some((call) => call.mock.calls.length > 0)).toBe(false)

    show(['/list/1'], 'POP')
    apis.list.goBack()
    expect(api.goBack).toHaveBeenCalledTimes(1)
    expect(log).toContain('detail unmounts')
    expect(log).not.toContain('list unmounts')
  })

  it.each([
    { options: {}, left: 'push', mounted: true },
    { options: { unmountOnPush: true }, left: 'push', mounted: false },
    { options: {}, left: 'pop', mounted: false },
    { options: { keepMountedOnPop: true }, left: 'pop', mounted: true },
    { options: { alwaysMounted: true }, left: 'pop', mounted: true },
  ])('left by a $left with $options, mounted: $mounted', ({ options, left, mounted }) => {
    mount(routes(options))
    // Both ways of leaving end on "/detail". They differ in the action and in whether "/list/1"
    // remains as an earlier entry.
    show(['/detail', '/list/1'])
    show(left === 'push' ? ['/detail', '/list/1', '/detail'] : ['/detail'], left.toUpperCase())
    expect(log.includes('list unmounts')).toBe(!mounted)
  })

  it('is left alone by a move between two others', () => {
    const moved = vi.fn()
    // Records every render of the list route's transition, so a needless render is noticed even if
    // the screen would look the same.
    const Watched = (props: RouteTransitionProps) => {
      moved(props.visible)
      return <Plain {...props} />
    }
    mount([
      ...routes({ transitionComponent: Watched }),
      <Route key="3" route="/x" component={Other} transitionComponent={Plain} />,
    ])
    show(['/list/1'])
    show(['/list/1', '/detail'])
    // Forgets the renders for arriving and leaving; from here on only moves between the other two
    // routes count.
    moved.mockClear()
    show(['/list/1', '/detail', '/x'])
    show(['/list/1', '/detail'], 'POP')
    expect(moved).not.toHaveBeenCalled()
    show(['/list/1'], 'POP')
    // Coming back must render it again, which also shows that the spy was still connected.
    expect(moved).toHaveBeenCalledWith(true)
  })

  // Returns only what this one move did to the list screen, in order. The pattern fits "list
  // mounts" and "list unmounts" but no activity lines, so an empty string means the screen was
  // neither mounted nor taken down.
  const mounts = (list: string[], action?: string) => {
    log = []
    show(list, action)
    return log.filter((line) => /^list.*mounts/.test(line)).join()
  }

  it.each([
    { options: {}, end: 'list unmounts' },
    { options: { keepMountedOnPop: true }, end: '' },
    { options: { alwaysMounted: true }, end: '' },
  ])('with $options, ends with the history that led to it: "$end"', ({ options, end }) => {
    mount(routes(options))
    show(['/', '/list/1'])
    expect(mounts(['/', '/list/1', '/detail'])).toBe('')
    expect(mounts(['/', '/list/1', '/detail', '/x'])).toBe('')
    // Left for good from a screen above it, and put in the place of another.
    expect(mounts(['/'], 'POP')).toBe(end)
    show(['/', '/list/1'])
    // The action is no back move here, yet the list's entry has gone from the history, so the same
    // outcome is expected as after the pop.
    expect(mounts(['/', '/detail'], 'REPLACE')).toBe(end)
  })

  // With `visitOf: 'id'`, the value of `id` tells visits apart. Going to "/detail" and back keeps
  // `id` at 1 and the screen mounted; changing 1 to 2 unmounts the old screen before the new one
  // mounts.
  it('starts a screen anew for another thing to visit', () => {
    mount(routes({ visitOf: 'id' }))
    expect(mounts(['/list/1'])).toBe('list mounts')
    expect(mounts(['/list/1', '/detail'])).toBe('')
    expect(mounts(['/list/1'], 'POP')).toBe('')
    expect(mounts(['/list/1', '/detail'])).toBe('')
    // Another visit over the open one, and the way back out of it.
    expect(mounts(['/list/1', '/list/2'], 'REPLACE')).toBe('list unmounts,list mounts')
    expect(mounts(['/list/1'], 'POP')).toBe('list unmounts,list mounts')
  })

  it('can be told by the query what there is to visit', () => {
    mount(routes({ visitOf: 'who' }))
    expect(mounts(['/list/1?who=a'])).toBe('list mounts')
    // The `who` of another route's location must not count as a new visit to the list.
    expect(mounts(['/list/1?who=a', '/detail?who=c'])).toBe('')
    expect(mounts(['/list/1?who=a'], 'POP')).toBe('')
    expect(mounts(['/list/1?who=a&more=1'], 'REPLACE')).toBe('')
    // `id` is still 1, but `who` goes from "a" to "b", and that alone starts the screen anew.
    expect(mounts(['/list/1?who=a', '/list/1?who=b'])).toBe('list unmounts,list mounts')
  })

  it('does not bring the last visit back when the player returns before it has moved out', () => {
    // Ignores `visible` and `unmountOnExit`, like a transition that is still moving its screen
    // out. Only the route itself can then replace the old visit.
    const Slow = ({ contentComponent: Content }: RouteTransitionProps) => <Content />
    mount(routes({ transitionComponent: Slow }))
    show(['/', '/list/1'])
    show(['/'], 'POP')
    log = []
    show(['/', '/list/1'])
    expect(log.filter((line) => line.endsWith('mounts'))).toEqual(['list unmounts', 'list mounts'])
  })
})
