import { paint, type Picture } from './draw'
import { darker } from './palette'

/** Square pictures of a block's faces, of any size. */
export interface Block {
  top: Picture
  sides: Picture
}

/** The block at a place, if there is one. Blocks are one unit long; y points up, z to the viewer. */
export type World = (x: number, y: number, z: number) => Block | undefined

export interface Camera {
  x: number
  y: number
  z: number
  /** Degrees to the right of straight ahead. */
  turn?: number
  /** Degrees below the horizon. */
  tilt?: number
}

// Kept here because the tests' sandbox looks up what is global slowly.
const { abs, floor, max, min } = Math

const SIGHT = 40
const SKY = 'WCcB'

/** What a player sees of a world of blocks. */
export function look(width: number, height: number, world: World, camera: Camera): Picture {
  const { x, y, z, turn = 0, tilt = 0 } = camera
  // Rounded, so that every machine draws the same.
  const [sinTurn, cosTurn, sinTilt, cosTilt] = [turn, turn - 90, tilt, tilt - 90].map(
    (angle, i) => ((i % 2 ? -1 : 1) * Math.round(Math.sin((angle * Math.PI) / 180) * 4096)) / 4096,
  )
  const distance = width * 0.65
  return paint(width, height, (column, row) => {
    const right = (column + 0.5 - width / 2) / distance
    const up = (height / 2 - row - 0.5) / distance
    const ahead = cosTilt + up * sinTilt
    const rise = up * cosTilt - sinTilt
    const dx = ahead * sinTurn + right * cosTurn
    const dz = right * sinTurn - ahead * cosTurn
    return hit(world, x, y, z, dx, rise, dz) ?? SKY[min(max(floor(rise * 9), 0), SKY.length - 1)]
  })
}

/** Follows a line of sight from block to block, to the letter at which it meets the first face. */
function hit(world: World, x: number, y: number, z: number, dx: number, dy: number, dz: number) {
  let [column, level, row] = [floor(x), floor(y), floor(z)]
  const [stepX, stepY, stepZ] = [dx > 0 ? 1 : -1, dy > 0 ? 1 : -1, dz > 0 ? 1 : -1]
  // How far apart the boundaries between blocks lie in each direction, and how far the next one is.
  const [apartX, apartY, apartZ] = [abs(1 / dx), abs(1 / dy), abs(1 / dz)]
  let nextX = (dx > 0 ? column + 1 - x : x - column) * apartX
  let nextY = (dy > 0 ? level + 1 - y : y - level) * apartY
  let nextZ = (dz > 0 ? row + 1 - z : z - row) * apartZ
  for (;;) {
    let far: number
    let face: 'x' | 'y' | 'z'
    if (nextY < nextX && nextY < nextZ) {
      far = nextY
      face = 'y'
      level += stepY
      nextY += apartY
    } else if (nextX < nextZ) {
      far = nextX
      face = 'x'
      column += stepX
      nextX += apartX
    } else {
      far = nextZ
      face = 'z'
      row += stepZ
      nextZ += apartZ
    }
    if (far > SIGHT) return undefined
    const block = world(column, level, row)
    if (!block) continue
    const picture = face === 'y' ? block.top : block.sides
    const across = face === 'x' ? z + dz * far - row : x + dx * far - column
    const down = face === 'y' ? z + dz * far - row : level + 1 - y - dy * far
    const size = picture.length
    const letter =
      picture[min(floor(max(down, 0) * size), size - 1)][
        min(floor(max(across, 0) * size), size - 1)
      ]
    return face === 'x' ? darker(letter) : letter
  }
}
