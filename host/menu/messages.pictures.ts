/*
 * Paints the pictures for messages, partly from grids of letters and partly from functions of x
 * and y. The four scenes each start from a meadow of the same size and get their figures put on
 * it. They are enlarged only in the export, so the positions and sizes before that are in small
 * pixels. The export names each scene by the path under which `messagePicture` looks for it.
 */
import {
  bush,
  cottage,
  enlarge,
  finish,
  fir,
  grid,
  house,
  light,
  meadow,
  oak,
  paint,
  place,
  placeAll,
  player,
  stand,
  stone,
  water,
  type Picture,
} from '@build/pictures'

/**
 * The size before the export enlarges it by 4, which makes 512 by 288.
 */
const WIDTH = 128
const HEIGHT = 72

/**
 * The face is placed on the body after `finish`, so that step doesn't touch it.
 */
const otter = place(
  finish(grid`
    ....................................
    ..nn....nn..........................
    .nnnnnnnnnn.........................
    .nnnnnnnnnnn........................
    .nnnnnnnnnnnn.......................
    .sssssssnnnnnnnnnnnnnnnnnn..........
    .sssssssnnnnnnnnnnnnnnnnnnnnn.......
    ..sssssnnnnnnnnnnnnnnnnnnnnnnnnn....
    ....sssssnnnnnnnnnnnnnnnnnnnnnnnnnn.
    .....ssssssnnnnnnnnnnnnnnnnn..nnnnn.
    .....nnn.nnn.......nnn..nnn.........
    .....nnn.nnn.......nnn..nnn.........
    ....................................
  `),
  grid`
    .#...#.
    .......
    ..##...
  `,
  2,
  4,
)
const fish = finish(grid`
  ................
  ....oooooo...oo.
  ..oooooooooooo..
  .oooooooooooo...
  ..oooooooooooo..
  ....oooooo...oo.
  ................
`)
const river = stand(water(meadow(WIDTH, HEIGHT, 'day'), 62), [
  [oak, -46],
  [bush, 50],
  [otter, 8, 3],
  [fish, -24, 2],
  [stone, 42, 0],
])

const lantern = finish(grid`
  ..........
  ....kk....
  ..oooooo..
  .oooyyooo.
  .ooyYYyoo.
  .ooyYYyoo.
  .oooyyooo.
  ..oooooo..
  ....kk....
  ..........
`)
const festival = placeAll(
  stand(meadow(WIDTH, HEIGHT, 'night'), [
    [cottage, -36],
    [fir, 52],
    [player({ clothes: 'red', right: 'up' }), 2, -2],
    [player({ clothes: 'green', hair: 'coal', left: 'up', right: 'up' }), 22, -2],
  ]),
  [
    [lantern, 60, 16],
    [lantern, 84, 8],
    [lantern, 96, 24],
    [lantern, 44, 4],
    [lantern, 16, 6],
  ],
)

/**
 * The outermost row and column on each side stay empty: x and y from 1 to 12 get the letter, which
 * makes a body of 12 by 12 within 14 by 14.
 */
const block = (letter: string): Picture =>
  finish(paint(14, 14, (x, y) => (x > 0 && x < 13 && y > 0 && y < 13 ? letter : '.')))
/**
 * A tower of four, three and two blocks. Steps of 13 for bodies of 12 leave one pixel between
 * neighbours, so the lowest row stands at 12, 25, 38 and 51. `as const` keeps each entry a tuple;
 * without it TypeScript would see an array of mixed values.
 */
const contest = stand(meadow(WIDTH, HEIGHT, 'day'), [
  ...['r', 'y', 'c', 'r'].map((letter, i) => [block(letter), 12 + i * 13] as const),
  ...['c', 'r', 'y'].map((letter, i) => [block(letter), 12 + i * 13, 13] as const),
  ...['y', 'c'].map((letter, i) => [block(letter), 12 + i * 13, 26] as const),
  [player({ clothes: 'orange', left: 'up', right: 'up' }), -8, -2],
  [player({ clothes: 'purple', hair: 'coal', right: 'out' }), -34, -2],
  [fir, -56],
])

/**
 * The parts fill the height of 40 exactly: the awning takes rows 0 to 9, the posts 10 to 27 and
 * the counter 28 to 39. The awning changes colour every 8 columns, and its last row leaves out the
 * last two columns of each stripe, which gives a scalloped edge. A change to one height has to
 * move the parts below it.
 */
const stall = placeAll(
  paint(50, 40, () => '.'),
  [
    [
      light(
        paint(50, 10, (x, y) => (y > 8 && x % 8 > 5 ? '.' : Math.floor(x / 8) % 2 ? 'w' : 'r')),
      ),
      0,
      0,
    ],
    [light(paint(4, 18, () => 'n')), 2, 10],
    [light(paint(4, 18, () => 'n')), 44, 10],
    [light(paint(50, 12, (x) => (x % 10 === 9 ? '0' : 'n'))), 0, 28],
  ],
)
const gem = finish(grid`
  ..........
  ..cccccc..
  .cccccccc.
  .cccccccc.
  ..cccccc..
  ...cccc...
  ....cc....
  ..........
`)
/**
 * The order counts: the seller comes before the stall and the gems after it, so they lie in front
 * of the counter.
 */
const market = stand(meadow(WIDTH, HEIGHT, 'evening'), [
  [house, -50],
  [player({ clothes: 'cyan', hair: 'orange' }), 12, 6],
  [stall, 12],
  [gem, -2, 12],
  [gem, 26, 12],
  [player({ clothes: 'green', right: 'out' }), -28, -2],
  [fir, 54],
])

const pictures = { river, festival, contest, market }

/**
 * `river` becomes `images/messages/river`, so a scene's name in `pictures` has to match the one
 * that the inbox asks for.
 */
export default Object.fromEntries(
  Object.entries(pictures).map(([name, picture]) => [
    `images/messages/${name}`,
    enlarge(picture, 4),
  ]),
)
