/*
 * Draws the pictures of the achievements screen from grids of letters and from functions that
 * choose a letter for each pixel, and exports them by name. A picture is a list of rows, so shapes
 * are varied by rewriting letters or by placing one picture on another. Base shapes that get
 * recoloured stay unfinished until that is done, and marks such as the clock's hands are placed on
 * after finishing. Icons for the summary pass through one helper that lines up their lower edges.
 */
import {
  achievementPoints,
  blend,
  finish,
  grid,
  letterAt,
  outline,
  paint,
  place,
  recolour,
  trophy,
  type Picture,
} from '@build/pictures'

/** The inside of the glass is marked with zeros. */
const glass = grid`
  ..................
  .......nnnn.......
  .......nnnn.......
  .....aaaaaaaa.....
  ......A0000a......
  ......A0000a......
  ......A0000a......
  .....A000000a.....
  ....A00000000a....
  ...A0000000000a...
  ..A000000000000a..
  .A00000000000000a.
  .A00000000000000a.
  .A00000000000000a.
  .A00000000000000a.
  .A00000000000000a.
  .A00000000000000a.
  .A00000000000000a.
  .A00000000000000a.
  ..A000000000000a..
  ...A0000000000a...
  ....aaaaaaaaaa....
  ..................
`
/**
 * Placed over the painted bottle at column 3, row 11, so it covers glass and liquid alike,
 * whatever the level.
 */
const shine = grid`
  .W
  W.
  W.
  W.
  W.
`
/** Where the liquid ends in each bottle, from the empty one to the full one. */
const SURFACES = [21, 18, 17, 15, 14, 12, 11, 9, 8, 5]

/**
 * A smaller surface means a fuller bottle, since rows count from the top. With 21 all the zeros,
 * which end at row 20, lie above the surface and the bottle is empty; with 5 only row 4 of the
 * inside stays free.
 */
const bottle = (surface: number) =>
  outline(
    place(
      paint(18, glass.length, (x, y) => {
        const letter = letterAt(glass, x, y)
        if (letter !== '0') return letter
        if (y < surface) return '~'
        if (y === surface) return 'G'
        // Liquid is darker where the inside ends within two pixels to the right or directly below.
        // In row 12 the zeros run from column 2 to 15, so columns 14 and 15 get the 7.
        return letterAt(glass, x + 2, y) === '0' && letterAt(glass, x, y + 1) === '0' ? 'g' : '7'
      }),
      shine,
      3,
      11,
    ),
  )

/**
 * Left unfinished because the half-full version swaps letters first: rows 0 to 5 turn from y to a,
 * and row 6 downwards keeps its y.
 */
const cup = grid`
  ..................
  ....yyyyyyyyyy....
  .yyyyyyyyyyyyyyyy.
  .y..yyyyyyyyyy..y.
  .y..yyyyyyyyyy..y.
  .yy.yyyyyyyyyy.yy.
  ..yyyyyyyyyyyyyy..
  ....yyyyyyyyyy....
  .....yyyyyyyy.....
  ......yyyyyy......
  ........yy........
  ........yy........
  .......yyyy.......
  .....nnnnnnnn.....
  .....nnnnnnnn.....
  ..................
`
/** Filled from below, as far as the player has come. */
const halfFull = cup.map((row, y) => (y < 6 ? row.replace(/y/g, 'a') : row))

const present = finish(grid`
  ..................
  ....yyy....yyy....
  ...yy.yy..yy.yy...
  ...yyy.yyyy.yyy...
  .rrrrrryyyyrrrrrr.
  .rrrrrryyyyrrrrrr.
  .rrrrrryyyyrrrrrr.
  ..rrrrryyyyrrrrr..
  ..rrrrryyyyrrrrr..
  ..rrrrryyyyrrrrr..
  ..rrrrryyyyrrrrr..
  ..rrrrryyyyrrrrr..
  ..rrrrryyyyrrrrr..
  ..rrrrryyyyrrrrr..
  ..................
`)

/**
 * Shared by two icons: one recolours it before finishing, the other finishes it as it is.
 */
const largeDisc = grid`
  ................
  .....wwwwww.....
  ...wwwwwwwwww...
  ..wwwwwwwwwwww..
  ..wwwwwwwwwwww..
  .wwwwwwwwwwwwww.
  .wwwwwwwwwwwwww.
  .wwwwwwwwwwwwww.
  .wwwwwwwwwwwwww.
  .wwwwwwwwwwwwww.
  .wwwwwwwwwwwwww.
  ..wwwwwwwwwwww..
  ..wwwwwwwwwwww..
  ...wwwwwwwwww...
  .....wwwwww.....
  ................
`

const plimbit = place(
  finish(recolour(largeDisc, { white: 'yellow' })),
  grid`
    66666..
    66YY66.
    66Y.66.
    66666..
    66YYY..
    66Y....
    66Y....
  `,
  5,
  5,
)

/**
 * The hands meet at column 7, row 8 of the disc, one pointing up and one to the right, as at three
 * o'clock.
 */
const clock = place(
  finish(largeDisc),
  grid`
    .#....
    .#....
    .#....
    .#....
    .####.
  `,
  6,
  4,
)

/** Beside an entry of the summary, whose lower edge its icon keeps clear of. */
const entryIcon = (icon: Picture) =>
  place(
    paint(18, 19, () => '.'),
    icon,
    undefined,
    16 - icon.length,
  )

const padlock = grid`
  ............
  ...wwwwww...
  ..ww....ww..
  ..ww....ww..
  ..ww....ww..
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwww##wwww.
  .wwww##wwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  ............
`

/** A border of a colour, lit from above-left, with studs in its corners. */
const frame = (width: number, height: number, [lit, body, shade]: string, stud: number): Picture =>
  paint(width, height, (x, y) => {
    // Distances to the far edges, counted from 0 like x and y, so that the nearer edge in each
    // direction is simply the smaller number.
    const [right, bottom] = [width - 1 - x, height - 1 - y]
    const [across, down] = [Math.min(x, right), Math.min(y, bottom)]
    const isStud = across < stud && down < stud
    // Large studs go with a border two pixels thick. With a thickness of 1 the body colour shows
    // only inside the studs, as the line itself is all lit or shaded edge.
    const line = stud > 3 ? 2 : 1
    if (!isStud && across >= line && down >= line) return '.'
    // Tested before the shade, so the top right and bottom left corners, which touch both kinds of
    // edge, come out lit.
    if (x === 0 || y === 0) return lit
    return right === 0 || bottom === 0 ? shade : body
  })

/** Behind the cup: light that fans out from the middle. */
const rays = paint(84, 48, (x, y) => {
  const [across, down] = [x - 41.5, y - 25.5]
  // Half a turn spans 9 steps, so each band is 20 degrees wide and a full turn has 18, of which
  // every second one is a ray. The even number keeps the alternation intact where the angle jumps
  // from half a turn to minus half a turn.
  const isRay = Math.floor((Math.atan2(down, across) / Math.PI) * 9 + 18) % 2 === 0
  // The factor 1.3 makes the light fade faster up and down than sideways. The value is about 0.9
  // at the middle of the left and right edges and about 1.15 in the upper corners.
  return blend(isRay ? 'Ppi' : 'pi~', Math.hypot(across, down * 1.3) / 46, x, y)
})

/**
 * The bottles are numbered by their place in the list of surfaces, from bottle0, the empty one, to
 * bottle9, so reordering that list changes which level a name shows.
 */
export default {
  ...Object.fromEntries(
    SURFACES.map((surface, index) => [`achievements/bottle${index}`, bottle(surface)]),
  ),
  'achievements/progress': entryIcon(finish(halfFull)),
  'achievements/rewards': entryIcon(present),
  'achievements/plimbit': entryIcon(plimbit),
  'achievements/clock': entryIcon(clock),
  'achievements/plimbit_icon': achievementPoints,
  'achievements/placeholder': place(rays, trophy),
  'achievements/greyframe': frame(44, 26, 'Aa2', 2),
  'achievements/greyborder': frame(84, 48, 'Aa2', 4),
  'achievements/unlockedFrame': frame(44, 26, 'Yy6', 3),
  'achievements/unlockedBorder': frame(84, 48, 'Yy6', 5),
  'achievements/locked': finish(padlock),
  'achievements/placeholderReward': place(
    paint(24, 24, (x, y) => blend('Ii~', Math.hypot(x - 11.5, y - 11.5) / 18, x, y)),
    present,
  ),
  'achievements/rewardUnlockedFrame': frame(60, 60, 'Yy6', 5),
  'achievements/rewardLockedFrame': frame(58, 58, 'Aa2', 2),
  'achievements/unlockedIconGrey': grid`
    ..aaaa..
    .aa..aa.
    .aa.....
    aaaaaaaa
    aaa..aaa
    aaa..aaa
    aaaaaaaa
    aaaaaaaa
  `,
  'achievements/lockedIconGrey': grid`
    ..aaaa..
    .aa..aa.
    .aa..aa.
    aaaaaaaa
    aaa..aaa
    aaa..aaa
    aaaaaaaa
    aaaaaaaa
  `,
}
