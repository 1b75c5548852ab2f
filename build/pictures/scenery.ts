import {
  blend,
  finish,
  grid,
  letterAt,
  light,
  outline,
  paint,
  placeAll,
  recolour,
  widthOf,
  type Picture,
} from './draw'
import { tones, type Colour } from './palette'

/**
 * Parts of landscapes. Begin with a sky, lay land over it from the farthest hills to the nearest,
 * and place things upon it:
 *
 *     const far = land(sky(128, 72, 'day'), { colour: 'blue', top: 38, rise: 12 })
 *     const near = land(far, { colour: 'green', top: 52, rise: 5, seed: 4 })
 *     place(near, house, 70, 41)
 */

/** From above to the horizon. */
const SKIES = {
  day: 'BcCW',
  evening: '9pPROY',
  night: '~iI',
  cave: '3k',
} as const

export const sky = (width: number, height: number, time: keyof typeof SKIES): Picture =>
  paint(width, height, (x, y) => blend(SKIES[time], y / (height * 0.8), x, y))

export interface Land {
  colour: Colour
  /** The middle height of its upper edge, counted from above. */
  top: number
  /** How far the edge goes up and down from there. */
  rise: number
  /** Another number gives another line of hills. */
  seed?: number
  /** How wide a step is: the worlds of the game are made of blocks. */
  step?: number
  /** What stands on its edge, each with the distance from the middle of the picture. */
  things?: readonly (readonly [thing: Picture, distance: number])[]
}

/** Lays land with a stepped edge over a picture. */
export function land(picture: Picture, hills: Land): Picture {
  const { colour, top, step = 4, things = [] } = hills
  const [highlight, body, shade] = tones(colour)
  const middle = widthOf(picture) / 2
  const behind = placeAll(
    picture,
    things.map(([thing, distance]) => {
      const edge = edgeAt(hills, Math.floor((middle + distance) / step))
      return [thing, Math.round(middle + distance - widthOf(thing) / 2), edge + 3 - thing.length]
    }),
  )
  const edges = Array.from(picture[0], (_, x) => edgeAt(hills, Math.floor(x / step)))
  return paint(widthOf(picture), picture.length, (x, y) => {
    const depth = y - edges[x]
    if (depth < 0) return letterAt(behind, x, y)
    return depth < 1 ? highlight : blend(body + shade, depth / (picture.length - top), x, y)
  })
}

function edgeAt({ top, rise, seed = 0, step = 4 }: Land, column: number) {
  const wave = 0.6 * Math.sin(column * 0.35 + seed) + 0.4 * Math.sin(column * 0.13 + seed * 2.7)
  return Math.round((top - wave * rise) / (step / 2)) * (step / 2)
}

export const cloud = grid`
  ...WWWWWW....
  .WWWWWWWWWWW.
  WWWWWWWWWWWWW
  .wwwwwwwwww..
`

export const cloudBank = grid`
  ..........WWWWWW..............
  .......WWWWWWWWWWWW...........
  ..WWWWWWWWWWWWWWWWWWWWWW......
  .WWWWWWWWWWWWWWWWWWWWWWWWWWWW.
  WWWWWWWWWWWWWWWWWWWWWWWWWWWWWW
  ..wwwwwwwwwwwwwwwwwwwwwwwwww..
  ......wwwwwwwwwwwwww..........
`

export const eveningCloud = recolour(cloudBank, { white: 'purple' })

export const tree = finish(grid`
  ............
  ...gggggg...
  ..gggggggg..
  .gggggggggg.
  .gggggggggg.
  .gggggggggg.
  ..gggggggg..
  .....nn.....
  .....nn.....
  .....nn.....
  .....nn.....
  ............
`)

export const house = finish(grid`
  ....................
  .........rr.........
  .......rrrrrr.......
  .....rrrrrrrrrr.....
  ...rrrrrrrrrrrrrr...
  .rrrrrrrrrrrrrrrrrr.
  ..nnnnnnnnnnnnnnnn..
  ..nnyynnnnnnnnyynn..
  ..nnyynnn00nnnyynn..
  ..nnnnnnn00nnnnnnn..
  ..nnnnnnn00nnnnnnn..
  ..nnnnnnn00nnnnnnn..
  ....................
`)

export const pine = finish(grid`
  ..............
  ......gg......
  .....gggg.....
  ....gggggg....
  .....gggg.....
  ....gggggg....
  ...gggggggg...
  ..gggggggggg..
  ....gggggg....
  ...gggggggg...
  ..gggggggggg..
  .gggggggggggg.
  ......nn......
  ......nn......
  ..............
`)

export const bush = finish(grid`
  ..............
  ....gggg......
  ..gggggggggg..
  .gggggggggggg.
  .gggggggggggg.
  ..............
`)

export const stone = finish(grid`
  ............
  ....aaaa....
  ..aaaaaaaa..
  .aaaaaaaaaa.
  .aaaaaaaaaa.
  ............
`)

export const tuft = grid`
  G...G
  .G.G.
`

export const flower = grid`
  .R.
  RYR
  .R.
  .7.
`

export const sun = paint(17, 17, (x, y) => (Math.hypot(x - 8, y - 8) < 8.5 ? 'Y' : '.'))

export const moon = paint(13, 13, (x, y) => {
  if (Math.hypot(x - 6, y - 6) > 6.4) return '.'
  return Math.hypot(x - 4, y - 5) < 1.5 || Math.hypot(x - 8, y - 9) < 1.2 ? 's' : 'S'
})

/** Stars to lay over a night sky, before the land. */
export const stars = (width: number, height: number): Picture =>
  paint(width, height, (x, y) => {
    const chance = (x * 7919 + y * 104729 + x * y * 31) % 257
    return chance === 0 ? 'W' : chance < 2 ? 'A' : '.'
  })

const WATERS = { day: ['C', 'cb'], night: ['b', '8~'] } as const

/** Still water with the light on its waves, from a height down to the next land. */
export const water = (
  picture: Picture,
  top: number,
  time: keyof typeof WATERS = 'day',
): Picture => {
  const [waves, depths] = WATERS[time]
  return paint(widthOf(picture), picture.length, (x, y) => {
    const depth = y - top
    if (depth < 0) return letterAt(picture, x, y)
    const isWave = depth % 3 === 1 && (x * 5 + depth * 29) % 37 < 6
    return isWave ? waves : blend(depths, depth / (picture.length - top), x, y)
  })
}

/** A ball of leaves. Several of them, each lit by itself, make a crown. */
const leaves = (width: number, height: number): Picture =>
  light(
    paint(width, height, (x, y) =>
      Math.hypot(((x + 0.5) / width) * 2 - 1, ((y + 0.5) / height) * 2 - 1) < 1 ? 'g' : '.',
    ),
  )

const nothing = (width: number, height: number) => paint(width, height, () => '.')

const trunk = light(paint(6, 18, () => 'n'))

/** Beside people: a tree that somebody could stand under. */
export const oak = outline(
  placeAll(nothing(34, 40), [
    [trunk, 14, 21],
    [leaves(16, 12), 1, 13],
    [leaves(16, 12), 17, 12],
    [leaves(20, 15), 7, 1],
    [leaves(15, 10), 4, 8],
    [leaves(15, 10), 15, 9],
    [leaves(18, 10), 8, 15],
  ]),
)

export const fir = outline(
  placeAll(nothing(26, 44), [
    [trunk, 10, 25],
    ...[3, 2, 1, 0].map((tier): [Picture, number, number] => [
      light(
        paint(12 + tier * 4, 14, (x, y) =>
          Math.abs(x + 0.5 - (6 + tier * 2)) * 14 < (y + 2) * (5.5 + tier * 2) ? 'g' : '.',
        ),
      ),
      7 - tier * 2,
      1 + tier * 8,
    ]),
  ]),
)

const roof = light(
  paint(46, 16, (x, y) =>
    Math.abs(x - 22.5) > 13 + Math.floor(y / 2) * 1.3 ? '.' : y % 4 === 3 ? '4' : 'r',
  ),
)
const wall = paint(38, 22, (x, y) => (x === 0 || y === 0 ? 'N' : x % 6 === 5 || y > 20 ? '0' : 'n'))
const lamplight = grid`
  00000000
  0yy00yy0
  0yy00yy0
  0yy00yy0
  00000000
  0yy00yy0
  0yy00yy0
  00000000
`
const door = grid`
  000000000000
  0YYYYYYYYYY0
  0YyyyyyyyyY0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
  0Yyyyyyyyyy0
`

/** Beside people: a house that somebody could enter. Light falls through its open door. */
export const cottage = outline(
  placeAll(nothing(48, 42), [
    [light(paint(6, 9, () => 'a')), 33, 1],
    [wall, 5, 19],
    [roof, 1, 4],
    [lamplight, 9, 25],
    [door, 26, 25],
  ]),
)
