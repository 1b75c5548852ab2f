/*
 * Draws one scene of 64 by 36 for each event. First come the places, then the creatures, tools and
 * buildings, made once and shared by several events, and last the table that puts them together.
 * Two ways of placing are mixed there: `stand` counts sideways from the middle of a meadow, while
 * `over` takes the left and top of each part. In both, order decides what covers what. Shapes keep
 * an empty border of about a pixel, and faces are laid on after `finish`.
 */
import {
  blend,
  cloud,
  finish,
  fir,
  flower,
  grid,
  land,
  meadow,
  mirror,
  outline,
  paint,
  place,
  placeAll,
  player,
  recolour,
  sky,
  stand,
  stars,
  stone,
  type Picture,
} from '@build/pictures'
import { campfire } from '../campfire'
import { gloom } from '../creatures'
import { skyIsland } from '../skyIsland'

/** What can happen on a server, each by the id of its event. */
const WIDTH = 64
const HEIGHT = 36

const day = meadow(WIDTH, HEIGHT, 'day')
const evening = meadow(WIDTH, HEIGHT, 'evening')
const night = meadow(WIDTH, HEIGHT, 'night')

/** A hall under the ground, in any stone, with a light in its middle. */
const hall = (light: string, ground: string) =>
  paint(WIDTH, HEIGHT, (x, y) => {
    // The ceiling hangs 3 to 6 pixels deep: a slow wave with a small step on two of every seven
    // columns. At x 5 it is about 5.7, which fills rows 0 to 5.
    const roof = 3 + 2 * Math.abs(Math.sin(x / 5)) + (x % 7 > 4 ? 1 : 0)
    // Row 31 is the surface of the floor and takes the first letter; ceiling and deeper floor take
    // the second.
    if (y < roof || y > 30) return ground.charAt(y === 31 ? 0 : 1)
    // The letters of `light` run from the middle outwards. Dividing x by 1.6 makes the glow wider
    // than high, so the side wall at x 0 is at 20 / 24 of the way.
    return blend(light, Math.hypot((x - 32) / 1.6, y - 18) / 24, x, y)
  })
const cave = hall('kk3~', 'a2')
const underworld = hall('54~', 'r4')
/**
 * The stars stop at row 22, above the land that begins around 29.
 */
const endOfTheWorld = place(
  land(sky(WIDTH, HEIGHT, 'night'), { colour: 'sand', top: 29, rise: 1 }),
  stars(WIDTH, 22),
  0,
  0,
)

/**
 * The eyes lie in row 8 of the body, which spans columns 13 to 24 there, so at 15 to 22 they leave
 * two pixels on each side. A change to the drawing has to keep that row in step.
 */
const dragon = place(
  finish(grid`
    ......................................
    .kkkkkk......................kkkkkkkk.
    ..kkkkkkkk................kkkkkkkkkk..
    ...kkkkkkkkk............kkkkkkkkkkk...
    ....kkkkkkkkkk..kkkk..kkkkkkkkkkkk....
    ......kkkkkkkkkkkkkkkkkkkkkkkkkkk.....
    ........kkkkkkkkkkkkkkkkkkkkkkk.......
    .............kkkkkkkkkkkk.............
    .............kkkkkkkkkkkk.............
    .............kkkkkkkkkkkk.............
    ..............kkkkkkkkkk..............
    ...............kkkkkkkk...............
    ................kkkkkk................
    ......................................
  `),
  grid`PP....PP`,
  15,
  8,
)

/**
 * The eyes take columns 8 to 11, the middle of a head that runs from 6 to 13.
 */
const wraith = place(
  finish(grid`
    ....................
    .......iiiiii.......
    ......iiiiiiii......
    ......iiiiiiii......
    ......iiiiiiii......
    ....iiiiiiiiiiii....
    ..iiiiiiiiiiiiiiii..
    .iiiiiiiiiiiiiiiiii.
    .iii.iiiiiiiiii.iii.
    .ii..iiiiiiiiii..ii.
    .....iiiiiiiiii.....
    .....iiiiiiiii......
    ......iiii.iii......
    ......iii...ii......
    .......i............
    ....................
  `),
  grid`C..C`,
  8,
  3,
)

const sword = finish(grid`
  ...............
  ...........ccc.
  ..........cccc.
  .........cccc..
  ........cccc...
  .......cccc....
  ......cccc.....
  .nn..cccc......
  ..nncccc.......
  ...nncc........
  ...nnnn........
  ..nn.nnn.......
  .nn...nn.......
  ...............
`)

const pickaxe = finish(grid`
  ................
  ...ccccccc......
  ....ccccccccc...
  .........ncccc..
  ........nn.ccc..
  .......nn...ccc.
  ......nn....ccc.
  .....nn.....ccc.
  ....nn......cc..
  ...nn.......cc..
  ..nn........c...
  .nn.............
  ................
`)

const helmet = finish(grid`
  ................
  ...cccccccccc...
  ..cccccccccccc..
  .cccccccccccccc.
  .cccccccccccccc.
  .cccccccccccccc.
  .cccc......cccc.
  .cccc......cccc.
  .ccc........ccc.
  ................
`)

const diamond = finish(grid`
  ..............
  ...cccccccc...
  ..cccccccccc..
  .cccccccccccc.
  .cccccccccccc.
  ..cccccccccc..
  ...cccccccc...
  ....cccccc....
  .....cccc.....
  ......cc......
  ..............
`)

/**
 * The dots beside the eye are empty, so the face shows through them.
 */
const sheep = place(
  finish(grid`
    ....................
    .....wwwwwwwwwwwww..
    .ffffwwwwwwwwwwwwww.
    .ffffwwwwwwwwwwwwww.
    .ffffwwwwwwwwwwwwww.
    .ffffwwwwwwwwwwwwww.
    .....wwwwwwwwwwwwww.
    .....wwwwwwwwwwwww..
    ......ff.......ff...
    ......ff.......ff...
    ....................
  `),
  grid`#..`,
  2,
  3,
)

/**
 * The marks suggest writing without spelling anything, so the tag suits any scene.
 */
const nameTag = place(
  finish(grid`
    ................
    .ssssssssssssss.
    .ssssssssssssss.
    .ssssssssssssss.
    .ssssssssssssss.
    .ssssssssssssss.
    ................
  `),
  grid`
    ##.#.##.##
    ..........
    #.###.#...
  `,
  3,
  2,
)

const bricks =
  (letters: string): ((x: number, y: number) => string) =>
  (x, y) =>
    letters.charAt(y % 4 === 3 || (x + (y & 4)) % 8 === 7 ? 1 : 0)

/** A gate that leads elsewhere, in its frame. */
const gate = (frame: string, inside: string) =>
  outline(
    paint(22, 28, (x, y) => {
      if (x < 1 || x > 20 || y < 1 || y > 26) return '.'
      // The bricks are 4 pixels thick on all sides: columns 1 to 4 and 17 to 20, rows 1 to 4 and
      // 23 to 26.
      if (x < 5 || x > 16 || y < 5 || y > 22) return bricks(frame)(x, y)
      // The height is divided by 1.5 so that the glow follows the tall opening. Even its corner
      // stays below 1, at about 0.88.
      return blend(inside, Math.hypot(x - 10.5, (y - 13.5) / 1.5) / 9, x, y)
    }),
  )

const mushroom = finish(grid`
  ......................
  ......rrrrrrrrrr......
  ...rrrrrrwwwrrrrrrr...
  ..rrwwrrrwwwrrrrwwrr..
  .rrrwwrrrrrrrrrrwwrrr.
  .rrrrrrrrrrrrrrrrrrrr.
  .rrrr..wwwwwwww..rrrr.
  .......wwwwwwww.......
  .......wwwwwwww.......
  .......wwwwwwww.......
  .......wwwwwwww.......
  .......wwwwwwww.......
  .......wwwwwwww.......
  .......wwwwwwww.......
  ......................
`)

const tower = finish(
  paint(22, 30, (x, y) => {
    // Rows 3 to 10 are the lookout, 20 pixels wide; the battlements above it and the shaft below
    // are 12.
    const isWide = y > 2 && y < 11
    if (y < 1 || y > 28 || x < (isWide ? 1 : 5) || x > (isWide ? 20 : 16)) return '.'
    if (y < 3) return x % 4 < 2 ? 'n' : '.'
    // Dark gaps at x 2, 7, 12 and 17 open the lookout between its posts.
    if (y > 4 && y < 9) return x % 5 === 2 ? '3' : 'n'
    return (x === 10 || x === 11) && y > 21 ? '3' : y < 12 ? 'n' : 'a'
  }),
)

const mansion = outline(
  paint(50, 28, (x, y) => {
    if (y < 1 || y > 26) return '.'
    // The roof widens by 1.1 on each side per row, from 32 pixels at its top to 48 above walls
    // that are 44 wide, so its eaves stick out. Every third row is darker.
    if (y < 9) return Math.abs(x - 24.5) < 15 + y * 1.1 ? (y % 3 ? '3' : 'k') : '.'
    if (x < 3 || x > 46) return '.'
    const isWindow = x % 9 > 3 && x % 9 < 7 && y % 9 > 2 && y % 9 < 7
    // The door is decided before the windows, because the window columns 22 to 24 would otherwise
    // cut into it in rows 21 to 24.
    if (x > 21 && x < 28 && y > 18) return '0'
    return isWindow ? 'Y' : y === 17 || x % 9 === 0 ? '0' : 'n'
  }),
)

const book = finish(grid`
  ..................
  .wwwwwww..wwwwwww.
  .wwwwwwwwwwwwwwww.
  .wwwwwwwwwwwwwwww.
  .rwwwwwwwwwwwwwwr.
  .rrrrrrrrrrrrrrrr.
  ......rrrrrr......
  ..................
`)
/**
 * The two lights sit in columns 3 and 22, as far from the left edge as from the right.
 */
const table = place(
  finish(paint(26, 13, (x, y) => (x < 1 || x > 24 || y < 1 || y > 11 ? '.' : y < 5 ? 'r' : 'i'))),
  grid`C..................C`,
  3,
  7,
)

const map = place(
  finish(paint(36, 28, (x, y) => (x < 1 || x > 34 || y < 1 || y > 26 ? '.' : 's'))),
  paint(28, 20, (x, y) => {
    // Two waves of different length make a coast that does not look regular. At x 0 the shore is
    // 9: sea to row 6, three rows of bright grass, seven of darker grass, and another colour from
    // row 17.
    const shore = 9 + 4 * Math.sin(x / 4) + 2 * Math.sin(x / 1.7)
    return y > shore + 7 ? 'c' : y > shore ? 'g' : y > shore - 3 ? 'G' : 'C'
  }),
)

const ingot = finish(grid`
  ....................
  ....kkkkkkkkkkkkkk..
  ...kkkkkkkkkkkkkkk..
  ..kkkkkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkkkkk..
  ....................
`)

const flag = outline(grid`
  ............
  .nrrrrrr....
  .nrrrrrrrr..
  .nrrrrrrrrr.
  .nrrrrrrrr..
  .nrrrrrr....
  .n..........
  .n..........
  .n..........
  .n..........
  .n..........
  .n..........
  ............
`)

const banner = place(
  finish(grid`
    ..............
    .nnnnnnnnnnnn.
    ..wwwwwwwwww..
    ..wwwwwwwwww..
    ..wwwwwwwwww..
    ..wwwwwwwwww..
    ..wwwwwwwwww..
    ..wwwwwwwwww..
    ..wwwwwwwwww..
    ..wwwwwwwwww..
    ..wwwwwwwwww..
    ......nn......
    ......nn......
    ......nn......
    ......nn......
    ......nn......
    ......nn......
    ......nn......
    ..............
  `),
  grid`
    kkkkkk
    k#kk#k
    kkkkkk
    .####.
  `,
  4,
  4,
)

const grave = place(
  finish(grid`
    ................
    ....aaaaaaaa....
    ..aaaaaaaaaaaa..
    ..aaaaaaaaaaaa..
    ..aaaaaaaaaaaa..
    ..aaaaaaaaaaaa..
    ..aaaaaaaaaaaa..
    ..aaaaaaaaaaaa..
    ..aaaaaaaaaaaa..
    .aaaaaaaaaaaaaa.
    ................
  `),
  grid`
    333333
    ......
    .3333.
  `,
  5,
  4,
)

const mesa = (colours: string, width: number, height: number) =>
  finish(
    paint(width, height, (x, y) => {
      // Each step of five rows is two pixels wider on both sides. With a width of 30 the top
      // covers columns 7 to 22 and the next step 5 to 24; after the third step the border stops
      // it.
      const edge = Math.floor(y / 5) * 2
      if (x < 7 - edge || x > width - 8 + edge || x < 1 || x > width - 2 || y < 1) return '.'
      // Layers are three rows thick, and the letters start again when they run out. The bottom has
      // no empty row, so the rock can stand in the land.
      return colours.charAt(Math.floor(y / 3) % colours.length)
    }),
  )

const peak = finish(
  paint(56, 34, (x, y) => {
    if (y < 1 || Math.abs(x - 27.5) > 3 + Math.floor(y / 2) * 1.7 || x < 1 || x > 54) return '.'
    // The snow ends between rows 9 and 12. Multiplying x by 5 before taking the rest by 7 makes
    // neighbouring columns jump, which gives a ragged line.
    return y < 9 + ((x * 5) % 7) / 2 ? 'w' : 'a'
  }),
)

const column = (height: number) =>
  finish(
    paint(8, height, (x, y) => {
      // Three rows at either end are 6 wide, the shaft between them 4, at whatever height is asked
      // for.
      const isEnd = y < 4 || y > height - 5
      return y < 1 || y > height - 2 || x < (isEnd ? 1 : 2) || x > (isEnd ? 6 : 5) ? '.' : 'i'
    }),
  )

const beam = finish(paint(6, 25, (x, y) => (x < 1 || x > 4 || y < 1 || y > 23 ? '.' : 'n')))
/**
 * As wide as the two beams with the gap between them: they are placed at 15 and 43, and 43 + 6 =
 * 15 + 34.
 */
const lintel = finish(paint(34, 6, (x, y) => (x < 1 || x > 32 || y < 1 || y > 4 ? '.' : 'n')))
const rails = paint(WIDTH, 3, (x, y) => (y === 1 ? 'A' : x % 6 < 3 ? 'n' : '.'))

/**
 * The core is 11 wide and cannot sit exactly in the middle of 26: it has 7 pixels on one side and
 * 8 on the other.
 */
const conduit = placeAll(
  paint(26, 26, () => '.'),
  [
    [
      finish(
        paint(26, 26, (x, y) => {
          const reach = Math.hypot(x - 12.5, y - 12.5)
          return reach < 12 && reach > 8.5 ? 'c' : '.'
        }),
      ),
      0,
      0,
    ],
    [finish(paint(11, 11, (x, y) => (Math.hypot(x - 5, y - 5) < 4.6 ? 'n' : '.'))), 7, 7],
    [grid`Y.Y`, 11, 12],
  ],
)

/**
 * The light fills the full height and goes in first, so the base and the block cover its lower
 * part. The block reaches two rows into the base and hides the seam.
 */
const beacon = placeAll(
  paint(30, 36, (x) => (x > 12 && x < 17 ? 'W' : x > 10 && x < 19 ? 'C' : '.')),
  [
    [finish(paint(30, 9, (x, y) => (x < 1 || x > 28 || y < 1 || y > 7 ? '.' : 'a'))), 0, 27],
    [finish(paint(14, 11, (x, y) => (x < 1 || x > 12 || y < 1 || y > 9 ? '.' : 'c'))), 8, 18],
  ],
)

const arrows = finish(grid`
  ................
  ..........ww....
  .wwwwwwwwwwwww..
  .wwwwwwwwwwwwww.
  ..........www...
  ..........ww....
  ................
  ....ww..........
  ...www..........
  .wwwwwwwwwwwwww.
  ..wwwwwwwwwwwww.
  ....ww..........
  ................
`)

const smallWorld = (ground: string, heaven: string) =>
  finish(
    paint(18, 18, (x, y) =>
      x < 1 || y < 1 || x > 16 || y > 16 ? '.' : y > 9 + 2 * Math.sin(x / 2) ? ground : heaven,
    ),
  )

const cheering = player({ clothes: 'red', left: 'up', right: 'up' })
const other = player({ clothes: 'yellow', hair: 'coal', left: 'up', right: 'out' })
const third = player({ clothes: 'green', hair: 'orange', left: 'half up', right: 'up' })
const pointing = player({ clothes: 'green', right: 'out' })

/**
 * Takes the parts one by one instead of as a list. They may reach past the scene: the beacon
 * starts at -2, so its light runs out at the top edge.
 */
const over = (scene: Picture, ...parts: (readonly [Picture, number, number])[]) =>
  placeAll(scene, parts)

/**
 * The keys are looked up as they stand, so they keep their spelling, and one that begins with a
 * digit needs quotes.
 */
export default {
  FirstGreatDragonDefeated: over(
    endOfTheWorld,
    [dragon, 13, 1],
    [cheering, 2, 12],
    [other, 44, 12],
  ),
  FirstWraithDefeated: over(underworld, [wraith, 22, 3], [third, 4, 12], [other, 42, 12]),
  '250HostileMobs': stand(night, [
    [gloom, -22],
    [recolour(gloom, { purple: 'green' }), 22],
    [sword, 0, 4],
  ]),
  AllMobNameEasterEggs: stand(day, [
    [recolour(sheep, { white: 'purple' }), -15],
    [recolour(sheep, { white: 'yellow' }), 15],
    [nameTag, 0, 13],
  ]),
  CookEverything: stand(evening, [
    [campfire[0], 0],
    [player({ clothes: 'white', right: 'out' }), -20],
    [fir, 27],
  ]),
  DefeatGreatdragon: over(endOfTheWorld, [dragon, 13, 4], [sword, 25, 18]),
  DefeatWraith: over(underworld, [wraith, 10, 8], [sword, 38, 10]),
  DiamondEverything: over(cave, [helmet, 3, 14], [sword, 24, 11], [pickaxe, 45, 11]),
  FirstAbandonedMineshaftFound: over(
    cave,
    [beam, 15, 8],
    [beam, 43, 8],
    [lintel, 15, 5],
    [rails, 0, 30],
    [pointing, 23, 11],
  ),
  FirstAncientCityFound: over(
    hall('c-~~', 'I~'),
    ...[4, 16, 40, 52].map((x) => [column(25), x, 7] as const),
    [player({ clothes: 'cyan' }), 23, 11],
  ),
  FirstBadlandsFound: over(
    land(sky(WIDTH, HEIGHT, 'day'), { colour: 'orange', top: 30, rise: 1 }),
    [cloud, 27, 4],
    [mesa('orso', 30, 24), -5, 9],
    [mesa('osro', 26, 18), 40, 14],
  ),
  FirstConduit: over(
    paint(WIDTH, HEIGHT, (x, y) => blend('cb8', y / HEIGHT, x, y)),
    [conduit, 19, 5],
  ),
  FirstDiamondFound: over(
    cave,
    [diamond, 24, 11],
    [pickaxe, 40, 10],
    [stone, 8, 26],
    [stone, 26, 27],
  ),
  FirstEnchantment: over(hall('p9~', 'n0'), [table, 19, 20], [book, 23, 10]),
  FirstEndPortal: over(cave, [gate('G7', '~9p'), 21, 4]),
  FirstFullyExploredMap: over(
    paint(WIDTH, HEIGHT, (x, y) => bricks('n0')(x, y)),
    [map, 14, 4],
  ),
  FirstMushroomFieldFound: over(
    land(sky(WIDTH, HEIGHT, 'evening'), { colour: 'purple', top: 29, rise: 1 }),
    [recolour(mushroom, { red: 'brown' }), 38, 12],
    [mushroom, 4, 17],
    [pointing, 22, 11],
  ),
  FirstUnderworldFortressFound: over(underworld, [
    outline(
      paint(66, 22, (x, y) => {
        // Three arches, centred on columns 11, 33 and 55 and 16 pixels across. The wall is 66 wide
        // and starts at -1, which puts its outermost columns outside the scene, so it seems to go
        // on.
        const isArch = y > 9 && Math.hypot((x % 22) - 11, y - 19) < 8
        return y < 2 && x % 6 > 2 ? '.' : isArch ? '.' : bricks('4~')(x, y)
      }),
    ),
    -1,
    12,
  ]),
  FirstDarksteel: over(underworld, [ingot, 14, 20], [ingot, 32, 20], [ingot, 23, 13]),
  FirstUnderworldPortalLit: over(night, [gate('~3', 'Pp9'), 21, 3]),
  FirstPeakMountainFound: over(
    sky(WIDTH, HEIGHT, 'day'),
    [cloud, 2, 18],
    [cloud, 50, 8],
    [peak, 4, 12],
    [flag, 30, 1],
  ),
  FirstPillagerOutpostFound: stand(evening, [
    [tower, 12],
    [fir, -26],
    [fir, 32],
  ]),
  FirstPoweredBeacon: over(night, [beacon, 17, -2]),
  FirstWoodlandMansionFound: stand(night, [
    [fir, -30],
    [fir, 30],
    [mansion, 0],
  ]),
  NamedMob: stand(day, [
    [sheep, 0],
    [nameTag, 0, 12],
  ]),
  NamedMobDies: stand(evening, [
    [grave, 0],
    [flower, -11],
    [recolour(flower, { red: 'cyan' }), 11],
    [nameTag, 0, 12],
  ]),
  NewMember: stand(day, [
    [other, -19],
    [cheering, 0],
    [third, 19],
  ]),
  PillagerCaptainDefeated: stand(day, [
    [banner, 10],
    [player({ clothes: 'blue', right: 'out' }), -10],
  ]),
  VantalCreated: over(sky(WIDTH, HEIGHT, 'day'), [cloud, 0, 6], [skyIsland, 2, -1]),
  SlotSwitch: over(
    paint(WIDTH, HEIGHT, (x, y) => bricks('i~')(x, y)),
    [smallWorld('g', 'c'), 4, 9],
    [smallWorld('s', 'o'), 42, 9],
    [mirror(arrows), 24, 12],
  ),
}
