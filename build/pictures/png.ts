import { crc32, deflateSync } from 'node:zlib'
import { widthOf, type Picture } from './draw'
import { PALETTE } from './palette'

/** Milliseconds that each frame of an animation shows. */
const FRAME_DURATION = 100

/** A picture, or several that follow each other for ever. */
export type Drawing = Picture | readonly Picture[]

export const framesOf = (drawing: Drawing): readonly Picture[] =>
  isAnimation(drawing) ? drawing : [drawing]

const isAnimation = (drawing: Drawing): drawing is readonly Picture[] =>
  typeof drawing[0] !== 'string'

/** A drawing as a file that holds only the colours it uses. */
export function toPng(drawing: Drawing): Buffer {
  const frames = framesOf(drawing)
  const letters = [...new Set(frames.flat().join(''))].sort()
  const colours = letters.map((letter) => {
    const colour = PALETTE.get(letter)
    if (!colour) throw new Error(`No colour has the letter "${letter}"`)
    return Buffer.from(colour.slice(1).padEnd(8, 'f'), 'hex')
  })
  const pack = (picture: Picture) => {
    const rows = picture.map((row) => [0, ...[...row].map((letter) => letters.indexOf(letter))])
    return deflateSync(Buffer.from(rows.flat()), { level: 9 })
  }
  const [first] = frames
  const steps = toSteps(frames)
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    // 8 bits per pixel, each a position in the list of colours
    chunk(
      'IHDR',
      Buffer.concat([numbers(widthOf(first), first.length), Buffer.from([8, 3, 0, 0, 0])]),
    ),
    ...(steps.length > 1 ? [chunk('acTL', numbers(steps.length, 0))] : []),
    chunk('PLTE', Buffer.concat(colours.map((colour) => colour.subarray(0, 3)))),
    chunk('tRNS', Buffer.from(colours.map((colour) => colour[3]))),
    ...(steps.length > 1 ? toFrames(steps, pack) : [chunk('IDAT', pack(first))]),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

/** What an animation draws over the frame before, where, and for how many frames it stays. */
interface Step {
  picture: Picture
  left: number
  top: number
  length: number
}

/** Most of a scene stands still, so that each step holds only the area that changes. */
function toSteps([first, ...others]: readonly Picture[]): Step[] {
  const steps: Step[] = [{ picture: first, left: 0, top: 0, length: 1 }]
  let shown = first
  for (const frame of others) {
    const rows = [...frame.keys()].filter((y) => frame[y] !== shown[y])
    if (rows.length === 0) {
      steps[steps.length - 1].length++
      continue
    }
    const [top, bottom] = [rows[0], rows[rows.length - 1] + 1]
    const isSame = (x: number) => rows.every((y) => frame[y][x] === shown[y][x])
    let [left, right] = [0, widthOf(frame)]
    while (isSame(left)) left++
    while (isSame(right - 1)) right--
    const picture = frame.slice(top, bottom).map((row) => row.slice(left, right))
    steps.push({ picture, left, top, length: 1 })
    shown = frame
  }
  return steps
}

/** Frames and their settings count together. The first frame is also what a still viewer shows. */
function toFrames(steps: readonly Step[], pack: (picture: Picture) => Buffer): Buffer[] {
  return steps.flatMap(({ picture, left, top, length }, index) => {
    const duration = Buffer.alloc(6)
    duration.writeUInt16BE(length * FRAME_DURATION, 0)
    duration.writeUInt16BE(1000, 2)
    const area = numbers(widthOf(picture), picture.length, left, top)
    const settings = Buffer.concat([numbers(Math.max(0, index * 2 - 1)), area, duration])
    const data = pack(picture)
    return [
      chunk('fcTL', settings),
      index === 0 ? chunk('IDAT', data) : chunk('fdAT', Buffer.concat([numbers(index * 2), data])),
    ]
  })
}

const numbers = (...values: number[]): Buffer =>
  Buffer.concat(
    values.map((value) => {
      const bytes = Buffer.alloc(4)
      bytes.writeUInt32BE(value)
      return bytes
    }),
  )

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data])
  const frame = Buffer.alloc(8)
  frame.writeUInt32BE(data.length, 0)
  frame.writeUInt32BE(crc32(body), 4)
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)])
}
