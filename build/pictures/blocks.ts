import { paint, type Picture } from './draw'
import { tones, type Colour } from './palette'

/** What a block shows on top and, if that differs, on its sides. */
export interface Block {
  top: Colour
  sides?: Colour
}

/** Where one stands and looks. Blocks are one unit long; y points up, and z towards the viewer. */
export interface Camera {
  x: number
  y: number
  z: number
  /** Degrees to the right of straight ahead. */
  turn?: number
  /** Degrees below the horizon. */
  tilt?: number
}

export type World = (x: number, y: number, z: number) => Block | undefined

// Kept here because the tests' sandbox looks up what is global slowly.
const { abs, floor, max, min } = Math

const SIGHT = 26
const SKY = 'WCc'

/** A view into a world of blocks, as the player sees it. */
export function look(width: number, height: number, world: World, camera: Camera): Picture {
  const { x, y, z, turn = 0, tilt = 0 } = camera
  const [sinTurn, cosTurn, sinTilt, cosTilt] = [
    Math.sin((turn * Math.PI) / 180),
    Math.cos((turn * Math.PI) / 180),
    Math.sin((tilt * Math.PI) / 180),
    Math.cos((tilt * Math.PI) / 180),
  ].map((value) => Math.round(value * 4096) / 4096)
  const distance = width * 0.65
  return paint(width, height, (column, row) => {
    const right = (column + 0.5 - width / 2) / distance
    const up = (height / 2 - row - 0.5) / distance
    const ahead = cosTilt + up * sinTilt
    const rise = up * cosTilt - sinTilt
    return (
      hit(
        world,
        x,
        y,
        z,
        ahead * sinTurn + right * cosTurn,
        rise,
        right * sinTurn - ahead * cosTurn,
      ) ?? SKY[min(max(floor(rise * 7), 0), 2)]
    )
  })
}

/** Follows a line of sight from block to block, to the letter of the first face it meets. */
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
    const across = face === 'x' ? z + dz * far - row : x + dx * far - column
    const down = face === 'y' ? z + dz * far - row : level + 1 - y - dy * far
    const isTop = face === 'y' || down < 0.2
    const tone = face === 'y' ? 0 : face === 'z' ? 1 : dx > 0 ? 1 : 2
    const isEdge = far < 12 && (across < 0.06 || across > 0.94 || down < 0.06 || down > 0.94)
    return tones(isTop ? block.top : (block.sides ?? block.top))[min(tone + (isEdge ? 1 : 0), 2)]
  }
}
