/*
 * Paints the pictures of the packs. Motifs are either grids of letters that go through `finish`,
 * or they are worked out point by point in `paint`, where a function of x and y returns a letter
 * and '.' leaves the point empty. `pictures` then lays the motifs on a ground or a sky, later ones
 * over earlier ones. The export enlarges each scene and names it by the path that the catalogue
 * looks up.
 */
import {
  blend,
  enlarge,
  finish,
  gear,
  grid,
  land,
  moon,
  paint,
  pine,
  placeAll,
  recolour,
  silhouette,
  sky,
  stars,
  type Picture,
} from '@build/pictures'

/** Packs have small square pictures. */
const SIZE = 24

/**
 * `y / SIZE` runs from 0 in the top row to 23/24 in the bottom one, so the letters follow one
 * another downwards.
 */
const ground = (letters: string) => paint(SIZE, SIZE, (x, y) => blend(letters, y / SIZE, x, y))

/**
 * Each `p` is exchanged for the wanted letter before `finish`, so that works on the real petals.
 * The `y` in the middle stays as it is.
 */
const blossom = (petals: string): Picture =>
  finish(
    grid`
      ...........
      ...pp.pp...
      ..ppp.ppp..
      .ppppyppp..
      .pppyyyppp.
      ...yyyyy...
      .pppyyyppp.
      ..pppypppp.
      ..ppp.ppp..
      ...pp.pp...
      ...........
    `.map((row) => row.replace(/p/g, petals)),
  )

const drop = finish(grid`
  ..........
  ....cc....
  ....cc....
  ...cccc...
  ...cccc...
  ..cccccc..
  .cccccccc.
  .cccccccc.
  ..cccccc..
  ..........
`)

const lantern = finish(grid`
  ..........
  ....kk....
  ..rrrrrr..
  .rrryyrrr.
  .rryyyyrr.
  .rryyyyrr.
  .rrryyrrr.
  ..rrrrrr..
  ...kkkk...
  ....yy....
  ..........
`)

const owl = finish(grid`
  ....................
  ..nn............nn..
  ..nnn..........nnn..
  ..nnnnnnnnnnnnnnnn..
  .nnnnnnnnnnnnnnnnnn.
  .nnwwwwwnnnnwwwwwnn.
  .nwwyyywwnnwwyyywwn.
  .nwwy#ywwnnwwy#ywwn.
  .nwwyyywwoowwyyywwn.
  .nnwwwwwnoonwwwwwnn.
  .nnnnnnnnoonnnnnnnn.
  .nnnnsssssssssnnnnn.
  .nnnsssnsssnsssnnnn.
  .nnnsssssssssssnnnn.
  ..nnsnsssnsssnsnnn..
  ..nnsssssssssssnnn..
  ....................
`)

const wolf = finish(grid`
  ....................
  ..aa............aa..
  ..aaa..........aaa..
  ..aaaa........aaaa..
  ..aaaaaaaaaaaaaaaa..
  .aaaaaaaaaaaaaaaaaa.
  .aaaaaaaaaaaaaaaaaa.
  .aaa###aaaaaa###aaa.
  .aa#aaa#aaaa#aaa#aa.
  .wwaaaaaawwaaaaaaww.
  .wwwwaaawwwwaaawwww.
  ..wwwwwww##wwwwwww..
  ...wwwwww##wwwwww...
  ....wwww#ww#wwww....
  ......wwwrrwww......
  ........wrrw........
  ....................
`)

const engine = finish(grid`
  ....................
  .......kkkkkk.......
  ........kkkk........
  ........kkkk........
  .....rrrrrrrrrr.....
  ....rrrrrrrrrrrr....
  ...rrrrrrrrrrrrrr...
  ...rrrryyyyyyrrrr...
  ...rrrryyyyyyrrrr...
  ...rrrryyyyyyrrrr...
  ...rrrrrrrrrrrrrr...
  ..kkkkkkkkkkkkkkkk..
  ..kyykkkkkkkkkkyyk..
  ..kkkkkkkkkkkkkkkk..
  ...aaaaaaaaaaaaaa...
  ..aaaaaaaaaaaaaaaa..
  ....................
`)

/**
 * Two rails that spread towards the viewer, with sleepers between them. The upper 17 rows stay
 * empty.
 */
const rails = paint(SIZE, SIZE, (x, y) => {
  if (y < 17) return '.'
  // With 24 columns the middle lies between columns 11 and 12, hence 11.5. The distance has no
  // sign, so one formula draws both sides.
  const toMiddle = Math.abs(x - 11.5)
  // The rail is 5 from the middle in row 17 and 9.8 in row 23.
  const rail = 5 + (y - 17) * 0.8
  // In row 17 this makes columns 6 and 7 and columns 16 and 17 rail. Sleepers fill only odd rows
  // and reach up to 2 beyond the rail; the rail is tested first and so lies on top.
  return Math.abs(toMiddle - rail) < 1 ? 'A' : y % 2 && toMiddle < rail + 2 ? '0' : '.'
})

const wave = paint(SIZE, SIZE, (x, y) => {
  // The crest swings between rows 8 and 16.
  const crest = 12 + 4 * Math.sin(x / 3.6)
  const depth = y - crest
  // Rows count downwards, so a negative depth is above the water. At x = 0 the crest is 12: rows 0
  // to 11 stay empty, 12 and 13 are foam, and the blend begins in row 14.
  return depth < 0 ? '.' : depth < 2 ? 'W' : blend('cb8', depth / 12, x, y)
})

/**
 * A disc around the point (4, 4) with rays going out from it. The disc is tested first, so the
 * rays begin at its edge.
 */
const rays = paint(SIZE, SIZE, (x, y) => {
  const toSun = Math.hypot(x - 4, y - 4)
  if (toSun < 5) return 'W'
  // Cuts the circle into sectors of a fifth of a radian, about 11 degrees, and colours every other
  // one. Straight to the right the angle is 0, which gives 20, an even number, so there is a gap.
  return Math.floor(Math.atan2(y - 4, x - 4) * 5 + 20) % 2 ? 'Y' : '.'
})
/**
 * Starts from an empty picture, so the rays behind stay visible above the trees.
 */
const wood = land(
  paint(SIZE, SIZE, () => '.'),
  {
    colour: 'green',
    top: 20,
    rise: 1,
    things: [
      [silhouette(pine, '7'), -3],
      [silhouette(pine, '7'), 8],
    ],
  },
)

const pumpkin = finish(grid`
  ....................
  .........gg.........
  .........ggg........
  ....ooooooggoooo....
  ...oooooooooooooo...
  ..oooo5ooo5oooo5oo..
  .ooo5oooo5ooooo5ooo.
  .ooo5oooo5ooooo5ooo.
  .ooo5oooo5ooooo5ooo.
  .ooo5oooo5ooooo5ooo.
  .ooo5oooo5ooooo5ooo.
  ..ooo5ooo5oooo5ooo..
  ...oooooooooooooo...
  ....oooooooooooo....
  ....................
`)

/**
 * Three overlapping discs and a bar that closes the gaps between them.
 */
const softCloud = finish(
  paint(22, 15, (x, y) => {
    const isPuff = (left: number, top: number, size: number) => Math.hypot(x - left, y - top) < size
    // Covers columns 5 to 16 and rows 8 to 12, which gives the cloud a flat underside.
    const isBase = y > 7 && y < 13 && x > 4 && x < 17
    return isBase || isPuff(5.5, 8.5, 4.4) || isPuff(11, 6.5, 5.6) || isPuff(16, 8.5, 4.4)
      ? 'w'
      : '.'
  }),
)

/**
 * The sizes have to fit the square. In `caves` the rock hangs down 3 rows at x = 0 and at most 7,
 * within its 8, and the water takes the last 4 rows, from 20 to 23. In `brass` the gear is
 * recoloured and doubled before `finish`, so that step works on the larger picture.
 */
const pictures = {
  meadows: placeAll(ground('gg7'), [
    [blossom('r'), 0, 1],
    [blossom('w'), 12, 5],
    [blossom('b'), 3, 12],
  ]),
  caves: placeAll(ground('k3k'), [
    [paint(SIZE, 8, (x, y) => (y < 3 + 4 * Math.abs(Math.sin(x * 0.55)) ? '2' : '.')), 0, 0],
    [drop, 7, 8],
    [paint(SIZE, 4, (x, y) => (y > 0 ? 'b' : x % 5 < 3 ? 'C' : 'b')), 0, 20],
  ]),
  lanterns: placeAll(sky(SIZE, SIZE, 'night'), [
    [stars(SIZE, SIZE), 0, 0],
    [lantern, 1, 1],
    [lantern, 13, 5],
    [lantern, 5, 13],
  ]),
  light: placeAll(ground('ooO'), [
    [rays, 0, 0],
    [wood, 0, 0],
  ]),
  wings: placeAll(sky(SIZE, SIZE, 'night'), [
    [moon, 14, -3],
    [owl, 2, 5],
  ]),
  tides: placeAll(sky(SIZE, SIZE, 'evening'), [[wave, 0, 0]]),
  wolves: placeAll(ground('CcG'), [[wolf, 2, 4]]),
  trains: placeAll(ground('CCg'), [
    [rails, 0, 0],
    [engine, 2, 1],
  ]),
  sky: placeAll(ground('bBC'), [[softCloud, 1, 5]]),
  harvest: placeAll(ground('YSg'), [[pumpkin, 2, 6]]),
  brass: placeAll(ground('9'), [[finish(enlarge(recolour(gear, { ash: 'yellow' }), 2)), 0, 0]]),
} satisfies Record<string, Picture>

/**
 * The names in `pictures` are the ones that the catalogue and the inbox ask for. Renaming
 * `lanterns` here alone would leave both without that picture.
 */
export default Object.fromEntries(
  Object.entries(pictures).map(([name, picture]) => [`images/packs/${name}`, enlarge(picture, 4)]),
)
