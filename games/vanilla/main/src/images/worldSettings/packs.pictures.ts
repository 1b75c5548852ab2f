/*
 * Makes the pictures for packs, their store and their lists. The three pack pictures share one
 * path: a ground of 24 by 24 in a single colour, a motif placed on it, then enlargement by four.
 * The block, the star and the oval are computed from coordinates, and the other motifs are typed
 * as grids. The wide scene is built by a function of width and height, so that one description
 * serves both sizes.
 */
import {
  dashes,
  enlarge,
  finish,
  fir,
  grid,
  inTwoSizes,
  meadow,
  oak,
  outline,
  paint,
  placeAll,
  player,
  stand,
  type Picture,
} from '@build/pictures'

/** The pictures of packs are scaled smoothly, so these get pixels that stay sharp in it. */
const packPicture = (picture: Picture) => enlarge(picture, 4)

const ground = (letter: string) => paint(24, 24, () => letter)

/** A block of earth with grass on it, seen from above one of its edges. */
const block = paint(24, 24, (x, y) => {
  // Distance from the upright middle line. Columns 11 and 12 both give 0.5, so the shape is the
  // same on both sides.
  const side = Math.abs(x - 11.5)
  // The upper edge falls by half a pixel for each column outwards, which gives the slanted look:
  // the grass begins in row 3 at the middle and in row 7 at column 2.
  const top = 2 + side / 2
  // Keeps columns 2 to 21. The lower edge rises outwards as the upper one falls, from row 21 in
  // the middle to row 17 at the sides.
  if (side > 10 || y < top || y > 22 - side / 2) return '.'
  // The top face. The remainder scatters lighter blades over two of seven pixels without chance,
  // so each build draws the same: (11, 5) gives 70 % 7 = 0 and 'G', (12, 5) gives 75 % 7 = 5 and
  // 'g'.
  if (y < 12 - side / 2) return (x * 5 + y * 3) % 7 < 2 ? 'G' : 'g'
  // Grass hangs over the edge by an uneven length, up to two pixels more from column to column:
  // the limit is 13.25 at x = 10 but 14.75 at x = 11.
  const fringe = 14 - side / 2 + ((x * 7) % 5) / 2
  // The left face is the lighter one and the right face, below, the darker. Both use the same
  // scatter, so the specks run on across the edge.
  if (x < 12) return y < fringe ? 'g' : (x * 3 + y * 5) % 11 < 2 ? 'N' : 'n'
  return y < fringe ? '7' : (x * 3 + y * 5) % 11 < 2 ? 'n' : '0'
})

const question = grid`
  .wwwwww.
  wwwwwwww
  ww....ww
  ......ww
  ....wwww
  ...wwww.
  ...ww...
  ........
  ...ww...
  ...ww...
`

const star = finish(
  paint(22, 22, (x, y) => {
    const [dx, dy] = [x - 10.5, y - 11]
    // Measured clockwise from straight up, because y grows downwards and is negated. That puts one
    // point of the star at the top.
    const angle = Math.atan2(dx, -dy)
    // How far along one of the five points this angle lies, from 0 up to 1. The remainder keeps
    // the sign in JavaScript, hence the added 1: an angle of -18 degrees gives -0.25 and then
    // 0.75.
    const turn = ((((angle / (Math.PI * 2)) * 5) % 1) + 1) % 1
    // The radius shrinks evenly from 10 at a tip, where turn is 0, to 10 - 0.5 * 2 * 5.4 = 4.6 in
    // the notch, where turn is 0.5.
    const reach = 10 - Math.min(turn, 1 - turn) * 2 * 5.4
    return Math.hypot(dx, dy) < reach ? 'y' : '.'
  }),
)

const shop = finish(grid`
  ........................
  ........................
  ...rrrwwwrrrwwwrrrwww...
  ...rrrwwwrrrwwwrrrwww...
  ..rrrwwwwrrrwwwrrrrwww..
  ..rrrwwwwrrrwwwrrrrwww..
  .rrrrwwwwrrrwwwrrrrwwww.
  .rrrrwwwwrrrwwwrrrrwwww.
  .rrrrwwwwrrrwwwrrrrwwww.
  ..rr..ww..r..w..rr..ww..
  ...nn..............nn...
  ...nn..............nn...
  ...nn..............nn...
  ...nn..............nn...
  ...nn..............nn...
  ...nn..............nn...
  .nnnnnnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnnnnnn.
  ..nnnnnnnnnnnnnnnnnnnn..
  ..nnnnnnnnnnnnnnnnnnnn..
  ..nnnnnnnnnnnnnnnnnnnn..
  ..nnnnnnnnnnnnnnnnnnnn..
  ..nnnnnnnnnnnnnnnnnnnn..
  ........................
`)

const box = finish(grid`
  ......................
  ..nnnnnnnnnnnnnnnnnn..
  .nnnnnnnnnnnnnnnnnnnn.
  ..ssssssssssssssssss..
  ..ssssssssssssssssss..
  ..ssssssssssssssssss..
  ..ssssssssssssssssss..
  ..ssssssssssssssssss..
  ..ssssssssssssssssss..
  ..ssssssssssssssssss..
  ..ssssssssssssssssss..
  ......................
`)

/**
 * A filled oval around (18, 14), 35 pixels wide and 19 high, is what `dashes` gets to work on.
 */
const fox = dashes(
  paint(40, 26, (x, y) => ((x - 18) ** 2 / 300 + (y - 14) ** 2 / 100 < 1 ? 'w' : '.')),
)

/**
 * In the drop area the stripe moves one pixel left with each row and wraps round: columns 0 and 1
 * in row 0, 7 and 0 in row 1. Repeated tiles therefore join, and the empty rows 5 to 7 break the
 * stripe into dashes.
 */
export default {
  'built-in-pack': packPicture(placeAll(ground('b'), [[block, 0, 0]])),
  'missing-pack': packPicture(placeAll(ground('2'), [[outline(question), 8, 7]])),
  'special-pack': packPicture(placeAll(ground('p'), [[star, 1, 1]])),
  'store-icon': shop,
  'drop-area': paint(8, 8, (x, y) => ((x + y) % 8 < 2 && y < 5 ? 'k' : '.')),
  'drag-icon': grid`
    ............
    .....WW.....
    ....WWWW....
    ...WWWWWW...
    ............
    .WWWWWWWWWW.
    ............
    .WWWWWWWWWW.
    ............
    ...WWWWWW...
    ....WWWW....
    .....WW.....
  `,
  'warning-icon': placeAll(
    finish(grid`
      ............
      .....yy.....
      .....yy.....
      ....yyyy....
      ....yyyy....
      ...yyyyyy...
      ...yyyyyy...
      ..yyyyyyyy..
      ..yyyyyyyy..
      .yyyyyyyyyy.
      .yyyyyyyyyy.
      ............
    `),
    [[['##', '##', '##', '..', '##'], 5, 4]],
  ),
  'remove-icon': finish(grid`
    ............
    ............
    ............
    ............
    .wwwwwwwwww.
    .wwwwwwwwww.
    .wwwwwwwwww.
    .wwwwwwwwww.
    ............
    ............
    ............
    ............
  `),
  ...inTwoSizes('no-behaviour-packs-art', 256, 96, (width, height) =>
    stand(meadow(width, height, 'evening'), [
      [oak, -90],
      [fir, 96],
      [box, -34],
      [player({ right: 'out' }), -10],
      [fox, 28],
    ]),
  ),
}
