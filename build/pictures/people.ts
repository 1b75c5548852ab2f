import {
  finish,
  grid,
  light,
  mirror,
  outline,
  place,
  placeAll,
  recolour,
  widthOf,
  type Picture,
} from './draw'
import type { Colour } from './palette'

type Arm = 'down' | 'out' | 'half up' | 'up'

export interface Player {
  clothes?: Colour
  trousers?: Colour
  hair?: Colour
  skin?: Colour
  /** What the arms do, each at its side of the picture. */
  left?: Arm
  right?: Arm
  eyes?: keyof typeof EYES
  /** Three pixels shorter, with a head as large as everybody's. */
  isChild?: boolean
}

const body = light(grid`
  ..................
  ....nnnnnnnnnn....
  ....nnnnnnnnnn....
  ....nnnnnnnnnn....
  ....nnffffffnn....
  ....nffffffffn....
  ....ffffffffff....
  ....ffffffffff....
  ....ffffffffff....
  ....ffffffffff....
  ....ffffffffff....
  .....bbbbbbbb.....
  .....bbbbbbbb.....
  .....bbbbbbbb.....
  .....bbbbbbbb.....
  .....bbbbbbbb.....
  .....iiiiiiii.....
  .....iiiiiiii.....
  .....iii..iii.....
  .....kkk..kkk.....
  ..................
`)

const EYES = { open: grid`#....# #....#`, closed: grid`...... +....+` }

/** Arms at the left, with the place of their upper left corner. */
const ARMS: Record<Arm, [arm: Picture, left: number, top: number]> = {
  down: [light(grid`bb bb bb bb ff`), 3, 11],
  out: [light(grid`fbbb fbbb`), 1, 11],
  'half up': [light(grid`ff.. bb.. .bb. .bbb ..bb`), 1, 8],
  up: [light(grid`ff.. ff.. bb.. bb.. bb.. bb.. bb.. bbbb .bbb`), 1, 4],
}

/** One of the people who play, as they stand in scenes: 18 by 21 pixels with its margin. */
export function player({
  clothes = 'blue',
  trousers = 'night',
  hair = 'brown',
  skin = 'skin',
  left = 'down',
  right = 'down',
  eyes = 'open',
  isChild = false,
}: Player = {}) {
  const withRightArm = mirror(placeAll(mirror(body), [ARMS[right]]))
  const whole = placeAll(withRightArm, [ARMS[left], [EYES[eyes], 6, 6], [['++'], 8, 8]])
  const drawn = isChild ? whole.filter((_, y) => y !== 12 && y !== 14 && y !== 17) : whole
  return recolour(outline(drawn), { blue: clothes, night: trousers, brown: hair, skin })
}

const emptyBubble = finish(grid`
  ..............
  ..wwwwwwwwww..
  .wwwwwwwwwwww.
  .wwwwwwwwwwww.
  .wwwwwwwwwwww.
  .wwwwwwwwwwww.
  .wwwwwwwwwwww.
  .wwwwwwwwwwww.
  ..wwwwwwwwww..
  .....www......
  .....ww.......
  ..............
`)

/** Says something with a small picture. */
export const bubble = (mark: Picture): Picture =>
  place(emptyBubble, mark, Math.floor((14 - widthOf(mark)) / 2), 5 - Math.floor(mark.length / 2))
