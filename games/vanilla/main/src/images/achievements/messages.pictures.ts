/*
 * Draws four scenes for the achievements, each a landscape with props and players set on it. Props
 * come from letter grids or from a rule for each cell, and larger ones are put together from
 * smaller: the podium from plinths, the planned trophy from the shape of the real one. In `stand`
 * the first number is the distance from the middle of the scene and the second the height above
 * the ground. What comes later in a list lies over what came before.
 */
import {
  bush,
  cottage,
  dashes,
  finish,
  fir,
  grid,
  inTwoSizes,
  meadow,
  mirror,
  oak,
  paint,
  place,
  placeAll,
  player,
  recolour,
  silhouette,
  stand,
  stone,
  trophy,
  type Picture,
} from '@build/pictures'

const plinth = (width: number, height: number): Picture =>
  finish(
    paint(width, height, (x, y) => {
      // Both ends are wider than the shaft. At a height of 14 the rows 5 to 9 are set in by 3 and
      // the others by 1; at a height of 9 no row meets the condition, so that plinth has no shaft.
      const inset = y > 4 && y < height - 4 ? 3 : 1
      return y > 0 && y < height - 1 && x >= inset && x < width - inset ? 'a' : '.'
    }),
  )

const silver = recolour(trophy, { yellow: 'ash' })
const bronze = recolour(trophy, { yellow: 'orange' })

// ---------------------------------------------------------------- Not part of previews

const barrier = finish(
  paint(38, 18, (x, y) => {
    if (x < 1 || x > 36 || y < 1 || y > 16) return '.'
    if (y < 3 || (y > 8 && y < 11) || y > 10)
      return (x > 4 && x < 8) || (x > 29 && x < 33) ? 'n' : '.'
    return (x + y) % 10 < 5 ? 'r' : 'w'
  }),
)

/** What a trophy is to become: only its outline stands there. */
const plan = dashes(
  placeAll(
    paint(32, 24, () => '.'),
    [[silhouette(trophy, 'w'), 1, 1]],
  ),
)

const notAvailable = (width: number, height: number) =>
  stand(meadow(width, height, 'evening'), [
    [fir, -104],
    [oak, 96],
    [plinth(34, 14), 8],
    [plan, 8, 13],
    [barrier, -32],
    [mirror(barrier), 66],
    [player({ clothes: 'orange', left: 'out', right: 'up' }), 38],
  ])

// ---------------------------------------------------------------- On their way

const snail = finish(grid`
  ..................................
  ...............................w..
  ............................w..w..
  ............................w..w..
  ............................ssss..
  .......nnnnnnnnnnnnnn.......sssss.
  ......nnnnnnnnnnnnnnnn......sssss.
  .....nnnnnnnnnnnnnnnnnn....ssssss.
  .....nnnn00000000nnnnnn....sssss..
  .....nnn00nnnnnn00nnnnn...ssssss..
  .....nnn0nnn000nn0nnnnn..ssssss...
  .....nnn0nn0nn0nn0nnnnnssssssss...
  .....nnn00nnn00nn0nnnnnsssssss....
  ....snnnn0000nnn00nnnnssssssss....
  .ssssssssssssssssssssssssssss.....
  ..ssssssssssssssssssssssssss......
  ..................................
`)

const loadingFailed = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [cottage, 100],
    [oak, -96],
    [stone, -66],
    [bush, 70],
    [trophy, -24, 14],
    [snail, -20],
    [player({ clothes: 'green', hair: 'orange', eyes: 'closed' }), 34],
  ])

// ---------------------------------------------------------------- All of them, and none

const podium = placeAll(
  paint(84, 19, () => '.'),
  [
    [plinth(30, 13), 0, 6],
    [plinth(30, 9), 54, 10],
    [plinth(30, 19), 27, 0],
  ],
)

/**
 * The trophies follow the podium: its left plinth has its middle at 15 of 84 columns, 27 left of
 * 42, hence -27. Each is raised by one less than the height of its plinth, 12 on 13, 8 on 9 and 18
 * on 19, as the top row of a plinth is empty.
 */
const allUnlocked = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [fir, -112],
    [oak, 104],
    [podium, 0],
    [silver, -27, 12],
    [bronze, 27, 8],
    [trophy, 0, 18],
    [player({ clothes: 'red', left: 'up', right: 'up' }), -54],
    [player({ clothes: 'purple', hair: 'coal', left: 'up', right: 'up' }), 54],
  ])

const web = grid`
  W.1.W..
  .WWW.1.
  1WW..W.
  ..W.W..
  W..W...
  .1W....
  ..1....
`

/**
 * `place` counts from the top left corner, unlike `stand`. Column 48 and row 4 put the web under
 * the right ledge of the highest plinth, whose shaft ends at column 53.
 */
const noneUnlocked = (width: number, height: number) =>
  stand(meadow(width, height, 'evening'), [
    [fir, -100],
    [cottage, 96],
    [place(podium, web, 48, 4), 10],
    [player({ clothes: 'blue', right: 'half up' }), -46],
  ])

export default {
  ...inTwoSizes('not-available', 256, 96, notAvailable),
  ...inTwoSizes('loading-failed', 256, 96, loadingFailed),
  ...inTwoSizes('all-unlocked', 256, 96, allUnlocked),
  ...inTwoSizes('none-unlocked', 256, 96, noneUnlocked),
}
