/*
 * Checks the light and outline on a small example, then that the picture and clip files on disk
 * still match what their sources draw.
 */
import { readFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { inflateSync } from 'node:zlib'
import { expect, it } from 'vitest'
import { finish, grid } from '.'
import { shows } from './clips'
import { toPng } from './png'
import { clipSources, sources } from './sources'

it('lights and outlines a flat drawing', () => {
  const flat = grid`
    ......
    .gggg.
    .ggggr
    .gggg.
    ......
  `
  // The outline takes clear pixels inside the grid, which does not grow: `r` at the edge gets none
  // on its right. Corners that touch the shape only diagonally stay clear.
  expect(finish(flat)).toEqual(['.####.', '#GGGg#', '#Ggg7r', '#g777#', '.####.'])
  expect(() => toPng(['?'])).toThrow('"?"')
})

it.each(Object.entries(sources))('%s is what its pictures show', (source, pictures) => {
  for (const [path, picture] of Object.entries(pictures)) {
    // Source paths begin with a slash, so the dot in front makes them relative to the working
    // directory.
    const file = `.${dirname(source)}/${path}.png`
    expect(contents(readFileSync(file)), `${file}: run npm run pictures`).toEqual(
      contents(toPng(picture)),
    )
  }
})

it.each(Object.entries(clipSources))('%s is what its clips show', (source, clips) => {
  for (const [path, frames] of Object.entries(clips)) {
    const file = `.${dirname(source)}/${path}.webm`
    expect(shows(file, frames), `${file}: run npm run pictures`).toBe(true)
  }
})

/** The chunks of a PNG file. Their pixels are unpacked, for not every Node.js packs them alike. */
function contents(png: Buffer) {
  const chunks: string[] = []
  // Starts behind the signature of 8 bytes.
  for (let at = 8; at < png.length;) {
    const type = png.toString('latin1', at + 4, at + 8)
    const data = png.subarray(at + 8, at + 8 + png.readUInt32BE(at))
    // The data of `fdAT` begins with a sequence number of 4 bytes, which is not packed.
    const packedFrom = type === 'IDAT' ? 0 : type === 'fdAT' ? 4 : undefined
    const unpacked = packedFrom === undefined ? data : inflateSync(data.subarray(packedFrom))
    chunks.push(`${type} ${unpacked.toString('hex')}`)
    // Length, type and checksum take 4 bytes each beside the data.
    at += data.length + 12
  }
  return chunks
}
