/*
 * Draws the pictures for choosing a way to play: two large ones for the modes and four smaller
 * ones for the difficulties, all in the ratio 16 to 9. Time of day and number of creatures go up
 * with the difficulty, from a fox by day to several creatures on recoloured ground at night.
 */
import {
  cottage,
  finish,
  fir,
  grid,
  meadow,
  mirror,
  oak,
  outline,
  paint,
  player,
  recolour,
  stand,
  type Picture,
} from '@build/pictures'
import { campfire } from '../campfire'
import { fieryGloom, gloom } from '../creatures'
import { fox } from '../fox'

/**
 * Wherever a player holds it, the sword sits 12 from the player's distance and 8 up, so the two
 * have to be moved together.
 */
const sword = outline(grid`
  ..........
  .......AA.
  ......AAa.
  .....AAa..
  ....AAa...
  .n.AAa....
  .nnAa.....
  ..nn......
  .n0.n.....
  ..........
`)

/** A castle that nobody could pay for. */
const tower = (width: number, height: number, colour: string, roof: string): Picture =>
  finish(
    paint(width, height, (x, y) => {
      const toMiddle = Math.abs(x + 0.5 - width / 2)
      if (x < 1 || x > width - 2 || y < 1 || y > height - 2) return '.'
      // The roof is as high as the tower is wide, and one cell wider than the walls on each side.
      if (y < width) return toMiddle < 1 + y / 2 ? roof : '.'
      if (x < 2 || x > width - 3) return '.'
      // Windows are four rows high and repeat every 14 rows. At width 20 they start at rows 25, 39
      // and 53, and a tower of 78 rows gets a fourth at 67.
      const isWindow = toMiddle < 2 && (y - width) % 14 > 4 && (y - width) % 14 < 9
      return isWindow ? 'Y' : colour
    }),
  )
const gate = finish(
  paint(40, 26, (x, y) => {
    if (x < 1 || x > 38 || y < 1 || y > 24) return '.'
    if (y < 5) return x % 8 < 4 ? 'c' : '.'
    // The gateway is 12 cells wide and starts at row 13 in the middle but at row 14 towards its
    // sides, which rounds it slightly.
    return Math.abs(x - 19.5) < 6 && y > 12 + Math.abs(x - 19.5) / 3 ? '~' : 'c'
  }),
)
const cube = (colour: string) =>
  finish(paint(10, 10, (x, y) => (x > 0 && x < 9 && y > 0 && y < 9 ? colour : '.')))

const survival = stand(meadow(192, 108, 'night'), [
  [cottage, -58],
  [oak, -92],
  [fir, 84],
  [fir, 64],
  [gloom, 74],
  [campfire[0], 0],
  [player({ right: 'out' }), 24],
  [sword, 36, 8],
])

/**
 * The gate comes after both towers and overlaps each by six cells, so the castle has no gaps. The
 * player is lifted by 30 and hovers among the cubes.
 */
const creative = stand(meadow(192, 108, 'day'), [
  [oak, -84],
  [tower(20, 62, 's', 'r'), -4],
  [tower(20, 78, 's', 'p'), 44],
  [gate, 20],
  [player({ clothes: 'orange', right: 'up' }), -46, 30],
  [cube('r'), -36, 54],
  [cube('y'), -24, 64],
  [cube('g'), 78, 40],
])

/**
 * The type of `things` is read from `stand` itself, so it follows any change there. The hardest
 * picture calls `stand` directly because it recolours the meadow first.
 */
const difficulty = (time: 'day' | 'evening' | 'night', things: Parameters<typeof stand>[1]) =>
  stand(meadow(112, 63, time), things)

export default {
  survival,
  creative,
  peaceful: difficulty('day', [
    [oak, -42],
    [player({ right: 'half up' }), -14],
    [fox, 18],
  ]),
  easy: difficulty('evening', [
    [fir, -44],
    [player({ right: 'out' }), -16],
    [sword, -4, 8],
    [gloom, 26],
  ]),
  normal: difficulty('night', [
    [fir, -46],
    [player({ right: 'out' }), -20],
    [sword, -8, 8],
    [gloom, 14],
    [gloom, 38],
  ]),
  hard: stand(recolour(meadow(112, 63, 'night'), { sand: 'red' }), [
    [fieryGloom, -46],
    [mirror(sword), -20, 8],
    [player({ right: 'out', left: 'out' }), -8],
    [sword, 4, 8],
    [fieryGloom, 32, 11],
    [gloom, 23],
    [gloom, 42],
  ]),
} satisfies Record<string, Picture>
