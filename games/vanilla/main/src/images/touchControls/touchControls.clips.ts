/*
 * Draws three clips of hands on a device, one for each way to play by touch. `clip` builds a frame
 * from the bezel, the village as that frame's camera sees it, and then the controls and hands on
 * top. Camera, thumbs, lit buttons and flying pieces know nothing of each other: they agree
 * because they count the same frames, so a new timing has to be made in all of them. Camera and
 * hands end where they began, which lets a clip repeat without a jump.
 */
import {
  finish,
  frames,
  glide,
  grid,
  isAmong,
  paint,
  placeAll,
  turn,
  type Camera,
  type Picture,
} from '@build/pictures'
import { finger, thumb, type Part } from './hands'
import { village } from './village'

/**
 * Times on the way back are counted from the end. The hand leaves the crate at LENGTH - 27 = 45,
 * which has to stay after the second tap, on frames 42 to 44.
 */
const LENGTH = 72

const device = finish(
  paint(208, 110, (x, y) => {
    // Distances to the nearest edges, so one test cuts all four corners: one pixel in from the
    // side, the body starts five pixels down.
    const [across, down] = [Math.min(x, 207 - x), Math.min(y, 109 - y)]
    return across < 1 || down < 1 || across + down < 6 ? '.' : 'w'
  }),
)
/**
 * Both margins come out even: 21 + 208 + 21 = 250 and 29 + 192 + 29 = 250. The village, 190 by 92
 * at 30, 14, then leaves one dark pixel around it.
 */
const bezel = placeAll(
  paint(250, 120, () => 'i'),
  [
    [device, 21, 5],
    [paint(192, 94, () => '#'), 29, 13],
  ],
)

const disc = (radius: number, letter: string, hole = 0): Picture =>
  paint(radius * 2 + 1, radius * 2 + 1, (x, y) => {
    const distance = Math.hypot(x - radius, y - radius)
    // The 0.3 keeps the outermost pixels: with radius 7 the edge lies exactly 7 away, and 7 < 7
    // would drop it.
    return distance < radius + 0.3 && distance >= hole ? letter : '.'
  })

/** Puts the middle of a picture at a place. */
const centred = (picture: Picture, x: number, y: number): Part => [
  picture,
  Math.round(x) - Math.floor(picture[0].length / 2),
  Math.round(y) - Math.floor(picture.length / 2),
]

const ring = finish(disc(15, 'W', 13.2))
const knob = finish(disc(7, 'w'))
const joystick = (x = 0, y = 0): Part[] => [centred(ring, 62, 80), centred(knob, 62 + x, 80 + y)]

/** The screen answers a touch. */
const touch = (x: number, y: number): Part => centred(disc(10, 'W', 8.5), x, y)

/** Pieces of the crate, so many frames after it broke. */
const pieces = (age: number, x: number, y: number): Part[] =>
  age < 0 || age > 7
    ? []
    : [-3, -2, -1, 1, 2, 3].map((way) => [
        grid`yyy yy6 y66`,
        Math.round(x + way * (2 + age * 1.5)),
        Math.round(y - 4 - Math.abs(3 - Math.abs(way)) * 3 + age * age * 0.6 - age * 2),
      ])

/**
 * Later parts cover earlier ones, so controls list their hands last.
 */
const clip = (camera: (frame: number) => Camera, controls: (frame: number) => Part[]) =>
  frames(LENGTH, (frame) =>
    placeAll(bezel, [
      [village(!isAmong(frame, BROKEN, PLACED - BROKEN), camera(frame)), 30, 14],
      ...controls(frame),
    ]),
  )

/**
 * `clip` reads these two while it makes frames, so they have to be set before the first clip is
 * built below.
 */
const BROKEN = 29
const PLACED = 43

/** There by frame 22 and back from frame 50 on. */
const thereAndBack = (frame: number, start: number, end: number) =>
  glide(frame, [
    [6, start],
    [22, end],
    [LENGTH - 22, end],
    [LENGTH - 6, start],
  ])

/**
 * Frames 5 to 22 and 49 to 66: the third number is a count, not an end. They cover both glides of
 * `thereAndBack`, with one frame of touch before the movement.
 */
const isTurning = (frame: number) => isAmong(frame, 5, 18) || isAmong(frame, LENGTH - 23, 18)

/**
 * Three frames around each moment, 28 to 30 and 42 to 44, so the finger lands one frame before the
 * crate changes.
 */
const isTapping = (frame: number) => isAmong(frame, BROKEN - 1, 3) || isAmong(frame, PLACED - 1, 3)

/** A plate on the screen with a mark on it, lit while it is pressed. */
const button = (mark: Picture, isPressed: boolean): Picture =>
  placeAll(
    finish(
      paint(20, 20, (x, y) => {
        const [across, down] = [Math.min(x, 19 - x), Math.min(y, 19 - y)]
        return across < 1 || down < 1 || across + down < 3 ? '.' : isPressed ? 'y' : 'w'
      }),
    ),
    [centred(mark, 10, 10)],
  )

const touchClip = clip(
  (frame) => ({ x: 20, y: 1.7, z: 13.5, turn: thereAndBack(frame, 0, 14), tilt: 6 }),
  (frame) => {
    const isDown = isTurning(frame) || isTapping(frame)
    // The drag from 178 to 147 goes with the camera's turn. By frame 27 the finger is over the
    // crate at 152, 74, and it waits there until 45, through both taps.
    const x = glide(frame, [
      [6, 178],
      [22, 147],
      [27, 152],
      [LENGTH - 27, 152],
      [LENGTH - 22, 147],
      [LENGTH - 6, 178],
    ])
    const y = glide(frame, [
      [22, 50],
      [27, 74],
      [LENGTH - 27, 74],
      [LENGTH - 22, 50],
    ])
    return [
      ...joystick(),
      ...pieces(frame - BROKEN, 152, 74),
      ...(isDown ? [touch(x, y)] : []),
      thumb('left', 'skin', 58, 88),
      finger('skin', x, y + (isDown ? 0 : 3)),
    ]
  },
)

const crosshair = finish(grid`
  .................
  .......ww........
  .......ww........
  .......ww........
  .......ww........
  .................
  .................
  .wwww......wwww..
  .wwww......wwww..
  .................
  .................
  .......ww........
  .......ww........
  .......ww........
  .......ww........
  .................
`)

const pickaxe = grid`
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
`

const cube = grid`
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
`

const crosshairClip = clip(
  (frame) => ({
    x: 20,
    y: 1.7,
    z: 13.5,
    turn: thereAndBack(frame, 0, 26.6),
    tilt: thereAndBack(frame, 6, 12.1),
  }),
  (frame) => {
    // The thumb first drags from 190 to 150 to aim, then crosses to the buttons at 204. The
    // crosshair needs no such path: 125, 60 is the middle of the village's view, so the camera has
    // to bring the crate there.
    const x = glide(frame, [
      [6, 190],
      [22, 150],
      [27, 200],
      [LENGTH - 27, 200],
      [LENGTH - 22, 150],
      [LENGTH - 6, 190],
    ])
    // It stays at 50, on the upper button, until frame 34 and reaches 74, on the lower one, at 40.
    // The buttons are lit on frames 28 to 31 and 42 to 45, well within these rests.
    const y = glide(frame, [
      [6, 74],
      [22, 62],
      [27, 50],
      [34, 50],
      [40, 74],
      [LENGTH - 27, 74],
      [LENGTH - 22, 62],
      [LENGTH - 6, 74],
    ])
    const [isHitting, isPlacing] = [BROKEN, PLACED].map((at) => isAmong(frame, at - 1, 4))
    return [
      centred(crosshair, 125, 60),
      ...joystick(),
      centred(button(pickaxe, isHitting), 204, 44),
      centred(button(cube, isPlacing), 204, 68),
      ...pieces(frame - BROKEN, 125, 60),
      ...(isTurning(frame) ? [touch(x, y)] : []),
      thumb('left', 'brown', 58, 88),
      thumb('right', 'brown', x, y),
    ]
  },
)

const arrow = grid`
  .....##.....
  ....####....
  ...######...
  ..########..
  .##########.
  ############
`

const classicClip = clip(
  (frame) => ({
    x: glide(frame, [
      [18, 20],
      [26, 21],
      [LENGTH - 26, 21],
      [LENGTH - 18, 20],
    ]),
    y: 1.7,
    z: glide(frame, [
      [4, 13.5],
      [16, 12],
      [LENGTH - 16, 12],
      [LENGTH - 4, 13.5],
    ]),
    tilt: 10,
  }),
  (frame) => {
    // In the order of `directions` and `marks`: up, right, down, left. The camera walks forward
    // and right, then left and back, during these same frames.
    const pressed = [
      isAmong(frame, 3, 13),
      isAmong(frame, 18, 8),
      isAmong(frame, LENGTH - 16, 13),
      isAmong(frame, LENGTH - 26, 8),
    ]
    const directions = [
      [0, -1],
      [1, 0],
      [0, 1],
      [-1, 0],
    ]
    const marks = [arrow, turn(arrow), turn(turn(arrow)), turn(turn(turn(arrow)))]
    // Counted in buttons from the middle of the cross, not in pixels. The thumb slides from up to
    // right in frames 16 to 18, crosses to left in 44 to 46, and goes down by 56. The last frame
    // brings it up again.
    const x = glide(frame, [
      [16, 0],
      [18, 1],
      [LENGTH - 28, 1],
      [LENGTH - 26, -1],
      [LENGTH - 18, -1],
      [LENGTH - 16, 0],
    ])
    const y = glide(frame, [
      [16, -1],
      [18, 0],
      [LENGTH - 18, 0],
      [LENGTH - 16, 1],
      [LENGTH - 3, 1],
      [LENGTH - 1, -1],
    ])
    // Both coordinates of the right thumb share these times, so it moves in a straight line from
    // its rest to the crate and back.
    const reach = (rest: number, crate: number) =>
      glide(frame, [
        [22, rest],
        [27, crate],
        [LENGTH - 27, crate],
        [LENGTH - 22, rest],
      ])
    return [
      ...directions.map(([x, y], i) =>
        centred(button(marks[i], pressed[i]), 64 + x * 19, 66 + y * 19),
      ),
      ...pieces(frame - BROKEN, 176, 79),
      ...(isTapping(frame) ? [touch(176, 79)] : []),
      thumb('left', 'skin', 64 + x * 19, 76 + y * 19),
      thumb('right', 'skin', reach(205, 176), reach(84, 79) + (isTapping(frame) ? 0 : 3)),
    ]
  },
)

export default {
  video_touch: touchClip,
  video_crosshair: crosshairClip,
  video_classic: classicClip,
}
