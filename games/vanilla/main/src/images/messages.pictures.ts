/*
 * Draws the wide scenes that go with messages, such as a lost connection, a late list or a closed
 * gate. Each scene is a function of width and height that sets props on a landscape by their
 * distance from the middle, and the export has every one of them drawn twice, whole and at half
 * the size. Props near the middle therefore show in both, while those further out are just for the
 * wide one. Props are painted once when the module loads, except those whose size depends on the
 * scene, such as the cables, the rails and the clouds.
 */
import {
  blend,
  bush,
  cottage,
  finish,
  eveningCloud,
  fir,
  grid,
  meadow,
  mirror,
  oak,
  outline,
  paint,
  placeAll,
  player,
  sky,
  stand,
  stone,
  type Picture,
  type Player,
} from '@build/pictures'

/**
 * A wide window shows a scene whole. A narrow one shows half of it in each direction: the middle
 * stays as large as it is, with less land around it.
 */
const inTwoSizes = (
  name: string,
  width: number,
  height: number,
  draw: (width: number, height: number) => Picture,
) => ({
  [`messages/${name}`]: draw(width, height),
  [`messages/${name}-small`]: draw(width / 2, height / 2),
})

// ---------------------------------------------------------------- no internet

const plug = finish(grid`
  ..........................
  ....rrrrrrrrrr............
  ..rrrrrrrrrrrrr...........
  .rrrrrrrrrrrrrraaaaaaaa...
  .rrrrrrrrrrrrrraaaaaaaa...
  .rrrrrrrrrrrrrr...........
  .rrrrrrrrrrrrrr...........
  .rrrrrrrrrrrrrraaaaaaaa...
  .rrrrrrrrrrrrrraaaaaaaa...
  ..rrrrrrrrrrrrr...........
  ....rrrrrrrrrr............
  ..........................
`)

const socket = finish(grid`
  ......................
  ....wwwwwwwwwwwwww....
  ...wwwwwwwwwwwwwwwww..
  ...####wwwwwwwwwwwwww.
  ...####wwwwwwwwwwwwww.
  ...wwwwwwwwwwwwwwwwww.
  ...wwwwwwwwwwwwwwwwww.
  ...####wwwwwwwwwwwwww.
  ...####wwwwwwwwwwwwww.
  ...wwwwwwwwwwwwwwwww..
  ....wwwwwwwwwwwwww....
  ......................
`)

/**
 * Not passed through `finish`, unlike the plug and the socket, since it is light and not a thing.
 */
const sparks = grid`
  .Y.....Y.
  ..Y...Y..
  .........
  Y...Y...Y
  .Y.Y.Y.Y.
  .........
  ..Y...Y..
  .Y.....Y.
`

const pole = finish(
  paint(16, 36, (x, y) => {
    const isBeam = (y === 3 || y === 4) && x > 0 && x < 15
    const isInsulator = (y === 1 || y === 2) && (x === 2 || x === 3 || x === 12 || x === 13)
    return isInsulator ? 'w' : isBeam || (x > 6 && x < 9 && y > 0 && y < 35) ? 'n' : '.'
  }),
)

/** A cable that sags on its way from the left down to the right. */
const cable = (width: number): Picture =>
  paint(width, 12, (x, y) => {
    // Runs from 0 at the left end to 1 at the right, so the width has to be more than 1.
    const part = x / (width - 1)
    // The first term is the slope, the second the sag, which is nothing at both ends. The upper
    // edge of the cable is at row 0 on the left, 6 in the middle and 4 on the right.
    const depth = y - Math.round(4 * part + 16 * part * (1 - part))
    return depth < 0 || depth > 2 ? '.' : depth === 1 ? 'a' : '#'
  })

/**
 * The poles keep 12 cells from the edges, and the cables fill what is left between them and the
 * plug and socket. At a width of 256 the poles stand at 116, and a cable is 89 long with its
 * middle at 73.5, so it reaches from 29 to 118, just past the pole. At 128 the same sums give 52,
 * 25 and 41.5. A scene of 80 or less would leave no room for a cable. The heights are taken from
 * the number of rows in `pole`, so the cables stay near its top when it changes.
 */
function noInternet(width: number, height: number) {
  const toPole = width / 2 - 12
  const reach = toPole - 27
  const toCable = 29 + reach / 2
  return stand(meadow(width, height, 'evening'), [
    [bush, -86],
    [stone, 72],
    [bush, 88],
    [pole, -toPole],
    [pole, toPole],
    [cable(reach), -toCable, pole.length - 14],
    [mirror(cable(reach)), toCable, pole.length - 14],
    [plug, -18, pole.length - 14],
    [socket, 20, pole.length - 14],
    [sparks, 1, pole.length - 13],
    [player({ left: 'up', right: 'up' }), 0],
  ])
}

// ---------------------------------------------------------------- a list that does not come

const warning = finish(grid`
  ......................
  ..........yy..........
  .........yyyy.........
  .........yyyy.........
  ........yyyyyy........
  .......yyy##yyy.......
  .......yyy##yyy.......
  ......yyyy##yyyy......
  ......yyyy##yyyy......
  .....yyyyy##yyyyy.....
  ....yyyyyy##yyyyyy....
  ....yyyyyyyyyyyyyy....
  ...yyyyyyy##yyyyyyy...
  ..yyyyyyyy##yyyyyyyy..
  ..yyyyyyyyyyyyyyyyyy..
  ..........nn..........
  ..........nn..........
  ..........nn..........
  ..........nn..........
  ..........nn..........
  ..........nn..........
  ..........nn..........
  ..........nn..........
  ..........nn..........
  ......................
`)

const cart = finish(grid`
  ..............................
  .........rrrrrr...............
  .........rrrrrr..nnnnnnn......
  .....bbbbrrrrrr..nnnnnnn......
  .....bbbbrrrrrr..nnnnnnn......
  .kkkkkkkkkkkkkkkkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkkkkkkkkkkkkkkkk.
  ..aaaaaaaaaaaaaaaaaaaaaaaaaa..
  ..aaaaaaaaaaaaaaaaaaaaaaaaaa..
  ..aaaaaaaaaaaaaaaaaaaaaaaaaa..
  ...aaaaaaaaaaaaaaaaaaaaaaaa...
  ...aaaaaaaaaaaaaaaaaaaaaaaa...
  ...aaaaaaaaaaaaaaaaaaaaaaaa...
  ....aaaaaaaaaaaaaaaaaaaaaa....
  .....kkkkkk........kkkkkk.....
  .....kkaakk........kkaakk.....
  .....kkaakk........kkaakk.....
  ......kkkk..........kkkk......
  ..............................
`)

const rock = finish(grid`
  ..........................
  .........aaaaaaa..........
  .......aaaaaaaaaaa........
  ......aaaaaaaaaaaaaa......
  .....aaaaaaaaaaaaaaaa.....
  ....aaaaaaaaaaaaaaaaa.....
  ...aaaaaaaaaaaaaaaaaaaa...
  ...aaaaaaaaaaaaaaaaaaaaa..
  ..aaaaaaaaaaaaaaaaaaaaaa..
  ..aaaaaaaaaaaaaaaaaaaaaaa.
  .aaaaaaaaaaaaaaaaaaaaaaaa.
  .aaaaaaaaaaaaaaaaaaaaaaaa.
  ..........................
`)

/**
 * One unbroken rail, with sleepers below it that are 4 cells wide and 4 apart.
 */
const rails = (width: number): Picture =>
  paint(width, 3, (x, y) => (y === 0 ? 'A' : x % 8 < 4 ? (y === 1 ? 'n' : '0') : '.'))

/**
 * The rails are as wide as the scene and come before the cart and the rock, which would otherwise
 * be crossed by them. The cart ends at -19 and the rock begins at -15, so it stops just short of
 * it.
 */
const lateList = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [fir, -112],
    [oak, -84],
    [cottage, 98],
    [rails(width), 0, -1],
    [cart, -34],
    [rock, -2],
    [stone, 15],
    [warning, 27],
    [player({ clothes: 'red', hair: 'coal', right: 'up' }), 50],
  ])

// ---------------------------------------------------------------- something went wrong

const robot = finish(grid`
  ............................
  .................rr.........
  ................rrr.........
  ...............kk...........
  ..............kk............
  .....aaaaaaaaaaaaaaaaaa.....
  .....aaaaaaaaaaaaaaaaaa.....
  .....aa~~~~~~~~~~~~~~aa.....
  ...kkaa~~R~R~~~~R~R~~aakk...
  ...kkaa~~~R~~~~~~R~~~aakk...
  ...kkaa~~R~R~~~~R~R~~aakk...
  ...kkaa~~~~~~~~~~~~~~aakk...
  .....aa~~~~RRRRRR~~~~aa.....
  .....aa~~~R~~~~~~R~~~aa.....
  .....aaaaaaaaaaaaaaaaaa.....
  ..........kkkkkkkk..........
  ....oooooooooooooooooooo....
  ....oooooooooooooooooooo....
  .oo.ooo~~~~~~~~oooooooo.oo..
  .oo.ooo~R~Y~G~~oo6oo6oo.oo..
  .oo.ooo~~~~~~~~oooooooo.oo..
  .oo.ooo~C~C~Y~~oo6oo6oo.oo..
  .kk.ooo~~~~~~~~oooooooo.oo..
  .kk.oooooooooooooooooo..kk..
  ........................kk..
  ......kkkkkk....kkkkkk......
  ......kkkkkk....kkkkkk......
  ....kkkkkkkk....kkkkkkkk....
  ............................
`)

const smoke = grid`
  ......AAAA..
  .....AAAAAA.
  .AAA.AAAAAA.
  AAAAA.aaaa..
  AAAAA.......
  .aaa..AA....
  .....AAAA...
  ......aa....
  ...A........
  ..AAA.......
  ...a........
`

const gear = finish(grid`
  ..........
  ....aa....
  ..aaaaaa..
  ..aa..aa..
  .aa....aa.
  .aa....aa.
  ..aa..aa..
  ..aaaaaa..
  ....aa....
  ..........
`)

/**
 * The robot is 29 rows high with an empty one on top, so smoke raised by 28 starts right above its
 * aerial.
 */
const wentWrong = (width: number, height: number) =>
  stand(meadow(width, height, 'night'), [
    [cottage, -94],
    [fir, 84],
    [oak, 108],
    [robot, 4],
    [smoke, -4, 28],
    [gear, 29],
    [player({ clothes: 'green', hair: 'yellow', right: 'out' }), -26],
  ])

// ---------------------------------------------------------------- online safety

const bars = finish(
  paint(46, 32, (x, y) => {
    if (x < 1 || x > 44 || y < 1 || y > 30) return '.'
    // Uprights are 2 cells wide in every 6, joined by crossbars in the rows 6 to 8 and 25 to 27.
    return x % 6 < 2 || (y > 5 && y < 9) || (y > 24 && y < 28) ? 'k' : '.'
  }),
)

const pillar = finish(
  paint(12, 38, (x, y) => {
    // The top of the pillar, down to row 4, is 10 cells wide and the shaft below it 8.
    if (x < 1 || x > 10 || y < 1 || y > 36 || (y > 4 && (x < 2 || x > 9))) return '.'
    return y > 4 && (y % 6 === 4 || (x + (y % 12 < 5 ? 0 : 4)) % 8 === 5) ? '2' : 'a'
  }),
)

const padlock = finish(grid`
  ................
  .....aaaaaa.....
  ....aaaaaaaa....
  ...aaa....aaa...
  ...aaa....aaa...
  ...aaa....aaa...
  ...aaa....aaa...
  .yyyyyyyyyyyyyy.
  .yyyyyyyyyyyyyy.
  .yyyyyy##yyyyyy.
  .yyyyy####yyyyy.
  .yyyyyy##yyyyyy.
  .yyyyyy##yyyyyy.
  .yyyyyyyyyyyyyy.
  .yyyyyyyyyyyyyy.
  ................
`)

const shield = finish(grid`
  ........................
  ...........ww...........
  ........wwwwwwww........
  .wwwwwwwwwbbbbwwwwwwwww.
  .wwwwwwbbbbbbbbbbwwwwww.
  .wwbbbbbbbbbbbbbbbbbbww.
  .wwbbbbbbbbbbbbbbbbbbww.
  .wwbbbbbbbbbbbbbWWbbbww.
  .wwbbbbbbbbbbbbWWWbbbww.
  .wwbbbbbbbbbbbWWWbbbbww.
  .wwbbbWWbbbbbWWWbbbbbww.
  .wwbbbWWWbbbWWWbbbbbbww.
  ..wwbbbWWWbWWWbbbbbbww..
  ..wwbbbbWWWWWbbbbbbbww..
  ...wwbbbbWWWbbbbbbbww...
  ....wwbbbbWbbbbbbbww....
  .....wwbbbbbbbbbbww.....
  ......wwwbbbbbbwww......
  ........wwwbbwww........
  ..........wwww..........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ........................
`)

const key = finish(grid`
  ...............
  ..yyyy.........
  .yyyyyy........
  .yy..yyyyyyyyy.
  .yy..yyyyyyyyy.
  .yyyyyy...y.yy.
  ..yyyy....y.yy.
  ...............
`)

/**
 * The bars reach from column 10 to 55 and so run 2 cells into each pillar. The pillars come after
 * them and cover these ends, which closes the gap between the two; the padlock comes last to hang
 * in front.
 */
const gate = placeAll(
  paint(66, 38, () => '.'),
  [
    [bars, 10, 6],
    [pillar, 0, 0],
    [pillar, 54, 0],
    [padlock, 25, 14],
  ],
)

const adultAtGate = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [oak, -100],
    [bush, 80],
    [fir, 104],
    [player({ clothes: 'red', hair: 'coal', skin: 'brown' }), -44],
    [gate, 2],
    [shield, 50],
  ])

/**
 * The gate stands further right than in the scene for adults, which leaves room on the left for
 * two people. The key hangs beside the outstretched arm of the grown player.
 */
const childAtGate = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [oak, -100],
    [bush, 76],
    [fir, 104],
    [player({ clothes: 'orange', hair: 'yellow', isChild: true }), -50],
    [player({ clothes: 'purple', right: 'out' }), -34],
    [key, -18, 7],
    [gate, 28],
  ])

// ---------------------------------------------------------------- a guest

const suitcase = finish(grid`
  ..............
  .....kkkk.....
  .....k..k.....
  .nnnnnnnnnnnn.
  .nnynnnnnnynn.
  .nnynnnnnnynn.
  .nnynnnnnnynn.
  .nnnnnnnnnnnn.
  ..............
`)

const question = finish(grid`
  ..................
  ..wwwwwwwwwwwwww..
  .wwwwww####wwwwww.
  .wwwww##ww##wwwww.
  .wwwwwwwww##wwwww.
  .wwwwwwww##wwwwww.
  .wwwwwww##wwwwwww.
  .wwwwwwwwwwwwwwww.
  .wwwwwww##wwwwwww.
  ..wwwwwwwwwwwwww..
  .......www........
  ........w.........
  ..................
`)

/** Nobody knows yet who this is. */
const guest = player({ clothes: 'ash', hair: 'coal', skin: 'ash', trousers: 'coal' })

/**
 * The speech bubble has the same distance from the middle as the guest and is raised by 20, so the
 * two have to be moved together.
 */
const guestAtDoor = (width: number, height: number) =>
  stand(meadow(width, height, 'evening'), [
    [fir, -100],
    [bush, -78],
    [oak, 100],
    [cottage, -30],
    [guest, 16],
    [suitcase, 33],
    [question, 16, 20],
  ])

// ---------------------------------------------------------------- under construction

const barrier = finish(
  paint(30, 14, (x, y) => {
    if (x < 1 || x > 28 || y < 1 || y > 12) return '.'
    if (y < 8) return (x + y) % 10 < 5 ? 'o' : 'w'
    return (x > 3 && x < 7) || (x > 22 && x < 26) ? 'a' : '.'
  }),
)

const cone = finish(grid`
  ............
  .....oo.....
  .....oo.....
  ....oooo....
  ....wwww....
  ....wwww....
  ...oooooo...
  ...oooooo...
  ..wwwwwwww..
  ..oooooooo..
  .oooooooooo.
  ............
`)

const scaffold = finish(
  paint(50, 28, (x, y) => {
    if (x < 1 || x > 48 || y < 1 || y > 26) return '.'
    // Poles and planks are decided before the wall, so they run in front of it.
    if (x % 15 < 2 && x < 48) return 'n'
    if (y % 12 === 3 || y % 12 === 4) return 's'
    // One height for every five columns, counted from the bottom row 26: at x = 7 it is 12, which
    // fills the rows 15 to 26.
    const isBuilt = y > 26 - [9, 12, 12, 15, 18, 18, 15, 12, 9, 6][Math.floor(x / 5)]
    if (!isBuilt || x < 4 || x > 44) return '.'
    return y % 4 === 2 || (x + (y % 8 < 3 ? 0 : 3)) % 6 === 0 ? '4' : 'r'
  }),
)

const helmet = finish(grid`
  ..............
  ....yyyyyy....
  ...yyyyyyyy...
  ..yyyyyyyyyy..
  ..............
`)

const worker = (look: Player) => placeAll(player(look), [[helmet, 2, 0]])

const crane = finish(
  paint(74, 56, (x, y) => {
    if (x < 1 || x > 72 || y < 1 || y > 54) return '.'
    const isMast = x > 13 && x < 21
    // Takes a place along the beam and one across it, so the upright mast and the level jib can
    // share the pattern. Across runs from 0 to 6, with a solid edge at either end.
    const isLattice = (u: number, v: number) => v === 0 || v === 6 || (u + v) % 6 === 0
    // The mast begins below row 12, since the jib passes over it in the rows 6 to 12.
    if (isMast && y > 12) return isLattice(y, x - 14) ? 'y' : '.'
    if (y > 5 && y < 13) return isLattice(x, y - 6) ? 'y' : '.'
    if (y > 12 && y < 19 && x < 9) return 'k'
    // The rope starts right under the jib and ends in row 27, one above the load.
    if (x === 60 && y > 12 && y < 28) return 'k'
    return y > 27 && y < 36 && x > 54 && x < 67 ? 'r' : '.'
  }),
)

/**
 * The small scene ends 65 cells from its middle. The oak at 108 is gone there, and of the crane,
 * which reaches from -109 to -35, the left part is cut off.
 */
const site = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [crane, -72],
    [oak, 108],
    [scaffold, 8],
    [worker({ clothes: 'orange', right: 'up' }), -26],
    [worker({ clothes: 'blue', skin: 'brown', left: 'out' }), 44],
    [barrier, -49],
    [cone, 58],
  ])

const crystal = outline(grid`
  ..............
  ......WP......
  .....WPPp.....
  .....WPPp.....
  ....WPPppp....
  ....WPPppp....
  ...WPPPpppp...
  ...WPPPpppp...
  ...PPPPppp9...
  .W.PPPPppp9...
  WPpPPPPppp9.P.
  WPpPPPPppp9Pp9
  PPpPPPPpp99Pp9
  PPpPPPppp99Pp9
  .PpPPPppp99p9.
  ..............
`)

/** Grass above, earth below, and nothing under it. */
function island(width: number): Picture {
  // Wider islands hang deeper: 10 rows for a width of 40, 30 for 118.
  const depth = Math.round(width / 4)
  const shape = finish(
    paint(width, depth + 6, (x, y) => {
      const toEdge = Math.min(x, width - 1 - x)
      if (y < 1 || toEdge < 1) return '.'
      // The lower edge follows a sine that is at its full depth from 40 percent of the width
      // inwards and thin at the sides. The remainder takes off up to 2.5 rows to make it ragged;
      // it depends on x alone, so the shape is the same each time.
      const end = 4 + depth * Math.sin(Math.min(toEdge / width, 0.4) * 3.9) - ((x * 7) % 11) / 4
      return y < 5 ? 'g' : y > end ? '.' : 'n'
    }),
  )
  // The earth is shaded after `finish`, and just the cells that are still plain earth are
  // replaced, so grass and outline stay. The share for the darker colour rises with the depth and
  // is above 0 from about a third of the way down.
  return paint(width, shape.length, (x, y) =>
    shape[y][x] === 'n' ? blend('n0', y / depth - 0.3, x, y) : shape[y][x],
  )
}

/**
 * Turns the height of the ground on an island into the height of its lower edge, which `stand`
 * needs. An island of 40 is painted 16 rows high, so ground at 22 gives 22 + 3 - 16 = 9. Things
 * set on it take the same 22 and stand 3 rows below the top of its picture, in the grass.
 */
const floating = (width: number, distance: number, above = 0) =>
  [island(width), distance, above + 3 - island(width).length] as const

/** A hosted world is always open, high above the clouds. */
const aboveClouds = (width: number, height: number) => {
  // Adds two rows of round humps of different widths, from 0 up to at most 10 cells high.
  const puffs = (x: number, size: number) =>
    Math.abs(Math.sin(x / size)) * 6 + Math.abs(Math.sin(x / (size * 0.6) + 2)) * 4
  return placeAll(sky(width, height, 'evening'), [
    [
      paint(width, height, (x, y) => {
        // Positive inside the front clouds, and larger further down, which drives the shading. The
        // clouds behind begin higher up, with other humps and a shift of 40, so that the two edges
        // do not run alike. Where neither is positive the sky stays visible.
        const near = y - height * 0.95 + puffs(x, 17)
        const far = y - height * 0.88 + puffs(x + 40, 13)
        return near > 0
          ? blend('WWw', near / 12, x, y)
          : far > 0
            ? blend('SOR', far / 12, x, y)
            : '.'
      }),
      0,
      0,
    ],
  ])
}

/**
 * Each island comes before what stands on it, and its distance and height are repeated there. The
 * small scene ends at 65, so it loses both outer islands and keeps the middle one, which reaches
 * 59 to each side.
 */
const vantalSite = (width: number, height: number) =>
  stand(aboveClouds(width, height), [
    [eveningCloud, -70, 70],
    floating(40, -104, 22),
    [fir, -104, 22],
    floating(44, 100, 34),
    [cottage, 100, 34],
    floating(118, 0),
    [crystal, -50],
    [scaffold, 12],
    [crane, 2],
    [worker({ clothes: 'purple', right: 'up' }), -34],
    [worker({ clothes: 'cyan', skin: 'brown', left: 'out' }), 46],
  ])

/**
 * Widths and heights have to be even, because the small size is half of them without rounding: 260
 * by 100 becomes 130 by 50.
 */
export default {
  ...inTwoSizes('no-internet', 256, 96, noInternet),
  ...inTwoSizes('error', 256, 96, lateList),
  ...inTwoSizes('generic-error-art', 260, 100, wentWrong),
  ...inTwoSizes('online-safety-adult', 256, 96, adultAtGate),
  ...inTwoSizes('online-safety-child', 256, 96, childAtGate),
  ...inTwoSizes('guest-account-art', 256, 96, guestAtDoor),
  ...inTwoSizes('under-construction-art-cropped', 260, 72, site),
  ...inTwoSizes('under-construction-art-vantals-cropped', 260, 120, vantalSite),
}
