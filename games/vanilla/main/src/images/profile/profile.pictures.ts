/*
 * Draws the pictures of a profile: small white symbols, square pictures of 26 cells, and two wide
 * scenes for lists that are still empty. The squares are layered from the top left corner, while
 * the wide scenes place things by their distance from the middle. In both wide scenes a dashed
 * figure marks what is not there yet.
 */
import {
  achievementPoints,
  check,
  cloud,
  dashes,
  finish,
  fir,
  grid,
  inTwoSizes,
  land,
  meadow,
  oak,
  outline,
  paint,
  pine,
  place,
  placeAll,
  player,
  sky,
  stand,
  sun,
  trophy,
  type Picture,
} from '@build/pictures'

/** Pictures in front of the figures of the overview fill a square, like the faces of players. */
const SIZE = 26
/**
 * The land starts at row 21 and does not rise, which leaves five flat rows at the bottom.
 */
const ground = (time: 'day' | 'evening') =>
  land(sky(SIZE, SIZE, time), { colour: 'green', top: 21, rise: 0 })

/**
 * The first player starts two columns left of the edge, so that both fit into the square and
 * overlap a little.
 */
const together = placeAll(ground('day'), [
  [player({ clothes: 'red', hair: 'coal' }), -2, 4],
  [player({ clothes: 'yellow', hair: 'orange' }), 10, 4],
])

/**
 * Sky, blue land, green land and tree are laid down from far to near. The white frame comes last,
 * two cells wide, and covers whatever reaches the edge. Its 25 is the last index of a 26-cell
 * square and has to change with SIZE.
 */
const snapshot = placeAll(
  land(
    land(
      placeAll(sky(SIZE, SIZE, 'day'), [
        [sun, 13, -4],
        [cloud, -4, 5],
      ]),
      { colour: 'blue', top: 14, rise: 4, seed: 2 },
    ),
    { colour: 'green', top: 20, rise: 1 },
  ),
  [
    [pine, 1, 9],
    [paint(SIZE, SIZE, (x, y) => (Math.min(x, y, 25 - x, 25 - y) < 2 ? 'W' : '.')), 0, 0],
  ],
)

const cup = place(
  paint(SIZE, SIZE, (x, y) => {
    // Turns the angle around the centre into a number from 0 to 11, so twelve rays of 30 degrees
    // alternate between two letters. At the right edge, row 12 gives 5 and row 13 gives 6. The
    // centre 12.5 also depends on SIZE.
    const ray = Math.floor(((Math.atan2(y - 12.5, x - 12.5) + Math.PI) / Math.PI) * 6)
    return ray % 2 ? 'i' : '~'
  }),
  finish(grid`
    ....................
    ....yyyyyyyyyyyy....
    .yyyyyyyyyyyyyyyyyy.
    .y..yyyyyyyyyyyy..y.
    .y..yyyyyyyyyyyy..y.
    .yy.yyyyyyyyyyyy.yy.
    ..yyyyyyyyyyyyyyyy..
    ....yyyyyyyyyyyy....
    .....yyyyyyyyyy.....
    ......yyyyyyyy......
    ........yyyy........
    ........yyyy........
    .......yyyyyy.......
    .....nnnnnnnnnn.....
    .....nnnnnnnnnn.....
    ....................
  `),
  3,
  5,
)

/**
 * The remainders of 29 and 13 are zero just on the first and last column and row of the 30 by 14
 * board, which draws its border. The board comes after the post and hides the part behind it.
 */
const signpost = outline(
  placeAll(
    paint(34, 32, (x, y) => (x > 14 && x < 19 && y > 0 && y < 31 ? 'n' : '.')),
    [
      [paint(30, 14, (x, y) => (x % 29 === 0 || y % 13 === 0 ? '0' : 'N')), 2, 4],
      [
        grid`
          .000000.
          00....00
          ......00
          ....000.
          ...00...
          ........
          ...00...
        `,
        13,
        8,
      ],
    ],
  ),
)

/** Somebody looks for a player of whom only the outline is there. */
const nothingToSee = (width: number, height: number): Picture =>
  stand(meadow(width, height, 'day'), [
    [oak, -92],
    [fir, -70],
    [player({ clothes: 'green', left: 'half up' }), -34],
    [signpost, -4],
    [dashes(player(), '#'), 30],
    [fir, 84],
  ])

/** The place for the trophy is ready, and waits. */
const shelf = finish(
  paint(44, 14, (x, y) => {
    if (x < 1 || x > 42 || y < 1 || y > 12) return '.'
    // The top board spans columns 1 to 42 for four rows, and the base below it only 6 to 37.
    return y < 5 || (x > 5 && x < 38) ? 'a' : '.'
  }),
)
/**
 * The trophy is lifted by 12, two less than the shelf's 14 rows, so it rests on the board and does
 * not hover over the empty first row.
 */
const noAchievements = (width: number, height: number): Picture =>
  stand(meadow(width, height, 'evening'), [
    [fir, -84],
    [oak, 88],
    [player({ clothes: 'orange', hair: 'coal', right: 'up' }), -36],
    [shelf, 8],
    [dashes(trophy), 8, 12],
  ])

const box = grid`
  ............
  .wwwwwwwwww.
  .w........w.
  .w........w.
  .w........w.
  .w........w.
  .w........w.
  .w........w.
  .w........w.
  .w........w.
  .wwwwwwwwww.
  ............
`
const twoFriends = grid`
  ............
  ..www..www..
  ..www..www..
  ..www..www..
  ............
  .wwww..wwww.
  .wwww..wwww.
  .wwww..wwww.
  .wwww..wwww.
  .w..w..w..w.
  ............
  ............
`

/**
 * The box with the check and the three dots are exported as drawn, while hanger and friends go
 * through `finish` first.
 */
export default {
  hanger: finish(grid`
    ............
    ....www.....
    ......ww....
    .....ww.....
    .....ww.....
    ....wwww....
    ...ww..ww...
    ..ww....ww..
    .ww......ww.
    .wwwwwwwwww.
    ............
    ............
  `),
  friends: finish(twoFriends),
  added: place(box, check('w'), 2, 3),
  options: grid`
    ............
    ............
    ............
    ............
    ............
    .##..##..##.
    .##..##..##.
    ............
    ............
    ............
    ............
    ............
  `,
  points: achievementPoints,
  'friends-together': together,
  screenshots: snapshot,
  achievements: cup,
  ...inTwoSizes('nothing-to-see', 256, 96, nothingToSee),
  ...inTwoSizes('no-achievements', 256, 96, noAchievements),
}
