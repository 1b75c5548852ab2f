/*
 * Draws two scenes for the friends drawer: an animated evening at a campfire and a still building
 * site. What never moves at the fire, the meadow and the tent, is put together once, and `draw`
 * adds the players, the flames and the bubble for each frame. All motion is worked out from the
 * frame number, so frames can be drawn in any order. The building site is a single picture whose
 * parts are placed by column and row from the top left.
 */
import {
  bubble,
  finish,
  grid,
  isAmong,
  land,
  meadow,
  paint,
  placeAll,
  player,
  sky,
  stillAndAnimated,
  turn,
  type Picture,
} from '@build/pictures'

/**
 * A multiple of 6, because the arm and the flames both repeat after 6 frames. With another length
 * they would jump where the loop starts again.
 */
const LENGTH = 42

const tent = finish(
  paint(40, 26, (x, y) => {
    // The distance from the middle gives both halves of the tent at once. The sides move out by
    // 0.75 of a cell with each row, and the dark opening begins in row 10.
    const across = Math.abs(x - 19.5)
    if (y < 1 || y > 24 || across > y * 0.75 + 0.5) return '.'
    return across < (y - 8) * 0.35 ? '#' : across < y * 0.75 - 2 ? 'o' : 'w'
  }),
)

const logs = finish(grid`
  ....................
  ...nnnn......nnnn...
  ....nnnnnnnnnnnn....
  .nnnnnnnnnnnnnnnnnn.
  .nnnn..........nnnn.
  ....................
`)

/**
 * The two lowest rows are the same in all three, so the fire flickers above a base that keeps
 * still.
 */
const flames = [
  grid`
    .......r......
    ......rr...r..
    ..r...rrr.....
    ..rr.rrrrr....
    ..rrrroorrr...
    ..rrooooorr.r.
    .rrrooyoorrrr.
    .rroooyyoorrr.
    .rrooyyyyoorr.
    ..rooyWWyoor..
    ...ooyWWyoo...
  `,
  grid`
    ..............
    .....r........
    .....rr...r...
    .r...rrr.rr...
    ....rrrrrrr...
    ..rrrooorrrr..
    ..rroooooorr..
    .rrrooyyooorr.
    .rrooyyyyoorr.
    ..rooyWWyoor..
    ...ooyWWyoo...
  `,
  grid`
    ......r.......
    ..........r...
    ....r..rr.....
    ...rr..rrr....
    ...rrrrrorr...
    ..rrrooooorr..
    .rrroooyoorr..
    .rrooyyyooorr.
    .rrooyyyyoorr.
    ..rooyWWyoor..
    ...ooyWWyoo...
  `,
]

const heart = grid`
  rr.rr
  rrrrr
  rrrrr
  .rrr.
  ..r..
`

const night = placeAll(meadow(130, 64, 'night'), [[tent, 2, 30]])

const draw = (frame: number): Picture => {
  // Adding 12 lets the waving run over the end of the loop: it covers the frames 30 to 41 and then
  // 0 to 5, 18 in all.
  const isWaving = isAmong((frame + 12) % LENGTH, 0, 18)
  const arm = isWaving ? (frame % 6 < 3 ? 'up' : 'half up') : 'down'
  return placeAll(night, [
    [
      player({ clothes: 'red', hair: 'yellow', eyes: isAmong(frame, 30, 2) ? 'closed' : 'open' }),
      36,
      40,
    ],
    [
      player({
        clothes: 'green',
        hair: 'coal',
        skin: 'brown',
        eyes: isAmong(frame, 14, 2) ? 'closed' : 'open',
      }),
      84,
      40,
    ],
    [player({ clothes: 'cyan', left: arm }), 108, 41],
    [logs, 59, 55],
    [flames[Math.floor(frame / 2) % flames.length], 62, 46],
    [isAmong(frame, 0, 20) ? bubble(heart) : ['.'], 46, 27 + Number(frame === 19)],
  ])
}

const wall = finish(
  paint(44, 32, (x, y) => {
    const top = x < 16 ? 1 : x < 30 ? 9 : 17
    if (x < 1 || x > 42 || y < top || y > 30) return '.'
    // Counts the courses of bricks, so that each is shifted by 4 of the 8 cells of a brick against
    // the one above it.
    const course = Math.floor((y + 1) / 4)
    return y % 4 === 3 || (x + course * 4) % 8 === 0 ? '1' : 'r'
  }),
)

const girder = (length: number): Picture =>
  paint(length, 8, (x, y) => {
    if (y === 0 || y === 7 || x === 0 || x === length - 1) return '#'
    if (y === 1 || y === 6) return 'y'
    // Two struts cross in every 8 columns. At x = 9 the rows 2 and 5 are filled, at x = 10 the
    // rows 3 and 4.
    return [y, 7 - y].includes((x % 8) + 1) ? '6' : '.'
  })

const brick = finish(paint(16, 10, (x, y) => (x % 15 === 0 || y % 9 === 0 ? '.' : 'r')))

const cabin = finish(grid`
  ................
  .yyyyyyyyyyyyyy.
  .yyyyyyyyyyyyyy.
  .yccccccyyyyyyy.
  .yccccccyyyyyyy.
  .yccccccyyyyyyy.
  .yccccccyyyyyyy.
  .yccccccyyyyyyy.
  .yyyyyyyyyyyyyy.
  .yyyyyyyyyyyyyy.
  ................
`)

const sling = grid`
  .......##.......
  .......##.......
  .......##.......
  ......#..#......
  .....#....#.....
  ....#......#....
  ...#........#...
  ..#..........#..
`

const barrier = finish(
  paint(40, 18, (x, y) => {
    const margin = Math.min(x, 39 - x)
    if (margin < 1 || y < 1 || y > 16) return '.'
    if (y > 10) return isAmong(margin, 5, 3) ? 'k' : '.'
    return (x + y) % 12 < 6 ? 'o' : 'w'
  }),
)

const helmet = finish(grid`
  ................
  ....yyyyyyyy....
  ...yyyyyyyyyy...
  ..yyyyyyyyyyyy..
  ..yyyyyyyyyyyy..
  ................
`)

/**
 * The load hangs together by its numbers: the jib takes the rows 6 to 13, the sling starts at 14,
 * and the brick at 21 has the same column and width as the sling.
 */
const buildingSite = placeAll(
  land(land(sky(130, 64, 'day'), { colour: 'cyan', top: 40, rise: 7, seed: 6 }), {
    colour: 'sand',
    top: 51,
    rise: 1,
    seed: 2,
  }),
  [
    [turn(girder(58)), 108, 4],
    [girder(100), 24, 6],
    [cabin, 102, 5],
    [sling, 39, 14],
    [brick, 39, 21],
    [wall, 6, 27],
    [player({ clothes: 'orange', right: 'up' }), 88, 39],
    [helmet, 89, 36],
    [barrier, 50, 43],
  ],
)

export default {
  ...stillAndAnimated('friendsDrawer/Sign-in_Prompts_Friends', LENGTH, draw),
  'friendsDrawer/under-construction': buildingSite,
}
