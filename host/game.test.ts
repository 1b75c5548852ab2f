/*
 * Checks the bridge from the page's side, under fake timers. The first test asks for three facets
 * that share records, writes through one of them and looks at which are sent again. The second
 * follows one task through its outcomes, using `nextCalls` to make single calls fail, take longer
 * or get lost. Each step builds on the state that the one before it left, so their order matters.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Game } from './game'
import { nextCalls, runTask } from './tasks'

interface World {
  name: string
  rules: { isHard: boolean }
}

let game: Game
/** How often each facet was sent again, since the last look. */
let sent: string[]
/**
 * Changes are announced from a timer, so nothing has been sent until the clock runs the timers due
 * now. The splice empties the list, so that the next look counts from zero.
 */
const told = () => {
  vi.advanceTimersByTime(0)
  return sent.splice(0).sort()
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'debug').mockImplementation(() => {})
  game = new Game()
  sent = []
})
afterEach(() => void vi.useRealTimers())

/** Asks for a facet, as a page does, and gives the object that the page gets. */
function ask<T>(name: string) {
  let value: T | undefined
  game.engine.on(`facet:updated:${name}`, (sentValue: T) => {
    // The first value answers the request, and only later ones count as sent again.
    if (value) sent.push(name)
    value = sentValue
  })
  // A game made without a delay answers inside this call, so `value` is set before the return.
  game.engine.trigger('facet:request', name, name, {})
  return value as T
}

it('tells of each write, also to what stands in a list, by every facet that shows it', () => {
  const meadow = { name: 'Meadow', rules: { isHard: false } }
  const own = game.facet<{ list: ArrayLike<World> }>('worlds', { list: [meadow] })
  const worlds = ask<{ list: ArrayLike<World> }>('worlds')
  game.facet('editor', { world: worlds.list[0] })
  // The getter reads the list and each name, which makes this facet a reader of those records,
  // though it holds none of them itself.
  game.facet('summary', {
    get names() {
      return own.list.map(({ name }) => name)
    },
  })
  const editor = ask<{ world: World }>('editor')
  const summary = ask<{ names: ArrayLike<string> }>('summary')
  // Length and elements alone: on some platforms a list of the game's has no operations.
  expect(summary.names).toEqual({ 0: 'Meadow', length: 1 })
  expect(worlds.list[0].rules.isHard).toBe(false)
  const before = worlds.list

  // The summary never read `rules`, so it stays silent here, while a new name below reaches all
  // three.
  editor.world.rules.isHard = true
  expect(told()).toEqual(['editor', 'worlds'])
  worlds.list[0].name = 'Hills'
  expect(told()).toEqual(['editor', 'summary', 'worlds'])
  expect(summary.names[0]).toBe('Hills')

  expect(worlds.list).toBe(worlds.list)
  expect(worlds.list).not.toBe(before)
  expect(() => Object.assign(worlds.list, { length: 0 })).toThrow(TypeError)
  // This writes the record that holds the list, which the editor doesn't show.
  worlds.list = [worlds.list[0], { name: 'Sea', rules: { isHard: false } }]
  expect(told()).toEqual(['summary', 'worlds'])
  worlds.list[1].rules.isHard = true
  expect(told()).toEqual(['worlds'])
})

it('runs tasks, whose outcome stays until it is cleared', () => {
  const added: string[] = []
  const copier = game.facet('copier', {
    state: FacetTaskState.IDLE,
    error: undefined as number | undefined,
    copy(name: string, isUnstoppable = false) {
      runTask('copy', this, 'state', {
        isUnstoppable,
        done: () => added.push(name),
        failed: (error = 1) => (this.error = error),
      })
    },
    clear() {
      this.state = FacetTaskState.IDLE
    },
  })
  const { IDLE, RUNNING, DONE, FAILED } = FacetTaskState

  copier.copy('a')
  expect(copier.state).toBe(RUNNING)
  vi.advanceTimersByTime(1000)
  expect([copier.state, added]).toEqual([DONE, ['a']])

  // Clearing before the time is up drops the outcome, so `done` isn't called; an unstoppable task
  // below still calls it, yet leaves the state idle.
  copier.copy('cancelled')
  copier.clear()
  vi.advanceTimersByTime(1000)
  expect([copier.state, added]).toEqual([IDLE, ['a']])
  copier.copy('kept', true)
  copier.clear()
  vi.advanceTimersByTime(1000)
  expect([copier.state, added.pop()]).toEqual([IDLE, 'kept'])

  nextCalls.failing.set('copy', { error: 3 })
  nextCalls.late.add('copy')
  copier.copy('b')
  vi.advanceTimersByTime(1000)
  expect(copier.state).toBe(RUNNING)
  vi.advanceTimersByTime(4000)
  expect([copier.state, copier.error, added]).toEqual([FAILED, 3, ['a']])

  nextCalls.lost.add('copy')
  copier.copy('lost')
  vi.advanceTimersByTime(60_000)
  expect([copier.state, added]).toEqual([RUNNING, ['a']])
  // The settings for failing, late and lost calls are used up by one call each, so this one
  // succeeds in the usual time.
  copier.copy('c')
  vi.advanceTimersByTime(1000)
  expect([copier.state, added]).toEqual([DONE, ['a', 'c']])
})
