/*
 * Paints eight landscapes of 128 by 72 without any player in them. Most are built from the inside
 * out: the sky is wrapped in land or water, and each further call adds a nearer layer over the
 * last. The cave has no sky and computes every cell itself. At the end the scenes are collected by
 * name and exported under a common prefix.
 */
import {
  blend,
  cloud,
  cloudBank,
  cottage,
  eveningCloud,
  finish,
  fir,
  flower,
  grid,
  land,
  meadow,
  moon,
  oak,
  paint,
  pine,
  placeAll,
  recolour,
  silhouette,
  sky,
  stand,
  stars,
  stone,
  sun,
  tuft,
  water,
} from '@build/pictures'
import { campfire } from '../campfire'

/** Places that the world has, without anybody in them: the player of the profile stands in front. */
const WIDTH = 128
const HEIGHT = 72

const village = stand(meadow(WIDTH, HEIGHT, 'day'), [
  [oak, -52],
  [cottage, -8],
  [fir, 34],
  [oak, 54],
])

const cactus = finish(grid`
  ................
  ......gggg......
  ......gggg......
  ......gggg..gg..
  .gg...gggg..gg..
  .gg...gggg..gg..
  .gg...gggg.ggg..
  .ggggggggggggg..
  ..gggggggggg....
  ......gggg......
  ......gggg......
  ......gggg......
  ......gggg......
  ......gggg......
  ................
`)
const pyramid = finish(
  paint(62, 30, (x, y) => {
    // The half width grows by 2 only on every second row, which makes steps. Row 1 is 4 cells wide
    // and row 28 is 60.
    if (y < 1 || y > 28 || Math.abs(x - 30.5) > 2 + Math.floor(y / 2) * 2) return '.'
    // Rows 3, 7, 11 and so on get another letter, as courses of stone.
    return y % 4 === 3 ? '=' : 's'
  }),
)
/**
 * The inner land with the pyramid is the far one. The sand starts lower, at row 60, and is laid
 * over it.
 */
const desert = land(
  land(placeAll(sky(WIDTH, HEIGHT, 'day'), [[sun, 98, 6]]), {
    colour: 'orange',
    top: 48,
    rise: 3,
    seed: 2,
    things: [[pyramid, -12]],
  }),
  {
    colour: 'sand',
    top: 60,
    rise: 4,
    seed: 5,
    things: [
      [cactus, -46],
      [cactus, 44],
      [stone, 24],
    ],
  },
)

/**
 * `as const` keeps 'white' as a literal type instead of widening it to string.
 */
const white = { green: 'white' } as const
const snow = land(
  land(
    land(placeAll(sky(WIDTH, HEIGHT, 'day'), [[cloudBank, 8, 8]]), {
      colour: 'cyan',
      top: 32,
      rise: 14,
      seed: 4,
    }),
    {
      colour: 'ash',
      top: 47,
      rise: 4,
      seed: 7,
      things: [-50, -34, 8, 26].map((distance) => [recolour(pine, white), distance] as const),
    },
  ),
  {
    colour: 'white',
    top: 61,
    rise: 2,
    seed: 3,
    things: [
      [cottage, 34],
      [recolour(fir, white), -4],
      [recolour(fir, white), -50],
    ],
  },
)

const crystal = finish(grid`
  ..............
  ......cc......
  .....cccc.....
  .....cccc.....
  ..c..cccc.....
  .ccc.cccc..c..
  .ccc.cccc.ccc.
  .cccccccccccc.
  ..cccccccccc..
  ..............
`)
const cave = placeAll(
  paint(WIDTH, HEIGHT, (x, y) => {
    // The roof stays between rows 5 and 24 and the floor between 54 and 62, so the two waves
    // cannot meet, whatever the column.
    const roof = 12 + 7 * Math.sin(x / 10 + 2) + 5 * Math.abs(Math.sin(x / 3.7))
    const floor = 60 - 2 * Math.sin(x / 9) - 4 * Math.abs(Math.sin(x / 5 + 1))
    // Distance to a bright spot at column 52, row 38. Rows count one and a half times, which makes
    // the glow wider than high.
    const toLight = Math.hypot(x - 52, (y - 38) * 1.5)
    if (y < roof) return blend('3k', y / 26, x, y)
    // The first two rows of the floor form a light edge, and below them the rock is blended by
    // depth.
    if (y > floor) return y < floor + 2 ? 'a' : blend('k3', (y - floor) / 14, x, y)
    return blend('Pp9~', toLight / 66, x, y)
  }),
  [
    [recolour(crystal, { cyan: 'purple' }), 12, 50],
    [crystal, 44, 52],
    [crystal, 100, 51],
    [[...recolour(crystal, { cyan: 'purple' })].reverse(), 74, 12],
  ],
)

const autumn = stand(
  land(
    land(placeAll(sky(WIDTH, HEIGHT, 'day'), [[cloud, 70, 8]]), {
      colour: 'yellow',
      top: 42,
      rise: 7,
      seed: 1,
      things: [-56, -30, 4, 30, 52].map((distance) => [silhouette(pine, '6'), distance] as const),
    }),
    { colour: 'green', top: 58, rise: 0 },
  ),
  [
    [recolour(oak, { green: 'orange' }), -42],
    [recolour(oak, { green: 'red' }), -12],
    [recolour(oak, { green: 'yellow' }), 40],
    [stone, 14],
  ],
)

const lighthouse = finish(
  paint(24, 46, (x, y) => {
    // From top to bottom: a roof that widens from 2 to 8 cells, a lamp room of 8, a gallery of 14,
    // and a tower that grows from 10 to 18.
    if (y < 1 || y > 44) return '.'
    const toMiddle = Math.abs(x - 11.5)
    if (y < 5) return toMiddle < y ? 'r' : '.'
    if (y < 11) return toMiddle < 4 ? 'y' : '.'
    if (y < 13) return toMiddle < 7 ? 'k' : '.'
    // Bands are six rows high: rows 13 to 18 are white, 19 to 24 red, and so on down.
    return toMiddle < 5 + (y - 13) / 7 ? (Math.floor((y - 13) / 6) % 2 ? 'r' : 'w') : '.'
  }),
)
/**
 * The right edge moves in by one column every three rows, so the cliff overhangs the water.
 */
const cliff = finish(
  paint(58, 18, (x, y) => (y > 0 && y < 17 && x > 0 && x < 57 - Math.floor(y / 3) ? 'a' : '.')),
)
/**
 * The lighthouse ends at row 6 + 44 = 50, which is also the first filled row of the cliff at 49 +
 * 1. Moving one means moving the other. The cliff starts at -4 to hide its left end outside the
 * picture.
 */
const harbour = placeAll(
  water(
    placeAll(sky(WIDTH, HEIGHT, 'evening'), [
      [sun, 88, 30],
      [eveningCloud, 66, 14],
      [eveningCloud, 4, 8],
    ]),
    46,
  ),
  [
    [lighthouse, 18, 6],
    [cliff, -4, 49],
  ],
)

const tent = finish(
  paint(44, 26, (x, y) => {
    const toMiddle = Math.abs(x - 21.5)
    if (y < 1 || y > 24 || toMiddle > 1 + y * 0.82) return '.'
    // The opening begins at row 10, where the limit of 0.8 first exceeds the 0.5 of the middle
    // columns, and is 12 cells wide at row 24.
    return toMiddle < (y - 8) * 0.4 ? '3' : 'o'
  }),
)
const camp = stand(meadow(WIDTH, HEIGHT, 'night'), [
  [fir, -54],
  [tent, -20],
  [campfire[0], 20],
  [fir, 52],
])

/**
 * The cap is the upper half of an ellipse, and the stalk below takes the middle fifth of the
 * width. For 40 by 46 the cap ends at row 18 and the stalk is 8 cells wide. The height must exceed
 * 45 percent of the width, or no stalk remains.
 */
const mushroom = (width: number, height: number) => {
  const capHeight = Math.round(width * 0.45)
  return finish(
    paint(width, height, (x, y) => {
      const across = (x + 0.5) / (width / 2) - 1
      if (y < 1 || y > height - 2 || x < 1 || x > width - 2) return '.'
      if (y > capHeight) return Math.abs(across) < 0.2 ? 's' : '.'
      if (Math.hypot(across, 1 - y / capHeight) > 1) return '.'
      return (x + y * 2) % 11 < 3 && y % 6 > 2 ? 'w' : 'r'
    }),
  )
}
const swamp = placeAll(
  land(
    land(
      placeAll(sky(WIDTH, HEIGHT, 'night'), [
        [stars(WIDTH, 36), 0, 0],
        [moon, 14, 6],
      ]),
      { colour: 'night', top: 44, rise: 4, seed: 6, things: [[silhouette(pine, 'i'), 10]] },
    ),
    {
      colour: 'purple',
      top: 59,
      rise: 2,
      seed: 2,
      things: [
        [mushroom(40, 46), -28],
        [mushroom(24, 24), 8],
        [mushroom(30, 34), 44],
      ],
    },
  ),
  [
    [tuft, 66, 64],
    [flower, 84, 65],
    [tuft, 112, 66],
  ],
)

/**
 * The names of these constants become part of the exported keys, `village` giving
 * `screenshots/village`, so renaming one renames its picture.
 */
const scenes = { village, desert, snow, cave, autumn, harbour, camp, swamp }

export default Object.fromEntries(
  Object.entries(scenes).map(([name, scene]) => [`screenshots/${name}`, scene]),
)
