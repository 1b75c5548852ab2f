/*
 * Draws a dressing room in which a player tries on one outfit after the other. The frame number
 * alone decides what is worn, and from that follow the player, the reflection and the gap on the
 * rail. The room and its furniture are painted once and used for all frames.
 */
import {
  finish,
  grid,
  isAmong,
  paint,
  placeAll,
  player,
  recolour,
  stillAndAnimated,
  type Colour,
  type Picture,
  type Player,
} from '@build/pictures'

/** Frames that each outfit is worn. */
const TURN = 12

const OUTFITS: (Player & { clothes: Colour })[] = [
  { clothes: 'red' },
  { clothes: 'cyan', trousers: 'brown' },
  { clothes: 'green', trousers: 'coal' },
  { clothes: 'purple' },
]

const room = paint(128, 48, (x, y) => {
  if (y > 40) return y === 41 ? 'N' : (x + y * 5) % 21 === 0 ? '0' : 'n'
  if (y > 36) return y === 37 ? 'S' : '='
  return x % 12 === 0 ? '=' : 's'
})

const curtain = finish(
  paint(17, 43, (x, y) => {
    // The cloth narrows from 15 cells at the top to 9 in row 25, is tied at 8 in the rows 26 to 28
    // and falls wider again below.
    const width = y < 26 ? 15 - Math.floor(y / 4) : y < 29 ? 8 : 11
    if (x < 1 || x > width || y < 1 || y > 41) return '.'
    return y > 25 && y < 29 ? 'y' : x % 4 === 0 ? '4' : 'r'
  }),
)

const mirror = finish(
  paint(24, 36, (x, y) => {
    // Distances to the nearest edge let one rule serve all four corners, which are cut where the
    // two add up to less than 4.
    const [across, down] = [Math.min(x, 23 - x), Math.min(y, 35 - y)]
    if (across < 1 || down < 1 || across + down < 4) return '.'
    return across < 3 || down < 3 || across + down < 7 ? 'y' : 'C'
  }),
)

/** Light that falls across the glass, over whatever shows in it. */
const shine = paint(18, 30, (x, y) =>
  isAmong((x + y) % 40, 14, 3) || (x + y) % 40 === 19 ? 'W' : '.',
)

const shirt = finish(grid`
  .............
  .....a.......
  .....aa......
  ..bbbbbbbbb..
  .bbbbbbbbbbb.
  .bbbbbbbbbbb.
  .bb.bbbbb.bb.
  ....bbbbb....
  ....bbbbb....
  ....bbbbb....
  ....bbbbb....
  .............
`)
const hanger = grid`
  .............
  .....#.......
  .....##......
  ....#..#.....
  ..##....##...
  ..########...
`

const rail = finish(
  paint(56, 30, (x, y) => {
    const margin = Math.min(x, 55 - x)
    if (margin < 1 || y < 1 || y > 28) return '.'
    return y < 3 || margin < 3 ? 'a' : '.'
  }),
)

const draw = (frame: number): Picture => {
  // This is an index into OUTFITS without a remainder, so `frame` has to stay below 48, the length
  // given in the export. Frame 25 gives 2, the green outfit, and with it the third place on the
  // rail shows the empty hanger.
  const worn = Math.floor(frame / TURN)
  const isNew = frame % TURN < 3
  const arms = isNew ? 'out' : 'down'
  const person = player({ ...OUTFITS[worn], left: arms, right: arms })
  return placeAll(room, [
    [curtain, 0, 0],
    [mirror, 20, 5],
    [person, 23, 17],
    [shine, 23, 8],
    [person, 48, 23],
    [rail, 70, 12],
    ...OUTFITS.map(({ clothes }, i): [Picture, number, number] => [
      i === worn ? hanger : recolour(shirt, { blue: clothes }),
      73 + i * 12,
      14,
    ]),
  ])
}

export default stillAndAnimated('Sign-in_Prompts_Launch', OUTFITS.length * TURN, draw)
