/*
 * Draws an empty gallery as a scene with a blank picture on an easel and a player who takes a
 * photo, and a small icon of a list with marks. One function draws the scene for all its sizes.
 */
import {
  finish,
  fir,
  grid,
  inTwoSizes,
  meadow,
  oak,
  outline,
  paint,
  place,
  player,
  stand,
  type Picture,
} from '@build/pictures'

const easel = finish(
  paint(42, 40, (x, y) => {
    if (y < 1 || y > 38) return '.'
    // The legs move apart on the way down: their distance from the middle is 5 in row 1 and 15 in
    // row 38.
    const spread = Math.round(y / 4)
    const isLeg = Math.abs(Math.abs(x - 20.5) - 5 - spread) < 1.2
    return isLeg || (y > 26 && y < 29 && x > 2 && x < 39) ? 'n' : '.'
  }),
)

/** Nothing is on it yet. */
const frame = finish(
  paint(42, 26, (x, y) => {
    if (x < 1 || y < 1 || x > 40 || y > 24) return '.'
    return x < 4 || y < 4 || x > 37 || y > 21 ? 'y' : 'w'
  }),
)

const camera = finish(grid`
  ..............
  ...kkkk.......
  .kkkkkkkkkkkk.
  .kkkkccccckkk.
  .aakcc--cckaa.
  .aakc----ckaa.
  .aakcc--cckaa.
  .kkkkccccckkk.
  .kkkkkkkkkkkk.
  ..............
`)

const flash = grid`
  ...Y...
  .Y.W.Y.
  ..WWW..
  YWWWWWY
  ..WWW..
  .Y.W.Y.
  ...Y...
`

const emptyGallery = (width: number, height: number): Picture =>
  stand(meadow(width, height, 'day'), [
    [oak, -112],
    [fir, 112],
    [place(easel, frame, 0, 3), 24],
    [player({ clothes: 'purple', right: 'out' }), -32],
    [camera, -18, 7],
    [flash, -12, 15],
  ])

/**
 * At a width of 128 the scene ends 64 cells from its middle, so the trees at -112 and 112 drop
 * out.
 */
export default {
  ...inTwoSizes('empty-gallery', 296, 114, emptyGallery),
  'no-screenshots': emptyGallery(128, 48),
  /** Some of many, with their marks. */
  manage: outline(grid`
    ............
    .yy.WWWWWWW.
    .yy.1111111.
    ............
    ............
    .gg.WWWWWWW.
    .gg.1111111.
    ............
    ............
    .bb.WWWWWWW.
    .bb.1111111.
    ............
  `),
}
