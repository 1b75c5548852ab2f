/*
 * Draws a rack that shows a floating island above it and sends signals along cables to four
 * players, in a loop of 32 frames. One step, which starts again every 16 frames, drives both the
 * signals and the arms of the players, so these stay together. Lamps and island follow the frame
 * number on their own, with periods that also fit into 32.
 */
import {
  finish,
  grid,
  house,
  isAmong,
  meadow,
  paint,
  placeAll,
  player,
  stillAndAnimated,
  tree,
  type Picture,
} from '@build/pictures'

const LENGTH = 32

const rack = finish(
  paint(28, 29, (x, y) => {
    if (Math.min(x, 27 - x) < 1 || y < 1 || y > 27) return '.'
    // The dark bars leave three bays of seven rows, beginning at 2, 11 and 20. Lamps are three
    // rows high and start two rows into a bay.
    return Math.min(x, 27 - x) < 3 || y % 9 < 2 ? 'k' : 'i'
  }),
)

/** The lamps of one unit, which answer to the players who come by. */
const lamps = (frame: number, unit: number): Picture => {
  // The shift by unit keeps the lamps from blinking together.
  const isBusy = (frame + unit * 3) % 8 < 4
  return Array<string>(3).fill(`${isBusy ? 'GG' : '77'}.YY....~.~.~.~.~`)
}

const island = placeAll(
  paint(46, 24, () => '.'),
  [
    [
      finish(grid`
        ..............................................
        ...gggggggggggggggggggggggggggggggggggggggg...
        .gggggggggggggggggggggggggggggggggggggggggggg.
        .nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn.
        ...nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn...
        ......nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn......
        ............nnnnnnnnnnnnnnnnnnnnnn............
        ..................nnnnnnnnnn..................
        ..............................................
      `),
      0,
      12,
    ],
    [house, 19, 1],
    [tree, 5, 3],
  ],
)

/** The light in which the rack shows its world. */
const beam = paint(42, 12, (x, y) => {
  // The margin grows from 0 to 7 on the way down, so the light narrows from 42 pixels to 28, the
  // width of the rack. Only every other pixel is set, which lets the sky show through.
  const margin = Math.round((y * 8) / 12)
  return x >= margin && x < 42 - margin && (x + y) % 2 === 0 ? 'W' : '.'
})

const day = meadow(130, 64, 'day')

/** A cable with a signal that runs along it, out or back. */
const cable = (length: number, signal: number): Picture =>
  paint(length, 3, (x, y) => (y !== 1 ? '#' : isAmong(x, signal, 4) ? 'Y' : 'k'))

const draw = (frame: number): Picture => {
  // The shift by 12 makes frame 0 start at step 12, with the far players' arms up.
  const step = (frame + 12) % 16
  // Three pixels a step. The right cable begins at 77, so the signal is at 89 in step 4, by the
  // near player at 87, and at 107 in step 10, by the far one at 108.
  const signal = step * 3
  // The signal passes the near players, then reaches the far ones.
  const near = isAmong(step, 4, 5) ? 'half up' : 'down'
  const far = step > 9 ? 'up' : 'down'
  // The left cable counts down from 42, as its end at the rack is the right one. The rack comes
  // after the beam and covers its lowest rows.
  return placeAll(day, [
    [beam, 44, 25],
    [island, 42, 1 + Number(isAmong(frame, 8, 16))],
    [cable(42, 42 - signal), 11, 57],
    [cable(42, signal), 77, 57],
    [rack, 51, 34],
    ...[0, 1, 2].map((unit) => [lamps(frame, unit), 55, 38 + unit * 9] as const),
    [player({ clothes: 'orange', right: far }), 4, 39],
    [player({ clothes: 'red', hair: 'yellow', right: near }), 25, 39],
    [player({ clothes: 'green', hair: 'coal', skin: 'brown', left: near }), 87, 39],
    [player({ clothes: 'purple', hair: 'orange', left: far }), 108, 39],
  ])
}

export default stillAndAnimated('Sign-in_Prompts_Servers', LENGTH, draw)
