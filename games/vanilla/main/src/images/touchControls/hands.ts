import {
  finish,
  mirror,
  paint,
  placeAll,
  recolour,
  type Colour,
  type Picture,
} from '@build/pictures'

export type Part = readonly [Picture, number, number]

/** Part of a hand: a line as thick as twice its radius, with round ends. */
type Limb = [fromX: number, fromY: number, toX: number, toY: number, radius: number]

function isOn([fromX, fromY, toX, toY, radius]: Limb, x: number, y: number) {
  const [lengthX, lengthY] = [toX - fromX, toY - fromY]
  const along =
    ((x - fromX) * lengthX + (y - fromY) * lengthY) / (lengthX * lengthX + lengthY * lengthY)
  const nearest = along < 0 ? 0 : along > 1 ? 1 : along
  const awayX = x - fromX - lengthX * nearest
  const awayY = y - fromY - lengthY * nearest
  return awayX * awayX + awayY * awayY < radius * radius
}

const limbs = (width: number, height: number, parts: readonly Limb[]): Picture =>
  paint(width, height, (x, y) => (parts.some((part) => isOn(part, x, y)) ? 'f' : '.'))

const nail = finish(paint(7, 7, (x, y) => (Math.hypot(x - 3, y - 3) < 2.6 ? 'f' : '.'))).map(
  (row) => row.replaceAll('#', '+'),
)

const WIDTH = 100
const HEIGHT = 76
/** Where the thumb of the left hand begins, in its own picture. */
const ROOT = { x: 12, y: 58 }

const thumbs = new Map<string, Picture>()

/** The thumb of a hand that holds the device at one side, with its tip at a place. */
export function thumb(side: 'left' | 'right', skin: Colour, tipX: number, tipY: number): Part {
  const [x, y] = [Math.round(tipX), Math.round(tipY) - 120 + HEIGHT]
  const left = side === 'left' ? 0 : 250 - WIDTH
  const key = [side, skin, x, y].join()
  const drawn = thumbs.get(key) ?? drawThumb(side, skin, x - left, y)
  thumbs.set(key, drawn)
  return [drawn, left, 120 - HEIGHT]
}

function drawThumb(side: 'left' | 'right', skin: Colour, x: number, y: number) {
  const flesh = limbs(WIDTH, HEIGHT, [
    [ROOT.x, ROOT.y, side === 'left' ? x : WIDTH - 1 - x, y, 7.5],
    [ROOT.x - 2, ROOT.y + 5, ROOT.x - 22, ROOT.y + 30, 16],
  ])
  const hand = finish(side === 'left' ? flesh : mirror(flesh))
  return recolour(placeAll(hand, [[nail, x - 3, y - 4]]), { skin })
}

/** Folded fingers lie over the palm, each with a line around it. */
const pointing = placeAll(
  finish(
    limbs(80, 110, [
      [10, 10, 22, 38, 7],
      [32, 48, 44, 54, 16],
      [46, 58, 74, 120, 13],
    ]),
  ),
  [
    ...[
      [44, 70],
      [35, 63],
      [26, 55],
    ].map(([x, y]): Part => [finish(limbs(26, 20, [[8, 9, 17, 10, 6.5]])), x - 12, y - 10]),
    [nail, 7, 6],
  ],
)

/** A hand that points at the screen, with the tip of its finger at a place. */
export const finger = (skin: Colour, x: number, y: number): Part => [
  recolour(pointing, { skin }),
  Math.round(x) - 10,
  Math.round(y) - 8,
]
