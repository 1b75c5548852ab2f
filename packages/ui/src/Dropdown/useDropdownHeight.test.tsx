// @vitest-environment jsdom
import { render } from '@pallix/vessa'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { useDropdownHeight } from './useDropdownHeight'

/** An element with the given measures, which jsdom does not have. */
function measured(measures: Record<string, unknown>) {
  const element = document.createElement('div')
  for (const [name, value] of Object.entries(measures)) {
    // An own property hides the getter of the same name on the prototype, which could not simply
    // be assigned to.
    Object.defineProperty(element, name, { value })
  }
  return element
}

/**
 * Returns the heights set on opening, and checks on the way that closing clears both again.
 */
function heightsWhenOpen(count: number, dropdown: HTMLElement, wrapper?: HTMLElement) {
  const options = Array.from({ length: count }, (_, value) => ({ value, label: '' }))
  let heights = { open: {}, closed: {} }
  const Component = () => {
    const { panelStyle, menuStyle, calculateHeights } = useDropdownHeight(
      options,
      { current: dropdown },
      wrapper && { current: wrapper },
    )
    const read = (isOpen: boolean) => {
      calculateHeights(isOpen)
      return { panel: panelStyle.height.get(), menu: menuStyle.height.get() }
    }
    heights = { open: {}, closed: {} }
    // Measures after the render has finished, since the callback and the height facets are only
    // read once everything is mounted.
    setTimeout(() => (heights = { open: read(true), closed: read(false) }))
    return null
  }
  vi.useFakeTimers()
  render(<Component />, document.createElement('div'))
  vi.runAllTimers()
  expect(heights.closed).toEqual({ panel: '', menu: '' })
  return heights.open
}

afterEach(() => {
  vi.useRealTimers()
})

describe('The open menu', () => {
  // The expected values imply rows of 48px and a menu limit of 300px. Ten rows need 50 + 480 + 12
  // = 542, cut to 300 + 50 + 12 = 362; three need 50 + 144 + 12 = 206. A parent of exactly 206 is
  // enough. In the last case 210 would be enough too, but the menu itself ends at 50 + 160 = 210,
  // so that height is not counted as room.
  it.each([
    { count: 10, around: 200, inMenu: 44, panel: '362px', why: 'a long list is cut' },
    { count: 3, around: 200, inMenu: 44, panel: '206px', why: 'a short one fits itself' },
    { count: 3, around: 206, inMenu: 44, panel: '', why: 'there is room' },
    { count: 3, around: 210, inMenu: 160, panel: '206px', why: 'the menu itself takes the room' },
  ])('gets $panel of panel: $why', ({ count, around, inMenu, panel }) => {
    const dropdown = measured({ offsetTop: 50, scrollHeight: inMenu })
    const wrapper = measured({ offsetTop: 0, offsetHeight: 110 })
    // Without a parent element the hook would ignore the wrapper and measure against the window.
    measured({ scrollHeight: around }).append(wrapper)
    expect(heightsWhenOpen(count, dropdown, wrapper)).toEqual({ panel, menu: '' })
  })

  it.each([
    [window.innerHeight - 200, '200px'],
    [100, ''],
  ])('ends at the bottom of the window, from %i on', (top, menu) => {
    // The height of 44 matters: the hook returns early for a dropdown with height 0. No wrapper is
    // given, so only the menu can be cut.
    const dropdown = measured({ getBoundingClientRect: () => new DOMRect(0, top, 100, 44) })
    expect(heightsWhenOpen(10, dropdown)).toEqual({ panel: '', menu })
  })
})
