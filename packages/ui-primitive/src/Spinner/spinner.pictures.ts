import { paint } from '@build/pictures'

/** Eight dots on a ring of 10 by 10 pixels: the upper left corner of each, clockwise. */
const DOTS = [
  [4, 0],
  [7, 1],
  [8, 4],
  [7, 7],
  [4, 8],
  [1, 7],
  [0, 4],
  [1, 1],
]

/** From the newest dot to the one that is lit next. */
const FADING = 'Ww1Aa222'

export default {
  'images/spinner': DOTS.map((_, newest) =>
    paint(10, 10, (x, y) => {
      const dot = DOTS.findIndex(([left, top]) => (x - left) >> 1 === 0 && (y - top) >> 1 === 0)
      return dot < 0 ? '.' : FADING[(newest - dot + DOTS.length) % DOTS.length]
    }),
  ),
}
