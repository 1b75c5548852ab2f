import { finish, grid, place, placeAll } from './draw'

/** What achievements are shown by. */
export const trophy = placeAll(
  finish(grid`
    ..............................
    .......yyyyyyyyyyyyyyyy.......
    .......yyyyyyyyyyyyyyyy.......
    ..yyyyyyyyyyyyyyyyyyyyyyyyyy..
    .yyyyyyyyyyyyyyyyyyyyyyyyyyyy.
    .yy....yyyyyyyyyyyyyyyy....yy.
    .yy....yyyyyyyyyyyyyyyy....yy.
    .yy....yyyyyyyyyyyyyyyy....yy.
    .yyy...yyyyyyyyyyyyyyyy...yyy.
    ..yyy..yyyyyyyyyyyyyyyy..yyy..
    ...yyyyyyyyyyyyyyyyyyyyyyyy...
    ....yyyyyyyyyyyyyyyyyyyyyy....
    ........yyyyyyyyyyyyyy........
    .........yyyyyyyyyyyy.........
    ...........yyyyyyyy...........
    .............yyyy.............
    .............yyyy.............
    .............yyyy.............
    ...........yyyyyyyy...........
    .........nnnnnnnnnnnn.........
    .........nnnnnnnnnnnn.........
    ..............................
  `),
  [
    [
      grid`
        ....66....
        ....66....
        .66666666.
        ..666666..
        ..666666..
        ..66..66..
      `,
      10,
      4,
    ],
  ],
)

/** The coin that achievements are counted in. */
export const achievementPoints = place(
  finish(grid`
    ............
    ...yyyyyy...
    ..yyyyyyyy..
    .yyyyyyyyyy.
    .yyyyyyyyyy.
    .yyyyyyyyyy.
    .yyyyyyyyyy.
    .yyyyyyyyyy.
    .yyyyyyyyyy.
    ..yyyyyyyy..
    ...yyyyyy...
    ............
  `),
  grid`
    6666.
    66Y66
    6666.
    66Y..
    66Y..
  `,
  4,
  3,
)
