/*
 * Draws the clip in which a finger drags the view until the crosshair is on the crate, then
 * presses one key to break it and another to put it back. The camera and the thumb's x run back
 * the way they came, while its y has stops for the whole clip, because the two keys lie at
 * different heights.
 */
import { finish, glide, grid } from '@build/pictures'
import {
  centred,
  clip,
  isBreaking,
  isDragging,
  isPlacing,
  joystick,
  key,
  pieces,
  thereAndBack,
  touch,
} from './device'
import { thumb } from './hands'

const crosshair = finish(grid`
  ................
  .......ww.......
  .......ww.......
  .......ww.......
  .......ww.......
  ................
  ................
  .wwww......wwww.
  .wwww......wwww.
  ................
  ................
  .......ww.......
  .......ww.......
  .......ww.......
  .......ww.......
  ................
`)

const breakKey = key(grid`
  .######.....
  ...######...
  .......###..
  ......#####.
  .....###.##.
  ....###..###
  ...###....##
  ..###.....##
  .###......##
  ###........#
  ##..........
`)

const placeKey = key(grid`
  .....##.....
  ...######...
  .##########.
  ############
  #..######..#
  #....##....#
  #....##....#
  #....##....#
  ##...##...##
  .###.##.###.
  ...######...
  .....##.....
`)

/** One aims with the middle of the screen, and acts with the keys beside it. */
const camera = (frame: number) => ({
  x: 20,
  y: 1.7,
  z: 13.5,
  turn: thereAndBack(frame, [
    [6, 10],
    [22, 26.6],
  ]),
  tilt: thereAndBack(frame, [
    [6, 6],
    [22, 12.1],
  ]),
})

export default {
  video_crosshair: clip(camera, (frame) => {
    // The drag goes from 190 to 160 and the thumb then moves to the keys at 204. The second half
    // mirrors this.
    const x = thereAndBack(frame, [
      [6, 190],
      [22, 160],
      [27, 200],
    ])
    // The thumb stays eight pixels below a key's middle: at 52 for the one at 44, then at 76 for
    // the one at 68. From frame 62 to 78 it retraces the drag, so these stops must mirror those at
    // 22 and 6.
    const y = glide(frame, [
      [6, 74],
      [22, 62],
      [27, 52],
      [37, 52],
      [45, 76],
      [54, 76],
      [62, 62],
      [78, 74],
    ])
    // 125, 60 is the middle of the screen, so the crosshair and the flying pieces share it. The
    // thumbs come last and lie over the keys.
    return [
      centred(crosshair, 125, 60),
      ...joystick,
      centred(breakKey[Number(isBreaking(frame))], 204, 44),
      centred(placeKey[Number(isPlacing(frame))], 204, 68),
      ...pieces(frame, 125, 60),
      ...touch(isDragging(frame), x, y),
      thumb('left', 'brown', 58, 88),
      thumb('right', 'brown', x, y),
    ]
  }),
}
