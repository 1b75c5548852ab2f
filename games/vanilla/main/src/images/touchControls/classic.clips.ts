/*
 * Draws the clip in which the left thumb walks with a direction pad and the right one taps the
 * crate itself. Camera and thumbs follow the same frame number as the shared device, whose second
 * half runs backwards, so their stops have to agree with the times at which it breaks and places
 * the crate.
 */
import { grid, isAmong, turn } from '@build/pictures'
import {
  centred,
  clip,
  direction,
  isBreaking,
  isPlacing,
  key,
  pieces,
  thereAndBack,
  touch,
} from './device'
import { thumb } from './hands'

const arrow = grid`
  .....##.....
  ....####....
  ...######...
  ..########..
  .##########.
  ############
`

/** The direction pad, with the frames during which each of its keys is pressed. */
const pad = [
  { key: key(arrow), x: 64, y: 47, from: 4, length: 12 },
  { key: key(turn(arrow)), x: 83, y: 66, from: 19, length: 8 },
  { key: key(turn(turn(arrow))), x: 64, y: 85, from: 69, length: 12 },
  { key: key(turn(turn(turn(arrow)))), x: 45, y: 66, from: 58, length: 8 },
]

/** One walks with the direction pad, and taps what one means. */
const camera = (frame: number) => ({
  x: thereAndBack(frame, [
    [18, 20],
    [26, 21],
  ]),
  y: 1.7,
  z: thereAndBack(frame, [
    [4, 13.5],
    [16, 12],
  ]),
  tilt: 10,
})

export default {
  video_classic: clip(camera, (frame) => {
    // 0 while one walks ahead or back, 1 while one walks sideways.
    const along = thereAndBack(frame, [
      [16, 0],
      [19, 1],
    ])
    const isTapping = isBreaking(frame) || isPlacing(frame)
    // The finger arrives at 176 in frame 27, just as the breaking starts.
    const x = thereAndBack(frame, [
      [22, 210],
      [27, 176],
    ])
    const y = thereAndBack(frame, [
      [22, 90],
      [27, 79],
    ])
    // The left thumb stays ten pixels below the middle of the pressed key: in frame 10 it is at
    // 64, 57 for the key at 64, 47, and in frame 62 at 45, 76 for the one at 45, 66. The right
    // thumb rests three pixels lower when it isn't tapping.
    return [
      ...pad.map(({ key, x, y, from, length }) =>
        centred(key[Number(isAmong(frame, from, length))], x, y),
      ),
      ...pieces(frame, 176, 79),
      ...touch(isTapping, x, y),
      thumb(
        'left',
        'skin',
        64 + 19 * direction(frame) * along,
        76 - 19 * direction(frame) * (1 - along),
      ),
      thumb('right', 'skin', x, isTapping ? y : y + 3),
    ]
  }),
}
