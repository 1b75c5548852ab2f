import {
  check,
  finish,
  grid,
  isAmong,
  land,
  paint,
  placeAll,
  player,
  sky,
  stillAndAnimated,
  type Picture,
} from '@build/pictures'

/** Each thing that was bought takes this many frames to be put away. */
const TURN = 16

const stall = finish(
  paint(50, 42, (x, y) => {
    const margin = Math.min(x, 49 - x)
    if (margin < 1 || y < 1 || y > 40) return '.'
    const isRed = Math.floor((x - 1) / 6) % 2 === 0
    // The awning ends in rounded tongues.
    if (y < 11) return y === 10 && [0, 5].includes((x - 1) % 6) ? '.' : isRed ? 'r' : 'w'
    if (y > 26) return margin < 2 ? '.' : 'n'
    return isAmong(margin, 3, 3) ? 'n' : '.'
  }),
)

const goods = [
  finish(grid`
    ...........
    ....nnn....
    ....www....
    ....www....
    ...wwwww...
    ..ppppppp..
    ..ppppppp..
    ..ppppppp..
    ...ppppp...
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

const bubble = placeAll(
  finish(grid`
    ..............
    ..wwwwwwwwww..
    .wwwwwwwwwwww.
    .wwwwwwwwwwww.
    .wwwwwwwwwwww.
    .wwwwwwwwwwww.
    .wwwwwwwwwwww.
    .wwwwwwwwwwww.
    ..wwwwwwwwww..
    .....www......
    ......w.......
    ..............
  `),
  [[check('g'), 3, 2]],
)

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

const background = placeAll(
  land(land(sky(130, 64, 'day'), { colour: 'orange', top: 40, rise: 7, seed: 2 }), {
    colour: 'sand',
    top: 50,
    rise: 1,
    seed: 3,
  }),
  [
    [stall, 5, 17],
    [coin, 26, 47],
  ],
)

const draw = (frame: number): Picture => {
  // The still picture, which is the first, shows a purchase on its way.
  const time = frame + 7
  const moving = Math.floor(time / TURN) % goods.length
  const age = time % TURN
  const flight = Math.min(Math.max(age - 2, 0) / 8, 1)
  const isStored = age > 10
  const arc = 4 * flight * (1 - flight)
  const shown = goods.map((good, i): [Picture, number, number] => {
    const left = 12 + i * 13
    if (i !== moving) return [good, left, 35]
    return [good, Math.round(left + (82 - left) * flight), Math.round(35 + 12 * flight - 22 * arc)]
  })
  return placeAll(background, [
    [player({ clothes: 'green', hair: 'orange', right: isStored ? 'up' : 'down' }), 108, 38],
    ...(isStored ? [] : [[openLid, 74, 43] as const]),
    ...shown,
    isStored ? [closedChest, 74, 46] : [closedChest.slice(5), 74, 51],
    [isStored ? bubble : ['.'], 81, 31 + Number(age === 11)],
  ])
}

export default stillAndAnimated('Sign-in_Prompts_Save_Purchases', goods.length * TURN, draw)
