/*
 * Paints the preview pictures for worlds and the heart for hardcore mode. The landscape is built
 * from back to front: each layer takes the picture before it as its base, from the sky with
 * mountains over wooded hills to the lake. Both previews then add the same shore and differ in
 * what is placed on it.
 */
import {
  cloud,
  cloudBank,
  enlarge,
  finish,
  fir,
  grid,
  land,
  oak,
  paint,
  pine,
  place,
  placeAll,
  silhouette,
  sky,
  sun,
  water,
} from '@build/pictures'

const WIDTH = 128
const HEIGHT = 72

const mountains = land(
  placeAll(sky(WIDTH, HEIGHT, 'day'), [
    [sun, 92, 6],
    [cloudBank, 12, 12],
    [cloud, 62, 6],
  ]),
  { colour: 'cyan', top: 41, rise: 9, seed: 2 },
)
const woods = [-58, -46, -20, -9, 14, 40, 52]
const hills = land(mountains, {
  colour: 'blue',
  top: 48,
  rise: 2,
  seed: 4,
  things: woods.map((distance) => [silhouette(pine, '8'), distance]),
})
const lake = water(hills, 51)
const shore = { colour: 'green', top: 62, rise: 4, seed: 5 } as const

/**
 * Points down. The upload arrow is this one with its rows reversed, on a copy, because reversing
 * in place would turn both.
 */
const arrow = finish(grid`
  ...............
  .....bbbbb.....
  .....bbbbb.....
  .....bbbbb.....
  .....bbbbb.....
  .....bbbbb.....
  .....bbbbb.....
  .bbbbbbbbbbbbb.
  ..bbbbbbbbbbb..
  ...bbbbbbbbb...
  ....bbbbbbb....
  .....bbbbb.....
  ......bbb......
  .......b.......
  ...............
`)

const largeCloud = finish(
  paint(66, 36, (x, y) => {
    const isPuff = (left: number, top: number, size: number) => Math.hypot(x - left, y - top) < size
    const isDrawn = isPuff(15, 23, 11) || isPuff(32, 16, 14.5) || isPuff(50, 22, 12)
    // The rectangle fills the gaps between the three round puffs. It ends at row 33, as the two
    // outer puffs do, which gives the cloud a flat base.
    return isDrawn || (y > 22 && y < 34 && x > 12 && x < 53) ? 'w' : '.'
  }),
)

export default {
  // The game's pictures of worlds are scaled smoothly, so these get pixels that stay sharp in it.
  'worlds/world-preview-default': enlarge(
    land(lake, {
      ...shore,
      things: [
        [oak, -40],
        [fir, 46],
      ],
    }),
    4,
  ),
  'worlds/cloud-sync-default': enlarge(
    placeAll(land(lake, shore), [
      [largeCloud, 31, 10],
      [arrow, 45, 34],
      [[...arrow].reverse(), 67, 34],
    ]),
    4,
  ),
  'worlds/hardcore-heart': place(
    finish(grid`
      ..............
      ..rrrr..rrrr..
      .rrrrrrrrrrrr.
      .rrrrrrrrrrrr.
      .rrrrrrrrrrrr.
      .rrrrrrrrrrrr.
      .rrrrrrrrrrrr.
      ..rrrrrrrrrr..
      ...rrrrrrrr...
      ....rrrrrr....
      .....rrrr.....
      ......rr......
      ..............
    `),
    grid`
      #....#
      ##..##
      ##..##
      ......
      .####.
    `,
    4,
    4,
  ),
}
