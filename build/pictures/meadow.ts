import { paint, placeAll, recolour, silhouette, widthOf, type Picture } from './draw'
import { tones, type Colour } from './palette'
import {
  cloud,
  cloudBank,
  eveningCloud,
  flower,
  house,
  land,
  moon,
  pine,
  sky,
  stars,
  sun,
  tree,
  tuft,
} from './scenery'

/**
 * Where most scenes play: a meadow in front of hills, a village and mountains. People and what they
 * deal with stand on it, as large as `player`, `oak` and `cottage`:
 *
 *     stand(meadow(256, 96, 'day'), [[oak, -80], [player(), 0]])
 */
export function meadow(width: number, height: number, time: keyof typeof TIMES): Picture {
  const { far, near, heaven } = TIMES[time]
  const mountains = land(heaven(width, height), {
    colour: far,
    top: height * 0.55,
    rise: height * 0.14,
    seed: 2,
  })
  const hills = land(mountains, {
    colour: near,
    top: height * 0.73,
    rise: height * 0.05,
    seed: 4,
    things: VILLAGE.map(([thing, distance]) => [seenFromAfar(thing, tones(near)[2]), distance]),
  })
  const ground = groundOf(hills)
  const grass = land(hills, { colour: 'green', top: ground, rise: 0 })
  const growth = Array.from({ length: Math.round(width / 13) }, (_, i) => {
    const top = ground + 3 + ((i * 5) % Math.max(1, height - ground - 5))
    return [GROWTH[i % GROWTH.length], i * 13 + ((i * 7) % 9), top] as const
  })
  return placeAll(grass, growth)
}

type Standing = readonly [thing: Picture, distance: number, above?: number]

/** Puts things on a meadow, each by its distance from the middle and, if it floats, its height. */
export const stand = (scene: Picture, things: readonly Standing[]): Picture =>
  placeAll(
    scene,
    things.map(([thing, distance, above = 0]) => [
      thing,
      Math.round((widthOf(scene) - widthOf(thing)) / 2 + distance),
      groundOf(scene) + 2 - thing.length - above,
    ]),
  )

/**
 * One scene for wide windows, and one of half its width and height for narrow ones: what stands in
 * the middle stays as large as it is, with less land around it.
 */
export const inTwoSizes = (
  name: string,
  width: number,
  height: number,
  draw: (width: number, height: number) => Picture,
) => ({ [name]: draw(width, height), [`${name}-small`]: draw(width / 2, height / 2) })

const groundOf = (scene: Picture) => Math.round(scene.length * 0.82 - 1)

const TIMES = {
  day: {
    far: 'cyan',
    near: 'blue',
    heaven: (width, height) =>
      placeAll(sky(width, height, 'day'), [
        [sun, Math.round(width * 0.06), Math.round(height * 0.08)],
        [cloudBank, Math.round(width * 0.3), Math.round(height * 0.2)],
        [cloud, Math.round(width * 0.56), Math.round(height * 0.08)],
        [cloudBank, Math.round(width * 0.8), Math.round(height * 0.16)],
      ]),
  },
  evening: {
    far: 'purple',
    near: 'night',
    heaven: (width, height) =>
      placeAll(sky(width, height, 'evening'), [
        [eveningCloud, Math.round(width * 0.1), Math.round(height * 0.14)],
        [eveningCloud, Math.round(width * 0.66), Math.round(height * 0.12)],
      ]),
  },
  night: {
    far: 'night',
    near: 'night',
    // Bright enough above the mountains that they stand out.
    heaven: (width, height) =>
      placeAll(
        paint(width, height, () => 'I'),
        [
          [sky(width, Math.round(height * 0.65), 'night'), 0, 0],
          [stars(width, Math.round(height * 0.6)), 0, 0],
          [moon, width - 30, Math.round(height * 0.1)],
        ],
      ),
  },
} satisfies Record<
  string,
  { far: Colour; near: Colour; heaven: (width: number, height: number) => Picture }
>

const GROWTH = [tuft, flower, tuft, recolour(flower, { red: 'cyan' }), tuft]

const VILLAGE = [
  [pine, -118],
  [pine, -106],
  [tree, -94],
  [house, -66],
  [pine, -48],
  [tree, -18],
  [pine, 12],
  [pine, 24],
  [house, 56],
  [tree, 74],
  [pine, 92],
  [house, 112],
] as const

/** Only shapes and lit windows are left. */
function seenFromAfar(thing: Picture, letter: string) {
  const shape = silhouette(thing, letter)
  return paint(widthOf(thing), thing.length, (x, y) =>
    'Yy6'.includes(thing[y][x]) ? 'Y' : shape[y][x],
  )
}
