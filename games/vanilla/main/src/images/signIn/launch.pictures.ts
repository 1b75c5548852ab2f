import {
  cloud,
  finish,
  grid,
  house,
  isAmong,
  land,
  paint,
  placeAll,
  player,
  sky,
  stillAndAnimated,
  tree,
  type Picture,
} from '@build/pictures'

const sun = paint(25, 25, (x, y) => (Math.hypot(x - 12, y - 12) < 12.3 ? 'Y' : '.'))

const tower = finish(grid`
  ................
  .aaa..aaaa..aaa.
  .aaa..aaaa..aaa.
  .aaaaaaaaaaaaaa.
  ..aaaaaaaaaaaa..
  ..aaaaa##aaaaa..
  ..aaaaa##aaaaa..
  ..aaaaa##aaaaa..
  ..aaaaaaaaaaaa..
  ..aaaaaaaaaaaa..
  ..aaaaaaaaaaaa..
  ..aaaaaaaaaaaa..
  ..aaaaaaaaaaaa..
  ..aaaaaaaaaaaa..
  ..aaaaaaaaaaaa..
  ..aaaaaaaaaaaa..
  ................
`)

const flags = [
  grid`
    #rrrr....
    #rrrrrrr.
    #rrrrrrr.
    #...rrrr.
    #........
    #........
  `,
  grid`
    #....rrr.
    #rrrrrrr.
    #rrrrrrr.
    #rrrr....
    #........
    #........
  `,
]

const dogs = ['n.......', '.n......'].map((tail) =>
  finish([
    '..............',
    '........n..n..',
    `.${tail}nnnn.`,
    '.nn.....n#n#..',
    '..nnnnnnnnnnn.',
    '..nnnnnnnnn...',
    '..nnnnnnnn....',
    '..nn....nn....',
    '..nn....nn....',
    '..............',
  ]),
)

const hills = placeAll(sky(130, 64, 'day'), [
  [sun, 53, 18],
  [cloud, 12, 9],
  [cloud, 98, 6],
])
const village = placeAll(land(hills, { colour: 'cyan', top: 38, rise: 6, seed: 5 }), [
  [tower, 100, 30],
  [tree, 0, 33],
  [house, 11, 32],
  [tree, 117, 35],
])
const meadow = land(village, { colour: 'green', top: 45, rise: 3, seed: 1 })

const friends = [
  { clothes: 'orange', hair: 'coal', skin: 'brown' },
  { clothes: 'red', hair: 'yellow' },
  { clothes: 'purple', hair: 'orange' },
] as const

const draw = (frame: number): Picture =>
  placeAll(meadow, [
    [flags[Math.floor(frame / 4) % 2], 107, 24],
    [dogs[isAmong(frame, 12, 20) ? Math.floor(frame / 2) % 2 : 0], 100, 52],
    ...friends.map((looks, i) => {
      const isWaving = isAmong(frame, i * 8, 12)
      const arm = isWaving && frame % 6 < 3 ? 'up' : isWaving ? 'half up' : 'down'
      const eyes = isAmong(frame, (i * 13 + 20) % 40, 2) ? 'closed' : 'open'
      const picture = player({ ...looks, eyes, [i < 2 ? 'left' : 'right']: arm })
      return [picture, 34 + i * 22, 41 - (i % 2)] as const
    }),
  ])

export default stillAndAnimated('Sign-in_Prompts_Launch', 40, draw)
