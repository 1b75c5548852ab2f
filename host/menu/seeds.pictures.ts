/*
 * Draws six landscapes and exports them, enlarged by 4, under the paths of the pictures for seeds.
 * Each one is built from back to front: a sky, then water or one or more layers of land, then the
 * things that stand there. The innermost call is thus the farthest layer, and each later one
 * covers part of what it gets. Shapes that follow a formula are painted letter by letter, the
 * others are drawn as grids.
 */
import {
  blend,
  cloud,
  cloudBank,
  cottage,
  enlarge,
  finish,
  fir,
  grid,
  land,
  moon,
  oak,
  paint,
  pine,
  placeAll,
  recolour,
  silhouette,
  sky,
  stars,
  sun,
  water,
  type Picture,
} from '@build/pictures'

/**
 * The formulas of the cave count in these letters, so another size asks for other numbers there.
 */
const WIDTH = 128
const HEIGHT = 72

const palm = finish(grid`
  ..........................
  .....ggggg......ggggg.....
  ...gggggggg...ggggggggg...
  ..ggggggggggggggggggggggg.
  .gggg...gggggggggg...gggg.
  .ggg..ggggggnngggggg..ggg.
  .gg..gggg...nn..gggg...g..
  .....ggg....nnn...ggg.....
  .....gg......nn....gg.....
  .............nn...........
  .............nnn..........
  ..............nn..........
  ..............nn..........
  ..............nn..........
  ..............nnn.........
  ...............nn.........
  ...............nn.........
  ...............nn.........
  ...............nn.........
  ..............nnnn........
  ..........................
`)

/** Rises out of water, highest in its middle. */
const island = (width: number, height: number): Picture =>
  finish(
    paint(width, height + 2, (x, y) => {
      // The first filled row lies below this edge. At both ends the sine is 0 and the edge equals
      // the height, so nothing is filled; in the middle it is 0. An island with the height 5 thus
      // fills rows 1 to 4 at its highest point.
      const edge = height - Math.round(height * Math.sin((Math.PI * x) / (width - 1)))
      return x > 0 && x < width - 1 && y > edge && y < height ? 's' : '.'
    }),
  )

/**
 * The far island and its pine come first, then the near island, then the palms on it.
 */
const islands = placeAll(
  water(
    placeAll(sky(WIDTH, HEIGHT, 'day'), [
      [sun, 14, 5],
      [cloudBank, 58, 9],
      [cloud, 42, 4],
    ]),
    40,
  ),
  [
    [island(34, 5), 88, 38],
    [silhouette(pine, '7'), 98, 26],
    [island(78, 9), 14, 53],
    [palm, 24, 35],
    [palm, 46, 36],
  ],
)

const snowyFir = recolour(fir, { green: 'white' })
/**
 * Three layers with their tops at 34, 46 and 60, from far to near. Things belong to the layer they
 * are given to, so a nearer layer can cover their feet.
 */
const snow = land(
  land(
    land(placeAll(sky(WIDTH, HEIGHT, 'day'), [[cloud, 20, 6]]), {
      colour: 'cyan',
      top: 34,
      rise: 16,
      seed: 6,
    }),
    {
      colour: 'ash',
      top: 46,
      rise: 4,
      seed: 2,
      things: [[recolour(pine, { green: 'white' }), -20]],
    },
  ),
  {
    colour: 'white',
    top: 60,
    rise: 4,
    seed: 5,
    things: [
      [snowyFir, -48],
      [cottage, 2],
      [snowyFir, 42],
    ],
  },
)

/**
 * The checks go from outside to inside: air and crater, glow, lava, then rock. Lava has to be
 * asked for before rock, which takes everything that is left.
 */
const mountain = paint(90, 50, (x, y) => {
  const toMiddle = Math.abs(x - 44.5)
  const edge = 8 + y * 0.78
  // The second half cuts the crater, twelve letters wide (39 to 50) and three rows deep, out of
  // the top.
  if (toMiddle > edge || (y < 3 && toMiddle < 6)) return '.'
  // The glow narrows like a funnel: 14 letters in row 3, 10 in row 5.
  if (y < 6 && toMiddle < 10 - y) return 'Y'
  // The stream swings by 3 to either side and drifts to the right by one letter in 12 rows. It
  // gets thinner on its way down, from 3.3 to each side in row 6 to 1.15 in the last row.
  const toLava = Math.abs(x - 44 - 3 * Math.sin(y / 5) - y / 12)
  if (toLava < 3.6 - y / 20) return toLava < 1.2 ? 'Y' : 'o'
  // A bright line of about three letters runs down the left side. From there the share for blend
  // rises to the right: 0 at x = 33, 0.2 at 45, 0.8 at 81.
  return x < 45 - edge + 3 ? 'K' : blend('k3', 0.2 + (x - 45) / 60, x, y)
})
const volcano = land(
  placeAll(sky(WIDTH, HEIGHT, 'evening'), [
    [recolour(cloudBank, { white: 'coal' }), 44, 4],
    [recolour(cloudBank, { white: 'coal' }), 56, 9],
    [mountain, 20, 18],
  ]),
  { colour: 'coal', top: 63, rise: 3, seed: 2, things: [[silhouette(pine, '3'), -52]] },
)

const autumn = land(
  land(placeAll(sky(WIDTH, HEIGHT, 'day'), [[cloudBank, 50, 6]]), {
    colour: 'orange',
    top: 44,
    rise: 6,
    seed: 1,
    things: [-40, -12, 20, 50].map((distance) => [silhouette(pine, '5'), distance]),
  }),
  {
    colour: 'green',
    top: 60,
    rise: 3,
    seed: 4,
    things: [
      [recolour(oak, { green: 'red' }), -42],
      [recolour(oak, { green: 'yellow' }), -8],
      [recolour(oak, { green: 'orange' }), 36],
    ],
  },
)

/**
 * With 34 by 40 the cap is round(15.3) = 15 rows high and the stem goes from row 16 to 38.
 */
const mushroom = (width: number, height: number, cap: string): Picture => {
  const capHeight = Math.round(width * 0.45)
  return finish(
    paint(width, height, (x, y) => {
      // Runs from -1 to 1 over the width, measured at the middle of a letter so that both halves
      // are alike. The stem takes less than 0.2 to each side, which is columns 14 to 19 at a width
      // of 34.
      const across = (x + 0.5) / (width / 2) - 1
      if (y < 1 || y > height - 2 || x < 1 || x > width - 2) return '.'
      if (y > capHeight) return Math.abs(across) < 0.2 ? 's' : '.'
      if (Math.hypot(across, 1 - y / capHeight) > 1) return '.'
      // Spots are three letters wide and three rows high, 11 columns and 6 rows apart. Each row
      // moves them two letters to the left, which makes them slant.
      return (x + y * 2) % 11 < 3 && y % 6 > 2 ? 'w' : cap
    }),
  )
}
const mushrooms = land(
  land(
    placeAll(sky(WIDTH, HEIGHT, 'night'), [
      [stars(WIDTH, 40), 0, 0],
      [moon, 100, 6],
    ]),
    { colour: 'purple', top: 48, rise: 5, seed: 3 },
  ),
  {
    colour: 'purple',
    top: 62,
    rise: 3,
    seed: 6,
    things: [
      [mushroom(34, 40, 'r'), -34],
      [mushroom(26, 26, 'c'), -4],
      [mushroom(42, 50, 'r'), 34],
    ],
  },
)

/** Hangs from above and stands below, with light in between. */
const cave = paint(WIDTH, HEIGHT, (x, y) => {
  // The roof stays between 8 and 25 and the floor between 52 and 63, so they can't meet and there
  // is light in every column.
  const roof = 14 + 6 * Math.sin(x / 9) + 5 * Math.abs(Math.sin(x / 3.1))
  const floor = 60 - 3 * Math.sin(x / 11) - 5 * Math.abs(Math.sin(x / 4.3 + 1))
  if (y < roof) return y > roof - 2 ? 'K' : blend('3k', y / 20, x, y)
  if (y > floor) return y < floor + 2 ? 'A' : blend('k3', (y - floor) / 16, x, y)
  // The share is 1.2 at the point 70, 40 and falls with the distance from it, faster upwards and
  // downwards than sideways. At the left side in row 40 it is down to about 0.07.
  return blend('~8bc', 1.2 - Math.hypot(x - 70, (y - 40) * 1.6) / 62, x, y)
})
const crystal = finish(grid`
  ............
  .....cc.....
  .....ccc....
  ....cccc....
  ....ccccc...
  ....ccccc...
  .cc.ccccc...
  .cccccccc.c.
  .ccccccccccc
  ..cccccccccc
  ..ccccccccc.
  ............
`)
/**
 * The last crystal hangs from the roof, upside down. It is reversed as a copy, because reverse
 * works in place and would turn the first crystal over too.
 */
const hollow = placeAll(cave, [
  [crystal, 22, 46],
  [recolour(crystal, { cyan: 'purple' }), 84, 48],
  [[...crystal].reverse(), 52, 14],
])

/**
 * These keys become file names, by which the list of seeds finds its pictures.
 */
const pictures = { islands, snow, volcano, autumn, mushrooms, hollow }

export default Object.fromEntries(
  Object.entries(pictures).map(([name, picture]) => [`images/seeds/${name}`, enlarge(picture, 4)]),
)
