import { execFileSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import { widthOf, type Picture } from './draw'
import { PALETTE } from './palette'

/** Frames of a clip for each second. */
const CLIP_SPEED = 15

/** Screen pixels for each one drawn: colours are stored at half the size, and stay sharp with this. */
const ZOOM = 4

/** Stands in the file of a clip, so that one can tell whether it shows these very frames. */
const signatureOf = (frames: readonly Picture[]) =>
  createHash('sha256')
    .update(JSON.stringify([CLIP_SPEED, ZOOM, [...PALETTE], frames]))
    .digest('hex')

export const shows = (file: string, frames: readonly Picture[]) =>
  existsSync(file) && readFileSync(file).includes(signatureOf(frames))

/** Writes a clip with ffmpeg, which no other work on the project needs. */
export function writeClip(file: string, frames: readonly Picture[]) {
  const colours = new Map([...PALETTE].map(([letter, colour]) => [letter, colour.slice(1, 7)]))
  const pixels = frames
    .flat()
    .map((row) => row.replace(/./g, (letter) => colours.get(letter) ?? ''))
    .join('')
  const size = `${widthOf(frames[0])}x${frames[0].length}`
  const input = `-f rawvideo -pixel_format rgb24 -video_size ${size} -framerate ${CLIP_SPEED} -i -`
  const filter = `-vf scale=iw*${ZOOM}:-1:flags=neighbor:out_color_matrix=bt709,format=yuv420p`
  const colour = '-colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv'
  const codec = '-c:v libvpx-vp9 -crf 30 -b:v 0 -deadline good -cpu-used 1 -g 999'
  const rest = `-fflags +bitexact -metadata comment=${signatureOf(frames)}`
  const options = `-y -loglevel error ${input} ${filter} ${colour} ${codec} ${rest}`.split(' ')
  try {
    execFileSync('ffmpeg', [...options, file], { input: Buffer.from(pixels, 'hex') })
  } catch (error) {
    const isMissing = (error as NodeJS.ErrnoException).code === 'ENOENT'
    throw isMissing ? new Error(`${file} has changed, and writing it takes ffmpeg`) : error
  }
}
