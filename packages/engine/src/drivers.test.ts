// @vitest-environment jsdom
import { bridge } from './testing/bridge'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { onEvent, onReturnValueEvent } from './bridge'
import { requestCommands, requestQuery } from './cqrsDrivers'
import { requestFacet, resetInstancePool } from './facetDriver'
import { defineFakeCommands, defineFakeFacet, defineFakeQuery } from './fakes'
import { createStaticFacet } from '@pallix/vessa'

// The counts and pooled values live at module level. A facet that one test leaves subscribed would
// otherwise keep its count above zero, and the next test would see no request for it.
beforeEach(() => {
  bridge.reset()
  resetInstancePool()
  vi.useFakeTimers()
})

describe('bridge', () => {
  it('unsubscribes one handler of many, and answers the game', () => {
    const stays = vi.fn()
    const goes = vi.fn()
    onEvent('event', stays)
    onEvent('event', goes)()
    bridge.emit('event', 1, 'two')
    expect(stays.mock.calls).toEqual([[1, 'two']])
    expect(goes).not.toHaveBeenCalled()

    const out = { value: 'before' }
    // The game passes an object first and reads the answer from its value; the handler gets only
    // the arguments after it. An undefined answer is written too, so the second call replaces the
    // 2.
    onReturnValueEvent('ask', (a: number, b: number) => (b > a ? b : undefined))
    bridge.emit('ask', out, 1, 2)
    expect(out.value).toBe(2)
    bridge.emit('ask', out, 2, 1)
    expect(out.value).toBeUndefined()
  })
})

// Without a delay the answer comes inside the request, so the second subscriber is served from the
// pool. With 300 ms both are already listening when it comes. The outcome must be the same.
describe.each([{ late: undefined }, { late: 300 }])('facets answered late: $late', ({ late }) => {
  it('asks once, shares the value and gives it back once', () => {
    const value = { name: 'live' }
    bridge.facets = { 'core.router': value }
    bridge.late = late
    const first = vi.fn()
    const second = vi.fn()
    const releaseFirst = requestFacet('core.router', first)
    const releaseSecond = requestFacet('core.router', second)
    vi.advanceTimersByTime(300)
    expect(bridge.sent).toEqual([['facet:request', 'core.router', 'core.router', {}]])
    expect(first.mock.calls).toEqual([[value]])
    expect(second.mock.calls).toEqual([[value]])

    releaseFirst()
    bridge.update('core.router', value)
    expect(first).toHaveBeenCalledTimes(1)
    // One call for the first answer and one for the update, which no longer reaches the released
    // subscriber.
    expect(second).toHaveBeenCalledTimes(2)
    // The last release discards the facet and empties its pool, so the subscription after it has
    // to ask again.
    releaseSecond()
    requestFacet('core.router', first)
    expect(bridge.sentNames()).toEqual(['facet:request', 'facet:discard', 'facet:request'])
  })
})

describe('facet errors', () => {
  const notFound = () => bridge.emit('facet:error:gone', 'activate-facet-not-found')

  it('hands out the fallback of an unknown facet from then on', () => {
    const update = vi.fn()
    requestFacet('gone', update, 'fallback')
    notFound()
    // No fallback is passed here: the one stored by the first subscription is handed out before
    // anything is sent or counted, which is why only one request shows up.
    requestFacet('gone', update)()
    expect(update.mock.calls).toEqual([['fallback'], ['fallback']])
    expect(bridge.sentNames()).toEqual(['facet:request'])
  })

  it('goes to the handler, or else to the console', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
    const handler = vi.fn()
    const update = vi.fn()
    requestFacet('gone', update, undefined, handler)
    requestFacet('gone', update)
    // One error event reaches both subscriptions, and each deals with it by its own arguments.
    // Neither has a fallback, so update stays uncalled.
    notFound()
    expect(handler.mock.calls).toEqual([['activate-facet-not-found']])
    expect(warn.mock.calls).toEqual([['Error "activate-facet-not-found" while using facet gone']])
    expect(update).not.toHaveBeenCalled()
  })
})

describe('queries and commands', () => {
  it('holds a query open while it is observed', () => {
    bridge.facets = { item: 'sword' }
    const onCleanup = vi.fn()
    const listener = vi.fn()
    const facet = requestQuery('item', { index: 1 }, 'item-1', onCleanup)
    // Creating the facet sends nothing; the request leaves with the first observer.
    expect(bridge.sent).toEqual([])
    const release = facet.observe(listener)
    bridge.emit('facet:updated:item-1', 'shield')
    expect(listener.mock.calls).toEqual([['sword'], ['shield']])
    release()
    expect(onCleanup).toHaveBeenCalledTimes(1)
    expect(bridge.sent).toEqual([
      ['facet:request', 'item', 'item-1', { index: 1 }],
      ['facet:discard', 'item-1'],
    ])
  })

  it('gives back what a failing listener asked for', () => {
    const name = 'core.router'
    bridge.facets = { [name]: {} }
    const fail = () => {
      throw new Error('listener')
    }
    // The answer comes inside the request, so the listener's error passes up through the trigger.
    // The driver must release before it throws on, or the count would stay at 1 and the game would
    // keep the facet.
    expect(() => requestFacet(name, fail)).toThrow('listener')
    expect(() => requestQuery(name, null, name, () => {}).observe(fail)).toThrow('listener')
    expect(bridge.sentNames()).toEqual([
      ...['facet:request', 'facet:discard'],
      ...['facet:request', 'facet:discard'],
    ])
    // A handler left behind by either driver would throw again here.
    expect(() => bridge.update(name, {})).not.toThrow()
  })

  it('needs the commands at once', () => {
    const commands = { close: () => {} }
    bridge.facets = { container: commands }
    expect(requestCommands('container')).toBe(commands)
    // Even a short delay is too long: the driver stops listening as soon as the request returns.
    bridge.late = 10
    expect(() => requestCommands('container')).toThrow('Unable to request commands for container')
  })
})

it('can stand in for the game', () => {
  const update = vi.fn()
  const commands = {}
  defineFakeFacet('fake', (send) => send('facet'))
  defineFakeQuery('query', ({ id }) => createStaticFacet(`query ${id}`))
  defineFakeCommands('commands', commands)
  requestFacet('fake', update)
  requestQuery('query', { id: 1 }, 'query-1', () => {}).observe(update)
  expect(requestCommands('commands')).toBe(commands)
  vi.advanceTimersByTime(100)
  // The query answers after one frame. The fake facet needs two, one before it is constructed and
  // one for its update, so it comes second although it was requested first.
  expect(update.mock.calls).toEqual([['query 1'], ['facet']])
})
