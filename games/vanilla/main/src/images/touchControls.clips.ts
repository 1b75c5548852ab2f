/*
 * Makes three clips of 60 frames that show a device on a table, its screen looking into a small
 * world built from a map of heights. They share the device, the world and the turning view, and
 * differ only in the controls laid on top. One sine wave turns the view and, in two of them, moves
 * the thumb along with it.
 */
import {
  finish,
  frames,
  grid,
  look,
  paint,
  placeAll,
  type Picture,
  type World,
} from '@build/pictures'

/** Digits are heights, from the far end to the near one. */
const MAP = grid`
  333333332222222333334444333333333
  222222221111111223333333332222222
  111111221111111111223333221111111
  111111111111111111111222222111111
  000011110000000000000111110000000
  000000000000000000000000000000000
  000000000000000000000000000000000
  000000000000000000000000000000000
  000000000000000000000000000000000
  000000000000000000000000000000000
  000000000000000000000000000000000
  000000000000000000000000000000000
  000000000000000000000000000000000
  000000000000000000000000000000000
`

const heights = MAP.map((row) => [...row].map(Number))
const GRASS = { top: 'green', sides: 'brown' } as const
const GOLD = { top: 'yellow' } as const

/**
 * Outside the map the height is undefined and the comparison false, so nothing stands there. The
 * gold block lies on ground of height 0.
 */
const world =
  (hasGold: boolean): World =>
  (x, y, z) => {
    const height = heights[z]?.[x]
    if (y < height) return GRASS
    return hasGold && x === 17 && y === 0 && z === 7 ? GOLD : undefined
  }

const device = finish(paint(222, 112, (x, y) => (x > 0 && x < 221 && y > 0 && y < 111 ? 'k' : '.')))

const table = paint(250, 120, () => 'i')

const thumb = finish(grid`
  ............
  ...ffffff...
  ..ffffffff..
  ..ffffffff..
  ..ffffffff..
  ..ffffffff..
  ..ffffffff..
  ..ffffffff..
  ..ffffffff..
  ..ffffffff..
  ............
`)

const LENGTH = 60

/**
 * One full wave per loop: 0 in frame 0, 12 in frame 15, 0 in frame 30 and -12 in frame 45, so the
 * end meets the start.
 */
const swing = (frame: number) => Math.round(12 * Math.sin((frame / LENGTH) * 2 * Math.PI))

/**
 * The screen leaves a rim of 8 pixels at the sides and 6 above and below. The gold is there for
 * the first 30 frames and gone for the rest.
 */
const clip = (controls: (frame: number) => [Picture, number, number][]) =>
  frames(LENGTH, (frame) =>
    placeAll(table, [
      [device, 14, 4],
      [
        look(206, 100, world(frame < 30), { x: 16, y: 1.6, z: 12.5, turn: swing(frame), tilt: 8 }),
        22,
        10,
      ],
      ...controls(frame),
    ]),
  )

const cross = grid`
  ...ww...
  ...ww...
  ...ww...
  wwwwwwww
  wwwwwwww
  ...ww...
  ...ww...
  ...ww...
`

/**
 * The thumb goes against the turn, as if it dragged the view: in the first clip it is at 126 in
 * frame 15 and at 174 in frame 45. The crosshair's middle is that of the screen, 125, 60.
 */
export default {
  'touchControls/video_touch': clip((frame) => [[thumb, 150 - 2 * swing(frame), 60]]),
  'touchControls/video_crosshair': clip((frame) => [
    [cross, 121, 56],
    [thumb, 200 - 2 * swing(frame), 70],
  ]),
  'touchControls/video_classic': clip(() => [
    [cross, 40, 80],
    [thumb, 36, 90],
  ]),
}
