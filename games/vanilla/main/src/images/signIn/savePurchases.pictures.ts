/*
 * Draws a shop in which three goods fly one after another from the stall into a chest. The frame
 * number gives which of them is moving and the age of its turn, and everything else follows from
 * these two: the flight, the refilled shelf, the lid and the bubble. The order of the layers does
 * the hiding, as goods go behind the counter and into the chest.
 */
import {
  bubble,
  check,
  finish,
  grid,
  meadow,
  placeAll,
  player,
  stillAndAnimated,
  type Picture,
} from '@build/pictures'
import { stall } from '../stall'

/** Each thing that was bought takes this many frames to be put away. */
const TURN = 16

const goods = [
  finish(grid`
    ...........
    ....nnn....
    ....www....
    ....www....
    ...wwwww...
    ..ggggggg..
    ..ggggggg..
    ..ggggggg..
    ...ggggg...
    ...........
  `),
  finish(grid`
    ...........
    ...........
    ...ccccc...
    ..ccccccc..
    .ccccccccc.
    ..ccccccc..
    ...ccccc...
    ....ccc....
    .....c.....
    ...........
  `),
  finish(grid`
    ...........
    ...........
    ..rrr.rrr..
    .rrrrrrrrr.
    .rrrrrrrrr.
    .r.rrrrr.r.
    ...rrrrr...
    ...rrrrr...
    ...rrrrr...
    ...........
  `),
]

const closedChest = finish(grid`
  ............................
  ...nnnnnnnnnnnnnnnnnnnnnn...
  .nnnnnnnnnnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnnnnnnnnnn.
  .yyyyyyyyyyyyyyyyyyyyyyyyyy.
  .nnnnnnnnnnyyyyyynnnnnnnnnn.
  .nnnnnnnnnnyy##yynnnnnnnnnn.
  .nnnnnnnnnnyyyyyynnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnnnnnnnnnn.
  .nnnnnnnnnnnnnnnnnnnnnnnnnn.
  ............................
`)

/** The lid stands up behind what lies in the chest. */
const openLid = finish(grid`
  ............................
  ..nnnnnnnnnnnnnnnnnnnnnnnn..
  ..nnnnnnnnnnnnnnnnnnnnnnnn..
  ..n0000000000000000000000n..
  ..n0000000000000000000000n..
  .yyyyyyyyyyyyyyyyyyyyyyyyyy.
  .##########################.
  .##########################.
`)

const coin = finish(grid`
  .........
  ...yyy...
  ..yyyyy..
  .yyy6yyy.
  .yyy6yyy.
  .yyy6yyy.
  ..yyyyy..
  ...yyy...
  .........
`)

/**
 * The lower part of the stall once more, with a coin on it. It is laid over the goods at row 43,
 * which is 17 + 26, so it falls exactly on the part it repeats.
 */
const counter = placeAll(stall.slice(26), [[coin, 21, 4]])

const evening = meadow(130, 64, 'evening')

const draw = (frame: number): Picture => {
  // The still picture, which is the first, shows a purchase on its way.
  const time = frame + 7
  const moving = Math.floor(time / TURN) % goods.length
  const age = time % TURN
  // The flight runs from 0 at age 2 to 1 at age 10, and is held at both ends.
  const flight = Math.min(Math.max(age - 2, 0) / 8, 1)
  const isStored = age > 10
  // A parabola that is 0 at both ends of the flight and 1 halfway. In frame 0 the age is 7, the
  // flight 0.625 and the arc 0.9375, which puts the first thing at 56, 22.
  const arc = 4 * flight * (1 - flight)
  // Must match the place of the same thing among the supplies, or it jumps when it takes off.
  const left = 12 + moving * 13
  const supplies = goods.map((good, i): [Picture, number, number] => {
    // The thing that flew in the turn before comes back here, rising ten pixels from behind the
    // counter in five frames.
    const wasLast = (i + 1) % goods.length === moving
    return [
      i === moving ? ['.'] : good,
      12 + i * 13,
      35 + (wasLast ? Math.max(10 - age * 2, 0) : 0),
    ]
  })
  // The lid goes before the flying thing and the chest after it, so the thing drops in between
  // them. Once stored, it is still drawn at 82, 47, where the closed chest covers it. Without its
  // first five rows the chest begins five lower, so its body doesn't move when the lid shuts.
  return placeAll(evening, [
    [stall, 5, 17],
    ...supplies,
    [counter, 5, 43],
    [player({ clothes: 'green', hair: 'orange', right: isStored ? 'up' : 'down' }), 108, 38],
    ...(isStored ? [] : [[openLid, 74, 43] as const]),
    [
      goods[moving],
      Math.round(left + (82 - left) * flight),
      Math.round(35 + 12 * flight - 22 * arc),
    ],
    isStored ? [closedChest, 74, 46] : [closedChest.slice(5), 74, 51],
    [isStored ? bubble(check('g')) : ['.'], 81, 31 + Number(age === 11)],
  ])
}

/**
 * The length is a whole number of turns, so the last frame leads on to the first.
 */
export default stillAndAnimated('Sign-in_Prompts_Save_Purchases', goods.length * TURN, draw)
