// @vitest-environment jsdom
import type { ReactNode } from 'react'
import { useRef } from 'react'
import { createFacet, render, type Facet } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { Unwrap } from '@pallix/vessa/Unwrap'
import { setFocusedIdContext } from '@pallix/gamepad-visual'
import { afterEach, describe, expect, it, vi } from 'vitest'
import {
  useAnimationState,
  useLangDirection,
  useOnChange,
  useOnClickOutside,
  useRestoreFocus,
  useUniqueIdentifier,
} from '.'

const mounted: (() => void)[] = []
afterEach(() => {
  // Taking the functions out empties the list, so none runs again after a later test. Components
  // are unmounted before the document is cleared under them.
  mounted.splice(0).forEach((unmount) => unmount())
  document.head.replaceChildren()
  document.body.replaceChildren()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

function show(node: ReactNode) {
  const root = document.body.appendChild(document.createElement('div'))
  mounted.push(render(node, root))
  // Runs the waiting effects now, so that a test can check their results right after this call.
  runEffects()
  return root
}

describe('useLangDirection', () => {
  const Page = ({ isRtl }: { isRtl: boolean }) => {
    useLangDirection(isRtl)
    return null
  }

  // The second row starts from a sheet that is already right to left and must not get the suffix
  // twice. In the last row null means that the dir attribute is absent.
  it.each([
    ['/hbui/index-8ccc1.css', true, '/hbui/index-8ccc1.rtl.css', 'rtl'],
    ['/hbui/index-8ccc1.rtl.css', true, '/hbui/index-8ccc1.rtl.css', 'rtl'],
    ['index.rtl.css', false, 'index.css', null],
  ])('turns %s (right to left: %s) into %s', (href, isRtl, expected, dir) => {
    document.head.innerHTML = `<link rel="stylesheet" href="${href}">`
    show(<Page isRtl={isRtl} />)
    expect(document.querySelector('link')?.getAttribute('href')).toBe(expected)
    expect(document.documentElement.getAttribute('dir')).toBe(dir)
  })

  // The first head has no link at all, the second a link without an href. Each must report exactly
  // one message and leave the direction unset.
  it.each([
    ['', 'No stylesheet link tag found, RTL is not applied'],
    ['<link rel="stylesheet">', 'Something wrong with style attribute, RTL is not applied'],
  ])('says what is wrong with the head "%s"', (head, message) => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {})
    document.head.innerHTML = head
    show(<Page isRtl />)
    expect(error.mock.calls).toEqual([[message]])
    expect(document.documentElement.hasAttribute('dir')).toBe(false)
  })
})

it('useOnClickOutside hears of clicks elsewhere, while it is open', () => {
  const onClick = vi.fn()
  const isOpen = createFacet({ initialValue: false })
  const Menu = () => {
    const ref = useRef<HTMLElement>(null)
    useOnClickOutside(ref, onClick, isOpen)
    return (
      <fast-div ref={ref}>
        <fast-span />
      </fast-div>
    )
  }
  const root = show(<Menu />)
  // Clicks once inside the menu, on the span, and once outside it, on the root. An open menu
  // therefore gives 1, for the outer click alone. Emptying the record makes each call count only
  // its own clicks.
  const clicks = () => {
    root.querySelector('span')?.click()
    root.click()
    return onClick.mock.calls.splice(0).length
  }
  expect(clicks()).toBe(0)
  isOpen.set(true)
  expect(clicks()).toBe(1)
  isOpen.set(false)
  expect(clicks()).toBe(0)
})

it('useRestoreFocus takes the focus and gives it back', () => {
  const log: string[] = []
  const isCaptured = createFacet({ initialValue: true })
  // Stands in for the focus setter and returns the function that undoes it, so the log shows both
  // steps in their order.
  const setFocusedId = (id: string | number) => {
    log.push(`focus ${id}`)
    return () => log.push('restore')
  }
  const Menu = () => {
    useRestoreFocus(isCaptured as Facet<boolean>, 'menu')
    return null
  }
  show(
    <setFocusedIdContext.Provider value={setFocusedId}>
      <Menu />
    </setFocusedIdContext.Provider>,
  )
  // Releasing the capture is what gives the focus back; the component is still mounted here.
  isCaptured.set(false)
  expect(log).toEqual(['focus menu', 'restore'])
})

it('useOnChange calls back for another value only', () => {
  const onChange = vi.fn()
  const value = createFacet({ initialValue: { tab: 'a' } })
  const Tab = ({ tab }: { tab: string }) => {
    useOnChange(tab, onChange)
    return null
  }
  show(<Unwrap data={value}>{({ tab }) => <Tab tab={tab} />}</Unwrap>)
  // Another object with the same tab: the new value does not count, because the hook is given the
  // text and not the object. The check after it also shows that mounting makes no call.
  value.set({ tab: 'a' })
  runEffects()
  expect(onChange).not.toHaveBeenCalled()
  value.set({ tab: 'b' })
  runEffects()
  // One call, and without arguments: the new value is not passed on.
  expect(onChange.mock.calls).toEqual([[]])
})

it('useUniqueIdentifier gives each component a text of its own, for good', () => {
  const round = createFacet({ initialValue: 0 })
  const Name = () => <Unwrap data={round}>{() => <Identifier />}</Unwrap>
  const Identifier = () => <>{useUniqueIdentifier()} </>
  const root = show([<Name key="a" />, <Name key="b" />])
  const expected = 'unique-identifier0 unique-identifier1 '
  expect(root.textContent).toBe(expected)
  // Makes both identifiers render again in place; each must keep the text it got at first.
  round.set(1)
  expect(root.textContent).toBe(expected)
})

it('useAnimationState shows the press, then counts the click, then rests', () => {
  // Replaces only these two timer functions; other clocks stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const onClick = vi.fn()
  let press = (_: string) => {}
  const seen = () => root.textContent
  const Button = () => {
    const { wrappedOnClick, ...state } = useAnimationState({ onClick, animationLength: 50 })
    press = wrappedOnClick
    // Writes out the names of the flags that are on, so one text shows the whole state.
    return <>{Object.entries(state).flatMap(([name, isOn]) => (isOn ? `${name} ` : []))}</>
  }
  const root = document.createElement('div')
  // Rendered directly rather than through show, because the end of the test needs the unmount
  // function.
  const unmount = render(<Button />, root)

  press('event')
  expect(seen()).toBe('touchedDown ')
  // Counted from the press, touchedUp comes at 200 ms, the click at 250 ms, after the animation
  // length of 50, and rest at 400 ms. The handler gets the event only at the click, not at the
  // press.
  vi.advanceTimersByTime(200)
  expect(seen()).toBe('touchedDown touchedUp ')
  vi.advanceTimersByTime(50)
  expect(seen()).toBe('touchedDown touchedUp clicked ')
  expect(onClick.mock.calls).toEqual([['event']])
  vi.advanceTimersByTime(150)
  expect(seen()).toBe('')

  press('event')
  unmount()
  // Far longer than the 400 ms of a whole run, so a timer that survived unmounting would have
  // fired. The count stays at 1, from the first press.
  vi.advanceTimersByTime(1000)
  expect(onClick).toHaveBeenCalledTimes(1)
})
