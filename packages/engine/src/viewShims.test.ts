// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'

const CLIENT_SIZES = ['clientTop', 'clientLeft', 'clientWidth', 'clientHeight'] as const

const read = () => {
  const element = document.createElement('div')
  // jsdom does no layout, so the offset sizes are set on the element itself; 30 and 20 then show
  // whether a value came through them.
  Object.defineProperties(element, { offsetWidth: { value: 30 }, offsetHeight: { value: 20 } })
  return CLIENT_SIZES.map((name) => element[name])
}

it('gives a view what it lacks, and leaves what it has', async () => {
  const own = window.HTMLIFrameElement
  await import('./viewShims')
  expect(window.HTMLIFrameElement).toBe(own)
  expect(read()).toEqual([0, 0, 0, 0])

  // The shims are applied while their module is evaluated, so a second import does nothing unless
  // the cached module is dropped first.
  vi.resetModules()
  Reflect.deleteProperty(window, 'HTMLIFrameElement')
  for (const name of CLIENT_SIZES) Reflect.deleteProperty(Element.prototype, name)
  await import('./viewShims')
  expect(document.body instanceof window.HTMLIFrameElement).toBe(false)
  expect(read()).toEqual([0, 0, 30, 20])
})
