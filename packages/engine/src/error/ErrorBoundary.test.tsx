// @vitest-environment jsdom
import { bridge } from '../testing/bridge'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { render, SharedFacetDriverProvider } from '@pallix/vessa'
import { requestFacet, resetInstancePool } from '../facetDriver'
import { TestHistory } from '../testing/history'
import { ErrorBoundary, type ErrorBoundaryProps, type ErrorComponentProps } from './ErrorBoundary'

/**
 * Read only while rendering: setting it to false changes nothing on the page until the boundary
 * draws its children again.
 */
let isBroken = true
let unmount = () => {}

function Screen() {
  if (isBroken) throw new Error('broken screen')
  return <fast-p>screen</fast-p>
}

let onDismiss = () => {}
function Message(props: ErrorComponentProps) {
  // Kept so that a test can press dismiss from outside the tree.
  onDismiss = props.onDismiss
  return <fast-p>{`message ${props.errorMessage}`}</fast-p>
}

function Failing(): never {
  throw new Error('broken message')
}

const start = (props: ErrorBoundaryProps) => {
  unmount = render(
    <SharedFacetDriverProvider value={requestFacet}>
      <ErrorBoundary {...props}>
        <Screen />
      </ErrorBoundary>
    </SharedFacetDriverProvider>,
    document.body,
  )
  vi.advanceTimersByTime(0)
}
const exceptions = () => bridge.sentNames().filter((name) => name === 'core:exception').length

// Once for all tests: React would wait for ever for a timer that a new clock has dropped.
vi.useFakeTimers()

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // React reports a caught error to the window as well while under development.
  window.onerror = () => true
  bridge.reset()
  resetInstancePool()
  isBroken = true
  // While developing, the boundary never goes back by itself and shows the real error text, so
  // most tests here need the flag off.
  vi.stubEnv('DEV', false)
})
// The clock runs on from test to test. What is still queued after unmounting runs out here and not
// in the next test.
afterEach(() => {
  unmount()
  vi.advanceTimersByTime(1000)
})

it('goes back after 40 s without news of the history, and shows the page again', () => {
  const history = new TestHistory(['/a', '/broken'])
  start({ errorComponent: Message })
  expect(document.body.textContent).toBe('message undefined')
  expect(exceptions()).toBe(1)

  vi.advanceTimersByTime(39000)
  // News of the history starts the 40 s again: 78 s have passed at the check below, but only 39 s
  // since this, so nothing has gone back yet.
  history.send('PUSH', ['/a', '/broken', '/c'])
  vi.advanceTimersByTime(39000)
  expect(history.calls).toEqual([])
  isBroken = false
  vi.advanceTimersByTime(1000)
  expect(history.calls).toEqual([['goBack']])
  expect(document.body.textContent).toBe('message undefined')
  // The page waits at least one frame after going back, and 20 ms covers it. The one-second limit
  // is still far off, so it is the news that ends the wait.
  vi.advanceTimersByTime(20)
  expect(document.body.textContent).toBe('screen')
})

it('lets the message dismiss itself, also without a history', () => {
  // With no router value there is nothing to go back in, so dismissing shows the children at once,
  // without waiting for news.
  start({ errorComponent: Message, dismissTimeout: Infinity })
  vi.advanceTimersByTime(1e9)
  expect(document.body.textContent).toBe('message undefined')
  isBroken = false
  onDismiss()
  expect(document.body.textContent).toBe('screen')
})

it('shows the page again once the game has gone back, or a second later', () => {
  const history = new TestHistory(['/a', '/broken'])
  const goBack = vi.fn()
  bridge.facets['core.router'] = { history: { goBack } }
  start({ errorComponent: Message })
  isBroken = false
  const dismissAndWait = (milliseconds: number) => {
    onDismiss()
    // The second press finds the wait already running and does nothing, hence one call of goBack
    // for each round.
    onDismiss()
    vi.advanceTimersByTime(milliseconds)
    return document.body.textContent
  }
  // This goBack is a mock that sends no news, so at 900 ms the message still stands. The POP then
  // ends the wait at once, as the frame is long over.
  expect(dismissAndWait(900)).toBe('message undefined')
  history.send('POP', ['/a'])
  expect(document.body.textContent).toBe('screen')
  expect(goBack).toHaveBeenCalledTimes(1)

  unmount()
  isBroken = true
  bridge.facets['core.router'] = { history: { goBack } }
  start({ errorComponent: Message })
  isBroken = false
  // No news comes this time; the limit of 1000 ms ends the wait.
  expect(dismissAndWait(1000)).toBe('screen')
  expect(goBack).toHaveBeenCalledTimes(2)
})

it('shows developers the error, and stays', () => {
  vi.stubEnv('DEV', true)
  start({ errorComponent: Message })
  vi.advanceTimersByTime(1e9)
  expect(document.body.textContent).toBe('message broken screen')
})

it('leaves out a message that fails too, and still goes back', () => {
  const history = new TestHistory(['/a', '/broken'])
  start({ errorComponent: Failing })
  // One report for the screen and one for the message. The inner catcher then draws nothing, and
  // since its wrapper stays mounted, later news doesn't make the message fail a third time.
  expect(exceptions()).toBe(2)
  history.send('PUSH', ['/a', '/broken'])
  expect(exceptions()).toBe(2)
  expect(document.body.textContent).toBe('')
  isBroken = false
  // 40000 ms until it goes back, and 20 more for the frame.
  vi.advanceTimersByTime(40020)
  expect(document.body.textContent).toBe('screen')
})
