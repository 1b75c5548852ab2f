/*
 * Draws four small scenes, each as a still picture and as a loop of 32 frames. A scene is a
 * function from a frame number to a whole picture: it lays its things over a backdrop that was
 * painted once and is shared by the frames. Nothing is remembered between frames, so each one can
 * be drawn alone. What moves is worked out from the remainder of the frame number or from a fixed
 * first frame, and has to fit into 32 frames for the loop to close.
 */
import {
  finish,
  frames,
  grid,
  house,
  land,
  paint,
  placeAll,
  player,
  sky,
  tree,
  type Picture,
} from '@build/pictures'

const WIDTH = 130
const HEIGHT = 64

/** Whether something that happens now and then happens in this frame. */
const isWithin = (frame: number, from: number, length: number) =>
  frame >= from && frame < from + length

/**
 * Eyes stay closed for two frames: with a blink at 9 these are 9 and 10.
 */
const eyes = (frame: number, blinkAt: number) => (isWithin(frame, blinkAt, 2) ? 'closed' : 'open')

// ---------------------------------------------------------------- achievements

const trophy = finish(grid`
  ..........................
  .....yyyyyyyyyyyyyyyy.....
  .....yyyyyyyyyyyyyyyy.....
  ..yyyyyyyyyyyyyyyyyyyyyy..
  .yy..yyyyyyyyyyyyyyyy..yy.
  .yy..yyyyyyyyyyyyyyyy..yy.
  .yy..yyyyyyyyyyyyyyyy..yy.
  .yy..yyyyyyyyyyyyyyyy..yy.
  ..yy.yyyyyyyyyyyyyyyy.yy..
  ...yyyyyyyyyyyyyyyyyyyy...
  ......yyyyyyyyyyyyyy......
  .......yyyyyyyyyyyy.......
  .........yyyyyyyy.........
  ...........yyyy...........
  ...........yyyy...........
  ...........yyyy...........
  .........yyyyyyyy.........
  ........nnnnnnnnnn........
  .......nnnnnnnnnnnn.......
  .......nnnnnnnnnnnn.......
  ..........................
`)

/**
 * The upper three rows run from x 4 to 39 and those below from 1 to 42, which makes a step three
 * pixels wide at both sides.
 */
const podium = finish(
  paint(44, 18, (x, y) => (x > 0 && x < 43 && y > 0 && (y > 3 || (x > 3 && x < 40)) ? 'a' : '.')),
)

/** A rocket's stars, from the first spark to the last. */
const BURSTS = [
  grid`
    .........
    .........
    .........
    ....*....
    ...***...
    ....*....
    .........
    .........
    .........
  `,
  grid`
    .........
    ....*....
    ..*...*..
    .........
    .*..*..*.
    .........
    ..*...*..
    ....*....
    .........
  `,
  grid`
    ....*....
    .*.....*.
    .........
    .........
    *.......*
    .........
    .........
    .*.....*.
    ....*....
  `,
]

/**
 * Each of the three stages lasts two frames, so a start at 12 shows them in 12 to 17. Before and
 * after that the index lies outside the list, and a single empty pixel stands in, so that the
 * caller can place the result in every frame.
 */
function burst(frame: number, start: number, letter: string): Picture {
  const drawn = BURSTS[Math.floor((frame - start) / 2)] as Picture | undefined
  return drawn ? drawn.map((row) => row.replaceAll('*', letter)) : ['.']
}

/**
 * The inner call runs first, so the dark hills lie behind the green ground.
 */
const evening = land(land(sky(WIDTH, HEIGHT, 'night'), { colour: 'night', top: 42, rise: 8 }), {
  colour: 'green',
  top: 55,
  rise: 2,
  seed: 3,
})

const achievements = (frame: number) => {
  // The two players take turns: one has both arms up in frames 0 to 3 of every eight, the other in
  // 4 to 7.
  const isUp = frame % 8 < 4
  // Later entries cover earlier ones, so the bursts stay behind the trophy and the players. The
  // empty last row of the trophy and the empty first row of the podium both fall on row 44, which
  // is why the one stands right on the other.
  return placeAll(evening, [
    [burst(frame, 2, 'Y'), 18, 8],
    [burst(frame, 12, 'R'), 102, 5],
    [burst(frame, 22, 'C'), 34, 14],
    [podium, 43, 44],
    [trophy, 52, 24],
    [
      player({
        clothes: 'red',
        hair: 'yellow',
        left: isUp ? 'up' : 'out',
        right: isUp ? 'up' : 'out',
        eyes: eyes(frame, 9),
      }),
      18,
      38,
    ],
    [
      player({
        clothes: 'cyan',
        hair: 'coal',
        skin: 'brown',
        left: isUp ? 'out' : 'up',
        right: isUp ? 'out' : 'up',
        eyes: eyes(frame, 25),
      }),
      94,
      38,
    ],
  ])
}

// ---------------------------------------------------------------- servers

const rack = finish(
  paint(26, 40, (x, y) => {
    // Dark bars two rows thick come back every nine rows and leave four bays of seven rows: 2 to
    // 8, 11 to 17, 20 to 26 and 29 to 35.
    if (x < 1 || x > 24 || y < 1 || y > 38) return '.'
    return x < 3 || x > 22 || y % 9 < 2 ? 'k' : 'a'
  }),
)

const meadow = land(land(sky(WIDTH, HEIGHT, 'day'), { colour: 'cyan', top: 36, rise: 8 }), {
  colour: 'green',
  top: 50,
  rise: 2,
  seed: 1,
})

/**
 * The rack begins at row 16, so lamps at 21 and every nine rows below sit in the middle row of
 * each bay. Three frames of shift per unit keep the left lamps from changing together: unit 0 is
 * lit in frames 0 to 3, unit 1 in 5 to 7 and 0.
 */
const servers = (frame: number) =>
  placeAll(meadow, [
    [rack, 52, 16],
    ...[0, 1, 2, 3].map(
      (unit) => [[(frame + unit * 3) % 8 < 4 ? 'gg.GG' : '77.GG'], 57, 21 + unit * 9] as const,
    ),
    [player({ clothes: 'orange', eyes: eyes(frame, 9) }), 12, 36],
    [player({ clothes: 'purple', hair: 'yellow', eyes: eyes(frame, 25) }), 100, 36],
  ])

// ---------------------------------------------------------------- purchases

const chest = finish(grid`
  ....................
  .nnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnn.
  .yyyyyyyyyyyyyyyyyy.
  .nnnnnnnyyyynnnnnnn.
  .nnnnnnnyyyynnnnnnn.
  .nnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnn.
  ....................
`)

/**
 * The chest sits one pixel lower during the first half of every 16 frames, so it bobs twice in a
 * loop.
 */
const savePurchases = (frame: number) =>
  placeAll(meadow, [[chest, 55, 46 + Number(frame % 16 < 8)]])

// ---------------------------------------------------------------- the first start

const village = placeAll(meadow, [
  [house, 92, 38],
  [tree, 8, 40],
])

/**
 * The outer two wave by turns, four frames each, while the one between them only blinks.
 */
const launch = (frame: number) =>
  placeAll(village, [
    [player({ clothes: 'red', hair: 'yellow', left: frame % 8 < 4 ? 'up' : 'out' }), 34, 40],
    [player({ eyes: eyes(frame, 12) }), 54, 41],
    [
      player({
        clothes: 'purple',
        hair: 'coal',
        skin: 'brown',
        right: frame % 8 < 4 ? 'out' : 'up',
      }),
      74,
      40,
    ],
  ])

/**
 * Frame 4 serves as the still because no player blinks in it and the first rocket has already
 * burst. Periods inside a scene must divide 32, as 8 and 16 do, or the loop jumps at its end.
 */
const pair = (name: string, draw: (frame: number) => Picture) => ({
  [`signIn/Sign-in_Prompts_${name}`]: draw(4),
  [`signIn/Sign-in_Prompts_${name} Animated`]: frames(32, draw),
})

export default {
  ...pair('Achievements', achievements),
  ...pair('Servers', servers),
  ...pair('Save_Purchases', savePurchases),
  ...pair('Launch', launch),
}
