/*
 * Draws one looping picture of play by touch: the camera and the finger follow the same frame
 * numbers, so the view turns as the finger drags.
 */
import {
  clip,
  isBreaking,
  isDragging,
  isPlacing,
  joystick,
  pieces,
  thereAndBack,
  touch,
} from './device'
import { finger, thumb } from './hands'

/** One drags anywhere to look around, and taps what one means. */
const camera = (frame: number) => ({
  x: 20,
  y: 1.7,
  z: 13.5,
  turn: thereAndBack(frame, [
    [6, 8],
    [22, 20],
  ]),
  tilt: 6,
})

export default {
  video_touch: clip(camera, (frame) => {
    const isDown = isDragging(frame) || isBreaking(frame) || isPlacing(frame)
    const x = thereAndBack(frame, [
      [6, 200],
      [22, 173],
      [27, 139],
    ])
    // From frame 27 the finger is at 139, 74, where the pieces fly, so the two places change
    // together.
    const y = thereAndBack(frame, [
      [22, 48],
      [27, 74],
    ])
    return [
      ...joystick,
      ...pieces(frame, 139, 74),
      ...touch(isDown, x, y),
      thumb('left', 'skin', 58, 88),
      finger('skin', x, isDown ? y : y + 3),
    ]
  }),
}
