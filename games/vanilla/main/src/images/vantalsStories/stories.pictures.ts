/*
 * Makes the pictures for stories from two sources: grids typed out letter by letter, and `paint`
 * functions that work out a letter for each pixel. Small parts are made once and reused, such as
 * the add picture, whose disabled form is its silhouette. Composed icons are enlarged last, so
 * that everything in them keeps the same pixel size.
 */
import {
  bush,
  cottage,
  enlarge,
  finish,
  fir,
  grid,
  heart,
  letterAt,
  meadow,
  oak,
  outline,
  paint,
  person,
  place,
  player,
  recolour,
  silhouette,
  stand,
  stone,
  type Picture,
} from '@build/pictures'

/** A frame of three pixels, as a border picture: ten pixels for each of its own. */
const frame: Picture = enlarge(
  paint(12, 12, (x, y) => {
    // Counts the rings from outside in, 0 being the outermost: (1, 5) gives min(1, 5, 10, 6) = 1.
    // Past ring 2 an opening of 6 by 6 pixels stays empty.
    const toEdge = Math.min(x, y, 11 - x, 11 - y)
    if (toEdge > 2) return '.'
    // True in a block of 3 by 3 at each corner. There ring 1 gets 'Y' at (1, 1), (2, 1) and (1,
    // 2), and ring 2 gets a single 'y' at (2, 2). The outermost ring is decided before this can
    // matter.
    const isCorner = Math.min(x, 11 - x) < 3 && Math.min(y, 11 - y) < 3
    if (toEdge === 0) return '#'
    if (toEdge === 2) return isCorner ? 'y' : '#'
    return isCorner ? 'Y' : 'y'
  }),
  10,
)

/** Whoever it was, nobody knows. */
const villager = place(
  player({ clothes: 'brown', hair: 'skin' }),
  grid`
    3333..
    .++...
    .++...
  `,
  7,
  5,
)

const addImage = grid`
  ............
  .........#..
  .######.###.
  .#.......#..
  .#.##.......
  .#.##.....#.
  .#......#.#.
  .#..#..####.
  .#.###.####.
  .##########.
  ............
  ............
`

/**
 * The blank milestone is a wall of bricks: each eighth row is a joint, and `y & 8` moves the
 * upright joints by half a brick in every other course. They stand at x = 15, 31 and so on in rows
 * 0 to 6, but at x = 7, 23 and so on in rows 8 to 14.
 */
export default {
  add_image: addImage,
  add_image_disabled: silhouette(addImage, 'a'),
  heart_sprite: finish(recolour(heart, { white: 'red' })),
  heart_outline: outline(
    paint(12, 12, (x, y) => {
      // A pixel is inside when its four direct neighbours belong to the heart: step -1 looks left
      // and up, step 1 right and down. Diagonal neighbours don't count, which keeps the rim thin.
      const isInside = [-1, 1].every(
        (step) => letterAt(heart, x + step, y) !== '.' && letterAt(heart, x, y + step) !== '.',
      )
      // Emptiness is tested first, because a gap surrounded by heart would otherwise pass as
      // inside.
      return letterAt(heart, x, y) === '.' ? '.' : isInside ? '#' : 'w'
    }),
  ),
  comments_light: place(
    finish(grid`
      ............
      .wwwwwwwwww.
      .wwwwwwwwww.
      .wwwwwwwwww.
      .wwwwwwwwww.
      .wwwwwwwwww.
      .wwwwwwwwww.
      ...www......
      ...ww.......
      ...w........
      ............
      ............
    `),
    grid`
      ######
      ......
      ####..
    `,
    3,
    2,
  ),
  options: outline(grid`
    ............
    ............
    ............
    ............
    ............
    .ww..ww..ww.
    .ww..ww..ww.
    ............
    ............
    ............
    ............
    ............
  `),
  'gamer-icon-villager': enlarge(
    place(
      paint(16, 16, (x, y) => 'Gg'.charAt(Number(x + y > 15))),
      villager,
      -1,
      2,
    ),
    6,
  ),
  vantals_no_player_icon: enlarge(
    place(
      paint(16, 16, () => 'i'),
      silhouette(person, 'I'),
      2,
      4,
    ),
    6,
  ),
  vantals_milestone_blank_medium: paint(64, 36, (x, y) =>
    y % 8 === 7 || (x + (y & 8)) % 16 === 15 ? '~' : 'i',
  ),
  vantals_milestone_frame: frame,
  /** Somebody looks out for others. */
  'members-empty': stand(meadow(128, 48, 'day'), [
    [oak, -44],
    [cottage, 40],
    [player({ right: 'half up' }), 0],
  ]),
  /** Everybody is asleep. */
  'generic-empty': stand(meadow(128, 48, 'night'), [
    [fir, -46],
    [stone, -20],
    [bush, 8],
    [cottage, 40],
  ]),
}
