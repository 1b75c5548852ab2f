// @vitest-environment jsdom
import { useState } from 'react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { useIsPaused } from '@pallix/deferred-mount'
import { FocusTreeAPIProvider, useFocusTreeAPI } from '@pallix/gamepad-visual'
import { apiContext, useRouteIsActive, useRouterAPI, type RouterAPI } from '@pallix/router'
import { settle } from '@pallix/testing'
import { ScreenAnimationEnabledProvider } from '@pallix/ui-primitive'
import { createFacet, render, useFacetEffect } from '@pallix/vessa'
import { RouteSlideTransition } from '.'

/**
 * What the mounted screen last reported. Screen and Deferred write these and the tests read them,
 * mostly through after; they keep their last value once the screen is gone.
 */
let isActive = false
let isPaused = false
let api: RouterAPI
const history = { push: vi.fn(), replace: vi.fn(), goBack: vi.fn(), go: vi.fn() }
/**
 * Counts the renders of Screen alone. The first test expects a total of one, which holds because
 * no earlier test has mounted a screen.
 */
const renders = vi.fn()
/**
 * Reads the pause in a child of its own, because a new value arrives here only by rendering again;
 * inside Screen that would add to the count in renders.
 */
const Deferred = () => {
  isPaused = useIsPaused()
  return null
}
const Screen = () => {
  renders()
  api = useRouterAPI()
  // With void the callback returns nothing, instead of the boolean that it assigns.
  useFacetEffect((value) => void (isActive = value), [], [useRouteIsActive()])
  return <Deferred />
}

const isAnimated = createFacet({ initialValue: true })
/** How the screen looked whenever the focus was brought into view. */
const looks: (string | undefined)[] = []
const scrollIntoView = () => void looks.push(document.querySelector('.screen')?.className)
let go = (_props: { visible: boolean; unmountOnExit: boolean; inverse: boolean }) => {}
function Stage() {
  const [props, setProps] = useState({ visible: false, unmountOnExit: true, inverse: false })
  // Kept in state, so that the provider gets the same object at each render of Stage. Only
  // scrollIntoView differs from the surrounding API.
  const [focusTree] = useState({ current: { ...useFocusTreeAPI().current, scrollIntoView } })
  go = setProps
  return (
    <ScreenAnimationEnabledProvider value={isAnimated}>
      <FocusTreeAPIProvider value={focusTree}>
        <apiContext.Provider value={history}>
          <RouteSlideTransition {...props} contentComponent={Screen} />
        </apiContext.Provider>
      </FocusTreeAPIProvider>
    </ScreenAnimationEnabledProvider>
  )
}

let unmount = () => {}
beforeEach(() => {
  vi.useFakeTimers()
  // Some tests switch this shared facet off, so it is set again before Stage reads it.
  isAnimated.set(true)
  unmount = render(<Stage />, document.body)
})
afterEach(() => {
  unmount()
  vi.useRealTimers()
})

/** How the screen looks that many milliseconds later, and whether it counts as active or paused. */
const after = (milliseconds: number) => {
  vi.advanceTimersByTime(milliseconds)
  settle()
  const box = document.querySelector('.screen')
  return box && [box.className, isActive, isPaused]
}

it('slides a screen in, and out again when the player goes back', () => {
  expect(after(0)).toBeNull()
  go({ visible: true, unmountOnExit: false, inverse: false })
  // Until it enters, the screen is mounted but inactive and paused. Entering makes it active, and
  // only entered ends the pause.
  expect(after(149)).toEqual(['screen left exited', false, true])
  expect(after(1)).toEqual(['screen left entering', true, true])
  expect(after(499)).toEqual(['screen left entering', true, true])
  expect(after(1)).toEqual(['screen left entered', true, false])

  go({ visible: false, unmountOnExit: true, inverse: true })
  // Inactive and inert follow visible at once, while the status and the side are still the old
  // ones: left turns into right when exiting begins.
  expect(after(0)).toEqual(['screen left entered inert', false, false])
  expect(after(150)).toEqual(['screen right exiting inert', false, false])
  expect(after(500)).toBeNull()
  expect(renders).toHaveBeenCalledTimes(1)
})

it('keeps a screen that another one covers', () => {
  go({ visible: true, unmountOnExit: false, inverse: false })
  after(650)
  go({ visible: false, unmountOnExit: false, inverse: false })
  expect(after(150)).toEqual(['screen left exiting inert', false, false])
  expect(after(500)).toEqual(['screen left exited inert', false, false])
})

it('can be left before it slides in, by players who go back twice', () => {
  go({ visible: true, unmountOnExit: false, inverse: true })
  after(50)
  // After 50 milliseconds the screen is still exited, so push doesn't reach the history. WayBack
  // hands goBack to the outer router all the same, because visible is already true.
  api.push('/elsewhere')
  api.goBack()
  expect([history.push.mock.calls.length, history.goBack.mock.calls.length]).toEqual([0, 1])
  // What it still had to do ends after another screen has covered it.
  go({ visible: false, unmountOnExit: false, inverse: false })
  after(650)
  // WayBack looks at visible when goBack is called. It is false now, so the call goes to the
  // inactive route's own goBack and the count stays at 1.
  api.goBack()
  expect(history.goBack).toHaveBeenCalledTimes(1)
})

it('shows and hides at once for players who have switched animations off', () => {
  isAnimated.set(false)
  go({ visible: true, unmountOnExit: false, inverse: false })
  expect(after(0)).toEqual(['screen', true, false])
  go({ visible: false, unmountOnExit: true, inverse: true })
  expect(after(0)).toBeNull()
})

it.each([
  [true, ['screen left entering', 'screen right entering']],
  [false, ['screen', 'screen']],
])('shows the focus as soon as a screen can be measured (animated: %s)', (animated, expected) => {
  isAnimated.set(animated)
  // Earlier tests have pushed to this shared array as well.
  looks.length = 0
  go({ visible: true, unmountOnExit: false, inverse: false })
  after(650)
  go({ visible: false, unmountOnExit: false, inverse: false })
  after(650)
  go({ visible: true, unmountOnExit: false, inverse: true })
  after(650)
  // One look for each of the two showings: going from entering to entered adds none, since the
  // condition in Box was true already. The second showing is inverse, hence right.
  expect(looks).toEqual(expected)
})
