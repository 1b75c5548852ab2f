/*
 * Draws the pictures of servers: three wide scenes, a small cut from each of them for the list,
 * and three square scenes for what goes on there. Small things such as lantern, boat and cart are
 * drawn once and placed in several scenes. As elsewhere, later entries of a list cover earlier
 * ones, so backgrounds come first.
 */
import {
  cloud,
  cloudBank,
  cottage,
  enlarge,
  finish,
  fir,
  grid,
  house,
  land,
  meadow,
  moon,
  paint,
  pine,
  placeAll,
  player,
  sky,
  stand,
  stars,
  stone,
  sun,
  tree,
  water,
  type Picture,
} from '@build/pictures'

const lantern = finish(grid`
  ........
  ...kk...
  ..oooo..
  .oyYYyo.
  .oyYYyo.
  ..oooo..
  ...kk...
  ........
`)
const boat = finish(grid`
  ..................
  ........nw........
  ........nwww......
  ........nwwwww....
  ........nwwwwww...
  ........n.........
  .nnnnnnnnnnnnnnnn.
  ..nnnnnnnnnnnnnn..
  ...nnnnnnnnnnnn...
  ..................
`)
const cart = finish(grid`
  ................
  ....oo.ooo.oo...
  ...oooooooooooo.
  .aaaaaaaaaaaaaa.
  .aaaaaaaaaaaaaa.
  ..aaaaaaaaaaaa..
  ..aaaaaaaaaaaa..
  ...kk......kk...
  ...kk......kk...
  ................
`)
/** Land that hangs in the air, with grass above and rock below. */
const isle = (width: number, things: readonly (readonly [Picture, number])[] = []): Picture => {
  // An isle with the width 56 gets round(22.4) = 22 rows of ground.
  const height = Math.round(width * 0.4)
  // Rows kept free above the ground for the tallest thing. The 0 is there for an isle without
  // things, where the maximum of nothing would be -Infinity.
  const above = Math.max(0, ...things.map(([thing]) => thing.length)) - 1
  const rock = finish(
    paint(width, height + above + 2, (x, y) => {
      // Counts from the ground: 1 is the first row of grass, and 0 or less is the air in which
      // things stand.
      const depth = y - above
      // The rock narrows slowly at first and then ever faster, as the depth is squared. Halfway
      // down it still has three quarters of its width, and at the full depth nothing is left.
      const isRock = Math.abs(x - (width - 1) / 2) < (width / 2 - 1) * (1 - (depth / height) ** 2)
      return depth < 1 || depth > height || !isRock ? '.' : depth < 4 ? 'g' : 'n'
    }),
  )
  // Puts the last row of each thing on the first row of grass, whatever its height. A thing of 20
  // rows under a tallest one of 24 starts at row 23 + 2 - 20 = 5.
  return placeAll(
    rock,
    things.map(([thing, left]) => [thing, left, above + 2 - thing.length]),
  )
}

const WIDTH = 160
const HEIGHT = 48

/**
 * Shore and sky are done before water gets them; lanterns and boats come after. The lanterns hang
 * at uneven heights that stay the same in each build, at rows 8, 15, 13, 11, 9 and 16. Every third
 * building place has a pine instead of a house.
 */
const harbour = placeAll(
  water(
    land(
      placeAll(sky(WIDTH, HEIGHT, 'night'), [
        [stars(WIDTH, 26), 0, 0],
        [moon, 132, 4],
      ]),
      {
        ...{ colour: 'green', top: 32, rise: 1 },
        things: [-70, -46, -20, 8, 34, 62].map((distance, i) => [i % 3 ? house : pine, distance]),
      },
    ),
    36,
    'night',
  ),
  [
    ...[10, 38, 66, 92, 118, 144].map((left, i): [Picture, number, number] => [
      lantern,
      left,
      8 + ((i * 7) % 9),
    ]),
    [boat, 52, 33],
    [boat, 112, 36],
  ],
)

const canyon = stand(
  land(
    land(sky(WIDTH, HEIGHT, 'evening'), { colour: 'red', top: 26, rise: 12, seed: 3, step: 12 }),
    {
      ...{ colour: 'orange', top: 38, rise: 2, seed: 1 },
    },
  ),
  [
    [cart, -8],
    [cart, 10],
    [player({ clothes: 'cyan', right: 'out' }), -26],
    [stone, 44],
    [stone, -64],
  ],
)

/**
 * The sky is made 30 rows higher than needed and cut off below, so only its upper part is seen, as
 * from high up.
 */
const isles = placeAll(sky(WIDTH, HEIGHT + 30, 'day').slice(0, HEIGHT), [
  [sun, 12, 4],
  [cloudBank, 30, 36],
  [cloud, 140, 6],
  [isle(34, [[tree, 10]]), 22, 12],
  [
    isle(56, [
      [house, 8],
      [pine, 34],
    ]),
    64,
    6,
  ],
  [isle(26, [[pine, 6]]), 126, 20],
])

/**
 * This scene and the next two are square, 48 by 48, unlike the wide ones.
 */
const market = stand(meadow(48, 48, 'night'), [
  [cottage, 6],
  [player({ clothes: 'red', right: 'up' }), -14],
  [lantern, -10, 26],
  [lantern, 14, 32],
])
const race = placeAll(water(sky(48, 48, 'day'), 26), [
  [sun, 4, 4],
  [boat, 2, 20],
  [boat, 26, 28],
  [cloud, 30, 8],
])
const carts = stand(land(sky(48, 48, 'evening'), { colour: 'orange', top: 38, rise: 1 }), [
  [fir, 14],
  [cart, -8],
])

/** The middle of a scene, as the square picture in the list. */
const icon = (scene: Picture, left: number, top: number) =>
  paint(20, 20, (x, y) => scene[y + top][x + left])

/**
 * The two numbers of an icon are the left and top corner of its 20 by 20 letters. They can be 140
 * and 28 at most, since a row beyond the scene would fail on reading. The one for the harbour, 51
 * and 24, just holds the first boat, which lies at 52 and 33.
 */
export default {
  'images/servers/lantern-harbour': enlarge(harbour, 5),
  'images/servers/lantern-harbour-icon': icon(harbour, 51, 24),
  'images/servers/copper-canyon': enlarge(canyon, 5),
  'images/servers/copper-canyon-icon': icon(canyon, 63, 25),
  'images/servers/drifting-isles': enlarge(isles, 5),
  'images/servers/drifting-isles-icon': icon(isles, 71, 4),
  'images/servers/market': enlarge(market, 4),
  'images/servers/race': enlarge(race, 4),
  'images/servers/carts': enlarge(carts, 4),
}
