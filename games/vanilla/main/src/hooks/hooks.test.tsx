// @vitest-environment jsdom
import { OverrideRouteIsActive } from '@pallix/router'
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { createFacet, NO_VALUE, type Facet } from '@pallix/vessa'
import { SCREEN_TECH_STACK_FACET, UITechStack } from '@vanilla/engine'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import {
  useImageBreakpointFacet,
  useImagePreloading,
  useIsContentComplete,
  useIsLayoutKnown,
  usePlayScreenTab,
  useResetScrollOnTabChange,
  useTimeout,
} from '.'

beforeEach(() => void vi.useFakeTimers())
// Leaving comes first, so that a clean-up that cancels timers still meets the fake clock that set
// them.
afterEach(() => {
  leave()
  vi.useRealTimers()
})

/** Keeps a hook's facet observed, and gives what it holds. */
function follow<T>(useHook: () => Facet<T>) {
  // Stays undefined until the facet first has a value; afterwards the returned function reads the
  // latest one.
  let value: T | undefined
  const Probe = () => {
    const facet = useHook()
    return <With facet={facet} />
  }
  const With = ({ facet }: { facet: Facet<T> }) => {
    facet.observe((next) => (value = next))
    return null
  }
  show(<Probe />)
  settle()
  return () => value
}

it('useTimeout starts anew at each false, and stays true once the time has run out', () => {
  const isReady = createFacet<boolean>({ initialValue: NO_VALUE })
  const hasRunOut = follow(() => useTimeout(isReady, 1000))
  const after = (isReadyNow: boolean, milliseconds: number) => {
    isReady.set(isReadyNow)
    vi.advanceTimersByTime(milliseconds)
    return hasRunOut()
  }
  // Time without any value doesn't count. If it did, the first result below would already be true.
  vi.advanceTimersByTime(5000)
  // The true in between discards the first 900 ms. The last call sets false once more, which
  // doesn't restart the clock: 900 and 100 ms add up to the 1000.
  expect([after(false, 900), after(true, 5000), after(false, 900), after(false, 100)]).toEqual([
    false,
    false,
    false,
    true,
  ])
  expect(after(true, 0)).toBe(true)
})

it('useIsContentComplete gives each change a moment to be drawn, and waits while it loads', () => {
  const content = createFacet<object | null>({ initialValue: null })
  const isComplete = follow(() => useIsContentComplete(content))
  const after = (change: object | null, milliseconds: number) => {
    content.set(change)
    vi.advanceTimersByTime(milliseconds)
    return isComplete()
  }
  // Each new object restarts the wait, so 200 and 200 ms are not enough, but 300 ms after the last
  // change are. Null never completes, however long it lasts.
  expect([after(null, 5000), after({}, 200), after({}, 200), after({}, 300)]).toEqual([
    false,
    false,
    false,
    true,
  ])
  // New content takes the completeness back at once.
  expect(after({}, 0)).toBe(false)
})

/**
 * Finds the hook's container as a styled div directly under the body, so a test page must not add
 * such a div itself.
 */
const containers = () => [...document.querySelectorAll('body > div[style]')]
const pictures = () => containers().flatMap((container) => [...container.children])

it('useImagePreloading waits for each address once, and for failures too', () => {
  const urls = createFacet({ initialValue: ['a.png', 'b.png', 'a.png'] })
  const isPreloading = follow(() => useImagePreloading(urls))
  // Three addresses, one of them twice, make two pictures.
  const [a, b, ...others] = pictures()
  expect(others).toEqual([])
  a.dispatchEvent(new Event('load'))
  expect(isPreloading()).toBe(true)
  b.dispatchEvent(new Event('error'))
  expect(isPreloading()).toBe(false)

  // Later addresses replace the pictures, but the preloading that has ended doesn't begin again.
  urls.set(['c.png'])
  expect(pictures().map((picture) => picture.getAttribute('src'))).toEqual(['c.png'])
  expect(isPreloading()).toBe(false)
  // The container lies outside the rendered page, so the hook has to remove it itself when its
  // component goes.
  leave()
  expect(containers()).toEqual([])
})

it('useImagePreloading without any picture ends with its time', () => {
  const isPreloading = follow(() => useImagePreloading([], 8000))
  // With no addresses there is no container and no load event, so only the time limit of 8000 ms
  // can end the wait.
  expect([containers().length, isPreloading()]).toEqual([0, true])
  vi.advanceTimersByTime(8000)
  expect(isPreloading()).toBe(false)
})

it('useResetScrollOnTabChange goes back to the top when the player leaves', () => {
  const isActive = createFacet({ initialValue: true })
  const List = () => <div className="list" ref={useResetScrollOnTabChange()} />
  const page = show(
    <OverrideRouteIsActive value={isActive}>
      <List />
    </OverrideRouteIsActive>,
  )
  const list = page.querySelector('.list')!
  list.scrollTop = 50
  isActive.set(false)
  expect(list.scrollTop).toBe(0)
})

// An empty id still leads to the hosted servers' tab, with nothing behind the slash. On the other
// stack the id plays no part.
it.each([
  [UITechStack.PallixUI, 'abc', '/play/vantals/abc'],
  [UITechStack.PallixUI, '', '/play/vantals/'],
  [UITechStack.JsonUI, 'abc', '/play/friends'],
])('usePlayScreenTab on screens of stack %i finds the hosted world "%s"', (stack, world, path) => {
  const { Game } = gameFacets({
    [SCREEN_TECH_STACK_FACET]: { getTechStackForScreen: () => stack },
  })
  const id = createFacet({ initialValue: world })
  const Path = () => <fast-text text={usePlayScreenTab(id)} />
  const page = show(
    <Game>
      <Path />
    </Game>,
  )
  expect(page.textContent).toBe(path)
})

// The last column says whether the hook warns on the console. The first and third rows differ only
// in the picture's width: at 256 the small one shows silently, at 300 the large one shows with a
// warning.
it.each([
  [102, { wide: 8, narrow: 6, width: 256 }, true, false],
  [103, { wide: 8, narrow: 5, width: 220 }, false, false],
  [102, { wide: 8, narrow: 6, width: 300 }, false, true],
  [70, { wide: 12, narrow: 6, width: 256 }, true, true],
])('in a window %i rem wide, a picture in place %o is small: %s', (rem, place, isSmall, warns) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  // A rem counts as 10 pixels here, so 102 rem are an `innerWidth` of 1020. It is set before the
  // hook first renders.
  vi.stubGlobal('innerWidth', rem * 10)
  expect(follow(() => useImageBreakpointFacet(place))()).toBe(isSmall)
  expect(warn.mock.calls.length > 0).toBe(warns)
  vi.unstubAllGlobals()
  warn.mockRestore()
})

it.each([
  ['the answer', () => {}, true],
  ['at most a second', () => vi.advanceTimersByTime(1000), false],
])('useIsLayoutKnown waits for %s, and once', (_, wait, answer) => {
  const isAnswered = createFacet<boolean>({ initialValue: NO_VALUE })
  const isKnown = follow(() => useIsLayoutKnown(isAnswered))
  // After 999 ms without an answer the layout is still unknown. A true answer then settles it with
  // no further wait, while a false one is given another 1000 ms.
  vi.advanceTimersByTime(999)
  expect(isKnown()).toBe(false)
  isAnswered.set(answer)
  wait()
  expect(isKnown()).toBe(true)
  // Once known, the layout stays known, even if the answer turns false later.
  isAnswered.set(false)
  expect(isKnown()).toBe(true)
})
