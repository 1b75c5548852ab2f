// @vitest-environment jsdom
import { useEffect, useState } from 'react'
import { expect, it, vi } from 'vitest'
import { useRouteIsActive } from '@pallix/router'
import { render, useFacetEffect } from '@pallix/vessa'
import { RouteInstantTransition } from '.'

it('mounts a screen when it shows, and keeps or drops it afterwards', () => {
  vi.useFakeTimers()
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
    show = setProps
    return <RouteInstantTransition {...props} contentComponent={Screen} />
  }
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
  expect(step(true, false)).toEqual(['active true'])
  expect(document.querySelector('.hidden')).toBeNull()
  expect(step(false, true)).toEqual(['unmounts'])
  expect(document.body.textContent).toBe('')
})
