import {
  enlarge,
  finish,
  frames,
  grid,
  letterAt,
  paint,
  place,
  strip,
  type Picture,
} from '@build/pictures'

const smallHeart = grid`
  ..........
  ..rr..rr..
  .rrrrrrrr.
  .rrrrrrrr.
  .rrrrrrrr.
  .rrrrrrrr.
  ..rrrrrr..
  ...rrrr...
  ....rr....
  ..........
`
const face = grid`
  #....#
  ##..##
`

const atRest = place(finish(smallHeart), face, 2, 3)
/** Without the two rows above and below its face. */
const drawnTogether = place(
  finish(['..........', ...smallHeart.filter((_, y) => y !== 2 && y !== 5), '..........']),
  face,
  2,
  3,
)

/** Two beats, then light runs over it. */
function beatingHeart(frame: number): Picture {
  if (frame === 1 || frame === 3) return drawnTogether
  const gleam = (frame - 6) * 3
  return atRest.map((row, y) =>
    row.replace(/[Rr4]/g, (red, x: number) => (x + y === gleam || x + y === gleam + 1 ? 'W' : red)),
  )
}

/** Pressed into the thumb of a switch: dark where the light does not reach, bright at the far edge. */
const engraved = place(smallHeart, face, 2, 3).map((row, y) =>
  row.replace(/./g, (letter, x: number) => {
    const fromLight = [letterAt(smallHeart, x - 1, y), letterAt(smallHeart, x, y - 1)]
    if (letter === '.') return fromLight.includes('r') ? 'W' : '.'
    if (letter === '#') return '3'
    return fromLight.includes('.') ? '3' : '2'
  }),
)

/** Where each puff begins and ends, how large it gets and how soon it is gone; the nearest first. */
const PUFFS = [
  { from: [5.5, 10], to: [5, 0], size: 2.6, life: 1.2 },
  { from: [7.8, 11.5], to: [8, 2], size: 3, life: 1.1 },
  { from: [3.4, 12], to: [2.6, 3], size: 3.3, life: 0.95 },
  { from: [8.4, 16], to: [9.4, 9], size: 3, life: 0.85 },
  { from: [2.6, 16], to: [1.6, 10], size: 3, life: 0.75 },
  { from: [5.5, 14], to: [5.5, 8], size: 4.9, life: 0.6 },
]

/**
 * A burst that hides the heart while it comes or goes, and rises from it. Its place is no whole
 * number of drawn pixels high, so it has two for each of them.
 */
function smoke(frame: number): Picture {
  const time = (frame + 1) / 11
  const puffs = PUFFS.map(({ from, to, size, life }) => ({
    x: from[0] + (to[0] - from[0]) * time,
    y: from[1] + (to[1] - from[1]) * time,
    radius: size * Math.min(1, time * 8) * Math.min(1, (life - time) * 1.7),
  }))
  const drawn = paint(11, 20, (x, y) => {
    const puff = puffs.find((puff) => Math.hypot(x + 0.5 - puff.x, y + 0.5 - puff.y) < puff.radius)
    if (!puff) return '.'
    const fromLight = (x + 0.5 - puff.x + (y + 0.5 - puff.y)) / puff.radius
    return fromLight < -0.3 ? 'W' : fromLight < 0.7 ? 'w' : '1'
  })
  return enlarge(drawn, 2).slice(1)
}

export default {
  'hardcore-heart-animation': strip(frames(14, beatingHeart)),
  'hardcore-smoke-animation': strip(frames(10, smoke)),
  'hardcore-border': grid`
    444444444444
    4RRRRRRRRRR4
    4RrrrrrrrrR4
    4Rrr4444rrR4
    4Rr4....4rR4
    4Rr4....4rR4
    4Rr4....4rR4
    4Rr4....4rR4
    4Rrr4444rrR4
    4RrrrrrrrrR4
    4RRRRRRRRRR4
    444444444444
  `,
  'hardcore-heart-engraved': engraved,
}
