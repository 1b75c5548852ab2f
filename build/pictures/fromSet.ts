import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { paint, type Picture } from './draw'
import { CLEAR } from './palette'

const require = createRequire(import.meta.url)

/**
 * A shape of the free set pixelarticons (24 by 24 units, lines 2 units wide) as a picture of 12 by
 * 12 pixels. The shapes are drawn with straight lines alone, so a few path commands are enough.
 */
export function fromSet(name: string, letter: string): Picture {
  const source = readFileSync(require.resolve(`pixelarticons/svg/${name}.svg`), 'utf8')
  const outlines = [...source.matchAll(/ d="([^"]+)"/g)].flatMap(([, path]) => toOutlines(path))
  return paint(12, 12, (x, y) => {
    const turns = outlines.reduce((sum, points) => sum + windings(points, 2 * x + 1, 2 * y + 1), 0)
    return turns === 0 ? CLEAR : letter
  })
}

type Point = readonly [x: number, y: number]

function toOutlines(path: string): Point[][] {
  const outlines: Point[][] = []
  let [x, y] = [0, 0]
  for (const [, command, parameters] of path.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const numbers = (parameters.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number)
    const kind = command.toLowerCase()
    const isRelative = command === kind
    const step = 'hv'.includes(kind) ? 1 : 2
    if (!'mlhvz'.includes(kind)) throw new Error(`Unknown path command ${command}`)
    if (kind === 'z') [x, y] = outlines[outlines.length - 1][0]
    for (let i = 0; i < numbers.length; i += step) {
      const [dx, dy] = isRelative ? [x, y] : [0, 0]
      if (kind !== 'v') x = dx + numbers[i]
      if (kind !== 'h') y = dy + numbers[i + step - 1]
      if (kind === 'm' && i === 0) outlines.push([])
      outlines[outlines.length - 1].push([x, y])
    }
  }
  return outlines
}

/** How often an outline runs around a point, by its sides that cross the line to the right of it. */
function windings(points: readonly Point[], x: number, y: number): number {
  return points.reduce((sum, [fromX, fromY], i) => {
    const [toX, toY] = points[(i + 1) % points.length]
    if (fromY <= y === toY <= y) return sum
    const crossing = fromX + ((y - fromY) / (toY - fromY)) * (toX - fromX)
    return crossing > x ? sum + Math.sign(toY - fromY) : sum
  }, 0)
}
