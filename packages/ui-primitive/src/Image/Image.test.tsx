// @vitest-environment jsdom
import { afterEach, expect, it, vi } from 'vitest'
import { render } from '@pallix/vessa'
import { AspectRatio, Image, ImageResponsive } from '.'

const container = document.createElement('div')
let unmount = () => {}

afterEach(() => {
  unmount()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

// The padding is 9 / 16 = 56.25% of the width. Unescaped, the spaces, quote and brackets would
// make the unquoted url() invalid, and no background would be set.
it('covers a box of the given proportion, whatever its address holds', () => {
  unmount = render(
    <Image src="worlds/Ann's (new) world.png" aspectRatio={AspectRatio['16:9']} />,
    container,
  )
  const { style } = container.firstElementChild as HTMLElement
  expect(style.paddingTop).toBe('56.25%')
  expect(style.backgroundImage).toContain("Ann's (new) world.png")
})

// At 200 pixels even the 256 wide picture is too large; at 600 the 512 one fits and 1024 does not.
it.each([
  { width: 200, expected: [] },
  { width: 600, expected: ['middle 512px'] },
])('shows the widest picture that fits $width pixels', ({ width, expected }) => {
  vi.useFakeTimers()
  // Mocked on the prototype, since the measured element does not exist before rendering.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, width, 9))
  // Out of order, so that taking the first or last fitting entry by a sorted list would not pass
  // unnoticed.
  const images = [
    { src: 'small', maxWidth: 256 },
    { src: 'large', maxWidth: 1024 },
    { src: 'middle', maxWidth: 512 },
  ]
  unmount = render(<ImageResponsive images={images} />, container)
  // A render runs what the one before it has left to do after drawing.
  render(null, document.createElement('div'))()
  vi.advanceTimersByTime(100)
  const shown = Array.from(container.querySelectorAll('img'))
  expect(shown.map((image) => `${image.getAttribute('src')} ${image.style.width}`)).toEqual(
    expected,
  )
})
