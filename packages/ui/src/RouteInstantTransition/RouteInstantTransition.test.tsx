// @vitest-environment jsdom
import { useEffect, useRef, useState } from 'react'
import { expect, it, vi } from 'vitest'
import { useRouteIsActive } from '@pallix/router'
import { useOnComponentResize } from '@pallix/scaling'
import { render, useFacetEffect } from '@pallix/vessa'
import { RouteInstantTransition } from '.'

// Once for both tests: React would wait for ever for a timer that a new clock has dropped.
vi.useFakeTimers()

// The log tells mounting, hiding and dropping apart: a kept screen only sees its active facet
// change, while a dropped one runs its effect's cleanup.
it('mounts a screen when it shows, and keeps or drops it afterwards', () => {
  const log: string[] = []
  const Screen = () => {
    log.push('renders')
    useEffect(() => () => void log.push('unmounts'), [])
    useFacetEffect((isActive) => void log.push(`active ${isActive}`), [], [useRouteIsActive()])
    return <fast-p>screen</fast-p>
  }
  let show = (_props: { visible: boolean; unmountOnExit: boolean }) => {}
  const Stage = () => {
    const [props, setProps] = useState({ visible: false, unmountOnExit: false })
    // Hands the setter out, so that the test can change the props from outside the tree.
    show = setProps
    return <RouteInstantTransition {...props} contentComponent={Screen} />
  }
  // Advancing by 0 runs the timers that are already due, and with them the pending render.
  // `splice(0)` empties the log as it returns it, so each expectation sees its own step only.
  const step = (visible: boolean, unmountOnExit: boolean) => {
    show({ visible, unmountOnExit })
    vi.advanceTimersByTime(0)
    return log.splice(0)
  }

  render(<Stage />, document.body)
  expect(step(false, false)).toEqual([])
  expect(step(true, false)).toEqual(['renders', 'active true'])
  expect(step(false, false)).toEqual(['active false'])
  expect(document.body.textContent).toBe('screen')
  expect(document.querySelector('.hidden')).not.toBeNull()
  // No "renders" here: the screen was kept mounted, so showing it again does not render it anew.
  expect(step(true, false)).toEqual(['active true'])
  expect(document.querySelector('.hidden')).toBeNull()
  expect(step(false, true)).toEqual(['unmounts'])
  expect(document.body.textContent).toBe('')
})

it('lets a covered screen rest, and has it measured when it shows again', () => {
  let reads = 0
  let width = 100
  const measured: number[] = []
  const report = ({ width }: DOMRect) => void measured.push(width)
  const Screen = () => {
    const ref = useRef(document.createElement('div'))
    // jsdom does no layout, so the element reports a width chosen by the test and counts how often
    // it is asked.
    ref.current.getBoundingClientRect = () => {
      reads++
      return new DOMRect(0, 0, width, 0)
    }
    useOnComponentResize(ref, report)
    return null
  }
  let show = (_visible: boolean) => {}
  const Stage = () => {
    const [visible, setVisible] = useState(true)
    show = setVisible
    return (
      <RouteInstantTransition visible={visible} unmountOnExit={false} contentComponent={Screen} />
    )
  }
  const unmount = render(<Stage />, document.body)
  vi.advanceTimersByTime(100)
  expect(measured).toEqual([100])

  show(false)
  // Set before the clock moves on, so a measurement taken while the screen is covered would raise
  // `reads` from 0.
  width = reads = 0
  window.dispatchEvent(new Event('resize'))
  vi.advanceTimersByTime(1000)
  expect(reads).toBe(0)

  // Differs from the 100 reported before, and no resize event follows, so a new report can only
  // come from showing the screen again.
  width = 200
  show(true)
  vi.advanceTimersByTime(100)
  expect(measured).toEqual([100, 200])
  unmount()
})
