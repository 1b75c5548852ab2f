/*
 * Draws the pictures that stand for templates and seeds, and the two scenes shown when there are
 * none. Small things are drawn once by letter or by formula, then combined: plan turns finished
 * things into line drawings for the blueprint, and stand puts things and players on a meadow. The
 * scenes are functions of width and height, because inTwoSizes asks for them in more than one
 * size.
 */
import {
  cottage,
  enlarge,
  finish,
  fir,
  grid,
  inTwoSizes,
  letterAt,
  meadow,
  oak,
  paint,
  place,
  placeAll,
  player,
  recolour,
  stand,
  widthOf,
  type Picture,
} from '@build/pictures'

const sprout = finish(grid`
  ........................
  .ggggg..........ggggg...
  .gggggggg....gggggggg...
  .ggggggggg..ggggggggg...
  ..gggggggg..gggggggg....
  ...ggggggg..ggggggg.....
  .....ggggg..gggg........
  ..........gg............
  ..........gg............
  ..........gg............
  ..........gg............
  ..........gg............
  .....nnnnnnnnnnnn.......
  ..nnnnnnnnnnnnnnnnnnn...
  .nnnnnnnnnnnnnnnnnnnnn..
  ........................
`)

const wilted = finish(grid`
  ..................
  .......ggggg......
  .....ggg...gg.....
  ....gg......gg....
  ...sss......gg....
  ..ssss......gg....
  .ssss.......gg....
  .sss........gg....
  .ss......oooooooo.
  .........oooooooo.
  ..........oooooo..
  ..........oooooo..
  ..........oooooo..
  ..................
`)

const wateringCan = finish(grid`
  ..................
  ......aaaaaa......
  .....aa....aa.....
  .bb..bbbbbbbba....
  .bbb.bbbbbbbbaa...
  ...bbbbbbbbbb.a...
  ....bbbbbbbbb.a...
  .....bbbbbbbbaa...
  .....bbbbbbbb.....
  .....bbbbbbbb.....
  ..................
`)

/** Lines on blue paper. */
const blueprint = (width: number, height: number) =>
  paint(width, height, (x, y) => (x % 8 === 3 || y % 8 === 3 ? 'b' : '8'))

/** A thing as it is drawn before it is built. */
const plan = (thing: Picture): Picture =>
  paint(widthOf(thing), thing.length, (x, y) => (letterAt(thing, x, y) === '#' ? 'C' : '.'))

/**
 * Only the border is drawn; the empty inside lets the blueprint's lines show through.
 */
const frame = (width: number, height: number) =>
  paint(width, height, (x, y) =>
    x === 0 || y === 0 || x === width - 1 || y === height - 1 ? 'C' : '.',
  )

/**
 * Rectangles added to the lines that plan keeps. Their places count from the corner of the
 * cottage's picture, so they have to be moved along if that drawing changes.
 */
const planOfCottage = placeAll(plan(cottage), [
  [frame(40, 23), 4, 19],
  [frame(8, 8), 11, 26],
  [frame(10, 16), 27, 26],
])

/**
 * The dark board is one pixel larger on each side than the blueprint laid on it, which gives the
 * sheet its edge.
 */
const easel = placeAll(
  finish(
    paint(34, 36, (x, y) => {
      if (x < 1 || x > 32 || y < 1 || y > 34) return '.'
      // How far a pixel is from the middle line of the nearer leg. The legs spread by 0.28 pixels
      // a row: in row 10 they are 6.8 from the middle at 16.5, which fills x 9 to 11 and 22 to 24.
      const toLeg = Math.abs(Math.abs(x - 16.5) - 4 - y * 0.28)
      // Rows 25 and 26 form a ledge across the easel. The board ends on row 25, so the lower one
      // stays in sight beneath it.
      return toLeg < 1.5 || y === 25 || y === 26 ? 'n' : '.'
    }),
  ),
  [
    [paint(30, 23, () => '#'), 2, 3],
    [blueprint(28, 21), 3, 4],
  ],
)

/**
 * The default picture grows from 128 by 72 to 512 by 288. The placeholder reuses the sprout with
 * its green and brown exchanged for greys, so a change to the sprout shows there too.
 */
export default {
  // The game's pictures of templates are scaled smoothly, so this one gets pixels that stay sharp.
  'template-default': enlarge(
    placeAll(blueprint(128, 72), [
      [planOfCottage, 43, 18],
      [plan(oak), 5, 20],
      [plan(fir), 96, 16],
    ]),
    4,
  ),
  'seed-placeholder': place(
    paint(128, 72, () => '.'),
    recolour(sprout, { green: 'ash', brown: 'coal' }),
  ),
  ...inTwoSizes('no-seeds-art', 256, 96, (width, height) =>
    stand(meadow(width, height, 'evening'), [
      [fir, -92],
      [oak, 96],
      [player({ left: 'out', eyes: 'closed' }), 14],
      [wilted, -14],
      [wateringCan, 36],
    ]),
  ),
  ...inTwoSizes('no-templates-art', 256, 96, (width, height) =>
    stand(meadow(width, height, 'day'), [
      [oak, -92],
      [fir, 90],
      [easel, 16],
      [player({ right: 'half up' }), -14],
    ]),
  ),
}
