/*
 * Draws eight scenes and four reward pictures as letters, in which each letter stands for a
 * colour, and exports them under the paths of the images they become. A scene begins with a
 * background as large as WIDTH and HEIGHT; figures and things are then laid over it from back to
 * front, so the order within a list decides what covers what. The scenes go out twice: enlarged as
 * screenshots, and cut down to their middle as achievements. Everything is worked out once, when
 * the module is loaded, and a picture has to be declared before the scene that uses it.
 */
import {
  blend,
  bubble,
  cloudBank,
  cottage,
  enlarge,
  eveningCloud,
  finish,
  fir,
  grid,
  heart,
  house,
  land,
  letterAt,
  meadow,
  moon,
  oak,
  outline,
  paint,
  pine,
  placeAll,
  player,
  recolour,
  sky,
  stand,
  stars,
  stone,
  sun,
  water,
  type Picture,
} from '@build/pictures'

/** What players have seen, built and done, as they took it themselves. */
const WIDTH = 128
/**
 * The cut for achievements takes columns 22 to 105 and rows 14 to 61 of a scene. What a scene is
 * about has to stand within these, and a scene smaller than 106 by 62 would leave the cut without
 * letters.
 */
const HEIGHT = 72

/**
 * Mira and Rowan come back in several scenes, so a change to their clothes or arms shows in all of
 * those.
 */
const lou = player({ clothes: 'yellow', hair: 'orange', left: 'up', right: 'up' })
const mira = player({ clothes: 'red', hair: 'coal', right: 'out' })
const rowan = player({ clothes: 'green' })

/**
 * Only the logs go through finish. The flames are laid on afterwards, from column 4 and row 1, so
 * finish doesn't touch them. Their nine rows reach down to row 9, where the lowest one stands in
 * front of the logs.
 */
const fire = placeAll(
  finish(grid`
    ....................
    ....................
    ....................
    ....................
    ....................
    ....................
    ....................
    ....................
    .nnnn..........nnnn.
    ..nnnnnnnnnnnnnnnn..
    ...nnnnnnnnnnnnnn...
    .nnnn..........nnnn.
    ....................
  `),
  [
    [
      grid`
        .....r......
        .....rr..r..
        .r..rrrrrr..
        ..rrrooorr..
        .rrrooooorr.
        .rrooyyyoorr
        .rooyyYyyor.
        ..ooyYWYyo..
        ...oyWWWy...
      `,
      4,
      1,
    ],
  ],
)

/** The light of a fire on what is around it. */
const campfire = stand(meadow(WIDTH, HEIGHT, 'night'), [
  [fir, -52],
  [house, 50],
  [rowan, -26],
  [fire, 0],
  [lou, 26],
])

/**
 * The first check that fits wins, so posts stand before planks and planks before the red wall. At
 * x = 31 and y = 35 there is a post, although the wall would reach there too.
 */
const scaffold = finish(
  paint(50, 42, (x, y) => {
    // Leaves a rim of one empty letter, as the drawn grids have it. It also takes x = 0 from the
    // first post, which is two letters wide where the others have three (15 to 17, 30 to 32, 45 to
    // 47).
    if (x < 1 || y < 1 || x > 48 || y > 40) return '.'
    if (x % 15 < 3) return 'n'
    if (y === 14 || y === 15 || y === 28 || y === 29) return 's'
    return y > 29 && x > 3 && x < 46 ? 'r' : '.'
  }),
)
/**
 * The third number of the worker is a height. It belongs to the upper planks, whose lower row 15
 * lies 42 - 15 = 27 rows above the bottom of the scaffold, so both have to change together.
 */
const building = stand(meadow(WIDTH, HEIGHT, 'day'), [
  [oak, -54],
  [scaffold, 18],
  [player({ clothes: 'orange', left: 'out', right: 'up' }), 10, 27],
  [mira, -20],
])

/**
 * The lowest rows are the hull. In the evening scene it begins at row 38 + 12 = 50, which is below
 * the waterline at 42.
 */
const boat = finish(grid`
  ........................................
  ...................nn...................
  ...................nnwwwww..............
  ...................nnwwwwwww............
  ...................nnwwwwwwwww..........
  ...................nnrrrrrrrrrr.........
  ...................nnrrrrrrrrrrr........
  ...................nnwwwwwwwwwwww.......
  ...................nnwwwwwwwwwwwww......
  ...................nnwwwwwwwwwwwwww.....
  ...................nn...................
  ...................nn...................
  .nnnn..............nn.............nnnnn.
  .nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn.
  ..nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn..
  ...nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn...
  ....nnnnnnnnnnnnnnnnnnnnnnnnnnnnnnnn....
  ........................................
`)
/**
 * Sun and clouds are in the sky before water gets it, while Rowan and the boat come after, so
 * water has no part in them. Rowan is placed before the boat, which therefore covers him where the
 * two overlap.
 */
const sailing = placeAll(
  water(
    placeAll(sky(WIDTH, HEIGHT, 'evening'), [
      [sun, 84, 26],
      [eveningCloud, 14, 12],
      [eveningCloud, 92, 16],
    ]),
    42,
  ),
  [
    [rowan, 42, 31],
    [boat, 38, 38],
  ],
)

/**
 * The flag has 15 rows and starts at row 20, so its pole ends in row 34. That is also the first
 * filled row of the mountain, 33 + 1. Whoever moves one of them has to move the other, and the
 * climber as well.
 */
const summit = placeAll(
  land(
    placeAll(sky(WIDTH, HEIGHT, 'day'), [
      [cloudBank, 4, 40],
      [cloudBank, 86, 36],
      [cloudBank, 100, 48],
    ]),
    { colour: 'cyan', top: 62, rise: 6, seed: 3 },
  ),
  [
    [
      finish(
        paint(84, 40, (x, y) => {
          // Half the width, which grows by 3.6 after every four rows and so gives the slope its
          // steps: 14 in rows 1 to 3, 17.6 in rows 4 to 7. From row 32 on it is 42.8 or more and
          // fills the whole width.
          const edge = 14 + Math.floor(y / 4) * 3.6
          if (y < 1 || Math.abs(x - 42) > edge) return '.'
          // The snow ends at a different row in neighbouring columns, since x * 5 jumps about
          // within the remainders of 7. Column 42 has the remainder 0 and is white down to row 6,
          // column 46 has 6 and is white down to row 9.
          return y < 7 + ((x * 5) % 7) / 2 ? 'w' : 'a'
        }),
      ),
      22,
      33,
    ],
    [
      outline(grid`
      ...........
      .nrrrrrr...
      .nrrrrrrrr.
      .nrrrrrrrr.
      .nrrrrrr...
      .n.........
      .n.........
      .n.........
      .n.........
      .n.........
      .n.........
      .n.........
      .n.........
      .n.........
      .n.........
    `),
      70,
      20,
    ],
    [player({ clothes: 'blue', left: 'up', right: 'up' }), 52, 15],
  ],
)

/**
 * Fields of four letters by one row, shifted by a field in each row: the first row starts with
 * white, the second with red. As 54 is no multiple of 4, the last field is only two letters wide.
 */
const blanket = paint(54, 4, (x, y) => ((Math.floor(x / 4) + y) % 2 ? 'R' : 'W'))
/**
 * The blanket precedes Mira and Rowan, so they are in front of it, and its -4 moves it off the
 * line on which they stand. For the bubble the heart loses every second row and keeps columns 1 to
 * 10, which makes it small without another drawing.
 */
const picnic = stand(meadow(WIDTH, HEIGHT, 'day'), [
  [cottage, -46],
  [oak, 50],
  [blanket, 6, -4],
  [mira, -8],
  [rowan, 20],
  [
    bubble(
      recolour(heart, { white: 'red' })
        .filter((_, y) => y % 2)
        .map((row) => row.slice(1, 11)),
    ),
    8,
    20,
  ],
])

/**
 * Its feet are in row 14 of the drawing, which the winter scene puts at row 45 + 14 = 59, just
 * below the top of the white ground at 58.
 */
const snowman = finish(grid`
  ..................
  .....kkkkkkkk.....
  .....kkkkkkkk.....
  ...kkkkkkkkkkkk...
  .....wwwwwwww.....
  .....w#wwww#w.....
  .....wwwoowww.....
  .....wwwwwwww.....
  ....rrrrrrrrrr....
  ...wwwwwwwwwwww...
  ..wwwwww##wwwwww..
  ..wwwwwwwwwwwwww..
  ..wwwwww##wwwwww..
  ..wwwwwwwwwwwwww..
  ...wwwwwwwwwwww...
  ..................
`)
/**
 * Without "as const" the value would widen to string, because the object is declared apart from
 * the calls that take it.
 */
const white = { green: 'white' } as const
/**
 * The inner land is the farther one and is drawn first; the white ground then covers its lower
 * part. Snowman and player come last, in front of both.
 */
const winter = placeAll(
  land(
    land(placeAll(sky(WIDTH, HEIGHT, 'day'), [[cloudBank, 70, 8]]), {
      colour: 'cyan',
      top: 42,
      rise: 8,
      seed: 8,
      things: [-40, -20, 30].map((distance) => [recolour(pine, white), distance] as const),
    }),
    { colour: 'white', top: 58, rise: 0, things: [[recolour(fir, white), -46]] },
  ),
  [
    [snowman, 62, 45],
    [player({ clothes: 'purple', left: 'half up' }), 86, 40],
  ],
)

/** Dark but for what the lantern shows. */
const tunnel = paint(WIDTH, HEIGHT, (x, y) => {
  // Lies between 12 - 5 = 7 and 12 + 5 + 4 = 21, well above the ground at 59. The absolute sine
  // gives the roof its sharp notches, which a plain sine would round off.
  const roof = 12 + 5 * Math.sin(x / 8) + 4 * Math.abs(Math.sin(x / 3.3))
  // The point 59, 50 is the middle of the lantern, which the cave scene puts at 56, 46 and which
  // is 6 by 8 letters large. The light doesn't follow the lantern by itself. The factor 1.2 makes
  // rows count for more than columns, so the light is wider than high.
  const toLantern = Math.hypot(x - 59, (y - 50) * 1.2)
  if (y < roof || y > 58) return y === 59 ? 'a' : blend('k3', toLantern / 60, x, y)
  return blend('o50~', toLantern / 52, x, y)
})
const lantern = outline(grid`
  ......
  ..kk..
  .kkkk.
  .yYYy.
  .yWYy.
  .yYYy.
  .kkkk.
  ......
`)
const crystal = finish(grid`
  ............
  .....cc.....
  ....cccc....
  .cc.cccc....
  .cccccccc.c.
  .cccccccccc.
  ..ccccccccc.
  ............
`)
/**
 * The tunnel already has the light in it, so what is placed here is drawn in its own colours,
 * however far from the lantern it is.
 */
const cave = placeAll(tunnel, [
  [player({ clothes: 'orange', right: 'out' }), 40, 40],
  [lantern, 56, 46],
  [crystal, 84, 52],
  [recolour(crystal, { cyan: 'purple' }), 104, 53],
  [stone, 14, 54],
])

/**
 * In the scene this starts at row 44, so only its rows up to 27 lie within the 72 rows of the
 * picture.
 */
const roof = finish(
  paint(100, 34, (x, y) => {
    // Half the width grows by 1.2 in each row: 17.2 in row 1, which fills columns 33 to 66, and
    // 48.4 in row 27, which fills 2 to 97.
    if (y < 1 || y > 32 || Math.abs(x - 49.5) > 16 + y * 1.2) return '.'
    // Rows 4, 9, 14 and so on are the dark lines between the tiles.
    return y % 5 === 4 ? '4' : 'r'
  }),
)
/**
 * The moon comes after the stars, so that no star shines through it.
 */
const heaven = placeAll(sky(WIDTH, HEIGHT, 'night'), [
  [stars(WIDTH, 60), 0, 0],
  [moon, 18, 10],
])
const stargazing = placeAll(heaven, [
  [roof, 14, 44],
  [rowan, 44, 25],
  [player({ clothes: 'red', hair: 'coal', right: 'up' }), 64, 25],
])

/**
 * The keys become file names. The list of seeds asks for summit, winter, sailing and cave by these
 * names, so a new name is needed there too. The last scene has another name here than in its file
 * because "stars" is already the imported function.
 */
const screenshots = { campfire, building, sailing, summit, picnic, winter, cave, stars: stargazing }

/** What matters of a picture, in the size that achievements have. */
const detail = (picture: Picture): Picture =>
  paint(84, 48, (x, y) => letterAt(picture, x + 22, y + 14))

/**
 * Gives pairs of path and picture. The folder keeps the two sets apart, which would otherwise
 * overwrite each other under the same names.
 */
const each = (folder: string, draw: (picture: Picture) => Picture) =>
  Object.entries(screenshots).map(([name, picture]) => [`images/${folder}/${name}`, draw(picture)])

export default {
  ...Object.fromEntries([
    ...each('screenshots', (picture) => enlarge(picture, 4)),
    ...each('achievements', detail),
  ]),
  'images/rewards/nightcap': finish(grid`
    ........................
    .........bbbb...........
    .......bbbbbbbb.........
    ......bbbbbbbbbb........
    .....bbbbbbbbbbbb.......
    .....bbbbbbbbbbbbb......
    ....yyyyyyyyyybbbb......
    ....bbbbbbbbbbbbbbb.....
    ....bbbbbbbbbbb.bbb.....
    ...yyyyyyyyyyyy.bbbb....
    ...bbbbbbbbbbbb..bbb....
    ...bbbbbbbbbbbb..bbb....
    ...bbbbbbbbbbbb.wwwww...
    ..wwwwwwwwwwwwww.wwwww..
    ..wwwwwwwwwwwwww.wwwww..
    ..wwwwwwwwwwwwww.wwwww..
    ..wwwwwwwwwwwwww..www...
    ........................
  `),
  'images/rewards/cape': finish(grid`
    ........................
    .......yyyyyyyyyy.......
    ......yyyyyyyyyyyy......
    ......cccccccccccc......
    .....cccccccccccccc.....
    .....cccccccccccccc.....
    ....cccccccwwccccccc....
    ....cccccccwwccccccc....
    ....cccccwwwwwwccccc....
    ...ccccccccwwcccccccc...
    ...ccccccccwwcccccccc...
    ...ccccwcccwwcccwcccc...
    ..cccccwwccwwccwwccccc..
    ..ccccccwwwwwwwwcccccc..
    ..cccccccccwwccccccccc..
    ..cccccccccccccccccccc..
    ..cccccccccccccccccccc..
    ........................
  `),
  'images/rewards/lantern': enlarge(lantern, 3),
  'images/rewards/crown': finish(grid`
    ........................
    .....r......y......r....
    ....rrr....yyy....rrr...
    .....r......y......r....
    .....g......g......g....
    ..g..gg....ggg....gg..g.
    ..gg.ggg..ggggg..ggg.gg.
    ..ggggggggggggggggggggg.
    ..ggggggggggggggggggggg.
    ..ggwgggggwggggwgggwggg.
    ..gwwwgggwwwggwwwgwwwgg.
    ..ggwgggggwggggwgggwggg.
    ..ggggggggggggggggggggg.
    ...ggggggggggggggggggg..
    ........................
  `),
}
