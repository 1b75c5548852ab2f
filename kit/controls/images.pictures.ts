/*
 * Builds the kit's pictures in code: a landscape, and a flame as a strip of frames.
 */
import { grid, house, land, place, sky, strip, tree } from '@build/pictures'

/**
 * Read from the inside out: sky, blue land, green land, then the house and last the tree, each
 * laid over what came before.
 */
const scene = place(
  place(
    land(land(sky(96, 54, 'day'), { colour: 'blue', top: 30, rise: 8 }), {
      colour: 'green',
      top: 40,
      rise: 4,
      seed: 4,
    }),
    house,
    52,
    28,
  ),
  tree,
  20,
  30,
)

const flames = [
  grid`
    ............
    .....r......
    .....rr.....
    ....roor....
    ...rooorr...
    ...rooyor...
    ..rooyyoor..
    ..rooyyoor..
    ..rroyyorr..
    ...rrrrrr...
    ..nnnnnnnn..
    .nn0nn0nnnn.
  `,
  grid`
    ............
    ............
    ......r.....
    ....r.rr....
    ...rrrorr...
    ...rooyor...
    ..rooyyoor..
    ..royyyoor..
    ..rroyyorr..
    ...rrrrrr...
    ..nnnnnnnn..
    .nn0nn0nnnn.
  `,
]

/**
 * Four frames from two drawings: the third is the first with each row reversed, and the second is
 * used twice.
 */
export default {
  'images/scene': scene,
  'images/flame': strip([
    flames[0],
    flames[1],
    flames[0].map((row) => [...row].reverse().join('')),
    flames[1],
  ]),
}
