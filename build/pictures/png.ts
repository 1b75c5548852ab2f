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
  const [first] = frames
  const letters = [...new Set(frames.flat().join(''))].sort()
  const colours = letters.map((letter) => {
    const colour = PALETTE.get(letter)
    if (!colour) throw new Error(`No colour has the letter "${letter}"`)
    return Buffer.from(colour.slice(1).padEnd(8, 'f'), 'hex')
  })
  const size = numbers(widthOf(first), first.length)
  const pixels = frames.map((frame) => {
    const rows = frame.map((row) => [0, ...[...row].map((letter) => letters.indexOf(letter))])
    return deflateSync(Buffer.from(rows.flat()), { level: 9 })
  })
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    // 8 bits per pixel, each a position in the list of colours
    chunk('IHDR', Buffer.concat([size, Buffer.from([8, 3, 0, 0, 0])])),
    ...(frames.length > 1 ? [chunk('acTL', numbers(frames.length, 0))] : []),
    chunk('PLTE', Buffer.concat(colours.map((colour) => colour.subarray(0, 3)))),
    chunk('tRNS', Buffer.from(colours.map((colour) => colour[3]))),
    ...(frames.length > 1 ? toFrames(size, pixels) : [chunk('IDAT', pixels[0])]),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

/** Frames and their settings count together. The first frame is also what a still viewer shows. */
function toFrames(size: Buffer, pixels: readonly Buffer[]): Buffer[] {
  const duration = Buffer.from([FRAME_DURATION >> 8, FRAME_DURATION & 255, 1000 >> 8, 1000 & 255])
  const settings = Buffer.concat([size, numbers(0, 0), duration, Buffer.from([0, 0])])
  return pixels.flatMap((data, index) => [
    chunk('fcTL', Buffer.concat([numbers(Math.max(0, index * 2 - 1)), settings])),
    index === 0 ? chunk('IDAT', data) : chunk('fdAT', Buffer.concat([numbers(index * 2), data])),
  ])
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
