/*
 * Draws four small scenes from letter pictures and exports them under the names they are used by.
 * The same two outfits are spread into `player` wherever the pair appears, with only the arms
 * differing, so they look alike from scene to scene. The clock is not one of the standing figures:
 * it is placed over a finished meadow.
 */
import {
  bubble,
  finish,
  fir,
  grid,
  heart,
  meadow,
  oak,
  paint,
  place,
  player,
  recolour,
  stand,
} from '@build/pictures'
import { campfire } from '../campfire'

const smallHeart = grid`
  rr.rr
  rrrrr
  rrrrr
  .rrr.
  ..r..
`

/** It is twenty past four. */
const clock = place(
  finish(paint(17, 17, (x, y) => (Math.hypot(x - 8, y - 8) < 7.2 ? 'w' : '.'))),
  grid`
    #...
    #...
    #...
    #...
    #...
    ###.
    ..##
  `,
  8,
  3,
)

/**
 * `as const` keeps the colour names as literal types. Without it they would widen to `string` once
 * spread into a `player` call.
 */
const builder = { clothes: 'orange', hair: 'coal', skin: 'brown' } as const
const miner = { clothes: 'purple', hair: 'yellow' } as const

export default {
  VantalsStoryOptIn: stand(meadow(128, 72, 'evening'), [
    [fir, -52],
    [oak, 52],
    [player({ ...miner, right: 'half up' }), -26],
    [player({ ...builder, left: 'out' }), 26],
    [campfire[0], 0],
    [bubble(smallHeart), -26, 22],
  ]),
  'promo-small-social': stand(meadow(64, 36, 'day'), [
    [player({ ...miner, right: 'up' }), -18],
    [player({ ...builder, left: 'up' }), 18],
    [finish(recolour(heart, { white: 'red' })), 0, 8],
  ]),
  'promo-small-members': stand(meadow(64, 36, 'day'), [
    [player({ clothes: 'cyan', hair: 'orange' }), -20],
    [player({ clothes: 'red', hair: 'brown' }), 20],
    [player({ ...builder, left: 'out', right: 'out' }), 0],
  ]),
  'promo-small-time': place(
    stand(meadow(64, 36, 'evening'), [[player({ ...miner, left: 'half up' }), 16]]),
    clock,
    12,
    6,
  ),
}
