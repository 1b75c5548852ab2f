import { dashes, finish, grid, meadow, mirror, fir, player, stand } from '@build/pictures'
import { campfire } from './campfire'

const log = finish(grid`
  ..............................
  .nnnnnnnnnnnnnnnnnnnnnnnnssss.
  .nnnnnnnnnnnnnnnnnnnnnnnnsnns.
  .nnn00nnnnnnnnnn000nnnnnnsnns.
  .nnnnnnnnn000nnnnnnnnnnnnssss.
  ..............................
`)

export default {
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
