// @vitest-environment jsdom
import { render } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import type { ReactNode } from 'react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ResponsiveFrame, ResponsivePixelArt } from '.'

let page: HTMLElement
/**
 * Width that the mocked rectangle reports for any element, since jsdom does no layout and would
 * measure 0. With width 0 the height is 0 too, as for a box that isn't displayed.
 */
let width = 0
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['requestAnimationFrame', 'cancelAnimationFrame'] })
  page = document.createElement('div')
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(
    () => new DOMRect(0, 0, width, width && 1000),
  )
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

const draw = (children: ReactNode) => {
  render(children, page)
  runEffects()
}
/**
 * The width has to change before the event, or listeners would measure the old one. The 100 ms
 * then let the faked animation frames run.
 */
const resizeTo = (next: number) => {
  width = next
  window.dispatchEvent(new Event('resize'))
  vi.advanceTimersByTime(100)
}

it('enlarges a picture by whole numbers, by the width of its place alone', () => {
  draw(<ResponsivePixelArt src="scene.png" minWidth={128} minHeight={72} />)
  const { style } = page.querySelector('img')!
  const sizes = []
  // At 128 pixels per step, 300 holds 2, 255 holds 1 and 384 holds 3; 100 holds none, but the
  // scale never drops below 1. The closing 0 must keep the last size.
  for (const width of [0, 300, 256, 255, 100, 384, 0]) {
    resizeTo(width)
    sizes.push(`${style.width} ${style.height}`)
  }
  const [once, twice, thrice] = ['128px 72px', '256px 144px', '384px 216px']
  expect(sizes).toEqual([once, twice, twice, once, once, thrice, thrice])
  expect(style.borderStyle).toBe('')
})

it('gives a frame and its picture the same size and border', () => {
  // With its borders the drawing is 64 + 2 * 3 = 70 wide and 42 high. A width of 300 holds 4 of
  // them, hence 280, 168 and a border of 12.
  const size = { minWidth: 64, minHeight: 36, minBorderWidth: 3 }
  draw(
    <>
      <ResponsivePixelArt src="event.png" {...size} />
      <ResponsiveFrame containerClassName="place" frameClassName="frame" {...size} />
    </>,
  )
  resizeTo(300)
  for (const selector of ['img', '.frame']) {
    const { style } = page.querySelector<HTMLElement>(selector)!
    expect([style.width, style.height, style.borderWidth]).toEqual(['280px', '168px', '12px'])
  }
})
