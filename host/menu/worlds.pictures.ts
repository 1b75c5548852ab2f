/*
 * Draws the three preview pictures of worlds in code, each from back to front: a sky, things in
 * the distance, then land with objects standing on it. Every step takes the picture so far and
 * returns one with more on it, so the nesting of calls is the order of painting. Shapes are made
 * of letters, either computed cell by cell or written out as a grid, and the results are enlarged
 * only at the very end.
 */
import {
  bush,
  cloud,
  cloudBank,
  cottage,
  enlarge,
  eveningCloud,
  finish,
  fir,
  grid,
  house,
  land,
  mirror,
  moon,
  oak,
  paint,
  pine,
  placeAll,
  silhouette,
  sky,
  stars,
  stone,
  sun,
  water,
  type Picture,
} from '@build/pictures'

/**
 * All positions below count in these small cells, before enlarging. The shape is 16 to 9.
 */
const WIDTH = 128
const HEIGHT = 72

// ---------------------------------------------------------------- Mossy Vale

const valleySky = placeAll(sky(WIDTH, HEIGHT, 'day'), [
  [sun, 47, 5],
  [cloudBank, -6, 7],
  [cloud, 112, 20],
])
const slopes = land(land(valleySky, { colour: 'cyan', top: 36, rise: 12, seed: 7 }), {
  colour: 'blue',
  top: 46,
  rise: 6,
  seed: 1,
  things: [-54, -44, -8, 4, 30, 58].map((distance) => [silhouette(pine, '8'), distance]),
})
const vale = land(slopes, {
  colour: 'green',
  top: 58,
  rise: 2,
  seed: 4,
  things: [
    [cottage, 24],
    [oak, -40],
    [bush, -14],
    [stone, 56],
  ],
})

// ---------------------------------------------------------------- One Heart Only

const mesa = (width: number, height: number): Picture =>
  paint(width, height, (x, y) => {
    // Three steps, widest at the foot: at 40 by 40, rows 0 to 13 are 28 cells wide, rows 14 to 23
    // are 34, and the rest are the full 40.
    const inset = y < height / 3 ? 6 : y < height * 0.6 ? 3 : 0
    if (x < inset || x >= width - inset) return '.'
    const layer = y % 7 === 5 ? '4' : y % 7 === 0 ? 'O' : 'o'
    // The edges go over the layers: two columns of 'O' on the left and four of '5' on the right.
    return x - inset < 2 ? 'O' : width - inset - x < 5 ? '5' : layer
  })

const cactus = finish(grid`
  ..............
  .....gggg.....
  .....gggg.....
  .....gggg..gg.
  .gg..gggg..gg.
  .gg..gggg..gg.
  .gg..gggggggg.
  .gggggggggggg.
  .gggggggg.....
  .....gggg.....
  .....gggg.....
  .....gggg.....
  .....gggg.....
  .....gggg.....
  ..............
`)

const redrock = land(
  placeAll(sky(WIDTH, HEIGHT, 'evening'), [
    [eveningCloud, 70, 8],
    [mesa(40, 40), -6, 24],
    [mesa(26, 26), 44, 36],
    [mesa(34, 44), 88, 18],
  ]),
  {
    colour: 'sand',
    top: 59,
    rise: 4,
    seed: 3,
    things: [
      [cactus, -28],
      [cactus, 46],
      [stone, 4],
    ],
  },
)

// ---------------------------------------------------------------- Old Harbour

const lighthouse = finish(
  paint(18, 46, (x, y) => {
    // Eighteen columns have their middle between 8 and 9, so both are 0.5 away and the tower comes
    // out symmetrical.
    const across = Math.abs(x - 8.5)
    if (y < 1 || y > 44) return '.'
    // The roof widens by a cell on each side per row, from 4 cells in row 1 to 10 in row 4.
    if (y < 5) return across < y + 1 ? 'r' : '.'
    if (y < 12) return across < 4 ? (across < 3 ? 'y' : 'k') : '.'
    if (y < 14) return across < 7 ? 'k' : '.'
    // The tower grows from 10 cells at row 14 to 14 at row 44. Its stripes are eight rows high:
    // white from 14, red from 22, white from 30, red from 38.
    return across < 4 + y / 14 ? (Math.floor((y - 14) / 8) % 2 ? 'r' : 'w') : '.'
  }),
)

const ship = finish(grid`
  ......................................
  ..................nn..................
  ..................nnrrrr..............
  ..................nnrrrr..............
  .........wwwwwwww.nn..................
  ........wwwwwwwww.nn.wwwwwwww.........
  .......wwwwwwwwww.nn.wwwwwwwwww.......
  ......wwwwwwwwwww.nn.wwwwwwwwwww......
  .....wwwwwwwwwwww.nn.wwwwwwwwwwww.....
  .....wwwwwwwwwwww.nn.wwwwwwwwwwww.....
  .....wwwwwwwwwwww.nn.wwwwwwwwwww......
  ......wwwwwwwwwww.nn.wwwwwwwwww.......
  ..................nn..................
  .nnnn.............nn............nnnnn.
  .nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn.
  ..nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn..
  ..nnnnyynnnnyynnnnyynnnnyynnnnyynnnn..
  ...nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn...
  ....nnnnnnnnnnnnnnnnnnnnnnnnnnnnnn....
  ......................................
`)

const bay = water(
  land(
    placeAll(sky(WIDTH, HEIGHT, 'night'), [
      [stars(WIDTH, 40), 0, 0],
      [moon, 20, 6],
    ]),
    {
      colour: 'night',
      top: 44,
      rise: 5,
      seed: 5,
      things: [-50, -26, 2, 50].map((distance) => [house, distance]),
    },
  ),
  49,
  'night',
)
/**
 * The ship is placed after the water and before the shore, so it covers the one and is covered by
 * the other. From row 38 its 20 rows reach across the waterline at 49.
 */
const harbour = land(placeAll(bay, [[mirror(ship), 26, 38]]), {
  colour: 'coal',
  top: 66,
  rise: 4,
  seed: 4,
  things: [
    [lighthouse, 46],
    [fir, -56],
  ],
})

export default {
  'images/vale': enlarge(vale, 4),
  'images/redrock': enlarge(redrock, 4),
  'images/harbour': enlarge(harbour, 4),
}
