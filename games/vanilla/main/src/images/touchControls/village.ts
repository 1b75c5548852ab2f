/*
 * Builds a small world of blocks once, when the module loads, and draws it from any camera. Boxes
 * in `solids` are spread into a map with one entry per block; `village` lets `look` ask that map
 * what stands at a place. The crate is kept out of the map and looked up by state, so the map
 * stays the same between pictures. Finished views are kept and shared.
 */
import { blend, grid, look, paint, type Block, type Camera, type Picture } from '@build/pictures'

const everywhere = (face: Picture): Block => ({ top: face, sides: face })

/** A slope that gets darker downwards, below a bright edge. */
const slope = (letters: string): Picture =>
  paint(8, 8, (x, y) => (y === 0 ? letters[0] : blend(letters.slice(1), y / 7, x, y)))

const meadow = grid`
  gggggggg
  gggggggg
  ggGGgggg
  gggggggg
  gggggggg
  gggggg7g
  gggggggg
  gggggggg
`
const GRASS: Block = { top: meadow, sides: slope('Gg7') }
const MOUNTAIN: Block = { top: ['C'], sides: slope('Cccc') }
const SAND = everywhere(grid`
  ssssssss
  sssSSsss
  ssssssss
  ssssssss
  s=ssssss
  ssssssss
  sssssSss
  ssssssss
`)
const TRUNK = everywhere(grid`
  Nnnnnnn0
  Nnn0nnn0
  Nnn0nnn0
  Nnnnnnn0
  Nnnnnnn0
  Nnnnn0n0
  Nnnnn0n0
  Nnnnnnn0
`)
const LEAVES: Block = {
  top: ['G'],
  sides: grid`
    GGGggggg
    Ggggggg7
    gggggggg
    ggggGggg
    gggggggg
    g7gggggg
    ggggggg7
    g77ggg77
  `,
}
const WALL = everywhere(grid`nnnn nnnn nnnn 0000`)
const ROOF = everywhere(grid`RRRR rrrr rrrr 4444`)
const WINDOW = everywhere(grid`
  nnnnnnnn
  nyyyyyyn
  nyYYyyyn
  nyYyyyyn
  nyyyyyyn
  nyyyyyyn
  nyyyyyyn
  nnnnnnnn
`)
const CRATE = everywhere(grid`
  66666666
  6YYYYYy6
  6Yy66yy6
  6Y6yy6y6
  6Y6yy6y6
  6Yy66yy6
  6yyyyyy6
  66666666
`)

const CRACKED = everywhere(grid`
  666#6666
  6YY#YYy6
  6Yy##6y6
  6Y6y#y66
  ##6##y6#
  6Y##66##
  6y#yyyy6
  66#66666
`)

const CRATES = { whole: CRATE, cracked: CRACKED, gone: undefined }

/**
 * Both ends belong to the span, so [4, 4] is one block thick.
 */
type Span = [first: number, last: number]
type Solid = [block: Block, x: Span, y: Span, z: Span]

const tree = (x: number, z: number): Solid[] => [
  [TRUNK, [x, x], [0, 1], [z, z]],
  [LEAVES, [x - 1, x + 1], [2, 3], [z - 1, z + 1]],
  [LEAVES, [x, x], [4, 4], [z, z]],
]

/**
 * Order matters: a later box replaces an earlier one where they meet, which is how the windows get
 * into the wall.
 */
const solids: Solid[] = [
  [MOUNTAIN, [0, 60], [0, 1], [-14, -14]],
  [MOUNTAIN, [6, 18], [2, 3], [-14, -14]],
  [MOUNTAIN, [9, 14], [4, 5], [-14, -14]],
  [MOUNTAIN, [30, 52], [2, 3], [-14, -14]],
  [MOUNTAIN, [36, 46], [4, 5], [-14, -14]],
  [GRASS, [0, 17], [0, 0], [-3, 1]],
  [GRASS, [0, 12], [1, 1], [-3, 0]],
  [GRASS, [31, 60], [0, 0], [-3, 2]],
  [GRASS, [35, 60], [1, 1], [-3, 0]],
  ...tree(8, 3),
  ...tree(14, 5),
  ...tree(33, 6),
  ...tree(39, 4),
  [WALL, [24, 28], [0, 1], [1, 4]],
  [WINDOW, [25, 25], [1, 1], [4, 4]],
  [WINDOW, [27, 27], [1, 1], [4, 4]],
  [ROOF, [23, 29], [2, 2], [0, 5]],
  [ROOF, [24, 28], [3, 3], [1, 4]],
  [ROOF, [25, 27], [4, 4], [2, 3]],
]

/**
 * Gives a number of its own to each place with x from 0 to 255, y from 0 to 31 and z from -32 up.
 * The crate at 22, 0, 8 becomes 22 + 256 * (32 * 40) = 327702. An x of 256 would be taken for x 0
 * one block higher.
 */
const keyOf = (x: number, y: number, z: number) => x + 256 * (y + 32 * (z + 32))

const blocks = new Map<number, Block>()
for (const [block, [left, right], [bottom, top], [back, front]] of solids)
  for (let x = left; x <= right; x++)
    for (let y = bottom; y <= top; y++)
      for (let z = back; z <= front; z++) blocks.set(keyOf(x, y, z), block)

const crate = keyOf(22, 0, 8)

const drawn = new Map<string, Picture>()

/** The village on the device's screen. Its crate can be broken and put back. */
export function village(state: keyof typeof CRATES, camera: Camera): Picture {
  // Thousandths are enough to tell views apart, and rounding lets a camera on its way back find
  // the view from its way there despite tiny differences in the sums.
  const key = JSON.stringify([state, camera], (_, value: unknown) =>
    typeof value === 'number' ? Math.round(value * 1000) / 1000 : value,
  )
  const known = drawn.get(key)
  if (known) return known
  const view = look(
    190,
    92,
    (x, y, z) => {
      // The ground has no entries in the map. It is answered first because a negative y would get
      // the number of another place.
      if (y < 0) return x > 18 && x < 22 ? SAND : GRASS
      const place = keyOf(x, y, z)
      return place === crate ? CRATES[state] : blocks.get(place)
    },
    camera,
  )
  drawn.set(key, view)
  // The same picture is handed out again for an equal key, so callers must not change it.
  return view
}
