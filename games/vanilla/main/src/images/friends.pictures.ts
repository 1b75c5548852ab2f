/*
 * Draws the scenes for a list of friends without anybody in it: a search by night and a campfire
 * with free places. The search is drawn in two sizes, the campfire in one, with the first frame of
 * the fire as a still.
 */
import {
  bush,
  dashes,
  finish,
  fir,
  grid,
  inTwoSizes,
  meadow,
  mirror,
  oak,
  paint,
  placeAll,
  player,
  stand,
  type Picture,
} from '@build/pictures'
import { campfire } from './campfire'

const log = finish(grid`
  ..............................
  .nnnnnnnnnnnnnnnnnnnnnnnnssss.
  .nnnnnnnnnnnnnnnnnnnnnnnnsnns.
  .nnn00nnnnnnnnnn000nnnnnnsnns.
  .nnnnnnnnn000nnnnnnnnnnnnssss.
  ..............................
`)

/**
 * The glow colours just every second cell, so the night shows through it. The lamp is 10 cells
 * wide and lies at 8 of 26, which puts it in the middle of the glow.
 */
const lantern = placeAll(
  paint(26, 26, (x, y) => {
    const distance = Math.hypot(x - 12.5, y - 12.5)
    return distance < 12 && (x + y) % 2 === 0 ? 'y' : '.'
  }),
  [
    [
      finish(grid`
        ..........
        ...kkkk...
        ...k..k...
        .kkkkkkkk.
        .kyyyyyyk.
        .kyyyyyyk.
        .kyyyyyyk.
        .kyyyyyyk.
        .kkkkkkkk.
        ..........
      `),
      8,
      8,
    ],
  ],
)

/** Somebody goes through the night with a light, and there is nobody. */
const nobodyFound = (width: number, height: number): Picture =>
  stand(meadow(width, height, 'night'), [
    [oak, -96],
    [fir, -62],
    [lantern, 4, 2],
    [player({ clothes: 'orange', hair: 'yellow', right: 'out' }), -14],
    [bush, 38],
    [fir, 60],
    [oak, 98],
  ])

/**
 * The dashed players mark the free places, at 21 and 39 on both sides of the second log at 30.
 */
export default {
  ...inTwoSizes('friends/nobody-found', 260, 100, nobodyFound),
  // Somebody keeps places free at the fire.
  'friends/no-friends': stand(meadow(112, 56, 'night'), [
    [fir, -50],
    [player({ right: 'up' }), -28, -2],
    [log, -28, -1],
    [campfire[0], 0],
    [dashes(player()), 21, -2],
    [dashes(player()), 39, -2],
    [mirror(log), 30, -1],
  ]),
}
