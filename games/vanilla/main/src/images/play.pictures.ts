/*
 * Holds the tab icons, the import icon and the scene for an empty list of worlds. One small
 * landscape serves as three icons, because its letters are swapped for those of another light. The
 * tab icons leave no cell empty and skip `finish`, while the import icon has an empty border and
 * goes through it.
 */
import {
  dashes,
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
  plus,
  stand,
  type Picture,
} from '@build/pictures'

/** The icons of the tabs fill their square, because light runs over it when a tab is chosen. */
const world = grid`
  BBBBBBBBBBBB
  BBBBBBBBYYBB
  cWWccccYYYYc
  WWWWcccYYYYc
  cccccccYYYcc
  ccGGGccccccc
  cGggggcccccc
  cgggg7cccccc
  cc777cccGGGG
  GGG0GGGGgggg
  gggggggggg77
  gg77gggg7777
`

const inLight = (light: string) => {
  // The string must hold seven letters in exactly this order, since it is taken apart by position.
  const [high, low, cloud, sun, leaf, grass, earth] = light
  const letters: Record<string, string> = { B: high, c: low, W: cloud, Y: sun, G: leaf, g: grass }
  // Letters without an entry, here 7 and 0, become earth. Each cell is replaced once from the
  // original row. Chained replacements would go wrong: with 'GGWWg77' the sky's B becomes G, and a
  // later step would turn that G into g.
  return world.map((row) => row.replace(/./g, (letter) => letters[letter] ?? earth))
}

/** Where the first house will stand. */
const plan = placeAll(
  dashes(
    paint(46, 33, (x, y) =>
      y < 13 ? (Math.abs(x - 22.5) < 12 + y * 0.9 ? 'w' : '.') : x > 3 && x < 42 ? 'w' : '.',
    ),
  ),
  [[outline(plus), 17, 15]],
)

const chest = finish(grid`
  ..................
  ..nnnnnnnnnnnnnn..
  .nnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnn.
  .kkkkkkkyykkkkkkk.
  .nnnnnnnyynnnnnnn.
  .nnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnn.
  ..................
`)

/**
 * The plan's roof is 24 columns wide at the top and all 46 at row 12, over walls of 38. The
 * player's outstretched arm points towards it.
 */
const noWorlds = (width: number, height: number): Picture =>
  stand(meadow(width, height, 'evening'), [
    [oak, -84],
    [fir, 90],
    [chest, -42],
    [player({ right: 'out' }), -22],
    [plan, 18],
  ])

export default {
  'play/UI_Menu_WorldsTab': world,
  'play/UI_Menu_WorldsTab_Alt01': inLight('pOPYo9~'),
  'play/UI_Menu_WorldsTab_Alt02': inLight('GGWWg77'),
  'play/UI_Menu_VantalsTab': grid`
    999999999999
    9P9999W99999
    99999WPp9999
    99999WPp99P9
    9999WPPpp999
    9W99WPPpp999
    9999PPPpp999
    99GGGGGGGGG9
    99ggggggggg9
    9999nnnnn999
    99P990n09999
    999999999999
  `,
  'play/UI_Menu_ServerTab': grid`
    iiiiiiiiiiii
    iAAAAAAAAAAi
    iaaaaaakGkGi
    i2222222222i
    iiiiiiiiiiii
    iAAAAAAAAAAi
    iaaaaaakGkYi
    i2222222222i
    iiiiiiiiiiii
    iAAAAAAAAAAi
    iaaaaaakGkGi
    i2222222222i
  `,
  'play/import-world-icon': finish(grid`
    ............
    .....gg.....
    .....gg.....
    .....gg.....
    ..gggggggg..
    ...gggggg...
    ....gggg....
    .nn..gg..nn.
    .nn......nn.
    .nnnnnnnnnn.
    .nnnnnnnnnn.
    ............
  `),
  ...inTwoSizes('play/no-worlds-yet-art', 224, 96, noWorlds),
}
