// @vitest-environment jsdom
import { bridge } from '../testing/bridge'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ButtonType, LandmarkShortcut } from '@pallix/gamepad-visual'
import type { RouterAPI, RoutingState } from '@pallix/router'
import { leave, press, show } from '@pallix/testing'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { render, SharedFacetDriverProvider, useSharedFacet, type Facet } from '@pallix/vessa'
import { requestFacet, resetInstancePool } from '../facetDriver'
import { TestHistory } from '../testing/history'
import { routerFacet } from './routerFacet'
import { useGuardedHistory } from './useGuardedHistory'

/**
 * A blocked goBack warns with a prefix before this text, a blocked go(-1) with the text alone.
 */
const BACK = 'Attempting to go back from the same location multiple times consecutively.'
const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
let api: RouterAPI
let state: Facet<RoutingState>
let unmount = () => {}

/** Lets effects run and the game answer. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20))

/**
 * The history exists before the page mounts, so that the page's request finds an answer.
 */
async function start(...list: string[]) {
  const history = new TestHistory(list)
  await mount()
  return history
}

async function mount() {
  const Reader = () => {
    ;({ api, state } = useGuardedHistory(useSharedFacet(routerFacet)))
    return null
  }
  unmount = render(
    <SharedFacetDriverProvider value={requestFacet}>
      <Reader />
    </SharedFacetDriverProvider>,
    document.createElement('div'),
  )
  await settle()
}

beforeEach(() => {
  bridge.reset()
  resetInstancePool()
  warn.mockClear()
})
// Waits after unmounting too, so that what is still under way ends before the next test begins.
afterEach(async () => {
  unmount()
  await settle()
})

it('pushes a pathname once, until something leaves it', async () => {
  const history = await start('/')
  api.push('/a?x=1#y')
  api.push('/a?x=2')
  await settle()
  api.push('/a')
  // The three routes differ in query and fragment but share the pathname "/a", so one push reaches
  // the game and two warnings remain.
  expect(history.calls).toEqual([['push', '/a?x=1#y', '']])
  expect(warn.mock.calls).toEqual([
    ['JAVASCRIPT:Attempting to push the same route multiple times consecutively.'],
    ['JAVASCRIPT:Attempting to push the same route multiple times consecutively.'],
  ])
  api.goBack()
  await settle()
  api.push('/a')
  // The push, the way back and the second push: leaving "/a" has made it free again.
  expect(history.calls).toHaveLength(3)
})

it('goes back once until the game has answered', async () => {
  const history = await start('/a', '/b', '/c', '/d')
  api.goBack()
  api.goBack()
  // One step back through go counts as the same move as goBack, so it is held back as well.
  api.go(-1)
  expect(history.calls).toEqual([['goBack']])
  expect(warn.mock.calls).toEqual([[`JAVASCRIPT:${BACK}`], [BACK]])
  await settle()
  api.go(-1)
  await settle()
  // Replacing has no such guard, and the same route reaches the game twice.
  api.replace('/x')
  api.replace('/x')
  expect(history.calls.slice(1)).toEqual([
    ['go', -1],
    ['replace', '/x', ''],
    ['replace', '/x', ''],
  ])
})

it('takes a B right after a screen that has closed by itself for one that was meant for it', async () => {
  const history = new TestHistory(['/a', '/b', '/c', '/d', '/e', '/f'])
  const Screen = () => {
    ;({ api } = useGuardedHistory(useSharedFacet(routerFacet)))
    return (
      <>
        <LandmarkShortcut options={{ button: ButtonType.B }} onClick={api.goBack} />
        <InteractivePrimitive onClick={api.goBack} />
      </>
    )
  }
  show(
    <SharedFacetDriverProvider value={requestFacet}>
      <Screen />
    </SharedFacetDriverProvider>,
  )
  await settle()
  // The clock stands still unless a test step moves it, so the times below are exact whatever the
  // real waiting takes.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(1000)
  const callsAfterB = async (time: number) => {
    clock.mockReturnValue(time)
    press(ButtonType.B)
    await settle()
    return history.calls.length
  }
  // The screen closes at 1000 without a button. A B at 1300 is swallowed, one at 1400 counts, and
  // the next at 1500 counts although just 100 ms have passed, because a press led to the move
  // before it.
  api.goBack()
  await settle()
  expect(await callsAfterB(1300)).toBe(1)
  // By then the player has seen the next screen. Who presses twice leaves two.
  expect(await callsAfterB(1400)).toBe(2)
  expect(await callsAfterB(1500)).toBe(3)
  // So does who has pressed a button that leads back.
  press(ButtonType.A)
  // The click of the A button may come later than the press, so this waits for its call before the
  // clock moves on.
  await vi.waitFor(() => expect(history.calls).toHaveLength(4))
  await settle()
  expect(await callsAfterB(1700)).toBe(5)
  clock.mockRestore()
  leave()
})

it.each<[string, (api: RouterAPI) => void]>([
  ['push', (api) => api.push('/c')],
  ['goBack', (api) => api.goBack()],
])('asks again for a move that the game has ignored, after a while: %s', async (method, move) => {
  const ignored = vi.fn()
  const list = ['/a', '/b'].map((pathname) => ({ pathname }))
  // The game's method is a mock that changes nothing and sends no answer, so the page goes on
  // waiting for it.
  bridge.facets['core.router'] = { history: { list, action: 'PUSH', [method]: ignored } }
  await mount()
  const clock = vi.spyOn(performance, 'now')
  // The first move at 1000 blocks the same one until 5000 ms have passed, so 5900 is too early and
  // 6000 goes through. Attempts in between do not prolong the wait, and the second move starts a
  // new one, which blocks 7000.
  for (const [time, calls] of [
    [1000, 1],
    [3000, 1],
    [5900, 1],
    [6000, 2],
    [7000, 2],
  ]) {
    clock.mockReturnValue(time)
    move(api)
    expect(ignored).toHaveBeenCalledTimes(calls)
  }
  clock.mockRestore()
})

it('leaves one screen when the game says in between what the page knows already', async () => {
  const history = await start('/a', '/b', '/c')
  api.goBack()
  // Repeats the list from before the move, so it is no answer to it, and the second goBack must
  // stay blocked.
  history.send('PUSH', ['/a', '/b', '/c'])
  api.goBack()
  expect(history.calls).toEqual([['goBack']])
})

// The two last entries differ only in their query. A guard that compared pathnames would take the
// second step for a repetition of the first.
it('leaves entries of one pathname one after the other', async () => {
  const history = await start('/a', '/b?1', '/b?2')
  api.goBack()
  await settle()
  api.goBack()
  expect(history.calls).toEqual([['goBack'], ['goBack']])
})

it('knows what the game has done and not told yet', async () => {
  // The page reads this very array, so the test can change it without telling the page, as a game
  // does between two updates.
  const list = ['/world', '/bed'].map((pathname) => ({ pathname }))
  const goBack = vi.fn(() => void list.pop())
  const push = vi.fn((pathname: string) => void list.push({ pathname }))
  const replace = vi.fn((pathname: string) => void list.splice(-1, 1, { pathname }))
  const history = { list, action: 'PUSH', goBack, push, replace }
  bridge.facets['core.router'] = { history }
  await mount()
  // Another screen than the one that wants to leave.
  list.push({ pathname: '/death' })
  // The page was last told that "/bed" is on top, but "/death" is there now. A move meant for the
  // one would hit the other, so none of the three reaches the game.
  api.goBack()
  api.replace('/bed/2')
  api.push('/chat')
  expect([goBack, replace, push].flatMap(({ mock }) => mock.calls)).toEqual([])

  // The page is told of a death, but not of the moment between it and the next one.
  bridge.update('core.router', { history })
  api.goBack()
  // The game has removed the entry but not told so yet, and the second step would take "/bed"
  // along.
  api.goBack()
  expect(goBack).toHaveBeenCalledTimes(1)
  // By its pathnames the list is again what the page was told before, but the entry is a new one,
  // so going back has to work once more.
  list.push({ pathname: '/death' })
  bridge.update('core.router', { history })
  api.goBack()
  expect(goBack).toHaveBeenCalledTimes(2)

  bridge.update('core.router', { history })
  api.push('/chat')
  api.push('/chat')
  expect(push).toHaveBeenCalledTimes(1)
  // The game closes the screen without a word. The push must see this in the live list, or "/chat"
  // could not be opened again.
  list.pop()
  api.push('/chat')
  expect(push).toHaveBeenCalledTimes(2)

  // Its own tabs, one right after the other.
  bridge.update('core.router', { history })
  // There is no update between the two, so the page has to count its own replacement as known and
  // not as a foreign screen.
  for (const tab of ['/chat/1', '/chat/2']) api.replace(tab)
  expect(list.at(-1)).toEqual({ pathname: '/chat/2' })
})

it.each<[string, (api: RouterAPI) => void, string]>([
  ['opens a screen', (api) => api.push('/chat'), '/play/servers/chat'],
  ['chooses a tab', (api) => api.replace('/worlds'), '/play/worlds'],
  [
    'goes back and on from there',
    (api) => {
      api.goBack()
      api.push('/chat')
    },
    '/play/chat',
  ],
])('the page knows at once what a whole press has led to, which %s', async (_, press, expected) => {
  const list = ['/play', '/servers'].map((pathname) => ({ pathname }))
  const push = (pathname: string) => void list.push({ pathname })
  const replace = (pathname: string) => void list.splice(-1, 1, { pathname })
  const history = { list, action: 'PUSH', goBack: () => void list.pop(), push, replace }
  bridge.facets['core.router'] = { history }
  await mount()
  const seen: string[] = []
  const stop = state.observe(({ list }) => {
    seen.push(Array.from(list, ({ pathname }) => pathname).join(''))
  })
  press(api)
  // Nothing changes while the press is still being handled: the first entry is just the value on
  // subscribing.
  expect(seen).toEqual(['/play/servers'])
  // One microtask later the state holds the end result, without an update from the game. Going
  // back and pushing thus shows "/play/chat" and never "/play" alone.
  await Promise.resolve()
  expect(seen[1]).toBe(expected)
  stop()
})

it('counts what the game pushes itself', async () => {
  const history = await start('/a')
  history.send('PUSH', ['/a', '/game'])
  // The page did not push this pathname itself, yet it is on top already, so the push is held back
  // until the game has popped it.
  api.push('/game')
  expect(history.calls).toEqual([])
  history.send('POP', ['/a'])
  api.push('/game')
  expect(history.calls).toEqual([['push', '/game', '']])
})

it('does nothing before the game has answered, and does not leave an empty history', async () => {
  await mount()
  // Moves made now are dropped without a warning and not caught up on later: the list of calls is
  // still empty at the end.
  api.push('/a')
  api.goBack()
  expect(warn).not.toHaveBeenCalled()
  const history = new TestHistory([])
  history.send('PUSH', [])
  // With no entry to leave, the step is held back with a warning.
  api.goBack()
  expect(history.calls).toEqual([])
  expect(warn).toHaveBeenCalledTimes(1)
})
