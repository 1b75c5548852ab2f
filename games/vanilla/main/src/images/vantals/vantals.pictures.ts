/*
 * Draws the scenes, banners and lettering of a service for shared worlds. Scenes put people and
 * things on a meadow with `stand`, which counts sideways from the middle. `me` and `friends` keep
 * the same people recognisable from picture to picture. The scenes in `small` are exported as they
 * are, those in `large` pass through `enlarge` on export, and the logos reuse `word`.
 */
import {
  bubble,
  check,
  cottage,
  enlarge,
  finish,
  fir,
  grid,
  heart,
  letter,
  light,
  meadow,
  oak,
  outline,
  paint,
  place,
  placeAll,
  player,
  recolour,
  stand,
  widthOf,
  type Picture,
} from '@build/pictures'
import { skyIsland } from '../skyIsland'
import { stall } from '../stall'

const WIDTH = 128
const HEIGHT = 72

const me = { clothes: 'purple' } as const
/**
 * Pictures pick these by index, so a new friend belongs at the end. `as const` keeps the colours
 * as exact names instead of plain strings.
 */
const friends = [
  { clothes: 'green', hair: 'orange' },
  { clothes: 'orange', hair: 'coal' },
  { clothes: 'red', hair: 'yellow' },
  { clothes: 'cyan', hair: 'coal', skin: 'brown' },
] as const

const coin = grid`
  .yyyy.
  yYyyyy
  yy66yy
  yy66yy
  yyyyy6
  .y666.
`

const shield = finish(
  paint(34, 38, (x, y) => {
    const across = Math.abs(x - 16.5)
    // Straight down to row 20, then 1.9 narrower on each side every two rows. At row 35 the reach
    // is 1.7, which leaves a tip of four pixels.
    const reach = y < 20 ? 15 : 15 - Math.floor((y - 20) / 2) * 1.9
    if (y < 1 || y > 36 || across > reach) return '.'
    return y < 4 || across > reach - 3 ? 'a' : 'b'
  }),
)

/** Day on one side, night on the other: the world is open at any hour. */
const dayAndNight = place(
  meadow(WIDTH, HEIGHT, 'day'),
  meadow(WIDTH, HEIGHT, 'night').map((row) => row.slice(WIDTH / 2)),
  WIDTH / 2,
  0,
)

/**
 * Adds 4 to each size for the wood and 2 more for empty room around it: a scene of 24 by 14
 * becomes 30 by 20.
 */
const frame = (scene: Picture) => {
  const [width, height] = [widthOf(scene) + 4, scene.length + 4]
  const wood = light(paint(width, height, () => 'n'))
  return outline(
    place(
      paint(width + 2, height + 2, () => '.'),
      place(wood, scene),
    ),
  )
}

const board = placeAll(
  finish(
    paint(78, 44, (x, y) => {
      if (x < 1 || x > 76 || y < 1 || y > 42) return '.'
      // Below row 33 there are only the two legs, at 9 to 12 and 65 to 68, equally far from both
      // sides.
      if (y > 33) return (x > 8 && x < 13) || (x > 64 && x < 69) ? 'n' : '.'
      return x < 4 || x > 73 || y < 4 || y > 30 ? 'n' : 's'
    }),
  ),
  [
    [frame(meadow(24, 14, 'day')), 8, 7],
    [frame(meadow(24, 14, 'evening')), 40, 9],
  ],
)

/**
 * The letters are enlarged before they are finished, so what `finish` adds is not enlarged with
 * them. It gets one more pixel of room on each side.
 */
const word = (size: number) => {
  const letters = enlarge(letter('VANTALS', 'w'), size)
  const room = paint(widthOf(letters) + 2, letters.length + 2, () => '.')
  return finish(place(room, letters))
}

/** The sign of the service: an island that floats. */
const emblem = finish(grid`
  ..................
  ........pp........
  ......pppppp......
  ....pppppppppp....
  .....wwwwwwww.....
  .....ww66wwww.....
  .....ww66wwww.....
  .gggggggggggggggg.
  .gggggggggggggggg.
  ..nnnnnnnnnnnnnn..
  ...aaaaaaaaaaa....
  .....aaaaaaa......
  .......aaa........
  ..................
`)

/**
 * Only the name follows `size`; the emblem stays 18 by 14. The taller of the two sets the height
 * and the other is centred beside it.
 */
const logo = (size: number) => {
  const name = word(size)
  const width = widthOf(emblem) + 2 + widthOf(name)
  const height = Math.max(emblem.length, name.length)
  return placeAll(
    paint(width, height, () => '.'),
    [
      [emblem, 0, Math.floor((height - emblem.length) / 2)],
      [name, widthOf(emblem) + 2, Math.floor((height - name.length) / 2)],
    ],
  )
}

/**
 * In the second scene the three friends stand at -18, -36 and -54, clear of the cottage on the
 * other side.
 */
const small = {
  PersistentMultiplayerWorlds: stand(dayAndNight, [
    [skyIsland, 0, 9],
    [player({ ...me, right: 'half up' }), -48],
    [player({ ...friends[1], left: 'half up' }), 48],
  ]),
  MembersPlayFree: stand(meadow(WIDTH, HEIGHT, 'day'), [
    [cottage, 40],
    [player({ ...me, left: 'half up' }), 6],
    [bubble(coin), 12, 22],
    ...friends
      .slice(0, 3)
      .map((friend, i) => [player({ ...friend, right: 'up' }), -18 - i * 18] as const),
  ]),
  EasyAndSafe: stand(meadow(WIDTH, HEIGHT, 'evening'), [
    [cottage, -34],
    [shield, 6, 3],
    [enlarge(check('W'), 2), 6, 15],
    [player({ ...me, left: 'out' }), 36],
    [fir, 54],
  ]),
}

/** They are shown at any size, so their pixels are large enough to be scaled. */
const large = {
  VantalsSplashImage: stand(meadow(WIDTH, HEIGHT, 'night'), [
    [skyIsland, 16, 4],
    [player({ ...friends[0], left: 'up' }), 34, 33],
    [player({ ...me, right: 'up' }), -36],
    [player({ ...friends[2], right: 'half up', isChild: true }), -52],
    [fir, 54],
  ]),
  AdditionalContentWithVantalsPlus: stand(meadow(WIDTH, HEIGHT, 'day'), [
    [recolour(skyIsland, { green: 'sand', brown: 'orange' }), -32, 8],
    [recolour(skyIsland, { green: 'white', brown: 'cyan' }), 32, 13],
    [player({ ...me, left: 'up', right: 'up' }), 0],
  ]),
  AdditionalPerksIncludedWithVantals: stand(meadow(WIDTH, HEIGHT, 'evening'), [
    [board, 0],
    [player({ ...friends[1], right: 'half up' }), -52],
    [player({ ...me, left: 'half up' }), 52],
    [bubble(recolour(heart, { white: 'red' }).slice(2, 11)), 46, 22],
  ]),
}

const BANNER_HEIGHT = 40

/**
 * Spreads any number of members evenly around the middle, 20 apart: three stand at -20, 0 and 20,
 * six from -50 to 50. A seventh pair of shoulders would come close to the edge at 64.
 */
const banner = (members: readonly Picture[]) =>
  stand(
    meadow(WIDTH, BANNER_HEIGHT, 'evening'),
    members.map((member, i) => [member, (i - (members.length - 1) / 2) * 20]),
  )

/**
 * The names in `large` stay as they are while their scenes grow fourfold, from 128 by 72 to 512 by
 * 288.
 */
export default {
  ...small,
  ...Object.fromEntries(
    Object.entries(large).map(([name, picture]) => [name, enlarge(picture, 4)]),
  ),
  'vantals-core-banner-image': banner([
    player({ ...friends[0], right: 'up' }),
    player(me),
    player({ ...friends[1], left: 'up' }),
  ]),
  'vantals-plus-banner-image': banner([
    player({ ...friends[2], right: 'up' }),
    player({ ...friends[0], right: 'half up' }),
    player({ ...me, left: 'up', right: 'up' }),
    player({ ...friends[1], isChild: true }),
    player({ ...friends[3], left: 'half up' }),
    player({ clothes: 'yellow', hair: 'brown', left: 'up' }),
  ]),
  VantalsTitleImage: word(2),
  OVK_Logo_Primary: logo(2),
  'orvane-vantals-logo': logo(1),
  /** The store does not open. */
  'Marketplace-Error': stand(meadow(128, 48, 'day'), [
    [oak, -50],
    [stall, -6, -4],
    [player({ ...me, eyes: 'closed' }), 34],
  ]),
}
