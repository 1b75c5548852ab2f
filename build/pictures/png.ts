import { crc32, deflateSync } from 'node:zlib'
import { widthOf, type Picture } from './draw'
import { PALETTE } from './palette'

/** A picture as a PNG file that holds only the colours it uses. */
export function toPng(picture: Picture): Buffer {
  const letters = [...new Set(picture.join(''))].sort()
  const colours = letters.map((letter) => {
    const colour = PALETTE.get(letter)
    if (!colour) throw new Error(`No colour has the letter "${letter}"`)
    return Buffer.from(colour.slice(1).padEnd(8, 'f'), 'hex')
  })
  const header = Buffer.alloc(13)
  header.writeUInt32BE(widthOf(picture), 0)
  header.writeUInt32BE(picture.length, 4)
  header.set([8, 3], 8) // 8 bits per pixel, each a position in the list of colours

  const rows = picture.map((row) => [0, ...[...row].map((letter) => letters.indexOf(letter))])
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.concat(colours.map((colour) => colour.subarray(0, 3)))),
    chunk('tRNS', Buffer.from(colours.map((colour) => colour[3]))),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()), { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data])
  const frame = Buffer.alloc(8)
  frame.writeUInt32BE(data.length, 0)
  frame.writeUInt32BE(crc32(body), 4)
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)])
}
