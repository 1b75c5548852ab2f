import { cloud, house, land, place, sky, tree, type Picture } from '@build/pictures'

type Thing = [thing: Picture, left: number, top: number]
const put = (picture: Picture, things: Thing[]) =>
  things.reduce((picture, [thing, left, top]) => place(picture, thing, left, top), picture)

const clouds = put(sky(192, 108, 'day'), [
  [cloud, 24, 14],
  [cloud, 128, 22],
])
const hills = land(clouds, { colour: 'cyan', top: 58, rise: 10, seed: 2 })
const woods = put(land(hills, { colour: 'blue', top: 70, rise: 6, seed: 5 }), [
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
