/*
 * Builds the picture from back to front, each step drawing on the result of the one before: sky,
 * clouds, two hills, a house with trees, and the nearest land.
 */
import { cloud, placeAll, house, land, sky, tree } from '@build/pictures'

const clouds = placeAll(sky(192, 108, 'day'), [
  [cloud, 24, 14],
  [cloud, 128, 22],
])
const hills = land(clouds, { colour: 'cyan', top: 58, rise: 10, seed: 2 })
const woods = placeAll(land(hills, { colour: 'blue', top: 70, rise: 6, seed: 5 }), [
  [house, 138, 69],
  [tree, 20, 76],
  [tree, 38, 78],
  [tree, 96, 77],
  [tree, 172, 76],
])

export default {
  // The nearest hill hides where the things before it stand.
  'images/world': land(woods, { colour: 'green', top: 86, rise: 4, seed: 1 }),
}
