/*
 * Draws a cable torn apart at its connector, with the player in the middle and sparks over the
 * gap. Two poles carry the ends, and the right cable is the left one mirrored. Heights are taken
 * from the pole, so a taller pole lifts cables, plug, socket and sparks together.
 */
import {
  bush,
  finish,
  grid,
  inTwoSizes,
  meadow,
  mirror,
  paint,
  player,
  stand,
  stone,
  type Picture,
} from '@build/pictures'

const plug = finish(grid`
  ..........................
  ....rrrrrrrrrr............
  ..rrrrrrrrrrrrr...........
  .rrrrrrrrrrrrrraaaaaaaa...
  .rrrrrrrrrrrrrraaaaaaaa...
  .rrrrrrrrrrrrrr...........
  .rrrrrrrrrrrrrr...........
  .rrrrrrrrrrrrrraaaaaaaa...
  .rrrrrrrrrrrrrraaaaaaaa...
  ..rrrrrrrrrrrrr...........
  ....rrrrrrrrrr............
  ..........................
`)

/**
 * Both halves have twelve rows and hang at the same height, so the slots in rows 3, 4, 7 and 8
 * face the prongs of the plug.
 */
const socket = finish(grid`
  ......................
  ....wwwwwwwwwwwwww....
  ...wwwwwwwwwwwwwwwww..
  ...####wwwwwwwwwwwwww.
  ...####wwwwwwwwwwwwww.
  ...wwwwwwwwwwwwwwwwww.
  ...wwwwwwwwwwwwwwwwww.
  ...####wwwwwwwwwwwwww.
  ...####wwwwwwwwwwwwww.
  ...wwwwwwwwwwwwwwwww..
  ....wwwwwwwwwwwwww....
  ......................
`)

const sparks = grid`
  YY.......YY
  .YY.....YY.
  ..Y.....Y..
  ...........
  YYY.....YYY
  ...........
  ..Y.....Y..
  .YY.....YY.
  YY.......YY
`

const pole = finish(
  paint(16, 36, (x, y) => {
    const isBeam = (y === 3 || y === 4) && x > 0 && x < 15
    const isInsulator = (y === 1 || y === 2) && (x === 2 || x === 3 || x === 12 || x === 13)
    return isInsulator ? 'w' : isBeam || (x > 6 && x < 9 && y > 0 && y < 35) ? 'n' : '.'
  }),
)

/** A cable that sags on its way from the left down to the right. */
const cable = (width: number): Picture =>
  paint(width, 12, (x, y) => {
    const part = x / (width - 1)
    // The slope adds 4 rows over the whole way and the parabola up to 4 more at the middle, so
    // halfway the cable has dropped 6. It is three rows thick and still fits into 12.
    const depth = y - Math.round(4 * part + 16 * part * (1 - part))
    return depth < 0 || depth > 2 ? '.' : depth === 1 ? 'a' : '#'
  })

function noInternet(width: number, height: number) {
  // At width 256 the poles stand 116 from the middle and the cable is 89 long. Its centre at 73.5
  // makes it run from 29, just behind the plug, to 118, on the pole.
  const toPole = width / 2 - 12
  const reach = toPole - 27
  const toCable = 29 + reach / 2
  return stand(meadow(width, height, 'evening'), [
    [bush, -86],
    [stone, 72],
    [bush, 88],
    [pole, -toPole],
    [pole, toPole],
    [cable(reach), -toCable, pole.length - 14],
    [mirror(cable(reach)), toCable, pole.length - 14],
    [plug, -18, pole.length - 14],
    [socket, 20, pole.length - 14],
    [sparks, 1, pole.length - 12],
    [player({ left: 'up', right: 'up' }), 0],
  ])
}

export default {
  ...inTwoSizes('no-internet', 256, 96, noInternet),
}
