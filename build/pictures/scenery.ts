import { blend, finish, grid, letterAt, paint, widthOf, type Picture } from './draw'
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
  evening: '9pPO',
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
}

/** Lays land with a stepped edge over a picture. */
export function land(picture: Picture, { colour, top, rise, seed = 0, step = 4 }: Land): Picture {
  const [highlight, body, shade] = tones(colour)
  const edgeAt = (column: number) => {
    const wave = 0.6 * Math.sin(column * 0.35 + seed) + 0.4 * Math.sin(column * 0.13 + seed * 2.7)
    return Math.round((top - wave * rise) / (step / 2)) * (step / 2)
  }
  return paint(widthOf(picture), picture.length, (x, y) => {
    const depth = y - edgeAt(Math.floor(x / step))
    if (depth < 0) return letterAt(picture, x, y)
    return depth < 1 ? highlight : blend(body + shade, depth / (picture.length - top), x, y)
  })
}

export const cloud = grid`
  ...WWWWWW....
  .WWWWWWWWWWW.
  WWWWWWWWWWWWW
  .wwwwwwwwww..
`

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
