// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createFacet, render, useFacetUnwrap } from '@pallix/vessa'
import { TransitionPrimitive, type TransitionPrimitiveProps } from './TransitionPrimitive'

let statuses: string[] = []
let unmount = () => {}
/**
 * Shared by all tests here, so `show` sets it before rendering and no test depends on what the
 * previous one left.
 */
const isVisible = createFacet({ initialValue: true })

type Options = Partial<TransitionPrimitiveProps>

function Screen(options: Options) {
  return (
    <TransitionPrimitive {...options} visible={useFacetUnwrap(isVisible) === true} timeout={500}>
      {(status) => <p>{status}</p>}
    </TransitionPrimitive>
  )
}

const container = document.createElement('div')

/** Lets time pass and notes each status with the moment in which it began. */
function watch(milliseconds: number) {
  // Moments count from this call, not from the start of the test. A change that happened before
  // the call is already in `last` and isn't listed. Time moves by single milliseconds, so each
  // status is noted at the one in which it appears.
  const seen: string[] = []
  let last = container.textContent
  for (let now = 1; now <= milliseconds; now++) {
    vi.advanceTimersByTime(1)
    if (container.textContent !== last) {
      last = container.textContent
      seen.push(`${now} ${last || 'nothing'}`)
    }
  }
  return seen
}

function show(wasVisible: boolean, options: Options = {}) {
  isVisible.set(wasVisible)
  unmount = render(<Screen {...options} />, container)
  statuses = [container.textContent || 'nothing']
}

beforeEach(() => {
  vi.useFakeTimers()
})
// Unmounting comes first, while the fake clock is still in place, so cleanup deals with the same
// timers that rendering used.
afterEach(() => {
  unmount()
  vi.useRealTimers()
})

it.each<{ options: Options; first: string; hiding: string[]; showing: string[] }>([
  {
    options: {},
    first: 'entered',
    hiding: ['150 exiting', '750 exited'],
    showing: ['150 entering', '750 entered'],
  },
  {
    options: { unmountOnExit: true },
    first: 'entered',
    hiding: ['150 exiting', '750 nothing'],
    showing: ['150 entering', '750 entered'],
  },
  {
    options: { unmountOnExit: true, alwaysMounted: true, appear: true },
    first: 'exited',
    hiding: ['150 exiting', '750 exited'],
    showing: ['150 entering', '750 entered'],
  },
])('goes through the phases ($options)', ({ options, first, hiding, showing }) => {
  show(true, options)
  expect(statuses).toEqual([first])
  // With `appear` the first rendering plays the whole entrance; without it the content starts as
  // entered and nothing changes.
  expect(watch(1000)).toEqual(options.appear ? showing : [])
  isVisible.set(false)
  expect(watch(1000)).toEqual(hiding)
  isVisible.set(true)
  expect(watch(1000)).toEqual(showing)
})

it('draws content that was never visible once in its hidden form', () => {
  show(false)
  expect(statuses).toEqual(['nothing'])
  watch(200)
  isVisible.set(true)
  // Read before any time passes: the hidden form is there at once, and `watch` then starts from it
  // and lists only what follows.
  expect(container.textContent).toBe('exited')
  expect(watch(1000)).toEqual(['150 entering', '750 entered'])
})

// The first turn lasts 50 ms, less than the 150 that pass before a phase begins, so the entrance
// keeps its end: 350 + 400 = 750.
it('turns round on the way, and ends in time when it turns twice', () => {
  show(true, { appear: true })
  watch(300)
  isVisible.set(false)
  watch(50)
  isVisible.set(true)
  // It has been entering since 150, and it is 350 now.
  expect(watch(1000)).toEqual(['400 entered'])
  // This time 200 ms pass, so exiting has begun after 150, and turning back takes the full course
  // again, counted from the turn.
  isVisible.set(false)
  watch(200)
  isVisible.set(true)
  expect(watch(1000)).toEqual(['150 entering', '750 entered'])
})
